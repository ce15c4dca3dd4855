export const permission = {
  android: {
    permission: {
      access_fine_location: {
        title: "Location Permission Usage Instructions",
        description:
          "When you grant location permission, this information will be used for querying product information and product registration. If you decline, it will not affect the normal use of the app, but the functionality to query product information may be disabled.",
      },
      camera: {
        title: "Camera Permission Usage Instructions",
        description:
          "Use to scan the body code of power tools to register the product and obtain detailed product information, use to upload profile photo.",
      },
      read_contacts: {
        title: "Contact Permission Usage Instructions",
        description: "Used to share product and activities with other users",
      },
    },
  },
};
