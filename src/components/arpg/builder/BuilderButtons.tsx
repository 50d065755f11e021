import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { replaceBuilder } from "@/features/arpg/builder/replaceBuilder";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  gameId: string;
  funnelId?: string;
  isNextEnabled: boolean;
  onPressNext: () => Promise<void>;
};

/** Out of the builder to the player's cards, or on to its next step. */
export function BuilderButtons({ gameId, funnelId, isNextEnabled, onPressNext }: Props) {
  const navigation = useRootNavigation();
  const [isGoingOn, setGoingOn] = useState(false);

  function leave() {
    const params = { funnelId, gameId };
    const isBelow = navigation.getState()?.routes.some(({ name }) => name === "ARPGCharacterCardListScreen");
    if (isBelow) navigation.navigate("ARPGCharacterCardListScreen", params);
    else replaceBuilder(navigation, { name: "ARPGCharacterCardListScreen", params });
  }

  return (
    <>
      <Button flex={1} variant="secondary" label="취소" onPress={leave} />
      <Button
        flex={1}
        label="다음"
        disabled={!isNextEnabled}
        loading={isGoingOn}
        onPress={() => {
          setGoingOn(true);
          void onPressNext().finally(() => setGoingOn(false));
        }}
      />
    </>
  );
}
