/*
 * Loads chat models and decides which one applies and how it looks. Two kinds of list are cached
 * under the keys built here: V3 lists per service or story, and an older V2 list per service. The
 * query hooks turn missing data into empty lists, so their callers can search without checks. A
 * message's style comes from one of the two lists, and both kinds end in the same resolver, which
 * reduces each pair of light and dark colours to one value.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery } from "@tanstack/react-query";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Dialog } from "@/components/common/popups/Dialog";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { throwWithoutData } from "@/services/query/errorOptions";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getChatModelV2, getChatModelV3 } from "./api";
import type { ChatModel, ChatModelV2, ModelServiceType, ThemeColor } from "./records";

/** Shares its prefix with the story chats' keys: persisted caches depend on it. */
export const chatModelQueryKeys = createQueryKeys("@chat", {
  getChatModelV2: (params: { serviceType: ModelServiceType }) => ({
    queryKey: [params.serviceType],
    queryFn: () => getChatModelV2(params),
  }),
  getChatModelV3: (params: { serviceType: ModelServiceType; storyId?: string }) => ({
    queryKey: [params.serviceType, params.storyId ?? "none"],
    // Because of the check for an empty list, a successful fetch has at least one model, though it
    // may be a deleted one.
    async queryFn() {
      const list = await getChatModelV3(params);
      // An empty list counts as an error, so that it can be retried.
      if (!list.models.length) throw new Error("No chat model is available");
      return list;
    },
  }),
});

// This meta is given for the whole key set, the next one for the V3 lists alone.
addQueryMeta({ isBlockDependent: true }, chatModelQueryKeys);
addQueryMeta({ isSaved: true }, chatModelQueryKeys.getChatModelV3);

/** The room's model, else its replacement, else the first one. */
export const getCurrentChatModel = (
  models: ChatModel[],
  { chatModelId, replacementChatModelId }: { chatModelId: string; replacementChatModelId?: string },
): ChatModel | undefined =>
  models.find(({ _id }) => _id === chatModelId) ??
  models.find(({ _id }) => _id === replacementChatModelId) ??
  models[0];

type ColorScheme = "light" | "dark";

/**
 * A missing or empty dark colour falls back to the light one: `{ light: "#fff" }` gives "#fff" in
 * both themes. It doesn't work the other way, so a colour with only `dark` is undefined in the
 * light theme.
 */
export const resolveThemeColor = (
  color: Partial<ThemeColor> | null | undefined,
  scheme: ColorScheme,
): string | undefined => (scheme === "dark" && color?.dark) || color?.light;

type ResolvedModelStyle = {
  assets: ChatModel["assets"];
  styleProperties: {
    bubbleColor?: string;
    mainColor?: string;
    gradientStyle?: { startColor?: string; endColor?: string };
  };
};

function resolveV3Model(
  { assets, styleProperties }: Pick<ChatModel, "assets" | "styleProperties">,
  scheme: ColorScheme,
): ResolvedModelStyle {
  // A model without `styleProperties` still gets a result, with its assets and undefined colours.
  // A missing gradient stays missing instead of becoming an object without colours.
  const { bubbleColor, mainColor, gradientStyle } = styleProperties ?? {};
  return {
    assets,
    styleProperties: {
      bubbleColor: resolveThemeColor(bubbleColor, scheme),
      mainColor: resolveThemeColor(mainColor, scheme),
      gradientStyle: gradientStyle && {
        startColor: resolveThemeColor(gradientStyle.startColor, scheme),
        endColor: resolveThemeColor(gradientStyle.endColor, scheme),
      },
    },
  };
}

function resolveV2Model(
  { styleProperties, assets, icon, roundIcon }: ChatModelV2,
  scheme: ColorScheme,
): ResolvedModelStyle | undefined {
  // Unlike a V3 model, an older one without style properties has no style at all, even if it has
  // icons.
  if (!styleProperties) return undefined;
  // Brings the two top-level icons into the shape of `assets`. They are used only if `assets` is
  // absent as a whole; a partly filled one is not completed from them.
  const icons = assets ?? { icon: { default: icon, round: roundIcon } };
  return resolveV3Model({ assets: icons, styleProperties }, scheme);
}

type ModelDialogOptions = {
  /** Explains the removal. */
  announcementId?: string;
  logPressAction: (action: "confirm" | "notice") => void;
  onConfirm: () => unknown;
};

/** Shows that the room's model was removed. Both buttons switch to its replacement. */
export function useDeprecatedChatModelDialog() {
  const navigation = useRootNavigation();
  // The dialog's own result is discarded, so callers learn of the user's choice only through
  // `logPressAction` and `onConfirm`.
  return ({ announcementId, logPressAction, onConfirm }: ModelDialogOptions) =>
    void Dialog.show({
      title: "대화 모드 이용 불가",
      description: "삭제된 대화 모드입니다.\n다른 대화 모드로 자동 전환됩니다.",
      dismissOnAndroidBackButton: false,
      primaryActionLabel: "확인",
      onPressPrimaryAction() {
        logPressAction("confirm");
        return onConfirm();
      },
      ...(announcementId && {
        secondaryActionLabel: "공지 바로가기",
        // Present only with an announcement id, as spreading undefined adds no second button. The
        // switch in `onConfirm` follows the navigation, so reading the notice doesn't leave the
        // room on the removed model.
        onPressSecondaryAction() {
          logPressAction("notice");
          navigation.navigate("AnnouncementScreen", { id: announcementId });
          return onConfirm();
        },
      }),
    });
}

/** The available models of a service or story. */
export function useGetChatModelV3(
  serviceType: ModelServiceType,
  storyId?: string,
  { throwOnError = false }: { throwOnError?: boolean } = {},
) {
  // Unless the caller opts in to throwing, a failed first load shows as an empty list with
  // `isLoadingModels` false; `refetch` can then try again.
  const { data, isLoading, refetch } = useQuery({
    ...chatModelQueryKeys.getChatModelV3({ serviceType, storyId }),
    throwOnError: throwOnError && throwWithoutData,
  });
  return { models: data?.models ?? [], isLoadingModels: isLoading, refetch };
}

/** The old model list, for the style of messages without `chatModelId`. */
function useGetChatModelV2(serviceType: ModelServiceType) {
  const { data, isLoading } = useQuery(chatModelQueryKeys.getChatModelV2({ serviceType }));
  return { models: data?.models ?? [], isLoadingModels: isLoading };
}

type MessageModel = { chatModelId?: string; pebbitModel?: string; serviceType: ModelServiceType };

/** Icon and colours of a message's model in the current theme. */
export function useGetChatModelStyle({
  chatModelId,
  pebbitModel,
  serviceType,
}: MessageModel): ResolvedModelStyle | undefined {
  // Hooks can't be called conditionally, so both lists are requested, although a message uses one
  // of them at most.
  const { models } = useGetChatModelV3(serviceType);
  const { models: olderModels } = useGetChatModelV2(serviceType);
  const scheme = useColors().isDark ? "dark" : "light";
  // An id settles the matter: if the V3 list lacks it or is still loading, the style is undefined,
  // and `pebbitModel` isn't tried.
  if (chatModelId) {
    const model = models.find(({ _id }) => _id === chatModelId);
    return model && resolveV3Model(model, scheme);
  }
  const older = pebbitModel ? olderModels.find(({ type }) => type === pebbitModel) : undefined;
  return older && resolveV2Model(older, scheme);
}

/** The models that guests see, and the default of new rooms. */
export function useGetGuestChatModels(serviceType: ModelServiceType, storyId?: string) {
  const { models: all, isLoadingModels: isLoading } = useGetChatModelV3(serviceType, storyId);
  // Must come before the choice below, or a deleted model could become the default.
  const models = all.filter(({ deletedAt }) => !deletedAt);
  // List order decides between several candidates of the same rank. The result is undefined while
  // loading and when all models are deleted.
  const defaultModel =
    models.find(({ isCreatorRecommended }) => isCreatorRecommended) ??
    models.find(({ isDefault }) => isDefault) ??
    models[0];
  return { defaultModel, isLoading, models };
}
