import { useEffect, useState } from "react";
import { Typo } from "@/components/common/design/Typo";

const USUAL_MS = 3000;

/** Says that a comment on its way hasn't arrived yet, once that has taken longer than usual. */
export function WaitingNote() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLate, USUAL_MS, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <Typo size="xs" fontColor="lineGray2" accessibilityLiveRegion="polite">
      아직 등록되지 않았어요. 연결되면 등록돼요.
    </Typo>
  );
}
