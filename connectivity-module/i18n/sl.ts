import type { ModuleLanguage } from "./en";

export const sl: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  maintenanceReminderDisclaimerTexts: { title: "OMEJENA GARANCIJA ZA TAVIK ELEKTRIČNA ORODJA" },
  error: { notAvailable: "N/A" },
  landing: { lastSeen: "nazadnje viden:", serialNumber: "S/N:" },
  toolDetail: {
    alerts: {
      deleteText: "Ste prepričani, da želite izbrisati to opozorilo?",
      deleteTextLeft: "Ste prepričani, da želite izbrisati ",
      deleteTextRight: { one: "opozorilno sporočilo?", other: "opozorilna sporočila?" },
    },
    informationDetail: {
      usageInfoDetail: {
        kickback: "Kickback",
        rivets: "Skupaj\nzakovice",
        restart: "Ponovno\nzaženi zaščito",
        loadDistribution: {
          noLoad: "Ni\nobremenitve",
          lightLoad: "Lažja\nobremenitev",
          normalLoad: "Normalna\nobremenitev",
          heavyLoad: "Visoka\nobremenitek",
          overLoad: "Preobremenitev",
        },
        workingDirection: { upwards: "Navzgor", horizontal: "Vodoravno", downwards: "Navzdol" },
      },
    },
    commonAfterGlow: { label: "Afterglow", range: "Razpon %{range} sekunde" },
    commonBrightness: {
      line: " / ",
      adjustment: { lower: "Nizka", mid: "Srednja", higher: "Visoka" },
    },
    favoriteMode: { adjustment: { lower: "Minimalna", mid: "Srednja", higher: "Maksimalna" } },
    electronicAngleDetection: { durationUnit: "°", detail: { range: "Razpon %{range}°" } },
    restReminder: {
      unit: "minute",
      cellUnit: "min / 10 minut",
      selectUnit: "minute (delovanje) - 10 minut (počitek)",
    },
    rpmAdjustment: {
      title: "Prilagoditev vrtljajev",
      speedLevelsRPM: "Uredi RPM",
      prompt: "Raven hitrosti (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      countAdjustmentConfirmation: { title: "Nastavitve RPM bodo izgubljene" },
    },
    dailyELVReminder: { tips: { title: "O čem govori Daily ELV?" } },
  },
  modal: {
    bleWakeup: { title: "ID orodja" },
    connection: { exceedMaximumConnections: "Oprostite! Hkrati je mogoče povezati le 5 orodij." },
    permissionManager: {
      rationale_ble:
        "Aplikacija %{appName} želi za povezavo z vašimi električnimi orodji uporabiti Bluetooth®. Če želite uporabljati to aplikacijo, potrdite dovoljenje.",
      denied_ble:
        "Aplikacija %{appName} želi za povezavo z vašimi električnimi orodji uporabiti Bluetooth®. Če želite uporabljati to aplikacijo, potrdite dovoljenje.",
    },
    appAuthorization: {
      content1: "Pritisnite kateri koli gumb uporabniškega vmesnika orodja",
      content2: "sekunde za odobritev dostopa do orodij.",
    },
    coinCellLow: { checkBoxText: "Opomni me čez 1 mesec" },
    hiddenInformation: { mobile: "Mobilni ID:" },
  },
  help: {
    contents: {
      compatibleTools: {
        dalmet: { name: "RTH 18V-24 C Pro" },
        quorlen: { name: "RVT 18V Pro" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro" },
        selvane: { name: "DMH 11-16 Pro" },
        dalmetOneChuck: { name: "RTH 187-LI Pro" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro" },
        ANX187_LI: { name: "ANX 187-LI Pro" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro" },
        talura: { name: "RTH 6-42 C Pro" },
      },
    },
  },
  alerts: {
    socWarning: {
      title: "Baterija je skoraj prazna!",
      content: "Baterija orodja ima še manj kot 20% zmogljivosti.",
    },
    tempWarning: { title: "Opozorilo baterije!" },
    powerPCBATempWarning: { title: "Opozorilo elektronike!" },
    socError: {
      title: "Baterija je prazna!",
      content: "Baterijo je potrebno napolniti ali zamenjati z novo baterijo.",
    },
    tempError: { title: "Baterija je pregreta!" },
    powerPCBATempError: {
      title: "Elektronika se je pregrela!",
      contentNfc:
        "Izklopite orodje, da preprečite poškodbe elektronike. Orodje postavite na stran in pustite, da se ohladi.",
    },
    spindleCleaningDueWarning: { title: "Očistite čeljust za vpenjanje!" },
    spindleReplacementDueWarning: { title: "Preverite čeljust za vpenjanje!" },
    spindleStateDueWarning: { title: "Vpenjalna čeljust ni v delovnem položaju!" },
    spindleStateError: { title: "Vpenjalna čeljust je zataknjena!" },
    kickbackError: {
      title: "Krmilni nadzor aktiviran!",
      content:
        "Vaše orodje vas je samodejno zaščitilo pred morebitnimi poškodbami. Senzor orodja je zaznal nevarno situacijo in izklopil orodje.",
    },
    motorTempWarning: { title: "Opozorilo motorja!" },
    motorTempError: { title: "Motor je pregret!" },
    restartProtectionError: { title: "Znova zaženite zaščito!" },
    dropControlDetectionError: { title: "Zaščita pred padcem aktivirana!" },
    runtimePreWarning: {
      title: "Vzdrževanje bo skoraj zapadlo!",
      content: "Prosim, pošljite orodje na vzdrževanje.",
    },
    runtimeWarning: { title: "Potrebno je vzdrževanje!" },
    cycleDurationError: { title: "Opomnik za počitek orodja!" },
    electronicsAlertsError: { title: "Elektronska opozorila!" },
    elvDurationError: { title: "Dnevni opomnik ELV!" },
    filterCleanWarning: { title: "Opomnik za čiščenje filtra!" },
  },
};
