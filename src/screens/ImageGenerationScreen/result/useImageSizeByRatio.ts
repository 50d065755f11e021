import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const MARGINS = 40;
const SHAPES: Record<string, [width: number, height: number]> = {
  "2:3": [2 / 3, 1],
  "4:3": [1, 3 / 4],
  "3:4": [3 / 4, 1],
  "16:9": [1, 9 / 16],
  "9:16": [9 / 16, 1],
};

/** A picture in its shape, the longer side as long as the room is wide. */
export function useImageSizeByRatio(ratio: string) {
  const imageFullWidth = useWindowFrame().width - MARGINS;
  const [width, height] = SHAPES[ratio] ?? [1, 1];
  return { imageFullWidth, imageSize: { width: imageFullWidth * width, height: imageFullWidth * height } };
}
