/** A finger rests on a row before it pulls it, and else scrolls the page. */
export const getPullProps = (): object => ({});
