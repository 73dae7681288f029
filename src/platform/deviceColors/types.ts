/** Whether the device is light or dark now; undefined when it doesn't say. */
export type UseDeviceColors = () => 'light' | 'dark' | undefined;
