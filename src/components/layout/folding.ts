/** The fold goes up by half of what the list is scrolled by. */
export const FOLD_SPEED = 0.5;

/**
 * Room to leave under the last row. While the fold is open, the list reaches below the page by the fold's
 * height; a list too short to close it would end out of sight.
 */
export function roomAtEnd(content: number, view: number, fold: number) {
  if (content <= view - fold) return 0;
  return Math.max(0, (fold - FOLD_SPEED * (content - view)) / (1 + FOLD_SPEED));
}
