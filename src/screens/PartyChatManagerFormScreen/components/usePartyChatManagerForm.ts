/*
 * Holds the state of the new-party form and turns it into a create request. Room settings are
 * derived at each render by laying the host's edits over defaults, while profile texts and the
 * picture have their own state. A submit passes through gateAction, then a confirmation dialog,
 * and only then reaches usePostPartyChats.
 */
import { useState } from "react";
import { askWithDialog } from "@/components/common/popups/Dialog";
import {
  type ProfileTexts,
  usePartyChatProfileImage,
  usePartyFormGuard,
} from "@/components/partyChat/PartyProfileFields";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { createPartyProfile } from "@/features/partyChat/createPartyProfile";
import { PartyChatVisibility } from "@/features/partyChat/enums";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import type { Room } from "./Room";
import { usePostPartyChats } from "./usePostPartyChats";

/**
 * Counted in UTF-16 units on the title as shown, default included: "a" fails, "ab" passes.
 */
const SHORTEST_TITLE = 2;

/** A new party as its host describes it. */
export function usePartyChatManagerForm() {
  const { characterId, baseSetId, funnelId } = useRootRoute<"PartyChatManagerFormScreen">().params;
  const { gateAction } = useGateAction();
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT, undefined, { throwOnError: true });
  const ownName = useUserProfileStore(({ userProfile }) => userProfile?.nickname);
  const picture = usePartyChatProfileImage();
  const { create, isCreating } = usePostPartyChats({ characterId, funnelId });

  const [texts, setTexts] = useState<ProfileTexts>({ nickname: "", description: "", information: "" });
  // Holds only edited keys, so the default title can still follow a nickname that loads later,
  // until the host edits it.
  const [typed, setTyped] = useState<Partial<Room>>({});
  // The first mode on offer stays, whatever a later list begins with.
  const [firstModel, setFirstModel] = useState<Room["chatModel"]>();
  // Deleted and blocked models are skipped. Setting state during render makes React render again
  // at once, and the !firstModel check keeps that from looping.
  const usable = models.find(({ deletedAt, isBlock }) => !deletedAt && !isBlock);
  if (!firstModel && usable) setFirstModel(usable);

  const room: Room = {
    visibility: PartyChatVisibility.PUBLIC,
    title: ownName ? `${ownName}의 파티챗` : "",
    maxMemberCount: 2,
    chatModel: firstModel,
    ...typed,
  };
  const { chatModel, title, maxMemberCount, visibility } = room;

  // Reads typed.title rather than room.title, because the default title would otherwise count as
  // the host's writing.
  const isWritten = [typed.title, ...Object.values(texts)].some(Boolean) || picture.isChanged;
  usePartyFormGuard(isWritten, isCreating);

  const submit = gateAction(async () => {
    Analytics.logEvent("click_partychat_creating_make_btn", {
      feature_name: "party_chat",
      service_detail: "tavio",
    });
    const isSure = await askWithDialog({
      title: "파티챗을 만드시겠어요?",
      description: "파티챗을 만든 후에는 방 제목과\n인원 설정 변경이 불가능해요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
    });
    // Cancelling ends here. The chatModel check also narrows its type for the _id below.
    if (!isSure || !chatModel) return;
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
      title.length >= SHORTEST_TITLE &&
      texts.nickname !== "" &&
      chatModel !== undefined &&
      !picture.isUploading,
    isCreating,
    // Merges into the latest state, so two changes made before the next render both survive.
    changeRoom: (change: Partial<Room>) => setTyped((before) => ({ ...before, ...change })),
    changeTexts: (change: Partial<ProfileTexts>) => setTexts((before) => ({ ...before, ...change })),
    submit: () => void submit(),
  };
}
