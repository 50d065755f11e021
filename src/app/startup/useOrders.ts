import { focusManager, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { ORDER_TEXTS } from "@/lib/ORDER_TEXTS";
import { isApiError } from "@/services/http/errors";
import { type OrderNews, resumeOrders } from "@/services/http/placeOrder";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const PURCHASE = {
  late: `앞선 ${ORDER_TEXTS.late}\n다시 눌러도 한 번만 결제돼요.`,
  done: "앞서 요청한 주문이 완료되었어요.",
  refused: "앞서 요청한 주문이 처리되지 않았어요.",
  unknown: "앞서 요청한 주문의 결과를 확인하지 못했어요.",
};

/** Asks at each start what became of open orders, and says what nobody else is there to say. */
export function useOrders() {
  const userId = useCurrentUserStore(({ currentUser }) => currentUser?.id);
  const queryClient = useQueryClient();
  const toast = useToast();
  const tell = useEffectEvent(({ state, error }: OrderNews) => {
    void refreshBalances(queryClient);
    // What was ordered may be there by now.
    focusManager.onFocus();
    toast({ title: PURCHASE[state], description: (isApiError(error) && error.userMessage) || undefined });
  });
  useEffect(() => {
    if (userId) resumeOrders((news) => tell(news));
  }, [userId]);
}
