import { useThrottledValue } from "@/components/common/hooks/useThrottledValue";
import { useGetStoryTastePreview } from "./useGetStoryTastePreview";

type Selection = { hasChanges: boolean; selectedTagCodes: string[] };

const PAUSE_MS = 1000;

/** Follows the choice, at most once a second while it is being changed. */
export function useContentPreferencePreview({ hasChanges, selectedTagCodes }: Selection) {
  const throttled = useThrottledValue(selectedTagCodes, PAUSE_MS);
  return useGetStoryTastePreview({ tagCodes: hasChanges ? throttled : selectedTagCodes });
}
