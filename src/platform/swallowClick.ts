/** Phones take a touch away from what is pressed as soon as it becomes a drag. */
export const swallowClick = () => {};
