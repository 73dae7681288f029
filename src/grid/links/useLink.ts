import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type GridParams, GridPartsContext } from '../gridParts';
import type { CheckedLink } from './checkLinks';
import { followLink } from './followLink';

/** What a press on the link does, and whether the link shows its alternate texts: where it has found no page. */
export function useLink(checked: CheckedLink | undefined, { goto }: GridParams) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const { findPage } = useContext(GridPartsContext);
  const target = checked?.target;
  const page = useAppSelector((state) => (target?.kind === 'page' ? findPage?.(state, target.query) : undefined));
  const press = () => {
    if (checked) void dispatch(followLink(checked, { navigation, goto, page }));
  };
  return { press, isAlternate: page === undefined };
}
