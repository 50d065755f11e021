import { useQuery } from "@tanstack/react-query";
import { View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { layout } from "@/components/common/layouts/layout";
import { RefreshFailure } from "@/components/common/lists/RefreshFailure";
import { useGetStoryImageSize } from "@/components/story/useGetStoryImageSize";
import { useStoryGridLayout } from "@/components/story/useStoryGridLayout";
import { isRankingGenre, isTasteGenre } from "@/features/home/genreKinds";
import type { GenreNavigation, HomeSection } from "@/features/home/records";
import { ADULT_GENRE } from "@/features/home/useGetGenreNavigations";
import { useGetHomePage } from "@/features/home/useGetHomePage";
import { useAdultVerificationStatus } from "@/features/verification/useAdultVerificationStatus";
import { userQueryKeys } from "@/features/verification/userQueryKeys";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { BlockAdultContentView } from "./BlockAdultContentView";
import { HomeBFFSectionsSkeleton } from "./skeletons/HomeBFFSectionsSkeleton";
import { HomeVerticalListSkeleton } from "./skeletons/HomeVerticalListSkeleton";
import { StoryHomeGeneralTabView } from "./tabs/StoryHomeGeneralTabView";
import { StoryHomeRankingTabView } from "./tabs/StoryHomeRankingTabView";
import { StoryHomeTasteTabView } from "./taste/StoryHomeTasteTabView";

type Props = { genreNavigation: GenreNavigation };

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

const centred = { flex: 1, justifyContent: "center" } as const;

/** While it isn't known whether a reader is verified, neither the wall nor what lies behind it is shown. */
function useIsVerificationPending() {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  return useQuery({ ...userQueryKeys.getUserVerification, enabled: isSignedIn }).isLoading;
}

function PageContent({ genreNavigation, sections }: Props & { sections: HomeSection[] }) {
  const { index, name, pageId } = genreNavigation;
  if (!sections.length) return <EmptyCase title="아직 볼 수 있는 이야기가 없어요" style={centred} />;
  if (isTasteGenre(name)) return <StoryHomeTasteTabView filterName={name} sections={sections} />;
  const Tab = isRankingGenre(name) ? StoryHomeRankingTabView : StoryHomeGeneralTabView;
  return (
    <Tab filterIndex={index} filterName={name} sections={sections} homeType="story" genrePageId={pageId} />
  );
}

/** The page of one genre. */
export function StoryHomePage({ genreNavigation }: Props) {
  const { name, pageId } = genreNavigation;
  const { sections, isLoading, isRefetchError, refetch } = useGetHomePage(pageId, "story");
  const { isAdultVerified } = useAdultVerificationStatus();
  const isVerificationPending = useIsVerificationPending();
  const isAdultPage = name === ADULT_GENRE;

  if (isLoading || (isAdultPage && isVerificationPending)) {
    return <PageSkeleton genreNavigation={genreNavigation} />;
  }
  if (isAdultPage && !isAdultVerified) return <BlockAdultContentView />;
  return (
    <View style={layout.flex}>
      <PageContent genreNavigation={genreNavigation} sections={sections} />
      {isRefetchError ? <RefreshFailure onRetry={refetch} /> : null}
    </View>
  );
}
