/*
 * Lists at most three suggestions, and nothing when there are none. Pressing a text and pressing
 * its edit button both run the same callback, which isn't told which suggestion it was. The text
 * is the key, so texts should differ.
 */
import { MessageRecommendationItemView } from "@/components/chat/MessageRecommendationItemView";
import { VStack } from "@/components/common/design/stacks/VStack";

type Props = { recommendations?: string[]; onPressRecommendation: () => void };

/** The first messages that a starting set suggests. */
export function GuestEpisodeChatRecommendationList({ recommendations, onPressRecommendation }: Props) {
  if (!recommendations?.length) return null;
  return (
    <VStack gap={8} ph={16} pv={12} alignItems="flex-end">
      {recommendations.slice(0, 3).map((text) => (
        <MessageRecommendationItemView
          key={text}
          recommendation={text}
          onPressText={onPressRecommendation}
          onPressEdit={onPressRecommendation}
        />
      ))}
    </VStack>
  );
}
