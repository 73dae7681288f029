import type { NetworkStatus } from '@/foundation/records/network';
import { retryPause } from '@/foundation/retryPause';
import type { AppStateName } from '@/platform/appState/types';
import { batch } from '@/store/batch';
import type { AppStore } from '@/store/types';
import { isOnline, type Moment, newRun } from './moment';
import type { StartRule } from './startRules';

type Device = { appState: AppStateName | undefined; network: NetworkStatus | undefined; isReading?: boolean };

export type RunningRules = { update(device: Device): void; stop(): void };

/**
 * Watches the store and the device, and runs each rule when it has become due or its inputs have changed. Rendering plays
 * no part, so that a change that is soon followed by another one is seen all the same.
 */
export function runStartRules(store: AppStore, rules: StartRule[]): RunningRules {
  const run = newRun();
  /** The inputs at the last run of the rules that are still due. */
  const done = new Map<StartRule, unknown[]>();
  /** How often the rules that don't give up have failed. */
  const failures = new Map<StartRule, number>();
  let isChecking = false;
  let hasChanged = false;

  const moment = () => ({ state: store.getState(), run });

  function checkRule(rule: StartRule): void {
    const now = moment();
    const before = done.get(rule);
    if (before && rule.isOnce) return;
    if (!rule.isDue(now)) {
      done.delete(rule);
      return;
    }
    const inputs = rule.inputs?.(now) ?? [];
    const areSame = rule.areSame ?? Object.is;
    if (before && inputs.every((input, index) => areSame(input, before[index]))) return;
    done.set(rule, inputs);
    let work: unknown;
    batch(() => {
      work = rule.run(store.dispatch, now);
    });
    const { hasFailed } = rule;
    if (hasFailed) void Promise.resolve(work).then(() => runAgain(rule, hasFailed));
  }

  function runAgain(rule: StartRule, hasFailed: (moment: Moment) => boolean): void {
    if (!hasFailed(moment())) return void failures.delete(rule);
    const count = (failures.get(rule) ?? 0) + 1;
    failures.set(rule, count);
    run.later(retryPause(count), () => {
      done.delete(rule);
      check();
    });
  }

  function check(): void {
    hasChanged = true;
    if (isChecking) return;
    isChecking = true;
    try {
      while (hasChanged) {
        hasChanged = false;
        for (const rule of rules) checkRule(rule);
      }
    } finally {
      isChecking = false;
    }
  }

  let isStopped = false;
  const timers = new Set<ReturnType<typeof setTimeout>>();
  run.later = (pause, work) => {
    if (isStopped) return;
    const timer = setTimeout(() => {
      timers.delete(timer);
      work();
    }, pause);
    timers.add(timer);
  };
  run.changed = () => {
    if (!isStopped) check();
  };
  const unsubscribe = store.subscribe(check);

  return {
    update({ appState, network, isReading = false }) {
      if (appState === 'active' && run.appState !== 'active') run.activations += 1;
      const wasOnline = isOnline(moment());
      run.appState = appState;
      run.network = network;
      run.isReading = isReading;
      if (isOnline(moment()) && !wasOnline) run.onlineTurns += 1;
      check();
    },
    stop() {
      isStopped = true;
      unsubscribe();
      for (const waiting of timers) clearTimeout(waiting);
    },
  };
}
