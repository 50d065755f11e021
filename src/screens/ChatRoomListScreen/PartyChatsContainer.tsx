/*
 * Renders the list of party chats with its edit, pin, delete and open actions. One query object
 * feeds the rows, the pull to refresh, the pinning and the reload on return, so they all act on
 * the same list. Presses and impressions go through `useRoomPress`, which gets its analytics
 * fields and its way of opening a room from here.
 */
import { ListHeading } from "@/components/chatList/BaseChatRoomList";
import { PartyChatRoomList } from "@/components/chatList/PartyChatRoomList";
import { Button } from "@/components/common/design/Button";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import {
  useDeletePartyChat,
  useGetPartyChatRoomList,
  useTogglePinPartyChat,
} from "@/features/chatList/partyChats";
import { useReloadOnReturn, useRoomPress } from "@/features/chatList/roomList";
import type { UserPartyChat } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const DELETED = "삭제된 파티챗은 다시 복구할 수 없어요";
const DELETED_BY_HOST =
  "방장이 파티챗을 삭제하면 모든 참여자가 내보내지고 삭제된 파티챗은 다시 복구할 수 없어요";

export function PartyChatsContainer({ isActive }: { isActive: boolean }) {
  const navigation = useRootNavigation();
  const list = useGetPartyChatRoomList();
  const { isRefreshing, refreshPage } = usePullToRefresh(list.refetch);
  const { mutateAsync: deletePartyChat } = useDeletePartyChat();
  const onPressPin = useTogglePinPartyChat(list);
  // Selects just the id, so other changes to the profile do not render this component again.
  // Without a profile it is undefined.
  const userId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  useReloadOnReturn(list, isActive);

  // The story lies under `partyChat`, while `_id` is that of the user's own entry. The same `_id`
  // is reported as `partychat_id` and passed on as `userPartyChatId`.
  const { onItemImpression, onPressChat } = useRoomPress<UserPartyChat>({
    getProperties: ({ _id, partyChat: { story } }) => ({
      character_id: story._id,
      character_name: story.name,
      feature_name: "party_chat",
      is_adult: story.isAdult,
      partychat_id: _id,
    }),
    open: ({ _id }, funnelId) => navigation.navigate("PartyChatScreen", { funnelId, userPartyChatId: _id }),
  });

  function editList() {
    Analytics.logEvent("click_chat_edit_btn", { feature_name: "party_chat", service_detail: "chat" });
    navigation.navigate("PartyChatRoomEditListScreen");
  }
  // Asks first and deletes only on the primary answer; every other answer leaves the chat alone.
  // Host and participant go through the same mutation, and only the warning differs.
  async function onPressDeleteChat({ _id, partyChat }: UserPartyChat) {
    // The undefined check keeps a missing profile from ever counting as the host, so such a user
    // gets the participant's text.
    const isHost = userId !== undefined && partyChat.manager.userId === userId;
    const answer = await showDialog({
      title: "파티챗을 삭제하시겠어요?",
      description: isHost ? DELETED_BY_HOST : DELETED,
      primaryLabel: "삭제하기",
      secondaryLabel: "취소",
    });
    // The mutation shows the error.
    if (answer === "primary") await deletePartyChat({ userPartyChatId: _id }).catch(() => {});
  }

  // With no chats there is nothing to edit, so the heading with its button is left out. `void`
  // marks the promise of the delete handler as deliberately not awaited.
  return (
    <PartyChatRoomList
      {...list.listProps}
      isActive={isActive}
      isRefreshing={isRefreshing}
      refreshPage={refreshPage}
      ListHeaderComponent={
        list.chats.length > 0 ? (
          <ListHeading>
            <Button label="편집" variant="plain" size="small" onPress={editList} />
          </ListHeading>
        ) : undefined
      }
      onItemImpression={onItemImpression}
      onPressChat={onPressChat}
      onPressDeleteChat={(chat) => void onPressDeleteChat(chat)}
      onPressPin={onPressPin}
    />
  );
}
