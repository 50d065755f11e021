import { useGateAction } from "@/features/session/useGateAction";
import { type GuestVisit, logGateEvent } from "./logGateEvent";

type Options = { intendsChat?: boolean; skipToast?: boolean };
export type EnterRoom = (eventName: string, options?: Options) => void;

type Props = GuestVisit & {
  /** The starting set on show. */
  baseSetId?: string;
  /** What the guest has written so far: it goes with them. */
  text: string;
};

/** Leads a guest through signing in to the room that they see a preview of. */
export function useRoomGate({ baseSetId, text, ...visit }: Props): EnterRoom {
  const { runGate } = useGateAction();
  return (eventName, { intendsChat = true, skipToast } = {}) => {
    logGateEvent(eventName, visit);
    runGate({
      redirectUrl: {
        screen: "EpisodeChatScreen",
        params: { ...visit, ...(baseSetId && { baseSetId }) },
        ...(intendsChat && { intendsChat }),
        ...(text && { prefillText: text }),
      },
      skipToast,
    });
  };
}
