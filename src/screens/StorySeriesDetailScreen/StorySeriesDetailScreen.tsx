import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { StorySeriesDetail } from "./components/StorySeriesDetail";

/** A series' page. Another series on the same route begins with nothing of the one before. */
export default function StorySeriesDetailScreen() {
  const { params } = useRootRoute<"StorySeriesDetailScreen">();
  return (
    <CustomScreenTrueSheet.Provider>
      <NetworkErrorBoundary key={params.seriesId}>
        <StorySeriesDetail seriesId={params.seriesId} searchId={params.searchId} />
      </NetworkErrorBoundary>
    </CustomScreenTrueSheet.Provider>
  );
}
