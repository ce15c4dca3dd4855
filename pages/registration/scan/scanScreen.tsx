import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { type AlertOptions, ScreenAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { preloadWaysOn } from "#/foundation/navigation/screens";
import {
  jumpAndResetHomepage,
  jumpPage,
  navigationAndRemoveScanPage,
} from "#/foundation/navigation/stackOperations";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { loadKitSwitch } from "#/foundation/products/kitSwitch";
import { run } from "#/foundation/registration/run";
import { CODE_PRODUCT_TYPE } from "#/foundation/settings/constants";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import type { Barcode, CameraHandle, TextEvent } from "#/platform/camera/contract";
import { scaleSizeW } from "#/platform/screen";

import { createNameplateParser } from "../codes/nameplate";
import { checkProductType, encodingOf } from "../codes/productCodes";
import { registrationRoutes } from "../routes";
import { HelpWindow } from "./helpWindow";
import { NumberHelp } from "./numberHelp";
import { ScanCamera } from "./scanCamera";
import { type Search, searches } from "./searches";
import { StuckPopup } from "./stuckPopup";
import { useCameraPermission } from "./useCameraPermission";

const { PRODUCT_CODE, PRODUCT_BOX_CODE } = CODE_PRODUCT_TYPE;

/** Finds out which tool or box is held before the camera. */
export function ScanCode() {
  const navigation = useAppNavigation();
  const { origin, fromCoupon } = useRouteParams<"scan">() ?? {};
  const [search, setSearch] = useState<Search>("code");
  const [stage, setStage] = useState<"searching" | "stuck" | "over">("searching");
  const [help, setHelp] = useState<"scan" | "numbers">();
  const [consent, setConsent] = useState<AlertOptions>();
  const permission = useCameraPermission();
  const camera = useRef<CameraHandle>(null);
  const [nameplate] = useState(createNameplateParser);
  // Results can come faster than the screen is drawn, and only the first one counts.
  const isOver = useRef(false);

  // While the member aims, and until all are there: a browser without a network can't bring them later.
  useEffect(() => {
    preloadWaysOn(registrationRoutes.map(({ name }) => name));
  }, []);
  useEffect(() => {
    void loadKitSwitch();
    if (fromCoupon) run.over();
  }, [fromCoupon]);

  useEffect(() => {
    if (stage !== "searching") return undefined;
    const timer = setTimeout(() => setStage("stuck"), searches[search].patienceMs);
    return () => clearTimeout(timer);
  }, [stage, search]);

  /** A last code can be read while another page, such as a message, comes over this one. */
  const isSearching = () => !isOver.current && navigation.isFocused();
  const endSearch = () => {
    isOver.current = true;
    setStage("over");
  };
  const searchAgain = () => {
    isOver.current = false;
    setStage("searching");
  };

  const openNext = (target: "welcome" | "register") => {
    const { login, productRegister } = mainStore.getState();
    if (!login.token) jumpAndResetHomepage(navigation, { name: "webviewPage" });
    else if (productRegister.isMutiRegister) navigationAndRemoveScanPage(navigation, "register");
    else jumpPage(navigation, target);
  };

  /** Takes a photo of the product, which proves that the member has it, and goes on with the member's consent. */
  const confirmPhoto = async (question: ReactNode, goOn: (photo?: string) => void) => {
    if (origin === "login") {
      goOn();
      return;
    }
    // The form asks for a picture where there is no photo.
    const photo = await camera.current?.takePicture().catch(() => undefined);
    if (!navigation.isFocused()) {
      searchAgain();
      return;
    }
    const address = photo && `data:image/jpeg;base64,${photo.base64}`;
    setConsent({
      content: <Text style={styles.question}>{question}</Text>,
      buttons: [
        {
          text: I18n.t("common.cancel"),
          cancel: true,
          onPress: () => navigation.navigate("Home"),
        },
        { text: I18n.t("common.confirm"), onPress: () => goOn(address) },
      ],
    });
  };

  const takeBarcode = (barcode: Barcode) => {
    if (!isSearching()) return;
    endSearch();
    const code = checkProductType(barcode);
    if (code === false || code.type === "oldCode") {
      navigationAndRemoveScanPage(navigation, "error", { scanResult: barcode.data });
      return;
    }
    void confirmPhoto(<CodeQuestion />, (photo) => {
      const isTool = code.type === "productSerial";
      const scanned = {
        scanType: encodingOf(barcode),
        currentScanType: isTool ? PRODUCT_CODE : PRODUCT_BOX_CODE,
        currentScanCode: code.productCode,
        rawScanCode: barcode.data,
      };
      run.scanned(scanned, photo);
      if (isTool) {
        onTrackEvent(eventNameObject.advertisements, { category: "toolRegister" });
        openNext("welcome");
      } else navigationAndRemoveScanPage(navigation, "box");
    });
  };

  const takeText = (event: TextEvent) => {
    if (!isSearching()) return;
    const numbers = nameplate.parse(event);
    if (!numbers) return;
    endSearch();
    void confirmPhoto(I18n.t("registration.ocr_tips"), (photo) => {
      run.nameplateRead(numbers, photo);
      openNext("welcome");
    });
  };

  const enterManually = () => {
    endSearch();
    onTrackEvent(eventNameObject.manual_register_tools, { category: "toolRegisterManual" });
    run.typed();
    openNext("register");
  };

  const closeHelp = () => setHelp(undefined);
  const { help: scanHelp } = searches[search];
  return (
    <>
      <ScanCamera
        ref={camera}
        permission={permission}
        search={search}
        onBarcode={takeBarcode}
        onText={takeText}
        onBack={() => navigation.goBack()}
        onHelp={() => setHelp("numbers")}
        onManual={enterManually}
        onOtherBrand={() => jumpPage(navigation, "addNonTavikTools")}
      />
      <StuckPopup
        visible={stage === "stuck" && help !== "numbers"}
        search={search}
        onWayOut={() => {
          if (search === "nameplate") return enterManually();
          setSearch("nameplate");
          searchAgain();
        }}
        onScanAgain={searchAgain}
        onHelp={() => setHelp("scan")}
      />
      <HelpWindow
        visible={stage !== "over" && help === "scan"}
        picture={scanHelp.picture}
        title={I18n.t(scanHelp.title)}
        buttonText={I18n.t("common.ok")}
        onClose={closeHelp}
      >
        <Text style={styles.help}>{I18n.t(scanHelp.text)}</Text>
      </HelpWindow>
      <HelpWindow
        visible={stage !== "over" && help === "numbers"}
        title={I18n.t("fullService.helpModal.title")}
        buttonText={I18n.t("fullService.done")}
        onClose={closeHelp}
        hasCross
      >
        <NumberHelp />
      </HelpWindow>
      <ScreenAlert alert={consent} onClose={() => setConsent(undefined)} />
    </>
  );
}

const CodeQuestion = () => (
  <>
    {I18n.t("registration.QR_DMC_tips")}
    <Text style={styles.marked}>{I18n.t("registration.QR_DMC_tips2")}</Text>
    {I18n.t("registration.QR_DMC_tips3")}
  </>
);

const styles = StyleSheet.create({
  question: { ...looks.body, textAlign: "center" },
  marked: { ...looks.bold, color: colors.primary },
  help: { ...looks.body, paddingHorizontal: scaleSizeW(16), paddingBottom: 16 },
});
