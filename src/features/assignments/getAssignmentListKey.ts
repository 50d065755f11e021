/** Without a status it names both lists. */
export const getAssignmentListKey = (status?: "challenging" | "success") =>
  status ? (["getAssignmentList", status] as const) : (["getAssignmentList"] as const);
