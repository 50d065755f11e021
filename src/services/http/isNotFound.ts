import { wasAnswered } from "./wasAnswered";

/** Whether the service itself says that there is no such thing; any other failure leaves that open. */
export const isNotFound = (error: unknown) => wasAnswered(error) && error.metadata.statusCode === 404;
