/** Dragging starts after a long press, since a swipe scrolls the page. */
export const getPullProps = (): object => ({});
