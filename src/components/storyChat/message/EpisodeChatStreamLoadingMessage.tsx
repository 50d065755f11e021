/*
 * Steps through GENERATING_MESSAGES on a timer, one text every STEP_MS, and stays on the last
 * until it is unmounted.
 */
import { useEffect, useState } from "react";
import { Typo } from "@/components/common/design/Typo";
import { GENERATING_MESSAGES } from "@/features/storyChat/constants";

const STEP_MS = 1500;
const LAST = GENERATING_MESSAGES.length - 1;

/** Stands in place of an answer's text until its first word. */
export function EpisodeChatStreamLoadingMessage() {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    // Math.min holds the index at LAST: three texts give 0, 1, 2, 2.
    const timer = setInterval(() => setIndex((current) => Math.min(current + 1, LAST)), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <Typo size="md" leading="paragraph" weight="medium" fontColor="lineGray3" allowFontScaling>
      {GENERATING_MESSAGES[index]}
    </Typo>
  );
}
