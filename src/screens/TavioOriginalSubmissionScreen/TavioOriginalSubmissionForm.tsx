/*
 * Collects an email, a phone number and an optional introduction for one work, and sends them as
 * an application once the reader confirms in a dialog. The form component owns the text and
 * derives from it whether anything was typed and whether it can be sent. The hook above it owns
 * the request, the toasts and the leave guard, and its pending flag comes back to make the inputs
 * read-only. Each step from the first view to the answer in the dialog is logged with the same
 * base properties.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useCallback, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { Input } from "@/components/common/design/Input";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { BulletList } from "@/components/common/popups/BulletList";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { confirmDiscard } from "@/components/myContent/confirmDiscard";
import { RequiredMark } from "@/components/reports/RequiredMark";
import { postOriginalSubmission } from "@/features/myContent/api";
import type { OriginalSubmissionInput } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";
import { COMPANY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";

/**
 * The counter appears when maxLength is given, and it prints length beside it, so pass both or
 * neither. A length of 3 with a maxLength of 11 reads 3/11.
 */
type Props = {
  label: string;
  isRequired?: boolean;
  length?: number;
  maxLength?: number;
  children: ReactNode;
};

/** A labelled field with an optional character count. */
const Field = ({ label, isRequired = false, length, maxLength, children }: Props) => (
  <VStack gap={8}>
    <Typo size="sm" weight="medium">
      {label}
      {isRequired && <RequiredMark />}
    </Typo>
    {children}
    {maxLength !== undefined && (
      <Typo size="xs" fontColor="lineGray3" textAlign="right">
        {`${length}/${maxLength}`}
      </Typo>
    )}
  </VStack>
);

/** Sends the application and closes the form. After an error the form stays open. */
function usePostOriginalSubmission({ isTouched }: { isTouched: boolean }) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate, isPending } = useMutation({
    mutationFn: postOriginalSubmission,
    // Runs before the onSuccess that submitOriginal passes to mutate, so the list is marked stale
    // and the toast is shown before the form is left.
    onSuccess() {
      // The promise is dropped on purpose: returning it would keep the mutation pending, and the
      // form open, until the refetch was over.
      void queryClient.invalidateQueries({ queryKey: ["getMyContents"] });
      toast({ title: "타비오 오리지널 신청을 완료했어요" });
    },
    onError: handleErrorWithToast,
  });
  // The guard has to know both whether there is text to lose and whether a request is running. The
  // function it returns is kept for the successful end of a submission.
  const leave = useLeaveGuard({ isOn: isTouched, isSaving: isPending, ask: confirmDiscard });
  return {
    isPending,
    // Callbacks given to mutate run after those of useMutation, and are skipped if the component
    // has unmounted by then. A failed request never calls leave, so the entries stay for another
    // try.
    submitOriginal: (body: OriginalSubmissionInput) => mutate(body, { onSuccess: leave }),
  };
}

/** The information below the form. */
const TavioOriginalSubmissionListContent: { title: string; bullets: string[] }[] = [
  {
    title: "누가 신청할 수 있나요?",
    bullets: [
      "공식 크리에이터라면 누구나 신청할 수 있어요.",
      "아직 공개하지 않은 작품만 신청할 수 있어요.",
      "직접 쓴 작품이어야 하고, 다른 곳에 올린 적이 없어야 해요.",
    ],
  },
  {
    title: "심사는 어떻게 진행되나요?",
    bullets: [
      "담당자가 신청 순서대로 작품을 끝까지 읽어요.",
      "결과는 내 작품에서 확인할 수 있어요.",
      "합격하면 남겨 주신 이메일과 연락처로 계약 절차를 안내해 드려요.",
    ],
  },
  {
    title: "꼭 확인해 주세요",
    bullets: [
      "심사 중에는 작품을 수정하거나 공개할 수 없어요.",
      "신청을 취소하면 다시 신청할 수 있지만, 순서는 처음부터예요.",
      "이메일이나 연락처가 틀리면 합격 안내를 받지 못할 수 있어요.",
    ],
  },
];

/**
 * The email and introduction limits are handed to their inputs. The phone limit is applied by hand
 * after the non-digits are removed: a pasted 3-4-4 number with two hyphens has 13 characters and
 * keeps all 11 digits, whereas a cut at 11 characters first would leave 9.
 */
const MAX_LENGTHS = { email: 100, phoneNumber: 11, introduction: 500 };
/**
 * The introduction box is held between its minHeight of 120 and this height, and longer text
 * scrolls inside it.
 */
const MAX_HEIGHT = 300;
const GUIDE = {
  title: "타비오 오리지널이란?",
  url: `${COMPANY_LINKS.CUSTOMER_CENTER}/guide/creator/info/what-is-tavio-originals`,
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20, gap: 28 },
  introduction: { maxHeight: MAX_HEIGHT },
});

export function TavioOriginalSubmissionForm({ contentId }: { contentId: string }) {
  const openUrl = useOpenUrl();
  const [email, setEmail] = useState("");
  const [phoneNumber, setPhoneNumber] = useState("");
  const [introduction, setIntroduction] = useState("");
  // Joining the three strings gives an empty one just when all of them are empty, so clearing
  // every field makes the form untouched again.
  const isTouched = `${email}${phoneNumber}${introduction}` !== "";
  const { submitOriginal, isPending } = usePostOriginalSubmission({ isTouched });
  // Asks for an @ anywhere in the email and at least one digit in the phone number. The
  // introduction plays no part, as it is optional.
  const isValid = email.includes("@") && phoneNumber !== "";

  // Stays the same function until contentId changes, which the focus effect below depends on.
  // Properties are spread last, so an event can add to the base values or replace them.
  const log = useCallback(
    (event: string, properties = {}) =>
      Analytics.logEvent(event, {
        character_id: contentId,
        is_for_funnel: false,
        service_detail: "my_character",
        ...properties,
      }),
    [contentId],
  );
  // Logs a view each time the screen gains focus, not just on mount. If log were a new function on
  // every render, each keystroke would run this effect again and count as another view.
  useFocusEffect(useCallback(() => log("imp_tavio_original_submit_info_btn"), [log]));

  function submit() {
    // Repeats what the button shows through disabled and loading, so a press that still gets
    // through opens no dialog and logs nothing.
    if (!isValid || isPending) return;
    const logChoice = (button_type: string) =>
      log("click_original_submit_confirm_modal_btn", { button_type });
    // The press is logged before the appearance of the dialog, which keeps the funnel events in
    // the order in which they happen.
    log("click_tavio_original_submit_info_btn");
    log("imp_original_submit_confirm_modal_btn");
    void Dialog.show({
      title: "타비오 오리지널을 신청하시겠어요?",
      description: "신청된 작품은 수정이 불가하며,\n신청을 취소해야 가능해요.",
      primaryActionLabel: "확인",
      // Nothing is sent until this runs. Cancelling logs the choice and leaves the entries as they
      // were.
      onPressPrimaryAction() {
        logChoice("confirm");
        // An empty introduction spreads to nothing, so its key is absent from the body rather than
        // sent as an empty string.
        submitOriginal({ contentId, email, phoneNumber, ...(introduction && { introduction }) });
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: () => logChoice("cancel"),
    });
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Typo fontColor="lineGray1">아래 항목을 작성해주세요</Typo>
      <Field label="이메일" isRequired>
        <Input
          accessibilityLabel="이메일"
          placeholder="이메일을 입력해 주세요"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          maxLength={MAX_LENGTHS.email}
          readOnly={isPending}
          value={email}
          onChangeText={setEmail}
        />
      </Field>
      <Field label="연락처" isRequired length={phoneNumber.length} maxLength={MAX_LENGTHS.phoneNumber}>
        <Input
          accessibilityLabel="연락처"
          placeholder="- 없이 입력해 주세요"
          keyboardType="number-pad"
          autoComplete="tel"
          readOnly={isPending}
          value={phoneNumber}
          // A pasted number may have hyphens, which don't count.
          onChangeText={(text) => setPhoneNumber(text.replace(/\D/g, "").slice(0, MAX_LENGTHS.phoneNumber))}
        />
      </Field>
      <Field label="소개글" length={introduction.length} maxLength={MAX_LENGTHS.introduction}>
        <TextArea.Container
          value={introduction}
          onChangeText={setIntroduction}
          maxLength={MAX_LENGTHS.introduction}
        >
          <TextArea.Input
            accessibilityLabel="소개글"
            placeholder="작품에 대한 소개를 작성해 주세요"
            minHeight={120}
            scrollEnabled
            readOnly={isPending}
            style={styles.introduction}
          />
        </TextArea.Container>
      </Field>
      <Divider />
      <VStack gap={20}>
        {TavioOriginalSubmissionListContent.map(({ title, bullets }) => (
          <BulletList
            key={title}
            title={title}
            titleSize="sm"
            titleWeight="semibold"
            bullets={bullets}
            bulletSize="sm"
            gap={4}
          />
        ))}
        <Pressable accessibilityRole="link" pressedEffect onPress={() => void openUrl(GUIDE)}>
          <Typo size="sm" fontColor="lineGray1" textDecorationLine="underline">
            자세히 보러가기
          </Typo>
        </Pressable>
      </VStack>
      <Button
        fullWidth
        variant="brand"
        label="신청하기"
        loading={isPending}
        disabled={!isValid}
        onPress={submit}
      />
    </ScrollView>
  );
}
