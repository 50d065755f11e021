import { HStack } from "@/components/common/design/stacks/HStack";
import { GenerateSituationImageButton } from "@/components/storyChat/situationImages/GenerateSituationImageButton";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { ContinuallyGenerateButton } from "./ContinuallyGenerateButton";
import { RerollButton } from "./RerollButton";
import { RerollStatus } from "./RerollStatus";

/** What can be done with an answer; each control decides itself whether it is there. */
export function Footer() {
  const { showSocketAction } = useEpisodeChatMessageState();
  return (
    <HStack justifyContent="space-between" alignItems="center" mt={showSocketAction ? 12 : 0}>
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
