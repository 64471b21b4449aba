/** For browsers: the arrow keys move between tabs and between the choices of a group. */
export function startArrowKeys() {}
