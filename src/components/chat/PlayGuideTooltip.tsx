/*
 * Shows the play guide tooltip when the loaded profile has no PLAY_GUIDE agreement, and records
 * that agreement as it does so. Being wanted is not enough: isVisible is passed to useTipTurn, and
 * the tooltip renders only while that returns true.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { usePatchProfileAgreement, useUserProfileStore } from "@/features/userProfile/myProfile";
import { useTipTurn } from "./useTipTurn";

type Props = { hasPlayGuide?: boolean };

/** Tells each person once that the menu above it holds the play guide. */
export function PlayGuideTooltip({ hasPlayGuide = true }: Props) {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id);
  const isDone = useUserProfileStore(({ userProfile }) =>
    userProfile?.agreements?.some(({ type, isAgreed }) => type === "PLAY_GUIDE" && isAgreed),
  );
  const { mutate } = usePatchProfileAgreement();
  const [isVisible, setIsVisible] = useState(false);
  // A ref rather than state, since setting it must block later effect runs without causing a
  // render.
  const hasShown = useRef(false);
  const isItsTurn = useTipTurn("playGuide", isVisible);

  const showOnce = useEffectEvent((id: string) => {
    hasShown.current = true;
    setIsVisible(true);
    mutate({ profileId: id, isAgreed: true, type: "PLAY_GUIDE" });
  });
  // Runs again when the profile arrives, so a profile that loads after mount still leads to the
  // tip.
  useEffect(() => {
    if (profileId && !isDone && hasPlayGuide && !hasShown.current) showOnce(profileId);
  }, [profileId, isDone, hasPlayGuide]);

  if (!isItsTurn) return null;
  return (
    <Tooltip
      content="플레이 가이드를 볼 수 있어요"
      position="top-right"
      onClose={() => setIsVisible(false)}
    />
  );
}
