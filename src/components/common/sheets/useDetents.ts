import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { Detent } from "./CustomScreenTrueSheet";

/** The heights of a sheet for a content of known height in points. */
export function useDetents(height: number): Detent[] {
  const { height: window } = useWindowFrame();
  return [window > height ? height / window : "auto"];
}
