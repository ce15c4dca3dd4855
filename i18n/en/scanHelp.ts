export const scanHelp = {
  title: "How to scan",
  scanCodeHelpBold: "Scan the Tavik QR code",
  scanCodeHelpLight:
    "You find it on the tool's label or on its box. Keep the whole code inside the frame, and hold your phone steady.",
  scanOCRHelpBold: "Scan the Tavik nameplate",
  scanOCRHelpLight:
    "You find it on the housing of the tool. Keep the bare tool number and the serial number inside the frame, and avoid reflections.",
  pointTitleBold: "Earn points",
  pointContentLight: "Scan the code of a new tool to register it, and collect points.",
  productTitleBold1: "Check your product",
  productContentLight1: "Scan the code to see whether the product is genuine.",
  productTitleBold2: "Where is the code?",
  productTitleBold3: "On the tool",
  productTitleBold4: "On the box",
  productContentLight2: "If the code cannot be read, register your tool manually.",
};
