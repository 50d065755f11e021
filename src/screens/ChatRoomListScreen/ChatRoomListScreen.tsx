/*
 * Shows either the story chats or the character chats, switched by the tab in the header, with a
 * settings button beside it. The story side is split again into episodes and party chats. Both
 * choices live in a store, so they outlast the screen. The header tab carries a red dot while a
 * character chat has unread messages, and opening that tab mounts the container that clears it.
 */
import { memo } from "react";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { Tabs } from "@/components/common/tabs/Tabs";
import { ChatTab } from "@/components/home/ChatTab";
import { useCharacterChatNotificationStore, useChatRoomListStore } from "@/features/chatList/stores";
import { useGateAction } from "@/features/session/useGateAction";
import { CONTENT_CATEGORY, STORY_CONTENT_CATEGORY, type StoryContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterChatsContainer } from "./CharacterChatsContainer";
import { EpisodeChatsContainer } from "./EpisodeChatsContainer";
import { PartyChatsContainer } from "./PartyChatsContainer";

/**
 * Both props come from the store by way of the screen. `memo` compares them, so a change of the
 * unread flag alone does not render the tabs again.
 */
type Props = { storyTab: StoryContentCategory; setStoryTab: (tab: StoryContentCategory) => void };

const { EPISODE, PARTY } = STORY_CONTENT_CATEGORY;

/** Story chats and party chats. */
const StoryChatRoomList = memo(function StoryChatRoomList({ storyTab, setStoryTab }: Props) {
  // The store keeps the category and `Tabs` counts by index: 0 is `EPISODE`, 1 is `PARTY`. The
  // order of `tabs` below must agree with both conversions.
  const isEpisode = storyTab === EPISODE;
  return (
    <Tabs
      lazy
      swipeEnabled={false}
      showTabSeparator
      customIndex={isEpisode ? 0 : 1}
      onIndexChange={(index) => setStoryTab(index === 0 ? EPISODE : PARTY)}
      tabs={[
        {
          key: EPISODE,
          title: "에피소드",
          // A tab once opened may stay mounted behind the other, so the container is told whether
          // it is the one in front.
          renderComponent: () => <EpisodeChatsContainer isActive={isEpisode} />,
        },
        {
          key: PARTY,
          title: "파티챗",
          // Whatever is not `EPISODE` counts as party chats, so exactly one of the two containers
          // is active.
          renderComponent: () => <PartyChatsContainer isActive={!isEpisode} />,
        },
      ]}
    />
  );
});

export default function ChatRoomListScreen() {
  const navigation = useRootNavigation();
  // Each value has its own selector, so the screen renders again only when one that it uses
  // changes.
  const category = useChatRoomListStore((state) => state.selectedChatRoomListTab);
  const setCategory = useChatRoomListStore((state) => state.setChatRoomListTab);
  const storyTab = useChatRoomListStore((state) => state.selectedStoryContentCategory);
  const setStoryTab = useChatRoomListStore((state) => state.setStoryContentCategory);
  // Shown as a dot on the character tab alone. While the story side is open,
  // `CharacterChatsContainer` is not mounted and the flag stays up.
  const hasUnread = useCharacterChatNotificationStore((state) => state.hasUnreadNotification);
  // Names this screen, inside the bottom tabs, as the place to come back to when the gate sends
  // the reader elsewhere first.
  const { gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "BottomTabNavigator", params: { screen: "ChatRoomListScreen" } },
  });
  // Log and navigation both sit inside the gate, so a press that the gate holds back is not
  // counted. The button calls the result without passing on the press event.
  const openSettings = gateAction(() => {
    Analytics.logEvent("click_chat_default_settings", { feature_name: "character", service_detail: "chat" });
    navigation.navigate("ChatDefaultSettingScreen");
  });

  // One side is mounted at a time, so switching the category unmounts the other list along with
  // its local state.
  return (
    <KeyboardScreenLayout bottomInset={false}>
      <NavigationHeader
        variant="title"
        leftSlot={
          <ChatTab
            chatTab={category}
            onPress={setCategory}
            hasRedDot={(tab) => tab === CONTENT_CATEGORY.CHARACTER && hasUnread}
          />
        }
        rightSlot={
          <Pressable role="button" hitSlop={hitSlop.medium} onPress={() => openSettings()}>
            <Typo size="sm" weight="medium" fontColor="lineGray2">
              설정
            </Typo>
          </Pressable>
        }
      />
      {category === CONTENT_CATEGORY.STORY ? (
        <StoryChatRoomList storyTab={storyTab} setStoryTab={setStoryTab} />
      ) : (
        <CharacterChatsContainer />
      )}
    </KeyboardScreenLayout>
  );
}
