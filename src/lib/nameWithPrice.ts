/** What a screen reader calls a button that shows its price as a coin and a number. */
export const nameWithPrice = (label: string, pebbits: number) => `${label}, 페빗 ${pebbits}개`;
