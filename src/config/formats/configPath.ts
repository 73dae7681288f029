import type { RemoteConfig } from './remoteConfig';

/** Lists and values of several forms end a path. */
type PathsOf<T> = [T] extends [readonly unknown[]]
  ? never
  : [T] extends [object]
    ? { [Key in keyof T & string]: Key | `${Key}.${PathsOf<NonNullable<T[Key]>>}` }[keyof T & string]
    : never;

/** A dotted path into config.json, such as "epaper.area.to". */
export type ConfigPath = PathsOf<RemoteConfig>;

type ValueAt<T, Path extends string> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends keyof T
    ? ValueAt<NonNullable<T[Key]>, Rest>
    : never
  : Path extends keyof T
    ? Exclude<T[Path], undefined>
    : never;

/** What a path leads to when the publisher set it: `ConfigValue<'epaper.area.to'>` is a number. */
export type ConfigValue<Path extends ConfigPath> = ValueAt<RemoteConfig, Path>;
