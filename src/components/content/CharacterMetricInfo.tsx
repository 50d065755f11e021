import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Props = { totalMessageCount: number; likeCount: number; commentCount: number };

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  item: { flexDirection: "row", alignItems: "center", gap: 4 },
});

const Metric = ({ label, count, children }: { label: string; count: number; children: ReactNode }) => (
  <View accessible role="img" aria-label={`${label} ${formatNumberWithMillion(count)}`} style={styles.item}>
    <ThemedIcon color="lineGray2" width={20}>
      {children}
    </ThemedIcon>
    <Typo size="sm" weight="medium" leading="none" fontColor="lineGray2">
      {formatNumberWithMillion(count)}
    </Typo>
  </View>
);

/** How much a work is played, liked and talked about. */
export const CharacterMetricInfo = ({ totalMessageCount, likeCount, commentCount }: Props) => (
  <View style={styles.row}>
    <Metric label="대화" count={totalMessageCount}>
      <MessageCircle />
    </Metric>
    <Metric label="좋아요" count={likeCount}>
      <Heart />
    </Metric>
    <Metric label="댓글" count={commentCount}>
      <MessageSquareText />
    </Metric>
  </View>
);
