/*
 * A sign-out button that reports its own failure. One status drives both the button and the
 * message, so they can't contradict each other.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";

type Status = "idle" | "working" | "failed";

export function SignOutButton() {
  const unsetUserSession = useUnsetUserSession();
  const [status, setStatus] = useState<Status>("idle");

  // Setting "working" first blocks a second press and clears the message of an earlier failure.
  // Success sets no status, so the button then stays disabled while it is mounted.
  const signOut = () => {
    setStatus("working");
    unsetUserSession().catch(() => setStatus("failed"));
  };

  return (
    <VStack ph={20} pv={12} gap={8} alignItems="center">
      <Button
        size="default"
        variant="secondary"
        label="로그아웃"
        disabled={status === "working"}
        onPress={signOut}
      />
      {status === "failed" && (
        <Typo size="sm" fontColor="destructive" accessibilityRole="alert">
          연결이 없어 로그아웃하지 못했어요. 잠시 후 다시 시도해 주세요
        </Typo>
      )}
    </VStack>
  );
}
