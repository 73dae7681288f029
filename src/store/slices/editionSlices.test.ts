/*
 * Feeds actions straight to the slice reducers, without a store, and checks the states that come
 * out. Fixtures start from a reducer called with an undefined state, so that it supplies its own
 * defaults, and grow by reducing over a list of actions. Where a test uses toBe on a state, an
 * action that changes nothing must hand back the same object, which toEqual could not tell from an
 * equal copy.
 */
import {
  clearPaperData,
  publicationDayChanged,
  resetPubdayData,
  resetPubdayEditionData,
  resetSessionData,
  type SharedAction,
  setEditionData,
  setMainName,
} from '../sharedActions';
import { contentData, deletePageData, setArticleData, setPageData, setPagePDFLoaded } from './contentData';
import {
  type EditionListAction,
  editionlist,
  incrEditionPreviewLoaded,
  resetPreviewLoaded,
  setCheckEditionPreview,
  setEditionAbortLoading,
  setEditionInlayData,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionPageno,
} from './editionlist';
import { addLoadEditionRequest, loadEditionRequest } from './loadEditionRequest';
import {
  addPublicationPreviewRequest,
  deletePublicationPreviewRequest,
  publicationPreview,
} from './publicationPreview';
import { readingData, setReadingEditionData } from './readingData';

const DAY = '2026-01-02';
const OTHER_DAY = '2026-01-03';

describe('editionlist', () => {
  // Array.reduce also passes an index and the array, which do no harm because the reducer takes
  // just two parameters.
  const play = (...actions: EditionListAction[]) =>
    actions.reduce(editionlist, editionlist(undefined, clearPaperData()));

  // Each action meets an empty list, so the rows show what a new entry starts with. A flag brings
  // page 1 along, inlays bring no page number, and an abort makes no entry, since it carries no
  // edition name to put in one.
  it.each<[string, EditionListAction, object | undefined]>([
    ['a flag', setEditionIsLoaded(DAY, 'a', 'u', true), { pageno: 1, isLoaded: true }],
    ['inlays', setEditionInlayData(DAY, 'a', 'u', []), { inlayData: [] }],
    ['a page', setEditionPageno(DAY, 'a', 'u', -3, 'p'), { pageno: -3, askedPage: { id: 'p' } }],
    [
      'a check without a cover',
      setCheckEditionPreview(DAY, 'a', 'u', false),
      { checkPreview: false, newpreviewLoaded: 1, pageno: 1 },
    ],
    ['a wanted check', setCheckEditionPreview(DAY, 'a', 'u', true), { checkPreview: true, pageno: 1 }],
    ['an abort', setEditionAbortLoading(DAY, 'u', true), undefined],
  ])('%s makes the entry that it should', (_case, action, entry) => {
    expect(play(action).data).toEqual(entry ? { u: { pubday: DAY, edition: 'a', ...entry } } : {});
  });

  it('leaves a cover stamp alone when the cover is checked', () => {
    const stamped = play(incrEditionPreviewLoaded(DAY, 'a', 'u'));
    const stamp = stamped.data.u?.newpreviewLoaded;
    // The value 1 is what a check without a cover leaves behind, so a stamp from the clock has to
    // be greater.
    expect(stamp).toBeGreaterThan(1);
    expect(editionlist(stamped, setCheckEditionPreview(DAY, 'a', 'u', false)).data.u).toMatchObject({
      newpreviewLoaded: stamp,
      previewUuid: '',
    });
    // Starts from the stamped state again, not from the checked one, so no checkPreview is
    // expected. Only previewUuid goes; the time stays.
    expect(editionlist(stamped, resetPreviewLoaded()).data.u).toEqual({
      pubday: DAY,
      edition: 'a',
      pageno: 1,
      newpreviewLoaded: stamp,
    });
  });

  it('forgets what has to be checked anew on another day, and nothing else', () => {
    const state = play(setEditionIsLoaded(DAY, 'a', 'u', true), setEditionIsInFilesystem(DAY, 'a', 'u', true));
    const next = editionlist(state, publicationDayChanged(OTHER_DAY));
    // The entry keeps its own day, although the action names another one.
    expect(next.data.u).toEqual({ pubday: DAY, edition: 'a', pageno: 1, infilesystem: true });
    // Fields must be deleted from a copy of the entry: the earlier state still has its flag.
    expect(state.data.u?.isLoaded).toBe(true);
    // The day change has already removed the fields that a new main name would remove, so there is
    // nothing left to change.
    expect(editionlist(next, setMainName({ name: 'b' }))).toBe(next);
    expect(editionlist(next, setEditionIsInFilesystem(DAY, 'a', 'u', true))).toBe(next);
  });
});

describe('resets', () => {
  // The rows below share these three states and each starts from them afresh, which works only as
  // long as no reducer changes its input.
  const editions = editionlist(undefined, setEditionIsLoaded(DAY, 'a', 'u', true));
  const reading = [
    setEditionData({ id: 'a', uuid: 'u', name: 'a', publicationDay: DAY }),
    setReadingEditionData({ uuid: 'u', edition: 'a', pubday: DAY, pages: [] }),
  ].reduce(readingData, readingData(undefined, clearPaperData()));
  const content = [
    setEditionData({ id: 'a', uuid: 'u', name: 'a', publicationDay: DAY }),
    setPagePDFLoaded(DAY, 'p', true),
  ].reduce(contentData, contentData(undefined, clearPaperData()));

  // Which of the three slices an action empties.
  it.each<[SharedAction, { editions?: true; pages?: true; flags?: true }]>([
    [publicationDayChanged(DAY), {}],
    [publicationDayChanged(OTHER_DAY), { pages: true, flags: true }],
    [setMainName({ name: 'a' }), {}],
    [setMainName({ name: 'b' }), { pages: true, flags: true }],
    [resetPubdayData(DAY), { editions: true, pages: true, flags: true }],
    [resetPubdayData(OTHER_DAY), { editions: true, flags: true }],
    [resetPubdayEditionData(DAY, 'a'), { editions: true, flags: true }],
    [resetPubdayEditionData(DAY, 'b'), { flags: true }],
    [clearPaperData(), { editions: true, pages: true, flags: true }],
    [resetSessionData(), { editions: true }],
  ])('%j', (action, emptied) => {
    // An emptied slice has no key left; otherwise the single entry of the fixture is still there.
    expect(Object.keys(editionlist(editions, action).data)).toHaveLength(emptied.editions ? 0 : 1);
    expect(Object.keys(readingData(reading, action).data)).toHaveLength(emptied.pages ? 0 : 1);
    expect(Object.keys(contentData(content, action).pagelist)).toHaveLength(emptied.flags ? 0 : 1);
    // For pages and flags, not emptied means the same object. The edition list gets no such check:
    // on a day change it keeps its entry but drops isLoaded from it, which makes a new state.
    if (!emptied.pages) expect(readingData(reading, action)).toBe(reading);
    if (!emptied.flags) expect(contentData(content, action)).toBe(content);
  });

  it('keep the day and name of the edition in hand', () => {
    expect(readingData(reading, clearPaperData()).edition).toEqual({ publicationDay: DAY, name: 'a' });
    // Each action replaces its own half: the day changes and the name stays here, the reverse
    // happens below.
    expect(readingData(reading, publicationDayChanged(OTHER_DAY)).edition).toEqual({
      publicationDay: OTHER_DAY,
      name: 'a',
    });
    expect(readingData(reading, setMainName({ name: 'b' })).edition).toEqual({ publicationDay: DAY, name: 'b' });
  });
});

it('records what of a page and an article is on the device', () => {
  const state = [
    setPagePDFLoaded(DAY, 7, true),
    setPageData(DAY, 7, [{ uuid: 'x', title: 'X' }]),
    setPagePDFLoaded(OTHER_DAY, 7, false),
    setArticleData(DAY, 'c', 'x', {}),
  ].reduce(contentData, contentData(undefined, clearPaperData()));
  // The last report on page 7 came with the other day, yet the entry keeps the first day and takes
  // over just pdfLoaded. The numeric id ends up as the string '7' in uuid.
  expect(state.pagelist).toEqual({
    7: { pdfLoaded: false, pubday: DAY, uuid: '7', titles: [{ uuid: 'x', title: 'X' }] },
  });
  expect(state.articlelist.x?.articleLoaded).toBe(true);
  expect(contentData(state, deletePageData(DAY, 'unknown'))).toBe(state);
  expect(contentData(state, deletePageData(DAY, 7)).pagelist).toEqual({});
});

it('queues only the edition looked at last', () => {
  const request = { id: 'a', uuid: 'u', name: 'a', publicationDay: DAY };
  const state = loadEditionRequest(undefined, addLoadEditionRequest(request));
  // The uuid is the same, so the request already held stays, without the added paper.
  expect(loadEditionRequest(state, addLoadEditionRequest({ ...request, paper: 'p' }))).toBe(state);
  const other = { ...request, uuid: 'v' };
  // A different uuid is enough to replace the request, even with equal day and name; the queue
  // doesn't grow to two.
  expect(loadEditionRequest(state, addLoadEditionRequest(other)).requests).toEqual([other]);
});

it('compares cover requests differently for adding and deleting', () => {
  const request = { previewUrl: '/x', publDate: DAY, edition: 'a', editionUuid: 'u', previewUuid: 'c' };
  const one = publicationPreview(undefined, addPublicationPreviewRequest(request));
  // A different address alone makes no second request.
  expect(publicationPreview(one, addPublicationPreviewRequest({ ...request, previewUrl: '/y' }))).toBe(one);
  // The force flag does count when adding, so the two requests differ in nothing else and both are
  // kept.
  const two = publicationPreview(one, addPublicationPreviewRequest({ ...request, force: true }));
  expect(two.requests).toHaveLength(2);
  // Deleting looks at the edition: 'b' matches neither request.
  expect(publicationPreview(two, deletePublicationPreviewRequest({ ...request, edition: 'b' }))).toBe(two);
  // Deleting passes over editionUuid and force, so one action with the foreign uuid 'v' takes out
  // both requests.
  expect(publicationPreview(two, deletePublicationPreviewRequest({ ...request, editionUuid: 'v' })).requests).toEqual(
    [],
  );
});
