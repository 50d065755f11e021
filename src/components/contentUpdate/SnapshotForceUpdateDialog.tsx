import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { BACKDROP_OPACITY, DialogView } from "@/components/common/design/dialog/DialogView";
import { Typo } from "@/components/common/design/Typo";
import { View as DesignView } from "@/components/common/design/View";
import { MascotImage } from "@/components/common/images/MascotImage";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import type { UpdateInfo } from "@/features/chat/records";
import { getUpdateProperties } from "@/features/contentUpdate/updateInfo";
import { Analytics } from "@/services/analytics/Analytics";

type Props = {
  visible: boolean;
  onConfirm: () => void;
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

/** Holds a chat back until it runs on its work's newest version. */
export function SnapshotForceUpdateDialog({
  visible,
  onConfirm,
  isApplying = false,
  updateInfo,
  eventParams,
}: Props) {
  const hasLogged = useRef(false);
  const log = (name: string) =>
    Analytics.logEvent(name, { ...eventParams, ...getUpdateProperties(updateInfo) });
  const logImpression = useEffectEvent(() => log("imp_content_forced_update_modal"));
  useEffect(() => {
    if (!visible || hasLogged.current) return;
    hasLogged.current = true;
    logImpression();
  }, [visible]);

  if (!visible) return null;
  return (
    <View style={styles.cover}>
      <View style={styles.backdrop} />
      <DialogView
        primaryButton={{
          label: "확인",
          loading: isApplying,
          disabled: isApplying,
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
  /** Stands in for the room. */
  placeholder: ReactNode;
  event: object;
  children: ReactNode;
};

/** Lets nobody into a room whose work must be brought to its newest version first. */
export function SnapshotForceUpdateGate({
  updateInfo,
  isApplying,
  onApply,
  placeholder,
  event,
  children,
}: SnapshotForceUpdateGateProps) {
  const isDue = updateInfo?.isForceRequired ?? false;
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
  /** Shows or hides the room's own cover: it would hide the question, and returns with the room. */
  cover: (isShown: boolean) => void;
};

/** Stands in for a room that is brought to its newest version. */
export function UpdatePlaceholder({ cover }: UpdatePlaceholderProps) {
  useEffect(() => {
    cover(false);
    return () => cover(true);
  }, [cover]);
  return (
    <DesignView flex items="center" justify="center" bg="background">
      <PebbitLoadingIndicator />
    </DesignView>
  );
}
