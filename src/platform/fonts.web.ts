import { useEffect, useState } from "react";
import type { TextStyle } from "react-native";

/** The page's stylesheet declares the fonts. */
export const loadFonts = async () => {};

const requested = new Set<string>();

/** Adds the family's stylesheet, so that the browser loads the characters that it needs. */
export async function loadNovelFonts(family: string) {
  if (requested.has(family)) return;
  requested.add(family);
  const href = `/fonts/${family}.css`;
  document.head.append(Object.assign(document.createElement("link"), { rel: "stylesheet", href }));
}

const WEIGHTS: Record<string, TextStyle["fontWeight"]> = {
  "Pretendard-Thin": "100",
  "Pretendard-ExtraLight": "200",
  "Pretendard-Light": "300",
  "Pretendard-Regular": "400",
  "Pretendard-Medium": "500",
  "Pretendard-SemiBold": "600",
  "Pretendard-Bold": "700",
  "Pretendard-ExtraBold": "800",
  "Pretendard-Black": "900",
};

/** In browsers Pretendard is one variable font for all weights. */
export function getFaceStyle(face: string): TextStyle {
  const fontWeight = WEIGHTS[face];
  return fontWeight ? { fontFamily: "Pretendard", fontWeight } : { fontFamily: face, fontWeight: "400" };
}

const LOAD_TIMEOUT_MS = 1000;
/** Lists need some frames to measure their rows again. */
const LAYOUT_FRAMES = 4;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

async function waitForFonts() {
  // The browser requests the fonts when it lays out the text.
  await nextFrame();
  if (document.fonts?.status !== "loading") return;
  await document.fonts.ready;
  for (let frame = 0; frame < LAYOUT_FRAMES; frame++) await nextFrame();
}

/** Until the fonts have loaded, the layout of the rendered text may change. */
export function useAreFontsLoaded(isTextRendered: boolean) {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (!isTextRendered || isLoaded) return;
    const finish = () => setIsLoaded(true);
    const timer = setTimeout(finish, LOAD_TIMEOUT_MS);
    void waitForFonts().then(finish);
    return () => clearTimeout(timer);
  }, [isTextRendered, isLoaded]);
  return isLoaded;
}
