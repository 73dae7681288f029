/**
 * Plain constants for a button's distances, opacity and icon size.
 */
export const scrollButtonDefaults = {
  buttonVdistance: 10,
  buttonHdistance: 10,
  buttonOpacity: 0.5,
  buttonIconSize: 25,
};
