import { useEffect } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useGetGenreNavigations } from "@/features/home/useGetGenreNavigations";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { FilterList } from "./filters/FilterList";
import { StoryHomePage } from "./StoryHomePage";

/** The genres of the story home, and the page of the current one. */
export function StoryHome({ genreName }: { genreName?: string }) {
  const { genreNavigations, currentGenreNavigation, onPressGenre } = useGetGenreNavigations({
    genreName,
    home: "story",
  });
  useEffect(() => {
    Analytics.logEvent("view_character_home", { feature_name: "character", service_detail: "home" });
    AirbridgeController.trackEvent("view_character_home");
  }, []);

  if (!currentGenreNavigation) return null;
  return (
    <>
      <FilterList
        filters={genreNavigations}
        currentFilter={currentGenreNavigation}
        minHeight={50}
        marginTop={8}
        marginBottom={8}
        onPressFilter={onPressGenre}
      />
      <NetworkErrorBoundary key={currentGenreNavigation.pageId}>
        <StoryHomePage genreNavigation={currentGenreNavigation} />
      </NetworkErrorBoundary>
    </>
  );
}
