/*
 * Opens the introduction to the programme when the screen has focus and the profile belongs to a
 * certified creator with a known id. The effect waits for these conditions, and `explain` then
 * consults the store, which remembers per user whether the sheet was shown.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useTavioOriginalStore } from "@/features/myContent/originals";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ORIGINALS_SHEET } from "./ORIGINALS_SHEET";
import { TavioOriginalInfoBottomSheet } from "./TavioOriginalInfoBottomSheet";

/** Tells each certified creator about the originals programme, once on this device. */
export function useTavioOriginalInfoBottomSheet() {
  const { show } = useCustomScreenTrueSheet();
  const isFocused = useIsFocused();
  const isCreator = useUserProfileStore(({ userProfile }) => userProfile?.isCertifiedCreator ?? false);
  const zorliUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid ?? "");

  // As an effect event it uses the current `show` and id without listing them as its own
  // dependencies, so a new `show` function doesn't run the effect again.
  const explain = useEffectEvent(() => {
    const { isShown, setIsShown } = useTavioOriginalStore.getState();
    if (isShown(zorliUid)) return;
    // Marked before the sheet opens, so returning to the screen finds the mark already set. It
    // records that the sheet was requested, not that it was read.
    setIsShown(zorliUid);
    void show({ Component: <TavioOriginalInfoBottomSheet />, trueSheetProps: ORIGINALS_SHEET });
  });
  useEffect(() => {
    if (isFocused && isCreator && zorliUid) explain();
  }, [isFocused, isCreator, zorliUid]);
}
