/** Has the browser store the whole app, so that it starts without a network. */
export async function keepApp(): Promise<void> {
  const { active } = await navigator.serviceWorker.ready;
  active?.postMessage('keep');
}
