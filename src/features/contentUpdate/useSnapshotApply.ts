import { useRef, useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { useAnswerFailedApply } from "./useAnswerFailedApply";

type Options = Parameters<typeof useAnswerFailedApply>[0] & {
  send: () => Promise<unknown>;
  /** Brings what is on screen to the new version. */
  refresh: () => Promise<unknown>;
};

/** Moves a chat to its work's newest version, once at a time, and says how it went. */
export function useSnapshotApply({ send, refresh, ...words }: Options) {
  const toast = useToast();
  const answerFailedApply = useAnswerFailedApply(words);
  const isInFlight = useRef(false);
  const [isApplying, setIsApplying] = useState(false);

  async function update(onDone?: () => void) {
    try {
      await send();
    } catch (error) {
      answerFailedApply(error as Error);
      return;
    }
    toast({ title: "최신 버전으로 업데이트했어요" });
    onDone?.();
    await refresh();
  }

  return {
    /** Until the new version is on screen: before, the old one would ask again. */
    isApplying,
    async apply(onDone?: () => void) {
      if (isInFlight.current) return;
      isInFlight.current = true;
      setIsApplying(true);
      try {
        await update(onDone);
      } finally {
        isInFlight.current = false;
        setIsApplying(false);
      }
    },
  };
}
