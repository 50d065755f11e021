/*
 * Draws a story's cover and, beside it, its badges, name, description and tags. Both halves are
 * returned in a fragment without a container, so the caller must place them in a row. Texts are
 * cut to one line each, and empty parts take up no space.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import type { ImageSet } from "@/lib/ImageSet";

type Props = {
  /**
   * Lists only the fields that are drawn, so different story records fit without conversion.
   */
  story: {
    name: string;
    simpleDescription?: string;
    portraitImage?: ImageSet | null;
    profileImage?: ImageSet | null;
  };
  /**
   * Used both as the frame's style and as the thumbnail's props, which gives frame and picture the
   * same size and radius.
   */
  cover: { width: number; height: number; borderRadius: number };
  /** Above the name. */
  badges?: string[];
  /**
   * Given without the hash sign, which is added when drawn: "a" and "b" become "#a #b".
   */
  tags?: string[];
};

/**
 * The texts flex into the width beside the cover, so a long name is truncated there.
 */
const styles = StyleSheet.create({
  cover: { borderWidth: 1, overflow: "hidden" },
  texts: { flex: 1, gap: 2 },
  badges: { flexDirection: "row", gap: 4, marginBottom: 2 },
});

/** A story in the rows of a series' editor: its cover, and beside it what it is. */
export function StorySummary({ story, cover, badges = [], tags = [] }: Props) {
  // The border colour comes from a hook and so cannot be part of the static styles above.
  const { colors } = useColors();
  const { name, simpleDescription, portraitImage, profileImage } = story;
  return (
    <>
      <View style={[styles.cover, cover, { borderColor: colors.border }]}>
        <PortraitThumbnail
          {...cover}
          portraitImage={portraitImage ?? undefined}
          profileImage={profileImage ?? undefined}
          useGif
        />
      </View>
      <View style={styles.texts}>
        {badges.length > 0 && (
          <View style={styles.badges}>
            {badges.map((label) => (
              <Badge key={label} type="secondary" size="medium" label={label} />
            ))}
          </View>
        )}
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {name}
        </Typo>
        {simpleDescription ? (
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1}>
            {simpleDescription}
          </Typo>
        ) : null}
        {tags.length > 0 && (
          <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
            {tags.map((tag) => `#${tag}`).join(" ")}
          </Typo>
        )}
      </View>
    </>
  );
}
