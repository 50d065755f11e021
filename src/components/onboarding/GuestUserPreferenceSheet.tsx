/*
 * Asks a guest which content to recommend, in a sheet that is shown and closed by an effect
 * following `visible`. The component renders nothing in place; the question lives in the content
 * handed to the sheet host. A tap on a card only marks a choice, and the button stores it as the
 * target preference and logs it. The answer doesn't close the sheet directly: that happens when
 * `visible` turns false or the component unmounts.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { createSheetHost } from "@/components/common/sheets/core/openSheet";
import { SheetContent } from "@/components/common/sheets/SheetContent";
import { type TargetPreference, useUserTargetPreferenceStore } from "@/features/home/targetPreference";
import { OnboardingAnalytics, TARGET_LABELS } from "@/features/onboarding/OnboardingAnalytics";
import { ENV } from "@/platform/env";
import { getCardSize, PictureCard } from "./PictureCard";
import { useCheckGuestPreference } from "./useCheckGuestPreference";

const getImageUrl = (target: TargetPreference) =>
  `${ENV.IMAGE_URL}/tavio/graphics/onboarding/guest_target_preference_${target}_app.webp`;

/**
 * Built once at module level, as the targets and their image addresses don't change while the app
 * runs.
 */
const GUEST_PREFERENCE_CARDS = (["male", "female", "all"] as const).map((target) => ({
  target,
  imageUrl: getImageUrl(target),
}));

type GuestPreferenceCardProps = {
  target: TargetPreference;
  imageUrl: string;
  isSelected: boolean;
  width: number;
  height: number;
  onPress: (target: TargetPreference) => void;
};

/**
 * The rest props carry image, selection and size straight to the card; only the target is turned
 * into a label and bound to the press.
 */
const GuestPreferenceCard = ({ target, onPress, ...card }: GuestPreferenceCardProps) => (
  <PictureCard
    {...card}
    role="radio"
    markSize="small"
    label={TARGET_LABELS[target]}
    onPress={() => onPress(target)}
  />
);

type GuestPreferenceCardListProps = {
  selectedTarget?: TargetPreference;
  onPressCard: (target: TargetPreference) => void;
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 8 } });

function GuestPreferenceCardList({ selectedTarget, onPressCard }: GuestPreferenceCardListProps) {
  // Zero means not measured yet. The cards wait for the first layout, since their size depends on
  // the row's width.
  const [width, setWidth] = useState(0);
  // For a row of 335 at a pixel ratio of 2, each of the three cards is 106 wide and 141 high; with
  // two gaps of 8 they take 334.
  const size = getCardSize(width, GUEST_PREFERENCE_CARDS.length);
  return (
    <View
      role="radiogroup"
      aria-label="추천받을 콘텐츠"
      style={styles.row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 &&
        GUEST_PREFERENCE_CARDS.map((card) => (
          <GuestPreferenceCard
            key={card.target}
            {...card}
            {...size}
            isSelected={card.target === selectedTarget}
            onPress={onPressCard}
          />
        ))}
    </View>
  );
}

type GuestPreferenceQuestionProps = {
  initialTarget?: TargetPreference;
  onSelect: (target: TargetPreference) => void;
};

function GuestPreferenceQuestion({ initialTarget, onSelect }: GuestPreferenceQuestionProps) {
  // `initialTarget` counts only at mount; after that the choice lives here, and `onSelect` reports
  // each change outwards.
  const [selectedTarget, setSelectedTarget] = useState(initialTarget);
  useAndroidBackHandler();

  function select(target: TargetPreference) {
    setSelectedTarget(target);
    onSelect(target);
  }
  function answer() {
    // The button is disabled without a choice; this check also narrows the type for the calls
    // below.
    if (!selectedTarget) return;
    useUserTargetPreferenceStore.getState().setTargetPreference(selectedTarget);
    OnboardingAnalytics.logProcessNonloginUserSettingDone({ target: selectedTarget });
  }

  return (
    <VStack ph={20} pt={28} pb={16} gap={20}>
      <VStack gap={4}>
        <Typo size="xl" leading="paragraph" weight="bold" accessibilityRole="header">
          어떤 콘텐츠를 추천해드릴까요?
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground">
          가입 없이 바로 추천받을 수 있어요
        </Typo>
      </VStack>
      <GuestPreferenceCardList selectedTarget={selectedTarget} onPressCard={select} />
      <Button
        fullWidth
        size="large"
        variant="brand"
        label="추천받기"
        disabled={!selectedTarget}
        onPress={answer}
      />
    </VStack>
  );
}

/**
 * Shared at module level, so remounting the component goes on using the same host.
 */
const host = createSheetHost();
const BORDER_RADIUS = 16;

/** Can only be closed by an answer. */
export default function GuestUserPreferenceSheet() {
  const { visible } = useCheckGuestPreference();
  const { colors } = useColors();
  // Keeps the choice outside the sheet's content. If the sheet is closed and shown again during
  // the life of this component, the question starts with the earlier pick.
  const selected = useRef<TargetPreference>(undefined);

  // As an effect event it reads the latest colours and choice, without a change in either closing
  // and reopening the sheet.
  const present = useEffectEvent(() =>
    host.show({
      content: (
        <SheetContent>
          <GuestPreferenceQuestion
            initialTarget={selected.current}
            onSelect={(target) => {
              // A ref is enough, because the visible selection is state inside the question.
              selected.current = target;
            }}
          />
        </SheetContent>
      ),
      label: "어떤 콘텐츠를 추천해드릴까요?",
      backdropOpacity: 0.5,
      isDismissible: false,
      style: {
        borderTopLeftRadius: BORDER_RADIUS,
        borderTopRightRadius: BORDER_RADIUS,
        backgroundColor: colors.card,
      },
    }),
  );
  useEffect(() => {
    if (!visible) return;
    const sheet = present();
    // Closes exactly the sheet this run of the effect opened.
    return () => void sheet.close({ reason: "hidden" });
  }, [visible]);
  return null;
}
