import type { ChatModel } from "@/features/chat/records";
import { PARTY_MESSAGE_PRICE } from "@/lib/prices";
import { createChatModel, type ModelRow } from "./createChatModel";

const colour = (light: string, dark = light) => ({ light, dark });

const createLook = (start: string, end: string, [light, dark]: ModelRow[5]): Partial<ChatModel> => ({
  styleProperties: {
    mainColor: colour(end),
    bubbleColor: colour(light, dark),
    gradientStyle: { startColor: colour(start), endColor: colour(end) },
  },
});

const MEGATALK: ModelRow[5] = ["#FFF0EC", "#331B1C"];
const MAXTALK: ModelRow[5] = ["#EEF1FF", "#1F2247"];

const rows: ModelRow[] = [
  [
    "megatalk",
    "메가톡 2.0",
    "여럿이 떠들어도 모두의 말을 받아 줘요",
    PARTY_MESSAGE_PRICE,
    "#FF2E63",
    MEGATALK,
    { isDefault: true, ...createLook("#FF8A3A", "#FF2E63", MEGATALK) },
  ],
  [
    "maxtalk",
    "맥스톡 1.0",
    "한 장면을 길고 깊게 그려요",
    PARTY_MESSAGE_PRICE,
    "#7A3AF0",
    MAXTALK,
    createLook("#5AA0FF", "#7A3AF0", MAXTALK),
  ],
  [
    "minitalk",
    "미니톡 1.0",
    "이제 쉬러 간 모드예요",
    PARTY_MESSAGE_PRICE,
    "#A3A3A3",
    ["#F5F5F5", "#27272A"],
    { deletedAt: "2026-12-01T00:00:00.000Z" },
  ],
];

/** The modes of parties: in each a message has the same price. */
export const partyModels = rows.map(createChatModel);

export const findPartyModel = (id: string) => partyModels.find(({ _id }) => _id === id);
export const defaultPartyModel = partyModels.find(({ isDefault }) => isDefault) as ChatModel;
