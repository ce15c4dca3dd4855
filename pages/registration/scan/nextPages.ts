/**
 * Brings the pages of a registration while the member still aims at the code. In the browser they then open at
 * once, also without a network, and can say so.
 */
export async function bringNextPages(): Promise<void> {
  await Promise.all([
    import("../product/productCheck"),
    import("../common/errorPage"),
    import("../form/registrationForm"),
    import("../form/sellerSelect"),
    import("../result/invoiceUpload"),
    import("../result/registrationResult"),
    import("../box/productBox"),
  ]);
}
