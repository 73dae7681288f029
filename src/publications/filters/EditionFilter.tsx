/*
 * Shows which editions a grid is limited to and opens the screen where they are chosen. The choice
 * isn't handed back: the route gets the grid's name and the key of the value, and the new
 * selection arrives here through the store.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { EditionFilterConfig } from '@/config/formats/cells/editionFilter';
import type { EditionDefinition } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import { testID } from '@/ui/kit/testIds';
import { FilterFrame } from './FilterFrame';
import { SELECTED_EDITIONS, useSelectedEditions } from './useSelectedEditions';

type Props = {
  config: EditionFilterConfig | undefined;
  /** The grid whose editions the filter chooses. */
  gridname: string;
};

/** What the filter says of the selected editions. */
function nameEditions(
  { iconText, multiIconText }: EditionFilterConfig,
  editions: readonly EditionDefinition[] | undefined,
): string | undefined {
  if (!editions) return iconText;
  // The count replaces its placeholder: with three editions, '<editioncount> editions' becomes '3
  // editions'. Without a configured text for several, the result is undefined.
  if (editions.length > 1) return multiIconText?.replaceAll('<editioncount>', String(editions.length));
  // An empty selection gets the general title, and an edition without a title goes by its name.
  const title = editions[0] ? (editions[0].title ?? editions[0].name) : locale('editionlist.title');
  // The title is given as a function because replaceAll reads patterns such as '$&' in a
  // replacement string, while a function's result is inserted as it is.
  return iconText?.replaceAll('<edition>', () => title);
}

/** Names the grid's editions and leads to their choice. */
export function EditionFilter({ config, gridname }: Props) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const editions = useSelectedEditions(gridname);
  if (!config) return null;

  const text = nameEditions(config, editions);
  const chooseEditions = () => {
    // Without a configured action a press does nothing.
    if (config.action) openRoute(navigation, config.action, { screen: gridname, data: SELECTED_EDITIONS });
  };
  // When there is no text, only the frame is passed on, so the rest of the configuration has no
  // effect on an empty filter.
  return (
    <FilterFrame
      config={text ? config : { frame: config.frame }}
      text={text}
      iconSize={40}
      onPress={chooseEditions}
      {...testID('filter_editions')}
    />
  );
}
