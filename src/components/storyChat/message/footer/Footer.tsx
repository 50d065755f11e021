import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { GenerateSituationImageButton } from "@/components/storyChat/situationImages/GenerateSituationImageButton";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { ContinuallyGenerateButton } from "./ContinuallyGenerateButton";
import { RerollButton } from "./RerollButton";
import { RerollStatus } from "./RerollStatus";

const styles = StyleSheet.create({ place: { marginTop: 12, minHeight: 31 } });

/** What can be done with an answer; each control decides itself whether it is there. */
export function Footer() {
  const { hasActionPlace } = useEpisodeChatMessageState();
  return (
    <HStack justifyContent="space-between" alignItems="center" style={hasActionPlace && styles.place}>
      <HStack gap={10} alignItems="center">
        <GenerateSituationImageButton />
        <ContinuallyGenerateButton />
      </HStack>
      <HStack gap={2} alignItems="center">
        <RerollStatus />
        <RerollButton />
      </HStack>
    </HStack>
  );
}
