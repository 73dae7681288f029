import { useEffect, useEffectEvent } from 'react';
import { applog } from '@/foundation/log/applog';

/** Notes when the reader comes to a choice, with what is chosen then, and when they leave. */
export function useVisitLog(name: string, chosen: string | undefined): void {
  const open = useEffectEvent(() => applog.extend(name).info(`open ${name}: ${chosen}`));
  useEffect(() => {
    open();
    return () => applog.extend(name).info(`close ${name}.`);
  }, [name]);
}
