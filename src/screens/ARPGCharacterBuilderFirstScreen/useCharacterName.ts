/*
 * Holds the text of a name field together with its latest failure, which comes either from local
 * validation in `change` or from the server in `check`. Callers gate their next step on
 * `isAllowed` and then await `check`, which reports failures through `errorText` instead of
 * throwing.
 */
import { useState } from "react";
import { getARPGNameExists } from "@/features/arpg/api";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { checkInvalidName } from "@/lib/arpg";
import { isPassingFailure } from "@/services/http/errors";
import { NetworkError } from "@/services/http/NetworkError";

const NAME_TAKEN_TEXT = "이 이름은 이미 누군가의 운명을 품고 있습니다.";
const CHECK_FAILED_TEXT = "이름을 확인하지 못했어요. 다시 시도해 주세요.";

const getInvalidNameText = (name: string) =>
  name.length < 2 || name.length > 12
    ? "2자 이상 12자 이하로 입력해주세요"
    : "특수문자, 이모지, 자음, 모음을 사용할 수 없습니다";

/** `isInvalidName` is false if the check itself failed. */
type Failure = { text: string; isInvalidName: boolean };

/** Name field with its validation. */
export function useCharacterName({ gameId, initialName }: { gameId: string; initialName?: string }) {
  const [name, setName] = useState(() => initialName || useARPGCharacterBuilderStore.getState().name);
  const [failure, setFailure] = useState<Failure>();

  return {
    name,
    errorText: failure?.text,
    isAllowed: name.trim() !== "" && !failure?.isInvalidName,
    change(text: string) {
      // A valid edit clears the failure, including one the server gave for the earlier text.
      setFailure(
        checkInvalidName(text) ? { text: getInvalidNameText(text), isInvalidName: true } : undefined,
      );
      setName(text);
      useARPGCharacterBuilderStore.getState().setName(text);
    },
    /** Resolves to whether the name is available. */
    async check(): Promise<boolean> {
      try {
        await getARPGNameExists(gameId, name);
        // Removes the message that an earlier failed attempt may have left.
        setFailure(undefined);
        return true;
      } catch (error) {
        const isTaken = error instanceof NetworkError && error.metadata.statusCode === 409;
        // Order matters: a conflict is a verdict on the name and blocks it, a passing failure
        // leaves it allowed, and anything else blocks it until the next edit.
        if (isTaken) setFailure({ text: NAME_TAKEN_TEXT, isInvalidName: true });
        else if (isPassingFailure(error)) setFailure({ text: CHECK_FAILED_TEXT, isInvalidName: false });
        else
          setFailure({ text: error instanceof NetworkError ? error.userMessage : "", isInvalidName: true });
        return false;
      }
    },
  };
}
