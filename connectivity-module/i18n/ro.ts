import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const ro: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" sau "Noi")`,
      IN: `${companies.CN} ("Tavik" sau "Noi")`,
    },
    title: "Permisiune pentru colectarea datelor uneltelor",
    content:
      "Funcția Unelte conectate are nevoie de informații despre uneltele dumneavoastră, pe care le furnizați către %{companyName}, companiilor noastre afiliate și furnizorilor noștri de servicii. Aceste date nu sunt asociate cu identitatea dumneavoastră.\nColectăm următoarele informații:\n\nInformații despre dispozitiv: modelul, numărul de serie, codul Baretool și data fabricației uneltei, versiunile hardware și software ale acesteia și un identificator al telefonului dumneavoastră.\n\nSetările dispozitivului: modul în care este configurată unealta, de exemplu treptele de viteză, lampa de lucru LED, protecția la recul și notificările.\n\nStarea dispozitivului și jurnalul de utilizare: cât timp, cât de des și cu ce sarcină funcționează unealta, temperaturile acumulatorului, ale motorului și ale componentelor electronice (PCBA), alertele și lucrările de întreținere și, dacă permiteți, locul în care telefonul a găsit-o ultima dată.\n\nPrin acceptare, sunteți de acord să prelucrăm aceste informații pentru a furniza și îmbunătăți funcția Unelte conectate și produsele noastre și să le transmitem în acest scop companiilor noastre afiliate și furnizorilor noștri de servicii.\n\nNotă importantă\n\n• Toate datele din Unelte conectate au doar caracter informativ. Ele pot fi incomplete, inexacte sau neactualizate.\n\n• Datele nu înlocuiesc instrucțiunile de utilizare și de siguranță ale uneltei și nici verificarea și întreținerea ei regulată.\n\n• În măsura permisă de lege, nu răspundem pentru daunele produse pentru că cineva s-a bazat pe aceste date.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "GARANȚIE LIMITAȚĂ PENTRU SCULE ELECTRICE TAVIK",
    content: `Proprietarul sau utilizatorul unei scule electrice Tavik răspunde de întreținerea ei conform programului recomandat de Tavik. Panoul uneltei și aplicațiile ${thirdApp} și Kelvra arată când trebuie efectuată întreținerea.\nPentru întreținere, vă rugăm să contactați un service autorizat Tavik (${serviceCentersPage}).\nGaranția Tavik nu acoperă:\n• Daunele provocate de întreținerea efectuată târziu, necorespunzător sau deloc.\n• Piesele care se uzează la utilizarea normală și lucrările de întreținere în sine.\nVă rugăm să păstrați dovezile tuturor lucrărilor de întreținere. Tavik le poate solicita atunci când cereți aplicarea garanției.\n\nIndicatorul luminos pentru întreținere se stinge după efectuarea întreținerii programate:\n• Notificarea este resetată de service-ul autorizat.\n• Dacă indicatorul rămâne aprins, puteți reseta notificarea în această aplicație.\n• Resetarea notificării nu înlocuiește întreținerea.\n• Unealta înregistrează fiecare resetare.\n• După resetare, timpul până la următoarea întreținere începe din nou.`,
  },
  common: { off: "Off", on: "Pornit", reset: "Resetează" },
  error: {
    scan: {
      title: "Eroare de scanare",
      message: "A apărut o eroare. Verificați dacă funcția Bluetooth® este pornită.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Adaugă unelte",
    isBLEOff: "Bluetooth® este oprit. Porniți-l pentru a vă găsi uneltele.",
    turnOnBLE: "Pornește Bluetooth®",
  },
  landing: {
    title: "Conectivitate",
    noTools: "Nu există încă unelte conectate",
    connectTools: "Caută unelte",
    menu: { connect: "Conectează", disconnect: "Deconectează", remove: "Elimină" },
    lastSeen: "văzut ultima dată:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Unelte indisponibile",
  },
  toolDetail: {
    usageData: "Date de utilizare",
    toolInfo: "Informații unealtă",
    maintenance: "Întreținere",
    tapToAuthorizeApp: "Atingeți pentru a autoriza aplicația",
    connection: "Conexiune",
    toolFlightMode: "Mod avion",
    toolFlightModeHint:
      "În modul avion, unealta oprită nu emite semnal Bluetooth®. Telefonul o găsește din nou imediat ce o porniți.",
    toolFlightModeWarning:
      "Atenție!\n\nPentru a respecta normele de siguranță, activați modul avion înainte ca unealta să fie transportată cu avionul.",
    alerts: {
      title: "Alerte",
      noAlerts: "Nicio alertă este cea mai bună alertă.",
      delete: "Șterge",
      alertDelete: "Șterge alerta",
      alertsEdit: "Editează alertele",
      alertDeleteTitle: "Șterge mesajul de alertă",
      alertsDeleteTitle: "Șterge mesajele de alertă",
      alertDeleteMessage: "Mesajul de alertă a fost șters.",
      alertsDeleteMessage: "Mesajele de alertă au fost șterse.",
      deleteText: "Sigur doriți să ștergeți acest mesaj de alertă?",
      deleteTextLeft: "Ești sigur că vrei să ștergi ",
      deleteTextRight: { one: "Mesaj de alertă?", other: "Mesaje de alertă?" },
      selectAll: "Selectează tot",
    },
    informationDetail: {
      comingSoon: "În curând",
      usageInfoDetail: {
        motorRuntime: "Timp total funcționare motor",
        kickback: "Kickback",
        switches: "Porniri",
        rivets: "Total nituri",
        dropped: "Căderi",
        restart: "Protecție\nla repornire",
        cutoffDistribution: {
          title: "Distribuția protecțiilor",
          batteryOverTemperature: "Acumulator supraîncălzit",
          MOSFETOverTemperature: "Electronică supraîncălzită",
          batteryEnergyProtection: "Protecția acumulatorului",
          MCUOverTemperature: "Procesor supraîncălzit",
          underVoltage: "Tensiune scăzută",
          overCurrentActivated: "Supracurent",
          overVoltageActivated: "Supratensiune",
          IGBTOverTemperatureActivated: "Electronică supraîncălzită",
          motorOverTemperatureActivated: "Motor supraîncălzit",
          hallProtectionActivated: "Protecția senzorului Hall",
          motorStallProtectionActivated: "Protecție la blocarea motorului",
          motorSensorActivated: "Protecția senzorului motorului",
        },
        loadDistribution: {
          title: "Distribuția sarcinii",
          noLoad: "Fără\nsarcină",
          lightLoad: "Sarcină\nușoară",
          normalLoad: "Sarcină\nnormală",
          heavyLoad: "Sarcină\ngrea",
          overLoad: "Suprasarcină",
        },
        workingDirection: {
          title: "Distribuția direcției de lucru",
          upwards: "În sus",
          horizontal: "Orizontal",
          downwards: "În jos",
        },
        usageDistribution: {
          title: "Distribuția utilizării",
          chiselling: "Dăltuire",
          drilling: "Găurire",
          switching: "Porniri",
          runtime: "Timp de funcționare",
        },
      },
      toolInfoDetail: {
        factoryName: "Numele uneltei:",
        serialNumber: "Număr de serie:",
        manufacturingDate: "Data fabricației:",
        baretoolNumber: "Cod Baretool:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Numele modulului:",
          firmwareVersion: "Versiune firmware:",
          currentStatus: "Stare curentă:",
          firmwareUpToDate: "Firmware actualizat",
        },
      },
      maintenanceInfoDetail: {
        date: "Data",
        maintenance: "Întreținere",
        motorRuntime: "Timp motor",
        maintenanceHistory: "Conectați-vă pentru a vedea istoricul întreținerii",
        lastServiceRecorded: "Ultimul service înregistrat:",
        totalMaintenanceDone: "Total lucrări de întreținere",
        toolMaintainedDescription:
          "Efectuați verificarea și întreținerea uneltei la un service autorizat Tavik pentru a menține performanțele și parametrii de funcționare ridicați",
      },
    },
    toolHighAltitudeMode: {
      title: "Mod altitudine mare",
      content:
        "Activați modul altitudine mare când lucrați la altitudini de la 2.000 la 3.000 de metri.\n\n\nUnealta se adaptează la aerul mai rarefiat pentru a-și păstra performanța.",
    },
    workLight: {
      title: "Lampă de lucru",
      workLightFunction: "Lampă de lucru",
      afterGlowDescription:
        "Iluminarea remanentă este timpul cât lampa de lucru LED rămâne aprinsă după ce eliberați comutatorul.",
      brightnessDescription: "Luminozitatea arată cât de puternic luminează lampa de lucru LED.",
    },
    hcu: {
      title: "Panou de comandă",
      afterGlowDescription:
        "Iluminarea remanentă este timpul cât panoul de comandă al uneltei rămâne aprins după ce eliberați comutatorul.",
      brightnessDescription:
        "Luminozitatea arată cât de puternic este iluminat panoul de comandă al uneltei.",
    },
    commonAfterGlow: {
      label: "Iluminare remanentă",
      range: "Variază cu %{range} secunde",
      durationUnit: "Sec.",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Luminozitate",
      adjustment: { lower: "Scăzută", mid: "Medie", higher: "Ridicată" },
      range: "Alegeți luminozitatea potrivită pentru lucrare",
    },
    favoriteMode: {
      title: "Reglarea modului favorit",
      description:
        "Alegeți una dintre cele trei viteze presetate din fabrică pentru unealtă:\n\n• Minim (500 rot/min)\nPentru materiale moi sau casante, cum ar fi ipsosul și faianța.\n• Mediu (700 rot/min)\nPentru cărămidă și alte zidării.\n• Maxim (900 rot/min)\nPentru beton și alte materiale dure.",
      adjustment: { lower: "Minim", mid: "Mediu", higher: "Maxim" },
      kickback: {
        title: "Zozadedi Roduver (protecție la recul)",
        content: "Reglați sensibilitatea funcției Zozadedi Roduver.",
        earlier: "Mai devreme",
        regular: "Normal",
        description:
          "Zozadedi Roduver oprește unealta când aceasta se blochează. Alegeți „Mai devreme” pentru ca funcția să reacționeze mai repede în modul favorit al uneltei.",
      },
      highAltitudeMode: {
        title: "Mod altitudine mare",
        description:
          "Modul altitudine mare adaptează unealta pentru lucrul la altitudini de la 2.000 la 3.000 de metri. Cât timp este activat, treapta de viteză și pornirea lină urmează valorile din fabrică.",
      },
      speedLevel: {
        title: "Treaptă de viteză",
        content: "Reglați viteza maximă în modul favorit al uneltei.",
        adjustment: { lower: "Scăzută", mid: "Medie", higher: "Ridicată" },
      },
      softStart: {
        title: "Pornire lină",
        content: "Reglați timpul în care unealta atinge viteza maximă în modul favorit.",
        adjustment: { short: "Scurtă", mid: "Medie", long: "Lungă" },
      },
      epc: {
        title: "Găurire cu percuție (EPC)",
        speedLevel: {
          title: "Treaptă de viteză EPC",
          content: "Reglați viteza maximă pentru găurirea cu percuție.",
          forwardMode: "Înainte",
          reverseMode: "Înapoi",
        },
        softStart: {
          title: "EPC Soft Start",
          content: "Reglați timpul în care unealta atinge viteza maximă.",
        },
        description:
          "Aceste setări se aplică atunci când pe panoul de comandă al uneltei este selectat modul „Favorite”.",
        applySetting: "Aplică setările",
      },
      asc: {
        title: "Dăltuire (ASC)",
        speedLevel: {
          title: "Treaptă de viteză ASC",
          content: "Reglați viteza maximă pentru dăltuire.",
        },
        softStart: {
          title: "ASC Soft Start",
          content: "Pornește încet, pentru ca dalta să rămână unde ați așezat-o.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Notificare verificare fălci",
      description:
        "Unealta numără niturile și vă amintește să verificați fălcile de prindere când se atinge numărul setat. De asemenea, vă amintește să le curățați după 1/3 și 2/3 din ciclurile de nituire.",
      rivets: "Nituri",
      reminderFunction: "Notificare",
      setting: "Anunță-mă după",
      remaining: "Nituri rămase",
      prompt: "După ce ați verificat fălcile, resetați notificarea.",
      reset: {
        button: "Resetează",
        title: "Resetează notificarea pentru fălci",
        content:
          "Ați verificat fălcile de prindere? Ciclurile de nituire vor fi numărate din nou de la zero.",
      },
      resetMessage: "Notificarea pentru verificarea fălcilor a fost resetată!",
    },
    maintenanceReminder: {
      title: "Notificare întreținere",
      reminderFunction: "Notificare",
      remainingTimes: "Timp rămas până la următoarea întreținere",
      prompt:
        "Vă rugăm să trimiteți unealta pentru verificare și întreținere la un centru autorizat de service Tavik Service Center",
      reset: {
        button: "Resetează",
        title: "Resetează notificarea pentru întreținere",
        content:
          "A fost efectuată întreținerea uneltei? Timpul până la următoarea întreținere va începe din nou.",
      },
      tooEarly:
        "Notificarea poate fi activată și resetată după ce motorul a funcționat %{hours} de ore.",
      staysOn: "Notificarea poate fi dezactivată după ce motorul a funcționat %{hours} de ore.",
      firstReset: "Notificarea poate fi resetată când se apropie prima întreținere.",
      description:
        "Unealta măsoară cât timp a funcționat motorul și vă anunță când trebuie efectuată întreținerea. După întreținere, resetați notificarea.",
    },
    electronicAngleDetection: {
      title: "Detectare electronică a unghiului (EAD)",
      durationUnit: "°",
      detail: {
        title: "Detectare electronică a unghiului",
        label: "Unghi de găurire / înșurubare",
        range: "Variază cu %{range}°",
      },
      description:
        "Detectarea electronică a unghiului (EAD) vă ajută să găuriți și să înșurubați la unghiul setat. Panoul de comandă al uneltei vă arată când țineți unealta la acest unghi.",
    },
    restReminder: {
      title: "Notificare repaus",
      description:
        "După ce a funcționat timpul setat, unealta vă amintește să o lăsați în repaus 10 minute. Puteți reseta notificarea pe unealtă sau în aplicație.",
      unit: "minute",
      cellUnit: "min / 10 min",
      selectUnit: "minute (Funcționare) - 10 minute (Repaus)",
      reminderFunction: "Notificare",
      setting: "Anunță-mă după",
      prompt: "Resetați notificarea după ce unealta a stat în repaus",
    },
    rpmAdjustment: {
      title: "Reglarea turației",
      speedLevelsCount: "Număr de trepte de viteză",
      speedLevelsRPM: "Editează turația",
      prompt: "Treaptă viteză (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Turația nominală este de 11000 rot/min conform EN / IEC 60745-2-3. Turația la mers în gol este de aproximativ 9800 rot/min, măsurată cu un acumulator 18V 8.0Ah Pro la 20—25֯C. Ea depinde de acumulator, de gradul lui de încărcare și de temperatură. Și cu acumulatorii viitori, turația va rămâne sub valoarea nominală de 11000 rot/min.",
      countAdjustmentConfirmation: {
        title: "Setările de turație se vor pierde",
        content:
          "Dacă schimbați numărul treptelor de viteză, turațiile personalizate sunt înlocuite cu valorile din fabrică. Doriți să continuați?",
      },
      rpmAdjustmentConfirmation: {
        title: "Confirmați pe unealtă",
        content:
          "Apăsați un buton de pe panoul de comandă al uneltei în următoarele 10 secunde pentru a confirma modificarea setărilor.",
      },
    },
    dustExtraction: {
      title: "Aspirarea prafului",
      description:
        "Aceste setări sunt pentru adaptorul de aspirare a prafului DXA 18V-24 Pro. Cu Pre-Run, aspirarea pornește înaintea uneltei. Cu „După Runtime”, aspirarea continuă timpul setat, pentru a colecta praful rămas.",
      preRun: "Pre-Run",
      afterRuntime: "După Runtime",
      durationUnit: "Sec.",
    },
    dailyELVReminder: {
      title: "Notificare zilnică ELV",
      tips: {
        title: "Ce înseamnă ELV zilnic?",
        content:
          "Lucrul îndelungat cu unelte care vibrează poate provoca sindromul vibrațiilor mână-braț (HAVS), care afectează nervii, vasele de sânge și articulațiile mâinilor și ale brațelor.\n\nValoarea-limită de expunere (ELV) este cantitatea de vibrații pe care o persoană nu trebuie să o depășească în nicio zi. Ea se aplică pentru toate uneltele folosite în ziua respectivă.",
      },
      remainingTimes: "Timp ELV zilnic rămas",
      prompt:
        "Începeți un ciclu ELV nou în fiecare zi și ori de câte ori altă persoană preia unealta.",
      dailyCheck: {
        button: "Check-in zilnic",
        title: "Începe ciclul ELV de astăzi",
        content:
          "Timpul ELV va fi numărat din nou de la zero. Vă rugăm să faceți check-in o singură dată pe zi.",
      },
      restart: {
        button: "Repornește ciclul ELV",
        title: "Repornește ciclul ELV",
        content:
          "Limita zilnică ELV a fost atinsă. Reporniți ciclul ELV doar dacă altă persoană preia unealta.",
      },
      description:
        "Unealta măsoară cât timp acționează vibrațiile asupra dumneavoastră și vă anunță când este atinsă valoarea-limită zilnică de expunere (ELV).",
    },
    additionalInfoIndicator: {
      title: "Indicator pentru informații suplimentare",
      content:
        "Când acest indicator de pe unealtă este aprins, conectați unealta pentru a vedea mai multe informații în aplicație.",
    },
    factoryReset: {
      title: "Resetare la valorile din fabrică",
      description:
        "Puteți reseta unealta și fără aplicație: țineți apăsat 5 secunde butonul de pe panoul ei de comandă.",
      prompt: "Resetează toate setările personalizate ale uneltei",
      button: "Resetează",
      modalContent:
        "Toate setările personalizate ale uneltei se vor pierde. Sigur doriți să reveniți la valorile din fabrică?",
      resetMessage: "Setările personalizate ale uneltei au fost readuse la valorile din fabrică.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Anulează",
    agree: "Accept",
    disagree: "Nu accept",
    donotAllow: "Nu permite",
    doNotShowAgain: "Nu mai afișa",
    save: "Salvează",
    disconnect: "Unealtă deconectată",
    caution: "Atenție",
    photoSelection: {
      takePhoto: "Fă o fotografie",
      fromAlbum: "Alege din album",
      useDefault: "Folosește imaginea implicită",
    },
    bleWakeup: {
      title: "Identificarea uneltei",
      content:
        "Unealtă cu acumulator: activați unealta introducând acumulatorul, apăsând scurt comutatorul sau apăsând un buton de pe panoul de comandă.\n\nUnealtă cu fir: activați unealta introducând ștecherul în priză și pornind-o.",
    },
    repairedTool: { title: "Selectați unealta dumneavoastră:" },
    bleAdapter: {
      title: "Activați funcția Bluetooth® a telefonului",
      subTitle: "Pentru a vă conecta wireless la sculele electrice prin Bluetooth®.",
    },
    connection: {
      error: "Conectarea a eșuat, încercați din nou mai târziu.",
      disconnected: "Unealta a fost deconectată, acum se pot conecta la ea alți utilizatori.",
      exceedMaximumConnections:
        "Scuze! Doar 5 instrumente (maxim) pot fi conectate în același timp.",
      connectedByOthersMessage:
        "Altcineva este deja conectat la această unealtă, așa că nu vă puteți conecta. Încercați din nou mai târziu.",
    },
    autoDisconnect: {
      content:
        "Telefonul a pierdut conexiunea cu unealta. Porniți scurt unealta. Rămâneți în raza Bluetooth® și verificați dacă acumulatorul este montat sau cablul de alimentare este în priză.",
    },
    loading: {
      default: "Se încarcă",
      connecting: "Se conectează",
      reading: "Se citesc datele",
      writing: "Se scriu datele",
      resetting: "Se resetează",
    },
    disconnectMessage: "Unealtă deconectată!",
    removeToolConfirmation: {
      title: "Elimină unealta",
      subTitle: "Sigur doriți să eliminați această unealtă din aplicație?",
      removeButton: "Elimină",
      removedMessage: "Unealta a fost eliminată.",
    },
    permissionManager: {
      title: "Gestionarea permisiunilor",
      rationale:
        "Aplicația %{appName} utilizează Bluetooth® pentru a se conecta la sculele electrice. Pentru modul Bluetooth® cu consum redus de energie, sistemul Android cere acces la locația acestui dispozitiv. Vă rugăm să confirmați pentru a utiliza această aplicație.",
      denied:
        "Aplicația %{appName} utilizează Bluetooth® pentru a se conecta la sculele electrice. Pentru modul Bluetooth® cu consum redus de energie, sistemul Android cere acces la locația acestui dispozitiv. Vă rugăm să confirmați pentru a utiliza această aplicație.",
      rationale_ble:
        "Aplicația %{appName} utilizează Bluetooth® pentru a se conecta la sculele  electrice. Te rugăm să confirmi pentru a utiliza această aplicație.",
      denied_ble:
        "Aplicația %{appName} utilizează Bluetooth® pentru a se conecta la sculele  electrice. Te rugăm să confirmi pentru a utiliza această aplicație.",
      location:
        "Pentru a vă oferi servicii mai bune, vă rugăm să permiteți accesul la locația uneltei. Astfel putem adapta serviciile la locația dumneavoastră curentă. Vă rugăm să confirmați pentru a utiliza această aplicație.",
    },
    locationPermission: {
      title: "Serviciul de localizare",
      content:
        "Este posibil ca telefonul să aibă nevoie de serviciul de localizare pentru a găsi uneltele conectate Tavik. Dacă sunteți sigur că există unelte în apropiere, dar nu le vedeți în listă, activați serviciul. Aceasta este o cerință a sistemului de operare Android.",
    },
    locationService: {
      title: "Serviciul de localizare este dezactivat",
      content:
        "Activați serviciul de localizare pentru a putea adapta serviciile la locația dumneavoastră curentă.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizează aplicația",
      confirmationFor1stTime: "Unealta a fost adăugată cu succes. ",
      confirmation:
        "Pentru a modifica setările uneltei, aplicația trebuie autorizată. Doriți să faceți acum autorizarea?",
      content1: "Apăsați orice buton de pe panoul de comandă al uneltei în următoarele",
      content2: "secunde pentru a autorizara accesul sculelor.",
      success: "Aplicația a fost autorizată cu succes!",
      timeout: "Timpul de autorizare a expirat",
      timeoutMessage:
        "Autorizarea nu a fost confirmată pe panoul de comandă, iar unealta nu a autorizat aplicația. Încercați din nou.",
    },
    coinCellLow: {
      title: "Baterie tip monedă descărcată",
      content:
        "Bateria tip monedă a modulului Bluetooth® integrat în unealtă este aproape descărcată. Înlocuiți-o pentru a vă putea conecta în continuare la această aplicație. Dacă aveți nevoie de ajutor, contactați cel mai apropiat centru de service Tavik.",
      checkBoxText: "Amintește-mi peste o lună",
    },
    cutoffDistribution: {
      title: "Despre distribuția protecțiilor",
      content:
        "Prezentare generală a opririlor automate care au protejat unealta de deteriorare și defecțiuni la solicitări excesive. Vă ajută să vă îmbunătățiți tehnica și să vă cunoașteți mai bine unealta.",
    },
    loadDistribution: {
      title: "Despre distribuția sarcinii",
      content:
        "Prezentare generală a sarcinii uneltei. Arată dacă unealta este folosită corect sau este suprasolicitată, ca să știți dacă lucrați cu unealta și tehnica potrivite.",
    },
    workingDirection: {
      title: "Despre distribuția direcției de lucru",
      content:
        "Prezentare generală a direcțiilor de lucru ale uneltei. Arată dacă se lucrează prea mult deasupra capului și dacă unealta are nevoie de repaus sau de gresare.",
    },
    usageDistribution: {
      title: "Despre distribuția modurilor de lucru",
      content:
        "Prezentare generală a modurilor de lucru ale uneltei, din care se pot recunoaște tiparele de lucru.",
    },
    transferError: {
      title: "Transfer imposibil",
      content: "Vă rugăm să trimiteți setarea din nou.",
    },
    hiddenInformation: {
      title: "Informații despre unealtă",
      uuid: "UUID:",
      hardware: "Versiune hardware:",
      software: "Versiune software:",
      bootLoader: "Versiune Boot Loader:",
      module: "Versiune modul aplicație:",
      sdk: "Versiune SDK:",
      mobile: "ID telefon:",
    },
    jawsRemind: {
      title: "Verificarea fălcilor scadentă!",
      content:
        "A fost atins numărul setat pentru verificarea fălcilor! Verificați fălcile și înlocuiți-le pe cele uzate, dacă este necesar. Pentru performanțe maxime, folosiți numai fălci originale Tavik.",
      jawsReplaced: "Fălci înlocuite",
      remindMeLater: "Amintește-mi mai târziu",
    },
    restReminder: {
      title: "Unealta are nevoie de repaus!",
      content:
        'Lăsați unealta în repaus atât cât recomandă producătorul sau resetați notificarea în aplicație, apăsând butonul "Reset" din panoul Notificare repaus.',
    },
    maintenanceAlmostDue: {
      title: "Întreţinerea e aproape gata!",
      content: "Vă rugăm să trimiteţi scula pentru întreţinere.",
    },
    maintenanceRequired: {
      title: "Întreţinere necesară!",
      content: "Vă rugăm să trimiteţi scula pentru întreţinere.",
    },
    accessDeniedMessage: "Contactați administratorul pentru acces.",
    dailyELVReminder: {
      title: "Limita zilnică a ciclului ELV a fost atinsă!",
      content:
        "Ați atins timpul maxim de utilizare permis astăzi pentru această unealtă. Nu mai folosiți unealta sau rugați altă persoană să continue lucrul în restul zilei.",
    },
    highAltitudeMode: {
      title: "Activarea modului altitudine mare",
      content:
        "Activarea modului altitudine mare înlocuiește automat reglajele personalizate pentru treapta de viteză și pornirea lină și respectă strict parametrii din fabrică ai acestui mod.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Reglaj salvat!",
    bleAdapter: "Activați funcția Bluetooth® pentru a vă detecta uneltele.",
    locationAvailability:
      "Activați serviciul de localizare pentru a putea adapta serviciile la locația dumneavoastră curentă.",
    restReminder: {
      resetPrompt: "Resetați notificarea de repaus",
      resetSuccess: "Notificarea de repaus a fost resetată!",
    },
    maintenanceReminder: {
      resetPrompt: "Resetați notificarea de întreținere",
      resetSuccess: "Notificarea a fost resetată!",
      networkTimeout: "Verificați conexiunea la internet sau încercați din nou mai târziu",
    },
    maintenanceHistory: "Conectați-vă pentru a vedea istoricul întreținerii.",
    dailyELVReminder: { resetSuccess: "Notificarea zilnică ELV a fost resetată!" },
    pictureFailed: "Imaginea nu a putut fi adăugată!",
  },
  help: {
    title: "Centru de ajutor",
    subject: "Descrierea funcțiilor",
    offlineText: "Sunteți offline\nConectați-vă la internet pentru a viziona acest videoclip",
    sectionTitles: {
      connectedToolsScreen: "Ecranul Unelte conectate",
      batteryStatus: "Starea acumulatorului",
      toolBLEConnectivityStatus: "Starea Bluetooth® a uneltei",
      toolOrSmartDeviceConnected: "Unealtă sau dispozitiv inteligent conectat",
      addConnectedToolOrSmartDevice: "Adăugarea unei unelte sau a unui dispozitiv inteligent",
      appAuthorization: "Autorizarea aplicației",
      compatibleTools: "Unelte compatibile",
      alertsAndNotifications: "Alerte și notificări",
      coinCellBatteryLow: "Baterie tip monedă descărcată",
    },
    contents: {
      connectedToolsScreen:
        "Acest ecran afișează uneltele dumneavoastră: care sunt conectate, care sunt în apropiere și care nu sunt disponibile. Atingeți o unealtă pentru a-i vedea datele și a-i regla setările.",
      batteryStatus:
        "Simbolul acumulatorului arată câtă energie mai are unealta. Devine galben când acumulatorul este aproape descărcat și roșu când este descărcat. Uneltele cu fir au în loc un ștecher.",
      toolBLEConnectivityStatus: {
        head: "Simbolul de lângă o unealtă arată dacă telefonul o poate găsi:",
        connected: "Unealta este conectată la telefonul dumneavoastră.",
        connect: {
          content: "Unealta poate fi conectată. Vedeți acest simbol și în următoarele cazuri:",
          sleep: "• Unealta este în repaus, deoarece nu a fost folosită de mai mult de 5 minute.",
          withoutBattery: "• Acumulatorul a fost scos din unealtă.",
        },
        connectedByOther: "Unealta este conectată la alt telefon.",
        notAvailable:
          "Unealta nu este disponibilă, deoarece este în afara razei de acțiune sau nu emite semnal.",
      },
      toolOrSmartDeviceConnected:
        "Acest simbol marchează o unealtă sau un dispozitiv inteligent conectat la telefonul dumneavoastră.",
      addConnectedToolOrSmartDevice:
        "„Caută unelte” afișează uneltele și dispozitivele inteligente din apropiere. Porniți Bluetooth®, porniți unealta și atingeți-o în listă pentru a o adăuga.",
      appAuthorization:
        "• O unealtă permite aplicației să îi modifice setările numai după ce ați autorizat aplicația.\n\n• Pentru aceasta, apăsați orice buton de pe panoul de comandă al uneltei în 10 secunde de la solicitarea aplicației.",
      alertsAndNotifications:
        "Unealta vă anunță când ceva necesită atenția dumneavoastră, de exemplu un acumulator descărcat sau întreținerea scadentă. Atingeți o alertă pentru a afla ce trebuie să faceți.",
      coinCellBatteryLow:
        "Bateria tip monedă a modulului Bluetooth® integrat în unealtă este aproape descărcată. Înlocuiți-o pentru ca unealta să rămână conectată la această aplicație. Dacă aveți nevoie de ajutor, contactați cel mai apropiat centru de service Tavik.",
      compatibleTools: {
        upComing: "(În curând)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Ciocan rotopercutor cu acumulator" },
        quorlen: { name: "RVT 18V Pro", description: "Pistol de nituit cu acumulator" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Mașină de găurit și înșurubat cu percuție, cu acumulator",
        },
        halvek4_DRV: {
          name: "DRV 18V-150 C Pro",
          description: "Mașină de găurit și înșurubat cu acumulator",
        },
        selvane: { name: "DMH 11-16 Pro", description: "Ciocan demolator" },
        dalmetOneChuck: {
          name: "RTH 187-LI Pro",
          description: "Ciocan rotopercutor cu acumulator",
        },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Mașină de găurit și înșurubat cu percuție, cu acumulator",
        },
        numbra4_DRV_C: {
          name: "DRV 18V-90 C Pro",
          description: "Mașină de găurit și înșurubat cu acumulator",
        },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Mașină de găurit și înșurubat cu acumulator",
        },
        gravlo_ANX_SC: {
          name: "ANX 18V-15 SC Pro",
          description: "Polizor unghiular cu acumulator",
        },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Polizor unghiular cu acumulator" },
        gravlo_ANX_PC: {
          name: "ANX 18V-180 PC Pro",
          description: "Polizor unghiular cu acumulator",
        },
        gravlo_ANX_PSC: {
          name: "ANX 18V-15 PSC Pro",
          description: "Polizor unghiular cu acumulator",
        },
        gravlo_ANQ_SC: {
          name: "ANQ 18V-15 SC Pro",
          description: "Polizor unghiular cu acumulator",
        },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Polizor unghiular cu acumulator" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Polizor unghiular cu acumulator" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Polizor unghiular cu acumulator" },
        yendra_RTH_C: {
          name: "RTH 18V-28 C Pro",
          description: "Ciocan rotopercutor cu acumulator",
        },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Cordless Rotary Hammer" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Ciocan rotopercutor cu acumulator" },
        kolbit_RTH_C: {
          name: "RTH 18V-45 C Pro",
          description: "Ciocan rotopercutor cu acumulator",
        },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Ciocan rotopercutor cu acumulator",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Ciocan rotopercutor cu acumulator",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Ciocan rotopercutor" },
      },
    },
  },
  spoken: {
    back: "Înapoi",
    close: "Închide",
    logIn: "Conectare la cont",
    refresh: "Reîmprospătează",
    options: "Opțiuni",
    changePicture: "Schimbă fotografia",
    changeName: "Schimbă numele",
    previousMonth: "Luna anterioară",
    nextMonth: "Luna următoare",
    connected: "Conectată",
    connectedByOther: "Conectată la alt telefon",
    inRange: "În raza de acțiune",
    notAvailable: "Indisponibilă",
    corded: "Cu fir",
    newAlerts: "Alerte noi",
  },
  alerts: {
    socWarning: {
      title: "Acumulator aproape descărcat complet!",
      content: "Acumulatorul sculei are mai puțin de 20% capacitate rămasă.",
    },
    tempWarning: {
      title: "Avertisment acumulator!",
      content:
        "Temperatura acumulatorului a atins limita critică! Pentru a putea lucra în continuare, schimbați acumulatorul sau încărcați-l scurt pe cel actual. Astfel acumulatorul se răcește. Când afișajul uneltei devine verde, puteți continua lucrul. În caz contrar, unealta se poate opri.",
    },
    powerPCBATempWarning: {
      title: "Avertisment componente electronice!",
      content:
        "Temperatura componentelor electronice a atins limita critică! Puterea uneltei va fi redusă pentru a preveni deteriorarea. Pentru a continua lucrul, lăsați unealta să meargă scurt în gol, până când afișajul ei devine verde. Aceasta indică revenirea la performanța maximă. În caz contrar, unealta se poate opri.",
    },
    socError: {
      title: "Acumulator descărcat!",
      content: "Acumulatorul trebuie încărcat sau înlocuit cu un acumulator nou.",
    },
    tempError: {
      title: "Acumulator supraîncălzit.",
      content:
        "Unealta s-a oprit pentru a preveni deteriorarea acumulatorului. Schimbați acumulatorul sau încărcați-l scurt pe cel actual pentru a lucra în continuare la putere maximă.",
    },
    powerPCBATempError: {
      title: "Supraîncălzire circuite electronice!",
      content:
        "Unealta s-a oprit pentru a preveni deteriorarea componentelor electronice. După repornire, un inel verde în jurul afișajului uneltei vă arată că puteți lucra din nou în siguranță.",
      contentNfc:
        "Scula electrică s-a oprit pentru a preveni deteriorarea componentelor electronice. Puneți unealta într-o parte și lăsați-o să se răcească.",
    },
    spindleCleaningDueWarning: {
      title: "Curățarea fălcilor de prindere scadentă!",
      content: "Se recomandă curățarea fălcilor de prindere! După curățare, resetați notificarea.",
    },
    spindleReplacementDueWarning: {
      title: "Verificarea fălcilor de prindere scadentă!",
      content:
        "Fălcile de prindere sunt probabil foarte uzate! Vă recomandăm să le înlocuiți cu un set nou. După montare, resetați notificarea. Pentru performanțe maxime, folosiți numai fălci de prindere originale Tavik.",
    },
    spindleStateDueWarning: {
      title: "Fălcile de prindere nu sunt în poziție corectă!",
      content:
        "Din cauza unei situații neprevăzute, fălcile de prindere nu sunt în poziția de lucru. Țineți apăsat comutatorul de eliberare până când fălcile revin în poziția de lucru. Dacă problema persistă, trimiteți unealta la cel mai apropiat centru de service Tavik pentru depanare.",
    },
    spindleStateError: {
      title: "Fălci de prindere blocate!",
      content:
        "Fălcile de prindere s-au blocat din cauza unei situații neprevăzute! Scoateți manșonul fălcilor și îndepărtați tija blocată. După montarea manșonului, țineți apăsat comutatorul de eliberare până când fălcile revin în poziția de lucru și unealta poate fi folosită din nou. Dacă problema persistă, trimiteți unealta la cel mai apropiat centru de service Tavik pentru depanare.",
    },
    kickbackError: {
      title: "Zozadedi roduver activat!",
      content:
        "Unealta tocmai v-a protejat de o posibilă rănire. Senzorul ei a detectat o blocare și a oprit unealta.",
    },
    motorTempWarning: {
      title: "Avertisment motor!",
      content:
        "Temperatura motorului a atins limita critică! Puterea uneltei va fi redusă pentru a preveni deteriorarea. Pentru a continua lucrul, lăsați unealta să meargă scurt în gol, până când afișajul ei devine verde. Aceasta indică revenirea la performanța maximă. În caz contrar, unealta se poate opri.",
    },
    motorTempError: {
      title: "Motor supraîncălzit!",
      content:
        "Unealta s-a oprit pentru a preveni deteriorarea motorului. Puneți unealta într-o parte și lăsați-o să se răcească. După repornire, un inel verde în jurul afișajului uneltei vă arată că puteți lucra din nou în siguranță.",
    },
    restartProtectionError: {
      title: "Protecția la repornire activată!",
      content:
        "Unealta tocmai v-a protejat de o posibilă rănire. Opriți unealta înainte de a reintroduce acumulatorul sau de a conecta cablul de alimentare.",
    },
    dropControlDetectionError: {
      title: "Protecția la cădere activată!",
      content:
        "Unealta tocmai v-a protejat de o posibilă rănire. Senzorul ei a detectat o cădere și a oprit unealta.",
    },
    runtimePreWarning: {
      title: "Întreținerea trebuie efectuată în curând!",
      content: "Vă rugăm să trimiteți unealta pentru verificare și întreținere.",
    },
    runtimeWarning: {
      title: "Întreţinere necesară!",
      content: "Vă rugăm să trimiteți unealta pentru verificare și întreținere.",
    },
    cycleDurationError: {
      title: "Avertizare repaos unealta!",
      content:
        'Lăsați unealta în repaus atât cât recomandă producătorul sau resetați avertizarea cu butonul "Reset" din panoul Notificare repaus.',
    },
    electronicsAlertsError: {
      title: "Avertizări sisteme electronice!",
      content:
        "În cazul în care eroarea persistă chiar dacă ați oprit și repornit unealta, vă rugăm să vă adresaţi Centrului de Service Tavik pentru depanare.",
    },
    elvDurationError: {
      title: "Notificare zilnică ELV!",
      content:
        "Ați atins limita zilnică de utilizare a acestei unelte. Vă rugăm să nu o mai folosiți în restul zilei sau să rugați altă persoană să preia lucrarea.",
    },
    filterCleanWarning: {
      title: "Atenționare curățare filtru!",
      content: "Curățați filtrul de praf detașabil, apoi montați-l la loc.",
    },
  },
};
