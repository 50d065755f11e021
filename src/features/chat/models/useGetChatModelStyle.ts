/*
 * Finds a message's chat mode in one of two lists and resolves its style; the result is undefined
 * until that list has a match.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import type { ModelServiceType } from "@/features/chat/enums";
import { type ResolvedModelStyle, resolveV2Model, resolveV3Model } from "./resolveModelStyle";
import { useGetChatModelV2 } from "./useGetChatModelV2";
import { useGetChatModelV3 } from "./useGetChatModelV3";

type Writer = { chatModelId?: string; pebbitModel?: string; serviceType: ModelServiceType };

/** Icon and colours of the chat mode that wrote a message, for the theme in force. */
export function useGetChatModelStyle({
  chatModelId,
  pebbitModel,
  serviceType,
}: Writer): ResolvedModelStyle | undefined {
  const { models } = useGetChatModelV3(serviceType);
  const { models: olderModels } = useGetChatModelV2(serviceType);
  const scheme = useColors().isDark ? "dark" : "light";
  // A message with an id is looked up by that alone, so an unknown id gives no style even if
  // `pebbitModel` is set.
  if (chatModelId) {
    const model = models.find(({ _id }) => _id === chatModelId);
    return model && resolveV3Model(model, scheme);
  }
  // Older messages are matched by `type` instead of `_id`.
  const older = pebbitModel ? olderModels.find(({ type }) => type === pebbitModel) : undefined;
  return older && resolveV2Model(older, scheme);
}
