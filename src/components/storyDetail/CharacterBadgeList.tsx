import ImageIcon from "lucide-react-native/icons/image";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { AdultIcon } from "@/components/common/icons/AdultIcon";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { FanficBadge } from "@/components/content/FanficBadge";
import type { FanficInfo } from "@/features/content/records";

type Props = {
  isAdult: boolean;
  hasImage: boolean;
  imageCount: number;
  target?: string;
  chatType?: string;
  genre?: string;
  genreType?: string;
  originContentTitle?: string;
  endingCount: number;
  fanfic?: FanficInfo;
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, zIndex: 1 },
});

export const CharacterBadge = ({ text, icon }: { text: string; icon?: ReactNode }) => (
  <Badge type="outline" label={text} leftElement={icon} />
);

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
  const isFanficGenre = genreType === "fanfic";
  return (
    <View style={styles.row}>
      {isAdult && (
        <CharacterBadge
          text="언세이프티"
          icon={
            <ThemedIcon color="brand" width={12}>
              <AdultIcon />
            </ThemedIcon>
          }
        />
      )}
      {hasImage && (
        <Badge type="outline" label={`이미지 ${imageCount}장`} leftIcon={ImageIcon as IconComponent} />
      )}
      {target ? <CharacterBadge text={target} /> : null}
      {chatType ? <CharacterBadge text={chatType} /> : null}
      {genre && !isFanficGenre ? <CharacterBadge text={genre} /> : null}
      {fanfic?.isFanfic && <CharacterBadge text="2차 창작" />}
      {isFanficGenre && genre && originContentTitle ? (
        <FanficBadge genre={genre} originContentTitle={originContentTitle} />
      ) : null}
      {endingCount > 0 && <CharacterBadge text={`엔딩 ${endingCount}개`} />}
    </View>
  );
}
