/*
 * Switches between the episode and party lists, with the chosen tab held by the parent. The
 * parent's category is turned into an index for `Tabs`, and an index change is turned back into a
 * category for `setStoryTab`.
 */
import { memo } from "react";
import { Tabs } from "@/components/common/tabs/Tabs";
import { STORY_CONTENT_CATEGORY, type StoryContentCategory } from "@/lib/contentCategory";
import { EpisodeChatsContainer } from "./EpisodeChatsContainer";
import { PartyChatsContainer } from "./PartyChatsContainer";

type Props = { storyTab: StoryContentCategory; setStoryTab: (tab: StoryContentCategory) => void };

const { EPISODE, PARTY } = STORY_CONTENT_CATEGORY;

/** Stories are played alone or in a party. */
export const StoryChatRoomList = memo(function StoryChatRoomList({ storyTab, setStoryTab }: Props) {
  // PARTY gives index 1, as would any value other than EPISODE, so the order of `tabs` below must
  // stay episode first, party second.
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
          // Each container is told whether it is the selected one, and `isActive` is true for
          // exactly one of the two.
          renderComponent: () => <EpisodeChatsContainer isActive={isEpisode} />,
        },
        {
          key: PARTY,
          title: "파티챗",
          renderComponent: () => <PartyChatsContainer isActive={!isEpisode} />,
        },
      ]}
    />
  );
});
