/*
 * Checks the fields of a shortcut from a request and returns them complete, or throws one error
 * that covers all the invalid fields.
 */
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import { HttpError } from "../../core/HttpError";

/**
 * Highest lengths that still pass: a description of 30 characters is accepted, one of 31 is not.
 */
const LIMITS = { name: SHORTCUT_NAME_MAX, description: 30, prompt: 400 } as const;

function findError(property: keyof typeof LIMITS, text: unknown): string | undefined {
  if (typeof text !== "string" || !text.trim()) return "내용을 입력해 주세요";
  if (text.length > LIMITS[property]) return `${LIMITS[property]}자 이하로 입력해 주세요`;
  // In messages the name is followed by ")".
  if (property === "name" && /[\s)]/.test(text)) return "띄어쓰기와 닫는 괄호는 쓸 수 없어요";
  return undefined;
}

/** Validates a shortcut. The error contains a message for each invalid field. */
export function readFields(body: Partial<ShortcutCommandFields>): Required<ShortcutCommandFields> {
  const { name = "", description = "", prompt = "", isPublic } = body;
  const errors = (["name", "description", "prompt"] as const).flatMap((property) => {
    // Checks the raw value from the body, not the default above, so a missing field is an error
    // and not an empty text.
    const message = findError(property, body[property]);
    return message ? { property, message } : [];
  });
  if (errors.length) throw new HttpError(400, "The shortcut is not valid", { data: errors });
  // Anything but a real true, such as the text "true", keeps the shortcut private.
  return { name, description, prompt, isPublic: isPublic === true };
}
