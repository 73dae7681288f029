/** One action for each entry of a table "action type: field"; its `value` becomes the field. */
export type FieldAction<State, Fields extends Record<string, keyof State>> = {
  [Type in keyof Fields]: { type: Type; value?: State[Fields[Type]] };
}[keyof Fields];

/** Applies an action of such a table. Every other action, and a value that is there already, give the same record. */
export function reduceField<State extends object>(
  state: State,
  fields: Readonly<Partial<Record<string, keyof State>>>,
  action: { type: string; value?: unknown },
): State {
  const field = fields[action.type];
  return field === undefined || Object.is(state[field], action.value) ? state : { ...state, [field]: action.value };
}
