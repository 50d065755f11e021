/*
 * Runs the game screen: it creates one event stream per mount, feeds it from the socket and
 * renders the log, inputs and overlays around it. Socket messages are pushed into the stream, the
 * data connector and the animation overlay are given that same stream, and its state tells the
 * screen whether it is busy and which result is live. Queried data supplies the log, card and
 * status. Playing a turn needs both the socket's permission and an idle stream. The stream is
 * paused while the screen is hidden and while data reloads after entering.
 */
import { useEffect, useState } from "react";
import { AppState, View } from "react-native";
import { ARPGLoading } from "@/components/arpg/ARPGLoading";
import { LostConnectionView } from "@/components/chat/input/BlockedInputView";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { createGameStream, type GameStream } from "@/features/arpg/play/gameStream";
import { ARPGStreamDataConnector } from "@/features/arpg/play/streamEvents";
import { useARPGSocket } from "@/features/arpg/play/useARPGSocket";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ARPGAnimationOverlay } from "./ARPGAnimationOverlay";
import { ARPGFloatingButtons } from "./ARPGFloatingButtons";
import { ARPGInterveneInput } from "./intervention/ARPGInterveneInput";
import { ARPGSubmitButtonGroup } from "./intervention/ARPGSubmitButtonGroup";
import { useContentsWarningBottomSheet } from "./intervention/guideSheets";
import { useARPGIntervene } from "./intervention/useARPGIntervene";
import { ARPGContentList } from "./log/ARPGContentList";
import { ARPGCharacterStatus } from "./status/ARPGCharacterStatus";
import { useARPGGameData } from "./useARPGGameData";

/** Pauses the game's events while the screen or the app is in the background. */
function usePauseInBackground(stream: GameStream) {
  // Two separate signals are needed: another screen can cover this one while the app stays in
  // front, and the app can go to the background while this screen keeps focus.
  const isFocused = useIsScreenFocused();
  const [isActive, setIsActive] = useState(() => AppState.currentState !== "background");
  useEffect(() => {
    // Compares with "background" alone, so the short "inactive" state, such as an iOS system
    // overlay, doesn't pause the game.
    const subscription = AppState.addEventListener("change", (state) => setIsActive(state !== "background"));
    return () => subscription.remove();
  }, []);

  const isVisible = isFocused && isActive;
  useEffect(() => {
    // While visible there is nothing to hold back. On becoming hidden, the stream gets a promise
    // that stays pending until the cleanup below resolves it.
    if (isVisible) return;
    let resume = () => {};
    stream.pauseUntil(
      new Promise<void>((resolve) => {
        // A promise executor runs synchronously, so resume already holds the real resolver by the
        // time the cleanup can run.
        resume = resolve;
      }),
    );
    // Runs when visibility returns, the stream changes or the component unmounts. Without it the
    // promise would stay pending for good.
    return () => resume();
  }, [stream, isVisible]);
}

type Props = { cardId: string; gameId: string; funnelId?: string };

export function ARPGGame(props: Props) {
  // The factory itself is passed, not its result, so React calls it for the initial state and
  // later renders keep the same stream.
  const [stream] = useState(createGameStream);
  // The doubled arrow makes this a pure cleanup: nothing happens on mount, and the stream is
  // cleared on unmount.
  useEffect(() => () => stream.clear(), [stream]);
  usePauseInBackground(stream);
  return (
    <>
      <ARPGStreamDataConnector gameId={props.gameId} characterCardId={props.cardId} stream={stream} />
      <Game {...props} stream={stream} />
    </>
  );
}

function Game({ cardId, gameId, funnelId, stream }: Props & { stream: GameStream }) {
  const navigation = useRootNavigation();
  const isBusy = stream.useStreamState((state) => state.isBusy);
  const liveResultId = stream.useStreamState((state) => state.liveResultId);
  const data = useARPGGameData({ gameId, cardId });
  const { log, card, status } = data;
  // An empty characterCardId replaces the real one when the data is reported missing. On entering,
  // the stream is paused on a reload, so messages pushed meanwhile wait for it: a reconnect uses
  // the full reload, while a first entry reloads the log alone.
  const game = useARPGSocket({
    characterCardId: data.isMissing ? "" : cardId,
    gameId,
    funnelId,
    onMessage: stream.push,
    // The catch keeps a failed background refetch from surfacing as an unhandled rejection.
    onErrorNeedRefetch: () => void data.reload().catch(() => {}),
    onEntered: (isReconnect) => stream.pauseUntil(isReconnect ? data.reload() : data.reloadLog()),
  });
  const intervention = useARPGIntervene({ gameId });
  const { input, isInterveneInputShown } = intervention;
  const { ContentsWarningBottomSheetComponent } = useContentsWarningBottomSheet({
    isLoading: data.isLoading,
  });
  // One flag gates sending, watching and the retry button, so a new turn can't be started from
  // them while the stream still reports the previous one as busy.
  const canPlay = game.canAction && !isBusy;

  const { isMissing } = data;
  // Navigation is a side effect, so it waits for an effect. Using replace removes this screen from
  // the history, and going back can't return to the missing game.
  useEffect(() => {
    if (isMissing) navigation.replace("ARPGGameInfoScreen", { funnelId });
  }, [isMissing, navigation, funnelId]);

  // With no history, for example when this is the first screen, the info screen takes this one's
  // place.
  function leave() {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace("ARPGGameInfoScreen", { funnelId });
  }
  // The argument is a tab key, so the status bar wraps its call as openSheet() to keep a press
  // event out of it, whereas the log's update cards pass their argument straight through.
  const openSheet = (initialTabKey?: string) =>
    navigation.push("ARPGCharacterSheetScreen", { mode: "view", gameId, cardId, funnelId, initialTabKey });

  function intervene() {
    if (!canPlay) return;
    // The log is newest first, so index 0 gives the latest turn. An empty log gives undefined.
    const turnId = log.items[0]?.turnId;
    // The request is passed as a callback because send hides the input first and then needs the
    // boolean result to decide whether the text is cleared or shown again.
    void intervention.send(() => game.startIntervening(input, turnId));
  }

  // Checked before loading so that a failure shows the retry view. A missing game is left out
  // because the effect above is already navigating away from it. Both early returns must stay
  // below the hooks, whose order has to be the same on every render.
  if (data.hasFailed && !isMissing) {
    return (
      <ScreenLayout>
        <TopNavigation back onPressBack={leave} />
        <ListFailure title="게임을 불러오지 못했어요" onRetry={() => void data.reload()} />
      </ScreenLayout>
    );
  }
  if (data.isLoading) return <ARPGLoading />;

  return (
    <View style={layout.flex}>
      <KeyboardScreenLayout
        topInset={false}
        StickyBottomComponent={
          <>
            {game.isLost && <LostConnectionView onPressReconnect={game.reconnect} />}
            {isInterveneInputShown ? (
              <ARPGInterveneInput
                input={input}
                autoFocus={intervention.hasReadNotices}
                disabled={!canPlay}
                setInput={intervention.setInput}
                onPressBack={intervention.onPressBack}
                onPressSend={intervene}
              />
            ) : (
              <ARPGSubmitButtonGroup
                disabled={!canPlay}
                onPressIntervention={intervention.onPressIntervention}
                onPressWatch={() => void game.startWatching()}
              />
            )}
          </>
        }
      >
        <ARPGCharacterStatus
          characterName={card?.name}
          characterImage={card?.brood.profileImage}
          characterStatus={status}
          updated={Boolean(card?.updatedTypes?.length)}
          onPressStatus={() => openSheet()}
        />
        <View style={layout.flex}>
          <ARPGContentList
            contents={log.items}
            gameId={gameId}
            agreement={data.agreement}
            liveResultId={liveResultId}
            hasNextPage={log.hasNextPage}
            fetchNextPage={log.fetchNextPage}
            showRetryButton={canPlay}
            errorTurnInfo={data.errorTurnInfo}
            unfinishedTurnInfo={game.unfinishedTurnInfo}
            onPressContinueWatch={() => void game.startWatching()}
            onPressContinueIntervention={(text, turnId) => void game.startIntervening(text, turnId)}
            onPressCharacterUpdateCard={openSheet}
            onChangeResult={({ historyId }) => game.startChangeJudgeResult(historyId)}
            onExpire={() => {}}
            onRespawn={game.startRespawn}
            onReturnByDeath={game.startReturnByDeath}
          />
          <ARPGFloatingButtons
            hasRankingUpdate={data.rankingUpdatedTypes.length > 0}
            onPressBack={leave}
            onPressRanking={() =>
              navigation.push("ARPGRankingScreen", {
                gameId,
                myCharacterCardId: cardId,
                rankingUpdatedTypes: data.rankingUpdatedTypes,
              })
            }
          />
        </View>
      </KeyboardScreenLayout>
      <ARPGAnimationOverlay stream={stream} />
      {ContentsWarningBottomSheetComponent}
    </View>
  );
}
