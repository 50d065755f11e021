/*
 * Reveals a text step by step on a timer, as if it were still arriving.
 */
import { useEffect, useState } from "react";

const STEP_MS = 16;
const STEP_LENGTH = 8;

/** The text so far, as a chat's answer comes in. */
export function useStreamedText(text: string) {
  // The full length means idle; `start` rewinds to 0, and reaching the end stops the timer.
  const [length, setLength] = useState(text.length);
  const isStreaming = length < text.length;
  useEffect(() => {
    if (!isStreaming) return;
    const timer = setInterval(() => setLength((current) => current + STEP_LENGTH), STEP_MS);
    return () => clearInterval(timer);
  }, [isStreaming]);
  return { shown: text.slice(0, length), isStreaming, start: () => setLength(0) };
}
