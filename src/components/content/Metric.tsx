/*
 * Pairs an icon with a shortened count, and builds from that a wrapping row of three counts for a
 * work. The icon comes in as a child, so the same component serves any kind of count, and the
 * label is spoken but not drawn.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Props = {
  /**
   * Goes only into the accessibility label, in front of the count.
   */
  label: string;
  count: number;
  iconSize?: number;
  gap?: number;
  children: ReactNode;
};

const styles = StyleSheet.create({ item: { flexDirection: "row", alignItems: "center" } });

/**
 * Marked accessible as a whole, so a screen reader gets one element with label and count instead
 * of a bare number. The count is formatted the same way for both.
 */
export const Metric = ({ label, count, iconSize = 20, gap = 4, children }: Props) => (
  <View
    accessible
    role="img"
    aria-label={`${label} ${formatNumberWithMillion(count)}`}
    style={[styles.item, { gap }]}
  >
    <ThemedIcon color="lineGray2" width={iconSize}>
      {children}
    </ThemedIcon>
    <Typo size="sm" weight="medium" leading="none" fontColor="lineGray2">
      {formatNumberWithMillion(count)}
    </Typo>
  </View>
);

type CharacterMetricInfoProps = { totalMessageCount: number; likeCount: number; commentCount: number };

/**
 * Wrapping moves counts that don't fit to a next line, with the same gap of 12 between lines.
 */
const infoStyles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
});

/** Chat, like and comment counts of a work. */
export const CharacterMetricInfo = ({
  totalMessageCount,
  likeCount,
  commentCount,
}: CharacterMetricInfoProps) => (
  <View style={infoStyles.row}>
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
