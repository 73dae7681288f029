export type ConsentChoices = Readonly<Record<string, boolean>>;

type Dialog = { type?: string; buttons?: readonly { type?: string }[] };
type Request = { type?: string; default?: boolean };

/** A dialog without a way to answer it would keep the reader out of the app. */
export const canBeAnswered = ({ type = 'zarn', buttons = [] }: Dialog): boolean =>
  type === 'traffective' || (type === 'zarn' && buttons.some((button) => isAnswer(button.type)));

/** Whether a button of this type ends the dialog. */
export const isAnswer = (type: string | undefined): boolean => type === 'submit' || type === 'submitall';

/** The reader's choice, else what the publisher proposes. */
export const isAccepted = ({ type = '', default: proposed }: Request, choices: ConsentChoices = {}): boolean =>
  Object.hasOwn(choices, type) ? choices[type] === true : proposed === true;

const fromRequests = (requests: readonly Request[], choose: (request: Request) => boolean) =>
  Object.fromEntries(requests.flatMap((request) => (request.type ? [[request.type, choose(request)]] : [])));

/** The choices with the proposal for every type that has none yet; undefined when none is missing. */
export function addProposals(requests: readonly Request[], choices: ConsentChoices = {}): ConsentChoices | undefined {
  const missing = requests.filter(({ type }) => type && !Object.hasOwn(choices, type));
  return missing.length > 0 ? { ...choices, ...fromRequests(missing, (request) => isAccepted(request)) } : undefined;
}

export const acceptAll = (requests: readonly Request[], choices: ConsentChoices = {}): ConsentChoices => ({
  ...choices,
  ...fromRequests(requests, () => true),
});
