/*
 * Draws the top of a comment: the name with maker and pin marks, the writer's badge, then the date
 * with an edited mark. Name and badge share one set of press props, so both open the profile or
 * neither does.
 */
import Feather from "lucide-react-native/icons/feather";
import Pin from "lucide-react-native/icons/pin";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import type { CommentVM } from "@/features/comments/records";
import { getFormatUpdateAtV2 } from "@/lib/dates";

type Props = {
  item: Pick<CommentVM, "writer" | "isBlind" | "isMaker" | "pinnedAt" | "updatedAt" | "isEdited">;
  /** Missing when the writer has no profile to open. */
  onPressProfile?: () => void;
};

/**
 * Only the name may shrink, so a long nickname is cut to one line while the marks beside it keep
 * their size. The row's `maxWidth` gives it the limit to shrink against.
 */
const styles = StyleSheet.create({
  column: { gap: 6, alignItems: "flex-start" },
  row: { flexDirection: "row", alignItems: "center", gap: 6, maxWidth: "100%" },
  name: { flexShrink: 1 },
  maker: { flexDirection: "row", alignItems: "center", gap: 2 },
});

/** The writer and date of a comment. */
export function CommentItemHeader({ item, onPressProfile }: Props) {
  const { writer, isBlind, isMaker, pinnedAt, updatedAt, isEdited } = item;
  // Masking is checked first, so a hidden comment doesn't show its writer's nickname. A null or
  // undefined nickname counts as a user who has left.
  const name = isBlind ? "숨김 댓글" : (writer.nickname ?? "탈퇴한 이용자");
  // The link role is added only with a handler, so that screen readers don't announce a link that
  // leads nowhere.
  const press = {
    disabled: !onPressProfile,
    onPress: onPressProfile,
    ...(onPressProfile && { accessibilityRole: "link" as const }),
  };
  const { badge } = writer;
  // Pin and badge use a ternary with null, because `&&` would pass a falsy string or number on as
  // a child, and React Native allows text only inside a text component.
  return (
    <View style={styles.column}>
      <Pressable {...press} accessibilityLabel={onPressProfile && `${name} 프로필`} style={styles.row}>
        <Typo size="sm" leading="none" weight="semibold" numberOfLines={1} style={styles.name}>
          {name}
        </Typo>
        {isMaker && (
          <View style={styles.maker}>
            <ThemedIcon width={14} color="brandStroke">
              <Feather />
            </ThemedIcon>
            <Typo size="xs" leading="none" weight="medium" fontColor="brandStroke">
              제작자
            </Typo>
          </View>
        )}
        {pinnedAt ? (
          <View accessibilityRole="image" accessibilityLabel="고정된 댓글">
            <ThemedIcon width={14} color="lineGray2">
              <Pin />
            </ThemedIcon>
          </View>
        ) : null}
      </Pressable>
      {badge?.url ? (
        <Pressable {...press} accessibilityLabel={`대표 배지 ${badge.title}`}>
          <RepresentativeBadge
            image={badge.url}
            title={badge.title}
            colors={badge.titleColors}
            rank={badge.rank}
            size="xs"
          />
        </Pressable>
      ) : null}
      <View style={styles.row}>
        <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
          {getFormatUpdateAtV2(updatedAt)}
        </Typo>
        {isEdited && (
          <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
            수정됨
          </Typo>
        )}
      </View>
    </View>
  );
}
