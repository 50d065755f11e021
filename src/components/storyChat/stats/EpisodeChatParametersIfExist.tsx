import { StyleSheet, View } from "react-native";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChatParameters } from "@/features/storyChat/room/useGetEpisodeChatParameters";
import { EpisodeChatParameters } from "./EpisodeChatParameters";
import { STRIP_HEIGHT } from "./sizes";

const styles = StyleSheet.create({ place: { height: STRIP_HEIGHT } });

/** The strip with the story's status parameters, for stories that have some. */
export function EpisodeChatParametersIfExist() {
  const { chatId, hasParameters } = useEpisodeChatDataState();
  const { data, isPending } = useGetEpisodeChatParameters(chatId, { enabled: hasParameters });
  const parameters = Array.isArray(data?.stats) ? data.stats : [];
  if (!hasParameters || (!isPending && parameters.length === 0)) return null;
  // It has its place from the start: coming later it would move the messages, which are finding their end.
  return (
    <View style={styles.place}>
      {parameters.length > 0 && <EpisodeChatParameters chatId={chatId} parameters={parameters} />}
    </View>
  );
}
