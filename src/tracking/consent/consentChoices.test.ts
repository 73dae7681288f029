/*
 * Checks how consent choices are filled in, accepted all at once and looked up, and which dialogs
 * count as answerable. The choice tests share one list of requests, whose last entry has no type.
 */
import { acceptAll, addProposals, canBeAnswered, isAccepted } from './consentChoices';

const requests = [{ type: 'ruvivo', default: true }, { type: 'maps', default: false }, { default: true }];

it('proposes for new types only, and takes everything at once', () => {
  expect(addProposals(requests)).toEqual({ ruvivo: true, maps: false });
  expect(addProposals(requests, { ruvivo: false, old: true })).toEqual({ ruvivo: false, maps: false, old: true });
  // Both named types have an answer here, and a request without a type doesn't count as missing,
  // so nothing is left to propose.
  expect(addProposals(requests, { ruvivo: false, maps: true })).toBeUndefined();
  expect(acceptAll(requests, { ruvivo: false, old: false })).toEqual({ ruvivo: true, maps: true, old: false });
  expect(requests.map((request) => isAccepted(request, { ruvivo: false }))).toEqual([false, false, true]);
});

it('asks only what can be answered', () => {
  const buttons = [{ type: 'submit' }];
  expect([{ type: 'traffective' }, { buttons }, { type: 'zarn', buttons }].map(canBeAnswered)).toEqual([
    true,
    true,
    true,
  ]);
  expect([{}, { type: 'other', buttons }, { buttons: [{ type: 'x' }] }].map(canBeAnswered)).toEqual([
    false,
    false,
    false,
  ]);
});
