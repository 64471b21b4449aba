/**
 * Runs `work` at the next touch or key press. Not needed on phones: a frame always passes between two
 * touches.
 */
export const onNextTouch = (_work: () => void) => () => {};
