/*
 * Provides the form for creating or editing a user's profile in a party chat. MemberForm draws the
 * fields, and useMemberForm holds the texts, picture, nickname check and guard against leaving
 * with changes. Submitting checks the nickname first and then passes the finished profile to
 * onSubmit, whose owner saves it and calls leave. The newest nickname is also kept in a ref, so a
 * slow check can tell whether its answer still applies.
 */
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useRef, useState } from "react";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import {
  ImageUploadField,
  PartyProfileFields,
  type ProfileTexts,
  usePartyChatProfileImage,
  usePartyFormGuard,
} from "@/components/partyChat/PartyProfileFields";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { useGetStory } from "@/features/content/storyQueries";
import { getPartyChatNicknameValidation } from "@/features/partyChat/api";
import { createPartyProfile } from "@/features/partyChat/profiles";
import { useGetPartyChat } from "@/features/partyChat/queries";
import type { PartyProfile } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { getErrorUserMessage, isTransientError } from "@/services/http/errors";

type Options = {
  partyChatId: string;
  profile?: PartyProfile;
  storyId?: string;
  isSaving: boolean;
  /** Call `leave` after saving to close the form. */
  onSubmit: (profile: PartyProfile, leave: () => void) => void;
};

/** State of a party profile. The server checks that its name is unique. */
function useMemberForm({ partyChatId, profile, storyId, isSaving, onSubmit }: Options) {
  const picture = usePartyChatProfileImage(profile?.profileImageUrl);
  const { character: story } = useGetStory({ storyId });
  // State without a setter freezes the texts of the first render. They stay the baseline for
  // detecting changes, even if the profile prop is replaced later.
  const [initialTexts] = useState<ProfileTexts>({
    nickname: profile?.nickname ?? "",
    description: profile?.description ?? "",
    information: profile?.information ?? "",
  });
  const [texts, setTexts] = useState(initialTexts);
  const [nicknameError, setNicknameError] = useState<string>();
  const [isChecking, setChecking] = useState(false);
  /** Current name; results for an earlier one are ignored. */
  const latestNickname = useRef(texts.nickname);
  // The form counts as changed when the picture or a text differs from the start; typing a word
  // and deleting it again leaves it unchanged.
  const leave = usePartyFormGuard(picture.isChanged || !isEqual(texts, initialTexts), isSaving);

  /** Network errors don't count: the server checks the name again on submit. */
  async function fetchNicknameError(): Promise<string | undefined> {
    // Read from the ref because texts in this closure may be from an older render. An empty name
    // isn't sent and gives no error; isComplete keeps the button disabled for it.
    const nickname = latestNickname.current;
    if (!nickname) return undefined;
    try {
      await getPartyChatNicknameValidation({ partyChatId, nickname });
      return undefined;
    } catch (error) {
      return isTransientError(error) ? undefined : getErrorUserMessage(error);
    }
  }
  // If "Mina" is being checked and the user types on to "Minas", the answer for "Mina" is not
  // shown. The returned flag still speaks for the name that was checked.
  async function checkNickname() {
    const nickname = latestNickname.current;
    const error = await fetchNicknameError();
    if (nickname === latestNickname.current) setNicknameError(error);
    return error === undefined;
  }
  async function submit() {
    // Logged at every press, before the check, so attempts with a refused name count too. The
    // story's properties are left out until the story is loaded.
    Analytics.logEvent("click_partychat_profile_settings_btn", {
      ...(story && getPartyStoryProperties(story)),
      feature_name: "party_chat",
      is_adult: false,
      partychat_id: partyChatId,
      service_detail: "tavio",
    });
    // Keeps the button loading and the layout in its saving state until the answer comes. A failed
    // request is turned into a value by fetchNicknameError, so the flag is cleared in that case as
    // well.
    setChecking(true);
    const isNicknameFree = await checkNickname();
    setChecking(false);
    // A refused name stops here with its error shown at the field. After a transient failure the
    // check returns true and the profile is submitted anyway.
    if (isNicknameFree) onSubmit(createPartyProfile({ ...texts, profileImageUrl: picture.imageUrl }), leave);
  }
  // Completeness asks for a nickname and no upload in progress; description and information may
  // stay empty.
  return {
    texts,
    picture,
    nicknameError,
    isChecking,
    isComplete: texts.nickname !== "" && !picture.isUploading,
    changeTexts(change: Partial<ProfileTexts>) {
      // Compared with undefined, so clearing the name to an empty string also counts as a change.
      // The ref is updated at once, which makes any running check outdated, and the old error
      // disappears while typing.
      if (change.nickname !== undefined) {
        latestNickname.current = change.nickname;
        setNicknameError(undefined);
      }
      // Merges into the newest state, so a change of one field leaves the others as they are.
      setTexts((before) => ({ ...before, ...change }));
    },
    // Both wrappers drop the promise, so they can serve directly as event handlers.
    checkNickname: () => void checkNickname(),
    submit: () => void submit(),
  };
}

type Props = {
  partyChatId: string;
  /** The profile to edit; undefined for a new one. */
  profile?: PartyProfile;
  isManager?: boolean;
  label: string;
  isSaving: boolean;
  onSubmit: (profile: PartyProfile, leave: () => void) => void;
};

/**
 * The remaining props match the options of useMemberForm and are passed on together.
 */
export function MemberForm({ isManager = false, label, ...options }: Props) {
  const { partyChatId, isSaving } = options;
  const { partyChat } = useGetPartyChat(partyChatId);
  // The party has to load before its story id is known; until then the hook receives undefined and
  // the form can already be filled in.
  const form = useMemberForm({ ...options, storyId: partyChat?.story._id });
  const { texts, picture } = form;
  return (
    <KeyboardScreenLayout
      isSaving={isSaving || form.isChecking}
      StickyBottomComponent={
        <BottomButton
          variant="brand"
          label={label}
          disabled={!form.isComplete}
          loading={isSaving || form.isChecking}
          onPress={form.submit}
        />
      }
    >
      <TopNavigation back title="파티챗 프로필" />
      <FormFields>
        <ImageUploadField
          {...picture}
          title={partyChat?.title}
          nickname={texts.nickname || "이름"}
          description={texts.description || "한 줄 소개"}
          isManager={isManager}
          chatModelId={partyChat?.chatModelId}
        />
        <PartyProfileFields
          texts={texts}
          onChange={form.changeTexts}
          nicknameError={form.nicknameError}
          onLeaveNickname={form.checkNickname}
        />
      </FormFields>
    </KeyboardScreenLayout>
  );
}
