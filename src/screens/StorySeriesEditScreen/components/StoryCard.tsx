import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { hitSlop } from "@/components/common/layouts/layout";
import type { SeriesEditStorySummary } from "@/features/series/records";

type Props = {
  story: SeriesEditStorySummary;
  onRemove: () => void;
  /** It stays in the series. */
  isOriginal?: boolean;
};

const COVER = { width: 40, height: 60, borderRadius: 6 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  cover: { ...COVER, borderWidth: StyleSheet.hairlineWidth, overflow: "hidden" },
  texts: { flex: 1, gap: 2 },
});

/** One story of the series that is being edited. */
export function StoryCard({ story, onRemove, isOriginal = false }: Props) {
  const { colors } = useColors();
  const { name, simpleDescription, tags } = story;
  return (
    <View style={styles.row}>
      <View style={[styles.cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...COVER}
          portraitImage={story.portraitImage ?? undefined}
          profileImage={story.profileImage ?? undefined}
          useGif
        />
      </View>
      <View style={styles.texts}>
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {name}
        </Typo>
        {simpleDescription ? (
          <Typo size="xs" fontColor="mutedForeground" numberOfLines={1}>
            {simpleDescription}
          </Typo>
        ) : null}
        {tags.length > 0 && (
          <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
            {tags.map((tag) => `#${tag}`).join(" ")}
          </Typo>
        )}
      </View>
      {!isOriginal && (
        <ThemedIcon.Pressable
          role="button"
          aria-label={`${name} 빼기`}
          color="mutedForeground"
          hitSlop={hitSlop.small}
          onPress={onRemove}
        >
          <X />
        </ThemedIcon.Pressable>
      )}
    </View>
  );
}
