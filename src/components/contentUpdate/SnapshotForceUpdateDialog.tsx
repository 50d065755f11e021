import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BACKDROP_OPACITY } from "@/components/common/design/dialog/constants";
import { DialogView } from "@/components/common/design/dialog/DialogView";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MascotImage } from "@/components/common/images/MascotImage";
import { hitSlop, TOP_NAVIGATION_HEIGHT } from "@/components/common/layouts/layout";
import type { UpdateInfo } from "@/features/chat/records";
import { getUpdateProperties } from "@/features/contentUpdate/getUpdateProperties";
import { Analytics } from "@/services/analytics/Analytics";

type Props = {
  visible: boolean;
  onConfirm: () => void;
  isApplying?: boolean;
  updateInfo: Omit<UpdateInfo, "isForceRequired">;
  eventParams: object;
  /** The way out of a room that can't be updated. */
  onPressBack?: () => void;
};

const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
const styles = StyleSheet.create({
  cover: { ...fill, zIndex: 9999, alignItems: "center", justifyContent: "center" },
  backdrop: { ...fill, backgroundColor: "#000000", opacity: BACKDROP_OPACITY },
  back: { position: "absolute", left: 20, height: TOP_NAVIGATION_HEIGHT, justifyContent: "center" },
  body: { alignItems: "center", gap: 8 },
});

/** Holds a chat back until it runs on its work's newest version. */
export function SnapshotForceUpdateDialog({
  visible,
  onConfirm,
  isApplying = false,
  updateInfo,
  eventParams,
  onPressBack,
}: Props) {
  const { top } = useSafeAreaInsets();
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
      {onPressBack && (
        <View style={[styles.back, { top }]}>
          <ThemedIcon.Pressable
            width={24}
            color="whiteAllMode"
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="뒤로 가기"
            onPress={onPressBack}
          >
            <ChevronLeft />
          </ThemedIcon.Pressable>
        </View>
      )}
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
