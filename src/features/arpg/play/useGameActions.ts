import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { SHORT_OF_PEBBITS } from "@/features/wallet/isShortOfPebbits";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { NO_LINE } from "@/lib/NO_LINE";
import { Analytics } from "@/services/analytics/Analytics";
import type { ARPGSocketAck } from "./records";
import type { SocketConnection } from "./useSocketConnection";

const GIVING_UP = "/gg";

type Options = {
  connection: Pick<SocketConnection, "isConnected" | "request" | "renew">;
  setCanAction: (canAction: boolean) => void;
  /** Asks the server how the game stands: after a refusal only it knows what is possible. */
  enterAgain: () => Promise<unknown>;
  onErrorNeedRefetch?: () => void;
  funnelId?: string;
};

/** What a player can do. Each tells whether the server took it; while one is on its way, others are ignored. */
export function useGameActions({
  connection,
  setCanAction,
  enterAgain,
  onErrorNeedRefetch,
  funnelId,
}: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const isAsking = useRef(false);

  function explain({ statusCode, message }: NonNullable<ARPGSocketAck["error"]>) {
    if (statusCode === SHORT_OF_PEBBITS) return explainShortBalance();
    if (statusCode === 400 || statusCode === 500) return onErrorNeedRefetch?.();
    // The character may have been let go on another device.
    if (statusCode === 404) onErrorNeedRefetch?.();
    if (statusCode === 401) void connection.renew().catch(() => {});
    if (statusCode !== undefined && message) toast({ title: message });
  }

  async function act(name: string, fields: object = {}, isSilent = false): Promise<boolean> {
    if (isAsking.current || !connection.isConnected()) return false;
    isAsking.current = true;
    setCanAction(false);
    const ack = await connection.request(name, fields);
    isAsking.current = false;
    void refreshBalances(queryClient);
    if (ack?.result === "success") {
      const isPaidTurn = ["watch", "intervene", "changeJudgeResult"].includes(name);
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
    if (!isSilent) explain(ack?.error ?? { statusCode: 0, message: NO_LINE });
    await enterAgain();
    return false;
  }

  return {
    startWatching: () => act("watch"),
    startIntervening: (text: string, turnId?: string) =>
      act("intervene", {
        interventionContent: text.trim() ? text : undefined,
        turnId: text === GIVING_UP ? turnId : undefined,
      }),
    startChangeJudgeResult: (historyId: string) =>
      act("changeJudgeResult", { changeJudgeResultHistoryId: historyId }),
    startRespawn: (turnId: string) => act("respawn", { turnId }),
    /** The server refuses one that nobody chose while there is time left. */
    startReturnByDeath: (turnId: string, isAutomatic = false) =>
      act("returnByDeath", { turnId, isAutomatic }, isAutomatic),
  };
}
