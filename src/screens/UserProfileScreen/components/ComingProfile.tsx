import { View } from "@/components/common/design/View";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useOnboardingCheck } from "@/features/userProfile/queries";

/** Stands until the profile has come. Nobody's is asked for before the viewer's own state is known. */
export function ComingProfile() {
  const { data, errorUpdateCount, refetch } = useOnboardingCheck();
  return (
    <View bg="card" style={layout.flex}>
      <TopNavigation back />
      {!data && errorUpdateCount > 0 ? (
        <ListFailure title="프로필을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <ListLoading />
      )}
    </View>
  );
}
