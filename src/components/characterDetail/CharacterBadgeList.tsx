/*
 * Shows a row of badges, each only if its fact is known; the row wraps when it runs out of width.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { AdultBadge, FanficBadge } from "@/components/content/WorkBadges";

type Props = {
  isAdult: boolean;
  hasImage: boolean;
  /**
   * Shown only together with hasImage; a count without that flag is ignored.
   */
  imageCount: number;
  target?: string;
  genre?: string;
  genreType: string;
  originContentTitle?: string;
};

/**
 * A target outside these two keys, or none, finds no label and gets no badge.
 */
const TARGETS: Record<string, string> = { female: "여성향", male: "남성향" };

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, zIndex: 1 },
});

/** What kind of character it is. */
export function CharacterBadgeList({
  isAdult,
  hasImage,
  imageCount,
  target = "",
  genre = "",
  genreType,
  originContentTitle = "",
}: Props) {
  // A fanfic hands its genre to its own badge, so the plain genre badge is left out and the genre
  // isn't passed on twice. An empty genre yields null there, because React Native doesn't take a
  // bare string inside a View.
  const isFanfic = genreType === "fanfic";
  return (
    <View style={styles.row}>
      {isAdult && <AdultBadge />}
      {hasImage && (
        <Badge type="outline" label={`이미지 ${imageCount}장`} leftIcon={ImageIcon as IconComponent} />
      )}
      {TARGETS[target] && <Badge type="outline" label={TARGETS[target]} />}
      {genre && !isFanfic ? <Badge type="outline" label={genre} /> : null}
      {isFanfic && <FanficBadge genre={genre} originContentTitle={originContentTitle} />}
    </View>
  );
}
