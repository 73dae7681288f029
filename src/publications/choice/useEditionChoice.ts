/*
 * Holds the ticks of an edition picker as local state and writes them to the store, under a
 * screen's value or as the favourites. With a single choice, a tap stores the edition, makes it
 * the main one and goes back at once. With several, taps change only the local list, and the
 * effect's cleanup stores it once when the screen unmounts.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import { headerGoBack } from '@/navigation/headerGoBack';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMainName } from '@/store/sharedActions';
import { setFavoriteEditionList } from '@/store/slices/favEditionListReducer';
import { setScreenData } from '@/store/slices/screenData';
import type { AppThunk } from '@/store/types';
import { useSelectedEditions } from '../filters/useSelectedEditions';

const log = applog.extend('GridMultiEditionList');

/** The screen's value that the choice is for; the favourites without one. */
export type ChoiceTarget = { screen: string; data: string } | undefined;

const storeChoice = (target: ChoiceTarget, editions: EditionDefinition[]) =>
  target ? setScreenData(target.screen, target.data, editions) : setFavoriteEditionList(editions);

/** What the reader has ticked, in that order. Several ticks are stored together, when the reader leaves. */
export function useEditionChoice(target: ChoiceTarget, isMultiple: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const selected = useSelectedEditions(target?.screen ?? '', target?.data);
  const choice = selected ?? [];
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  // State without a setter keeps the values of the first render, so leaving compares with what was
  // stored on opening, not with later changes of the store.
  const [before] = useState({ choice, mainEdition });
  const [chosen, setChosen] = useState(choice);

  const storeTicks: AppThunk = () => {
    // Leaving without a change writes nothing, so a choice that was never made isn't stored as an
    // empty list.
    if (deepEqual(chosen, before.choice)) return;
    const [first] = chosen;
    log.info(`selected editions of ${target?.screen ?? 'the favourites'}: ${chosen.map(({ name }) => name)}`);
    batch(() => {
      dispatch(storeChoice(target, chosen));
      // The publisher may have changed its definition. A chosen day stays all the same.
      if (first && first.name !== before.mainEdition?.name) dispatch(setMainName(first));
    });
  };
  // An effect event sees the values of the latest render. A plain closure in the effect below,
  // which has no dependencies, would store the ticks of the first render.
  const leave = useEffectEvent(() => {
    if (isMultiple) dispatch(storeTicks);
  });
  useEffect(() => () => leave(), []);

  const toggle = (edition: EditionDefinition) => {
    const isChosen = chosen.some(({ name }) => name === edition.name);
    if (isMultiple) {
      // A new tick goes to the end, and the first one left is offered as main edition on leaving:
      // with A and B ticked, unticking A puts B first.
      setChosen(isChosen ? chosen.filter(({ name }) => name !== edition.name) : [...chosen, edition]);
      return;
    }
    setChosen([edition]);
    batch(() => {
      dispatch(storeChoice(target, [edition]));
      dispatch(setMainName(edition));
    });
    headerGoBack(navigation);
  };
  return { chosen, toggle };
}
