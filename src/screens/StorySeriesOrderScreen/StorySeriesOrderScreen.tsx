import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { StorySeriesOrder } from "./components/StorySeriesOrder";

export default function StorySeriesOrderScreen() {
  const { params } = useRootRoute<"StorySeriesOrderScreen">();
  return (
    <NetworkErrorBoundary>
      <StorySeriesOrder pickerKey={params.pickerKey} initialStoryIds={params.storyIds} />
    </NetworkErrorBoundary>
  );
}
