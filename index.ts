import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { pushService } from '@/platform/push';

// Before anything is drawn: Android may have loaded the script for a message alone.
pushService.setBackgroundReceiver(async (message) => {
  const { receiveInBackground } = await import('@/notifications/receiveInBackground');
  await receiveInBackground(message);
});

registerRootComponent(App);
