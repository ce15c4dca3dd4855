export const bottomTabNavigator = {
  home: "Home",
  points: "My Points",
  tools: "My Tools",
  connected_tools: "Connectivity",
  settings: "Settings",
};
