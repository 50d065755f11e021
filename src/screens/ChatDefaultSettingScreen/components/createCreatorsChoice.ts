import type { ChatModel } from "@/features/chat/records";
import { CREATORS_CHAT_MODE_ICON_URL } from "@/services/links/images";

/** Heads the list of chat modes: it leaves the choice to each story's author. */
export function createCreatorsChoice(usual: ChatModel): Omit<ChatModel, "_id"> & { _id: null } {
  return {
    ...usual,
    _id: null,
    name: "제작자 권장",
    description: "작품마다 제작자가 고른 대화 모드로 시작해요",
    pebbitModel: "recommended",
    pebbitQuantity: 0,
    pebbitEvent: undefined,
    isBeta: false,
    isBlock: false,
    isCreatorRecommended: false,
    isDefault: false,
    deletedAt: null,
    assets: { icon: { default: CREATORS_CHAT_MODE_ICON_URL, round: CREATORS_CHAT_MODE_ICON_URL } },
  };
}
