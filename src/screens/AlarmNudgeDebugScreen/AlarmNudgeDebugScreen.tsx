/*
 * Drives a debug page for alarm nudges: buttons that preview a nudge, the global limits, and a
 * card per nudge type with its status and a reset. The figures come from getAlarmNudgeDebugInfo,
 * called during render, and travel down to TypeCard and Row as plain props. Resets go through the
 * store's actions and then bump refreshCount, which brings a new render and so a new reading.
 * Previews go straight to previewNudge and leave that counter alone.
 */
import dayjs from "dayjs";
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Panel } from "@/components/devTools/Panel";
import {
  getAlarmNudgeDebugInfo,
  useAlarmNudgeStore,
} from "@/features/notifications/nudges/useAlarmNudgeStore";
import { NUDGE_LABELS, PREVIEWS, previewNudge } from "./nudgePreviews";

type RowProps = { label: string; value: string; note?: string; color?: ColorToken };

/**
 * An empty note is dropped like a missing one, so formatRelativeTime's result for a null time can
 * be passed without a check. The color applies to the value; label and note keep fixed tones.
 */
const Row = ({ label, value, note, color = "foreground" }: RowProps) => (
  <HStack justifyContent="space-between" alignItems="flex-start" gap={12}>
    <Typo size="sm" fontColor="mutedForeground">
      {label}
    </Typo>
    <VStack alignItems="flex-end">
      <Typo size="sm" fontColor={color}>
        {value}
      </Typo>
      {note ? (
        <Typo size="xs" fontColor="lineGray2">
          {note}
        </Typo>
      ) : null}
    </VStack>
  </HStack>
);

/**
 * Null gives a dash, so the row still has a value when no time is recorded.
 */
const formatDate = (time: string | null) => (time ? dayjs(time).format("YYYY-MM-DD HH:mm:ss") : "-");

/**
 * Picks the largest whole unit and rounds down: 59 stays in minutes, 90 gives 1시간 전, 1439 gives
 * 23시간 전 and 1440 gives 1일 전.
 */
function formatRelativeTime(time: string | null): string {
  if (!time) return "";
  // diff drops fractions, so a time 30 seconds ago reads as 0분 전.
  const minutes = dayjs().diff(time, "minute");
  if (minutes < 60) return `(${minutes}분 전)`;
  return minutes < 1440 ? `(${Math.floor(minutes / 60)}시간 전)` : `(${Math.floor(minutes / 1440)}일 전)`;
}

/**
 * Derived from the function's return type, so a field changed there surfaces here as a type error.
 */
type Info = ReturnType<typeof getAlarmNudgeDebugInfo>;
type Props = { info: Info["types"][number]; maxDismissCount: number; onReset: () => void };

/**
 * The permanent block is tested first because it outranks canShow. The const assertions keep the
 * color names literal, which lets TypeCard use them to index colors.
 */
function getStatus({ isPermanentlyBlocked, canShow }: Props["info"]) {
  if (isPermanentlyBlocked) return { label: "영구 차단", color: "destructive" } as const;
  return canShow
    ? ({ label: "노출 가능", color: "green" } as const)
    : ({ label: "쿨다운 중", color: "yellow" } as const);
}

/**
 * Keeps no state of its own: the status is worked out from info on each render, and the reset is
 * left to the parent.
 */
function TypeCard({ info, maxDismissCount, onReset }: Props) {
  const { type, cooldownDays, lastShownAt, dismissCount, isPermanentlyBlocked } = info;
  const { colors } = useColors();
  const { label, color } = getStatus(info);
  // The cooldown is compared with null explicitly, so 0 would print as 0일 and not as 없음. An
  // undefined color makes Row fall back to its default.
  return (
    <VStack gap={8} p={12} borderRadius={8} borderWidth={1} borderColor="border">
      <HStack justifyContent="space-between" alignItems="center">
        <VStack>
          <Typo size="sm" weight="bold">
            {NUDGE_LABELS[type]}
          </Typo>
          <Typo size="xs" fontColor="lineGray2">
            {type}
          </Typo>
        </VStack>
        <Badge label={label} size="large" bgColor={colors[color]} textColor={colors.whiteAllMode} />
      </HStack>
      <Row label="쿨다운 일수" value={cooldownDays === null ? "없음" : `${cooldownDays}일`} />
      <Row label="마지막 노출" value={formatDate(lastShownAt)} note={formatRelativeTime(lastShownAt)} />
      <Row
        label="거절 횟수"
        value={`${dismissCount} / ${maxDismissCount}`}
        color={isPermanentlyBlocked ? "destructive" : undefined}
      />
      <Button fullWidth size="small" variant="secondary" label="이 타입 초기화" onPress={onReset} />
    </VStack>
  );
}

const styles = StyleSheet.create({ content: { padding: 20, gap: 16 } });
const button = { size: "small", variant: "secondary" } as const;

/** Shows the state and a preview of each nudge. */
export default function AlarmNudgeDebugScreen() {
  const { resetAll, resetLastShownAt, resetType } = useAlarmNudgeStore();
  // The nudges' state depends on the time, so it is read again with each refresh.
  const [refreshCount, setRefreshCount] = useState(0);
  // The functional update counts quick repeated presses correctly.
  const refresh = () => setRefreshCount((known) => known + 1);
  const info = getAlarmNudgeDebugInfo();
  // Wraps a reset into a press handler. The reset comes first, so that the render set off by
  // refresh reads the state after it.
  const withRefresh = (reset: () => void) => () => {
    reset();
    refresh();
  };
  // With refreshCount as its key, the ScrollView is remounted on a refresh, which also returns it
  // to the top. Preview labels serve as React keys and must stay unique; the label is split off so
  // that the rest of the entry is the request.
  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="알림 넛지 디버그"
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
        <Panel title="바텀시트 테스트">
          <Typo size="xs" fontColor="mutedForeground">
            쿨다운 체크 없이, 시간 기록 없이 바텀시트를 미리보기합니다
          </Typo>
          {PREVIEWS.map(({ label, ...request }) => (
            <Button key={label} {...button} fullWidth label={label} onPress={() => previewNudge(request)} />
          ))}
        </Panel>
        <Panel title="글로벌 설정">
          <Row label="글로벌 쿨다운" value={`${info.globalCooldownHours}시간`} />
          <Row label="영구 비노출 거절 횟수" value={`${info.maxDismissCount}회`} />
          <Row
            label="마지막 노출 시간"
            value={formatDate(info.globalLastShownAt)}
            note={formatRelativeTime(info.globalLastShownAt)}
          />
          <HStack gap={8}>
            <Button {...button} flex={1} label="전체 초기화" onPress={withRefresh(resetAll)} />
            <Button {...button} flex={1} label="노출시간 초기화" onPress={withRefresh(resetLastShownAt)} />
          </HStack>
        </Panel>
        <Panel title="타입별 상태">
          {info.types.map((each) => (
            <TypeCard
              key={each.type}
              info={each}
              maxDismissCount={info.maxDismissCount}
              onReset={withRefresh(() => resetType(each.type))}
            />
          ))}
        </Panel>
      </ScrollView>
    </ScreenLayout>
  );
}
