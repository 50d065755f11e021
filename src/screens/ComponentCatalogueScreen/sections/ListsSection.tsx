/*
 * Stacks the order example above the leave example, without a wrapper.
 */
import { LeaveExample } from "./lists/LeaveExample";
import { OrderExample } from "./lists/OrderExample";

export default function ListsSection() {
  return (
    <>
      <OrderExample />
      <LeaveExample />
    </>
  );
}
