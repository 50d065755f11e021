import { useEffect, useState } from "react";

/** On a slow line text is read in other letters rather than waited for. */
const PATIENCE_MS = 1000;

/** A browser asks for a font's parts when text needs them; until they are there, lines may still break elsewhere. */
export function useLettersLoaded(isTextDrawn: boolean) {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (!isTextDrawn || isLoaded) return;
    const finish = () => setIsLoaded(true);
    const timer = setTimeout(finish, PATIENCE_MS);
    // The frame in which the text is laid out asks for them.
    const frame = requestAnimationFrame(() => void document.fonts?.ready.then(finish));
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [isTextDrawn, isLoaded]);
  return isLoaded;
}
