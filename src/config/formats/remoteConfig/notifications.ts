/*
 * Describes the push settings of the remote configuration in two forms, a list of services and one
 * single service. Both spread the same service keys and differ only in what they require, so a key
 * added to `serviceKeys` is admitted in both.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, oneOf } from '../schema';

const cropRegion = closed({ x: Type.Number(), y: Type.Number(), width: Type.Number(), height: Type.Number() }, [
  'x',
  'y',
  'height',
]);
const newsstand = closed({ enabled: Type.Boolean(), title: Type.String(), text: Type.String(), cropRegion }, [
  'enabled',
]);

const topic = closed({ name: Type.String(), topic: Type.String() }, ['name', 'topic']);
const topicKeys = {
  default: Type.String(),
  user: closed({ enabled: Type.Boolean(), list: Type.Array(topic) }, ['enabled']),
};

const serviceKeys = {
  enabled: Type.Boolean(),
  type: oneOf('firebase', 'cleverpush'),
  id: Type.String(),
  newsstand,
};

/**
 * `topics` may be left out here, and `default` within it too; the single form below demands both,
 * and `newsstand` as well.
 */
const service = closed({ ...serviceKeys, topics: closed(topicKeys) }, ['enabled', 'type']);
/** A push service. */
export type NotificationConfig = Static<typeof service>;

export const notifications = Type.Array(service, { minItems: 1, uniqueItems: true });

/** The older form with a single service, read when there is no list. */
export const notification = closed({ ...serviceKeys, topics: closed(topicKeys, ['default']) }, [
  'enabled',
  'type',
  'newsstand',
  'topics',
]);
