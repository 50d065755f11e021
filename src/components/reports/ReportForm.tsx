/*
 * Collects a report and hands it to `onSubmit`. The reason type comes from an action sheet, the
 * text from `WrittenForm`, and the photos are already uploaded by the time of sending, so the
 * report carries just their addresses. The submit button is enabled once a type is chosen and,
 * where required, a text is written. A ref guards against sending twice, while a state drives the
 * loading look. Success leaves the screen; failure keeps all input for another try.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useRef, useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import type { ReportData } from "@/features/userActions/records";
import type { UploadServiceType } from "@/services/imageUpload";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useUploadImages } from "./ReportImagePicker";
import { WrittenForm } from "./WrittenForm";

/**
 * The first item of each pair goes into the report as `reportType`; the second is what the user
 * reads.
 */
const WORK_REPORT_REASONS: [type: string, label: string][] = [
  ["harmful", "유해한 내용이 있어요"],
  ["malicious", "악의적인 의도를 포함하고 있어요"],
  ["bad_quality", "대화가 통하지 않아요"],
  ["etc", "기타"],
];

/**
 * Serves both as the state before a choice and as the label shown then, so no reason may use it as
 * its type.
 */
const NO_REPORT_TYPE = "선택";

/** The selected reason of a report. */
function useReportType<Type extends string>(reasons: [type: Type, label: string][]) {
  const showActionSheet = useActionSheet();
  const [currentType, setCurrentType] = useState<Type | typeof NO_REPORT_TYPE>(NO_REPORT_TYPE);
  return {
    currentType,
    label: reasons.find(([type]) => type === currentType)?.[1] ?? NO_REPORT_TYPE,
    onPressSelectType: () =>
      showActionSheet({
        actions: reasons.map(([type, label]) => (
          <ActionSheetItem key={type} title={label} onPress={() => setCurrentType(type)} />
        )),
      }),
  };
}

/** Uploads without moderation, since reported content is often not allowed. */
function useUploadReportImages(serviceType: UploadServiceType) {
  // `skipModeration` belongs to this upload alone; the image checks in `useUploadImages` still
  // apply.
  const upload = useUploadImage({ serviceType, skipModeration: true });
  return useUploadImages({ postImage: ({ image }) => upload(image) });
}

type Props = {
  title: string;
  uploadType: UploadServiceType;
  reasons?: [type: string, label: string][];
  /**
   * When false, the text may stay empty, but a reason type must still be chosen.
   */
  isReasonRequired?: boolean;
  /** Shows its own error and rejects when it fails. */
  onSubmit: (report: ReportData) => Promise<unknown>;
};

/** A report with a reason, a text and photos. The screen closes once it has been sent. */
export function ReportForm({
  title,
  uploadType,
  reasons = WORK_REPORT_REASONS,
  isReasonRequired = true,
  onSubmit,
}: Props) {
  const navigation = useRootNavigation();
  const { currentType, label, onPressSelectType } = useReportType(reasons);
  const images = useUploadReportImages(uploadType);
  const [reason, setReason] = useState("");
  const [isSending, setSending] = useState(false);
  // A ref, because it changes at once. A second tap before the next render would still see the old
  // `isSending`.
  const isSubmitted = useRef(false);

  async function submit() {
    if (isSubmitted.current) return;
    // Set before the first `await`, so that a second call returns early. It stays set after
    // success, which also blocks sending again while the screen closes.
    isSubmitted.current = true;
    setSending(true);
    try {
      await onSubmit({ reportImages: images.imageUrls, reportReason: reason, reportType: currentType });
      navigation.goBack();
    } catch {
      // Only a failure opens the form for another try. The error is swallowed here because
      // `onSubmit` has already shown it.
      isSubmitted.current = false;
      setSending(false);
    }
  }

  return (
    <WrittenForm
      title={title}
      intro={
        <Typo size="lg" weight="semibold">
          아래 항목을 보고 신고 사유를 선택해 주세요
        </Typo>
      }
      label="신고 사유"
      text={reason}
      onChangeText={setReason}
      textLabel="신고 사유 설명"
      placeholder={`사유를 작성해주세요. (${isReasonRequired ? "필수" : "선택"})`}
      photos={images}
      isSending={isSending}
      isValid={currentType !== NO_REPORT_TYPE && (!isReasonRequired || reason !== "")}
      onSend={() => void submit()}
    >
      <HStack.Pressable
        accessibilityRole="button"
        accessibilityLabel={`신고 사유 ${label}`}
        alignItems="center"
        justifyContent="space-between"
        height={48}
        ph={12}
        borderRadius={8}
        borderColor="input"
        onPress={onPressSelectType}
      >
        <Typo fontColor={currentType === NO_REPORT_TYPE ? "mutedForeground" : "primary"}>{label}</Typo>
        <ThemedIcon color="lineGray2">
          <ChevronDown />
        </ThemedIcon>
      </HStack.Pressable>
    </WrittenForm>
  );
}
