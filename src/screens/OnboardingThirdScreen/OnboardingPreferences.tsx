/*
 * Draws the two choices of an onboarding step: a row of preference chips and a grid of genre
 * cards. Neither part stores a selection; the parent passes the current one in and gets presses
 * back through callbacks, so a highlight changes only when the parent renders again. The only
 * state here is the grid's measured width, which is needed before the cards can be sized.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { getCardSize, PictureCard } from "@/components/onboarding/PictureCard";
import type { Genre } from "@/features/content/records";
import type { TargetPreference } from "@/features/home/targetPreference";

export const SectionTitle = ({ title, hint }: { title: string; hint: string }) => (
  <HStack alignItems="center" gap={6}>
    <Typo weight="semibold" accessibilityRole="header">
      {title}
    </Typo>
    <Typo size="xs" fontColor="mutedForeground">
      {hint}
    </Typo>
  </HStack>
);

type OnboardingSelectPreferenceChipProps = {
  targetText: string;
  target: TargetPreference;
  isSelected: boolean;
  onPress: (target: TargetPreference) => void;
};

const OnboardingSelectPreferenceChip = ({
  targetText,
  target,
  isSelected,
  onPress,
}: OnboardingSelectPreferenceChipProps) => (
  <Button
    flex={1}
    ph={8}
    size="large"
    accessibilityRole="radio"
    aria-checked={isSelected}
    variant={isSelected ? "brandOpacity" : "secondary"}
    label={targetText}
    onPress={() => onPress(target)}
  />
);

type OnboardingSelectPreferenceProps = {
  /**
   * Optional: while it is undefined no chip's target equals it, so the whole row is drawn
   * unselected.
   */
  selectedTarget?: TargetPreference;
  chipList: { target: TargetPreference; targetText: string }[];
  onPressChip: (target: TargetPreference) => void;
};

export const OnboardingSelectPreference = ({
  selectedTarget,
  chipList,
  onPressChip,
}: OnboardingSelectPreferenceProps) => (
  <VStack gap={12}>
    <SectionTitle title="콘텐츠 성향" hint="단일 선택" />
    <HStack role="radiogroup" aria-label="콘텐츠 성향" gap={8}>
      {chipList.map((chip) => (
        <OnboardingSelectPreferenceChip
          key={chip.target}
          {...chip}
          isSelected={chip.target === selectedTarget}
          onPress={onPressChip}
        />
      ))}
    </HStack>
  </VStack>
);

type OnboardingTagItemProps = {
  item: Genre;
  index: number;
  isSelected: boolean;
  width: number;
  height: number;
  onPressItem: (item: Genre, index: number) => void;
};

/**
 * Takes out the item, index and handler and spreads the rest, so isSelected, width and height
 * reach PictureCard unchanged.
 */
const OnboardingTagItem = ({ item, index, onPressItem, ...card }: OnboardingTagItemProps) => (
  <PictureCard
    {...card}
    role="checkbox"
    markSize="large"
    label={item.name}
    imageUrl={item.imageUrl}
    onPress={() => onPressItem(item, index)}
  />
);

type OnboardingTagListProps = {
  tags: Genre[];
  /**
   * Genre ids, matched against genre._id rather than names or positions.
   */
  currentTags: string[];
  onPressTag: (genre: Genre, index: number) => void;
};

const COLUMNS = 2;

const styles = StyleSheet.create({ grid: { flexDirection: "row", flexWrap: "wrap", gap: 8 } });

/**
 * Renders in two passes. Width starts at 0, so the first pass draws an empty grid just to be
 * measured; onLayout then stores the real width and the second pass draws the cards. A later
 * layout change, such as a rotation, runs onLayout again and resizes them.
 */
export function OnboardingTagList({ tags, currentTags, onPressTag }: OnboardingTagListProps) {
  const [width, setWidth] = useState(0);
  const size = getCardSize(width, COLUMNS);
  return (
    <View style={styles.grid} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 &&
        tags.map((genre, index) => (
          <OnboardingTagItem
            key={genre._id}
            {...size}
            item={genre}
            index={index}
            isSelected={currentTags.includes(genre._id)}
            onPressItem={onPressTag}
          />
        ))}
    </View>
  );
}
