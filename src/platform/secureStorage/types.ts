/** Secrets, encrypted at rest. Never falls back to a plain store: where it can't work, it rejects. */
export type SecureStorage = {
  get(name: string): Promise<string | null>;
  set(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
};
