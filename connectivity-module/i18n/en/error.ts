export const error = {
  scan: {
    title: "Scan Error",
    message: "An error occurred, please make sure bluetooth® adapter is on.",
  },
  notAvailable: "N/A",
};
