/** A JSON object whose content is checked where it is read. */
export type JsonRecord = { [key: string]: unknown };

/** `config.json` with its includes resolved; read by dotted path. */
export type RemoteConfig = JsonRecord;

/** The article layout document with its includes resolved. */
export type ArticleConfig = JsonRecord;

/** A set of values that "@include" pulls into any object of a configuration document. */
export type IncludeEntry = { name: string; values?: JsonRecord };

export type MessagesConfig = JsonRecord & {
  /** A higher number than the one answered asks the start-up request again. */
  version?: number;
  startupInfo?: JsonRecord & { index?: number };
};
