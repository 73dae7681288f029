/*
 * Loads a grid document and shows it as a screen. The address from the route goes to
 * useGridConfig, and until a definition arrives Waiting shows progress or the error. Then Variant
 * picks the grid that suits device and measured size, opens the templates for the cells and hands
 * over to GridLayout. Around that the screen sets up the header, the way of leaving, the tracking
 * and the optional parts from GridPartsContext.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { GridDefinition } from '@/config/formats/grid';
import { defaultBreakpoints, findGridConfig } from '@/config/gridVariant';
import { locale } from '@/foundation/texts/locale';
import { FocusRender } from '@/navigation/FocusRender';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { trackScreen } from '@/tracking/trackScreen';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useListingLabelColor } from '@/ui/look/listingColors';
import { GridError } from './components/GridError';
import { GridLayout } from './GridLayout';
import { type GridParams, GridPartsContext, TemplatesContext } from './gridParts';
import type { Size } from './layoutPage';
import { useGridConfig } from './useGridConfig';
import { useGridHeader } from './useGridHeader';
import { useLeaving } from './useLeaving';

type Props = {
  navigation: AppNavigation;
  route: { key: string; name: string; params?: GridParams };
  /** False over another screen, whose header stays. */
  hasHeader?: boolean;
};

/** A screen that the publisher has designed in a document. */
export function GridScreen({ navigation, route, hasHeader = true }: Props) {
  const { name, params = {} } = route;
  const dispatch = useAppDispatch();
  // Both parts are optional: without a prompt the content stands on its own, and without a weather
  // view that setting of the document has no effect.
  const { WeatherView, VersionPrompt } = useContext(GridPartsContext);
  const { definition, error } = useGridConfig(useGlobalUrl(params.url), useNetInfo()?.isInternetReachable);
  const { size, measured } = useMeasuredSize();
  // Once the publisher configures trackValues, this screen leaves the tracking to others.
  const isTrackedElsewhere = useConfig('analytics.trackValues') !== undefined;
  // The hook runs in any case. Undefined buttons stand for a header that is not this screen's, or
  // for a document that is not there yet.
  useGridHeader(hasHeader ? definition?.headerButtons : undefined, {
    navigation,
    routeName: name,
    isTab: params.tab !== undefined,
  });
  useLeaving(navigation, name, params.close === true);

  const isFocused = useIsFocused();
  useEffect(() => {
    // Runs each time the screen gains focus, so coming back to it counts as another view. Losing
    // focus runs the effect too, but the test stops it.
    if (isFocused && !isTrackedElsewhere) void dispatch(trackScreen('GridScreen', name));
  }, [dispatch, isFocused, isTrackedElsewhere, name]);

  // A definition goes before an error: if both are there, the layout is shown and the error just
  // keeps isReady false.
  const content = definition ? (
    <Variant definition={definition} size={size} name={name} params={params} />
  ) : (
    <Waiting error={error} />
  );
  return (
    <View {...measured} style={styles.fill} {...screenTestID('grid')}>
      <FocusRender>
        {VersionPrompt ? (
          <VersionPrompt isFirstTab={params.tabIndex === 0} isReady={definition !== undefined && !error}>
            {content}
          </VersionPrompt>
        ) : (
          content
        )}
        {definition?.weathertab && WeatherView ? <WeatherView config={definition.weathertab} /> : null}
      </FocusRender>
    </View>
  );
}

function Waiting({ error }: { error: string | undefined }) {
  const color = useListingLabelColor();
  // An empty error counts as none and leaves the waiting view in place.
  if (error) {
    return (
      <View style={styles.notice}>
        <GridError message={error} />
      </View>
    );
  }
  return (
    <View style={styles.waiting}>
      <ViewWait height={80} />
      <Text style={{ color }}>{locale('global.loadLayout')}</Text>
    </View>
  );
}

type VariantProps = {
  definition: GridDefinition;
  /**
   * Undefined until the screen has been laid out for the first time.
   */
  size: Size | undefined;
  name: string;
  params: GridParams;
};

/** The layout for the room that the screen has. */
function Variant({ definition, size, name, params }: VariantProps) {
  // A document without breakpoints uses the default ones.
  const { grids, breakpoints = defaultBreakpoints, templates } = definition;
  // Holds a hook among its arguments, so it must stay above the returns.
  const variant = findGridConfig(grids, breakpoints, useDeviceType(), size, name);
  // Before measuring there is nothing to choose by, and the screen stays empty for that moment.
  if (!variant || !size) return null;
  // The choice itself can fail, and its message then takes the place of the layout.
  if ('error' in variant) {
    return (
      <View style={styles.notice}>
        <GridError message={variant.error} />
      </View>
    );
  }
  // The aspects start empty here. Pages and nested grids below add their own.
  return (
    <TemplatesContext value={{ templates, aspects: [] }}>
      <GridLayout variant={variant} size={size} gridname={name} params={params} />
    </TemplatesContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { flex: 1, padding: 24, justifyContent: 'center' },
});
