import { isApiError } from "@/services/http/errors";

const BAD_REQUEST = 400;

/** Whether a folder can't be called so; otherwise the same name may do later. */
export const isRefusedName = (error: unknown) =>
  isApiError(error) && error.metadata.statusCode === BAD_REQUEST;
