import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { WorkPageLoading } from "@/components/content/WorkPageLoading";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { getSplashUrl } from "@/features/arpg/pictures";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import { useGateAction } from "@/features/session/useGateAction";
import { preloadImage } from "@/platform/imageCache";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { GameDescription } from "./components/GameDescription";
import { GameDetail } from "./components/GameDetail";
import { GameImage } from "./components/GameImage";

const styles = StyleSheet.create({ content: { gap: 24, paddingBottom: 24 } });

export default function ARPGGameInfoScreen() {
  const { funnelId } = useRootRoute<"ARPGGameInfoScreen">().params ?? {};
  const navigation = useRootNavigation();
  const { isGuest, gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "ARPGGameInfoScreen", params: { funnelId } },
  });

  const gameList = useQuery(ARPGQueryKeys.getARPGGameList);
  const gameId = gameList.data?.games[0]?._id ?? "";
  const gameInfo = useQuery({ ...ARPGQueryKeys.getARPGGameInfo({ gameId }), enabled: gameId !== "" });
  const { data: cards } = useQuery({
    ...ARPGQueryKeys.getARPGCharacterCardList({ gameId }),
    enabled: gameId !== "" && !isGuest,
    select: ({ characterCards }) => characterCards,
  });
  const game = gameInfo.data;

  useEffect(() => void preloadImage(getSplashUrl()).catch(() => {}), []);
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
    if (cards?.length !== 0) return navigation.navigate("ARPGCharacterCardListScreen", { funnelId, gameId });
    useARPGCharacterBuilderStore.getState().reset();
    navigation.navigate("ARPGCharacterBuilderFirstScreen", { funnelId, gameId });
  });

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
