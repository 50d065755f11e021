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

/** Why a work is reported. */
const workReportReasons: [type: string, label: string][] = [
  ["harmful", "유해한 내용이 있어요"],
  ["malicious", "악의적인 의도를 포함하고 있어요"],
  ["bad_quality", "대화가 통하지 않아요"],
  ["etc", "기타"],
];

const NO_REPORT_TYPE = "선택";

/** The reason of a report, out of those that its subject offers: each has a name for the server and one to read. */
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

/** The photos of a report. Moderators must see what is reported, so nothing is sorted out before. */
function useUploadReportImages(serviceType: UploadServiceType) {
  const upload = useUploadImage({ serviceType, skipModeration: true });
  return useUploadImages({ postImage: ({ image }) => upload(image) });
}

type Props = {
  title: string;
  uploadType: UploadServiceType;
  /** A work's unless told otherwise. */
  reasons?: [type: string, label: string][];
  /** A reason that says enough may go without words. */
  needsWords?: boolean;
  /** Tells of a failure itself, and fails then. */
  onSubmit: (report: ReportData) => Promise<unknown>;
};

/** Why something is reported, in the reader's words, with photos. It closes once the report has arrived. */
export function ReportForm({
  title,
  uploadType,
  reasons = workReportReasons,
  needsWords = true,
  onSubmit,
}: Props) {
  const navigation = useRootNavigation();
  const { currentType, label, onPressSelectType } = useReportType(reasons);
  const images = useUploadReportImages(uploadType);
  const [reason, setReason] = useState("");
  const [isSending, setSending] = useState(false);
  const isBusy = useRef(false);

  async function submit() {
    if (isBusy.current) return;
    isBusy.current = true;
    setSending(true);
    try {
      await onSubmit({ reportImages: images.imageUrls, reportReason: reason, reportType: currentType });
      navigation.goBack();
    } catch {
      isBusy.current = false;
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
      placeholder={`사유를 작성해주세요. (${needsWords ? "필수" : "선택"})`}
      photos={images}
      isSending={isSending}
      canSend={currentType !== NO_REPORT_TYPE && (!needsWords || reason !== "")}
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
