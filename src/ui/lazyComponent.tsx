import { type ReactNode, useLayoutEffect, useState } from 'react';

type Component<Props> = (props: Props) => ReactNode;
type Code<Props> = { load: () => Promise<Component<Props>>; loaded?: Component<Props> };
type Result<Props> = { Loaded?: Component<Props>; error?: unknown };

function Later<Props extends object>({
  code,
  props,
  waiting,
}: {
  code: Code<Props>;
  props: Props;
  waiting: ReactNode;
}) {
  const [{ Loaded, error }, setResult] = useState<Result<Props>>({ Loaded: code.loaded });
  const isMissing = !Loaded;
  useLayoutEffect(() => {
    if (!isMissing) return;
    const keep = (component: Component<Props>) => {
      code.loaded = component;
      setResult({ Loaded: component });
    };
    code.load().then(keep, (reason) => setResult({ error: reason }));
  }, [code, isMissing]);
  if (error) throw error;
  return Loaded ? <Loaded {...props} /> : waiting;
}

/**
 * Its code is loaded when it is first drawn; `waiting` stands there until then. React's own `lazy` would hold back what
 * is there after a moment: whatever has once waited doesn't show for 300 milliseconds.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<Component<Props>>,
  waiting: ReactNode = null,
): Component<Props> {
  const code: Code<Props> = { load };
  return (props) => <Later code={code} props={props} waiting={waiting} />;
}
