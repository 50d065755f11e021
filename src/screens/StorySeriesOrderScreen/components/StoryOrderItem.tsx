import GripVertical from "lucide-react-native/icons/grip-vertical";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { visibilityMap } from "@/components/story/cards/visibilityMap";
import type { SelectableStory } from "@/features/series/records";

type Props = { story: SelectableStory; isPressed: boolean };

const COVER = { width: 40, height: 64, borderRadius: 6 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 8, borderRadius: 8 },
  cover: { ...COVER, borderWidth: 1, overflow: "hidden" },
  texts: { flex: 1, alignItems: "flex-start", gap: 2 },
});

/** A story in its place in the series. The list around it lifts and moves it. */
export function StoryOrderItem({ story, isPressed }: Props) {
  const { colors } = useColors();
  const { name, simpleDescription, visibility } = story;
  return (
    <View style={[styles.row, { backgroundColor: isPressed ? colors.accent : colors.background }]}>
      <View style={[styles.cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...COVER}
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          useGif
        />
      </View>
      <View style={styles.texts}>
        <Badge type="secondary" size="medium" label={visibilityMap[visibility]} />
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {name}
        </Typo>
        {simpleDescription ? (
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1}>
            {simpleDescription}
          </Typo>
        ) : null}
      </View>
      <ThemedIcon width={24} color="mutedForeground">
        <GripVertical />
      </ThemedIcon>
    </View>
  );
}
