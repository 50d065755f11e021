export type ARPGAnimationType =
  "dice" | "death-dice" | "success" | "fail" | "over-turn" | "respawn" | "return-by-death";

/** `id` tells one showing from the next. */
export type ARPGAnimation = { id: number; type: ARPGAnimationType; dice?: number };
