/*
 * Connects a work's page to its release notes: an entry showing version and date, a compact
 * settings row, and a hook that supplies the press handler. The two components only display what
 * they get and call onPress. The hook's function logs the click and then opens the read-only sheet
 * with the same event parameters.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Layers from "lucide-react-native/icons/layers";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { Character, Story } from "@/features/content/records";
import { formatAnalyticsVersion, formatReleasedAt } from "@/features/contentUpdate/updateInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { useShowUpdateInfoReadOnlySheet } from "./UpdateInfoBottomSheet";

type Props = { version: number; releasedAt: string; onPress: () => void };

/** Link to the release notes on a work's page. */
export const ContentUpdateInfoEntry = ({ version, releasedAt, onPress }: Props) => (
  <VStack gap={12}>
    <Typo size="lg" weight="semibold" role="heading">
      업데이트 정보
    </Typo>
    <Pressable accessibilityRole="button" pressedEffect onPress={onPress}>
      <HStack alignItems="center" gap={12} borderWidth={1} borderColor="border" borderRadius={12} p={16}>
        <Typo weight="semibold">{`V${version}`}</Typo>
        <View width={1} height={12} bg="border" />
        <Typo size="sm" fontColor="lineGray1" style={{ flex: 1 }}>
          {formatReleasedAt(releasedAt)}
        </Typo>
        <ThemedIcon color="lineGray3" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </HStack>
    </Pressable>
  </VStack>
);

/**
 * Only the fields needed for the sheet and its events, so stories and characters both fit.
 */
type Work = Pick<Story | Character, "_id" | "name" | "visibility" | "updateInfo">;

/** Returns a function that opens the work's release notes. */
export function useContentUpdate(work: Work, properties: { feature_name: string; is_owner: boolean }) {
  const showSheet = useShowUpdateInfoReadOnlySheet();
  return () => {
    // Without update info a press does nothing: no event is logged and no sheet opens.
    if (!work.updateInfo) return;
    const { version, releaseNote, releasedAt } = work.updateInfo;
    // Shared by the click event and the sheet. The caller's properties come first, so the fixed
    // names after them win if a key occurs twice.
    const eventParams = {
      ...properties,
      character_id: work._id,
      character_name: work.name,
      entry_point: "content_detail",
      service_detail: "home",
      visibility: work.visibility,
    };
    // The version is formatted for analytics only here. The sheet gets the raw number as
    // toVersion.
    Analytics.logEvent("click_content_update_info_btn", {
      ...eventParams,
      update_version: formatAnalyticsVersion(version),
    });
    showSheet({ eventParams, updateInfo: { releaseNote, releasedAt, toVersion: version } });
  };
}

/**
 * The version is shown with a "V" in front, so 3 reads "V3". The caller decides hasUpdate, as the
 * row compares no versions.
 */
type UpdateInfoMenuRowProps = { version: number; hasUpdate: boolean; onPress: () => void };

/** Settings row with the work's version and a badge for updates. */
export const UpdateInfoMenuRow = ({ version, hasUpdate, onPress }: UpdateInfoMenuRowProps) => (
  <ChatRoomSettingItemMenu title={`V${version}`} Icon={Layers} hasNew={hasUpdate} onPress={onPress} />
);
