import { useRef, useState } from "react";
import { getARPGGameHistories } from "@/features/arpg/api/getARPGGameHistories";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import type { ARPGEventType, ARPGStreamEvent } from "@/features/arpg/records/history";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS } from "@/lib/arpg/constants";
import { arpgLog } from "./arpgLog";
import type { ARPGSocketAck, UnfinishedTurnInfo } from "./records";
import { useGameActions } from "./useGameActions";
import { useSocketConnection } from "./useSocketConnection";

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
  const hasCheckedDeath = useRef(false);
  const updateCanAction = ({ data }: ARPGSocketAck) => setCanAction(!data?.isGameOver && !data?.isPlaying);

  const connection = useSocketConnection({
    characterCardId,
    gameId,
    onEvent(name: ARPGEventType, event: ARPGStreamEvent) {
      const type = event.data?.content?.type;
      if (name === "startTurn") {
        setCanAction(false);
        setUnfinishedTurnInfo(undefined);
      }
      if (type && REVIVING_TYPES.includes(type)) setCanAction(true);
      on.onMessage(event);
      if (name === "endTurn") void reenter();
    },
    onEntered(ack, isReconnect) {
      updateCanAction(ack);
      on.onEntered?.(isReconnect);
      void returnExpiredDeath();
      void findUnfinishedTurn();
    },
  });

  async function reenter() {
    const ack = await connection.request("enter");
    if (ack) updateCanAction(ack);
  }

  async function findUnfinishedTurn() {
    const ack = await connection.request("turn");
    const isFound = ack?.result === "success" && Boolean(ack.data?.turn?.turnType);
    if (isFound) arpgLog.info("미완료 턴 감지:", { turn: ack.data?.turn });
    setUnfinishedTurnInfo(isFound ? ack.data : undefined);
  }

  /** Returns a character by death if the time to respawn has expired while the game was closed. */
  async function returnExpiredDeath() {
    if (hasCheckedDeath.current) return;
    hasCheckedDeath.current = true;
    try {
      const { gameHistories } = await getARPGGameHistories({ characterCardId, gameId, limit: 1 });
      const { content, updatedAt, turnId } = gameHistories[0] ?? {};
      if (content?.type !== "judgeDeathResult" || content.result !== "fail" || !updatedAt) return;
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

  return {
    canAction: canAction && connection.status === "connected",
    hasUnfinishedTurn: unfinishedTurnInfo !== undefined,
    unfinishedTurnInfo,
    isLost: connection.isLost,
    reconnect: connection.reconnect,
    ...actions,
  };
}
