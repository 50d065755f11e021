import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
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
  const isAsking = useRef(false);

  function explain({ statusCode, message }: NonNullable<ARPGSocketAck["error"]>) {
    if (statusCode === 400 || statusCode === 500) return onErrorNeedRefetch?.();
    if (statusCode === 401) void connection.renew().catch(() => {});
    if (statusCode !== undefined && message) toast({ title: message });
  }

  async function act(name: string, fields: object = {}): Promise<boolean> {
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
    if (ack?.error) explain(ack.error);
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
    startReturnByDeath: (turnId: string) => act("returnByDeath", { turnId }),
  };
}
