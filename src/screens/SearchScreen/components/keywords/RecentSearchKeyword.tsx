/*
 * Shows one recent word as a chip that hands the word on when pressed and asks for its deletion by
 * the cross. Impressions are tracked only while the screen has focus, so returning to it starts
 * the tracking again.
 */
import X from "lucide-react-native/icons/x";
import { useEffect } from "react";
import { Chip } from "@/components/common/design/Chip";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

type Props = {
  keyword: string;
  onPress: (keyword: string) => void;
  onDelete: (keyword: string) => void;
};

export function RecentSearchKeyword({ keyword, onPress, onDelete }: Props) {
  const isFocused = useIsScreenFocused();
  const { startTracking, reset, impIdsRef } = useViewImpressionTracking();
  useEffect(() => {
    if (!isFocused) return;
    startTracking(([impId = ""]) => SearchScreenAnalytics.logImpRecentSearchKeyword({ keyword, impId }));
    return reset;
  }, [isFocused, keyword, startTracking, reset]);

  return (
    <Chip
      variant="outline"
      label={keyword}
      rightIcon={X}
      onRightIconPress={() => onDelete(keyword)}
      onPress={() => {
        // Logged before the parent is told, with the id the ref holds at that moment, or an empty
        // one. A press on the cross logs nothing here.
        SearchScreenAnalytics.logClickRecentSearchKeyword({ keyword, impId: impIdsRef.current[0] ?? "" });
        onPress(keyword);
      }}
    />
  );
}
