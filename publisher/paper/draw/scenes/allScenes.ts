/*
 * Merges the scene functions of five modules into one table, whose keys are the valid scene names.
 */
import * as land from './land';
import type { Scene } from './parts';
import * as people from './people';
import * as tables from './tables';
import * as things from './things';
import * as town from './town';

export const scenes = { ...land, ...town, ...people, ...things, ...tables } satisfies Record<string, Scene>;
export type SceneName = keyof typeof scenes;
