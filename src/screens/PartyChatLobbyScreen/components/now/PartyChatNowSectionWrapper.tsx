/*
 * Calls the section's hook for the lobby and passes its whole result down. Until the hook reports
 * isInitialized, the skeleton is shown in place of the section.
 */
import { usePartyChatNowSection } from "@/components/partyChat/usePartyChatNowSection";
import { PartyChatNowSection } from "./PartyChatNowSection";
import { PartyChatNowSectionSkeleton } from "./PartyChatNowSectionSkeleton";

export function PartyChatNowSectionWrapper() {
  const section = usePartyChatNowSection({
    screenName: "PartyChatLobbyScreen",
    serviceDetail: "party_chat_home",
  });
  return section.isInitialized ? <PartyChatNowSection {...section} /> : <PartyChatNowSectionSkeleton />;
}
