/**
 * Keeps push subscriptions in memory, each identified by token, type and object together. Requests
 * arrive as unchecked values, so activate turns them into strings and tests them before it stores
 * anything.
 */
type Subscription = { token: string; type: string; objectId: string };

const types = ['EPAPER_ISSUE', 'EPAPER_INFO'];
const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** Which devices want to hear of new issues. Every operation answers 1 when it was carried out. */
export class PushSubscriptions {
  private subscriptions: Subscription[] = [];

  constructor(private readonly isEdition: (id: string) => boolean) {}

  list(): Subscription[] {
    return this.subscriptions;
  }

  activate(request: Record<string, unknown>): number {
    const wanted = { token: text(request.token), type: text(request.type), objectId: text(request.objectId) };
    if (!wanted.token || !types.includes(wanted.type) || !this.isEdition(wanted.objectId)) return 0;
    // Removes an equal subscription first, so that activating twice leaves one entry and still
    // answers 1.
    this.deactivate(request);
    this.subscriptions.push(wanted);
    return 1;
  }

  deactivate({ token, type, objectId }: Record<string, unknown>): number {
    const before = this.subscriptions.length;
    // A subscription stays if at least one of the three values differs. Stored values are strings,
    // so a request with a missing field removes nothing and gets 0.
    this.subscriptions = this.subscriptions.filter(
      (held) => held.token !== token || held.type !== type || held.objectId !== objectId,
    );
    return this.subscriptions.length < before ? 1 : 0;
  }

  changeToken({ oldToken, newToken }: Record<string, unknown>): number {
    const isKnown = this.subscriptions.some(({ token }) => token === oldToken);
    const token = text(newToken);
    if (!isKnown || !token) return 0;
    // Moves every subscription of the old token, with type and object unchanged.
    this.subscriptions = this.subscriptions.map((held) => (held.token === oldToken ? { ...held, token } : held));
    return 1;
  }
}
