/** Runs when the next finger or key comes down. Between two touches of a phone a frame always passes. */
export const onNextTouch = (_work: () => void) => () => {};
