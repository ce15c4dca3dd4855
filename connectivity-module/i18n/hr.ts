import type { ModuleLanguage } from "./en";

export const hr: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  maintenanceReminderDisclaimerTexts: { title: "OGRANIČENO JAMSTVO ZA TAVIK ELEKTRIČNE ALATE" },
  error: { notAvailable: "N/a" },
  addTools: { title: "Dodajte alate" },
  landing: {
    connectTools: "Dodajte alate",
    lastSeen: "zadnje viđeno:",
    serialNumber: "Serijski broj:",
  },
  toolDetail: {
    toolFlightModeWarning:
      "Oprez!\n\nTijekom zračnog prijevoza (let avionom) uključite ovu značajku kako biste zadovoljili sigurnosna pravila.",
    alerts: {
      deleteTextLeft: "Jeste li sigurni da želite izbrisati ",
      deleteTextRight: { one: "Poruku upozorenja? ", other: "Poruke upozorenja? " },
    },
    informationDetail: {
      usageInfoDetail: {
        kickback: "Kickback",
        restart: "Ponovno\npokreni zaštitu",
        loadDistribution: {
          noLoad: "Nema\nopterećenja",
          lightLoad: "Lagano\nopterećenje",
          normalLoad: "Normalno\nopterećenje",
          heavyLoad: "Veliko\nopterećenje",
          overLoad: "Preopterećenje",
        },
        usageDistribution: { runtime: "vrijeme rada" },
      },
      toolInfoDetail: {
        baretoolNumber: "Baretool broj:",
        bleModule: { firmwareUpToDate: "Firmware ažuriran" },
      },
      maintenanceInfoDetail: {
        toolMaintainedDescription:
          "Neka vaš alat provjeri i servisira Tavik professional tehničar kako bi nastavio optimalno funkcionirati",
      },
    },
    commonAfterGlow: { range: "Raspon %{range} sekunde", durationUnit: "Sec." },
    commonBrightness: {
      line: " / ",
      adjustment: { lower: "Niska", mid: "Srednja", higher: "Visoka" },
    },
    favoriteMode: {
      adjustment: { lower: "Min.", mid: "Mid", higher: "Max." },
      speedLevel: { adjustment: { lower: "Nisku", mid: "Srednju", higher: "Visoku" } },
      softStart: { adjustment: { short: "Kratak", mid: "Srednji", long: "dugo" } },
      epc: { softStart: { title: "EPC meki start" } },
      asc: { softStart: { title: "ASC meki start" } },
    },
    maintenanceReminder: {
      prompt: "Molimo pošaljite alat ovlaštenom Tavik Servisnom Centru na održavanje i servis.",
    },
    electronicAngleDetection: { durationUnit: "°", detail: { range: "Raspon %{range}°" } },
    restReminder: {
      unit: "minuta/e",
      cellUnit: "min / 10 min",
      selectUnit: "minuta (rada) - 10 minuta (odmora)",
    },
    rpmAdjustment: {
      prompt: "Razina brzine (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      rpmAdjustmentConfirmation: {
        content:
          "Pritisnite gumb na korisničkom sučelju alata unutar sljedećih 10 sekundi za potvrdu promjene postavki.",
      },
    },
    dustExtraction: { preRun: "Pre-Run", durationUnit: "Sec." },
    dailyELVReminder: { tips: { title: "O čemu je Daily ELV?" } },
  },
  modal: {
    ok: "u redu",
    cancel: "Otkaži",
    disconnect: "Alat odspojen",
    bleWakeup: { title: "Alat" },
    repairedTool: { title: "Odaberite svoj alat:" },
    connection: {
      exceedMaximumConnections: "Oprosti! Samo 5 alata (maksimalno) može se istovremeno povezati.",
    },
    disconnectMessage: "Alat odspojen",
    permissionManager: {
      rationale:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima, a kada koristite Low Energy Bluetooth®, Android sustav zahtijeva pristup lokaciji ovog uređaja. Molimo potvrdite kako biste koristili ovu aplikaciju.",
      denied:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima, a kada upotrebljavate Low Energy Bluetooth®, Android zahtijeva da tražimo pristup lokaciji ovog uređaja. Molimo potvrdite kako biste koristili ovu aplikaciju.",
      rationale_ble:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima. Potvrdite kako biste koristili ovu aplikaciju.",
      denied_ble:
        "Aplikacija %{appName} želi koristiti Bluetooth® za povezivanje s vašim električnim alatima. Potvrdite kako biste koristili ovu aplikaciju.",
    },
    appAuthorization: {
      content1: "Pritisnite bilo koji od gumba korisničkog sučelja alata u okviru sljedećih",
      content2: "nekoliko sekundi za odobrenje alata.",
    },
    hiddenInformation: {
      uuid: "UUID:",
      bootLoader: "Verzija boot loadera:",
      module: "Verzija modula APP:",
      sdk: "SDK verzija:",
    },
    dailyELVReminder: { title: "Dosegnuto je dnevno ograničenje GEV ciklusa!" },
  },
  messageBanner: { dailyELVReminder: { resetSuccess: "Dnevni podsjetnik za GVE je poništen!" } },
  help: {
    contents: {
      toolBLEConnectivityStatus: {
        connect: {
          sleep: "• Alat u mirovanju nakon što se nije koristio više od 5 minuta.",
          withoutBattery: "• Baterija alata je uklonjena.",
        },
      },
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
      title: "Baterija gotovo prazna!",
      content: "Baterija alata ima manje od 20% kapaciteta.",
    },
    tempWarning: { title: "Upozorenje baterije!" },
    powerPCBATempWarning: { title: "Upozorenje elektronike!" },
    socError: {
      title: "Baterija prazna!",
      content: "Bateriju treba napuniti ili zamijeniti novom baterijom.",
    },
    tempError: { title: "Baterija pregrijana!" },
    powerPCBATempError: { title: "Elektronika je pregrijana!" },
    spindleCleaningDueWarning: { title: "Očistite čeljusti za stezanje!" },
    spindleReplacementDueWarning: { title: "Provjerite čeljusti za stezanje!" },
    spindleStateDueWarning: { title: "Čeljusti za stezanje nisu u radnom položaju!" },
    spindleStateError: { title: "Stezne čeljusti zaglavljene!" },
    kickbackError: { title: "Kontrola povratnog udara aktivirana!" },
    motorTempWarning: { title: "Upozorenje motora!" },
    motorTempError: { title: "Motor pregrijan!" },
    restartProtectionError: { title: "Zaštita od ponovnog pokretanja je aktivirana!" },
    dropControlDetectionError: { title: "Zaštita od pada aktivirana!" },
    runtimePreWarning: {
      title: "Uskoro je potrebno održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    runtimeWarning: {
      title: "Potrebno je održavanje!",
      content: "Molimo pošaljite alat na održavanje.",
    },
    cycleDurationError: { title: "Podsjetnik na odmor alata!" },
    electronicsAlertsError: {
      title: "Upozorenje elektronike!",
      content:
        "Molimo kontaktirajte Tavik Servisni Centar, ukoliko se pogreška pojavljuje i nakon isključivanja i ponovnog uključivanja alata.",
    },
    elvDurationError: { title: "Dnevni ELV podsjetnik!" },
    filterCleanWarning: { title: "Podsjetnik za čišćenje filtra!" },
  },
};
