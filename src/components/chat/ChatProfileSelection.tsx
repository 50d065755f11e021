/*
 * Shows the persona for a chat and opens an action sheet to change it. The parent holds the
 * selection, while the list of profiles comes from a query and is matched to it by id. When the
 * loaded list doesn't contain the selected profile, an effect hands the default one to the parent,
 * whose next render then finds a match. Guests can be sent through a sign-in gate before the list
 * opens.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useEffect, useEffectEvent } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useGetCharacterChatProfiles } from "@/features/chatProfiles/chatProfiles";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { ContentCategory } from "@/lib/contentCategory";
import type { RedirectTarget } from "@/services/session/guestStores";

type Props = {
  contentCategory: ContentCategory;
  /**
   * Only its id is used; the name on screen is taken from the loaded list, so a renamed profile
   * shows its new name.
   */
  currentChatProfile?: ChatProfileData;
  setCurrentChatProfile: (chatProfile: ChatProfileData | undefined) => void;
  guestRedirect?: RedirectTarget;
};

/** Selects the persona for a new chat. */
export function ChatProfileSelection({
  contentCategory,
  currentChatProfile,
  setCurrentChatProfile,
  guestRedirect,
}: Props) {
  const { chatProfiles, isLoading } = useGetCharacterChatProfiles();
  // Shown in place of a profile name while no profile matches, for instance during loading.
  const nickname = useUserProfileStore(({ userProfile }) => userProfile?.nickname);
  const { gateAction } = useGateAction();
  const showActionSheet = useActionSheet(false);
  const current = chatProfiles.find(({ _id }) => _id === currentChatProfile?._id);
  // The first profile stands in when none is marked as representative; with an empty list this is
  // undefined.
  const defaultProfile = chatProfiles.find(({ isRepresentative }) => isRepresentative) ?? chatProfiles[0];

  // A deleted profile can't be sent: use the representative one.
  const needsDefault = !isLoading && current === undefined && defaultProfile?._id !== currentChatProfile?._id;
  // Reads the latest default and setter without making them dependencies, so a new setter from the
  // parent doesn't run the effect again.
  const selectDefault = useEffectEvent(() => setCurrentChatProfile(defaultProfile));
  useEffect(() => {
    // Comparing ids in `needsDefault` stops needless calls: with no profiles and no selection both
    // ids are undefined and nothing is set. With no profiles but an old selection, the parent
    // receives undefined and the selection is cleared.
    if (needsDefault) selectDefault();
  }, [needsDefault]);

  // Builds the sheet's rows from the list as it is at the time of this render. The mark follows
  // the matched profile, and pressing a row passes that whole profile to the parent.
  const choose = () =>
    showActionSheet({
      actions: chatProfiles.map((profile) => (
        <ActionSheetItem
          key={profile._id}
          title={profile.name}
          selected={profile._id === current?._id}
          onPress={() => setCurrentChatProfile(profile)}
        />
      )),
    });
  const isStory = contentCategory === "story";
  // With a `guestRedirect` the press goes through the gate, which gets `choose` as its action;
  // without one the sheet opens directly. An empty list disables the button and hides its arrow.
  return (
    <VStack gap={8}>
      <Typo
        size={isStory ? "sm" : "lg"}
        weight={isStory ? "medium" : "semibold"}
        fontColor={isStory ? "lineGray2" : "primary"}
      >
        대화 프로필
      </Typo>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`대화 프로필 ${current?.name ?? nickname ?? ""}`}
        disabled={!chatProfiles.length}
        onPress={guestRedirect ? gateAction(choose, { redirectUrl: guestRedirect }) : choose}
      >
        <HStack
          alignItems="center"
          justifyContent="space-between"
          borderWidth={1}
          borderColor="border"
          borderRadius={12}
          p={16}
        >
          <Typo weight="medium">{current?.name ?? nickname ?? ""}</Typo>
          {chatProfiles.length > 0 && (
            <ThemedIcon color="lineGray2" width={16}>
              <ChevronDown />
            </ThemedIcon>
          )}
        </HStack>
      </Pressable>
    </VStack>
  );
}
