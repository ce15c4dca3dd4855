/** Help for members in Brazil whose phone number is in use already. A deployment replaces it. */
export const brazilianConsumerCentre = {
  phone: "0800 707 1120",
  helpForm: "https://www.tavik.example/br/contact",
};

/** Pages of China's website registry, which identity pages show in a frame; their failures do not matter. */
export const registryPages = [
  "https://registry.example.cn/",
  "https://registry.example.cn/integrated/index",
];

/** Some sign-in providers refuse the web views of apps, but not this browser. */
export const loginUserAgent =
  "Mozilla/5.0 (Linux; Android 11; Pixel 5) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/90.0.4430.91 Mobile Safari/537.36";
