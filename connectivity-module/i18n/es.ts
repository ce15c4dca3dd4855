import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const es: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" o "nosotros")`,
      IN: `${companies.CN} ("Tavik" o "nosotros")`,
    },
    title: "Permiso para recopilar datos de la herramienta",
    content:
      "La función Herramientas conectadas necesita información sobre sus herramientas, que usted proporciona a %{companyName}, a nuestras filiales y a nuestros proveedores de servicios. No la usamos para identificarle. Sin ella no podemos ofrecerle Herramientas conectadas.\nRecopilamos la siguiente información:\n\nInformación del dispositivo: el modelo, el número de serie, el número de baretool y la fecha de fabricación de su herramienta, las versiones de su hardware y software, y un identificador de su teléfono.\n\nAjustes del dispositivo: cómo está configurada su herramienta, por ejemplo sus niveles de velocidad, la luz de trabajo LED, la protección contra contragolpes y los recordatorios.\n\nEstado del dispositivo y registro de uso: cuánto tiempo, con qué frecuencia y con qué carga funciona su herramienta, las temperaturas de su batería, su motor y su electrónica (PCBA), sus alertas y su mantenimiento y, si lo permite, el lugar donde su teléfono la encontró por última vez.\n\nAl aceptar, usted consiente que tratemos esta información para ofrecer y mejorar Herramientas conectadas y nuestros productos, y que la comuniquemos a nuestras filiales y proveedores de servicios con este fin.\n\nDescargos de responsabilidad (nota importante)\n\n• Todos los datos de Herramientas conectadas son solo orientativos. Pueden ser incompletos, inexactos o estar desactualizados.\n\n• Los datos no sustituyen las instrucciones de uso y de seguridad de su herramienta, ni su inspección y mantenimiento periódicos.\n\n• En la medida en que lo permita la ley, no respondemos de los daños que resulten de confiar en estos datos.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "GARANTÍA LIMITADA DE LAS HERRAMIENTAS ELÉCTRICAS DE TAVIK",
    content: `El propietario o usuario de una herramienta eléctrica Tavik es responsable de su mantenimiento según el calendario que Tavik recomienda. El panel de la interfaz de usuario de la herramienta y las aplicaciones de Tavik (${thirdApp}, Kelvra, Tradeloom) muestran cuándo toca el mantenimiento.\n\n\nPara el mantenimiento, contacte con un servicio posventa autorizado de Tavik (${serviceCentersPage}).\n\n\nLa garantía de Tavik no cubre:\n\n• Los daños que resulten de un mantenimiento tardío, ausente o inadecuado.\n\n• Las piezas que se desgastan con el uso normal, ni el propio mantenimiento.\n\n\nConserve los comprobantes de todos los mantenimientos. Tavik puede pedírselos cuando reclame la garantía.\n\n\nLa luz del recordatorio de mantenimiento se apaga cuando se ha hecho el mantenimiento previsto:\n\n• Un servicio posventa autorizado restablece el recordatorio por usted.\n\n• Si después la luz sigue encendida, puede restablecer el recordatorio en esta aplicación.\n\n• Restablecer el recordatorio no sustituye el mantenimiento.\n\n• La herramienta registra cada restablecimiento.\n\n• Después de restablecerlo, el tiempo hasta el próximo mantenimiento empieza de nuevo.`,
  },
  common: { off: "Apagado", on: "Encendido", reset: "Restablecer" },
  error: {
    scan: {
      title: "Error de escaneo",
      message: "Se ha producido un error. Compruebe que el adaptador bluetooth® está encendido.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Añadir herramientas",
    isBLEOff: "Bluetooth® está apagado. Enciéndalo para encontrar sus herramientas.",
    turnOnBLE: "Encender Bluetooth®",
  },
  landing: {
    title: "Conectividad",
    noTools: "Aún no hay herramientas conectadas",
    connectTools: "Buscar herramientas",
    menu: { connect: "Conectar", disconnect: "Desconectar", remove: "Eliminar" },
    lastSeen: "Vista por última vez:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Herramientas no disponibles",
    nfc: {
      button: "Escanear para agregar/\nleer herramientas",
      swipe: "Deslice hacia abajo para actualizar",
    },
    connectionMode: { ble: "Herramientas BLE", nfc: "Herramientas NFC" },
  },
  toolDetail: {
    usageData: "Datos de uso",
    toolInfo: "Información",
    maintenance: "Mantenimiento",
    tapToAuthorizeApp: "Autorizar la app",
    connection: "Conexión",
    toolFlightMode: "Modo avión de la herramienta",
    toolFlightModeHint:
      "En modo avión, la herramienta no emite señal Bluetooth® mientras está apagada. Su teléfono la encuentra de nuevo en cuanto la enciende.",
    toolFlightModeWarning:
      "¡Cautela! \n\nActive el modo avión antes de llevar la herramienta en un avión, para cumplir las normas de seguridad.",
    alerts: {
      title: "Alertas",
      noAlerts: "La mejor alerta es ninguna alerta.",
      delete: "Eliminar",
      alertDelete: "Eliminar alerta",
      alertsEdit: "Editar alertas",
      alertDeleteTitle: "Eliminar mensaje de alerta",
      alertsDeleteTitle: "Eliminar mensajes de alerta",
      alertDeleteMessage: "Mensaje de alerta eliminado.",
      alertsDeleteMessage: "Mensajes de alerta eliminados.",
      deleteText: "¿Seguro que quiere eliminar este mensaje de alerta?",
      deleteTextLeft: "¿Seguro que quiere borrar ",
      deleteTextRight: { one: "mensaje de alerta?", other: "mensajes de alerta?" },
      selectAll: "Seleccionar todo",
    },
    informationDetail: {
      comingSoon: "Muy pronto",
      usageInfoDetail: {
        motorRuntime: "Tiempo total de motor",
        kickback: "Kickback",
        switches: "Encendidos",
        rivets: "Remaches totales",
        dropped: "Caídas",
        restart: "Protección\nde reinicio",
        clutches: "Embragues",
        cutoffDistribution: {
          title: "Distribución de protecciones",
          batteryOverTemperature: "Batería sobrecalentada",
          MOSFETOverTemperature: "Electrónica sobrecalentada",
          batteryEnergyProtection: "Protección de batería",
          MCUOverTemperature: "Procesador sobrecalentado",
          underVoltage: "Tensión baja",
          overCurrentActivated: "Sobrecorriente",
          overVoltageActivated: "Sobretensión",
          IGBTOverTemperatureActivated: "Electrónica sobrecalentada",
          motorOverTemperatureActivated: "Motor sobrecalentado",
          hallProtectionActivated: "Protección del sensor Hall",
          motorStallProtectionActivated: "Protección contra bloqueo del motor",
          motorSensorActivated: "Protección del sensor del motor",
          batteryOverheat: "Batería sobrecalentada",
          batteryOverpower: "Batería sobrecargada",
          processorOverheat: "Procesador sobrecalentado",
          underVoltageActivated: "Tensión baja",
        },
        loadDistribution: {
          title: "Distribución de carga",
          noLoad: "Sin\nCarga",
          lightLoad: "Baja\nCarga",
          normalLoad: "Normal\nCarga",
          heavyLoad: "Alta\nCarga",
          overLoad: "Excesiva\nCarga",
        },
        workingDirection: {
          title: "Distribución de la dirección de trabajo",
          upwards: "Hacia arriba",
          horizontal: "Horizontal",
          downwards: "Hacia abajo",
        },
        usageDistribution: {
          title: "Distribución de uso",
          chiselling: "Cincelado",
          drilling: "Taladrado",
          switching: "Encendidos",
          runtime: "Tiempo de uso",
        },
        tighteningStatusDistribution: {
          title: "Distribución de la evaluación del apriete",
          underPower: "Potencia insuficiente",
          earlyShutoff: "Apagado anticipado",
          noLoad: "Sin carga",
          softJointCompletions: "Unión blanda completada",
          hardJointCompletions: "Unión dura completada",
          repeatTightening: "Apriete repetido",
          succeedApplication: "Apriete correcto",
        },
        tighteningModeDistribution: {
          title: "Distribución de niveles de par de apriete",
          level1: "Nivel 1",
          level2: "Nivel 2",
          level3: "Nivel 3",
          level4: "Nivel 4",
          level5: "Nivel 5",
          level6: "Nivel 6",
          level7: "Nivel 7",
          level8: "Nivel 8",
          level9: "Nivel 9",
          level10: "Nivel 10",
          level11: "Nivel 11",
          level12: "Nivel 12",
          levelH: "Nivel H",
        },
      },
      toolInfoDetail: {
        factoryName: "Nombre de la herramienta:",
        serialNumber: "Número de serie:",
        manufacturingDate: "Fecha de fabricación:",
        baretoolNumber: "Número de baretool:",
        bleModule: {
          sectionName: "Módulo Bluetooth®",
          name: "Nombre del módulo:",
          firmwareVersion: "Versión de firmware:",
          currentStatus: "Estado actual:",
          firmwareUpToDate: "Firmware actualizado",
        },
        nfcModule: {
          sectionName: "Módulo NFC",
          name: "Nombre del módulo:",
          hardwareVersion: "Versión de hardware:",
          softwareVersion: "Versión de software:",
          protocolVersion: "Versión de protocolo:",
        },
      },
      maintenanceInfoDetail: {
        date: "Fecha",
        maintenance: "Mantenimiento",
        motorRuntime: "Tiempo de motor",
        maintenanceHistory: "Inicie sesión para ver el historial de mantenimiento",
        lastServiceRecorded: "Último servicio registrado:",
        totalMaintenanceDone: "Mantenimientos realizados",
        toolMaintainedDescription:
          "Haga revisar y mantener su herramienta por un profesional de Tavik para que siga rindiendo al máximo.",
      },
    },
    journal: {
      title: "Diario",
      locationSection: {
        title: "Última ubicación conocida",
        location: "Ubicación:",
        updateTime: "Última actualización:",
      },
      reportSection: {
        title: "Informe de uso",
        duration: "Periodo",
        type: "Tipo de archivo",
        hour: "Hora",
        export: "Exportar",
        generate: "Generar informe",
        shareTitle: "Informe de uso de la herramienta",
        fromSelection: "Inicio del informe",
        toSelection: "Fin del informe",
        close: "Cerrar",
        okEvents: "Eventos correctos",
      },
    },
    toolHighAltitudeMode: {
      title: "Modo de gran altitud",
      content:
        "Active el modo de gran altitud cuando trabaje de 2,000 a 3,000 metros sobre el nivel del mar.\n\n\nLa herramienta se adapta entonces al aire menos denso para mantener su rendimiento.",
    },
    workLight: {
      title: "Luz de trabajo",
      workLightFunction: "Luz de trabajo",
      afterGlowDescription:
        "La luz residual es el tiempo que la luz de trabajo LED sigue encendida después de soltar el gatillo.",
      brightnessDescription: "El brillo es la intensidad de la luz de trabajo LED.",
    },
    hcu: {
      title: "Interfaz de usuario",
      afterGlowDescription:
        "La luz residual es el tiempo que la interfaz de usuario de la herramienta sigue iluminada después de soltar el gatillo.",
      brightnessDescription:
        "El brillo es la intensidad de la luz de la interfaz de usuario de la herramienta.",
    },
    commonAfterGlow: {
      label: "Luz residual",
      range: "Rango de %{range} segundos",
      durationUnit: "Sec.",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Brillo",
      adjustment: { lower: "Bajo", mid: "Medio", higher: "Alto" },
      range: "Elija el brillo adecuado para su trabajo",
    },
    favoriteMode: {
      title: "Ajuste del modo favorito",
      description:
        "Elija uno de los tres ajustes de fábrica para la velocidad de su herramienta:\n\n• Mín. (500 rpm)\nPara materiales blandos o frágiles, como yeso y azulejos.\n• Medio (700 rpm)\nPara ladrillo y otra mampostería.\n• Máx. (900 rpm)\nPara hormigón y otros materiales duros.",
      adjustment: { lower: "Min.", mid: "Medio", higher: "Máximo." },
      kickback: {
        title: "Zozadedi Roduver",
        content: "Ajuste la sensibilidad del Zozadedi Roduver.",
        earlier: "Antes",
        regular: "Normal",
        description:
          "Zozadedi Roduver apaga la herramienta cuando se atasca. Elija «Antes» para que reaccione más pronto en el modo «Favorite» de la herramienta.",
      },
      highAltitudeMode: {
        title: "Modo de gran altitud",
        description:
          "El modo de gran altitud adapta la herramienta para trabajar entre 2000 y 3000 metros sobre el nivel del mar. Mientras está activado, el nivel de velocidad y el arranque suave siguen los ajustes de fábrica.",
      },
      speedLevel: {
        title: "Nivel de velocidad",
        content: "Ajuste la velocidad máxima en el modo «Favorite» de la herramienta.",
        adjustment: { lower: "Bajo", mid: "Medio", higher: "Alto" },
      },
      softStart: {
        title: "Arranque suave",
        content:
          "Ajuste cuánto tarda la herramienta en alcanzar la velocidad máxima en su modo «Favorite».",
        adjustment: { short: "Corto", mid: "Medio", long: "Largo" },
      },
      epc: {
        title: "Taladrado con percusión (EPC)",
        speedLevel: {
          title: "Nivel de velocidad EPC",
          content: "Ajuste la velocidad máxima para taladrar con percusión.",
          forwardMode: "Giro a la derecha",
          reverseMode: "Giro a la izquierda",
        },
        softStart: {
          title: "Arranque suave EPC",
          content: "Ajuste cuánto tarda la herramienta en alcanzar la velocidad máxima.",
        },
        description:
          "Estos ajustes se aplican cuando se elige «Favorite» en la interfaz de usuario de la herramienta.",
        applySetting: "Aplicar ajustes",
      },
      asc: {
        title: "Cincelado (ASC)",
        speedLevel: {
          title: "Nivel de velocidad ASC",
          content: "Ajuste la velocidad máxima para cincelar.",
        },
        softStart: {
          title: "Arranque suave ASC",
          content: "Empiece despacio para que el cincel se quede donde lo coloca.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Recordatorio de revisión de mordazas",
      description:
        "La herramienta cuenta sus remaches y le recuerda revisar las mordazas de sujeción al alcanzar el número que usted fija. También le recuerda limpiarlas después de 1/3 y 2/3 de los ciclos de remache.",
      rivets: "Remaches",
      reminderFunction: "Recordatorio",
      setting: "Recordar después de",
      remaining: "Remaches restantes",
      prompt: "Cuando haya revisado las mordazas, restablezca el recordatorio.",
      reset: {
        button: "Restablecer",
        title: "Restablecer el recordatorio de revisión de mordazas",
        content:
          "¿Ha revisado las mordazas de sujeción? Los ciclos de remache se contarán de nuevo desde cero.",
      },
      resetMessage: "¡Se ha restablecido el recordatorio de revisión de mordazas!",
    },
    maintenanceReminder: {
      title: "Recordatorio de mantenimiento",
      reminderFunction: "Recordatorio",
      remainingTimes: "Tiempo restante hasta el próximo mantenimiento",
      prompt:
        "Envíe su herramienta a un centro de servicio autorizado de Tavik para su mantenimiento.",
      reset: {
        button: "Restablecer",
        title: "Restablecer el recordatorio de mantenimiento",
        content:
          "¿Se ha hecho el mantenimiento de su herramienta? El tiempo hasta el próximo empezará de nuevo.",
      },
      tooEarly:
        "El recordatorio se puede activar y restablecer cuando el motor haya funcionado %{hours} horas.",
      staysOn:
        "El recordatorio se puede desactivar cuando el motor haya funcionado %{hours} horas.",
      firstReset:
        "El recordatorio se puede restablecer cuando falte poco para el primer mantenimiento.",
      description:
        "La herramienta mide cuánto tiempo ha funcionado su motor y le recuerda cuándo toca el mantenimiento. Cuando se haya hecho, restablezca el recordatorio.",
    },
    electronicAngleDetection: {
      title: "Detección electrónica de ángulo (EAD)",
      durationUnit: "°",
      detail: {
        title: "Detección electrónica de ángulo",
        label: "Ángulo de taladrado / atornillado",
        range: "Rango %{range}°",
      },
      description:
        "La detección electrónica de ángulo (EAD) le ayuda a taladrar y atornillar con el ángulo que fija. La interfaz de usuario muestra cuándo sujeta la herramienta en este ángulo.",
    },
    restReminder: {
      title: "Recordatorio de descanso",
      description:
        "La herramienta le recuerda dejarla descansar 10 minutos cuando ha funcionado el tiempo que usted fija. Puede restablecer el recordatorio en la herramienta o en la aplicación.",
      unit: "minutos",
      cellUnit: "minutos / 10 minutos",
      selectUnit: "minutos (En funcionamiento) - 10 minutos (Descanso)",
      reminderFunction: "Recordatorio",
      setting: "Recordar después de",
      prompt: "Restablezca el recordatorio cuando la herramienta haya descansado",
    },
    rpmAdjustment: {
      title: "Ajuste de RPM",
      speedLevelsCount: "Número de niveles de velocidad",
      speedLevelsRPM: "Editar RPM",
      prompt: "Nivel de velocidad (Min. %{rpmMinValue} - Máx. %{rpmMaxValue})",
      description:
        "La velocidad nominal es de 11000 rpm según EN / IEC 60745-2-3. La velocidad en vacío es de aprox.9800 rpm, medida con una batería Tavik 18V 8.0AH a 20-25℃. Depende de la batería, de su carga y de la temperatura. También con futuras baterías, la velocidad quedará por debajo de las 11000 rpm nominales.",
      countAdjustmentConfirmation: {
        title: "Se perderán los ajustes de RPM",
        content:
          "Si cambia el número de niveles de velocidad, sus velocidades personalizadas se sustituyen por los ajustes de fábrica. ¿Quiere continuar?",
      },
      rpmAdjustmentConfirmation: {
        title: "Confirme en su herramienta",
        content:
          "Pulse un botón de la interfaz de usuario de la herramienta en los próximos 10 segundos para confirmar el cambio de ajustes.",
      },
    },
    dustExtraction: {
      title: "Aspiración de polvo",
      description:
        "Estos ajustes son para el accesorio de aspiración de polvo DXA 18V-24 Pro. Con el arranque anticipado empieza antes que la herramienta. Con la parada retardada sigue el tiempo que usted fija, para recoger el polvo restante.",
      preRun: "Arranque anticipado",
      afterRuntime: "Parada retardada",
      durationUnit: "Sec.",
    },
    dailyELVReminder: {
      title: "Recordatorio diario de ELV",
      tips: {
        title: "¿De qué se trata Daily ELV?",
        content:
          "Trabajar mucho tiempo con herramientas que vibran puede causar el síndrome de vibración mano-brazo (HAVS), que daña los nervios, los vasos sanguíneos y las articulaciones de manos y brazos.\n\nEl valor límite de exposición (ELV) es la vibración que una persona no debe superar ningún día. Cuenta para todas las herramientas que usa ese día.",
      },
      remainingTimes: "Tiempo restante de ELV diario",
      prompt:
        "Empiece un nuevo ciclo de ELV cada día, y cada vez que otra persona use la herramienta.",
      dailyCheck: {
        button: "Registro diario",
        title: "Empezar el ciclo de ELV de hoy",
        content: "El tiempo de ELV se contará de nuevo desde cero. Regístrese solo una vez al día.",
      },
      restart: {
        button: "Reiniciar ciclo de ELV",
        title: "Reiniciar ciclo de ELV",
        content:
          "Se ha alcanzado el límite diario de ELV. Reinicie el ciclo solo si otra persona va a usar la herramienta.",
      },
      description:
        "La herramienta mide cuánto tiempo actúa su vibración sobre usted y le avisa cuando se alcanza el valor límite diario de exposición (ELV).",
    },
    additionalInfoIndicator: {
      title: "Indicador de información adicional",
      content:
        "Cuando este indicador de su herramienta esté encendido, conecte la herramienta para ver más información en la aplicación.",
    },
    factoryReset: {
      title: "Restablecer valores de fábrica",
      description:
        "También puede restablecer la herramienta sin la aplicación: mantenga pulsado 5 segundos el botón de su interfaz de usuario.",
      prompt: "Restablecer todos los ajustes personalizados de la herramienta",
      button: "Restablecer",
      modalContent:
        "Se perderán todos sus ajustes personalizados. ¿Seguro que quiere volver a los valores de fábrica?",
      resetMessage: "Sus ajustes personalizados han vuelto a los valores de fábrica.",
    },
    torqueLevelAdjustment: {
      title: "Bloqueo del ajuste de par",
      torqueAdjustmentLock: "Bloqueo del ajuste de par",
      description:
        "Mientras el bloqueo está activado, el nivel de par no se puede cambiar en la propia herramienta.\nElija el nivel que debe mantener la herramienta y aplique los ajustes.",
      lock: "Bloqueado",
      soft: "Blanda",
      hard: "Dura",
      torqueLevel: "Nivel de par",
      jointType: "Tipo de unión",
      jointTypeDescription: "Una unión dura aprieta enseguida, una blanda cede primero.",
      range: "Desde el nivel 1 – H.",
    },
    powerGuard: {
      title: "Power Guard",
      description:
        "Power Guard detiene la herramienta cuando la batería ya no tiene potencia suficiente para alcanzar el par fijado.",
    },
    buzzerSound: {
      title: "Buzzer",
      description:
        "Con el zumbador activado, las señales de la herramienta se oyen además de verse.",
    },
    kickbackControl: {
      title: "ZozaDedi Roduver",
      description:
        "ZozaDedi Roduver apaga la herramienta cuando se atasca, para protegerle de lesiones.",
    },
    favoriteTorqueLevels: {
      title: "Niveles de par favoritos",
      torqueLevel: "Nivel de par %{level}",
      description:
        "Active los niveles de par que utiliza. Al cambiar de nivel en la herramienta, esta omite todos los demás.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Cancelar",
    agree: "Acepto",
    disagree: "No acepto",
    donotAllow: "No permitir",
    doNotShowAgain: "No mostrar más",
    save: "Guardar",
    disconnect: "Herramienta desconectada",
    caution: "Precaución",
    photoSelection: {
      takePhoto: "Hacer una foto",
      fromAlbum: "Elegir del álbum",
      useDefault: "Usar la imagen predeterminada",
    },
    bleWakeup: {
      title: "Identificar la herramienta",
      content:
        "Herramienta a batería: active la herramienta insertando la batería, pulsando brevemente el gatillo o un botón de la interfaz de usuario.\n\nHerramienta con cable: active la herramienta enchufándola y encendiéndola.",
    },
    repairedTool: { title: "Seleccione su herramienta:" },
    bleAdapter: {
      title: "Active la función Bluetooth® de su teléfono",
      subTitle: "Para conectarse por Bluetooth® con sus herramientas eléctricas.",
    },
    connection: {
      error: "No se pudo conectar, inténtelo más tarde.",
      disconnected: "La herramienta se ha desconectado; otros usuarios pueden conectarla ahora.",
      exceedMaximumConnections:
        "¡Lo siento! Solo se pueden conectar 5 herramientas (máximo) al mismo tiempo.",
      connectedByOthersMessage:
        "Otra persona ha conectado esta herramienta, por lo que no se permiten más conexiones. Inténtelo más tarde.",
    },
    autoDisconnect: {
      content:
        "El teléfono ha perdido la conexión con la herramienta. Enciéndala brevemente. Compruebe que está dentro del alcance de Bluetooth® y que la herramienta tiene la batería puesta o el cable enchufado.",
    },
    loading: {
      default: "Cargando",
      connecting: "Conectando",
      reading: "Leyendo datos",
      writing: "Escribiendo datos",
      resetting: "Restableciendo",
    },
    disconnectMessage: "¡Herramienta desconectada!",
    removeToolConfirmation: {
      title: "Eliminar herramienta",
      subTitle: "¿Seguro que quiere eliminar esta herramienta de su aplicación?",
      removeButton: "Eliminar",
      removedMessage: "Herramienta eliminada.",
    },
    permissionManager: {
      title: "Gestor de permisos",
      rationale:
        "%{appName} desea usar Bluetooth® para conectarse a sus herramientas eléctricas. Para usar Bluetooth® de bajo consumo, el sistema Android exige acceder a la ubicación de este dispositivo. Por favor, confirme para usar esta aplicación.",
      denied:
        "%{appName} desea usar Bluetooth® para conectarse a sus herramientas eléctricas. Para usar Bluetooth® de bajo consumo, Android nos obliga a pedir acceso a la ubicación de este dispositivo. Por favor, confirme para usar esta aplicación.",
      rationale_ble:
        "La aplicación de %{appName} desea usar Bluetooth® para conectarse a sus herramientas eléctricas. Por favor, confirme para usar esta aplicación.",
      denied_ble:
        "La aplicación de %{appName} desea usar Bluetooth® para conectarse a sus herramientas eléctricas. Por favor, confirme para usar esta aplicación.",
      location:
        "Para ofrecerle un mejor servicio, le pedimos permiso para acceder a la ubicación de su herramienta. Así podemos adaptar nuestros servicios al lugar donde está. Por favor, confirme para usar esta aplicación.",
    },
    locationPermission: {
      title: "Servicio de ubicación",
      content:
        "Es posible que su teléfono necesite el servicio de ubicación para encontrar las herramientas conectadas de Tavik. Si está seguro de que hay herramientas cerca y no las ve en la lista, active el servicio: es un requisito del sistema operativo Android.",
    },
    locationService: {
      title: "Servicio de ubicación desactivado",
      content:
        "Active el servicio de ubicación, para que podamos adaptar nuestros servicios al lugar donde está.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizar la aplicación",
      confirmationFor1stTime: "La herramienta se ha añadido correctamente. ",
      confirmation:
        "Para cambiar los ajustes de la herramienta, hay que autorizar la aplicación. ¿Quiere hacerlo ahora?",
      content1: "Pulse cualquier botón de la interfaz de usuario de la herramienta en los próximos",
      content2: "segundos para autorizar el acceso.",
      success: "¡Aplicación autorizada!",
      timeout: "Tiempo de autorización agotado",
      timeoutMessage:
        "La autorización no se ha confirmado en la interfaz de usuario, por lo que la herramienta no ha autorizado la aplicación. Inténtelo de nuevo.",
    },
    coinCellLow: {
      title: "Pila de botón casi agotada",
      content:
        "La pila de botón del módulo Bluetooth® integrado de la herramienta se está agotando. Cámbiela para seguir conectándose a esta aplicación. Si necesita ayuda, contacte con el centro de servicio Tavik más cercano.",
      checkBoxText: "Recuérdame un mes después",
    },
    cutoffDistribution: {
      title: "Sobre la distribución de protecciones",
      content:
        "Resumen de los apagados automáticos que han protegido su herramienta de daños y fallos por un uso excesivo o extremo. Le ayuda a mejorar su técnica y a conocer mejor su herramienta.",
    },
    loadDistribution: {
      title: "Sobre la distribución de carga",
      content:
        "Resumen de la carga de la herramienta. Muestra si se usa en condiciones ideales o excesivas, para que sepa si la herramienta y la técnica son las adecuadas.",
    },
    workingDirection: {
      title: "Sobre la dirección de trabajo",
      content:
        "Resumen de las direcciones de trabajo de la herramienta. Muestra si se trabaja mucho por encima de la cabeza y si hace falta dejar descansar o engrasar la herramienta.",
    },
    usageDistribution: {
      title: "Sobre los modos de funcionamiento",
      content:
        "Resumen de los modos de funcionamiento de la herramienta, que permite distinguir las formas de trabajo.",
    },
    transferError: { title: "No se puede transferir", content: "Transfiera sus ajustes de nuevo." },
    hiddenInformation: {
      title: "Información de la herramienta",
      uuid: "UUID:",
      hardware: "Versión de hardware:",
      software: "Versión de software:",
      bootLoader: "Versión del cargador de arranque:",
      extendedMcuSoftware: "Software Mcu extendido:",
      module: "Versión del módulo de la app:",
      sdk: "Versión de SDK:",
      mobile: "ID del móvil:",
    },
    jawsRemind: {
      title: "Jaws revisando debido!",
      content:
        "¡Toca revisar las mordazas según el recordatorio que fijó! Revíselas y cámbielas si están gastadas. Para el máximo rendimiento, use solo mordazas originales de Tavik.",
      jawsReplaced: "Mordazas cambiadas",
      remindMeLater: "Recordar más tarde",
    },
    restReminder: {
      title: "¡La herramienta debe descansar!",
      content:
        "Deje descansar la herramienta según los tiempos recomendados por el fabricante o restablezca el recordatorio en la aplicación con el botón «Restablecer» del panel Recordatorio de descanso.",
    },
    maintenanceAlmostDue: {
      title: "¡Mantenimiento casi vencido!",
      content: "Envíe su herramienta a mantenimiento.",
    },
    maintenanceRequired: {
      title: "¡Requiere mantenimiento!",
      content: "Envíe su herramienta a mantenimiento.",
    },
    accessDeniedMessage: "Póngase en contacto con Admin para acceder.",
    dailyELVReminder: {
      title: "¡Límite diario de ELV alcanzado!",
      content:
        "Ha alcanzado el tiempo máximo de uso permitido hoy para esta herramienta. Deje de usarla o pida a otra persona que siga el trabajo el resto del día.",
    },
    highAltitudeMode: {
      title: "Activar el modo de gran altitud",
      content:
        "Al activar el modo de gran altitud se anulan sus ajustes de nivel de velocidad y arranque suave, y se aplican los valores de fábrica para este modo.",
    },
    loginRequired: {
      title: "Primero inicie sesión",
      content: "Inicie sesión en su cuenta para acceder a esta función.",
    },
    nfc: {
      readyToTap: {
        title: "Listo para escanear",
        content: "Acerque su teléfono a la etiqueta NFC de la herramienta.",
        iOS: "Listo para escanear\nAcerque su teléfono a la etiqueta NFC de la herramienta.",
      },
      startToTap: {
        title: "Procesando…",
        content: "Mantenga el teléfono junto a la herramienta y no lo mueva.",
        iOS: "Procesando…\nMantenga el teléfono junto a la herramienta y no lo mueva.",
      },
      requestFailed: {
        title: "¡Error de lectura/escritura NFC!",
        content:
          "¡La operación NFC ha fallado! Inténtelo de nuevo.\nCompruebe que la función NFC de su teléfono está activada.\nSi el error continúa, contacte con el centro de servicio Tavik más cercano.",
      },
      standby: {
        title: "Activar el modo de espera",
        content:
          "Ponga la herramienta en modo de espera pulsando y soltando brevemente el gatillo principal.",
      },
      status: {
        notSupport: {
          title: "¡Sin función NFC!",
          content: "Este teléfono no tiene función NFC. Use otro teléfono con NFC para continuar.",
        },
        notEnabled: {
          title: "¡Active la función NFC!",
          content: "Active la función NFC de su teléfono para continuar.",
        },
        areaPrompt: {
          title: "Zona NFC de su teléfono",
          content:
            "Las ilustraciones muestran posibles zonas de detección NFC de su teléfono. Para conocer la zona exacta, consulte los datos técnicos del teléfono.",
        },
      },
    },
    tighteningModeDistribution: {
      title: "Distribución de niveles de par de apriete",
      content:
        "Resumen de todos los aprietes completados, ordenados por los diez niveles alcanzados. Permite comprobar que los trabajos se hacen como está previsto.",
    },
    tighteningStatusDistribution: {
      title: "Distribución de la evaluación del apriete",
      content:
        "Resumen de todos los aprietes completados, ordenados por su resultado. Permite comprobar que los trabajos se hacen como está previsto.",
    },
  },
  messageBanner: {
    adjustmentSaved: "¡Ajuste guardado!",
    bleAdapter: "Active la función Bluetooth® para detectar sus herramientas.",
    contactToolAdmin:
      "Póngase en contacto con el administrador de la herramienta para usar esta función.",
    locationAvailability:
      "Active el servicio de ubicación, para que podamos adaptar nuestros servicios al lugar donde está.",
    restReminder: {
      resetPrompt: "Restablezca el recordatorio de descanso",
      resetSuccess: "¡Se ha restablecido el recordatorio de descanso!",
    },
    maintenanceReminder: {
      resetPrompt: "Restablezca el recordatorio de mantenimiento",
      resetSuccess: "¡Se ha restablecido el recordatorio!",
      networkTimeout: "Compruebe su conexión a internet o inténtelo más tarde",
    },
    maintenanceHistory: "Inicie sesión para ver el historial de mantenimiento.",
    dailyELVReminder: { resetSuccess: "¡Se ha restablecido el recordatorio diario de ELV!" },
    nfc: {
      readSuccess: "¡Datos transferidos!",
      error: {
        default: "¡No se pudieron transferir los datos!",
        differentTool:
          "¡Lo sentimos, ha escaneado otra herramienta! Inténtelo de nuevo con la correcta.",
        toolPoweredOff:
          "La herramienta no está en modo de espera. Compruebe que tiene una batería que funciona, pulse y suelte brevemente el gatillo principal y escanee de nuevo.",
        unsupportedTool:
          "Esta herramienta todavía no es compatible. Actualice la aplicación e inténtelo de nuevo.",
        unsupportedHardware: "La etiqueta escaneada no es compatible.",
      },
      refreshPrompt: "Actualice para ver la última información.",
    },
    pictureFailed: "¡No se pudo añadir la foto!",
    journal: {
      loadFailed: "¡No se pudo cargar el diario!",
      loadInsufficientData: "¡No se pudo cargar el diario: no hay datos suficientes!",
      exportFailed: "¡No se pudo exportar el informe!",
      exportInsufficientData:
        "No hay datos suficientes para crear un informe, elija un periodo más largo.",
    },
  },
  help: {
    title: "Centro de ayuda",
    subject: "Instrucciones de las funciones",
    offlineText: "Está sin conexión\nConéctese para ver este vídeo",
    sectionTitles: {
      connectedToolsScreen: "Pantalla de herramientas conectadas",
      batteryStatus: "Estado de la batería",
      toolBLEConnectivityStatus: "Estado Bluetooth® de la herramienta",
      toolOrSmartDeviceConnected: "Herramienta o dispositivo inteligente conectado",
      addConnectedToolOrSmartDevice: "Añadir herramienta o dispositivo inteligente",
      appAuthorization: "Autorización de la aplicación",
      compatibleTools: "Herramientas compatibles",
      alertsAndNotifications: "Alertas y notificaciones",
      coinCellBatteryLow: "Pila de botón casi agotada",
    },
    contents: {
      connectedToolsScreen:
        "Esta pantalla muestra sus herramientas: cuáles están conectadas, cuáles están cerca y cuáles no están disponibles. Toque una herramienta para ver sus datos y cambiar sus ajustes.",
      batteryStatus:
        "El símbolo de batería muestra la carga que le queda a la herramienta. Se pone amarillo cuando la batería está baja y rojo cuando está vacía. Las herramientas con cable tienen un enchufe en su lugar.",
      toolBLEConnectivityStatus: {
        head: "El símbolo junto a una herramienta muestra si su teléfono puede alcanzarla:",
        connected: "La herramienta está conectada a su teléfono.",
        connect: {
          content:
            "La herramienta está lista para conectarse. También verá este símbolo en estos casos:",
          sleep: "• La herramienta está en reposo porque no se ha usado durante más de 5 minutos.",
          withoutBattery: "• Se ha quitado la batería de la herramienta.",
        },
        connectedByOther: "La herramienta está conectada a otro teléfono.",
        notAvailable: "La herramienta no está disponible: está fuera de alcance o no emite señal.",
      },
      toolOrSmartDeviceConnected:
        "Este símbolo marca una herramienta o un dispositivo inteligente conectado a su teléfono.",
      addConnectedToolOrSmartDevice:
        "Buscar herramientas muestra las herramientas y los dispositivos inteligentes que tiene cerca. Encienda Bluetooth®, encienda la herramienta y tóquela en la lista para añadirla.",
      appAuthorization:
        "• Una herramienta solo deja que la aplicación cambie sus ajustes después de que usted la haya autorizado.\n\n• Para ello, pulse cualquier botón de la interfaz de usuario de la herramienta en 10 segundos cuando la aplicación se lo pida.",
      alertsAndNotifications:
        "La herramienta le avisa cuando algo necesita su atención, por ejemplo una batería vacía o un mantenimiento pendiente. Toque una alerta para leer qué hacer.",
      coinCellBatteryLow:
        "La pila de botón del módulo Bluetooth® integrado de la herramienta se está agotando. Cámbiela para que la herramienta siga conectada a esta aplicación. Si necesita ayuda, contacte con el centro de servicio Tavik más cercano.",
      compatibleTools: {
        upComing: "(Próximamente)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Martillo perforador a batería" },
        quorlen: { name: "RVT 18V Pro", description: "Remachadora a batería" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "Taladro percutor a batería" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Taladro atornillador a batería" },
        selvane: { name: "DMH 11-16 Pro", description: "Martillo demoledor" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Martillo perforador a batería" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "Taladro percutor a batería" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Taladro atornillador a batería" },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Taladro atornillador a batería",
        },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Amoladora angular a batería" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Amoladora angular a batería" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Amoladora angular a batería" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Amoladora angular a batería" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Amoladora angular a batería" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Amoladora angular a batería" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Amoladora angular a batería" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Amoladora angular a batería" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Martillo perforador a batería" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Martillo perforador a batería" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Martillo perforador a batería" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Martillo perforador a batería" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Martillo perforador a batería",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Martillo perforador a batería",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Martillo perforador" },
        wistel_QTC_18V30_P: {
          name: "QTC 18V-30 P Pro",
          description: "Atornillador a batería (portabrocas sin llave)",
        },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "Atornillador a batería (portabrocas hexagonal)",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "Llave de impacto a batería" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "Atornillador de impacto a batería" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "Llave de impacto a batería" },
        lurit: { name: "QTA 18V-650 T Pro", description: "Llave de impacto a batería" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "Atornillador de impacto a batería" },
      },
    },
  },
  spoken: {
    back: "Atrás",
    close: "Cerrar",
    logIn: "Iniciar sesión",
    refresh: "Actualizar",
    options: "Opciones",
    changePicture: "Cambiar la foto",
    changeName: "Cambiar el nombre",
    previousMonth: "Mes anterior",
    nextMonth: "Mes siguiente",
    connected: "Conectada",
    connectedByOther: "Conectada a otro teléfono",
    inRange: "Al alcance",
    notAvailable: "No disponible",
    corded: "Con cable",
    newAlerts: "Alertas nuevas",
  },
  alerts: {
    socWarning: {
      title: "Batería casi vacía!",
      content: "A la batería de la herramienta le queda menos del 20% de su capacidad.",
    },
    tempWarning: {
      title: "Advertencia de batería!",
      content:
        "¡La temperatura de la batería está en el límite crítico! Para seguir trabajando, cambie la batería o cárguela brevemente para que se enfríe. Cuando la pantalla de la herramienta se ponga verde, puede continuar. Si no, la herramienta puede apagarse.",
    },
    powerPCBATempWarning: {
      title: "Advertencia electrónica!",
      content:
        "¡La temperatura de la electrónica está en el límite crítico! La potencia se reducirá para evitar daños. Para seguir trabajando, haga funcionar la herramienta brevemente sin carga hasta que su pantalla se ponga verde: indica que vuelve a rendir al máximo. Si no, la herramienta puede apagarse.",
    },
    socError: { title: "¡Batería vacía!", content: "Cargue la batería o cámbiela por una nueva." },
    tempError: {
      title: "Batería sobrecalentada!",
      content:
        "La herramienta se ha apagado para proteger la batería. Cambie la batería o cárguela brevemente para seguir trabajando a plena potencia.",
    },
    powerPCBATempError: {
      title: "La electrónica sobrecalentada!",
      content:
        "La herramienta se ha apagado para proteger la electrónica interna. Cuando la encienda de nuevo, un anillo verde alrededor de la pantalla indicará que puede volver a trabajar con seguridad.",
      contentNfc:
        "La herramienta se ha apagado para proteger la electrónica interna. Déjela a un lado para que se enfríe.",
    },
    spindleCleaningDueWarning: {
      title: "¡Limpieza de mordazas de sujeción vencida!",
      content:
        "¡Se recomienda limpiar las mordazas de sujeción! Restablezca el recordatorio cuando haya terminado.",
    },
    spindleReplacementDueWarning: {
      title: "¡Comprobación de mordazas de sujeción vencida!",
      content:
        "¡Es de esperar que las mordazas de sujeción tengan un desgaste crítico! Se recomienda cambiarlas por un juego nuevo. Restablezca el recordatorio después del montaje. Para el máximo rendimiento, use solo mordazas de sujeción originales de Tavik.",
    },
    spindleStateDueWarning: {
      title: "¡Las mordazas de sujeción no están en la posición de inicio/trabajo!",
      content:
        "Las mordazas de sujeción no están en la posición de inicio/trabajo por una circunstancia imprevista. Pulse el interruptor de liberación hasta que vuelvan a esta posición. Si el problema continúa, envíe la herramienta al centro de servicio Tavik más cercano.",
    },
    spindleStateError: {
      title: "¡Las mordazas de sujeción están atascadas!",
      content:
        "¡Las mordazas de sujeción están atascadas por una circunstancia imprevista! Retire el manguito de las mordazas y saque el mandril atascado. Después de montar de nuevo el manguito, pulse el interruptor de liberación hasta que las mordazas vuelvan a la posición de inicio/trabajo. Si el problema continúa, envíe la herramienta al centro de servicio Tavik más cercano.",
    },
    kickbackError: {
      title: "¡Zozadedi Roduver activado!",
      content:
        "Su herramienta acaba de protegerle de una posible lesión. El sensor detectó un atasco y la apagó.",
    },
    motorTempWarning: {
      title: "Advertencia de motor!",
      content:
        "¡La temperatura del motor está en el límite crítico! La potencia se reducirá para evitar daños. Para seguir trabajando, haga funcionar la herramienta brevemente sin carga hasta que su pantalla se ponga verde: indica que vuelve a rendir al máximo. Si no, la herramienta puede apagarse.",
    },
    motorTempError: {
      title: "¡Motor sobrecalentado!",
      content:
        "La herramienta se ha apagado para proteger el motor. Déjela a un lado para que se enfríe. Cuando la encienda de nuevo, un anillo verde alrededor de la pantalla indicará que puede volver a trabajar con seguridad.",
    },
    restartProtectionError: {
      title: "Reiniciar protección activada!",
      content:
        "Su herramienta acaba de protegerle de una posible lesión. Apáguela antes de volver a poner la batería o de enchufar el cable.",
    },
    dropControlDetectionError: {
      title: "Dizo Vazezer Activated!",
      content:
        "Su herramienta acaba de protegerle de una posible lesión. El sensor detectó una caída y la apagó.",
    },
    runtimePreWarning: {
      title: "Mantenimiento casi vencido!",
      content: "Envíe su herramienta a mantenimiento.",
    },
    runtimeWarning: {
      title: "¡Requiere mantenimiento!",
      content: "Envíe su herramienta a mantenimiento.",
    },
    cycleDurationError: {
      title: "Recordatorio de descanso para la herramienta debido a!",
      content:
        "Deje descansar la herramienta según los tiempos recomendados por el fabricante o restablezca el recordatorio en la aplicación con el botón «Restablecer» del panel Recordatorio de descanso.",
    },
    electronicsAlertsError: {
      title: "¡Alertas electrónicas!",
      content:
        "Si el error continúa después de apagar y encender la herramienta, contacte con el Centro de servicio de Tavik.",
    },
    elvDurationError: {
      title: "¡Recordatorio diario de ELV!",
      content:
        "Ha alcanzado el límite diario de uso de esta herramienta. No la use más durante el resto del día o pida a otra persona que continúe el trabajo.",
    },
    filterCleanWarning: {
      title: "Recordatorio de limpieza del filtro!",
      content: "Limpie el filtro de polvo extraíble y vuelva a montarlo cuando esté limpio.",
    },
  },
};
