/*
 * Draws one row of the order list: the story's summary with its visibility badge, and a grip icon
 * beside it.
 */
import GripVertical from "lucide-react-native/icons/grip-vertical";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { StorySummary } from "@/components/series/builderParts";
import { visibilityMap } from "@/features/content/records";
import type { SelectableStory } from "@/features/series/records";

/**
 * isPressed only switches the background to the accent colour; the row handles no touches itself.
 */
type Props = { story: SelectableStory; isPressed: boolean };

/**
 * Kept outside the component so that each render passes the same object.
 */
const COVER = { width: 40, height: 64, borderRadius: 6 };

/** A story in its place in the series. The list around it lifts and moves it. */
export const StoryOrderItem = ({ story, isPressed }: Props) => (
  <HStack alignItems="center" gap={12} p={8} borderRadius={8} bgColor={isPressed ? "accent" : "background"}>
    <StorySummary story={story} cover={COVER} badges={[visibilityMap[story.visibility]]} />
    <ThemedIcon width={24} color="mutedForeground">
      <GripVertical />
    </ThemedIcon>
  </HStack>
);
