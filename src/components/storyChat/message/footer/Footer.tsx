/*
 * Places the generating controls on the left and the version controls on the right, all inside
 * ReadyRoomOnly. The controls get no props, so changing when one appears means changing that
 * control and not this row.
 */
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ReadyRoomOnly } from "@/components/storyChat/ReadyRoomOnly";
import { GenerateSituationImageButton } from "@/components/storyChat/situationImages/GenerateSituationImageButton";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { ContinuallyGenerateButton } from "./ContinuallyGenerateButton";
import { RerollButton } from "./RerollButton";
import { RerollStatus } from "./RerollStatus";

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  newest: { marginTop: 12 },
});

/** What can be done with an answer; each control decides itself whether it is there. */
export function Footer() {
  // Read here just for the extra top margin; the version and continue controls check the same flag
  // again for themselves.
  const { showSocketAction } = useEpisodeChatMessageState();
  return (
    <ReadyRoomOnly style={[styles.row, showSocketAction && styles.newest]}>
      <HStack gap={10} alignItems="center">
        <GenerateSituationImageButton />
        <ContinuallyGenerateButton />
      </HStack>
      <HStack gap={2} alignItems="center">
        <RerollStatus />
        <RerollButton />
      </HStack>
    </ReadyRoomOnly>
  );
}
