import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { CheckboxButton } from "@/components/common/design/checkbox/CheckboxButton";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { RadioToggle } from "@/components/common/design/radio/RadioToggle";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { visibilityMap } from "@/components/story/cards/visibilityMap";
import type { SelectableStory } from "@/features/series/records";

type Props = {
  story: SelectableStory;
  selected: boolean;
  isSingleSelect: boolean;
  locked?: boolean;
  onPress: () => void;
};

const COVER = { width: 48, height: 72, borderRadius: 8 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 4 },
  locked: { opacity: 0.5 },
  cover: { ...COVER, borderWidth: 1, overflow: "hidden" },
  texts: { flex: 1, gap: 4 },
  badges: { flexDirection: "row", gap: 4 },
});

/** A work of the author's, on offer. */
export function StoryPickerRow({ story, selected, isSingleSelect, locked = false, onPress }: Props) {
  const { colors } = useColors();
  const { name, simpleDescription, visibility, isInOtherSeries } = story;
  return (
    <Pressable
      role={isSingleSelect ? "radio" : "checkbox"}
      aria-label={name}
      aria-checked={selected}
      aria-disabled={locked}
      disabled={locked}
      hitSlop={4}
      onPress={onPress}
      style={[styles.row, locked && styles.locked]}
    >
      {isSingleSelect ? (
        <RadioToggle checked={selected} disabled={locked} />
      ) : (
        <CheckboxButton checked={selected} disabled={locked} />
      )}
      <View style={[styles.cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...COVER}
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          useGif
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.badges}>
          <Badge type="secondary" size="medium" label={visibilityMap[visibility]} />
          {isInOtherSeries && <Badge type="secondary" size="medium" label="다른 시리즈에 포함됨" />}
        </View>
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {name}
        </Typo>
        {simpleDescription ? (
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1}>
            {simpleDescription}
          </Typo>
        ) : null}
      </View>
    </Pressable>
  );
}
