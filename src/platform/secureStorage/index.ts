/*
 * Passes secrets on to expo-secure-store, whose getItemAsync gives null for an unknown name.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorage } from './types';

export const secureStorage: SecureStorage = { get: getItemAsync, set: setItemAsync, remove: deleteItemAsync };
