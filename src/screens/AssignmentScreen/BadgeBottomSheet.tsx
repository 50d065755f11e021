/*
 * Shows one badge in a sheet with a single button whose meaning depends on name. A table keyed by
 * name supplies the label and the act for the button. isReceived separates the congratulation from
 * the two representative variants: it changes the text, the top padding and the date line, and
 * adds the animation. The sheet keeps no state and reports through its callbacks.
 */
import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";
import congratulation from "@/assets/lottie/congratulation.json";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { RepresentativeBadgeRank, RepresentativeBadgeTitle } from "@/components/profile/RepresentativeBadge";
import { FEEDBACK_BADGE_IDS } from "@/features/assignments/assignments";
import type { Assignment } from "@/features/assignments/records";
import { Animation } from "@/platform/Animation";

export type BadgeBottomSheetProps = {
  /**
   * Each value needs its own entry in buttons below; without one, reading label and act would
   * throw.
   */
  name:
    | "character_congratulate_badge_receive"
    | "character_representative_badge_setting"
    | "character_representative_badge_remove";
  badge: Assignment;
  /** Formatted expiry of the reward. */
  expiredAt?: string;
  onClose: () => void;
  /**
   * Called just for a received badge whose _id is listed in FEEDBACK_BADGE_IDS.
   */
  onShowFeedback?: () => void;
  settingRepresentativeBadge: (badge: Assignment) => void;
  removeRepresentativeBadge: () => void;
};

/**
 * Together with the window width this sizes the animation, which starts 100 above the bottom of
 * the sheet.
 */
const ANIMATION_HEIGHT = 320;

/**
 * Taken out of the layout so it does not stretch the sheet, and closed to touches so the button
 * beneath stays usable.
 */
const styles = StyleSheet.create({
  animation: { position: "absolute", left: 0, right: 0, bottom: 100, pointerEvents: "none" },
});

/** Shows a badge with its action: close, set as representative, or unset. */
export function BadgeBottomSheet({
  name,
  badge,
  expiredAt,
  onClose,
  onShowFeedback,
  settingRepresentativeBadge,
  removeRepresentativeBadge,
}: BadgeBottomSheetProps) {
  const { width } = useWindowFrame();
  const { _id = "", badgeUrl, title = "", badgeRank, badgeTitleColors, updatedAt } = badge;
  // A received badge tells the reward, so a pebbitQuantity of 50 is announced as 50 and a missing
  // one as 0. The other variants show the description, plus the date when updatedAt is set.
  const isReceived = name === "character_congratulate_badge_receive";
  const buttons = {
    character_congratulate_badge_receive: {
      label: "확인",
      // Closing is left to the button handler, so for badges outside the list nothing more happens
      // here.
      act: () => FEEDBACK_BADGE_IDS.includes(_id) && onShowFeedback?.(),
    },
    character_representative_badge_setting: {
      label: "대표 배지로 설정",
      // Passes the whole badge on, whereas removing needs no argument.
      act: () => settingRepresentativeBadge(badge),
    },
    character_representative_badge_remove: { label: "대표 배지 해제", act: removeRepresentativeBadge },
  };
  const { label, act } = buttons[name];

  return (
    <VStack ph={20} pb={20} gap={24} pt={isReceived ? 28 : 0}>
      <VStack alignItems="center" gap={16}>
        <Image uri={badgeUrl} width={80} height={80} />
        {name === "character_representative_badge_remove" && <Badge label="대표" type="secondary" />}
        <VStack alignItems="center" gap={4}>
          <HStack alignItems="center" gap={4} role="heading">
            <RepresentativeBadgeTitle
              title={title}
              colors={badgeTitleColors}
              rank={badgeRank}
              size="lg"
              leading="paragraph"
              weight="bold"
            />
            <RepresentativeBadgeRank rank={badgeRank} colors={badgeTitleColors} />
          </HStack>
          <Typo size="sm" leading="paragraph" textAlign="center" fontColor="lineGray1">
            {isReceived ? `페빗 ${badge.pebbitQuantity ?? 0}개를 획득하셨어요` : badge.description}
          </Typo>
          {expiredAt && (
            <Typo size="xs" textAlign="center" fontColor="lineGray2">{`(${expiredAt}까지 사용 가능)`}</Typo>
          )}
        </VStack>
        {!isReceived && updatedAt && (
          <Typo size="xs" fontColor="lineGray2">
            {dayjs(updatedAt).format("YYYY.MM.DD")}
          </Typo>
        )}
      </VStack>
      <Button
        label={label}
        size="large"
        fullWidth
        loading={false}
        onPress={() => {
          // The close is requested before the action runs, so feedback or a change of the
          // representative badge starts after it. act is not awaited, and the sheet does not wait
          // for its outcome.
          onClose();
          act();
        }}
      />
      {isReceived && (
        <View aria-hidden style={styles.animation}>
          <Animation source={congratulation} width={width} height={ANIMATION_HEIGHT} />
        </View>
      )}
    </VStack>
  );
}
