/** Ends once taps and drawing leave time for other work. */
export const whenIdle = (limit = 3000) =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: limit });
    else setTimeout(resolve, Math.min(limit, 500));
  });
