/*
 * Lists the terms of intervening above a confirm button. The component keeps no state and does not
 * close itself, so the callback has to record the agreement and hide the sheet.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { BulletList } from "@/components/common/popups/BulletList";

/**
 * The last entry treats using the feature as consent to everything above it, so a new term belongs
 * before it.
 */
const BULLETS = [
  "주사위 시스템에 대한 개입, 변경은 이루어지지 않습니다.",
  "레벨은 임의로 변경되지 않습니다.",
  "능력치는 턴 당, 최대 하나까지만 변동됩니다.",
  "LLM의 판단은 불완전하기 때문에 개입 내용이 반영되지 않을 수 있으며, 이로 인한 페빗의 환불은 불가능합니다.",
  "개입하기를 사용하는 경우, 위의 모든 내용을 확인하고 동의한 것으로 간주합니다.",
];

export const ARPGInterveneNoticeBottomSheet = ({
  onPressInterventionNoticeConfirm,
}: {
  onPressInterventionNoticeConfirm: () => void;
}) => (
  <VStack
    ph={20}
    gap={24}
    style={{ paddingTop: BOTTOM_SHEET_PADDING_TOP, paddingBottom: BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM }}
  >
    <BulletList
      title="개입하기 유의사항"
      titleSize="lg"
      titleWeight="bold"
      bullets={BULLETS}
      bulletSize="sm"
      gap={20}
    />
    <Button fullWidth label="확인" onPress={onPressInterventionNoticeConfirm} />
  </VStack>
);
