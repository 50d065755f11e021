/*
 * Assembles the story home: GenreHome picks a genre and renders StoryHomePage for it. That page
 * fetches its sections and goes through its states in a fixed order: the adult check, then
 * loading, then content. PageContent chooses a tab view by the genre's name, and PageSkeleton
 * chooses a placeholder from what the genre record says before any section has arrived. A failed
 * refetch adds a notice and leaves the content in place.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, RefreshFailure } from "@/components/common/lists/ListFailure";
import { useToast } from "@/components/common/popups/useToast";
import { useGetStoryImageSize, useStoryGridLayout } from "@/components/story/storyLayout";
import { ADULT_GENRE, isRankingGenre, isTasteGenre } from "@/features/home/genres";
import { useGetHomePage } from "@/features/home/homePage";
import type { GenreNavigation, HomeSection } from "@/features/home/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { GenreHome } from "./GenreHome";
import { HomeBFFSectionsSkeleton, HomeVerticalListSkeleton } from "./HomeSkeletons";
import { StoryHomeGeneralTabView, StoryHomeRankingTabView } from "./tabs/StoryHomeTabs";
import { StoryHomeTasteTabView } from "./taste/StoryHomeTasteTabView";

const styles = StyleSheet.create({
  wall: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  picture: { marginTop: 60 },
  texts: { gap: 8 },
});

/** Shown instead of the adult genre until the user is verified. */
function BlockAdultContentView() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { gateAction } = useGateAction();
  const { isAdultExpired, createOnVerificationComplete } = useAdultVerificationStatus();

  // The button receives what gateAction returns, not this function itself.
  const verify = gateAction(() => {
    // Read from the store at the moment of the press, so the value is current and the view does
    // not subscribe to the profile. A missing profile counts as not blocked and goes on to
    // verification.
    if (useUserProfileStore.getState().userProfile?.isAdultVerificationBlocked) {
      return toast({ title: "성인 인증이 제한된 계정입니다" });
    }
    // The callback travels as a route parameter. It leads back to the home screen with empty
    // params, wrapped by the verification hook so that the hook can take part in the completion.
    navigation.navigate("PassVerificationScreen", {
      type: "safety",
      onVerificationComplete: createOnVerificationComplete(() =>
        navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} }),
      ),
    });
  });

  return (
    <View style={styles.wall}>
      <View style={styles.picture}>
        <Image uri={EMPTY_CASE_IMAGE_URL.ADULT} width={80} height={80} />
      </View>
      <View style={styles.texts}>
        <Typo size="xl" weight="semibold" textAlign="center">
          {isAdultExpired ? "성인 인증이 만료됐어요" : "성인 인증이 완료되지 않았어요"}
        </Typo>
        <Typo size="base" weight="medium" textAlign="center" fontColor="mutedForeground">
          성인탭 열람을 위해 성인 인증이 필요해요
        </Typo>
      </View>
      <Button label="성인 인증" size="default" ph={20} onPress={verify} />
    </View>
  );
}

type Props = { genreNavigation: GenreNavigation };

/**
 * Picks the placeholder whose shape is nearest to the coming page, so that little moves when the
 * content replaces it.
 */
function PageSkeleton({ genreNavigation }: Props) {
  // Both sizes are computed although one branch uses just one of them, since hooks may not be
  // called conditionally.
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
 * The const assertion keeps "center" a literal type; as a plain string it would not fit a style
 * prop.
 */
const emptyStyle = { flex: 1, justifyContent: "center" } as const;

/**
 * Expects loading and the adult check to be settled, because an empty list is taken here to mean
 * that the genre has no stories.
 */
function PageContent({ genreNavigation, sections }: Props & { sections: HomeSection[] }) {
  const { index, name, pageId } = genreNavigation;
  if (!sections.length) return <EmptyCase title="아직 볼 수 있는 이야기가 없어요" style={emptyStyle} />;
  // Handled apart because this view takes fewer props than the two tabs below.
  if (isTasteGenre(name)) return <StoryHomeTasteTabView filterName={name} sections={sections} />;
  // Both tabs accept the same props, so the component is chosen first and rendered in one place.
  // Switching between them remounts the tab, as the component type differs.
  const Tab = isRankingGenre(name) ? StoryHomeRankingTabView : StoryHomeGeneralTabView;
  return (
    <Tab filterIndex={index} filterName={name} sections={sections} homeType="story" genrePageId={pageId} />
  );
}

function StoryHomePage({ genreNavigation }: Props) {
  const { name, pageId } = genreNavigation;
  // The hooks run ahead of the early returns, so their order stays the same whichever state the
  // page is in.
  const { sections, isFetching, isRefetchError, refetch } = useGetHomePage(pageId, "story");
  const verification = useAdultVerificationStatus();

  // The order matters for the adult genre. A failed check offers a retry, a known status without
  // verification shows the wall, and an unknown one shows the skeleton, so a verified user does
  // not see the wall flash by while the status loads.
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
  // An empty page may be refetching, for example after a verification.
  if (!sections.length && isFetching) return <PageSkeleton genreNavigation={genreNavigation} />;
  // The notice is a sibling of the content, so sections that are already there stay visible when a
  // refetch fails.
  return (
    <View style={layout.flex}>
      <PageContent genreNavigation={genreNavigation} sections={sections} />
      {isRefetchError ? <RefreshFailure onRetry={refetch} /> : null}
    </View>
  );
}

/**
 * StoryHomePage is passed as a module-level component. An inline function would be a new type on
 * each render and would remount the page.
 */
export const StoryHome = ({ genreName }: { genreName?: string }) => (
  <GenreHome home="story" genreName={genreName} viewEvent="view_character_home" Page={StoryHomePage} />
);
