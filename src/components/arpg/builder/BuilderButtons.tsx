/*
 * Renders the two buttons for a builder step: one leaves the builder for the character card list,
 * the other runs the caller's async action and shows a loading state until it settles.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { leaveBuilder } from "@/features/arpg/characterBuilder";

type Props = {
  gameId: string;
  funnelId?: string;
  isNextEnabled: boolean;
  onPressNext: () => Promise<void>;
};

export function BuilderButtons({ gameId, funnelId, isNextEnabled, onPressNext }: Props) {
  const [isLoading, setIsLoading] = useState(false);

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="취소"
        onPress={() =>
          void leaveBuilder({ name: "ARPGCharacterCardListScreen", params: { funnelId, gameId } })
        }
      />
      <Button
        flex={1}
        label="다음"
        disabled={!isNextEnabled}
        loading={isLoading}
        onPress={() => {
          setIsLoading(true);
          // `finally` also runs after a rejection, so a failed step doesn't leave the button
          // loading.
          void onPressNext().finally(() => setIsLoading(false));
        }}
      />
    </>
  );
}
