/** Runs one step of the filters; a failure is logged and ends that step alone. */
export function attempt<Result>(name: string, step: () => Result): Result | undefined {
  try {
    return step();
  } catch (error) {
    console.warn(name, (error as Error)?.message);
    return undefined;
  }
}
