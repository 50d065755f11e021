/*
 * Shows the recommended stories as a carousel of cards with page dots, and lets the person start a
 * chat or look around. The carousel reports its position into index, which drives both the dots
 * and the impression tracking. Both ways out settle the card's impression first, so that the click
 * event can carry its id, and both go through bypassLeaveGuards because the screen blocks going
 * back. A failed load with no earlier data puts a retry panel where the carousel would be.
 */
import { type RouteProp, useRoute } from "@react-navigation/native";
import { type ComponentProps, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { usePreventBack } from "@/components/onboarding/leaveGuards";
import { useGetOnboardingStoryRecommendations } from "@/features/onboarding/queries";
import { showWelcomePebbits } from "@/features/onboarding/welcomePebbits";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import type { RootStackParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CardCarousel, FOCUSED_ITEM_HEIGHT } from "./CardCarousel";
import { RecommendCharacterItem } from "./RecommendCharacterItem";
import { OnboardingCharacterRecommendationAnalytics, useCardImpressions } from "./useCardImpressions";

/**
 * Other HStack props pass straight through, which is how the screen sets the top margin. A colour
 * override may be partial: given only default, the focused dot stays brand.
 */
type Props = ComponentProps<typeof HStack> & {
  length: number;
  currentIndex: number;
  color?: { default?: ColorToken; focused?: ColorToken };
  gap?: number;
  size?: number;
};

/** Page indicator. */
function Ellipse({ length, currentIndex, color = {}, gap = 8, size = 8, ...rest }: Props) {
  const { colors } = useColors();
  const { default: plain = "primaryForeground", focused = "brand" } = color;
  return (
    <HStack gap={gap} {...rest}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: colors[index === currentIndex ? focused : plain],
          }}
        />
      ))}
    </HStack>
  );
}

/**
 * Cards stop growing at a window width of 430, since 430 - 55 = 375. A window of 390 gives cards
 * of 335.
 */
const MAX_CARD_WIDTH = 375;
const HORIZONTAL_MARGIN = 55;
const GAP = 8;

/**
 * flexGrow lets short content fill the page and sit in its centre, while taller content still
 * scrolls. The stage has a fixed height, so swapping the carousel for the failure panel does not
 * shift the texts or the dots.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: "center", alignItems: "center", paddingVertical: 16 },
  stage: { height: FOCUSED_ITEM_HEIGHT, alignSelf: "stretch" },
});

/** Recommends the first stories. Can only be left by its buttons. */
export default function OnboardingCharacterRecommendationScreen() {
  const {
    params: { expiredAt, welcomePebbits },
  } = useRoute<RouteProp<RootStackParamList, "OnboardingCharacterRecommendationScreen">>();
  const nickname = useUserProfileStore(({ userProfile }) => userProfile?.nickname);
  const { data, isError, isFetching, refetch } = useGetOnboardingStoryRecommendations();
  // Until data arrives the list is empty, so the carousel gets no cards and no dots are drawn.
  const stories = data?.stories ?? [];
  const [index, setIndex] = useState(0);
  const ensureImpression = useCardImpressions(stories, index);
  const { width } = useWindowFrame();
  const cardWidth = Math.min(width - HORIZONTAL_MARGIN, MAX_CARD_WIDTH);
  const navigation = useRootNavigation();
  usePreventBack();

  // Not awaited, and a rejection is dropped, so a failed welcome can't hold up leaving the screen.
  const welcome = () =>
    void showWelcomePebbits({ expiredAt, nickname, quantity: welcomePebbits }).catch(() => {});
  // Positions count from 0 in the code and from 1 in the event, matching the impression's event.
  // With no story at the position, the id and name are undefined and stay out of the payload.
  const logPress = (at: number, impId: string) =>
    OnboardingCharacterRecommendationAnalytics.logClickOnboardingCtaButton({
      impId,
      index: at + 1,
      characterId: stories[at]?._id,
      characterName: stories[at]?.name,
    });

  // Works with the position that renderItem gave the pressed card, not with the focused index.
  // ensureImpression comes first so that the impression is logged before its click, and the same
  // id travels on to the chat as funnelId. replace takes this screen off the stack, so going back
  // from the chat does not return here.
  function openChat(characterId: string, at: number) {
    const funnelId = ensureImpression(at);
    logPress(at, funnelId);
    bypassLeaveGuards(() =>
      navigation.replace("EpisodeChatScreen", {
        characterId,
        funnelId,
        isFromOnboardingRecommendation: true,
      }),
    );
    welcome();
  }

  // This button belongs to no card, so its click is reported for the focused one. With an empty
  // list it is still logged: at index 0 it carries a fresh id, position 1 and no character.
  function lookAround() {
    const impId = ensureImpression(index);
    welcome();
    bypassLeaveGuards(navigation.goBack);
    logPress(index, impId);
  }

  return (
    <ScreenLayout>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <VStack alignItems="center" gap={4} ph={20} mb={24}>
          <Typo size="sm" leading="paragraph" weight="medium" textAlign="center">
            <Typo size="sm" weight="medium" fontColor="violet">
              {nickname}
            </Typo>
            님을 위한 첫 이야기
          </Typo>
          <Typo size="xl" leading="paragraph" weight="bold" textAlign="center" accessibilityRole="header">
            {"올타임 레전드!\n타비오이 엄선한 대표작을 만나보세요"}
          </Typo>
        </VStack>
        <VStack style={styles.stage}>
          {isError && !data ? (
            <ListFailure
              title="작품을 불러오지 못했어요"
              isRetrying={isFetching}
              onRetry={() => void refetch()}
            />
          ) : (
            <CardCarousel
              data={stories}
              width={width}
              itemWidth={cardWidth}
              gap={GAP}
              onIndexChange={setIndex}
              renderItem={(story, at) => (
                <RecommendCharacterItem
                  width={cardWidth}
                  height={FOCUSED_ITEM_HEIGHT}
                  character={story}
                  onPressCta={() => openChat(story._id, at)}
                />
              )}
            />
          )}
        </VStack>
        <Ellipse length={stories.length} currentIndex={index} mt={16} color={{ default: "lineGray3" }} />
      </ScrollView>
      <BottomButton size="large" variant="secondary" label="직접 둘러볼래요!" onPress={lookAround} />
    </ScreenLayout>
  );
}
