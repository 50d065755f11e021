import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/CertifiedCreatorIcon";
import type { ContentSearchItem } from "@/features/search/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Props = { content: ContentSearchItem; showCreatorInfo: boolean };

const HEIGHT = 14;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: HEIGHT },
  text: { flexShrink: 1, lineHeight: HEIGHT },
  separator: { width: HEIGHT, height: HEIGHT, flexShrink: 0, alignItems: "center", justifyContent: "center" },
  dot: { width: 1, height: 1 },
  creator: { flex: 1, flexDirection: "row", alignItems: "center", gap: 2, overflow: "hidden" },
  icon: { flexShrink: 0 },
});

/** How much a listed story is played, and by whom it is. */
export function ContentCardMeta({ content: { totalMessageCount, creator }, showCreatorInfo }: Props) {
  const { colors } = useColors();
  return (
    <View style={styles.row}>
      <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={styles.text}>
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
      {showCreatorInfo && (
        <>
          <View style={styles.separator}>
            <View style={[styles.dot, { backgroundColor: colors.lineGray2 }]} />
          </View>
          <View style={styles.creator}>
            <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={styles.text}>
              {creator?.nickname ?? ""}
            </Typo>
            {creator?.isCertifiedCreator && (
              <CertifiedCreatorIcon width={HEIGHT} height={HEIGHT} color={colors.brand} style={styles.icon} />
            )}
          </View>
        </>
      )}
    </View>
  );
}
