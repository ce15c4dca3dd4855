export const productDetail = {
  title: "Product Detail",
  information: "Product information",
  history: "History",
  recommended: "Recommended",
  vacuumAndAdapter: "Vacuum And Adapter",
  onlineRepair: "Online Repair",
  fromSeller: "Purchase from seller",
  goToHomePage: "Go to homepage",
  dustFreeSystem: {
    title: "Dust Free System",
    firstText: "Dust extraction system",
    secondText:
      "A dusty workplace is a fire hazard. It harms your health, wears out your tools and slows your work. Our dust extraction system takes the dust away where it arises.",
  },
  healthAndSafety: {
    title: "Health & Safety",
    firstText: "Safety technologies",
    secondText:
      "Not every hazard at work can be foreseen. Tavik tools have protective technologies that step in when it matters, so that you can finish the job safely.",
  },
  brushlessMotor: {
    title: "Brushless Motor",
    firstText: "Longer motor life - more runtime - more power",
    secondText: "Increased durability than brushed motor.",
  },
  connectivity: {
    title: "Connectivity",
    firstText: "Connectivity",
    secondText: "Simplify tough work, focus on your work!",
  },
};
