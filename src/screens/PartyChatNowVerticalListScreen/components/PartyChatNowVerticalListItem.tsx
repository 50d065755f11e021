/*
 * Renders one party chat as a row of fixed height with a thumbnail, its texts and a button for
 * more actions. Pressing the row opens the invitation and pressing the button opens the report
 * menu; both handlers come from hooks bound to the same partyChat.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MemberCountField } from "@/components/partyChat/MemberCountField";
import { NicknameField } from "@/components/partyChat/NicknameField";
import { PartyChatItemThumbnail } from "@/components/partyChat/PartyChatItemThumbnail";
import { usePressPartyChatInvitationItem } from "@/components/partyChat/usePressPartyChatInvitationItem";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT } from "./PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT";
import { usePartyChatItemMenu } from "./usePartyChatItemMenu";

/**
 * Serves as the icon's width and as part of the space kept free for it, so the two change
 * together: the names leave 24 + 12 = 36 on the right.
 */
const MORE = 24;

/**
 * A row's 160 are 144 for thumbnail and texts plus 16 of space below. The list's getItemLayout
 * counts on the same constant, so a row of another height would no longer match the computed
 * offsets.
 */
const styles = StyleSheet.create({
  row: { height: PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT, paddingBottom: 16 },
  entry: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, height: 144, paddingVertical: 4, justifyContent: "space-between" },
  // The menu's button lies beside it.
  names: { gap: 7, paddingRight: MORE + 12 },
  more: { position: "absolute", top: 4, right: 0 },
});

/**
 * memo skips the row while its partyChat is the same object, for example when the list renders
 * again for its footer.
 */
export const PartyChatNowVerticalListItem = memo(function PartyChatNowVerticalListItem({
  partyChat,
}: {
  partyChat: PartyChatInfo;
}) {
  const openInvitation = usePressPartyChatInvitationItem(partyChat, "party_chat_now");
  const openMenu = usePartyChatItemMenu(partyChat);
  const { story, title, manager } = partyChat;
  // The menu's button is a sibling of the pressable entry, not a child, so pressing it does not
  // count as pressing the link.
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="link" onPress={openInvitation} style={styles.entry}>
        <PartyChatItemThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          isOriginal={story.original.isOriginal}
          width={96}
          height={144}
          borderRadius={12}
        />
        <View style={styles.texts}>
          <View style={styles.names}>
            <Typo size="sm" fontColor="lineGray1" numberOfLines={1}>
              {story.name}
            </Typo>
            <Typo weight="semibold" numberOfLines={2}>
              {title}
            </Typo>
            <NicknameField nickname={manager.nickname} size="sm" weight="medium" />
          </View>
          <MemberCountField {...partyChat} />
        </View>
      </Pressable>
      <View style={styles.more}>
        <ThemedIcon.Pressable
          color="lineGray2"
          width={MORE}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel={`${title} 더보기`}
          onPress={openMenu}
        >
          <EllipsisVertical />
        </ThemedIcon.Pressable>
      </View>
    </View>
  );
});
