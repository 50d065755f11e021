import { useMutation } from "@tanstack/react-query";
import { chunk } from "es-toolkit/array/chunk";
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { postStorySeriesSelectableStories } from "@/features/series/api/postStorySeriesSelectableStories";
import { OriginalConsentSheet } from "./OriginalConsentSheet";

const PAGE = 20;

/** Asked anew each time: since its page was loaded, a work may have become an original. */
async function findStories(storyIds: string[]) {
  const pages = await Promise.all(
    chunk(storyIds, PAGE).map((ids) =>
      postStorySeriesSelectableStories({ storyIds: ids, limit: ids.length }),
    ),
  );
  return pages.flatMap(({ stories }) => stories).filter(({ _id }) => storyIds.includes(_id));
}

/** What authors are asked before works of theirs become originals for good. The caller draws `consentSheet`. */
export function useOriginalConsent(onLogModalBtn: (answer: "confirm" | "cancel") => void) {
  const { handleErrorWithToast } = useApiErrorHandler();
  const search = useMutation({ mutationFn: findStories, onError: handleErrorWithToast });
  const [question, setQuestion] = useState<{ answer: (isAgreed: boolean) => void }>();

  const askForConsent = () => new Promise<boolean>((answer) => setQuestion({ answer }));
  function close(isAgreed: boolean) {
    question?.answer(isAgreed);
    setQuestion(undefined);
  }

  /** Whether a series of these stories, which readers don't see yet, is to be published. */
  async function confirmPublishing(storyIds: string[]) {
    const stories = await search.mutateAsync(storyIds);
    const originals = stories.filter(({ original }) => original?.isOriginal);
    if (originals.length === 0) return true;
    const answer = await showDialog({
      title: "타비오 오리지널 수정 유의사항",
      description: "타비오 오리지널 시리즈는 발행 후 취소·삭제가 제한됩니다. 계속하시겠어요?",
      primaryLabel: "발행",
      secondaryLabel: "취소",
    });
    return answer === "primary" && (originals.length === stories.length || askForConsent());
  }

  return {
    askForConsent,
    confirmPublishing,
    consentSheet: (
      <OriginalConsentSheet
        visible={question !== undefined}
        onConfirm={() => close(true)}
        onDismiss={() => close(false)}
        onLogModalBtn={onLogModalBtn}
      />
    ),
  };
}
