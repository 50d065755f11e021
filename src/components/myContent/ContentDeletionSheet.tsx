/*
 * Asks the user to type a work's name and then deletes it. The sheet takes the deletion as a
 * function and reports the outcome through callbacks, so it doesn't know which request is made.
 * `useContentDeletion` supplies the request for published works and logs analytics events from
 * those callbacks. After a success the content lists are invalidated, the sheet closes and a toast
 * appears.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { deleteMyContent } from "@/features/myContent/api";
import { myContentInfiniteQueries, myContentsQueryKeys } from "@/features/myContent/queries";
import type { MyContentItem } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";

type Props = {
  name: string;
  /**
   * Has to reject on failure, since resolving is taken as success whatever the value.
   */
  deleteContent: () => Promise<unknown>;
  onSuccess?: () => void;
  onError?: (error: unknown) => void;
};

/** The user has to type the work's name to delete it. */
export function ContentDeletionSheet({ name, deleteContent, onSuccess, onError }: Props) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { hide } = useCustomScreenTrueSheet();
  // Compared with `name` exactly, so a difference in case or a trailing space keeps the button
  // disabled.
  const [typedName, setTypedName] = useState("");
  const [isDeleting, setIsDeleting] = useState(false);

  async function confirmDeletion() {
    setIsDeleting(true);
    try {
      await deleteContent();
    } catch (error) {
      // Unlocks the input and leaves the sheet open with the typed name, so the user can try
      // again. On success the flag stays set, which keeps the form locked while the sheet closes.
      setIsDeleting(false);
      handleErrorWithToast(error);
      onError?.(error);
      return;
    }
    const { getMyTempStories, getMyTempCharacters } = myContentsQueryKeys;
    // React Query matches keys by prefix, so each entry also covers longer keys that start with
    // it. The refetches aren't awaited and don't hold up the closing.
    for (const queryKey of [
      myContentInfiniteQueries.getMyContents._def,
      getMyTempStories.queryKey,
      getMyTempCharacters.queryKey,
    ])
      void queryClient.invalidateQueries({ queryKey });
    // Runs before the sheet is hidden, and only if the deletion succeeded.
    onSuccess?.();
    // Awaited so that the toast comes after the sheet has been dismissed.
    await hide();
    toast({ title: "작품이 삭제되었어요" });
  }

  return (
    <VStack ph={16} {...SheetStyle.normal} gap={20}>
      <VStack gap={8}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          삭제
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1">
          {`"${name}" 작품을 삭제하시겠어요?\n삭제된 작품은 복구할 수 없습니다.`}
        </Typo>
      </VStack>
      <Input
        value={typedName}
        onChangeText={setTypedName}
        placeholder="작품 이름을 입력해 주세요"
        accessibilityLabel="작품 이름"
        contextMenuHidden
        editable={!isDeleting}
      />
      <Button
        fullWidth
        size="large"
        label="삭제하기"
        loading={isDeleting}
        disabled={typedName !== name}
        onPress={() => void confirmDeletion()}
      />
    </VStack>
  );
}

/** Opens the deletion sheet for a published work. `properties` are added to its events. */
export function useContentDeletion() {
  // The returned function builds the sheet for one work at the time of the call, so a single hook
  // serves a whole list.
  const { show } = useCustomScreenTrueSheet();
  return ({ _id, name }: MyContentItem, properties: Record<string, unknown>) =>
    void show({
      Component: (
        <ContentDeletionSheet
          name={name}
          deleteContent={() => deleteMyContent({ contentId: _id })}
          onSuccess={() => {
            // These three properties are taken out of the success event; the error event below
            // keeps them.
            const { btn_type, index, visibility, ...rest } = properties;
            Analytics.logEvent("delete_my_character_done", rest);
          }}
          onError={(error) => {
            // Other errors aren't logged here. The user has been told in either case, since the
            // sheet shows its error toast before calling `onError`.
            if (!(error instanceof NetworkError)) return;
            const error_msg = error.userMessage;
            Analytics.logEvent("expose_my_character_edit_error_modal", { ...properties, error_msg });
          }}
        />
      ),
    });
}
