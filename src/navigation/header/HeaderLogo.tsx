/*
 * Shows the title bar's configured logo, as a plain picture or, if it is `touchable`, as a button.
 * Nothing appears until there is a logo, an address for it and a mark in the session that the
 * static files are loaded. A press goes no further than setting a flag in the store.
 */
import { View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getPaddingStyles } from '@/config/look/insets';
import { getEnvAppName } from '@/foundation/buildValues';
import { Picture } from '@/platform/picture';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setHeaderLogoTouched } from '@/store/slices/session';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useStaticPicture } from '@/ui/look/useStaticPicture';

/** The publisher's logo; its file is there once the static files are. */
export function HeaderLogo({ width, height }: { width?: number; height?: number }) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const logo = useConfig('titlebar.logo');
  const address = useStaticPicture(logo?.url);
  const isLoaded = useAppSelector(({ session }) => session.staticFilesLoaded !== undefined);
  // Has to stay below the hooks: React needs the same ones in each render, and this condition
  // changes once the files are loaded.
  if (!logo || !address || !isLoaded) return null;

  // Each side falls back by itself: a `width` of 120 with a configured logo of 200 by 40 gives 120
  // by 40, and `contain` fits the picture inside without distorting it.
  const size = { width: width ?? logo.width, height: height ?? logo.height };
  // Without a configured colour this stays undefined and the view has no background of its own;
  // the tint below follows the same rule, leaving the picture in its own colours.
  const backgroundColor = logo.backgroundColor ? getConfigBackgroundColor(customColors, logo, scheme) : undefined;
  const image = (
    <View style={[getPaddingStyles(logo), { backgroundColor }]}>
      <Picture
        source={address}
        tintColor={logo.color ? getConfigColor(customColors, logo, scheme) : undefined}
        contentFit="contain"
        style={size}
        accessibilityLabel={getEnvAppName()}
      />
    </View>
  );
  return (
    <View accessibilityRole="header">
      {logo.touchable ? (
        <PressArea
          size={size.height}
          accessibilityLabel={getEnvAppName()}
          onPress={() => dispatch(setHeaderLogoTouched(true))}
          {...buttonTestID('header_logo')}
        >
          {image}
        </PressArea>
      ) : (
        image
      )}
    </View>
  );
}
