import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/useImpressionTracker";

type Options<Room> = {
  /** The room's share of the events' properties. */
  describe: (room: Room) => Record<string, unknown>;
  /** What a press adds to them. */
  describePress?: (room: Room) => Record<string, unknown>;
  open: (room: Room, impId: string) => void;
};

/** The handlers of a list's rows: what was seen and what was pressed share an impression. */
export function useRoomPress<Room extends { _id: string }>({ describe, describePress, open }: Options<Room>) {
  const { addImpression, getImpId } = useImpressionTracker();

  function onItemImpression(
    { impId, index, item }: { impId: string; index: number; item: Room },
    more?: Record<string, unknown>,
  ) {
    Analytics.logEvent("imp_recent_chat_unit", {
      ...describe(item),
      ...more,
      imp_id: impId,
      index,
      is_for_funnel: true,
      service_detail: "chat",
    });
    addImpression(item._id, impId);
  }

  function onPressChat(item: Room, index: number) {
    const seen = getImpId(item._id);
    const impId = seen ?? uuid();
    const more = describePress?.(item);
    if (!seen) onItemImpression({ impId, index, item }, more);
    Analytics.logEvent("click_recent_chat_unit", {
      ...describe(item),
      ...more,
      imp_id: impId,
      index,
      is_for_funnel: true,
      service_detail: "chat",
    });
    open(item, impId);
  }

  return { onItemImpression, onPressChat };
}
