/*
 * Serves the list of chat models in two shapes, supplies their icons, and checks the output
 * lengths that clients send. The newer list leaves out retired models and can mark the one that a
 * story's creator recommends, while the older one keeps them in a reduced form. Icons come from a
 * stored drawing if there is one and are otherwise drawn as SVG.
 */
import type { ChatModelV2, MaxOutputSetting } from "@/features/chat/records";
import { OUTPUT_SCALE } from "@/lib/prices";
import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { defaultChatModel, findChatModel, getChatModels } from "../../seed/chatModels";
import { readDrawing } from "../pictures/drawings";

type CreatorSettings = { chatModelId: string; maxOutputSettings: MaxOutputSetting[] };

const LONG_ANSWERS: CreatorSettings = {
  chatModelId: "river",
  maxOutputSettings: [{ chatModelId: "river", maxOutputMultiplier: "1.5x" }],
};
/**
 * Used when the length of the story's id isn't a multiple of 7: `lighthouse-42` has 13 characters
 * and gets these, while an id of 14 gets the long answers.
 */
const DEFAULT_SETTINGS: CreatorSettings = { chatModelId: defaultChatModel._id, maxOutputSettings: [] };

/** What a story's creator recommends: long answers for some stories. */
export const getCreatorSettings = (storyId: string) =>
  storyId.length % 7 === 0 ? LONG_ANSWERS : DEFAULT_SETTINGS;

/**
 * A four-pointed star around the centre of a 24 by 24 box, reaching 8.5 units each way.
 */
const SPARK =
  "M12 3.5c.9 4.9 3.6 7.6 8.5 8.5-4.9.9-7.6 3.6-8.5 8.5-.9-4.9-3.6-7.6-8.5-8.5 4.9-.9 7.6-3.6 8.5-8.5z";

/** The icon for "recommended by the creator". */
const CREATOR_ICON = { name: "creator", color: "#FF4432" };

/** Reads a model's icon, or draws it in the model's colour. "breeze-round" has a disc behind it. */
async function drawModelIcon(name: string): Promise<string> {
  const drawing = await readDrawing(`models/${name}`);
  if (drawing) return drawing;
  const isRound = name.endsWith("-round");
  // The suffix only selects the disc, so "breeze-round" takes its colour from the model "breeze".
  const model = findChatModel(name.replace("-round", ""));
  // An unknown name falls through to grey, so it still gets an icon and not an error.
  const color =
    name === CREATOR_ICON.name ? CREATOR_ICON.color : (model?.styleProperties.mainColor.light ?? "#A3A3A3");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24">
${isRound ? `<circle cx="12" cy="12" r="12" fill="${color}"/>` : ""}
<path d="${SPARK}" fill="${isRound ? "#FFFFFF" : color}"/></svg>`;
}

export function readMaxOutputSettings(settings: unknown): MaxOutputSetting[] {
  if (!Array.isArray(settings)) throw refuse("최대 출력량을 확인해 주세요");
  return settings.map((setting) => {
    // `Object` turns null or undefined into an empty object, so a malformed entry fails the check
    // below and doesn't break the destructuring.
    const { chatModelId, maxOutputMultiplier } = Object(setting);
    // `hasOwn` keeps inherited names such as "toString" from passing as a multiplier.
    if (!findChatModel(chatModelId) || !Object.hasOwn(OUTPUT_SCALE, maxOutputMultiplier))
      throw refuse("최대 출력량을 확인해 주세요");
    // Returns just the two checked fields, so anything else in the entry is dropped.
    return { chatModelId, maxOutputMultiplier };
  });
}

export const chatModelRoutes: Area = ({ pictures, services: { gen } }) => {
  pictures.add("models", drawModelIcon);

  gen.open.get("/v3/chat-models", ({ query }) => {
    // Without a story id this is falsy and the models keep their own marks. With one, those marks
    // are replaced, so that only the creator's model carries it.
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

  // Includes retired models, which style their earlier answers.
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
