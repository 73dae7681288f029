/*
 * Looks up the store's version when the screen opens and shows one of four contents: a wait sign,
 * the plain version table after a failure, the texts for an up-to-date app, or those for an update
 * with a button to the store. Texts, icons and measures come from the settings row in the route.
 * The lookup's outcome is held in one state and the version dialog in another, so the dialog can
 * open and close without a new lookup.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { VersionConfig } from '@/config/formats/cells/settingsScreens';
import { member } from '@/config/look/element';
import { getEnvVersion } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import type { ScreenProps } from '@/navigation/routes';
import { PressArea } from '@/ui/kit/PressArea';
import { TGButton } from '@/ui/kit/TGButton';
import { screenTestID } from '@/ui/kit/testIds';
import { ViewWait } from '@/ui/kit/ViewWait';
import { StyledIcon } from '../StyledIcon';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useSettingsHeader } from '../useSettingsHeader';
import { lookUpStoreVersion, type StoreAnswer } from './lookUpStoreVersion';
import { openStore } from './openStore';
import { SettingsVersionInfo } from './SettingsVersionInfo';
import { VersionModal } from './VersionModal';

const log = applog.extend('VersionScreen');

/** Tells whether the store has a newer version of the app. */
export function VersionScreen({ navigation, route }: ScreenProps<'VersionScreen'>) {
  // The route may come without parameters. Then frame, up2date and update are undefined too, which
  // is why they are read with ?. further down.
  const row = route.params?.config;
  // The settings documents are checked by their format, not by a type.
  const { frame, up2date, update } = (member(row, 'configVersion') ?? {}) as Partial<VersionConfig>;
  const look = useElementStyles();
  const store = useConfig('versioncheck.androidStore');
  const [answer, setAnswer] = useState<StoreAnswer | 'failed'>();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  useSettingsHeader(navigation, textOf(member(row, 'label')));

  // Runs again when the configured store page changes; until the new answer is there the former
  // one stays on screen. Without a store page the lookup rejects, which ends in 'failed' like a
  // network error.
  useEffect(() => {
    lookUpStoreVersion(getEnvVersion(), store).then(setAnswer, (error) => {
      log.warn(`version check error: ${error}`);
      setAnswer('failed');
    });
  }, [store]);

  // Gives null for an element without text, so that no empty area remains that could be pressed. A
  // %VERSION% in a text that is given no version is replaced by nothing.
  const line = (element: unknown, version = '') => {
    const text = textOf(element).replaceAll('%VERSION%', () => version);
    return text ? (
      <PressArea onPress={() => setIsInfoOpen(true)} style={look.spacing(element)}>
        <Text style={[look.text(element), styles.text]}>{text}</Text>
      </PressArea>
    ) : null;
  };

  // The order of the checks matters: undefined and 'failed' must be gone before answer.result can
  // be read. Any result but 'new' counts as up to date, so an installed 2.0 with 1.9 in the store
  // lands there as well.
  const content = () => {
    if (!answer) return <ViewWait />;
    if (answer === 'failed') return <SettingsVersionInfo width={360} />;
    if (answer.result !== 'new') {
      return (
        <>
          <StyledIcon icon={up2date?.icon} color="orange" />
          {line(up2date?.version, answer.localVersion)}
          {line(up2date?.info)}
        </>
      );
    }
    // A width or font size of 0 falls back to the default because of ||, while a space of 0 is
    // kept because of ??.
    const { button } = update ?? {};
    return (
      <>
        <StyledIcon icon={update?.icon} color="orange" />
        {line(update?.info, answer.storeVersion)}
        {button ? (
          <TGButton
            text="Jetzt aktualisieren"
            width={button.width || 200}
            fontSize={button.fontSize || 15}
            padding={button.space ?? 2}
            testId="version_update"
            onPress={() => openStore(store)}
          />
        ) : null}
      </>
    );
  };
  return (
    <View style={[styles.screen, { backgroundColor: look.background(frame, '#fff') }]} {...screenTestID('version')}>
      {content()}
      {isInfoOpen ? <VersionModal onDismiss={() => setIsInfoOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  text: { textAlign: 'center' },
});
