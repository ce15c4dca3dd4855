export const tavikCamera = {
  off: "Click to turn off lighting",
  on: "Click to turn on lighting",
  manual: "Manually register tool",
  hintext: "Please scan the QR code",
  code_hint: "Light, reflections and the angle affect the result",
  add_nonTavik_tools: "Add a tool of another brand",
  5: "Move closer to the code",
  6: "Move further away from the code",
  7: "Hold your phone steady",
  8: "The code is too dark, please turn on the light",
  9: "The code reflects, please tilt your phone a little",
  200: "Code found",
};
