/** The light in which a story ends: what comes from above, what rises from below, and what drifts through the air. */
export const endingLights = [
  { above: "#FFD9A0", below: "#C2476B", drift: "#FFF1D6" },
  { above: "#9FB8FF", below: "#1B1F5C", drift: "#E6EEFF" },
  { above: "#FFC2D4", below: "#5B3A9E", drift: "#FFE3EC" },
  { above: "#BDF0DA", below: "#13515E", drift: "#F0FFF6" },
  { above: "#FFE08A", below: "#7A2E12", drift: "#FFF6CF" },
];
