import type { ChatModel } from "@/features/chat/records";
import { createChatModel, type ModelRow } from "./createChatModel";
import { partyModels } from "./partyModels";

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

/** What one kind of chat offers; story chats have all of them. */
export function getChatModels(serviceType?: string): ChatModel[] {
  if (serviceType === "character") return chatModels.filter(({ _id }) => ["breeze", "river"].includes(_id));
  return serviceType === "partyChat" ? partyModels : chatModels;
}
