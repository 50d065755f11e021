import { useEffect, useRef, useState } from "react";
import { useGetStoryTastePreview } from "./useGetStoryTastePreview";

/** Follows a value, at most once each `pause`: the first change at once, the last one in any case. */
function useThrottledValue<Value>(value: Value, pause: number): Value {
  const [followed, setFollowed] = useState(value);
  const followedAt = useRef(0);
  // A list that is made anew for each drawing is the same while it says the same.
  const text = JSON.stringify(value);
  const newest = useRef(value);
  useEffect(() => {
    newest.current = value;
  });
  useEffect(() => {
    const follow = () => {
      followedAt.current = Date.now();
      setFollowed((known) => (JSON.stringify(known) === text ? known : newest.current));
    };
    const timer = setTimeout(follow, Math.max(0, followedAt.current + pause - Date.now()));
    return () => clearTimeout(timer);
  }, [text, pause]);
  return followed;
}

type Selection = { hasChanges: boolean; selectedTagCodes: string[] };

const PAUSE_MS = 1000;

/** Follows the choice, at most once a second while it is being changed. */
export function useContentPreferencePreview({ hasChanges, selectedTagCodes }: Selection) {
  const throttled = useThrottledValue(selectedTagCodes, PAUSE_MS);
  return useGetStoryTastePreview({ tagCodes: hasChanges ? throttled : selectedTagCodes });
}
