/** Until the server has said what becomes of an order. */
export const ORDER_TEXTS = { new: "요청하고 있어요.", late: "요청이 처리됐는지 확인하고 있어요." };
