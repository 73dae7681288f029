// The contract runs in Jest as well as in a browser page, so it can't use Jest's own expectations.
export function same(actual: unknown, expected: unknown): void {
  const [is, shouldBe] = [actual, expected].map((value) => JSON.stringify(value, null, 1));
  if (is !== shouldBe) throw new Error(`It is ${is}, but should be ${shouldBe}`);
}

export async function fails(promise: Promise<unknown>, expected: RegExp): Promise<void> {
  const outcome = await promise.then(
    () => 'it succeeded',
    (error: Error) => `${error.name}: ${error.message}`,
  );
  if (!expected.test(outcome)) throw new Error(`Should fail with ${expected}, but: ${outcome}`);
}
