/** Has the browser store the whole app, so that it starts without a network. What a lost network leaves out follows. */
export async function keepApp(): Promise<void> {
  const { active } = await navigator.serviceWorker.ready;
  const keep = () => active?.postMessage('keep');
  window.addEventListener('online', keep);
  keep();
}
