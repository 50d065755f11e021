/*
 * Turns a failed update request into one of the known codes or UNKNOWN. `read` extracts status and
 * body from either error class, then a known code in the body is preferred to the one that the
 * status suggests.
 */
import { isAxiosError } from "axios";
import { type ErrorBody, NetworkError } from "@/services/http/errors";

/** Why a chat could not be moved to another version. */
export const SNAPSHOT_UPDATE_ERROR_CODE = {
  BACKFILL_IN_PROGRESS: "BACKFILL_IN_PROGRESS",
  FORCE_UPDATE_REQUIRED: "FORCE_UPDATE_REQUIRED",
  NOT_FOUND: "NOT_FOUND",
  NOT_LEADER: "NOT_LEADER",
  STALE_BASE_SNAPSHOT: "STALE_BASE_SNAPSHOT",
} as const;
export type SnapshotUpdateErrorCode = keyof typeof SNAPSHOT_UPDATE_ERROR_CODE;

const CODE_BY_STATUS: Record<number, SnapshotUpdateErrorCode> = {
  403: "NOT_LEADER",
  404: "NOT_FOUND",
  409: "BACKFILL_IN_PROGRESS",
};

function read(error: unknown): { status?: number; body?: ErrorBody } {
  if (error instanceof NetworkError)
    return { status: error.metadata.statusCode, body: error.metadata.response };
  if (isAxiosError<ErrorBody>(error)) return { status: error.response?.status, body: error.response?.data };
  return {};
}

/**
 * Looks for the code at the top of the body, then under `data`. A 404 with the code "toString"
 * fails the own-property check and gives NOT_FOUND by its status.
 */
export function extractSnapshotErrorCode(error: unknown): SnapshotUpdateErrorCode | "UNKNOWN" {
  const { status, body } = read(error);
  const code = body?.code ?? body?.data?.code;
  if (code && Object.hasOwn(SNAPSHOT_UPDATE_ERROR_CODE, code)) return code as SnapshotUpdateErrorCode;
  return CODE_BY_STATUS[status ?? 0] ?? "UNKNOWN";
}
