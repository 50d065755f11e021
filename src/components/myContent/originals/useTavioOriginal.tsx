/*
 * Acts on a press on the originals row according to the work's status: it opens the submission
 * screen, shows the result or explains in a toast that applying isn't possible. For a result it
 * fetches the submission, picks the sheet by the outcome and gives it a callback that refetches
 * the list on confirmation. A flag shared by all presses keeps a second lookup from starting while
 * one is running.
 */
import { useRef } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getSubmissionsResult } from "@/features/myContent/api";
import { getTavioOriginalSubmissionId, TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ORIGINALS_SHEET } from "./ORIGINALS_SHEET";
import { TavioOriginalApprovedBottomSheet } from "./TavioOriginalApprovedBottomSheet";
import { TavioOriginalRejectedBottomSheet } from "./TavioOriginalRejectedBottomSheet";

type Options = { refetchMyContents: () => unknown };
type Press = { status: TavioOriginalStatus; content: MyContentItem };

/** What the originals row under a work leads to: the application, or its result. */
export function useTavioOriginal({ refetchMyContents }: Options) {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { show } = useCustomScreenTrueSheet();
  // A ref and not state, because a second press has to see the change at once, before any render,
  // and nothing drawn depends on it.
  const isAsking = useRef(false);

  const callback = () => void refetchMyContents();

  async function showResult(submissionId: string) {
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      const { status, email } = await getSubmissionsResult(submissionId);
      // This `status` is the outcome returned for the submission, not the one the row was pressed
      // with. An outcome other than the two listed gives undefined, and no sheet opens.
      const Component = {
        approved: <TavioOriginalApprovedBottomSheet email={email} callback={callback} />,
        rejected: <TavioOriginalRejectedBottomSheet callback={callback} />,
      }[status];
      // Awaited so that a failure to show the sheet reaches the catch as well, and the flag stays
      // set until `show` settles.
      if (Component) await show({ Component, trueSheetProps: ORIGINALS_SHEET });
    } catch (error) {
      handleErrorWithToast(error);
    } finally {
      // Also runs after an error; otherwise one failed lookup would block every later press for as
      // long as the component is mounted.
      isAsking.current = false;
    }
  }

  return {
    onPressTavioOriginalStats({ status, content }: Press) {
      const submissionId = getTavioOriginalSubmissionId(content.original);
      // The conditions exclude one another, so at most one applies. A status that isn't named
      // here, such as `REVIEWING`, does nothing, and neither does `COMPLETED` without a submission
      // id.
      if (status === TavioOriginalStatus.CAN_SUBMIT)
        navigation.navigate("TavioOriginalSubmissionScreen", { config: { content } });
      if (status === TavioOriginalStatus.COMPLETED && submissionId) void showResult(submissionId);
      if (status === TavioOriginalStatus.BLOCKED)
        toast({ title: "타비오 오리지널 심사 신청이 불가능한 작품이에요" });
    },
  };
}
