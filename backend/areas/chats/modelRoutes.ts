/*
 * Serves two lists of chat modes from the same seed, narrowed by service type. The newer route
 * drops withdrawn modes and marks the recommended one, while the older one keeps them and reshapes
 * each into a smaller record.
 */
import type { ChatModelV2 } from "@/features/chat/records";
import type { Area } from "../../core/createService";
import { getChatModels } from "../../seed/chatModels";
import { getCreatorsChoice } from "./getCreatorsChoice";

/** The chat modes on offer; each kind of chat has its own. */
export const chatModelRoutes: Area = ({ services: { gen } }) => {
  gen.open.get("/v3/chat-models", ({ query }) => {
    // A story's own choice replaces the flags of all modes; without a story id each mode keeps its
    // own. "class-3-7" has 9 characters, and 9 % 7 is 2, so it gets the default mode.
    const recommended = query.storyId && getCreatorsChoice(query.storyId).chatModelId;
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
