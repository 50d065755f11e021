/*
 * Renders one story genre from its navigation record, fetching the sections by pageId. Restricted
 * content is held back first, then an empty page that is still fetching gets a skeleton, and what
 * remains goes to PageContent. There the genre's name selects the taste, ranking or general view.
 * The verification status and the page query are independent hooks, and their results meet in
 * StoryHomePage.
 */
import { View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, RefreshFailure } from "@/components/common/lists/ListFailure";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { useStoryGridLayout } from "@/components/story/useStoryGridLayout";
import { ADULT_GENRE, isRankingGenre, isTasteGenre } from "@/features/home/genres";
import { useGetHomePage } from "@/features/home/homePage";
import type { GenreNavigation, HomeSection } from "@/features/home/records";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { BlockAdultContentView } from "./BlockAdultContentView";
import { HomeBFFSectionsSkeleton } from "./skeletons/HomeBFFSectionsSkeleton";
import { HomeVerticalListSkeleton } from "./skeletons/HomeVerticalListSkeleton";
import { StoryHomeGeneralTabView } from "./tabs/StoryHomeGeneralTabView";
import { StoryHomeRankingTabView } from "./tabs/StoryHomeRankingTabView";
import { StoryHomeTasteTabView } from "./taste/StoryHomeTasteTabView";

type Props = { genreNavigation: GenreNavigation };

/**
 * Works from the genre record alone, which is at hand before the sections are. A hero banner means
 * rows under a square; otherwise the page is drawn as a grid.
 */
function PageSkeleton({ genreNavigation }: Props) {
  const rowSize = useGetStoryImageSize({ horizontalScroll: true });
  const grid = useStoryGridLayout();
  const { name, hasHeroBannerSection } = genreNavigation;
  return hasHeroBannerSection ? (
    <HomeBFFSectionsSkeleton name={name} {...rowSize} />
  ) : (
    <HomeVerticalListSkeleton {...grid} isRanking={isRankingGenre(name)} />
  );
}

/**
 * Lets the empty message fill the remaining height and sit in its middle.
 */
const centred = { flex: 1, justifyContent: "center" } as const;

function PageContent({ genreNavigation, sections }: Props & { sections: HomeSection[] }) {
  const { index, name, pageId } = genreNavigation;
  // Checked before the genre, so an empty taste or ranking page shows the same message as a
  // general one.
  if (!sections.length) return <EmptyCase title="아직 볼 수 있는 이야기가 없어요" style={centred} />;
  if (isTasteGenre(name)) return <StoryHomeTasteTabView filterName={name} sections={sections} />;
  // An uppercase variable is needed, since JSX reads a lowercase tag as a built-in element.
  const Tab = isRankingGenre(name) ? StoryHomeRankingTabView : StoryHomeGeneralTabView;
  return (
    <Tab filterIndex={index} filterName={name} sections={sections} homeType="story" genrePageId={pageId} />
  );
}

/** The page of one genre. */
export function StoryHomePage({ genreNavigation }: Props) {
  const { name, pageId } = genreNavigation;
  // Called before the adult check below, because a hook must not come after a conditional return.
  const { sections, isFetching, isRefetchError, refetch } = useGetHomePage(pageId, "story");
  const verification = useAdultVerificationStatus();

  // Other genres skip this block whatever the verification status is. For the adult genre, failure
  // is tested before isKnown, so a failed check leads to a retry and not to the wall or an endless
  // skeleton.
  if (name === ADULT_GENRE && !verification.isAdultVerified) {
    if (verification.hasFailed) {
      return <ListFailure title="성인 인증 상태를 확인하지 못했어요" onRetry={verification.refetch} />;
    }
    return verification.isKnown ? (
      <BlockAdultContentView />
    ) : (
      <PageSkeleton genreNavigation={genreNavigation} />
    );
  }
  // An empty page may be about to be filled: after a verification, say.
  if (!sections.length && isFetching) return <PageSkeleton genreNavigation={genreNavigation} />;
  // Reached with sections, or with none once fetching has ended. A page that has sections
  // therefore keeps them on screen during a refetch.
  return (
    <View style={layout.flex}>
      <PageContent genreNavigation={genreNavigation} sections={sections} />
      {isRefetchError ? <RefreshFailure onRetry={refetch} /> : null}
    </View>
  );
}
