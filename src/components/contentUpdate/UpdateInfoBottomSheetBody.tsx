/*
 * Renders the content of the update sheets: version, release date, creator's note and, where it
 * applies, the button that starts the update. It holds no state of its own; the wrapper passes
 * isApplying in and receives presses through onApply and onClose. The mode alone doesn't bring up
 * the button, as the versions must also differ in the right direction. Impressions and apply
 * presses are logged here, so wrappers needn't do it.
 */
import X from "lucide-react-native/icons/x";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { formatReleasedAt } from "@/features/contentUpdate/formatReleasedAt";
import { getUpdateProperties } from "@/features/contentUpdate/getUpdateProperties";
import { Analytics } from "@/services/analytics/Analytics";

/** A work's own page knows no version that its reader comes from. */
export type ShownUpdate = {
  toVersion: number;
  releasedAt: string;
  /**
   * Left out when there is no version to update from, which rules out the offer.
   */
  fromVersion?: number;
  releaseNote?: string;
};

type Props = {
  mode: "apply" | "readonly";
  updateInfo: ShownUpdate;
  eventParams: object;
  /**
   * Disables both the apply and the close button, so the sheet can't be closed from here halfway
   * through.
   */
  isApplying?: boolean;
  onApply?: () => void;
  onClose: () => void;
};

const styles = StyleSheet.create({ close: { position: "absolute", top: 20, right: 20 } });

/** What a work's newest version brings, and the way to it. */
export function UpdateInfoBottomSheetBody({
  mode,
  updateInfo,
  eventParams,
  isApplying = false,
  onApply,
  onClose,
}: Props) {
  const { fromVersion, toVersion, releaseNote, releasedAt } = updateInfo;
  // True for 1 to 2 in apply mode; false for 2 to 2, for a missing fromVersion and in readonly
  // mode. It controls both the warning about not going back and the button.
  const isOffer = mode === "apply" && fromVersion !== undefined && fromVersion < toVersion;
  // Keys from the update override equal keys in eventParams, because they are spread later.
  const log = (name: string) =>
    Analytics.logEvent(name, { ...eventParams, ...getUpdateProperties(updateInfo) });
  // Wrapped as an effect event so the effect can run on mount alone and still see current props;
  // re-renders during applying add no further impressions.
  const logImpression = useEffectEvent(() => log("imp_content_update_info_modal"));
  useEffect(() => logImpression(), []);

  return (
    <VStack ph={20} pt={24} pb={20} gap={16}>
      <VStack gap={6}>
        <Typo size="lg" weight="bold" role="heading">
          업데이트 정보
        </Typo>
        {isOffer ? (
          <Typo size="sm" leading="paragraph" fontColor="lineGray2">
            {"적용하면 최신 버전으로 대화를 이어갈 수 있어요.\n이전 버전으로는 돌아갈 수 없어요."}
          </Typo>
        ) : null}
      </VStack>
      <HStack
        alignItems="center"
        justifyContent="space-between"
        borderWidth={1}
        borderColor="border"
        borderRadius={12}
        p={16}
      >
        <Typo weight="semibold">{`V${toVersion}`}</Typo>
        <Typo size="sm" fontColor="lineGray2">
          {formatReleasedAt(releasedAt)}
        </Typo>
      </HStack>
      <VStack bgColor="secondary" borderRadius={12} p={16} gap={12}>
        <Typo size="sm" weight="semibold">
          제작자 노트
        </Typo>
        <Divider />
        <Typo size="sm" leading="paragraph" fontColor={releaseNote ? "primary" : "mutedForeground"}>
          {releaseNote || "작성한 내용이 없어요"}
        </Typo>
      </VStack>
      {isOffer ? (
        <Button
          label="적용"
          variant="brand"
          size="large"
          fullWidth
          loading={isApplying}
          disabled={isApplying}
          onPress={() => {
            // The click is logged first, so it counts even if applying fails.
            log("click_content_update_info_apply_btn");
            onApply?.();
          }}
        />
      ) : null}
      <View style={styles.close}>
        <ThemedIcon.Pressable
          role="button"
          accessibilityLabel="닫기"
          hitSlop={hitSlop.small}
          disabled={isApplying}
          onPress={onClose}
          width={24}
        >
          <X />
        </ThemedIcon.Pressable>
      </View>
    </VStack>
  );
}
