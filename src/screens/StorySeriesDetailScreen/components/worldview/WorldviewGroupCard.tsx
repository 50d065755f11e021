/*
 * Shows one entry of a group with the name of the story it comes from, between two arrows that
 * turn to the other stories' entries. The position and the loading live in `useGroupEntries`; the
 * card just draws the current entry and passes -1 or 1 to `step`.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import type { StorySeriesAddonGroup } from "@/features/series/records";
import { useGroupEntries } from "./useGroupEntries";

type Props = { seriesId: string; categoryName: string; group: StorySeriesAddonGroup };

const ARROWS = {
  back: { label: "이전 작품의 설정", Icon: ChevronLeft },
  forward: { label: "다음 작품의 설정", Icon: ChevronRight },
};

/**
 * `gap` is as wide as an arrow icon, so a card without arrows lines up with the others, and `name`
 * shrinks so that a long story name can't push the arrows out.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 12 },
  arrows: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 6 },
  gap: { width: 16, height: 16 },
  name: { flexShrink: 1 },
});

function Arrow({ kind, onPress }: { kind: keyof typeof ARROWS; onPress?: () => void }) {
  const { label, Icon } = ARROWS[kind];
  if (!onPress) return <View style={styles.gap} />;
  return (
    <ThemedIcon.Pressable
      role="button"
      aria-label={label}
      width={16}
      color="lineGray2"
      hitSlop={hitSlop.small}
      onPress={onPress}
    >
      <Icon />
    </ThemedIcon.Pressable>
  );
}

/** One thing of a series' world, as each story tells it. */
export function WorldviewGroupCard(props: Props) {
  const { colors } = useColors();
  const { entry, step } = useGroupEntries(props);
  // A single story has nothing to turn to, so both arrows become blanks. With two stories both
  // arrows lead to the same other entry.
  const hasOthers = props.group.storyCount > 1;
  return (
    <View style={[styles.card, { borderColor: colors.border }]}>
      <Typo weight="semibold">{entry.name}</Typo>
      <Typo>{entry.description}</Typo>
      <View style={styles.arrows}>
        <Arrow kind="back" onPress={hasOthers ? () => step(-1) : undefined} />
        <Typo size="xs" weight="medium" numberOfLines={1} style={styles.name}>
          {entry.storyName}
        </Typo>
        <Arrow kind="forward" onPress={hasOthers ? () => step(1) : undefined} />
      </View>
    </View>
  );
}
