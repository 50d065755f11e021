import type { ChatModelV2, MaxOutputSetting } from "@/features/chat/records";
import { OUTPUT_SCALE } from "@/lib/prices";
import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { defaultChatModel, findChatModel, getChatModels } from "../../seed/chatModels";
import { readDrawing } from "../pictures/drawings";

type Choice = { chatModelId: string; maxOutputSettings: MaxOutputSetting[] };

const AT_LENGTH: Choice = {
  chatModelId: "river",
  maxOutputSettings: [{ chatModelId: "river", maxOutputMultiplier: "1.5x" }],
};
const USUAL: Choice = { chatModelId: defaultChatModel._id, maxOutputSettings: [] };

/** How an author wants their story told; some of them at length. */
export const getCreatorSettings = (storyId: string) => (storyId.length % 7 === 0 ? AT_LENGTH : USUAL);

/** The chat modes on offer; each kind of chat has its own. */
export const chatModelRoutes: Area = ({ services: { gen } }) => {
  gen.open.get("/v3/chat-models", ({ query }) => {
    const recommended = query.storyId && getCreatorSettings(query.storyId).chatModelId;
    return {
      models: getChatModels(query.serviceType)
        .filter(({ deletedAt }) => !deletedAt)
        .map((model) => ({
          ...model,
          isCreatorRecommended: recommended ? model._id === recommended : model.isCreatorRecommended,
        })),
    };
  });

  // Withdrawn ones too: they style what they have written.
  gen.open.get("/v2/chat-models", ({ query }) => ({
    models: getChatModels(query.serviceType).map(
      ({ _id, name, pebbitModel, assets, styleProperties }): ChatModelV2 => ({
        _id,
        name,
        type: pebbitModel,
        icon: assets.icon.default,
        roundIcon: assets.icon.round,
        assets,
        styleProperties,
      }),
    ),
  }));
};

const SPARK =
  "M12 3.5c.9 4.9 3.6 7.6 8.5 8.5-4.9.9-7.6 3.6-8.5 8.5-.9-4.9-3.6-7.6-8.5-8.5 4.9-.9 7.6-3.6 8.5-8.5z";

/** Stands for whatever mode a story's author has chosen. */
const CREATORS = { name: "creator", colour: "#FF4432" };

/** A chat model's mark, drawn by hand or in its own colour; "breeze-round" is the one on a disc. */
export async function drawModelIcon(name: string): Promise<string> {
  const drawing = await readDrawing(`models/${name}`);
  if (drawing) return drawing;
  const isRound = name.endsWith("-round");
  const model = findChatModel(name.replace("-round", ""));
  const colour =
    name === CREATORS.name ? CREATORS.colour : (model?.styleProperties.mainColor.light ?? "#A3A3A3");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24">
${isRound ? `<circle cx="12" cy="12" r="12" fill="${colour}"/>` : ""}
<path d="${SPARK}" fill="${isRound ? "#FFFFFF" : colour}"/></svg>`;
}

/** How long the answers of each mode may be. */
export function readMaxOutputSettings(settings: unknown): MaxOutputSetting[] {
  if (!Array.isArray(settings)) throw refuse("최대 출력량을 확인해 주세요");
  return settings.map((setting) => {
    const { chatModelId, maxOutputMultiplier } = Object(setting);
    if (!findChatModel(chatModelId) || !Object.hasOwn(OUTPUT_SCALE, maxOutputMultiplier))
      throw refuse("최대 출력량을 확인해 주세요");
    return { chatModelId, maxOutputMultiplier };
  });
}
