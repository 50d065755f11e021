import type { ChatModel } from "@/features/chat/records";

export type ModelRow = [
  id: string,
  name: string,
  description: string,
  cost: number,
  main: string,
  bubble: [light: string, dark: string],
  more?: Partial<ChatModel>,
];

export const createChatModel = ([
  id,
  name,
  description,
  cost,
  main,
  [light, dark],
  more,
]: ModelRow): ChatModel => ({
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
