/*
 * Presents the first game of the game list and lets the user start playing. The queries form a
 * chain: the list gives the game's id, and the id enables the queries for the game's details and,
 * for signed-in users, for their cards. The page appears as soon as the details are there; until
 * then it shows a loader, or a retry view if one of the first two queries failed. The play button
 * uses the cards to choose between the card list and the character builder.
 */
import { useQuery } from "@tanstack/react-query";
import BadgeCheck from "lucide-react-native/icons/badge-check";
import Dices from "lucide-react-native/icons/dices";
import Sparkles from "lucide-react-native/icons/sparkles";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH, SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { WorkPageLoading } from "@/components/content/WorkPage";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { getSplashUrl } from "@/features/arpg/pictures";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGGameInfo } from "@/features/arpg/records/game";
import { useGateAction } from "@/features/session/useGateAction";
import { preloadImage } from "@/platform/imageCache";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const WIDE_HEIGHT = 300;
const TABLET_SQUARE_SIZE = 375;

const gameImageStyles = StyleSheet.create({
  box: { alignSelf: "center" },
  shade: { position: "absolute", top: "50%", left: 0, right: 0, bottom: 0 },
});

/**
 * Picks the picture and its box by the frame's width. Up to the mobile limit, the square picture
 * fills the width, so a phone frame 390 wide gives 390 by 390. Above it, a wide picture fills the
 * width at a height of 300, and a game without one gets a centred square of 375.
 */
function GameImage({ game: { profileImage } }: { game: ARPGGameInfo }) {
  const window = useWindowFrame();
  const isTablet = window.width > MAX_MOBILE_SCREEN_WIDTH;
  const isWide = isTablet && Boolean(profileImage.wide);
  const width = isTablet && !isWide ? TABLET_SQUARE_SIZE : window.width;
  // In both square cases the height follows the width, so the picture keeps its proportions.
  const height = isWide ? WIDE_HEIGHT : width;
  return (
    <View style={[gameImageStyles.box, { width, height }]}>
      <Image uri={isWide ? profileImage.wide : profileImage.square} width={width} height={height} />
      <LinearGradient colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.9)"]} style={gameImageStyles.shade} />
    </View>
  );
}

/**
 * The tiles of a row share its width equally through flex, so two tiles fill it as well as three.
 * Text that is too long is cut to one line to keep them the same height.
 */
const Tile = ({ icon, text }: { icon: IconComponent; text: string }) => (
  <VStack flex={1} alignItems="center" gap={8} pv={14} ph={8} borderRadius={12} bgColor="secondary">
    <ThemedIcon icon={icon} size={24} color="lineGray1" />
    <Typo size="sm" leading="none" weight="medium" numberOfLines={1}>
      {text}
    </Typo>
  </VStack>
);

/**
 * The official tile and the tag row appear only when the game has them. Each tag is its own React
 * key, so a game's tags must be distinct.
 */
const GameDetail = ({ game }: { game: ARPGGameInfo }) => (
  <VStack gap={20} ph={SCREEN_PADDING_HORIZONTAL}>
    <HStack gap={10}>
      {game.isOfficial && <Tile icon={BadgeCheck} text="공식" />}
      <Tile icon={Sparkles} text={game.genre} />
      <Tile icon={Dices} text={game.type} />
    </HStack>
    {game.tags && (
      <HStack gap={6} flexWrap="wrap">
        {game.tags.map((tag) => (
          <HStack key={tag} ph={10} pv={6} borderRadius={999} borderColor="border">
            <Typo size="xs" leading="none" weight="medium" fontColor="lineGray1">
              {tag}
            </Typo>
          </HStack>
        ))}
      </HStack>
    )}
    <Divider />
    <Typo leading="paragraph">{game.story}</Typo>
  </VStack>
);

const GameDescription = ({ game }: { game: ARPGGameInfo }) => (
  <VStack gap={12} ph={SCREEN_PADDING_HORIZONTAL}>
    <Typo size="sm" weight="semibold" role="heading">
      게임 설명
    </Typo>
    <VStack p={16} borderRadius={12} borderColor="border">
      <Typo size="sm" leading="paragraph" fontColor="lineGray1">
        {game.description}
      </Typo>
    </VStack>
  </VStack>
);

const styles = StyleSheet.create({ content: { gap: 24, paddingBottom: 24 } });

export default function ARPGGameInfoScreen() {
  const { funnelId } = useRootRoute<"ARPGGameInfoScreen">().params ?? {};
  const navigation = useRootNavigation();
  const { isGuest, gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "ARPGGameInfoScreen", params: { funnelId } },
  });

  const gameList = useQuery(ARPGQueryKeys.getARPGGameList);
  const gameId = gameList.data?.games[0]?._id ?? "";
  // Waits for the list to give an id. Until then the query is disabled, which counts neither as an
  // error nor as data, so the loader stays.
  const gameInfo = useQuery({ ...ARPGQueryKeys.getARPGGameInfo({ gameId }), enabled: gameId !== "" });
  // Guests have no request made for them, which leaves cards undefined. The page doesn't wait for
  // this query, nor does it show its failure; only the play button reads the result.
  const { data: cards } = useQuery({
    ...ARPGQueryKeys.getARPGCharacterCardList({ gameId }),
    enabled: gameId !== "" && !isGuest,
    select: ({ characterCards }) => characterCards,
  });
  const game = gameInfo.data;

  // Fetches the splash picture ahead of its use. A failure is swallowed because nothing here
  // depends on it, and void keeps the promise from being returned to React as a cleanup function.
  useEffect(() => void preloadImage(getSplashUrl()).catch(() => {}), []);
  // Logs one view on mount and another if the funnel id changes while the screen stays open.
  useEffect(() => {
    Analytics.logEvent("view_ARPG_detail_page", {
      funnel_id: funnelId,
      service_detail: "ARPG",
      feature_name: "",
    });
  }, [funnelId]);

  const play = gateAction(() => {
    Analytics.logEvent("click_ARPG_play_btn", {
      funnel_id: funnelId,
      service_detail: "ARPG",
      feature_name: "",
    });
    // Only a loaded, empty list leads to the builder. If cards is undefined, because the query is
    // disabled, still running or has failed, the length is undefined too and the card list opens,
    // so nobody is sent to make a new character on a mere guess.
    if (cards?.length !== 0) return navigation.navigate("ARPGCharacterCardListScreen", { funnelId, gameId });
    // Must come before the navigation, so that the builder's first screen opens on a cleared
    // store.
    useARPGCharacterBuilderStore.getState().reset();
    navigation.navigate("ARPGCharacterBuilderFirstScreen", { funnelId, gameId });
  });

  // The list comes first because the details depend on it: retrying it yields the id that enables
  // the second query. A failed refetch doesn't count while older data is there.
  const failed = [gameList, gameInfo].find(({ isError, data }) => isError && !data);
  return (
    <ScreenLayout>
      <TopNavigation back title="게임 정보" />
      {game ? (
        <>
          <ScrollView
            bounces={false}
            overScrollMode="never"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <GameImage game={game} />
            <GameDetail game={game} />
            <GameDescription game={game} />
          </ScrollView>
          <VStack ph={SCREEN_PADDING_HORIZONTAL} pv={12}>
            <Button fullWidth variant="brand" label="플레이" onPress={play} />
          </VStack>
        </>
      ) : failed ? (
        <ListFailure title="게임 정보를 불러오지 못했어요" onRetry={() => void failed.refetch()} />
      ) : (
        <WorkPageLoading />
      )}
    </ScreenLayout>
  );
}
