/*
 * Turns a found account into a ResultRow with portrait, nickname, introduction and a line of
 * counts.
 */
import { Portrait } from "@/components/common/images/Portrait";
import type { ProfileSearchItem } from "@/features/search/records";
import { ResultRow } from "./ResultRow";

type Props = { profile: ProfileSearchItem; onPressItem: (profile: ProfileSearchItem) => void };

const SIDE = 52;

export function UserProfileItem({ profile, onPressItem }: Props) {
  // The defaults serve the display only, such as 0 followers for a missing count. A press passes
  // on the profile as it came.
  const { nickname = "", introduction, profileImage, followerCount = 0, contentCount = 0 } = profile;
  return (
    <ResultRow
      picture={<Portrait uri={profileImage?.w600} side={SIDE} />}
      title={nickname}
      description={introduction}
      figures={`팔로워 ${followerCount}명 • 작품 ${contentCount}개`}
      onPress={() => onPressItem(profile)}
    />
  );
}
