export type SqlValue = string | number | null;
export type SqlParameters = SqlValue[];

export type SqlDatabase = {
  /** One or more statements without parameters. */
  execute(statements: string): Promise<void>;
  run(statement: string, parameters?: SqlParameters): Promise<{ lastInsertRowId: number; changes: number }>;
  first<Row>(query: string, parameters?: SqlParameters): Promise<Row | null>;
  all<Row>(query: string, parameters?: SqlParameters): Promise<Row[]>;
  /** Rolls back when `work` rejects, and rejects with the same error. */
  transaction(work: () => Promise<void>): Promise<void>;
  close(): Promise<void>;
};

/** Opens the database, which is made when it isn't there. */
export type OpenSqlDatabase = (name: string) => Promise<SqlDatabase>;
