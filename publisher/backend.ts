import type { Accounts } from './accounts/accounts';
import type { Newsroom } from './newsroom';
import type { PressFiles } from './pressFiles';

/** What a backend builds its answers from. */
export type Backend = { newsroom: Newsroom; files: PressFiles; accounts: Accounts };
