import { useEffect, useEffectEvent, useState } from "react";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { usePatchProfileAgreement } from "@/features/userProfile/usePatchProfileAgreement";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { useTipTurn } from "./useTipTurn";

type Props = { hasPlayGuide?: boolean };

/** Tells each person once that the menu above it holds the play guide. */
export function PlayGuideTooltip({ hasPlayGuide = true }: Props) {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id);
  const isDone = useUserProfileStore(({ userProfile }) =>
    userProfile?.agreements?.some(({ type, isAgreed }) => type === "PLAY_GUIDE" && isAgreed),
  );
  const { mutate } = usePatchProfileAgreement();
  const [stage, setStage] = useState<"waiting" | "shown" | "closed">("waiting");
  const isDue = Boolean(profileId && !isDone && hasPlayGuide);
  const isItsTurn = useTipTurn("playGuide", stage === "shown" || (stage === "waiting" && isDue));

  const noteShown = useEffectEvent(() => {
    if (stage !== "waiting" || !profileId) return;
    setStage("shown");
    mutate({ profileId, isAgreed: true, type: "PLAY_GUIDE" });
  });
  useEffect(() => {
    if (isItsTurn) noteShown();
  }, [isItsTurn]);

  if (!isItsTurn) return null;
  return (
    <Tooltip content="플레이 가이드를 볼 수 있어요" position="top-right" onClose={() => setStage("closed")} />
  );
}
