import { ImpressionExamples } from "./visuals/ImpressionExamples";
import { Pictures } from "./visuals/Pictures";
import { RefreshExample } from "./visuals/RefreshExample";
import { TabExamples } from "./visuals/TabExamples";

export default function VisualsSection() {
  return (
    <>
      <TabExamples />
      <Pictures />
      <ImpressionExamples />
      <RefreshExample />
    </>
  );
}
