/** An animation that plays once, by itself. */
export type AnimationProps = { uri: string; width: number; height: number };
