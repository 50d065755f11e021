/*
 * Loads the lobby's stories and decides between a skeleton and the finished section, both on the
 * party background. The hook is called here, above that choice, so its state outlives the switch
 * from one to the other.
 */
import { StyleSheet, View } from "react-native";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { PartyBackground } from "@/components/partyChat/PartyInfo";
import { usePartyChatCharacters } from "@/components/partyChat/usePartyChatCharacters";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import { PartyChatQueryListSection } from "./PartyChatQueryListSection";

const TITLE = "파티챗 스토리 모아보기";

const styles = StyleSheet.create({ section: { paddingTop: 24, paddingBottom: 60, overflow: "hidden" } });

export function PartyChatQueryListSectionWrapper() {
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const stories = usePartyChatCharacters({ screenName: "PartyChatLobbyScreen" });
  // PartyBackground comes first so that the content is painted over it.
  return (
    <View style={styles.section}>
      <PartyBackground />
      {stories.isInitialized ? (
        <PartyChatQueryListSection {...stories} sectionTitle={TITLE} />
      ) : (
        <HomeHorizontalSkeleton section={TITLE} {...size} />
      )}
    </View>
  );
}
