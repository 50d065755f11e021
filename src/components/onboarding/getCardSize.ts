import { PixelRatio } from "react-native";

const GAP = 8;

/** Cards of 3:4 that stand side by side, 8 points apart, in whole pixels of the device. */
export function getCardSize(rowWidth: number, columns: number) {
  const ratio = PixelRatio.get();
  const toPixels = (length: number) => Math.floor(length * ratio) / ratio;
  const width = toPixels((rowWidth - GAP * (columns - 1)) / columns);
  return { width, height: toPixels((width * 4) / 3) };
}
