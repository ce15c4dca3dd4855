import { serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const pl: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: "Tavik Power Tools („Tavik” lub „my”)",
      IN: "Tavik Power Tools („Tavik” lub „my”)",
    },
    title: "Zgoda na zbieranie danych narzędzia",
    content:
      "Funkcja Połączone narzędzia potrzebuje informacji o Twoich narzędziach, które przekazujesz firmie %{companyName}, naszym podmiotom powiązanym i naszym usługodawcom. Nie używamy ich do ustalania Twojej tożsamości. Bez nich nie możemy zaoferować Ci tej funkcji.\nZbieramy następujące informacje.\n\nInformacje o urządzeniu: model, numer seryjny, numer katalogowy i data produkcji narzędzia, wersje jego podzespołów i oprogramowania oraz identyfikator Twojego telefonu.\n\nUstawienia urządzenia: sposób ustawienia narzędzia, na przykład poziomy prędkości, lampka robocza LED, ochrona przed odrzutem i przypomnienia.\n\nStan urządzenia i dziennik użytkowania: jak długo, jak często i pod jakim obciążeniem pracuje narzędzie, temperatury jego akumulatora, silnika i elektroniki (PCBA), jego ostrzeżenia i konserwacje oraz, jeśli na to pozwolisz, miejsce, w którym Twój telefon ostatnio je znalazł.\n\nWyrażając zgodę, pozwalasz nam przetwarzać te informacje, abyśmy mogli udostępniać i ulepszać funkcję Połączone narzędzia i nasze produkty, oraz przekazywać je w tym celu naszym podmiotom powiązanym i usługodawcom.\n\nZastrzeżenia (ważne uwagi)\n\n• Wszystkie dane w funkcji Połączone narzędzia mają wyłącznie charakter informacyjny. Mogą być niepełne, niedokładne lub nieaktualne.\n\n• Dane nie zastępują instrukcji obsługi i wskazówek bezpieczeństwa narzędzia ani jego regularnej kontroli i konserwacji.\n\n• W zakresie dozwolonym przez prawo nie odpowiadamy za szkody wynikające z polegania na tych danych.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OGRANICZONA GWARANCJA NA ELEKTRONARZĘDZIA TAVIK",
    content: `Właściciel lub użytkownik elektronarzędzia Tavik odpowiada za jego konserwację zgodnie z harmonogramem zalecanym przez firmę Tavik, który pokazują panel interfejsu użytkownika narzędzia oraz aplikacje firmy Tavik (${thirdApp}, Kelvra).\nW sprawie konserwacji skontaktuj się z autoryzowanym serwisem posprzedażowym firmy Tavik (${serviceCentersPage}).\nElementy wymienione poniżej nie są objęte gwarancją Tavik:\n- Uszkodzenia wynikające z opóźnionej, pominiętej lub nieprawidłowej konserwacji.\n- Części, które zużywają się podczas normalnej pracy, oraz sama konserwacja.\nZachowaj dokumenty potwierdzające wszystkie konserwacje, ponieważ firma Tavik może o nie poprosić przy zgłoszeniu gwarancyjnym.\n\nKontrolka przypomnienia o konserwacji wyłącza się po wykonaniu zaplanowanej konserwacji:\n- Przypomnienie zresetuje za Ciebie autoryzowany serwis posprzedażowy.\n- Jeśli kontrolka nadal świeci, możesz zresetować przypomnienie w tej aplikacji.\n- Zresetowanie przypomnienia nie zastępuje konserwacji.\n- Narzędzie zapisuje każde zresetowanie.\n- Po zresetowaniu czas do następnej konserwacji jest liczony od nowa.`,
  },
  common: { off: "Łączność wyłączona", on: "Włączone", reset: "Resetuj" },
  error: {
    scan: {
      title: "Błąd skanowania",
      message: "Wystąpił błąd. Sprawdź, czy Bluetooth® jest włączony.",
    },
    notAvailable: "Nie dotyczy",
  },
  addTools: {
    title: "Dodaj narzędzia",
    isBLEOff: "Bluetooth® jest wyłączony. Włącz go, aby znaleźć swoje narzędzia.",
    turnOnBLE: "Włącz Bluetooth®",
  },
  landing: {
    title: "Łączność",
    noTools: "Nie ma jeszcze połączonych narzędzi",
    connectTools: "Dodaj narzędzia",
    menu: { connect: "Połącz", disconnect: "Rozłącz", remove: "Usuń" },
    lastSeen: "Ostatnio widziane:",
    serialNumber: "Numer seryjny",
    toolsNotAvailable: "Narzędzia niedostępne",
  },
  toolDetail: {
    usageData: "Dane użytkowania",
    toolInfo: "Dane narzędzia",
    maintenance: "Konserwacja",
    tapToAuthorizeApp: "Dotknij, aby autoryzować aplikację",
    connection: "Połączenie",
    toolFlightMode: "Tryb samolotowy narzędzia",
    toolFlightModeHint:
      "W trybie samolotowym wyłączone narzędzie nie wysyła sygnału Bluetooth®. Telefon znajdzie je ponownie, gdy tylko je włączysz.",
    toolFlightModeWarning:
      "Uwaga!\n\nPrzed transportem lotniczym narzędzia włącz tryb samolotowy, aby spełnić wymogi przepisów bezpieczeństwa.",
    alerts: {
      title: "Ostrzeżenia",
      noAlerts: "Brak ostrzeżeń to najlepsze ostrzeżenie.",
      delete: "Usuń",
      alertDelete: "Usuń ostrzeżenie",
      alertsEdit: "Edytuj ostrzeżenia",
      alertDeleteTitle: "Usuń wiadomość ostrzegawczą",
      alertsDeleteTitle: "Usuń wiadomości ostrzegawcze",
      alertDeleteMessage: "Wiadomość ostrzegawcza została usunięta.",
      alertsDeleteMessage: "Wiadomości ostrzegawcze zostały usunięte.",
      deleteText: "Czy na pewno chcesz usunąć tę wiadomość ostrzegawczą?",
      deleteTextLeft: "Czy jesteś pewien usunięcia ",
      deleteTextRight: { one: "Wiadomość ostrzegawczą?", other: "Wiadomości ostrzegawczych?" },
      selectAll: "Zaznacz wszystko",
    },
    informationDetail: {
      comingSoon: "Już wkrótce",
      usageInfoDetail: {
        motorRuntime: "Łączny czas pracy silnika",
        kickback: "Odrzuty",
        switches: "Włączenia",
        rivets: "Liczba nitów",
        dropped: "Upadki",
        restart: "Ochrona przed\nponownym uruchomieniem",
        cutoffDistribution: {
          title: "Zadziałania zabezpieczeń",
          batteryOverTemperature: "Przegrzany akumulator",
          MOSFETOverTemperature: "Przegrzana elektronika",
          batteryEnergyProtection: "Ochrona akumulatora",
          MCUOverTemperature: "Przegrzany procesor",
          underVoltage: "Niskie napięcie",
          overCurrentActivated: "Przetężenie",
          overVoltageActivated: "Przepięcie",
          IGBTOverTemperatureActivated: "Przegrzana elektronika",
          motorOverTemperatureActivated: "Przegrzany silnik",
          hallProtectionActivated: "Ochrona czujnika Halla",
          motorStallProtectionActivated: "Ochrona przed zablokowaniem silnika",
          motorSensorActivated: "Ochrona czujnika silnika",
        },
        loadDistribution: {
          title: "Rozkład obciążenia",
          noLoad: "Bez\nobciążenia",
          lightLoad: "Lekkie\nobciążenie",
          normalLoad: "Normalne\nobciążenie",
          heavyLoad: "Znaczące\nobciążenie",
          overLoad: "Zbyt duże\nobciążenie",
        },
        workingDirection: {
          title: "Rozkład kierunku pracy",
          upwards: "W górę",
          horizontal: "Poziomo",
          downwards: "W dół",
        },
        usageDistribution: {
          title: "Rozkład użytkowania",
          chiselling: "Dłutowanie",
          drilling: "Wiercenie",
          switching: "Włączenia",
          runtime: "Czas pracy",
        },
      },
      toolInfoDetail: {
        factoryName: "Nazwa narzędzia:",
        serialNumber: "Numer seryjny:",
        manufacturingDate: "Data produkcji:",
        baretoolNumber: "Numer katalogowy:",
        bleModule: {
          sectionName: "Moduł Bluetooth®",
          name: "Nazwa modułu:",
          firmwareVersion: "Wersja oprogramowania:",
          currentStatus: "Aktualny stan:",
          firmwareUpToDate: "Oprogramowanie aktualne",
        },
      },
      maintenanceInfoDetail: {
        date: "Data",
        maintenance: "Konserwacja",
        motorRuntime: "Czas pracy silnika",
        maintenanceHistory: "Zaloguj się, aby zobaczyć historię konserwacji",
        lastServiceRecorded: "Ostatni odnotowany serwis:",
        totalMaintenanceDone: "Liczba wykonanych konserwacji",
        toolMaintainedDescription:
          "Oddaj narzędzie do przeglądu i serwisu specjalistom firmy Tavik, aby zawsze działało jak najlepiej.",
      },
    },
    toolHighAltitudeMode: {
      title: "Tryb wysokogórski",
      content:
        "Włącz tryb wysokogórski, gdy pracujesz na wysokości od 2 000 do 3 000 metrów nad poziomem morza.\n\n\nNarzędzie dostosuje się wtedy do rzadszego powietrza i zachowa swoją wydajność.",
    },
    workLight: {
      title: "Lampka robocza",
      workLightFunction: "Lampka robocza",
      afterGlowDescription:
        "Czas świecenia określa, jak długo lampka robocza LED świeci po zwolnieniu włącznika.",
      brightnessDescription: "Jasność określa, jak mocno świeci lampka robocza LED.",
    },
    hcu: {
      title: "Interfejs użytkownika",
      afterGlowDescription:
        "Czas świecenia określa, jak długo interfejs użytkownika narzędzia pozostaje podświetlony po zwolnieniu włącznika.",
      brightnessDescription:
        "Jasność określa, jak mocno podświetlony jest interfejs użytkownika narzędzia.",
    },
    commonAfterGlow: {
      label: "Czas świecenia",
      range: "Zakres %{range} sekund",
      durationUnit: "sek.",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Jasność",
      adjustment: { lower: "Niska", mid: "Średnia", higher: "Wysoka" },
      range: "Wybierz jasność odpowiednią do swojej pracy",
    },
    favoriteMode: {
      title: "Ustawienia trybu ulubionego",
      description:
        "Wybierz jedno z trzech fabrycznych ustawień prędkości narzędzia:\n\n- Min. (500 obr/min)\nDo miękkich lub kruchych materiałów, takich jak gips i płytki.\n- Średni (700 obr./min.)\nDo cegły i innych murów.\n- Maks. (900 obr/min)\nDo betonu i innych twardych materiałów.",
      adjustment: { lower: "Min.", mid: "Średnia", higher: "Maks." },
      kickback: {
        title: "Kontrola odrzutu",
        content: "Dostosuj czułość funkcji Zozadedi Roduver.",
        earlier: "Wcześniej",
        regular: "Standardowo",
        description:
          "Kontrola odrzutu wyłącza narzędzie, gdy się zablokuje. Przy ustawieniu „Wcześniej” zareaguje szybciej w trybie ulubionym narzędzia.",
      },
      highAltitudeMode: {
        title: "Tryb wysokogórski",
        description:
          "Tryb wysokogórski dostosowuje narzędzie do pracy na wysokości od 2000 do 3000 metrów nad poziomem morza. Gdy jest włączony, poziom prędkości i łagodny rozruch są zgodne z ustawieniami fabrycznymi.",
      },
      speedLevel: {
        title: "Poziom prędkości",
        content: "Dostosuj maksymalną prędkość w trybie ulubionym narzędzia.",
        adjustment: { lower: "Niski", mid: "średni", higher: "Wysoki" },
      },
      softStart: {
        title: "Łagodny rozruch",
        content: "Dostosuj czas, po którym narzędzie osiąga pełną prędkość w trybie ulubionym.",
        adjustment: { short: "Krótki", mid: "średni", long: "Długi" },
      },
      epc: {
        title: "Wiercenie z udarem (EPC)",
        speedLevel: {
          title: "Poziom prędkości EPC",
          content: "Dostosuj maksymalną prędkość wiercenia z udarem.",
          forwardMode: "W prawo",
          reverseMode: "W lewo",
        },
        softStart: {
          title: "Łagodny rozruch EPC",
          content: "Dostosuj czas, po którym narzędzie osiąga pełną prędkość.",
        },
        description:
          "Te ustawienia działają, gdy w interfejsie użytkownika narzędzia wybrano „Ulubione”.",
        applySetting: "Zastosuj ustawienia",
      },
      asc: {
        title: "Dłutowanie (ASC)",
        speedLevel: {
          title: "Poziom prędkości ASC",
          content: "Dostosuj maksymalną prędkość dłutowania.",
        },
        softStart: {
          title: "Łagodny rozruch ASC",
          content: "Zacznij powoli, aby dłuto pozostało tam, gdzie je przyłożysz.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Przypomnienie o kontroli szczęk",
      description:
        "Narzędzie liczy nity i po osiągnięciu ustawionej liczby przypomina o kontroli szczęk mocujących. Przypomina też o ich czyszczeniu po 1/3 i 2/3 cykli nitowania.",
      rivets: "nitów",
      reminderFunction: "Przypomnienie",
      setting: "Przypomnij po",
      remaining: "Pozostałe nity",
      prompt: "Po sprawdzeniu szczęk zresetuj przypomnienie.",
      reset: {
        button: "Resetuj",
        title: "Resetuj przypomnienie o kontroli szczęk",
        content: "Czy szczęki mocujące zostały sprawdzone? Cykle nitowania będą liczone od zera.",
      },
      resetMessage: "Przypomnienie o kontroli szczęk zostało zresetowane!",
    },
    maintenanceReminder: {
      title: "Przypomnienie o konserwacji",
      reminderFunction: "Przypomnienie",
      remainingTimes: "Czas do następnej konserwacji",
      prompt: "Wyślij narzędzie do konserwacji i serwisu w autoryzowanym serwisie firmy Tavik.",
      reset: {
        button: "Resetuj",
        title: "Resetuj przypomnienie o konserwacji",
        content:
          "Czy wykonano konserwację narzędzia? Czas do następnej konserwacji będzie liczony od nowa.",
      },
      tooEarly: "Przypomnienie można włączyć i zresetować, gdy silnik przepracuje %{hours} godzin.",
      staysOn: "Przypomnienie można wyłączyć, gdy silnik przepracuje %{hours} godzin.",
      firstReset: "Przypomnienie można zresetować, gdy zbliża się termin pierwszej konserwacji.",
      description:
        "Narzędzie mierzy czas pracy silnika i przypomina o zbliżającej się konserwacji. Po jej wykonaniu zresetuj przypomnienie.",
    },
    electronicAngleDetection: {
      title: "Elektroniczne wykrywanie kąta (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektroniczne wykrywanie kąta",
        label: "Definiowanie kąta wiercenia\n/ wkręcania",
        range: "Kąt %{range}°",
      },
      description:
        "Elektroniczne wykrywanie kąta (EAD) pomaga wiercić i wkręcać pod ustawionym kątem. Interfejs użytkownika narzędzia pokazuje, kiedy trzymasz narzędzie pod tym kątem.",
    },
    restReminder: {
      title: "Przypomnienie o przerwie",
      description:
        "Po ustawionym czasie pracy narzędzie przypomina, aby dać mu 10 minut odpoczynku. Przypomnienie możesz zresetować na narzędziu lub w aplikacji.",
      unit: "minuty",
      cellUnit: "min. / 10 min.",
      selectUnit: "minuty (praca) - 10 minut (odpoczynek)",
      reminderFunction: "Przypomnienie",
      setting: "Przypomnij po",
      prompt: "Gdy narzędzie odpocznie, zresetuj przypomnienie",
    },
    rpmAdjustment: {
      title: "Ustawienia prędkości obrotowej",
      speedLevelsCount: "Liczba poziomów prędkości",
      speedLevelsRPM: "Edytuj prędkość obrotową",
      prompt: "Poziom prędkości (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Prędkość znamionowa wynosi 11000 obr/min zgodnie z normą EN/IEC 60745-2-3. Prędkość bez obciążenia wynosi około 9800 obr/min (pomiar z akumulatorem Pro 18V 8.0Ah w temperaturze 20-25°C). Zależy ona od akumulatora, jego naładowania i temperatury. Również z przyszłymi akumulatorami prędkość nie przekroczy znamionowych 11000 obr.",
      countAdjustmentConfirmation: {
        title: "Ustawienia prędkości zostaną utracone",
        content:
          "Gdy zmienisz liczbę poziomów prędkości, Twoje własne prędkości zostaną zastąpione ustawieniami fabrycznymi. Czy chcesz kontynuować?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potwierdź na narzędziu",
        content:
          "Aby potwierdzić zmianę ustawień, naciśnij przycisk w interfejsie użytkownika narzędzia w ciągu najbliższych 10 sekund.",
      },
    },
    dustExtraction: {
      title: "Odsysanie pyłu",
      description:
        "Te ustawienia dotyczą przystawki do odsysania pyłu DXA 18V-24 Pro. Dzięki wcześniejszemu startowi włącza się ona przed narzędziem. Dzięki opóźnionemu wyłączeniu pracuje jeszcze przez ustawiony czas, aby zebrać pozostały pył.",
      preRun: "Wcześniejszy start",
      afterRuntime: "Opóźnione wyłączenie",
      durationUnit: "sek.",
    },
    dailyELVReminder: {
      title: "Przypomnienie o dziennym limicie ELV",
      tips: {
        title: "Czym jest dzienny limit ELV?",
        content:
          "Długotrwała praca narzędziami wytwarzającymi drgania może wywołać zespół wibracyjny (HAVS), który uszkadza nerwy, naczynia krwionośne i stawy dłoni i ramion.\n\nGraniczna wartość ekspozycji (ELV) to ilość drgań, której nie wolno przekroczyć żadnego dnia. Dotyczy łącznie wszystkich narzędzi używanych danego dnia.",
      },
      remainingTimes: "Pozostały dzienny czas ELV",
      prompt:
        "Rozpoczynaj nowy cykl ELV każdego dnia oraz zawsze, gdy narzędzie przejmuje inna osoba.",
      dailyCheck: {
        button: "Rozpocznij nowy dzień",
        title: "Rozpocznij dzisiejszy cykl ELV",
        content: "Czas ELV będzie liczony od zera. Rozpoczynaj nowy dzień tylko raz dziennie.",
      },
      restart: {
        button: "Uruchom cykl ELV ponownie",
        title: "Uruchom cykl ELV ponownie",
        content:
          "Dzienny limit ELV został osiągnięty. Uruchom cykl ELV ponownie tylko wtedy, gdy narzędzie przejmuje inna osoba.",
      },
      description:
        "Narzędzie mierzy, jak długo działają na Ciebie jego drgania, i przypomina o osiągnięciu dziennej granicznej wartości ekspozycji (ELV).",
    },
    additionalInfoIndicator: {
      title: "Kontrolka dodatkowych informacji",
      content:
        "Gdy ta kontrolka świeci się na narzędziu, połącz się z nim, aby zobaczyć więcej informacji w aplikacji.",
    },
    factoryReset: {
      title: "Przywróć ustawienia fabryczne",
      description:
        "Narzędzie możesz też zresetować bez aplikacji: naciśnij przycisk w jego interfejsie użytkownika i przytrzymaj go przez 5 sekund.",
      prompt: "Zresetuj wszystkie własne ustawienia narzędzia",
      button: "Resetuj",
      modalContent:
        "Wszystkie Twoje własne ustawienia narzędzia zostaną utracone. Czy na pewno chcesz przywrócić ustawienia fabryczne?",
      resetMessage: "Przywrócono ustawienia fabryczne narzędzia.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Anuluj",
    agree: "Zgadzam się",
    disagree: "Nie zgadzam się",
    donotAllow: "Nie zezwalaj",
    doNotShowAgain: "Nie pokazuj ponownie",
    save: "Zapisz",
    disconnect: "Narzędzie rozłączone",
    caution: "Uwaga",
    photoSelection: {
      takePhoto: "Zrób zdjęcie",
      fromAlbum: "Wybierz z albumu",
      useDefault: "Użyj domyślnego zdjęcia narzędzia",
    },
    bleWakeup: {
      title: "Wyszukiwanie narzędzia",
      content:
        "Narzędzie akumulatorowe: aktywuj je, wkładając akumulator, krótko naciskając włącznik lub naciskając przycisk interfejsu użytkownika.\n\nNarzędzie przewodowe: aktywuj je, podłączając wtyczkę do gniazdka i włączając narzędzie.",
    },
    repairedTool: { title: "Wybierz swoje narzędzie:" },
    bleAdapter: {
      title: "Włącz Bluetooth® w telefonie",
      subTitle: "Umożliwi to bezprzewodowe połączenie Bluetooth® z Twoimi elektronarzędziami.",
    },
    connection: {
      error: "Połączenie nie powiodło się, spróbuj ponownie później.",
      disconnected: "Narzędzie zostało rozłączone, teraz mogą się z nim połączyć inni użytkownicy.",
      exceedMaximumConnections:
        "Przepraszamy! Tylko 5 narzędzi (maksymalnie) może być podłączonych w tym samym czasie.",
      connectedByOthersMessage:
        "Z tym narzędziem połączył się już ktoś inny, kolejne połączenie nie jest możliwe. Spróbuj ponownie później.",
    },
    autoDisconnect: {
      content:
        "Telefon utracił połączenie z narzędziem. Włącz narzędzie na chwilę. Upewnij się, że jesteś w zasięgu Bluetooth® i że w narzędziu jest akumulator lub że przewód jest podłączony do gniazdka.",
    },
    loading: {
      default: "Ładowanie",
      connecting: "Łączenie",
      reading: "Odczyt danych",
      writing: "Zapis danych",
      resetting: "Resetowanie",
    },
    disconnectMessage: "Narzędzie rozłączone!",
    removeToolConfirmation: {
      title: "Usuń narzędzie",
      subTitle: "Czy na pewno chcesz usunąć to narzędzie z aplikacji?",
      removeButton: "Usuń",
      removedMessage: "Narzędzie zostało usunięte.",
    },
    permissionManager: {
      title: "Zarządzanie uprawnieniami",
      rationale:
        "Aplikacja %{appName} chce używać Bluetooth® do łączenia się z Twoimi elektronarzędziami. Przy korzystaniu z Bluetooth® Low Energy system Android wymaga dostępu do lokalizacji tego urządzenia. Potwierdź, aby korzystać z aplikacji.",
      denied:
        "Aplikacja %{appName} chce używać Bluetooth® do łączenia się z Twoimi elektronarzędziami. Przy korzystaniu z Bluetooth® Low Energy system Android wymaga, abyśmy poprosili Cię o dostęp do lokalizacji tego urządzenia. Potwierdź, aby korzystać z aplikacji.",
      rationale_ble:
        "Aplikacja %{appName} chce używać Bluetooth® do łączenia się z Twoimi elektronarzędziami. Potwierdź, aby korzystać z aplikacji.",
      denied_ble:
        "Aplikacja %{appName} chce używać Bluetooth® do łączenia się z Twoimi elektronarzędziami. Potwierdź, aby korzystać z aplikacji.",
      location:
        "Aby zapewnić Ci lepszą obsługę, prosimy o dostęp do informacji o lokalizacji Twojego narzędzia. Dzięki temu dopasujemy nasze usługi do miejsca, w którym jesteś. Potwierdź, aby korzystać z aplikacji.",
    },
    locationPermission: {
      title: "Usługa lokalizacji",
      content:
        "Aby telefon mógł znaleźć narzędzia Tavik z funkcją łączności, może być konieczne włączenie usługi lokalizacji. Jeśli takie narzędzia na pewno są w zasięgu, a nie widzisz ich na liście, spróbuj ją włączyć. Wymaga tego system operacyjny Android.",
    },
    locationService: {
      title: "Usługa lokalizacji jest wyłączona",
      content:
        "Włącz usługę lokalizacji, abyśmy mogli dopasować nasze usługi do miejsca, w którym jesteś.",
    },
    appAuthorization: {
      authorizeTitle: "Autoryzuj aplikację",
      confirmationFor1stTime: "Narzędzie zostało dodane pomyślnie. ",
      confirmation:
        "Aby zmieniać ustawienia narzędzia, trzeba autoryzować aplikację. Czy chcesz to zrobić teraz?",
      content1:
        "Proszę nacisnąć dowolny przycisk interfejsu użytkownika narzędzia w ciągu następnych",
      content2: "w celu autoryzacji dostępu do narzędzia.",
      success: "Autoryzacja aplikacji powiodła się!",
      timeout: "Upłynął czas na autoryzację",
      timeoutMessage:
        "Autoryzacja nie została potwierdzona na panelu interfejsu użytkownika, więc narzędzie nie autoryzowało aplikacji. Spróbuj ponownie.",
    },
    coinCellLow: {
      title: "Niski poziom baterii modułu Connectivity",
      content:
        "Bateria guzikowa wbudowanego modułu Bluetooth® narzędzia jest prawie rozładowana. Wymień ją, aby nadal łączyć się z tą aplikacją. Jeśli potrzebujesz pomocy, skontaktuj się z najbliższym serwisem firmy Tavik.",
      checkBoxText: "Przypomnij za miesiąc",
    },
    cutoffDistribution: {
      title: "Wskazówki: zadziałania zabezpieczeń",
      content:
        "Przegląd wszystkich automatycznych wyłączeń, które ochroniły narzędzie przed uszkodzeniem lub awarią przy nadmiernym obciążeniu. Pomoże Ci lepiej poznać narzędzie i doskonalić umiejętności.",
    },
    loadDistribution: {
      title: "Wskazówki: rozkład obciążenia",
      content:
        "Przegląd obciążenia narzędzia. Pokazuje, czy używasz narzędzia optymalnie, czy je przeciążasz, oraz czy wybierasz właściwe narzędzie i właściwą technikę pracy.",
    },
    workingDirection: {
      title: "Wskazówki: kierunek pracy",
      content:
        "Przegląd kierunków pracy narzędzia. Pokazuje, czy zbyt często pracujesz nad głową i czy narzędzie wymaga odpoczynku lub smarowania.",
    },
    usageDistribution: {
      title: "Wskazówki: rozkład trybów pracy",
      content: "Przegląd trybów pracy narzędzia, który pokazuje, jak z niego korzystasz.",
    },
    transferError: {
      title: "Przesłanie nie jest możliwe",
      content: "Prześlij ustawienie ponownie.",
    },
    hiddenInformation: {
      title: "Informacje o narzędziu",
      uuid: "UUID:",
      hardware: "Wersja sprzętowa:",
      software: "Wersja oprogramowania:",
      bootLoader: "Wersja ładowarki rozruchowej:",
      module: "Wersja modułu aplikacji:",
      sdk: "Wersja SDK:",
      mobile: "Identyfikator mobilny:",
    },
    jawsRemind: {
      title: "Czas na kontrolę szczęk!",
      content:
        "Nadszedł ustawiony przez Ciebie termin kontroli szczęk! Sprawdź szczęki i w razie potrzeby wymień zużyte. Aby narzędzie działało jak najlepiej, używaj tylko oryginalnych szczęk firmy Tavik.",
      jawsReplaced: "Szczęki wymienione",
      remindMeLater: "Przypomnij później",
    },
    restReminder: {
      title: "Przypomnienie o konieczności przerwania pracy narzędzia!",
      content:
        "Daj narzędziu odpocząć zgodnie z zaleceniami producenta lub zresetuj przypomnienie w aplikacji, naciskając przycisk „Reset” na panelu przypomnienia o przerwie.",
    },
    maintenanceAlmostDue: {
      title: "Zbliża się termin konserwacji!",
      content: "Wyślij narzędzie do konserwacji.",
    },
    maintenanceRequired: {
      title: "Wymagany przegląd!",
      content: "Wyślij narzędzie do konserwacji.",
    },
    accessDeniedMessage: "Aby uzyskać dostęp, skontaktuj się z administratorem.",
    dailyELVReminder: {
      title: "Osiągnięto dzienny limit cyklu ELV!",
      content:
        "Osiągnięto maksymalny dozwolony na dziś czas używania tego narzędzia. Przestań go używać lub poproś inną osobę o dokończenie pracy.",
    },
    highAltitudeMode: {
      title: "Włączanie trybu wysokogórskiego",
      content:
        "Włączenie trybu wysokogórskiego automatycznie zastępuje Twoje własne ustawienia poziomu prędkości i łagodnego rozruchu. W tym trybie narzędzie działa wyłącznie zgodnie z ustawieniami fabrycznymi.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Ustawienie zapisane!",
    bleAdapter: "Włącz Bluetooth®, aby znaleźć swoje narzędzia.",
    locationAvailability:
      "Włącz usługę lokalizacji, abyśmy mogli dopasować nasze usługi do miejsca, w którym jesteś.",
    restReminder: {
      resetPrompt: "Zresetuj przypomnienie o przerwie",
      resetSuccess: "Przypomnienie o przerwie zostało zresetowane!",
    },
    maintenanceReminder: {
      resetPrompt: "Zresetuj przypomnienie o konserwacji",
      resetSuccess: "Przypomnienie zostało zresetowane!",
      networkTimeout: "Sprawdź połączenie z internetem lub spróbuj ponownie później",
    },
    maintenanceHistory: "Zaloguj się, aby zobaczyć historię konserwacji.",
    dailyELVReminder: { resetSuccess: "Przypomnienie o dziennym limicie ELV zostało zresetowane!" },
    pictureFailed: "Nie udało się dodać zdjęcia!",
  },
  help: {
    title: "Centrum pomocy",
    subject: "Opis funkcji",
    offlineText: "Jesteś offline\nPołącz się z internetem, aby obejrzeć ten film",
    sectionTitles: {
      connectedToolsScreen: "Ekran połączonych narzędzi",
      batteryStatus: "Stan akumulatora",
      toolBLEConnectivityStatus: "Stan Bluetooth® narzędzia",
      toolOrSmartDeviceConnected: "Połączone narzędzie lub inteligentne urządzenie",
      addConnectedToolOrSmartDevice: "Dodawanie narzędzia lub inteligentnego urządzenia",
      appAuthorization: "Autoryzacja aplikacji",
      compatibleTools: "Zgodne narzędzia",
      alertsAndNotifications: "Ostrzeżenia i powiadomienia",
      coinCellBatteryLow: "Niski poziom baterii modułu Connectivity",
    },
    contents: {
      connectedToolsScreen:
        "Na tym ekranie znajdziesz listę swoich narzędzi. Pokazuje ona, które z nich są połączone, które są w pobliżu, a które są niedostępne. Dotknij narzędzia, aby zobaczyć jego dane i zmienić ustawienia.",
      batteryStatus:
        "Symbol akumulatora pokazuje, na ile naładowane jest narzędzie. Gdy poziom jest niski, symbol robi się żółty, a gdy akumulator jest rozładowany – czerwony. Narzędzia przewodowe mają zamiast niego symbol wtyczki.",
      toolBLEConnectivityStatus: {
        head: "Symbol obok narzędzia pokazuje, czy Twój telefon może się z nim połączyć:",
        connected: "Narzędzie jest połączone z Twoim telefonem.",
        connect: {
          content:
            "Narzędzie jest gotowe do połączenia. Ten symbol zobaczysz także w następujących przypadkach:",
          sleep: "- Narzędzie jest w stanie uśpienia, ponieważ nie było używane ponad 5 minut.",
          withoutBattery: "- Z narzędzia wyjęto akumulator.",
        },
        connectedByOther: "- Narzędzie jest połączone z innym telefonem.",
        notAvailable:
          "Narzędzie jest niedostępne, ponieważ znajduje się poza zasięgiem lub nie wysyła sygnału.",
      },
      toolOrSmartDeviceConnected:
        "Ten symbol oznacza narzędzie lub inteligentne urządzenie, które jest połączone z Twoim telefonem przez moduł Connectivity.",
      addConnectedToolOrSmartDevice:
        "Przycisk „Dodaj narzędzia” pokazuje narzędzia i inteligentne urządzenia w pobliżu. Włącz Bluetooth®, włącz narzędzie i dotknij go na liście, aby je dodać.",
      appAuthorization:
        "- Aplikacja może zmieniać ustawienia narzędzia dopiero po jej autoryzacji.\n\n- Aby to zrobić, naciśnij dowolny przycisk interfejsu użytkownika narzędzia w ciągu 10 sekund, gdy aplikacja o to poprosi.",
      alertsAndNotifications:
        "Narzędzie informuje Cię, gdy coś wymaga Twojej uwagi, na przykład gdy akumulator jest rozładowany lub nadszedł termin konserwacji. Dotknij ostrzeżenia, aby przeczytać, co zrobić.",
      coinCellBatteryLow:
        "Bateria guzikowa wbudowanego modułu Bluetooth® narzędzia jest prawie rozładowana. Wymień ją, aby narzędzie mogło nadal łączyć się z tą aplikacją. Jeśli potrzebujesz pomocy, skontaktuj się z najbliższym serwisem firmy Tavik.",
      compatibleTools: {
        upComing: "(Już wkrótce)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Akumulatorowa młotowiertarka" },
        quorlen: { name: "RVT 18V Pro", description: "Akumulatorowa nitownica" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Akumulatorowa wiertarko-wkrętarka udarowa",
        },
        halvek4_DRV: {
          name: "DRV 18V-150 C Pro",
          description: "Akumulatorowa wiertarko-wkrętarka",
        },
        selvane: { name: "DMH 11-16 Pro", description: "Młot wyburzeniowy" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Akumulatorowa młotowiertarka" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Akumulatorowa wiertarko-wkrętarka udarowa",
        },
        numbra4_DRV_C: {
          name: "DRV 18V-90 C Pro",
          description: "Akumulatorowa wiertarko-wkrętarka",
        },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Akumulatorowa wiertarko-wkrętarka",
        },
        gravlo_ANX_SC: {
          name: "ANX 18V-15 SC Pro",
          description: "Akumulatorowa szlifierka kątowa",
        },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Akumulatorowa szlifierka kątowa" },
        gravlo_ANX_PC: {
          name: "ANX 18V-180 PC Pro",
          description: "Akumulatorowa szlifierka kątowa",
        },
        gravlo_ANX_PSC: {
          name: "ANX 18V-15 PSC Pro",
          description: "Akumulatorowa szlifierka kątowa",
        },
        gravlo_ANQ_SC: {
          name: "ANQ 18V-15 SC Pro",
          description: "Akumulatorowa szlifierka kątowa",
        },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Akumulatorowa szlifierka kątowa" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Akumulatorowa szlifierka kątowa" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Akumulatorowa szlifierka kątowa" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Akumulatorowa młotowiertarka" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Akumulatorowa młotowiertarka" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Akumulatorowa młotowiertarka" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Akumulatorowa młotowiertarka" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Akumulatorowa młotowiertarka",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Akumulatorowa młotowiertarka",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Młotowiertarka" },
      },
    },
  },
  spoken: {
    back: "Wstecz",
    close: "Zamknij",
    logIn: "Zaloguj się",
    refresh: "Odśwież",
    options: "Opcje",
    changePicture: "Zmień zdjęcie",
    changeName: "Zmień nazwę",
    previousMonth: "Poprzedni miesiąc",
    nextMonth: "Następny miesiąc",
    connected: "Połączone",
    connectedByOther: "Połączone z innym telefonem",
    inRange: "W zasięgu",
    notAvailable: "Niedostępne",
    corded: "Przewodowe",
    newAlerts: "Nowe ostrzeżenia",
  },
  alerts: {
    socWarning: {
      title: "Rozładowany akumulator!",
      content: "Pozostało mniej niż 20% pojemności akumulatora narzędzia.",
    },
    tempWarning: {
      title: "Ostrzeżenie o akumulatorze!",
      content:
        "Temperatura akumulatora osiągnęła wartość krytyczną! Aby pracować dalej, wymień akumulator lub krótko go podładuj. To pomoże go schłodzić. Gdy wyświetlacz narzędzia zaświeci się na zielono, możesz kontynuować pracę. W przeciwnym razie narzędzie może się wyłączyć.",
    },
    powerPCBATempWarning: {
      title: "Ostrzeżenie dotyczące elektroniki!",
      content:
        "Temperatura elektroniki osiągnęła wartość krytyczną! Moc narzędzia zostanie ograniczona, aby zapobiec uszkodzeniu. Aby pracować dalej, uruchom narzędzie na krótko bez obciążenia, aż jego wyświetlacz zaświeci się na zielono. Oznacza to powrót do pełnej wydajności. W przeciwnym razie narzędzie może się wyłączyć.",
    },
    socError: {
      title: "Rozładowany akumulator!",
      content: "Naładuj akumulator lub wymień go na nowy.",
    },
    tempError: {
      title: "Przegrzany akumulator!",
      content:
        "Wyłącz urządzenie, aby zapobiec uszkodzeniu akumulatora. Aby dalej pracować z pełną mocą, wymień akumulator lub krótko go podładuj.",
    },
    powerPCBATempError: {
      title: "Przegrzana elektronika!",
      content:
        "Wyłącz narzędzie, aby zapobiec uszkodzeniu jego wewnętrznej elektroniki. Po ponownym włączeniu zielony pierścień wokół wyświetlacza narzędzia pokaże, że możesz bezpiecznie wrócić do pracy.",
      contentNfc:
        "Wyłącz narzędzie, aby zapobiec uszkodzeniu jego wewnętrznej elektroniki. Odłóż je na bok i poczekaj, aż ostygnie.",
    },
    spindleCleaningDueWarning: {
      title: "Należy wyczyścić szczęki mocujące!",
      content:
        "Zalecane jest czyszczenie szczęk mocujących! Po czyszczeniu zresetuj przypomnienie.",
    },
    spindleReplacementDueWarning: {
      title: "Kontrola szczęk mocujących!",
      content:
        "Szczęki mocujące wkrótce osiągną krytyczny stan zużycia! Zalecamy wymianę szczęk na nowy komplet. Po zamontowaniu zresetuj przypomnienie. Aby narzędzie działało jak najlepiej, używaj tylko oryginalnych szczęk mocujących firmy Tavik.",
    },
    spindleStateDueWarning: {
      title: "Szczęki mocujące nie znajdują się w pozycji wyjściowej/ roboczej!",
      content:
        "Z nieprzewidzianych przyczyn szczęki mocujące nie znajdują się w pozycji wyjściowej lub roboczej. Naciskaj przycisk zwalniający, aż szczęki do niej wrócą. Jeśli problem nie ustąpi, wyślij narzędzie do sprawdzenia do najbliższego serwisu firmy Tavik.",
    },
    spindleStateError: {
      title: "Szczęki mocujące zablokowane!",
      content:
        "Szczęki mocujące zablokowały się z nieprzewidzianych przyczyn! Zdejmij tuleję szczęk i usuń zablokowany trzpień. Po ponownym zamontowaniu tulei naciskaj przycisk zwalniający, aż szczęki wrócą do pozycji wyjściowej lub roboczej, aby wznowić pracę. Jeśli problem nie ustąpi, wyślij narzędzie do sprawdzenia do najbliższego serwisu firmy Tavik.",
    },
    kickbackError: {
      title: "Aktywowano funkcje ZozaDedi roduver!",
      content:
        "Narzędzie właśnie ochroniło Cię przed możliwym urazem. Jego czujnik wykrył zablokowanie i wyłączył narzędzie.",
    },
    motorTempWarning: {
      title: "Ostrzeżenie silnika!",
      content:
        "Temperatura silnika osiągnęła wartość krytyczną! Moc narzędzia zostanie ograniczona, aby zapobiec uszkodzeniu. Aby pracować dalej, uruchom narzędzie na krótko bez obciążenia, aż jego wskaźnik zaświeci się na zielono. Oznacza to powrót do pełnej wydajności. W przeciwnym razie narzędzie może się wyłączyć.",
    },
    motorTempError: {
      title: "Silnik przegrzany!",
      content:
        "Narzędzie zostało wyłączone, aby zapobiec uszkodzeniu silnika. Odłóż je na bok i poczekaj, aż ostygnie. Po ponownym włączeniu zielony pierścień wokół wyświetlacza narzędzia pokaże, że możesz bezpiecznie wrócić do pracy.",
    },
    restartProtectionError: {
      title: "Aktywowane funkcje Restart Protection!",
      content:
        "Narzędzie właśnie ochroniło Cię przed możliwym urazem. Przed ponownym włożeniem akumulatora lub podłączeniem przewodu zasilającego upewnij się, że narzędzie jest wyłączone.",
    },
    dropControlDetectionError: {
      title: "Aktywowano funkcje Dizo Vazezer!",
      content:
        "Narzędzie właśnie ochroniło Cię przed możliwym urazem. Jego czujnik wykrył upadek i wyłączył narzędzie.",
    },
    runtimePreWarning: {
      title: "Zbliża się termin konserwacji!",
      content: "Wyślij narzędzie do konserwacji.",
    },
    runtimeWarning: { title: "Wymagany przegląd!", content: "Wyślij narzędzie do konserwacji." },
    cycleDurationError: {
      title: "Przypomnienie o konieczności przerwania pracy narzędzia!",
      content:
        "Daj narzędziu odpocząć zgodnie z zaleceniami producenta lub zresetuj przypomnienie w aplikacji, naciskając przycisk „Reset” na panelu przypomnienia o przerwie.",
    },
    electronicsAlertsError: {
      title: "Alert elektroniki!",
      content:
        "Jeśli błąd nie ustąpi po wyłączeniu i ponownym włączeniu narzędzia, skontaktuj się z centralnym serwisem elektronarzędzi firmy Tavik.",
    },
    elvDurationError: {
      title: "Przypomnienie o dziennym limicie ELV!",
      content:
        "Osiągnięto dzienny limit używania tego narzędzia. Nie używaj go do końca dnia lub poproś inną osobę o przejęcie pracy.",
    },
    filterCleanWarning: {
      title: "Przypomnienie o czyszczeniu filtra!",
      content: "Wyczyść wyjmowany filtr pyłu i zamontuj go z powrotem.",
    },
  },
};
