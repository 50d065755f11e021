/*
 * Draws the bar at the top of an invitation: the manager's picture on the left, and beside it two
 * rows, the party's title with the menu button and the manager's nickname with the member count.
 * It holds no state; the press on the menu button goes straight to the caller.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { MemberCountField, NicknameField, ProfileImageField } from "@/components/partyChat/PartyInfo";
import type { PartyChatInfo } from "@/features/partyChat/records";

/**
 * The manager's picture and nickname come as flat strings, so the caller takes them out of the
 * party's manager object.
 */
type Props = Pick<PartyChatInfo, "chatModelId" | "title" | "maxMemberCount" | "currentMemberCount"> & {
  profileImageUrl: string;
  managerNickname: string;
  onPressMore: () => void;
};

/**
 * React Native doesn't shrink a flex child by default. With this, a long title gives way, wraps
 * and is cut after two lines, where it would otherwise push the menu button out of the row.
 */
const styles = { shrinking: { flexShrink: 1 } } as const;

export const InvitationHeader = ({
  chatModelId,
  profileImageUrl,
  title,
  managerNickname,
  maxMemberCount,
  currentMemberCount,
  onPressMore,
}: Props) => (
  <HStack alignItems="center" gap={12} ph={20} pv={12} bgColor="card">
    <ProfileImageField imageUrl={profileImageUrl} chatModelId={chatModelId} />
    <VStack flex={1} gap={8}>
      <HStack alignItems="flex-start" justifyContent="space-between" gap={8}>
        <Typo weight="semibold" numberOfLines={2} style={styles.shrinking}>
          {title}
        </Typo>
        <ThemedIcon.Pressable
          color="lineGray3"
          width={24}
          hitSlop={hitSlop.small}
          accessibilityRole="button"
          accessibilityLabel="더보기"
          onPress={onPressMore}
        >
          <EllipsisVertical />
        </ThemedIcon.Pressable>
      </HStack>
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <NicknameField nickname={managerNickname} size="sm" />
        <MemberCountField currentMemberCount={currentMemberCount} maxMemberCount={maxMemberCount} />
      </HStack>
    </VStack>
  </HStack>
);
