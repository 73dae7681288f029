export type Recent<Value> = {
  put(key: string, value: Value): void;
  /** Hands the value over: it is no longer kept here. */
  take(key: string): Value | undefined;
};

/** Keeps the last few values for somebody who may come back for them, and drops the oldest. */
export function createRecent<Value>(limit: number, drop: (value: Value) => void): Recent<Value> {
  const kept = new Map<string, Value>();
  const take = (key: string) => {
    const value = kept.get(key);
    kept.delete(key);
    return value;
  };
  return {
    take,
    put(key, value) {
      const former = take(key);
      if (former !== undefined) drop(former);
      kept.set(key, value);
      for (const [oldKey, oldest] of kept) {
        if (kept.size <= limit) break;
        kept.delete(oldKey);
        drop(oldest);
      }
    },
  };
}
