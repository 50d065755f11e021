import { useEffect } from "react";
import { View } from "@/components/common/design/View";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

type Props = {
  /** Shows or hides the room's own cover: it would hide the question, and returns with the room. */
  cover: (isShown: boolean) => void;
};

/** Stands in for a room that is brought to its newest version. */
export function UpdatePlaceholder({ cover }: Props) {
  useEffect(() => {
    cover(false);
    return () => cover(true);
  }, [cover]);
  return (
    <View flex items="center" justify="center" bg="background">
      <PebbitLoadingIndicator />
    </View>
  );
}
