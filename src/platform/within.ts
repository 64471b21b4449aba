/** The work's result, or nothing when it takes longer than the limit. */
export function within<Result>(limit: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), limit);
  });
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}
