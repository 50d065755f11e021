/*
 * Looks up bundled Lottie animations by name. The JSON is imported statically, so the result is
 * the animation data itself and is there at once, with nothing to load.
 */
import deathDice from "@/assets/lottie/death-dice.json";
import dice from "@/assets/lottie/dice.json";
import fail from "@/assets/lottie/fail.json";
import loading from "@/assets/lottie/loading.json";
import overTurn from "@/assets/lottie/over-turn.json";
import respawn from "@/assets/lottie/respawn.json";
import returnByDeath from "@/assets/lottie/return-by-death.json";
import success from "@/assets/lottie/success.json";
import type { AnimationFile } from "@/platform/Animation";

const ASSETS = {
  "death-dice": deathDice,
  dice,
  fail,
  loading,
  "over-turn": overTurn,
  respawn,
  "return-by-death": returnByDeath,
  success,
};

/**
 * Derived from the keys of ASSETS: a new entry there extends the type, and a misspelt name doesn't
 * compile.
 */
export type ARPGAssetName = keyof typeof ASSETS;

/** Bundled animation data; not every platform has a URI for it. */
export const getARPGAssetUri = (name: ARPGAssetName) => ASSETS[name] as AnimationFile;
