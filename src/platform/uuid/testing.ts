import { randomUUID } from 'node:crypto';
import type { CreateUuid } from './types';

export const createUuid: CreateUuid = () => randomUUID();
