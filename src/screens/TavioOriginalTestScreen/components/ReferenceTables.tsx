/*
 * Draws two static help tables for the tester: what leads to each status, and which actions the
 * menu then offers. Both are drawn from the constants, in the order of their keys.
 */
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Panel } from "@/components/devTools/Panel";

/**
 * Each key is shown as a badge and its text beside it. The texts are fixed, so they follow the
 * real rules only if edited along with them.
 */
const STATUSES = {
  NONE: "공개 콘텐츠, original 없음",
  CAN_SUBMIT: "비공개/링크공개 + canSubmit: true",
  REVIEWING: "submissionStatus: reviewing",
  COMPLETED: "submissionStatus: completed",
  BLOCKED: "isBlocked: true (어드민 설정)",
  TAVIO_ORIGINAL: "isOriginal: true",
};
/**
 * The first key joins two statuses that share a row, and the last stands for the remaining ones.
 */
const ACTIONS = {
  "REVIEWING / COMPLETED": "신청 취소만 가능",
  TAVIO_ORIGINAL: "수정만 가능 (isEditBlocked시 수정도 불가 모달)",
  "그 외": "수정, 삭제, 공개범위 변경 모두 가능",
};

export const ReferenceTables = () => (
  <>
    <Panel title="TavioOriginalStatus 매핑 참고">
      {Object.entries(STATUSES).map(([status, description]) => (
        <HStack key={status} gap={8} alignItems="center">
          <Badge size="medium" type="secondary" label={status} />
          <Typo size="xs" style={{ flexShrink: 1 }}>
            {description}
          </Typo>
        </HStack>
      ))}
    </Panel>
    <Panel title="액션시트 동작 참고">
      {Object.entries(ACTIONS).map(([status, actions]) => (
        <HStack key={status} gap={8}>
          <Typo size="xs" weight="bold" flex={1}>
            {status}
          </Typo>
          <Typo size="xs" flex={2}>
            {actions}
          </Typo>
        </HStack>
      ))}
    </Panel>
  </>
);
