/*
 * Collects a description and optional photos and submits them through the `send` function of the
 * parent. The text lives here, while the photos belong to the upload hook whose result is passed
 * in; either of them makes the form ask before it is left. While the mutation is pending, the
 * field is read-only and the button shows its loading state. Success brings a toast and closes the
 * form; failure brings an error toast and keeps what was entered.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { askToGiveUp } from "@/components/myContent/askToGiveUp";
import { ReportImagePicker } from "@/components/reports/ReportImagePicker";
import { RequiredMark } from "@/components/reports/RequiredMark";
import { useFollowCaret } from "@/components/reports/useFollowCaret";
import type { useUploadImages } from "@/components/reports/useUploadImages";
import type { ReleaseRequest } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions/getSanctionTexts";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  /**
   * Selects the title and the guidance through `getSanctionTexts`; it isn't part of the request
   * itself.
   */
  moderationStatus?: string;
  /**
   * The parent calls the upload hook and passes its whole result, which is spread into the picker.
   * The form itself reads `imageUrls` alone.
   */
  photos: ReturnType<typeof useUploadImages>;
  /**
   * Has to reject when the request fails: a promise that resolves counts as success, so the form
   * would thank the author and close.
   */
  send: (request: ReleaseRequest) => Promise<unknown>;
  /** What the request changes: loaded again also after a failure, whose request may have arrived. */
  changedKeys: QueryKey[];
};

const LONGEST = 500;
const TEXT_HEIGHT = 230;
/**
 * Kept outside the component so that the hook gets the same object on every render.
 */
const CARET = { room: 50, showsRest: true };

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

/** An author's answer to a sanction: what was mended, with photos. It closes once the answer has arrived. */
export function ReleaseRequestForm({ moderationStatus, photos, send, changedKeys }: Props) {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { action, guidance } = getSanctionTexts(moderationStatus);
  const [description, setDescription] = useState("");
  // The parts of this result belong to different elements: the scroll view, the section around the
  // field and the input. `follow` has to be called on each change of the text.
  const { scrollProps, sectionProps, inputProps, follow } = useFollowCaret(description, CARET);
  const { mutate, isPending } = useMutation({
    mutationFn: send,
    // `leave` is declared further down, which works because this callback runs after the render
    // has finished. Using it directly during render at this point would throw.
    onSuccess() {
      toast({ title: "정상적으로 제출되었습니다.\n빠르게 확인 후 안내드릴게요." });
      // Goes through the guard's own exit and not `navigation.goBack`, because the text is still
      // in place and `isTouched` is still true at this moment.
      leave();
    },
    onError: handleErrorWithToast,
    // Runs after success and after failure. Each key also matches longer keys that begin with it,
    // and the refetches aren't waited for, so they don't prolong the pending state.
    onSettled() {
      for (const queryKey of changedKeys) void queryClient.invalidateQueries({ queryKey });
    },
  });
  // Photos count too: one photo and no text makes this true, although the submit button stays
  // disabled until there is a description.
  const isTouched = description !== "" || photos.imageUrls.length > 0;
  const leave = useLeaveGuard({ isOn: isTouched, isSaving: isPending, ask: askToGiveUp });

  // The request carries `images` only if there are any, since spreading `false` adds nothing. Text
  // alone sends `{ description }`; text with two photos sends `{ description, images }` with two
  // URLs.
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="card"
      StickyBottomComponent={
        <VStack ph={20} pv={12}>
          <Button
            fullWidth
            label="제출"
            loading={isPending}
            disabled={description === ""}
            onPress={() =>
              mutate({ description, ...(photos.imageUrls.length > 0 && { images: photos.imageUrls }) })
            }
          />
        </VStack>
      }
    >
      <TopNavigation
        title={action}
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="닫기"
            onPress={navigation.goBack}
          >
            <X />
          </ThemedIcon.Pressable>
        }
      />
      <ScrollView
        {...scrollProps}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Typo leading="paragraph" fontColor="lineGray1">
          {guidance}
        </Typo>
        <View {...sectionProps}>
          <VStack gap={12}>
            <Typo size="sm" weight="medium">
              상세 내용
              <RequiredMark />
            </Typo>
            <TextArea.Container
              value={description}
              onChangeText={(next) => {
                // Gets the new text before the state changes, while `description` still holds the
                // old one.
                follow(next);
                setDescription(next);
              }}
              maxLength={LONGEST}
            >
              <TextArea.Input
                {...inputProps}
                minHeight={TEXT_HEIGHT}
                readOnly={isPending}
                accessibilityLabel="상세 내용"
                placeholder="상세 내용을 작성해 주세요. (필수)"
              />
            </TextArea.Container>
          </VStack>
        </View>
        <ReportImagePicker {...photos} />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
