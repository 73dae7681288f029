import { useAppSelector } from '@/store/hooks';

/** Unset until the app has stored the device's description at start. */
export const useDeviceType = () => useAppSelector((state) => state.settingsReducer.applicationData?.detectDeviceType);
