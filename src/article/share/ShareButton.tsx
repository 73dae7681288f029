/*
 * Shows a share button in one of two shapes, for the header or for the floating bar, and starts
 * `shareArticle` when pressed. Both shapes use the same handler, so they differ in look and labels
 * but not in what is shared. The button is absent unless the article configuration switches
 * sharing on.
 */
import { useConfig } from '@/config/accessors/configValue';
import type { NavIcon, NavigationIslandIcon } from '@/config/formats/articleNavigation';
import { getColorFromConfig, getConfigColor } from '@/config/look/colors';
import type { ArticleRef } from '@/foundation/records/article';
import { FontAwesomeHeaderButton } from '@/navigation/header/FontAwesomeHeaderButton';
import { useAppDispatch } from '@/store/hooks';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { buildIconData, type Icons } from '@/ui/kit/icons';
import { PressArea } from '@/ui/kit/PressArea';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';
import type { ArticleImageEntry } from '../page/listArticleImages';
import { shareArticle } from './shareArticle';

type Props = {
  article: ArticleRef;
  pubDateFormat: string;
  imageList: ArticleImageEntry[] | undefined;
  /** An icon of the header or of the floating bar. */
  shareIcon: NavIcon | NavigationIslandIcon;
  /**
   * Reaches the header button only; the floating one is drawn without it.
   */
  buttonStyle?: { marginLeft: number; marginRight: number };
};

const ICON_SIZE = 20;

/** Passes the article on, where the publisher allows it. */
export function ShareButton({ shareIcon, buttonStyle, ...options }: Props) {
  const dispatch = useAppDispatch();
  // A missing configuration or a missing `share` part counts as switched off.
  const isEnabled = useArticleConfig()?.share?.enabled === true;
  const icons = useConfig<Icons>('icons');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Stands after the hooks, which have to run on each render even when nothing is shown.
  if (!isEnabled) return null;

  // `options` holds the article, its images and the date format, as the two props for looks were
  // taken out above.
  const onPress = () => void dispatch(shareArticle({ ...options, scheme }));
  // A non-empty `function` marks an icon of the floating bar. An empty one falls through to the
  // header button, which is why the type has to be asserted below.
  if ('function' in shareIcon && shareIcon.function) {
    const { name, size } = shareIcon;
    return (
      <PressArea accessibilityLabel="Teilen" testID="test_button_article_share" onPress={onPress}>
        <IconViewConfig name={name} size={size} color={getConfigColor(customColors, shareIcon, scheme, '#fff')} />
      </PressArea>
    );
  }
  const { iconName, iconSize, iconColor, accessible } = shareIcon as NavIcon;
  return (
    <FontAwesomeHeaderButton
      icon={buildIconData(icons, iconName || 'share')}
      title="Share"
      testId="article_share"
      size={iconSize || ICON_SIZE}
      color={getColorFromConfig(customColors, iconColor, scheme, '#fff')}
      style={buttonStyle}
      accessibilityLabel={accessible || undefined}
      onPress={onPress}
    />
  );
}
