/*
 * Shows up to four party chats of a story as one joined block of rows under a title with a refresh
 * button. The parent owns the data and passes both the list and its refetch function, so nothing
 * is loaded here. The section cuts the list and tells each row whether it is first or last, and
 * the row derives its rounded corners and dividing line from that. Pressing a row goes through the
 * shared invitation handler.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Crown from "lucide-react-native/icons/crown";
import Users from "lucide-react-native/icons/users";
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { usePressPartyChatInvitationItem } from "@/components/partyChat/partyChatActions";
import { RefreshButton } from "@/components/partyChat/RefreshButton";
import type { PartyChatInfo } from "@/features/partyChat/records";

/**
 * The unknown return type lets a query's refetch be passed as it is, whatever it resolves to.
 */
type CharacterPartyChatHeaderProps = { title: string; refetchPartyChats: () => unknown };

/**
 * memo skips rendering while title and refetchPartyChats stay the same, so it helps only if the
 * parent passes a stable function.
 */
const CharacterPartyChatHeader = memo(function CharacterPartyChatHeader({
  title,
  refetchPartyChats,
}: CharacterPartyChatHeaderProps) {
  return (
    <HStack alignItems="center" justifyContent="space-between" mb={16}>
      <Typo size="lg" weight="semibold" role="heading">
        {title}
      </Typo>
      <RefreshButton size={28} iconSize={14} iconColor="lineGray1" onPress={refetchPartyChats} />
    </HStack>
  );
});

type CharacterPartyChatListItemProps = {
  /**
   * The two flags describe the place among the rows shown, not in the full list of parties.
   */
  partyChat: PartyChatInfo;
  isFirstItem: boolean;
  isLastItem: boolean;
};

/**
 * Shared by the top and bottom corners so that the joined rows look like a single card.
 */
const CARD_RADIUS = 12;

/**
 * group may shrink, which lets a long model name or nickname be cut instead of pushing out the
 * item at the other end of the line.
 */
const listItemStyles = StyleSheet.create({
  card: { padding: 16, gap: 4 },
  first: { borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS },
  last: { borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 14 },
  title: { marginTop: 4 },
  group: { flexDirection: "row", alignItems: "center", gap: 2, flexShrink: 1 },
});

/**
 * Small one-line text shared by the model name, the member count and the manager's nickname.
 */
const DetailText = ({ children }: { children: ReactNode }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2" numberOfLines={1}>
    {children}
  </Typo>
);

/**
 * A lone row is both first and last, so it gets all four rounded corners and no bottom line.
 * Middle rows get square corners and a line below.
 */
const CharacterPartyChatListItem = memo(function CharacterPartyChatListItem({
  partyChat,
  isFirstItem,
  isLastItem,
}: CharacterPartyChatListItemProps) {
  const { colors } = useColors();
  // The hook is called per row because the handler is bound to one party; "story_detail" names the
  // place of the press.
  const onPress = usePressPartyChatInvitationItem(partyChat, "story_detail");
  const { title, chatModel, manager, currentMemberCount, maxMemberCount } = partyChat;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={onPress}
      style={[
        listItemStyles.card,
        { backgroundColor: colors.background },
        isFirstItem && listItemStyles.first,
        isLastItem ? listItemStyles.last : { borderBottomWidth: 1, borderBottomColor: colors.border },
      ]}
    >
      <View style={listItemStyles.line}>
        <View style={listItemStyles.group}>
          <Image uri={chatModel.assets.icon.default} width={14} height={14} />
          <DetailText>{chatModel.name}</DetailText>
        </View>
        <View style={listItemStyles.group}>
          <ThemedIcon color="lineGray2" width={12}>
            <Users />
          </ThemedIcon>
          <DetailText>{`${currentMemberCount}/${maxMemberCount}`}</DetailText>
        </View>
      </View>
      <Typo size="sm" weight="medium" leading="paragraph" numberOfLines={2} style={listItemStyles.title}>
        {title}
      </Typo>
      <View style={listItemStyles.line}>
        <View style={listItemStyles.group}>
          <ThemedIcon color="brand" width={14}>
            <Crown />
          </ThemedIcon>
          <DetailText>{manager.nickname}</DetailText>
        </View>
        <ThemedIcon color="lineGray1" width={14}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </Pressable>
  );
});

type CharacterPartyChatProps = { partyChats: PartyChatInfo[]; refetchPartyChats: () => unknown };

/**
 * Upper limit on rows; further parties are dropped without a hint that more exist.
 */
const MAX_PARTIES = 4;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 24, borderTopWidth: 1 },
});

/** Open parties that play this story. */
export const CharacterPartyChat = memo(function CharacterPartyChat({
  partyChats,
  refetchPartyChats,
}: CharacterPartyChatProps) {
  const { colors } = useColors();
  // The last row is judged by this cut list. With 6 parties, 4 are shown and index 3 is last;
  // comparing with the full length would look for index 5 and leave the block without its rounded
  // bottom.
  const shown = partyChats.slice(0, MAX_PARTIES);
  return (
    <View style={[styles.section, { borderColor: colors.border, backgroundColor: colors.primaryForeground }]}>
      <CharacterPartyChatHeader title="이 스토리로 만들어진 파티챗" refetchPartyChats={refetchPartyChats} />
      {shown.map((partyChat, index) => (
        <CharacterPartyChatListItem
          key={`partyChat-${partyChat._id}`}
          partyChat={partyChat}
          isFirstItem={index === 0}
          isLastItem={index === shown.length - 1}
        />
      ))}
    </View>
  );
});
