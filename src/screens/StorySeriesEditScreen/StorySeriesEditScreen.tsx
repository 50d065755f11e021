import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { StorySeriesEdit } from "./components/StorySeriesEdit";

/** Where an author makes a series or changes one. */
export default function StorySeriesEditScreen() {
  const { params = {} } = useRootRoute<"StorySeriesEditScreen">();
  return (
    <CustomScreenTrueSheet.Provider>
      <NetworkErrorBoundary>
        <StorySeriesEdit {...params} mode={params.mode ?? (params.seriesId ? "edit" : "create")} />
      </NetworkErrorBoundary>
    </CustomScreenTrueSheet.Provider>
  );
}
