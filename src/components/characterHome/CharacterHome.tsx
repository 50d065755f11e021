import { useEffect } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { FilterList } from "@/components/home/filters/FilterList";
import { useGetGenreNavigations } from "@/features/home/useGetGenreNavigations";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { CharacterHomePage } from "./CharacterHomePage";

/** The genres of the character home, and the page of the current one. */
export default function CharacterHome({ genreName }: { genreName?: string }) {
  const { genreNavigations, currentGenreNavigation, onPressGenre } = useGetGenreNavigations({
    genreName,
    home: "character",
  });
  useEffect(() => {
    AirbridgeController.trackEvent("view_single_character_home");
    Analytics.logEvent("view_single_character_home", { feature_name: "character", service_detail: "home" });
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
        <CharacterHomePage genreNavigation={currentGenreNavigation} />
      </NetworkErrorBoundary>
    </>
  );
}
