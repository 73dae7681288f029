/*
 * Turns the button callbacks of React Native's alert into one promise. On Android the dialog can
 * also be dismissed, which answers -1.
 */
import { Alert } from 'react-native';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons = ['OK']) =>
  new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map((text, index) => ({ text, onPress: () => resolve(index) })),
      { cancelable: true, onDismiss: () => resolve(-1) },
    );
  });
