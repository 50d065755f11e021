/*
 * Loads the genres of one home, shows them as chips and renders Page for the current one. Pressing
 * a chip goes to onPressGenre from the hook, which supplies the current genre in return. The error
 * boundary is keyed by pageId, so changing genre discards the old page's state along with any
 * error it caught.
 */
import { type ComponentType, useEffect } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useGetGenreNavigations } from "@/features/home/genres";
import type { GenreNavigation, HomeSections } from "@/features/home/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import { FilterList } from "./FilterList";
import { GenreHomeSkeleton } from "./HomeSkeletons";

type Props = {
  home: keyof HomeSections;
  genreName?: string;
  viewEvent: string;
  /**
   * Gets nothing but the genre, so a page has to load its own sections.
   */
  Page: ComponentType<{ genreNavigation: GenreNavigation }>;
};

/** Genre chips of a home and the page of the selected genre. */
export function GenreHome({ home, genreName, viewEvent, Page }: Props) {
  // The current genre should be an entry of genreNavigations itself, because FilterList matches it
  // by reference.
  const { genreNavigations, currentGenreNavigation, onPressGenre, isLoading } = useGetGenreNavigations({
    genreName,
    home,
  });
  // Stands above the early return, so the view is logged even while the skeleton shows. It is sent
  // again if viewEvent changes, but not when the genre does.
  useEffect(() => {
    Analytics.logEvent(viewEvent, { feature_name: "character", service_detail: "home" });
    AirbridgeController.trackEvent(viewEvent);
  }, [viewEvent]);

  // Without a genre, loading shows the skeleton; once loading has ended, nothing is rendered.
  if (!currentGenreNavigation) return isLoading ? <GenreHomeSkeleton /> : null;
  return (
    <>
      <FilterList
        // Remount to scroll to the genre of a link.
        key={genreName}
        filters={genreNavigations}
        currentFilter={currentGenreNavigation}
        minHeight={50}
        marginTop={8}
        marginBottom={8}
        onPressFilter={onPressGenre}
      />
      <NetworkErrorBoundary key={currentGenreNavigation.pageId}>
        <Page genreNavigation={currentGenreNavigation} />
      </NetworkErrorBoundary>
    </>
  );
}
