import { getARPGAssetUri } from "@/components/arpg/getARPGAssetUri";
import type { GameStream } from "@/features/arpg/play/gameStream";
import { ARPGAnimationEffect } from "./ARPGAnimationEffect";

const DICE = ["dice", "death-dice"];

/** Plays what the game's queue asks for, each with an overlay of its own. */
export function ARPGAnimationOverlay({ stream }: { stream: GameStream }) {
  const animation = stream.useStreamState((state) => state.animation);
  if (!animation) return null;
  const { id, type, dice } = animation;
  const isDice = DICE.includes(type);
  return (
    <ARPGAnimationEffect
      key={id}
      source={getARPGAssetUri(type)}
      position={isDice ? "bottom" : "center"}
      dice={isDice ? dice : undefined}
      onCycleComplete={() => stream.finishAnimation(id)}
    />
  );
}
