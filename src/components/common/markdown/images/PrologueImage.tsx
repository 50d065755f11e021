/*
 * Draws a padded image, without animation, that can't be pressed.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { FittingImage } from "./FittingImage";
import type { MarkdownImageProps } from "./MarkdownImageProps";

/**
 * Subtracted from the window's width, so 390 allows at most 350.
 */
const SIDES = 40;

export function PrologueImage(props: MarkdownImageProps) {
  const { width } = useWindowFrame();
  return (
    <VStack pb={12} ph={16}>
      <FittingImage {...props} width={width - SIDES} noAnimation />
    </VStack>
  );
}
