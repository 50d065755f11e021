/*
 * Sends the player's actions over the socket and deals with their outcome. All of them go through
 * one function, which refuses to start while another request is pending or the socket is down,
 * blocks further input, sends the request and refreshes the balances. A success may be logged as a
 * paid generation; anything else is handled by its status code and followed by a new enter.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { Analytics } from "@/services/analytics/Analytics";
import type { ARPGSocketAck } from "./records";
import type { SocketConnection } from "./useSocketConnection";

const SURRENDER_COMMAND = "/gg";

type Options = {
  connection: Pick<SocketConnection, "isConnected" | "request" | "reconnectWithFreshToken">;
  setCanAction: (canAction: boolean) => void;
  /** Enters the game again to get its current state after an error. */
  reenter: () => Promise<unknown>;
  onErrorNeedRefetch?: () => void;
  funnelId?: string;
};

/** Actions of the player. Each resolves to whether it succeeded. Only one runs at a time. */
export function useGameActions({ connection, setCanAction, reenter, onErrorNeedRefetch, funnelId }: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  // Held in a ref because it must block a second call before React renders again.
  const isPending = useRef(false);

  function handleError({ statusCode, message }: NonNullable<ARPGSocketAck["error"]>) {
    // The caller reloads the game in these cases, so no message is shown.
    if (statusCode === 400 || statusCode === 500) return onErrorNeedRefetch?.();
    if (statusCode === 401) void connection.reconnectWithFreshToken().catch(() => {});
    if (statusCode !== undefined && message) toast({ title: message });
  }

  async function act(name: string, fields: object = {}): Promise<boolean> {
    // A refused action resolves to false without a request, a toast or a change of canAction.
    if (isPending.current || !connection.isConnected()) return false;
    isPending.current = true;
    // Stays off after a success; switching it on again is left to the owner of the setter.
    setCanAction(false);
    const ack = await connection.request(name, fields);
    isPending.current = false;
    void refreshBalances(queryClient);
    if (ack?.result === "success") {
      const isPaidTurn = ["watch", "intervene", "changeJudgeResult"].includes(name);
      // "changeJudgeResult" counts as paid too and is logged with the cost of an intervention.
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
    // Also reached when no acknowledgement came, as the input blocked above needs a fresh state.
    await reenter();
    return false;
  }

  return {
    startWatching: () => act("watch"),
    // The turn id is sent only for the exact text "/gg"; whitespace alone becomes undefined
    // content.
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
