import { randomFillSync, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { digestStringAsync } from '@/platform/contract/standIns/crypto';
import type { Device, NativeSide } from './device';

const root = join(import.meta.dirname, '../../..');

/** What React Native switches on, as its native side has it. */
function readFeatureFlags() {
  const folder = 'ReactAndroid/src/main/java/com/facebook/react/internal/featureflags';
  const file = join(root, 'node_modules/react-native', folder, 'ReactNativeFeatureFlagsDefaults.kt');
  const flags = readFileSync(file, 'utf8').matchAll(/override fun (\w+)\(\): \w+ = (\S+)/g);
  return Object.fromEntries([...flags].map(([, name, value = '']) => [name, () => JSON.parse(value)]));
}

/** What the app asks for, but doesn't need. */
const lacking = [
  // Those of the other platform.
  ...['LinkingManager', 'KeyboardObserver', 'FrameRateLogger', 'ModalManager'],
  // Development tools.
  ...['EXDevLauncher', 'NativePerformanceCxx'],
  // An older way to ask for Expo's modules.
  'NativeUnimoduleProxy',
];

type Exception = { isFatal: boolean; name: string | null; message: string };

/** How the app is run by React Native and Expo, and what comes to it from outside. */
export function createSystem(device: Device): NativeSide {
  const appState = () => (device.isAsleep ? 'background' : 'active');
  return {
    expoGlobals: { uuidv4: randomUUID },
    reactNative: {
      ...Object.fromEntries(lacking.map((name) => [name, null])),
      NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
      SourceCode: {},
      ExceptionsManager: {
        reportException({ isFatal, name, message }: Exception) {
          // What the app itself writes to the console comes here too.
          if (isFatal || name !== 'console.error')
            device.phone.fail(`${isFatal ? 'The app has crashed' : 'Error'}: ${message.split('\n\n')[0]}`);
        },
      },
      AppState: {
        addListener() {},
        removeListeners() {},
        getConstants: () => ({ initialAppState: appState() }),
        getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: appState() }),
      },
      IntentAndroid: { getInitialURL: async () => device.link },
      DeviceEventManager: {},
    },
    expo: {
      NativeModulesProxy: null,
      ExpoGo: null,
      ExpoUpdates: null,
      ExponentConstants: {
        name: 'ExponentConstants',
        appOwnership: null,
        executionEnvironment: 'bare',
        manifest: device.phone.manifest,
      },
      ExpoLinking: {},
      ExpoCrypto: { randomUUID, getRandomValues: randomFillSync, digestStringAsync },
      ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    },
  };
}
