import { useGateAction } from "@/features/session/useGateAction";
import type { RedirectTarget } from "@/services/session/guestStores";

type Options = { intendsChat?: boolean; skipToast?: boolean };
export type EnterRoom = (eventName: string, options?: Options) => void;

type Room = Required<Pick<RedirectTarget, "screen" | "params">> & {
  /** What the guest has written so far: it goes with them. */
  text: string;
  logEvent: (eventName: string) => void;
};

/** Leads a guest through signing in to the room that they see a preview of. */
export function useRoomGate({ text, logEvent, ...room }: Room): EnterRoom {
  const { runGate } = useGateAction();
  return (eventName, { intendsChat = true, skipToast } = {}) => {
    logEvent(eventName);
    runGate({
      redirectUrl: { ...room, ...(intendsChat && { intendsChat }), ...(text && { prefillText: text }) },
      skipToast,
    });
  };
}
