/*
 * Lines up the message, like and comment counts of a work, leaving the drawing of each to
 * `Metric`.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import { StyleSheet, View } from "react-native";
import { Metric } from "./Metric";

/**
 * Raw totals, passed on unformatted.
 */
type Props = { totalMessageCount: number; likeCount: number; commentCount: number };

/**
 * Wrapping moves a metric to the next line when long counts don't fit side by side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
});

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
