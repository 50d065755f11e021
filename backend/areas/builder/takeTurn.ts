/** Another one at each turn. With a step the rounds differ: else the same two of two lists would meet again and again. */
export const takeTurn = <Item>(turn: number, choice: Item[], step = 0): Item | undefined =>
  choice[(turn + step * Math.floor(turn / choice.length)) % choice.length];
