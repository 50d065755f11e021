import { getARPGAssetUri } from "@/components/arpg/getARPGAssetUri";
import type { GameStream } from "@/features/arpg/play/gameStream";
import { ARPGAnimationEffect } from "./ARPGAnimationEffect";

const DICE_TYPES = ["dice", "death-dice"];

/** Plays the current animation of the game's event queue. */
export function ARPGAnimationOverlay({ stream }: { stream: GameStream }) {
  const animation = stream.useStreamState((state) => state.animation);
  if (!animation) return null;
  const { id, type, dice } = animation;
  const isDice = DICE_TYPES.includes(type);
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
