import type { Story } from "@/features/content/records";
import { ENV } from "@/platform/env";
import { Analytics, deriveCharacterType, type EventProperties } from "@/services/analytics/Analytics";
import { ApiInstance } from "@/services/http/ApiInstance";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const isProduction = ENV.SLUG.split("-")[1] === "prod";

/** Sends an event to the app's own event service. Only in production. */
function sendEvent(body: { event: string; properties: EventProperties }) {
  if (isProduction) ApiInstance.Event.post("/characters", body).catch(() => {});
}

/** List and position of a card, for analytics events. */
export type CardContext = {
  /** Starts at 0. */
  index: number;
  /** Impression id, if the card has been seen. */
  impId?: string;
  setType?: string;
  setName?: string;
  setTag?: string | string[];
  currentFilter?: string[];
  setRank?: number;
  recoId?: string;
  modelName?: string;
};

export const getIsOwner = ({ creator }: Pick<Story, "creator">) =>
  creator.zorliUid === useCurrentUserStore.getState().currentUser?.zorliUid;

export const joinCategories = ({ categories }: Pick<Story, "categories">) =>
  categories.map(({ name }) => name ?? "").join(",");

export const getCardProperties = (story: Story, context: CardContext) => ({
  character_category: joinCategories(story),
  character_genre: story.genre?.name,
  character_id: story._id,
  character_name: story.name || "",
  character_target: story.target?.name,
  character_type: deriveCharacterType(story),
  current_filter: context.currentFilter?.join(", "),
  is_adult: story.isAdult ?? false,
  is_for_funnel: true,
  is_owner: getIsOwner(story),
  prompt_category: story.promptTemplate?.name ?? "",
  rank: context.index + 1,
  ...(context.recoId && { reco_id: context.recoId }),
  ...(context.modelName && { model_name: context.modelName }),
  set_name: context.setName,
  set_rank: context.setRank ?? 1,
  set_tag: context.setTag,
  set_type: context.setType,
  situation_images: story.imageCount ?? 0,
  title: context.setName,
});

/** Sent to the analytics tools and to our own event service. */
export function logCard(event: string, properties: EventProperties) {
  Analytics.logEvent(event, properties);
  sendEvent({ event, properties });
}
