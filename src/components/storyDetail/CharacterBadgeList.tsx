/*
 * Lays out a story's traits as a wrapping row of badges, leaving out those that don't apply.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { AdultBadge, FanficBadge } from "@/components/content/WorkBadges";
import type { FanficInfo } from "@/features/content/records";

type Props = {
  isAdult: boolean;
  hasImage: boolean;
  /**
   * Only read when there are images.
   */
  imageCount: number;
  /**
   * An absent or empty text gives no badge. The ternary yields null, where && would hand an empty
   * string to the View.
   */
  target?: string;
  chatType?: string;
  genre?: string;
  genreType?: string;
  originContentTitle?: string;
  /**
   * Compared with zero rather than tested for truth, so that a 0 isn't itself rendered.
   */
  endingCount: number;
  /**
   * Has its own badge, independent of the genre type.
   */
  fanfic?: FanficInfo;
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, zIndex: 1 },
});

/** What kind of story it is, in the older word a "character". */
export function CharacterBadgeList({
  isAdult,
  hasImage,
  imageCount,
  target,
  chatType,
  genre,
  genreType,
  originContentTitle,
  endingCount,
  fanfic,
}: Props) {
  // A fanfic genre is never shown as a plain genre badge. It appears together with the original's
  // title, and without that title the genre is left out.
  const isFanficGenre = genreType === "fanfic";
  return (
    <View style={styles.row}>
      {isAdult && <AdultBadge />}
      {hasImage && (
        <Badge type="outline" label={`이미지 ${imageCount}장`} leftIcon={ImageIcon as IconComponent} />
      )}
      {target ? <Badge type="outline" label={target} /> : null}
      {chatType ? <Badge type="outline" label={chatType} /> : null}
      {genre && !isFanficGenre ? <Badge type="outline" label={genre} /> : null}
      {fanfic?.isFanfic && <Badge type="outline" label="2차 창작" />}
      {isFanficGenre && genre && originContentTitle ? (
        <FanficBadge genre={genre} originContentTitle={originContentTitle} />
      ) : null}
      {endingCount > 0 && <Badge type="outline" label={`엔딩 ${endingCount}개`} />}
    </View>
  );
}
