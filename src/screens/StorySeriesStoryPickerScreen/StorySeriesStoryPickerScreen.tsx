import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { StorySeriesStoryPicker } from "./components/StorySeriesStoryPicker";

/** Where authors choose among their stories: those of a series, its first ones, or one for its cover. */
export default function StorySeriesStoryPickerScreen() {
  const { params } = useRootRoute<"StorySeriesStoryPickerScreen">();
  return (
    <NetworkErrorBoundary>
      <StorySeriesStoryPicker {...params} />
    </NetworkErrorBoundary>
  );
}
