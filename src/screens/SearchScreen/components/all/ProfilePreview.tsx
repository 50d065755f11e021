/*
 * Lists accounts found by a search under a header that opens the user tab; a press logs the
 * nickname and opens the profile by zorliUid.
 */
import type { ProfileSearchItem } from "@/features/search/records";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { UserProfileItem } from "../people/UserProfileItem";
import { RowSection } from "./RowSection";

type Props = {
  query: string;
  jumpTo?: (key: string) => void;
  profiles: ProfileSearchItem[];
  totalCount: number;
};

export function ProfilePreview({ query, jumpTo, profiles, totalCount }: Props) {
  const navigation = useRootNavigation();
  // The navigation hook stands above this return, so it runs even with no profiles.
  if (profiles.length === 0) return null;
  return (
    <RowSection title="계정" totalCount={totalCount} onPressAll={() => jumpTo?.("user")}>
      {profiles.map((profile) => (
        <UserProfileItem
          key={`${query}-${profile._id}`}
          profile={profile}
          onPressItem={({ nickname, zorliUid }) => {
            SearchScreenAnalytics.logPressProfileItem({ nickname });
            // push adds a new screen even when another profile is already open in the stack.
            navigation.push("UserProfileScreen", { zorliUid });
          }}
        />
      ))}
    </RowSection>
  );
}
