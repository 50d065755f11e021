export type ARPGAnimationType =
  "dice" | "death-dice" | "success" | "fail" | "over-turn" | "respawn" | "return-by-death";

/** `id` is unique for each playback. */
export type ARPGAnimation = { id: number; type: ARPGAnimationType; dice?: number };
