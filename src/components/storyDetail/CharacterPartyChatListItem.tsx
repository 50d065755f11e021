/*
 * Draws one party as a row: chat model and member count on top, the title in the middle, the host
 * and an arrow below. The row is made to be stacked with others. Its parent tells it whether it
 * stands first or last, and from that it rounds the outer corners and draws the line between
 * neighbours. The press comes from a shared hook, which is told that the row sits on a story's
 * detail page.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Crown from "lucide-react-native/icons/crown";
import Users from "lucide-react-native/icons/users";
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { usePressPartyChatInvitationItem } from "@/components/partyChat/usePressPartyChatInvitationItem";
import type { PartyChatInfo } from "@/features/partyChat/records";

/**
 * Both flags can be true at once: a lone party gets all four corners rounded and no line below it.
 */
type Props = { partyChat: PartyChatInfo; isFirstItem: boolean; isLastItem: boolean };

/**
 * Used on the outer corners of the whole stack; rows in the middle stay square.
 */
const RADIUS = 12;

/**
 * The groups may shrink, so a long model name or nickname is cut to one line instead of pushing
 * the right side out. The minimum height of 14 matches the icons.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 4 },
  first: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 14 },
  title: { marginTop: 4 },
  group: { flexDirection: "row", alignItems: "center", gap: 2, flexShrink: 1 },
});

/**
 * The small grey one-line text that the model name, the count and the host's nickname share.
 */
const Fact = ({ children }: { children: ReactNode }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2" numberOfLines={1}>
    {children}
  </Typo>
);

/** One party of a story: its mode, its places, its name and its host. */
export const CharacterPartyChatListItem = memo(function CharacterPartyChatListItem({
  partyChat,
  isFirstItem,
  isLastItem,
}: Props) {
  const { colors } = useColors();
  const onPress = usePressPartyChatInvitationItem(partyChat, "story_detail");
  const { title, chatModel, manager, currentMemberCount, maxMemberCount } = partyChat;
  // A row that isn't last draws its own bottom border, so three rows have two lines between them.
  // A false entry in a style array is ignored, which is what a row that isn't first relies on. The
  // count is built as one string, such as "3/5".
  return (
    <Pressable
      accessibilityRole="link"
      onPress={onPress}
      style={[
        styles.card,
        { backgroundColor: colors.background },
        isFirstItem && styles.first,
        isLastItem ? styles.last : { borderBottomWidth: 1, borderBottomColor: colors.border },
      ]}
    >
      <View style={styles.line}>
        <View style={styles.group}>
          <Image uri={chatModel.assets.icon.default} width={14} height={14} />
          <Fact>{chatModel.name}</Fact>
        </View>
        <View style={styles.group}>
          <ThemedIcon color="lineGray2" width={12}>
            <Users />
          </ThemedIcon>
          <Fact>{`${currentMemberCount}/${maxMemberCount}`}</Fact>
        </View>
      </View>
      <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={2} style={styles.title}>
        {title}
      </Typo>
      <View style={styles.line}>
        <View style={styles.group}>
          <ThemedIcon color="brand" width={14}>
            <Crown />
          </ThemedIcon>
          <Fact>{manager.nickname}</Fact>
        </View>
        <ThemedIcon color="lineGray1" width={14}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </Pressable>
  );
});
