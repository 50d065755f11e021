/*
 * Runs the new-party form from its first defaults to the created party. Two hooks share the work:
 * the exported one gathers settings, texts and picture, checks them and asks for confirmation; the
 * private one posts the result, updates the cache and navigates. Defaults are kept apart from the
 * edits, so the room shown is computed anew at each render, and submit sends the values of the
 * render in which it was pressed.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import {
  type ProfileTexts,
  usePartyChatProfileImage,
  usePartyFormGuard,
} from "@/components/partyChat/PartyProfileFields";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useGetStory } from "@/features/content/storyQueries";
import { postPartyChats } from "@/features/partyChat/api";
import { createPartyProfile } from "@/features/partyChat/profiles";
import { partyChatInfinityQuery, partyChatQueryKeys } from "@/features/partyChat/queries";
import { type NewPartyChat, PartyChatVisibility } from "@/features/partyChat/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import type { Room } from "./RoomFields";

type Options = { characterId: string; funnelId?: string };

/** Creates the party and opens its confirmation. */
function usePostPartyChats({ characterId, funnelId }: Options) {
  const navigation = useRootNavigation();
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  // This lookup and the next serve the analytics event alone; the request itself depends on
  // neither.
  const { character: story } = useGetStory({ storyId: characterId });
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT);
  const { mutate, isPending } = useMutation({
    mutationFn: postPartyChats,
    // Runs even if the form has unmounted, so logging and cache updates belong here rather than in
    // the callback given to mutate. The second argument is the party that was sent, not the form's
    // present state.
    onSuccess({ partyChatId }, { chatModelId, maxMemberCount, visibility }) {
      Analytics.logEvent("done_partychat_create", {
        ...(story && getPartyStoryProperties(story)),
        feature_name: "party_chat",
        is_public: visibility === "public",
        partychat_chat_mode: models.find(({ _id }) => _id === chatModelId)?.pebbitModel,
        partychat_id: partyChatId,
        partychat_max_participants: maxMemberCount,
        service_detail: "tavio",
      });
      void client.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def });
      void client.invalidateQueries(partyChatQueryKeys.getPartyChatsByStoryId(characterId));
    },
    onError: handleErrorWithToast,
  });
  // Navigation needs partyChatId from the server, so it waits for success; a failure goes to the
  // error handler and does not navigate.
  const create = (party: NewPartyChat) =>
    mutate(party, {
      // Doesn't run after unmounting: then the user finds the party in the chat list.
      onSuccess: ({ partyChatId }) => navigation.replace("PartyChatRSVPScreen", { funnelId, partyChatId }),
    });
  return { create, isCreating: isPending };
}

const MIN_TITLE_LENGTH = 2;

/** State of the form for a new party. */
export function usePartyChatManagerForm() {
  const { characterId, baseSetId, funnelId } = useRootRoute<"PartyChatManagerFormScreen">().params;
  const { gateAction } = useGateAction();
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT, undefined, { throwOnError: true });
  const ownName = useUserProfileStore(({ userProfile }) => userProfile?.nickname);
  const picture = usePartyChatProfileImage();
  const { create, isCreating } = usePostPartyChats({ characterId, funnelId });

  const [texts, setTexts] = useState<ProfileTexts>({ nickname: "", description: "", information: "" });
  // A key present here wins even when its value is empty: after the host clears the title,
  // typed.title is "" and the default does not come back.
  const [typed, setTyped] = useState<Partial<Room>>({});
  // The default model stays the same when the list is reloaded.
  const [defaultModel, setDefaultModel] = useState<Room["chatModel"]>();
  // With a deleted, a blocked and a normal model in that order, the third becomes the default. If
  // none is usable it stays undefined, and isComplete stays false.
  const firstUsableModel = models.find(({ deletedAt, isBlock }) => !deletedAt && !isBlock);
  if (!defaultModel && firstUsableModel) setDefaultModel(firstUsableModel);

  const room: Room = {
    visibility: PartyChatVisibility.PUBLIC,
    title: ownName ? `${ownName}의 파티챗` : "",
    maxMemberCount: 2,
    chatModel: defaultModel,
    ...typed,
  };
  const { chatModel, title, maxMemberCount, visibility } = room;

  // Uses the edits, not the merged room, whose title is prefilled when the user has a nickname.
  const hasChanges = [typed.title, ...Object.values(texts)].some(Boolean) || picture.isChanged;
  usePartyFormGuard(hasChanges, isCreating);

  // The click is logged before the dialog opens, so cancelled attempts are included.
  const submit = gateAction(async () => {
    Analytics.logEvent("click_partychat_creating_make_btn", {
      feature_name: "party_chat",
      service_detail: "tavio",
    });
    const isConfirmed = await askWithDialog({
      title: "파티챗을 만드시겠어요?",
      description: "파티챗을 만든 후에는 방 제목과\n인원 설정 변경이 불가능해요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
    });
    if (!isConfirmed || !chatModel) return;
    create({
      baseSetId,
      chatModelId: chatModel._id,
      maxMemberCount,
      profile: createPartyProfile({ ...texts, profileImageUrl: picture.imageUrl }),
      storyId: characterId,
      title,
      visibility,
    });
  });

  return {
    room,
    texts,
    picture,
    models,
    isReady: models.length > 0,
    isComplete:
      title.length >= MIN_TITLE_LENGTH &&
      texts.nickname !== "" &&
      chatModel !== undefined &&
      !picture.isUploading,
    isCreating,
    // Functional updates build on the latest state; spreading the rendered value of typed could
    // drop one of two edits made before the next render.
    changeRoom: (change: Partial<Room>) => setTyped((before) => ({ ...before, ...change })),
    changeTexts: (change: Partial<ProfileTexts>) => setTexts((before) => ({ ...before, ...change })),
    // Drops the press event and the promise, so callers can pass this straight to onPress.
    submit: () => void submit(),
  };
}
