import ChevronDown from "lucide-react-native/icons/chevron-down";
import X from "lucide-react-native/icons/x";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import type { ReportData } from "@/features/userActions/records";
import type { UploadServiceType } from "@/services/images/UploadServiceType";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ReportImagePicker } from "./ReportImagePicker";
import { RequiredMark } from "./RequiredMark";
import { useFollowCaret } from "./useFollowCaret";
import { NO_REPORT_TYPE, useReportType } from "./useReportType";
import { useUploadReportImages } from "./useUploadReportImages";
import { workReportReasons } from "./workReportReasons";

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

const LONGEST = 500;
const TEXT_HEIGHT = 230;

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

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
  const { scrollProps, sectionProps, inputProps, follow } = useFollowCaret(reason);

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
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={20} pv={12}>
          <Button
            fullWidth
            label="제출"
            loading={isSending}
            disabled={currentType === NO_REPORT_TYPE || (needsWords && reason === "")}
            onPress={() => void submit()}
          />
        </VStack>
      }
    >
      <TopNavigation
        title={title}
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
      <ScrollView {...scrollProps} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Typo size="lg" weight="semibold">
          아래 항목을 보고 신고 사유를 선택해 주세요
        </Typo>
        <View {...sectionProps}>
          <VStack gap={12}>
            <Typo size="sm" weight="medium">
              신고 사유
              <RequiredMark />
            </Typo>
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
            <TextArea.Container
              value={reason}
              onChangeText={(next) => {
                follow(next);
                setReason(next);
              }}
              maxLength={LONGEST}
            >
              <TextArea.Input
                {...inputProps}
                minHeight={TEXT_HEIGHT}
                readOnly={isSending}
                accessibilityLabel="신고 사유 설명"
                placeholder={`사유를 작성해주세요. (${needsWords ? "필수" : "선택"})`}
              />
            </TextArea.Container>
          </VStack>
        </View>
        <ReportImagePicker {...images} />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
