export type TurnKeys = (isActive: boolean, turn: (step: 1 | -1) => void) => void;

/** Only browsers send keys that nobody has the focus for. */
export const useTurnKeys: TurnKeys = () => {};
