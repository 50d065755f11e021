/*
 * Builds the bar above a profile, with sharing for the owner and notification and overflow actions
 * for a visitor. It holds no state: the bell is derived from the profile record, and each press
 * goes straight to a handler from the caller.
 */
import Bell from "lucide-react-native/icons/bell";
import BellOff from "lucide-react-native/icons/bell-off";
import Ellipsis from "lucide-react-native/icons/ellipsis";
import Share2 from "lucide-react-native/icons/share-2";
import type { ReactElement } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import type { UserProfile } from "@/features/userProfile/records";

type Props = {
  isMyProfile: boolean;
  userProfile: UserProfile;
  onPressNotificationButton: () => void;
  onPressOverflowButton: () => void;
  onPressShareButton: () => void;
};

type ActionProps = { label: string; onPress: () => void; children: ReactElement };

/**
 * The content is just an icon, so the label is what a screen reader has to announce.
 */
const Action = ({ label, onPress, children }: ActionProps) => (
  <ThemedIcon.Pressable
    width={24}
    hitSlop={hitSlop.small}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    {children}
  </ThemedIcon.Pressable>
);

export function UserProfileTopNavigation({
  isMyProfile,
  userProfile: { isFollowing, notificationSetting },
  onPressNotificationButton,
  onPressOverflowButton,
  onPressShareButton,
}: Props) {
  // Only an explicit true counts as on. A missing setting or a missing newCharacter shows the
  // crossed-out bell.
  const hasAlarms = notificationSetting?.newCharacter === true;
  // The bell needs a followed profile, while the overflow button is there for every visitor. For
  // the owner this element is built but not rendered.
  const visitorActions = (
    <HStack gap={16} alignItems="center">
      {isFollowing && (
        <Action
          label={hasAlarms ? "새 작품 알림 켜짐" : "새 작품 알림 꺼짐"}
          onPress={onPressNotificationButton}
        >
          {hasAlarms ? <Bell /> : <BellOff />}
        </Action>
      )}
      <Action label="더보기" onPress={onPressOverflowButton}>
        <Ellipsis />
      </Action>
    </HStack>
  );
  return (
    <TopNavigation
      back
      title={isMyProfile ? "내 프로필" : "프로필"}
      RightElement={
        isMyProfile ? (
          <Action label="프로필 공유" onPress={onPressShareButton}>
            <Share2 />
          </Action>
        ) : (
          visitorActions
        )
      }
    />
  );
}
