/*
 * Keeps a chat room out of reach while a required update is pending or being applied. The gate
 * swaps the room for a placeholder and lays the dialog on top, and confirming hands the update to
 * the caller. Nothing here closes the dialog: it goes once the caller supplies update info that no
 * longer requires force. The placeholder also switches off the room's loading overlay for as long
 * as it is mounted.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { BACKDROP_OPACITY, DialogView } from "@/components/common/design/dialog/DialogView";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import type { UpdateInfo } from "@/features/chat/records";
import { getUpdateProperties } from "@/features/contentUpdate/updateInfo";
import { Analytics } from "@/services/analytics/Analytics";

type Props = {
  visible: boolean;
  onConfirm: () => void;
  /**
   * Puts the confirm button into its loading state and disables it, so the update can't be started
   * twice.
   */
  isApplying?: boolean;
  updateInfo: Omit<UpdateInfo, "isForceRequired">;
  eventParams: object;
};

const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
const styles = StyleSheet.create({
  cover: { ...fill, zIndex: 9999, alignItems: "center", justifyContent: "center" },
  backdrop: { ...fill, backgroundColor: "#000000", opacity: BACKDROP_OPACITY },
  body: { alignItems: "center", gap: 8 },
});

/** Blocks a chat room until its required update is applied. */
export function SnapshotForceUpdateDialog({
  visible,
  onConfirm,
  isApplying = false,
  updateInfo,
  eventParams,
}: Props) {
  // Limits the impression to one per mount. Hiding and showing the dialog again doesn't log a
  // second one, but a fresh mount does.
  const hasLogged = useRef(false);
  const log = (name: string) =>
    Analytics.logEvent(name, { ...eventParams, ...getUpdateProperties(updateInfo) });
  // An effect event reads the latest parameters without being a dependency. The gate builds a new
  // eventParams object on each render, which would otherwise rerun the effect every time.
  const logImpression = useEffectEvent(() => log("imp_content_forced_update_modal"));
  useEffect(() => {
    if (!visible || hasLogged.current) return;
    hasLogged.current = true;
    logImpression();
  }, [visible]);

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!visible) return null;
  return (
    <View style={styles.cover}>
      <View style={styles.backdrop} />
      <DialogView
        primaryButton={{
          label: "확인",
          loading: isApplying,
          disabled: isApplying,
          // Logs the click before handing over, so the event doesn't depend on what onConfirm
          // does.
          onPress() {
            log("click_content_forced_update_confirm_btn");
            onConfirm();
          },
        }}
      >
        <View style={styles.body}>
          <MascotImage size={74} />
          <Typo size="lg" weight="semibold" fontColor="foreground" textAlign="center">
            업데이트가 필요해요
          </Typo>
          <Typo size="sm" fontColor="mutedForeground" textAlign="center">
            최신 버전으로 업데이트해주세요
          </Typo>
        </View>
      </DialogView>
    </View>
  );
}

type SnapshotForceUpdateGateProps = {
  updateInfo?: UpdateInfo;
  isApplying: boolean;
  onApply: (updateInfo: UpdateInfo) => void;
  /** Shown instead of the room. */
  placeholder: ReactNode;
  event: object;
  children: ReactNode;
};

/** Hides a room until its required update is applied. */
export function SnapshotForceUpdateGate({
  updateInfo,
  isApplying,
  onApply,
  placeholder,
  event,
  children,
}: SnapshotForceUpdateGateProps) {
  // Missing update info counts as not due, so the room is shown unless an update is being applied.
  const isDue = updateInfo?.isForceRequired ?? false;
  // If isApplying outlasts the requirement, the placeholder stays without the dialog, and the room
  // mounts only when both are over. The children are unmounted in the meantime, so their local
  // state is lost.
  return (
    <>
      {isDue || isApplying ? placeholder : children}
      {updateInfo && (
        <SnapshotForceUpdateDialog
          visible={isDue}
          isApplying={isApplying}
          updateInfo={updateInfo}
          onConfirm={() => onApply(updateInfo)}
          eventParams={{ ...event, entry_point: "chat_room", service_detail: "chat" }}
        />
      )}
    </>
  );
}

type UpdatePlaceholderProps = {
  /** Toggles the room's loading overlay, which would cover the dialog. */
  setIsOverlayShown: (isShown: boolean) => void;
};

/** Hides the loading overlay during a required update. */
export function UpdatePlaceholder({ setIsOverlayShown }: UpdatePlaceholderProps) {
  // The cleanup turns the overlay back on when the placeholder leaves. Pass a stable setter,
  // because a new one on each render would run the cleanup and the effect again, switching the
  // overlay on and off.
  useEffect(() => {
    setIsOverlayShown(false);
    return () => setIsOverlayShown(true);
  }, [setIsOverlayShown]);
  return (
    <VStack flex={1} alignItems="center" justifyContent="center" bgColor="background">
      <PebbitLoadingIndicator />
    </VStack>
  );
}
