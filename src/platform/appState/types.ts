/**
 * Describes how to read the app's state and hear of its changes.
 */
export type AppStateName = 'active' | 'inactive' | 'background';

export type AppStateEvents = {
  current(): AppStateName;
  onChange(listener: (state: AppStateName) => void): () => void;
  onMemoryWarning(listener: () => void): () => void;
};
