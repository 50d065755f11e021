/*
 * Draws one row of the vertical party list, with its report menu, and the placeholder shown while
 * the list loads. Pressing the row opens the invitation; pressing the dots hides the custom sheet
 * and opens the menu. Row and placeholder share one fixed height, which the list also uses to
 * place rows without measuring them, so any change of layout must keep to it.
 */
import { range } from "es-toolkit/math/range";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { MemberCountField, NicknameField, PartyChatItemThumbnail } from "@/components/partyChat/PartyInfo";
import { usePartyReportMenu, usePressPartyChatInvitationItem } from "@/components/partyChat/partyChatActions";
import { Bone } from "@/components/story/CardSkeletons";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Includes the gap to the next item. */
export const PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT = 160;

const SERVICE_DETAIL = "party_chat_now";

/**
 * Prepares the menu during render, as hooks must, and returns a handler that opens it on press.
 */
function usePartyChatItemMenu(partyChat: PartyChatInfo) {
  const { hide } = useCustomScreenTrueSheet();
  const openMenu = usePartyReportMenu(partyChat, {
    serviceDetail: SERVICE_DETAIL,
    properties: { owner_id: partyChat.manager.userId },
  });
  return () => {
    Analytics.logEvent("click_partychat_now_list_more", {
      feature_name: "party_chat",
      is_for_funnel: false,
      partychat_id: partyChat._id,
      service_detail: SERVICE_DETAIL,
    });
    // Not awaited: the menu opens without waiting for the sheet to finish hiding.
    void hide();
    openMenu();
  };
}

/**
 * Sets both the icon's width and the room kept free for it: 24 + 12 = 36 to the right of the
 * names.
 */
const MENU_BUTTON_SIZE = 24;

/**
 * The row's 160 includes its bottom padding, leaving 160 - 16 = 144 for the thumbnail and the text
 * column. Change these numbers together.
 */
const styles = StyleSheet.create({
  row: { height: PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT, paddingBottom: 16 },
  entry: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, height: 144, paddingVertical: 4, justifyContent: "space-between" },
  // Leaves space for the menu button.
  names: { gap: 7, paddingRight: MENU_BUTTON_SIZE + 12 },
  more: { position: "absolute", top: 4, right: 0 },
});

/**
 * memo skips the render while partyChat is the same object, so an updated party must arrive as a
 * new object. The menu button lies beside the main Pressable, not inside it, so pressing it does
 * not open the invitation as well.
 */
export const PartyChatNowVerticalListItem = memo(function PartyChatNowVerticalListItem({
  partyChat,
}: {
  partyChat: PartyChatInfo;
}) {
  const openInvitation = usePressPartyChatInvitationItem(partyChat, "party_chat_now");
  const openMenu = usePartyChatItemMenu(partyChat);
  const { story, title, manager } = partyChat;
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
          width={MENU_BUTTON_SIZE}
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

/**
 * Padding of 16 above and below leaves 128 of the 160. The thumbnail bone of 100 fits, and so does
 * the text column at 12 + 12 + 36 + 12 + 20 = 92.
 */
const itemSkeletonStyles = StyleSheet.create({
  row: {
    height: PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT,
    paddingVertical: 16,
    flexDirection: "row",
    gap: 12,
  },
  texts: { flex: 1, gap: 12 },
  line: { flexDirection: "row", justifyContent: "space-between" },
});

const PartyChatNowVerticalListItemSkeleton = () => (
  <View style={itemSkeletonStyles.row}>
    <Bone width={100} height={100} radius={12} />
    <View style={itemSkeletonStyles.texts}>
      <View style={itemSkeletonStyles.line}>
        <Bone width={100} height={12} radius={4} />
        <Bone width={37} height={12} radius={4} />
      </View>
      <Bone width="100%" height={36} radius={4} />
      <Bone width={80} height={20} radius={4} />
    </View>
    <Bone width={24} height={24} radius={4} />
  </View>
);

/**
 * Ten rows take 10 * 160 = 1600; the list style cuts off what exceeds the space available.
 */
const SKELETON_COUNT = 10;

const listSkeletonStyles = StyleSheet.create({ list: { flex: 1, overflow: "hidden" } });

/**
 * Hidden from screen readers, since the bones carry no information.
 */
export const PartyChatNowVerticalListSkeleton = () => (
  <View aria-hidden style={listSkeletonStyles.list}>
    {range(SKELETON_COUNT).map((row) => (
      <PartyChatNowVerticalListItemSkeleton key={row} />
    ))}
  </View>
);
