export const permission = {
  android: {
    permission: {
      access_fine_location: {
        title: "Location Permission Usage Instructions",
        description:
          "Your position is used to look up product information and to register tools. If you decline, only the product information lookup is unavailable.",
      },
      camera: {
        title: "Camera Permission Usage Instructions",
        description:
          "The camera scans the codes on your tools, to register them and to show product information, and takes your profile photo.",
      },
      read_contacts: {
        title: "Contact Permission Usage Instructions",
        description: "Used to share product and activities with other users",
      },
    },
  },
};
