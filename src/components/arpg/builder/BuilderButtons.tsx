import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { getCharacterCardsPath } from "@/features/arpg/api/postARPGCharacterCard";
import { leaveBuilder } from "@/features/arpg/builder/leaveBuilder";
import { forgetReturned } from "@/services/http/orders";

type Props = {
  gameId: string;
  funnelId?: string;
  isNextEnabled: boolean;
  onPressNext: () => Promise<void>;
};

/** Out of the builder to the player's cards, or on to its next step. */
export function BuilderButtons({ gameId, funnelId, isNextEnabled, onPressNext }: Props) {
  const [isGoingOn, setGoingOn] = useState(false);

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="취소"
        onPress={() => {
          // Nor does a character that was refused come back.
          forgetReturned(({ place }) => place === getCharacterCardsPath(gameId));
          void leaveBuilder({ name: "ARPGCharacterCardListScreen", params: { funnelId, gameId } });
        }}
      />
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
