/*
 * Moves the focus from a tab or radio to the neighbour in its group that lies in the arrow's
 * direction, and clicks it.
 */
import type { startArrowKeys as Phone } from './arrowKeys';

const WAYS: Record<string, [x: number, y: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

export const startArrowKeys: typeof Phone = () =>
  document.addEventListener('keydown', (event) => {
    const way = WAYS[event.key];
    const from = event.target as HTMLElement;
    const role = from.getAttribute('role');
    if (!way || (role !== 'tab' && role !== 'radio')) return;
    const group = from.closest('[role=tablist], [role=radiogroup]');
    const all = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]`) ?? [])];
    const place = all.indexOf(from);
    const here = from.getBoundingClientRect();
    // Compares places on the screen, so right-to-left rows work too: a neighbour 80 pixels to the
    // left gives -80 * -1 = 80 for ArrowLeft. At either end a neighbour is undefined.
    const next = [all[place - 1], all[place + 1]].find((beside) => {
      const there = beside?.getBoundingClientRect();
      return there && (there.left - here.left) * way[0] + (there.top - here.top) * way[1] > 0;
    });
    if (!next) return;
    event.preventDefault();
    next.focus();
    next.click();
  });
