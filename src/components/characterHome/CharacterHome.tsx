/*
 * Supplies the page component that `GenreHome` uses for the character home. Each page loads its
 * sections by page id, shows a skeleton while it has nothing, and then picks the ranking view or
 * the general view by genre name. A failed refresh adds a notice to the page and leaves its
 * content in place.
 */
import { View } from "react-native";
import { useCharacterGridLayout } from "@/components/character/useCharacterGridLayout";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { layout } from "@/components/common/layouts/layout";
import { RefreshFailure } from "@/components/common/lists/ListFailure";
import { GenreHome } from "@/components/home/GenreHome";
import { HomeBFFSectionsSkeleton, HomeVerticalListSkeleton } from "@/components/home/HomeSkeletons";
import { useGetHomePage } from "@/features/home/homePage";
import type { CharacterHomeSection, GenreNavigation } from "@/features/home/records";
import { CharacterHomeGeneralTabView, CharacterHomeRankingTabView } from "./CharacterHomeTabs";

type Props = { genreNavigation: GenreNavigation };

/** The character home has only one ranking. Other genre names always open a general page. */
const RANKING_GENRE = "신작 랭킹";

/**
 * Both grid layouts are computed before the choice, because hooks must run in the same order on
 * each render. A page with a hero banner gets the skeleton for sections, another gets the vertical
 * list.
 */
function PageSkeleton({ genreNavigation: { name, hasHeroBannerSection } }: Props) {
  const { imageWidth, imageHeight } = useCharacterGridLayout({ horizontalScroll: true });
  const grid = useCharacterGridLayout();
  return hasHeroBannerSection ? (
    <HomeBFFSectionsSkeleton name={name} imageWidth={imageWidth} imageHeight={imageHeight} />
  ) : (
    <HomeVerticalListSkeleton {...grid} isRanking={name === RANKING_GENRE} />
  );
}

const emptyStyle = { flex: 1, justifyContent: "center" } as const;

/**
 * The empty check has to come first: both tab views throw when there is no last section to use as
 * their grid.
 */
function PageContent({ genreNavigation, sections }: Props & { sections: CharacterHomeSection[] }) {
  const { index, name, pageId } = genreNavigation;
  if (!sections.length) return <EmptyCase title="아직 만날 수 있는 캐릭터가 없어요" style={emptyStyle} />;
  const context = { filterName: name, sections, homeType: "character", genrePageId: pageId } as const;
  // The ranking view takes no `filterIndex`, so the index goes to the general view alone.
  if (name === RANKING_GENRE) return <CharacterHomeRankingTabView {...context} />;
  return <CharacterHomeGeneralTabView filterIndex={index} {...context} />;
}

function CharacterHomePage({ genreNavigation }: Props) {
  const { sections, isFetching, isRefetchError, refetch } = useGetHomePage(
    genreNavigation.pageId,
    "character",
  );
  // The skeleton needs both conditions. A refetch over existing sections keeps them on screen, and
  // a finished fetch with no sections falls through to the empty message.
  if (!sections.length && isFetching) return <PageSkeleton genreNavigation={genreNavigation} />;
  return (
    <View style={layout.flex}>
      <PageContent genreNavigation={genreNavigation} sections={sections} />
      {isRefetchError ? <RefreshFailure onRetry={refetch} /> : null}
    </View>
  );
}

export default function CharacterHome({ genreName }: { genreName?: string }) {
  return (
    <GenreHome
      home="character"
      genreName={genreName}
      viewEvent="view_single_character_home"
      Page={CharacterHomePage}
    />
  );
}
