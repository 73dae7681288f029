/**
 * Gives types to the part of the client library that the app uses, and limits its events to three
 * names.
 */
declare module 'cleverpush-react-native' {
  type Event = 'received' | 'opened' | 'subscribed';
  const client: {
    init(channelId: string): void;
    setSubscriptionLanguage(language: string): void;
    setSubscriptionCountry(country: string): void;
    subscribe(): void;
    addEventListener(event: Event, listener: (notification: unknown) => void): void;
    removeEventListener(event: Event, listener: (notification: unknown) => void): void;
  };
  export default client;
}
