/*
 * Grants every claim at once and never calls onLost.
 */
import type { ClaimActiveTab } from './types';

export const claimActiveTab: ClaimActiveTab = async () => true;
