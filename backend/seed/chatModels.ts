import type { ChatModel } from "@/features/chat/records";
import { PARTY_MESSAGE_PRICE } from "@/lib/prices";

type ModelRow = [
  id: string,
  name: string,
  description: string,
  cost: number,
  main: string,
  bubble: [light: string, dark: string],
  more?: Partial<ChatModel>,
];

const createChatModel = ([id, name, description, cost, main, [light, dark], more]: ModelRow): ChatModel => ({
  _id: id,
  name,
  description,
  pebbitModel: id,
  pebbitQuantity: cost,
  maxOutput: { defaultMaxOutput: 800, pebbitPer100Token: cost ? 3 : 0 },
  isBeta: false,
  isBlock: false,
  isCreatorRecommended: false,
  isDefault: false,
  deletedAt: null,
  assets: { icon: { default: `/cdn/models/${id}.webp`, round: `/cdn/models/${id}-round.webp` } },
  styleProperties: { mainColor: { light: main, dark: main }, bubbleColor: { light, dark } },
  ...more,
});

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

const partyModelsRows: ModelRow[] = [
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

const partyModels = partyModelsRows.map(createChatModel);

export const findPartyModel = (id: string) => partyModels.find(({ _id }) => _id === id);
export const defaultPartyModel = partyModels.find(({ isDefault }) => isDefault) as ChatModel;

const rows: ModelRow[] = [
  [
    "breeze",
    "산들",
    "가볍고 빠르게 이어지는 이야기",
    0,
    "#00B58B",
    ["#E9FBF7", "#102722"],
    { isDefault: true },
  ],
  [
    "river",
    "여울",
    "대사와 묘사의 균형이 좋아요",
    15,
    "#1A88FF",
    ["#E6F2FF", "#122C44"],
    { isCreatorRecommended: true },
  ],
  ["aurora", "오로라", "섬세한 감정선과 긴 호흡", 30, "#6669FF", ["#EDF1FF", "#1F2146"]],
  [
    "comet",
    "혜성",
    "가장 깊은 기억과 반전",
    45,
    "#FF4432",
    ["#FFEDEA", "#311816"],
    { isBeta: true, pebbitEvent: { discountedPebbitQuantity: 30 } },
  ],
  [
    "fossil",
    "새벽",
    "이제 쉬러 간 모델이에요",
    20,
    "#A3A3A3",
    ["#F5F5F5", "#27272A"],
    { deletedAt: "2026-12-01T00:00:00.000Z" },
  ],
];

export const chatModels = rows.map(createChatModel);

export const findChatModel = (id: string) => chatModels.find(({ _id }) => _id === id);
export const defaultChatModel = chatModels.find(({ isDefault }) => isDefault) as ChatModel;

export function getChatModels(serviceType?: string): ChatModel[] {
  if (serviceType === "character") return chatModels.filter(({ _id }) => ["breeze", "river"].includes(_id));
  return serviceType === "partyChat" ? partyModels : chatModels;
}
