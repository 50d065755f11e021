import type { LegendListRef } from "@legendapp/list/react-native";
import { useRef } from "react";
import { ImpressionTrackingProvider } from "@/components/common/impressions/ImpressionTrackingProvider";
import { EpisodeChatMessageListContent } from "./EpisodeChatMessageListContent";

/** The room's turns; what lies in them can tell when it has been seen. */
export function EpisodeChatMessageList() {
  const scrollRef = useRef<LegendListRef>(null);
  return (
    <ImpressionTrackingProvider scrollRef={scrollRef}>
      <EpisodeChatMessageListContent scrollRef={scrollRef} />
    </ImpressionTrackingProvider>
  );
}
