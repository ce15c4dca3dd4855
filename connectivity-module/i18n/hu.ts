import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const hu: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: { default: companies.HU, IN: companies.HU },
    title: "Szerszámok adatgyűjtésének engedélyezése",
    content:
      "A Csatlakoztatott Eszközök funkcióhoz információkra van szükségünk az eszközeidről, amelyeket a %{companyName}, a kapcsolt vállalkozásaink és a szolgáltatóink kapnak meg. Személyazonosításra nem használjuk őket. Nélkülük a funkciót nem tudjuk biztosítani.\nA következő információkat gyűjtjük:\n\nEszközinformációk: az eszköz modellje, szériaszáma, baretool száma és gyártási dátuma, hardverének és szoftverének verziója, valamint a telefonod azonosítója.\n        \n\nEszközbeállítások: az eszköz beállításai, például a sebességszintek, a LED-es munkalámpa, a visszarúgás elleni védelem és az emlékeztetők.\n        \n\nEszközállapot és használati napló: mennyi ideig, milyen gyakran és milyen terheléssel működik az eszköz, az akkumulátor, a motor és az elektronika (PCBA) hőmérséklete, az értesítések és a karbantartások, valamint, ha engedélyezed, az a hely, ahol a telefonod utoljára észlelte az eszközt.\n\nAz engedélyezéssel hozzájárulsz, hogy ezeket az információkat a Csatlakoztatott Eszközök funkció és a termékeink biztosításához és fejlesztéséhez kezeljük, és ebből a célból átadjuk a kapcsolt vállalkozásainknak és szolgáltatóinknak.\n\nJogi nyilatkozatok (fontos megjegyzés)\n\n• A Csatlakoztatott Eszközök funkció minden adata csak tájékoztató jellegű. Az adatok hiányosak, pontatlanok vagy elavultak lehetnek.\n\n• Az adatok nem helyettesítik az eszköz kezelési és biztonsági útmutatóját, sem a rendszeres ellenőrzést és karbantartást.\n\n• A jogszabályok által megengedett mértékben nem felelünk az olyan károkért, amelyek abból erednek, hogy valaki ezekre az adatokra hagyatkozott.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "KORLÁTOZOTT JÓTÁLLÁS TAVIK ELEKTROMOS KÉZISZERSZÁMOKRA",
    content: `A Tavik elektromos kéziszerszám tulajdonosa vagy használója felel azért, hogy az eszközt a Tavik által javasolt időközönként karbantartsák. Az eszköz kijelzője és a Tavik alkalmazásai (${thirdApp}, Kelvra, Tradeloom) jelzik, ha esedékes a karbantartás.\n\n\nKarbantartásért fordulj a Tavik hivatalos márkaszervizéhez (${serviceCentersPage}).\n\n\nA Tavik jótállása nem terjed ki a következőkre:\n\n- A késedelmes, elmaradt vagy szakszerűtlen karbantartásból eredő károk.\n\n- A rendes használat során elhasználódó alkatrészek és maga a karbantartás.\n\n\nŐrizd meg a karbantartások bizonylatait. Jótállási igény esetén a Tavik kérheti őket.\n\n\nA karbantartást jelző fény az előírt karbantartás után alszik ki:\n\n- Az emlékeztetőt a hivatalos márkaszerviz állítja vissza.\n\n- Ha a fény ezután is világít, az emlékeztetőt ebben az alkalmazásban is visszaállíthatod.\n\n- Az emlékeztető visszaállítása nem helyettesíti a karbantartást.\n\n- Az eszköz minden visszaállítást rögzít.\n\n- Visszaállítás után a következő karbantartásig hátralévő idő elölről indul.`,
  },
  common: { off: "Ki", on: "Bekapcsolva", reset: "Visszaállítás" },
  error: {
    scan: {
      title: "Beolvasási hiba",
      message: "Hiba történt. Ellenőrizd, hogy be van-e kapcsolva a Bluetooth®.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Eszközök hozzáadása",
    isBLEOff: "A Bluetooth® ki van kapcsolva. Kapcsold be, hogy megtaláld az eszközeidet.",
    turnOnBLE: "Kapcsold be a Bluetooth® -t",
  },
  landing: {
    title: "Csatlakoztatott Eszközök",
    noTools: "Még nincs csatlakoztatott eszköz.",
    connectTools: "Eszközök keresése",
    menu: { connect: "Csatlakoztatás", disconnect: "Leválasztás", remove: "Eltávolítás" },
    lastSeen: "Utoljára csatlakoztatva",
    serialNumber: "szériaszám",
    toolsNotAvailable: "Az eszközök nem állnak rendelkezésre",
  },
  toolDetail: {
    usageData: "Használati adatok",
    toolInfo: "Eszközinformációk",
    maintenance: "Karbantartás",
    tapToAuthorizeApp: "Koppintson az alkalmazás engedélyezéséhez",
    connection: "Kapcsolat",
    toolFlightMode: "Repülési üzemmód",
    toolFlightModeHint:
      "Repülési üzemmódban a kikapcsolt eszköz nem ad Bluetooth®-jelet. A telefonod újra megtalálja, amint bekapcsolod.",
    toolFlightModeWarning:
      "Vigyázat!\n\nA biztonsági előírások betartásához kapcsold be a repülési üzemmódot, mielőtt az eszközt repülővel szállítják.",
    alerts: {
      title: "Értesítések",
      noAlerts: "Nincs több értesítés",
      delete: "Törlés",
      alertDelete: "Értesítés törlése",
      alertsEdit: "Értesítések szerkesztése",
      alertDeleteTitle: "Értesítési üzenet törlése",
      alertsDeleteTitle: "Értesítési üzenetek törlése",
      alertDeleteMessage: "Az értesítési üzenet törölve.",
      alertsDeleteMessage: "Az értesítési üzenetek törölve.",
      deleteText: "Biztos, hogy törölni akarod ezt az értesítési üzenetet?",
      deleteTextLeft: "biztos, hogy törölni akarod ",
      deleteTextRight: { one: "az értesítési üzenetet?", other: "az értesítési üzeneteket?" },
      selectAll: "Mindet kiválaszt",
    },
    informationDetail: {
      comingSoon: "Hamarosan",
      usageInfoDetail: {
        motorRuntime: "Motor teljes üzemideje",
        kickback: "Visszarúgások",
        switches: "Bekapcsolások",
        rivets: "Összes\nszegecselés",
        dropped: "Leejtések",
        restart: "Újraindítás\nvédelme",
        cutoffDistribution: {
          title: "Védelmek megoszlása",
          batteryOverTemperature: "Akkumulátor-túlmelegedés",
          MOSFETOverTemperature: "Elektronikus túlmelegedés",
          batteryEnergyProtection: "Akkumulátorvédelem",
          MCUOverTemperature: "Processzor-túlmelegedés",
          underVoltage: "Alacsony feszültség",
          overCurrentActivated: "Túláram",
          overVoltageActivated: "Túlfeszültség",
          IGBTOverTemperatureActivated: "Elektronikus túlmelegedés",
          motorOverTemperatureActivated: "Motortúlmelegedés",
          hallProtectionActivated: "Hall-szenzor védelme",
          motorStallProtectionActivated: "Motorleállás elleni védelem",
          motorSensorActivated: "Motorszenzor védelme",
        },
        loadDistribution: {
          title: "Terhelés megoszlása",
          noLoad: "Nincs\nterhelés",
          lightLoad: "Könnyű\nterhelés",
          normalLoad: "Normál\nterhelés",
          heavyLoad: "Nehéz\nterhelés",
          overLoad: "Túlterhelés",
        },
        workingDirection: {
          title: "Munkairány megoszlása",
          upwards: "Felfelé",
          horizontal: "Vízszintes",
          downwards: "Lefelé",
        },
        usageDistribution: {
          title: "Használat megoszlása",
          chiselling: "Vésés",
          drilling: "Fúrás",
          switching: "Bekapcsolások",
          runtime: "Üzemidő",
        },
      },
      toolInfoDetail: {
        factoryName: "Eszköz neve:",
        serialNumber: "Szériaszám:",
        manufacturingDate: "Gyártási dátum:",
        baretoolNumber: "Baretool szám:",
        bleModule: {
          sectionName: "Bluetooth®-modul",
          name: "Modul neve:",
          firmwareVersion: "Firmware verziója:",
          currentStatus: "Jelenlegi állapot:",
          firmwareUpToDate: "A firmware naprakész",
        },
      },
      maintenanceInfoDetail: {
        date: "Dátum",
        maintenance: "Karbantartás",
        motorRuntime: "Motor üzemideje",
        maintenanceHistory: "Jelentkezz be a karbantartási előzményekhez",
        lastServiceRecorded: "Utolsó rögzített karbantartás",
        totalMaintenanceDone: "Összes elvégzett karbantartás",
        toolMaintainedDescription:
          "Ellenőriztesd és szervizeltesd az eszközt a Tavik szakembereivel, hogy mindig a legjobb teljesítményt nyújtsa.",
      },
    },
    toolHighAltitudeMode: {
      title: "Magaslati üzemmód",
      content:
        "Kapcsold be a magaslati üzemmódot, ha 2000 és 3000 méter közötti tengerszint feletti magasságban dolgozol.\n\n\nAz eszköz ekkor a ritkább levegőhöz igazodik, hogy megőrizze a teljesítményét.",
    },
    workLight: {
      title: "Megvilágítás",
      workLightFunction: "Munkalámpa",
      afterGlowDescription:
        "Az utóvilágítás azt jelenti, hogy a kapcsoló elengedése után mennyi ideig világít még a LED-es munkalámpa.",
      brightnessDescription:
        "A fényerősség azt jelenti, hogy milyen erősen világít a LED-es munkalámpa.",
    },
    hcu: {
      title: "Kijelző felület",
      afterGlowDescription:
        "Az utóvilágítás azt jelenti, hogy a kapcsoló elengedése után mennyi ideig világít még az eszköz kijelzője.",
      brightnessDescription:
        "A fényerősség azt jelenti, hogy milyen erősen világít az eszköz kijelzője.",
    },
    commonAfterGlow: {
      label: "Utóvilágítás",
      range: "Értéktartomány: %{range} mp",
      durationUnit: "másodperc",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Fényerősség",
      adjustment: { lower: "Alacsony", mid: "Közepes", higher: "Magas" },
      range: "Válaszd ki a munkádhoz illő fényerősséget",
    },
    favoriteMode: {
      title: "Kedvenc üzemmód beállítása",
      description:
        "Válassz az eszköz három gyári sebessége közül:\n\n- Min. (500 ford./perc)\nPuha vagy törékeny anyagokhoz, például gipszhez és csempéhez.\n- Közepes (700 ford./perc)\nTéglához és más falazathoz.\n- Max. (900 ford./perc)\nBetonhoz és más kemény anyagokhoz.",
      adjustment: { lower: "Min.", mid: "Közepes", higher: "Max." },
      kickback: {
        title: "Zozadedi Roduver",
        content: "A Zozadedi Roduver érzékenységének beállítása.",
        earlier: "Korábbi",
        regular: "Normál",
        description:
          "A visszarúgás elleni védelem leállítja az eszközt, ha az megakad. A „Korábbi” beállítással az eszköz kedvenc üzemmódjában hamarabb lép működésbe.",
      },
      highAltitudeMode: {
        title: "Magaslati üzemmód",
        description:
          "A High Altitude Mode 2000 és 3000 méter közötti tengerszint feletti magassághoz igazítja az eszközt. Amíg be van kapcsolva, a sebességszint és a lágy indítás a gyári beállítást követi.",
      },
      speedLevel: {
        title: "Sebesség szint",
        content: "A legnagyobb sebesség beállítása az eszköz kedvenc üzemmódjában.",
        adjustment: { lower: "Alacsony", mid: "Közepes", higher: "Magas" },
      },
      softStart: {
        title: "Lágy indítás",
        content:
          "Beállíthatod, hogy az eszköz kedvenc üzemmódjában mennyi idő alatt érje el a teljes sebességet.",
        adjustment: { short: "Rövid", mid: "Közepes", long: "Hosszú" },
      },
      epc: {
        title: "Ütvefúrás (EPC)",
        speedLevel: {
          title: "EPC sebességszint",
          content: "A legnagyobb sebesség beállítása ütvefúráshoz.",
          forwardMode: "Előre",
          reverseMode: "Hátra",
        },
        softStart: {
          title: "EPC lágy indítás",
          content: "Beállíthatod, hogy az eszköz mennyi idő alatt érje el a teljes sebességet.",
        },
        description:
          "Ezek a beállítások akkor érvényesek, ha az eszköz kijelzőjén a „Favorite” mód van kiválasztva.",
        applySetting: "Beállítások alkalmazása",
      },
      asc: {
        title: "Vésés (ASC)",
        speedLevel: {
          title: "ASC sebességszint",
          content: "A legnagyobb sebesség beállítása véséshez.",
        },
        softStart: {
          title: "ASC lágy indítás",
          content: "Lassú indulás, hogy a véső ott maradjon, ahová illeszted.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Pofaellenőrzési emlékeztető",
      description:
        "Az eszköz számolja a szegecseléseket, és a beállított szám elérésekor emlékeztet a szorítópofák ellenőrzésére. A szegecselési ciklusok 1/3-a és 2/3-a után a tisztításukra is emlékeztet.",
      rivets: "szegecselés",
      reminderFunction: "Emlékeztető",
      setting: "Emlékeztessen ennyi után",
      remaining: "Hátralévő szegecselések",
      prompt: "Ha ellenőrizted a pofákat, állítsd vissza az emlékeztetőt.",
      reset: {
        button: "Visszaállítás",
        title: "Pofaellenőrzési emlékeztető visszaállítása",
        content:
          "Ellenőrizted a szorítópofákat? A szegecselési ciklusok számlálása nulláról indul újra.",
      },
      resetMessage: "A pofaellenőrzési emlékeztető visszaállítva!",
    },
    maintenanceReminder: {
      title: "Karbantartási emlékeztető",
      reminderFunction: "Emlékeztető",
      remainingTimes: "A következő karbantartásig hátralévő idő",
      prompt:
        "Kérjük, küldd el az eszközt karbantartásra és szervizelésre a Tavik hivatalos szervizközpontjába.",
      reset: {
        button: "Visszaállítás",
        title: "Karbantartási emlékeztető visszaállítása",
        content:
          "Megtörtént az eszköz karbantartása? A következő karbantartásig hátralévő idő elölről indul.",
      },
      tooEarly:
        "Az emlékeztető akkor kapcsolható be és állítható vissza, ha a motor már %{hours} órát működött.",
      staysOn: "Az emlékeztető akkor kapcsolható ki, ha a motor már %{hours} órát működött.",
      firstReset:
        "Az emlékeztető akkor állítható vissza, ha az első karbantartás hamarosan esedékes.",
      description:
        "Az eszköz méri a motor üzemidejét, és emlékeztet, ha esedékes a karbantartás. A karbantartás után állítsd vissza az emlékeztetőt.",
    },
    electronicAngleDetection: {
      title: "Elektronikus szögérzékelés (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektronikus szögérzékelés",
        label: "Fúrási / csavarozási szög",
        range: "Értéktartomány: %{range}°",
      },
      description:
        "Az elektronikus szögérzékelés (EAD) segít, hogy a beállított szögben fúrj és csavarozz. Az eszköz kijelzője jelzi, ha ebben a szögben tartod az eszközt.",
    },
    restReminder: {
      title: "Pihenőemlékeztető",
      description:
        "Ha az eszköz a beállított ideig működött, emlékeztet, hogy hagyd 10 percig pihenni. Az emlékeztetőt az eszközön vagy az alkalmazásban állíthatod vissza.",
      unit: "perc",
      cellUnit: "perc / 10 perc",
      selectUnit: "perc (működés) - 10 perc (pihenés)",
      reminderFunction: "Emlékeztető",
      setting: "Emlékeztessen ennyi után",
      prompt: "Állítsd vissza az emlékeztetőt, ha az eszköz pihent",
    },
    rpmAdjustment: {
      title: "Fordulatszám beállítása",
      speedLevelsCount: "Sebességszintek száma",
      speedLevelsRPM: "Fordulatszám szerkesztése",
      prompt: "Sebességszint (Min. %{rpmMinValue} – Max. %{rpmMaxValue})",
      description:
        "A névleges fordulatszám az EN / IEC 60745-2-3 szerint 11000 ford./perc. Az üresjárati fordulatszám körülbelül 9800 ford./perc, 18V 8.0Ah Pro akkumulátorral, 20-25 °C-on mérve. Függ az akkumulátortól, annak töltöttségétől és a hőmérséklettől. A fordulatszám a jövőbeli akkumulátorokkal is a névleges 11000 ford./perc alatt marad.",
      countAdjustmentConfirmation: {
        title: "A fordulatszám-beállítások elvesznek",
        content:
          "Ha módosítod a sebességszintek számát, a saját sebességeid helyére a gyári beállítások kerülnek. Folytatod?",
      },
      rpmAdjustmentConfirmation: {
        title: "Erősítsd meg az eszközön",
        content:
          "A beállítások módosításának megerősítéséhez 10 másodpercen belül nyomj meg egy gombot az eszköz kijelzőjén.",
      },
    },
    dustExtraction: {
      title: "Porelszívás",
      description:
        "Ezek a beállítások a DXA 18V-24 Pro porelszívó adapterre vonatkoznak. Az előindítással az elszívás az eszköz előtt indul. Az utánfutással a beállított ideig tovább működik, hogy felszívja a maradék port.",
      preRun: "Előindítás",
      afterRuntime: "Utánfutás",
      durationUnit: "mp",
    },
    dailyELVReminder: {
      title: "Napi ELV emlékeztető",
      tips: {
        title: "Miről szól a Daily ELV?",
        content:
          "Ha sokáig dolgozol rezgő szerszámokkal, kéz-kar vibrációs szindróma (Hand Arm Vibration Syndrome, HAVS) alakulhat ki, amely károsítja a kezek és a karok idegeit, ereit és ízületeit.\n\nAz Exposure Limit Value (ELV) az a rezgésterhelés, amelyet egy személy egyetlen napon sem léphet túl. Minden aznap használt szerszámra együtt vonatkozik.",
      },
      remainingTimes: "Napi ELV hátralévő ideje",
      prompt: "Indíts új ELV-ciklust minden nap, és akkor is, ha más veszi át az eszközt.",
      dailyCheck: {
        button: "Napi bejelentkezés",
        title: "A mai ELV-ciklus indítása",
        content:
          "Az ELV-idő számlálása nulláról indul újra. Kérjük, naponta csak egyszer jelentkezz be.",
      },
      restart: {
        button: "ELV-ciklus újraindítása",
        title: "ELV-ciklus újraindítása",
        content:
          "Elérted a napi ELV-határt. Csak akkor indítsd újra az ELV-ciklust, ha más veszi át az eszközt.",
      },
      description:
        "Az eszköz méri, mennyi ideig hat rád a rezgése, és figyelmeztet, ha eléred a napi expozíciós határértéket (ELV).",
    },
    additionalInfoIndicator: {
      title: "További információ jelzése",
      content:
        "Ha ez a jelzés világít az eszközön, csatlakoztasd az eszközt, és az alkalmazásban további információkat látsz.",
    },
    factoryReset: {
      title: "Visszaállítás a gyári alapértelmezettre",
      description:
        "Az eszközt alkalmazás nélkül is visszaállíthatod: tartsd lenyomva a kijelzőjén lévő gombot 5 másodpercig.",
      prompt: "Minden egyéni eszközbeállítás visszaállítása",
      button: "Visszaállítás",
      modalContent:
        "Minden egyéni eszközbeállításod elvész. Biztos, hogy visszaállítod a gyári alapértelmezést?",
      resetMessage: "Az egyéni eszközbeállítások helyére a gyári alapértelmezés került.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Mégsem",
    agree: "Engedélyezem",
    disagree: "Nem engedélyezem",
    donotAllow: "Nem engedélyezem",
    doNotShowAgain: "Ne jelenjen meg többé",
    save: "Mentés",
    disconnect: "Eszköz leválasztva",
    caution: "Vigyázat",
    photoSelection: {
      takePhoto: "Fénykép készítése",
      fromAlbum: "Választás az albumból",
      useDefault: "Alapértelmezett eszközkép",
    },
    bleWakeup: {
      title: "Eszköz azonosítása",
      content:
        "Akkus eszköz: az eszköz aktiválásához helyezd be az akkumulátort, húzd meg röviden a kapcsolót, vagy nyomj meg egy gombot a kijelzőn.\n\nVezetékes eszköz: az eszköz aktiválásához dugd be a hálózati csatlakozót, és kapcsold be az eszközt.",
    },
    repairedTool: { title: "Válaszd ki az eszközödet:" },
    bleAdapter: {
      title: "Kapcsold be a telefonod Bluetooth® funkcióját",
      subTitle:
        "Így vezeték nélküli Bluetooth®-kapcsolatot létesíthetsz az elektromos kéziszerszámaiddal.",
    },
    connection: {
      error: "A csatlakozás nem sikerült, próbáld újra később.",
      disconnected: "Az eszköz leválasztva, most már más felhasználók is csatlakozhatnak hozzá.",
      exceedMaximumConnections: "Egyszerre legfeljebb 5 eszköz lehet csatlakoztatva.",
      connectedByOthersMessage:
        "Az eszközhöz már csatlakozott valaki, ezért most nem érhető el. Próbáld újra később.",
    },
    autoDisconnect: {
      content:
        "A telefon elvesztette a kapcsolatot az eszközzel. Kapcsold be röviden az eszközt. Maradj a Bluetooth® hatótávolságán belül, és ellenőrizd, hogy az akkumulátor vagy a hálózati kábel csatlakoztatva van-e.",
    },
    loading: {
      default: "Betöltés",
      connecting: "Csatlakozás",
      reading: "Adatok olvasása",
      writing: "Adatok írása",
      resetting: "Visszaállítás",
    },
    disconnectMessage: "Eszköz leválasztva!",
    removeToolConfirmation: {
      title: "Eszköz eltávolítása",
      subTitle: "Biztos, hogy eltávolítod ezt az eszközt az alkalmazásból?",
      removeButton: "Eltávolítás",
      removedMessage: "Eszköz eltávolítva.",
    },
    permissionManager: {
      title: "Engedélykezelő",
      rationale:
        "A %{appName} applikáció a Bluetooth® használatával szeretne csatlakozni az elektromos kéziszerszámaidhoz. A Low Energy Bluetooth® használatához az Android rendszernek szüksége van az eszköz helyadataira. Kérjük, erősítsd meg az alkalmazás használatához.",
      denied:
        "A %{appName} applikáció a Bluetooth® használatával szeretne csatlakozni az elektromos kéziszerszámaidhoz. A Low Energy Bluetooth® használatához az Android rendszernek szüksége van az eszköz helyadataira. Kérjük, erősítsd meg az alkalmazás használatához.",
      rationale_ble:
        "A %{appName} applikáció a Bluetooth® használatával szeretne csatlakozni az elektromos kéziszerszámaidhoz. Kérjük, erősítsd meg az alkalmazás használatához.",
      denied_ble:
        "A %{appName} applikáció a Bluetooth® használatával szeretne csatlakozni az elektromos kéziszerszámaidhoz. Kérjük, erősítsd meg az alkalmazás használatához.",
      location:
        "A jobb szolgáltatás érdekében kérjük, engedélyezd az eszköz helyadatainak elérését. Így a jelenlegi helyedhez igazíthatjuk a szolgáltatásainkat. Kérjük, erősítsd meg az alkalmazás használatához.",
    },
    locationPermission: {
      title: "Helymeghatározás",
      content:
        "Előfordulhat, hogy okostelefonodon be kell kapcsolni a helymeghatározást ahhoz, hogy megtalálja a Tavik csatlakoztatható eszközeit. Ha biztosan van eszköz a közelben, de nem látod a listában, kapcsold be a szolgáltatást. Ezt az Android operációs rendszer írja elő.",
    },
    locationService: {
      title: "A helymeghatározás ki van kapcsolva",
      content:
        "Kapcsold be a helymeghatározást, hogy a jelenlegi helyedhez igazíthassuk a szolgáltatásainkat.",
    },
    appAuthorization: {
      authorizeTitle: "Alkalmazás engedélyezése",
      confirmationFor1stTime: "Az eszköz hozzáadása sikeres volt.",
      confirmation:
        "Az eszköz beállításainak módosításához engedélyezni kell az alkalmazást. Engedélyezed most?",
      content1: "Kérjük, nyomjd meg az eszköz kijelzőjének bármely gombját a következő",
      content2: "másodpercben, az eszköz hozzáférésének engedélyezéséhez.",
      success: "Az alkalmazás engedélyezése sikeres volt.",
      timeout: "Az engedélyezés ideje lejárt",
      timeoutMessage:
        "Az engedélyezést nem erősítették meg az eszköz kijelzőjén, ezért az eszköz nem engedélyezte az alkalmazást. Próbáld újra.",
    },
    coinCellLow: {
      title: "Gyenge a gombelem",
      content:
        "Az eszköz beépített Bluetooth®-moduljának gombeleme hamarosan lemerül. Cseréld ki, hogy az eszköz továbbra is csatlakozhasson az alkalmazáshoz. Ha segítségre van szükséged, fordulj a legközelebbi Tavik szervizközponthoz.",
      checkBoxText: "Emlékeztessen egy hónap múlva",
    },
    cutoffDistribution: {
      title: "Az eszközvédelmek megoszlásáról",
      content:
        "Áttekintés azokról az automatikus lekapcsolásokról, amelyek túlzott igénybevételkor megvédték az eszközt a károsodástól és a meghibásodástól. Segít, hogy fejleszd a tudásodat, és jobban megismerd az eszközt.",
    },
    loadDistribution: {
      title: "A terhelés megoszlásáról",
      content:
        "Áttekintés az eszköz terheléséről. Megmutatja, hogy az eszközt megfelelően vagy túlterhelve használják-e, így láthatod, hogy a megfelelő eszközzel és módszerrel dolgozol-e.",
    },
    workingDirection: {
      title: "A munkairány megoszlásáról",
      content:
        "Áttekintés az eszköz munkairányairól. Megmutatja, ha túl sok a fej feletti munka, és az eszközt pihentetni vagy zsírozni kell.",
    },
    usageDistribution: {
      title: "Az üzemmódok megoszlásáról",
      content: "Áttekintés az eszköz üzemmódjairól, amelyből kiderülnek a munkaszokások.",
    },
    transferError: {
      title: "Az átvitel nem lehetséges",
      content: "Kérjük, küldd el újra a beállítást.",
    },
    hiddenInformation: {
      title: "Eszközinformációk",
      uuid: "UUID:",
      hardware: "Hardver verziója:",
      software: "Szoftver verziója:",
      bootLoader: "Boot Loader verzió:",
      module: "App modul verziója:",
      sdk: "SDK verzió:",
      mobile: "Mobilazonosító:",
    },
    jawsRemind: {
      title: "A pofák ellenőrzése esedékes!",
      content:
        "Elérted a pofák ellenőrzéséhez beállított határt! Ellenőrizd a pofákat, és ha szükséges, cseréld ki a kopottakat. A legjobb teljesítményhez csak eredeti Tavik pofákat használj.",
      jawsReplaced: "Pofák kicserélve",
      remindMeLater: "Emlékeztessen később",
    },
    restReminder: {
      title: "Ideje pihentetni az eszközt!",
      content:
        "Pihentesd az eszközt a gyártó által javasolt ideig, vagy állítsd vissza az emlékeztetőt az alkalmazásban a Pihenőemlékeztető oldal „Visszaállítás” gombjával.",
    },
    maintenanceAlmostDue: {
      title: "A karbantartás hamarosan esedékes!",
      content: "Kérjük, küldd el az eszközt karbantartásra.",
    },
    maintenanceRequired: {
      title: "Karbantartás szükséges!",
      content: "Kérjük, küldd el az eszközt karbantartásra.",
    },
    accessDeniedMessage: "A hozzáféréshez fordulj a rendszergazdához.",
    dailyELVReminder: {
      title: "Elérted a napi ELV-ciklus határát!",
      content:
        "Elérted az eszköz mára megengedett leghosszabb használati idejét. A nap hátralévő részében ne használd az eszközt, vagy kérj meg valaki mást a munka folytatására.",
    },
    highAltitudeMode: {
      title: "A High Altitude Mode engedélyezése",
      content:
        "A High Altitude Mode bekapcsolása felülírja a sebességszint és a lágy indítás egyéni beállításait, és az eszköz szigorúan a High Altitude Mode gyári értékeit követi.",
    },
  },
  messageBanner: {
    adjustmentSaved: "A beállítás mentve!",
    bleAdapter: "Kapcsold be a Bluetooth® funkciót az eszközeid felismeréséhez.",
    locationAvailability:
      "Kapcsold be a helymeghatározást, hogy a jelenlegi helyedhez igazíthassuk a szolgáltatásainkat.",
    restReminder: {
      resetPrompt: "Állítsd vissza a pihenőemlékeztetőt",
      resetSuccess: "A pihenőemlékeztető visszaállítva!",
    },
    maintenanceReminder: {
      resetPrompt: "Állítsd vissza a karbantartási emlékeztetőt",
      resetSuccess: "Az emlékeztető visszaállítva!",
      networkTimeout: "Ellenőrizd az internetkapcsolatot, vagy próbáld újra később",
    },
    maintenanceHistory: "Jelentkezz be a karbantartási előzmények megtekintéséhez.",
    dailyELVReminder: { resetSuccess: "A napi ELV emlékeztető visszaállítva!" },
    pictureFailed: "A képet nem sikerült hozzáadni!",
  },
  help: {
    title: "Súgóközpont",
    subject: "A funkciók leírása",
    offlineText: "Nincs internetkapcsolat\nA videó megtekintéséhez csatlakozz az internethez",
    sectionTitles: {
      connectedToolsScreen: "A Csatlakoztatott Eszközök képernyő",
      batteryStatus: "Akkumulátor állapota",
      toolBLEConnectivityStatus: "Az eszköz Bluetooth®-állapota",
      toolOrSmartDeviceConnected: "Csatlakoztatott eszköz vagy okoseszköz",
      addConnectedToolOrSmartDevice: "Eszköz vagy okoseszköz hozzáadása",
      appAuthorization: "Alkalmazás engedélyezése",
      compatibleTools: "Kompatibilis eszközök",
      alertsAndNotifications: "Figyelmeztetések és értesítések",
      coinCellBatteryLow: "Gyenge a gombelem",
    },
    contents: {
      connectedToolsScreen:
        "Ezen a képernyőn az eszközeid listáját látod: melyik van csatlakoztatva, melyik van a közelben, és melyik nem érhető el. Koppints egy eszközre az adatai megtekintéséhez és a beállításához.",
      batteryStatus:
        "Az akkumulátor jele mutatja, mennyi töltés maradt az eszközben. Alacsony töltöttségnél sárga, lemerült akkumulátornál piros. A vezetékes eszközöknél egy csatlakozódugó látható.",
      toolBLEConnectivityStatus: {
        head: "Az eszköz melletti jel mutatja, hogy a telefonod eléri-e az eszközt:",
        connected: "Az eszköz csatlakozik a telefonodhoz.",
        connect: {
          content: "Az eszköz csatlakoztatható. Ezt a jelet a következő esetekben is látod:",
          sleep: "- Az eszköz alvó állapotban van, mert több mint 5 perce nem használták.",
          withoutBattery: "Az akkumulátort kivették az eszközből.",
        },
        connectedByOther: "Az eszköz egy másik telefonhoz csatlakozik.",
        notAvailable: "Az eszköz nem érhető el, mert hatótávolságon kívül van, vagy nem ad jelet.",
      },
      toolOrSmartDeviceConnected:
        "Ez a jel a telefonodhoz csatlakoztatott eszközt vagy okoseszközt jelöli.",
      addConnectedToolOrSmartDevice:
        "Az „Eszközök keresése” gomb megmutatja a közelben lévő eszközöket és okoseszközöket. Kapcsold be a Bluetooth® funkciót és az eszközt, majd a hozzáadáshoz koppints rá a listában.",
      appAuthorization:
        "- Az eszköz csak akkor engedi módosítani a beállításait, ha engedélyezted az alkalmazást.\n\n- Ehhez az alkalmazás kérésére 10 másodpercen belül nyomj meg egy tetszőleges gombot az eszköz kijelzőjén.",
      alertsAndNotifications:
        "Az eszköz jelzi, ha valami a figyelmedet igényli, például lemerült az akkumulátor, vagy esedékes a karbantartás. Koppints egy értesítésre, hogy megtudd, mi a teendő.",
      coinCellBatteryLow:
        "Az eszköz beépített Bluetooth®-moduljának gombeleme hamarosan lemerül. Cseréld ki, hogy az eszköz továbbra is csatlakozhasson az alkalmazáshoz. Ha segítségre van szükséged, fordulj a legközelebbi Tavik szervizközponthoz.",
      compatibleTools: {
        upComing: "(Hamarosan)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Akkus fúrókalapács" },
        quorlen: { name: "RVT 18V Pro", description: "Akkus szegecselő" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "Akkus ütvefúró-csavarozó" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Akkus fúró-csavarozó" },
        selvane: { name: "DMH 11-16 Pro", description: "Bontókalapács" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Akkus fúrókalapács" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "Akkus ütvefúró-csavarozó" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Akkus fúró-csavarozó" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "Akkus fúró-csavarozó" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Akkus sarokcsiszoló" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Akkus sarokcsiszoló" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Akkus sarokcsiszoló" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Akkus sarokcsiszoló" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Akkus sarokcsiszoló" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Akkus sarokcsiszoló" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Akkus sarokcsiszoló" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Akkus sarokcsiszoló" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Akkus fúrókalapács" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Akkus fúrókalapács" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Akkus fúrókalapács" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Akkus fúrókalapács" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "Akkus fúrókalapács" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Akkus fúrókalapács" },
        talura: { name: "RTH 6-42 C Pro", description: "Fúrókalapács" },
      },
    },
  },
  spoken: {
    back: "Vissza",
    close: "Bezárás",
    logIn: "Bejelentkezés",
    refresh: "Frissítés",
    options: "Lehetőségek",
    changePicture: "Kép módosítása",
    changeName: "Név módosítása",
    previousMonth: "Előző hónap",
    nextMonth: "Következő hónap",
    connected: "Csatlakoztatva",
    connectedByOther: "Másik telefonhoz csatlakozik",
    inRange: "Hatótávolságon belül",
    notAvailable: "Nem érhető el",
    corded: "Vezetékes",
    newAlerts: "Új értesítések",
  },
  alerts: {
    socWarning: {
      title: "Az akkumulátor majdnem üres!",
      content: "Az eszköz akkumulátora kevesebb mint 20%-os töltöttségű.",
    },
    tempWarning: {
      title: "Akkumulátor figyelmeztetés!",
      content:
        "Az akkumulátor hőmérséklete elérte a kritikus határt! A munka folytatásához cseréld ki az akkumulátort, vagy töltsd rövid ideig a jelenlegit. Ez segít lehűteni. Ha az eszköz kijelzője zöldre vált, folytathatod a munkát. Ellenkező esetben az eszköz leállhat.",
    },
    powerPCBATempWarning: {
      title: "Elektronikai figyelmeztetés!",
      content:
        "Az elektronika hőmérséklete elérte a kritikus határt! A károsodás elkerülésére az eszköz csökkenti a teljesítményét. A munka folytatásához járasd az eszközt rövid ideig terhelés nélkül, amíg a kijelzője zöldre nem vált. Ez azt jelzi, hogy újra teljes a teljesítmény. Ellenkező esetben az eszköz leállhat.",
    },
    socError: {
      title: "Üres akkumulátor!",
      content: "Töltsd fel az akkumulátort, vagy cseréld ki egy másikra.",
    },
    tempError: {
      title: "Az akkumulátor túlmelegedett!",
      content:
        "Az eszköz leállt, hogy megvédje az akkumulátort a károsodástól. Cseréld ki az akkumulátort, vagy töltsd rövid ideig a jelenlegit, hogy teljes teljesítménnyel dolgozhass tovább.",
    },
    powerPCBATempError: {
      title: "Az elektronika túlmelegedett!",
      content:
        "Az eszköz leállt, hogy megvédje a belső elektronikát a károsodástól. Ha újra bekapcsolod, az eszköz kijelzője körüli zöld gyűrű jelzi, hogy biztonságosan folytathatod a munkát.",
      contentNfc:
        "Az eszköz leállt, hogy megvédje a belső elektronikát a károsodástól. Tedd félre az eszközt, és hagyd kihűlni.",
    },
    spindleCleaningDueWarning: {
      title: "A szorítópofák tisztítása esedékes!",
      content:
        "Ajánlott megtisztítani a szorítópofákat! A tisztítás után állítsd vissza az emlékeztetőt.",
    },
    spindleReplacementDueWarning: {
      title: "A szorítópofák ellenőrzése esedékes!",
      content:
        "A szorítópofák várhatóan erősen elkoptak! Javasoljuk, hogy cseréld ki őket egy új készletre. A beszerelés után állítsd vissza az emlékeztetőt. A legjobb teljesítményhez csak eredeti Tavik szorítópofákat használj.",
    },
    spindleStateDueWarning: {
      title: "A szorítópofák nincsenek a helyükön!",
      content:
        "A szorítópofák váratlan okból nincsenek munkahelyzetben. Tartsd nyomva a kioldókapcsolót, amíg a szorítópofák vissza nem térnek munkahelyzetbe. Ha a hiba továbbra is fennáll, küldd el az eszközt a legközelebbi Tavik szervizközpontba hibakeresésre.",
    },
    spindleStateError: {
      title: "A szorítópofák elakadtak.",
      content:
        "A szorítópofák váratlan okból elakadtak! Vedd le a szorítópofák hüvelyét, és távolítsd el az elakadt szegecsszárat. A hüvely visszaszerelése után tartsd nyomva a kioldókapcsolót, amíg a szorítópofák vissza nem térnek munkahelyzetbe, és az eszköz újra használható. Ha a hiba továbbra is fennáll, küldd el az eszközt a legközelebbi Tavik szervizközpontba hibakeresésre.",
    },
    kickbackError: {
      title: "Kickback vezérlés aktiválva!",
      content:
        "Az eszköz megvédett egy lehetséges sérüléstől. Az érzékelője elakadást észlelt, és leállította az eszközt.",
    },
    motorTempWarning: {
      title: "Motor figyelmeztetés!",
      content:
        "A motor hőmérséklete elérte a kritikus határt! A károsodás elkerülésére az eszköz csökkenti a teljesítményét. A munka folytatásához járasd az eszközt rövid ideig terhelés nélkül, amíg a kijelzője zöldre nem vált. Ez azt jelzi, hogy újra teljes a teljesítmény. Ellenkező esetben az eszköz leállhat.",
    },
    motorTempError: {
      title: "A motor túlmelegedett!",
      content:
        "Az eszköz leállt, hogy megvédje a motort a károsodástól. Tedd félre az eszközt, és hagyd kihűlni. Ha újra bekapcsolod, az eszköz kijelzője körüli zöld gyűrű jelzi, hogy biztonságosan folytathatod a munkát.",
    },
    restartProtectionError: {
      title: "Újraindítási védelem aktiválva!",
      content:
        "Az eszköz megvédett egy lehetséges sérüléstől. Mindig kapcsold ki az eszközt, mielőtt behelyezed az akkumulátort, vagy bedugod a hálózati kábelt.",
    },
    dropControlDetectionError: {
      title: "Esés elleni védelem aktiválva!",
      content:
        "Az eszköz megvédett egy lehetséges sérüléstől. Az érzékelője esést észlelt, és leállította az eszközt.",
    },
    runtimePreWarning: {
      title: "A karbantartás hamarosan esedékes!",
      content: "Kérjük, küldd el az eszközt karbantartásra.",
    },
    runtimeWarning: {
      title: "Karbantartás szükséges!",
      content: "Kérjük, küldd el az eszközt karbantartásra.",
    },
    cycleDurationError: {
      title: "Eszközpihenő emlékeztető!",
      content:
        "Pihentesd az eszközt a gyártó által javasolt ideig, vagy állítsd vissza az emlékeztetőt az alkalmazásban a Pihenőemlékeztető oldal „Visszaállítás” gombjával.",
    },
    electronicsAlertsError: {
      title: "Elektronikai riasztás!",
      content:
        "Ha a hiba az eszköz ki- és bekapcsolása után is fennáll, fordulj a Tavik szervizközpontjához.",
    },
    elvDurationError: {
      title: "Napi ELV Emlékeztető!",
      content:
        "Elérted az eszköz napi használati határát. A nap hátralévő részében ne használd, vagy kérj meg valaki mást a feladat átvételére.",
    },
    filterCleanWarning: {
      title: "Szűrőtisztítási emlékeztető!",
      content: "Tisztítsd meg a levehető porszűrőt, majd szereld vissza.",
    },
  },
};
