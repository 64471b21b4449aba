/**
 * For tests: waits until what was begun has run its course. Many short waits, so that a busy machine, which
 * fires late timers together, still gives each step of it a turn.
 */
export async function settled() {
  for (let turn = 0; turn < 10; turn++) await new Promise((resolve) => setTimeout(resolve, 4));
}
