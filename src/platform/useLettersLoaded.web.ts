import { useEffect, useState } from "react";

/** On a slow line text is read in other letters rather than waited for. */
const PATIENCE_MS = 1000;
/** By then a list has taken in that its lines break elsewhere. */
const SETTLING_FRAMES = 4;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

async function waitForLetters() {
  // The frame in which the text is laid out asks for them.
  await nextFrame();
  if (document.fonts?.status !== "loading") return;
  await document.fonts.ready;
  for (let frame = 0; frame < SETTLING_FRAMES; frame++) await nextFrame();
}

/** A browser asks for a font's parts when text needs them; until they are there, lines may still break elsewhere. */
export function useLettersLoaded(isTextDrawn: boolean) {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (!isTextDrawn || isLoaded) return;
    const finish = () => setIsLoaded(true);
    const timer = setTimeout(finish, PATIENCE_MS);
    void waitForLetters().then(finish);
    return () => clearTimeout(timer);
  }, [isTextDrawn, isLoaded]);
  return isLoaded;
}
