/*
 * Notes the calls in `seenByFirebase`, in their order, and sends nothing. The list is shared and
 * never emptied here.
 */
import type { FirebaseAnalytics } from './types';

export const seenByFirebase: unknown[] = [];

export const firebaseAnalytics: FirebaseAnalytics = {
  switchOnCollection: async () => void seenByFirebase.push('on'),
  switchOffCollection: async () => void seenByFirebase.push('off'),
  logScreenView: async (view) => void seenByFirebase.push(view),
};
