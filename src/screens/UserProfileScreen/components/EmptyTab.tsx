/*
 * Centres an image and the caller's message in a box whose minimum height follows the window.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

type Props = { imageSize: number; gap: number; children: ReactNode };

/** What stands above and below a tab's list. */
const AROUND = 500;
/**
 * Keeps the box usable in low windows: a height of 800 gives 300, while 700 would give 200 and is
 * raised to 240.
 */
const LEAST_HEIGHT = 240;

/** Fills a tab that has nothing to show. */
export function EmptyTab({ imageSize, gap, children }: Props) {
  const { height } = useWindowFrame();
  return (
    <VStack
      minHeight={Math.max(LEAST_HEIGHT, height - AROUND)}
      alignItems="center"
      justifyContent="center"
      gap={gap}
      ph={20}
    >
      <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={imageSize} height={imageSize} />
      {children}
    </VStack>
  );
}
