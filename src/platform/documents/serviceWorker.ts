/** Resolves once the service worker answers for the addresses of stored files. */
export async function startServiceWorker(): Promise<void> {
  const { serviceWorker } = navigator;
  if (!serviceWorker) throw new Error('This address is not secure enough for the browser to keep files: use https');
  await serviceWorker.register('/sw.js');
  const { active } = await serviceWorker.ready;
  if (!serviceWorker.controller) {
    const controlled = new Promise((resolve) =>
      serviceWorker.addEventListener('controllerchange', resolve, { once: true }),
    );
    // After a forced reload the page stands alone until it is claimed.
    active?.postMessage('claim');
    await controlled;
  }
}
