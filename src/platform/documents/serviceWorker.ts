/** Resolves once the service worker answers for the addresses of stored files. */
export async function startServiceWorker(): Promise<void> {
  const { serviceWorker } = navigator;
  if (!serviceWorker) throw new Error('This address is not secure enough for the browser to keep files: use https');
  const registered = serviceWorker.register('/sw.js');
  // The browser may be looking for a newer one, which can take seconds. The present one answers meanwhile.
  if (serviceWorker.controller) return void registered.catch(() => {});
  await registered;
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
