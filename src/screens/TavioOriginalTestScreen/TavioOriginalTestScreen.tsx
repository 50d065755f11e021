/*
 * Renders the mock works group by group, each through the real list item, so that its look and its
 * menus can be tried without server data. Above each item, a strip shows the status worked out for
 * it and the raw fields behind that status. The same status goes to the item, so the strip and the
 * item can be compared. Mock handlers stand in for the item's actions, and two tables at the
 * bottom tell the tester what to expect.
 */
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { Fragment, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Panel } from "@/components/devTools/Panel";
import { MyContentListItem } from "@/components/myContent/MyContentListItem";
import {
  getContentItemTavioOriginalStatus,
  getShouldShowTavioOriginalStats,
} from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { MOCK_GROUPS } from "./mockWorks";
import { useMockHandlers } from "./useMockHandlers";

/**
 * One name and value pair from a work's original record. The highlight is decided by getFields,
 * and the badge merely colours by it.
 */
type FieldProps = { label: string; value: boolean | string; highlight: boolean };

/**
 * String() is needed because React renders nothing for a bare true or false.
 */
const FieldBadge = ({ label, value, highlight }: FieldProps) => (
  <HStack ph={6} pv={2} gap={4} borderRadius={4} bgColor={highlight ? "yellow" : "secondary"}>
    <Typo size="2xs" fontColor={highlight ? "primary" : "lineGray3"}>{`${label}:`}</Typo>
    <Typo size="2xs" weight="bold" fontColor={highlight ? "primary" : "lineGray2"}>
      {String(value)}
    </Typo>
  </HStack>
);

/**
 * Turns the original record into badges in a fixed order: the four flags first, then the
 * submission status if there is one. A work without the record gives no badges, and
 * ContentOriginalInfo then prints a line saying so.
 */
function getFields({ original }: MyContentItem): FieldProps[] {
  if (!original) return [];
  const { isOriginal, canSubmit = false, isBlocked, isEditBlocked, submissionStatus } = original;
  // Flags that are undefined are dropped, while false ones stay without a highlight. canSubmit
  // defaults to false, so it is shown even when the record lacks it. For canSubmit true and
  // isOriginal false, the result is a plain isOriginal badge and a highlighted canSubmit one.
  const flags = Object.entries({ isOriginal, canSubmit, isBlocked, isEditBlocked }).flatMap(
    ([label, value]) => (value === undefined ? [] : [{ label, value, highlight: value }]),
  );
  // A status is text rather than a flag, so it is highlighted whenever it is present.
  return submissionStatus
    ? [...flags, { label: "submissionStatus", value: submissionStatus, highlight: true }]
    : flags;
}

/**
 * The first badge holds the status derived from visibility and the record together. The rest show
 * the record as it is, which helps to trace why a status came out.
 */
const ContentOriginalInfo = ({ content }: { content: MyContentItem }) => (
  <HStack flexWrap="wrap" gap={6} p={8} borderRadius={8} bgColor="muted" alignItems="center">
    <Badge
      size="medium"
      type="primary"
      label={getContentItemTavioOriginalStatus(content.visibility, content.original)}
    />
    {getFields(content).map((field) => (
      <FieldBadge key={field.label} {...field} />
    ))}
    {!content.original && (
      <Typo size="2xs" fontColor="lineGray3">
        original: undefined
      </Typo>
    )}
  </HStack>
);

/**
 * Written by hand for the tester and not derived from the status function, so a change in those
 * rules has to be copied here.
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
 * A key here may stand for several statuses, unlike in the table above, and the last row covers
 * those not named.
 */
const ACTIONS = {
  "REVIEWING / COMPLETED": "신청 취소만 가능",
  TAVIO_ORIGINAL: "수정만 가능 (isEditBlocked시 수정도 불가 모달)",
  "그 외": "수정, 삭제, 공개범위 변경 모두 가능",
};

const ReferenceTables = () => (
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

const GUIDE = [
  "• 각 아이템의 더보기(⋯) 버튼을 눌러 액션시트 확인",
  "• 타비오 오리지널 Stats 영역 클릭하여 동작 확인",
  "• 카드 클릭, 차단 정보 등 인터랙션 테스트",
];

const styles = StyleSheet.create({ content: { padding: 20, gap: 24 } });

/** Lists sample works in every state. */
export default function TavioOriginalTestScreen() {
  // Serves as the key of the ScrollView. A new number makes React discard the whole list and mount
  // it afresh, which resets the scroll position and any local state in the items. The mock works
  // are constants and stay the same.
  const [refreshCount, setRefreshCount] = useState(0);
  // showToast is taken out for the refresh button, and the remaining handlers are spread into
  // every list item.
  const { showToast, ...handlers } = useMockHandlers();
  function refresh() {
    setRefreshCount(refreshCount + 1);
    showToast("새로고침 완료");
  }
  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="타비오 오리지널 테스트"
        RightElement={
          <ThemedIcon.Pressable
            accessibilityRole="button"
            accessibilityLabel="새로고침"
            hitSlop={10}
            width={18}
            color="lineGray1"
            onPress={refresh}
          >
            <RefreshCw />
          </ThemedIcon.Pressable>
        }
      />
      <ScrollView key={refreshCount} contentContainerStyle={styles.content}>
        <Panel title="테스트 가이드">
          {GUIDE.map((line) => (
            <Typo key={line} size="sm">
              {line}
            </Typo>
          ))}
        </Panel>
        {MOCK_GROUPS.map(({ id, title, description, works }, group) => (
          <VStack key={id} gap={12}>
            <HStack gap={8} alignItems="center">
              <Badge size="number" type="brand" label={group + 1} />
              <Typo weight="bold">{title}</Typo>
            </HStack>
            <Typo size="sm" fontColor="mutedForeground">
              {description}
            </Typo>
            <VStack gap={12} borderRadius={12} borderWidth={1} borderColor="border" p={12}>
              {works.map((content, index) => {
                // Worked out once per work, then used both as the item's status and to decide
                // whether its stats area is shown.
                const status = getContentItemTavioOriginalStatus(content.visibility, content.original);
                return (
                  <Fragment key={content._id}>
                    {index > 0 && <Divider />}
                    <ContentOriginalInfo content={content} />
                    <MyContentListItem
                      {...handlers}
                      content={content}
                      index={index}
                      adultAlertBlocked={false}
                      tavioOriginalStatus={status}
                      shouldShowTavioOriginalStats={getShouldShowTavioOriginalStats(status)}
                    />
                  </Fragment>
                );
              })}
            </VStack>
          </VStack>
        ))}
        <ReferenceTables />
      </ScrollView>
    </ScreenLayout>
  );
}
