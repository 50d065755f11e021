/*
 * Connects the originals programme with the list of works. One hook reacts to a press on a work's
 * programme status by opening the application, loading and showing the result, or explaining that
 * applying is not possible. The other introduces the programme to certified creators, and uses a
 * persistent-looking store lookup by user id to avoid showing the sheet again.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getSubmissionsResult } from "@/features/myContent/api";
import {
  getTavioOriginalSubmissionId,
  TavioOriginalStatus,
  useTavioOriginalStore,
} from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import {
  ORIGINALS_SHEET,
  TavioOriginalApprovedBottomSheet,
  TavioOriginalInfoBottomSheet,
  TavioOriginalRejectedBottomSheet,
} from "./OriginalsSheets";

type Options = { refetchMyContents: () => unknown };
type PressedItem = { status: TavioOriginalStatus; content: MyContentItem };

/** Opens the application to the originals programme, or its result. */
export function useTavioOriginal({ refetchMyContents }: Options) {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { show } = useCustomScreenTrueSheet();
  // A ref rather than state, since it has to block a second press immediately, before any render,
  // and nothing on screen depends on it.
  const isLoading = useRef(false);

  // Handed to the result sheets so that they can have the list refetched.
  const callback = () => void refetchMyContents();

  async function showResult(submissionId: string) {
    if (isLoading.current) return;
    isLoading.current = true;
    try {
      const { status, email } = await getSubmissionsResult(submissionId);
      // Looks up the sheet by status. A status other than these two gives undefined, and then
      // nothing is opened.
      const Component = {
        approved: <TavioOriginalApprovedBottomSheet email={email} callback={callback} />,
        rejected: <TavioOriginalRejectedBottomSheet callback={callback} />,
      }[status];
      // Awaited inside the try block, so further presses stay blocked until show() settles and its
      // errors end in the toast too.
      if (Component) await show({ Component, trueSheetProps: ORIGINALS_SHEET });
    } catch (error) {
      handleErrorWithToast(error);
    } finally {
      // In finally, because a failed request would otherwise leave the guard set and block later
      // presses.
      isLoading.current = false;
    }
  }

  return {
    onPressTavioOriginalStats({ status, content }: PressedItem) {
      const submissionId = getTavioOriginalSubmissionId(content.original);
      if (status === TavioOriginalStatus.CAN_SUBMIT)
        navigation.navigate("TavioOriginalSubmissionScreen", { config: { content } });
      // A completed work without a submission id does nothing, as there is no result to ask for.
      if (status === TavioOriginalStatus.COMPLETED && submissionId) void showResult(submissionId);
      if (status === TavioOriginalStatus.BLOCKED)
        toast({ title: "타비오 오리지널 심사 신청이 불가능한 작품이에요" });
    },
  };
}

/** Shows each certified creator the sheet about the originals programme once. */
export function useTavioOriginalInfoBottomSheet() {
  const { show } = useCustomScreenTrueSheet();
  const isFocused = useIsFocused();
  const isCreator = useUserProfileStore(({ userProfile }) => userProfile?.isCertifiedCreator ?? false);
  // Empty until the profile is loaded; the effect below checks for that, so nothing is recorded
  // under an empty id.
  const zorliUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid ?? "");

  // An effect event, so the effect can call the current show function without listing it as a
  // dependency and running again when it changes.
  const explain = useEffectEvent(() => {
    const { isShown, setIsShown } = useTavioOriginalStore.getState();
    if (isShown(zorliUid)) return;
    // Recorded before the sheet opens, not after it closes, so that losing and regaining focus
    // meanwhile doesn't open a second one.
    setIsShown(zorliUid);
    void show({ Component: <TavioOriginalInfoBottomSheet />, trueSheetProps: ORIGINALS_SHEET });
  });
  // Waits for all three conditions in whatever order they come true, for instance when the profile
  // arrives after the screen has gained focus.
  useEffect(() => {
    if (isFocused && isCreator && zorliUid) explain();
  }, [isFocused, isCreator, zorliUid]);
}
