import { LeaveExample } from "./lists/LeaveExample";
import { OrderExample } from "./lists/OrderExample";
import { SwipeExample } from "./lists/SwipeExample";

export default function ListsSection() {
  return (
    <>
      <OrderExample />
      <LeaveExample />
      <SwipeExample />
    </>
  );
}
