/*
 * Connects a card's game to its socket and offers the player's actions on top of that connection.
 * Incoming events first adjust whether the player may act and are then passed to the caller; the
 * end of a turn enters the game again to get the state afresh. After each enter it also looks for
 * an unfinished turn and, once, for a death whose time has run out. Actions switch canAction off
 * before they send, and leave it to later events or another enter to switch it on.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { getARPGGameHistories } from "@/features/arpg/api";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import type {
  ARPGEventType,
  ARPGSocketAck,
  ARPGStreamEvent,
  UnfinishedTurnInfo,
} from "@/features/arpg/records/history";
import { refreshBalances } from "@/features/wallet/balance";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS, ARPG_PEBBIT_COST } from "@/lib/arpg";
import { Analytics } from "@/services/analytics/Analytics";
import { arpgLog } from "./arpgLog";
import { type SocketConnection, useSocketConnection } from "./useSocketConnection";

const SURRENDER_COMMAND = "/gg";

type GameActionsOptions = {
  connection: Pick<SocketConnection, "isConnected" | "request" | "reconnectWithFreshToken">;
  setCanAction: (canAction: boolean) => void;
  /** Enters the game again to get its current state after an error. */
  reenter: () => Promise<unknown>;
  onErrorNeedRefetch?: () => void;
  funnelId?: string;
};

/** Actions of the player. Each resolves to whether it succeeded. Only one runs at a time. */
function useGameActions({
  connection,
  setCanAction,
  reenter,
  onErrorNeedRefetch,
  funnelId,
}: GameActionsOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  // A ref changes at once, so a second tap in the same render is refused; state would still show
  // the old value.
  const isPending = useRef(false);

  function handleError({ statusCode, message }: NonNullable<ARPGSocketAck["error"]>) {
    // These two codes hand over to the caller's reload and show no toast.
    if (statusCode === 400 || statusCode === 500) return onErrorNeedRefetch?.();
    // A failed reconnect is ignored here; the toast below still appears if the error has a
    // message.
    if (statusCode === 401) void connection.reconnectWithFreshToken().catch(() => {});
    if (statusCode !== undefined && message) toast({ title: message });
  }

  async function act(name: string, fields: object = {}): Promise<boolean> {
    if (isPending.current || !connection.isConnected()) return false;
    isPending.current = true;
    // Not undone on success: the player stays blocked until an event or an acknowledged enter
    // allows acting again.
    setCanAction(false);
    const ack = await connection.request(name, fields);
    isPending.current = false;
    void refreshBalances(queryClient);
    if (ack?.result === "success") {
      const isPaidTurn = ["watch", "intervene", "changeJudgeResult"].includes(name);
      // A failed intervention judgement is acknowledged as a success but not logged as a
      // generation.
      if (isPaidTurn && !ack.data?.isJudgeInterveneFail)
        Analytics.logEvent("generate_done", {
          feature_menu: name === "watch" ? "ARPG_observe" : "ARPG_intervene",
          feature_name: "",
          funnel_id: funnelId,
          service_detail: "ARPG",
          total_pebbit_count: name === "watch" ? ARPG_PEBBIT_COST.WATCH : ARPG_PEBBIT_COST.INTERVENE,
        });
      return true;
    }
    if (ack?.error) handleError(ack.error);
    // Runs for a missing acknowledgement too, since canAction was switched off above and needs the
    // game's current state.
    await reenter();
    return false;
  }

  return {
    startWatching: () => act("watch"),
    // Blank text is sent as undefined. The turn id goes along only when the text is exactly the
    // command: "/gg" includes it, "/gg " with a trailing space does not.
    startIntervening: (text: string, turnId?: string) =>
      act("intervene", {
        interventionContent: text.trim() ? text : undefined,
        turnId: text === SURRENDER_COMMAND ? turnId : undefined,
      }),
    startChangeJudgeResult: (historyId: string) =>
      act("changeJudgeResult", { changeJudgeResultHistoryId: historyId }),
    startRespawn: (turnId: string) => act("respawn", { turnId }),
    startReturnByDeath: (turnId: string) => act("returnByDeath", { turnId }),
  };
}

type Options = ARPGPlayedCardParams & {
  funnelId?: string;
  /** Called when the game has to be reloaded after an error. */
  onErrorNeedRefetch?: () => void;
  onMessage: (event: ARPGStreamEvent) => void;
  /** Called after each successful "enter"; earlier events have to be fetched from the log. */
  onEntered?: (isReconnect: boolean) => void;
};

const REVIVING_TYPES = ["respawn", "returnByDeathUpdate"];

/** Socket connection of a card's game with the player's actions. */
export function useARPGSocket({ characterCardId, gameId, funnelId, onErrorNeedRefetch, ...on }: Options) {
  const [canAction, setCanAction] = useState(true);
  const [unfinishedTurnInfo, setUnfinishedTurnInfo] = useState<UnfinishedTurnInfo>();
  // Kept across reconnects, so the expiry check is not repeated with each enter.
  const hasCheckedDeath = useRef(false);
  // A missing flag counts as false, so an acknowledgement without data allows acting.
  const updateCanAction = ({ data }: ARPGSocketAck) => setCanAction(!data?.isGameOver && !data?.isPlaying);

  const connection = useSocketConnection({
    characterCardId,
    gameId,
    onEvent(name: ARPGEventType, event: ARPGStreamEvent) {
      const type = event.data?.content?.type;
      // A new turn makes any unfinished one outdated, so its info is cleared along with the
      // permission to act.
      if (name === "startTurn") {
        setCanAction(false);
        setUnfinishedTurnInfo(undefined);
      }
      // Runs as soon as the event arrives, without waiting for the caller to show it.
      if (type && REVIVING_TYPES.includes(type)) setCanAction(true);
      on.onMessage(event);
      if (name === "endTurn") void reenter();
    },
    onEntered(ack, isReconnect) {
      updateCanAction(ack);
      on.onEntered?.(isReconnect);
      // Neither request is awaited, so the enter handler returns without waiting for them.
      void returnExpiredDeath();
      void findUnfinishedTurn();
    },
  });

  async function reenter() {
    const ack = await connection.request("enter");
    // Without an acknowledgement the previous value of canAction stays.
    if (ack) updateCanAction(ack);
  }

  async function findUnfinishedTurn() {
    const ack = await connection.request("turn");
    // A successful answer without a turn type means there is nothing to resume, and clears the
    // stored info like a failed request does.
    const isFound = ack?.result === "success" && Boolean(ack.data?.turn?.turnType);
    if (isFound) arpgLog.info("미완료 턴 감지:", { turn: ack.data?.turn });
    setUnfinishedTurnInfo(isFound ? ack.data : undefined);
  }

  /** Returns a character by death if the time to respawn has expired while the game was closed. */
  async function returnExpiredDeath() {
    if (hasCheckedDeath.current) return;
    // Set before the first await; otherwise a reconnect during the fetch would start a second
    // check.
    hasCheckedDeath.current = true;
    try {
      const { gameHistories } = await getARPGGameHistories({ characterCardId, gameId, limit: 1 });
      const { content, updatedAt, turnId } = gameHistories[0] ?? {};
      // The newest entry has to be a failed death judgement; any later entry means the game has
      // moved on.
      if (content?.type !== "judgeDeathResult" || content.result !== "fail" || !updatedAt) return;
      // Whole seconds, rounded down: 90,500 ms counts as 90. An elapsed time equal to the limit is
      // not yet expired.
      const elapsedSeconds = Math.floor((Date.now() - Date.parse(updatedAt)) / 1000);
      if (elapsedSeconds <= ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS) return;
      arpgLog.info("사망 시간 초과 감지, 자동 회귀 실행", { elapsedSeconds, turnId });
      const ack = await connection.request("returnByDeath", { turnId });
      arpgLog.info(ack?.result === "success" ? "자동 회귀 성공" : "자동 회귀 시도 응답:", ack?.error);
    } catch (error) {
      arpgLog.error("자동 회귀 체크 중 오류:", { error });
    }
  }

  const actions = useGameActions({
    connection,
    setCanAction,
    reenter,
    onErrorNeedRefetch,
    funnelId,
  });

  // Acting needs both the game's permission and a live connection, so a drop disables it without
  // touching the stored flag.
  return {
    canAction: canAction && connection.status === "connected",
    hasUnfinishedTurn: unfinishedTurnInfo !== undefined,
    unfinishedTurnInfo,
    isLost: connection.isLost,
    reconnect: connection.reconnect,
    ...actions,
  };
}
