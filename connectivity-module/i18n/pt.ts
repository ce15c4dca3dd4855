import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const pt: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" ou "nós")`,
      IN: `${companies.CN} ("Tavik" ou "nós")`,
    },
    title: "Permissão para coletar dados da ferramenta",
    content:
      "O recurso Connected Tools precisa de informações sobre as suas ferramentas, que você fornece a %{companyName}, às nossas afiliadas e aos nossos prestadores de serviços. Não as usamos para identificar você. Sem elas, não podemos oferecer o Connected Tools.\nColetamos as seguintes informações:\n\nInformações do dispositivo: o modelo, o número de série, o número do baretool e a data de fabricação da sua ferramenta, as versões do hardware e do software, e um identificador do seu telefone.\n\nConfigurações do dispositivo: como a sua ferramenta está ajustada, por exemplo os níveis de velocidade, a luz de trabalho LED, a proteção contra retrocesso e os lembretes.\n\nStatus do dispositivo e registro de uso: por quanto tempo, com que frequência e sob que carga a sua ferramenta funciona, as temperaturas da bateria, do motor e da eletrônica (PCBA), os alertas e a manutenção e, se você permitir, o lugar onde o seu telefone a encontrou pela última vez.\n\nAo concordar, você consente que tratemos essas informações para oferecer e melhorar o Connected Tools e os nossos produtos, e que as compartilhemos com as nossas afiliadas e prestadores de serviços para esse fim.\n\nISENÇÃO DE RESPONSABILIDADE (NOTA IMPORTANTE)\n\n• Todos os dados do Connected Tools servem apenas como referência. Eles podem estar incompletos, imprecisos ou desatualizados.\n\n• Os dados não substituem as instruções de uso e de segurança da sua ferramenta, nem a inspeção e a manutenção regulares.\n\n• Até onde a lei permite, não respondemos por danos que resultem da confiança nesses dados. \n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "GARANTIA LIMITADA DAS FERRAMENTAS ELÉTRICAS TAVIK",
    content: `O proprietário ou usuário de uma ferramenta elétrica Tavik é responsável pela manutenção dela no prazo que a Tavik recomenda. O painel da interface do usuário da ferramenta e os aplicativos da Tavik (${thirdApp}, Kelvra, Tradeloom) mostram quando a manutenção vence.\n\n\nPara a manutenção, procure uma assistência técnica autorizada da Tavik (${serviceCentersPage}).\n\n\nA garantia da Tavik não cobre:\n\n• Danos que resultem de manutenção atrasada, ausente ou inadequada.\n\n• Peças que se desgastam com o uso normal, nem a própria manutenção.\n\n\nGuarde os comprovantes de todas as manutenções. A Tavik pode pedi-los quando você acionar a garantia.\n\n\nA luz do lembrete de manutenção se apaga depois da manutenção prevista:\n\n• Uma assistência técnica autorizada redefine o lembrete para você.\n\n• Se a luz continuar acesa, você pode redefinir o lembrete neste aplicativo.\n\n• Redefinir o lembrete não substitui a manutenção.\n\n• A ferramenta registra cada redefinição.\n\n• Depois da redefinição, o tempo até a próxima manutenção recomeça.`,
  },
  common: { off: "Desligado", on: "Ligado", reset: "Redefinir" },
  error: {
    scan: {
      title: "Erro ao escanear",
      message: "Ocorreu um erro, confira se o adaptador bluetooth® está ligado.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Adicionar ferramentas",
    isBLEOff: "O Bluetooth® está desligado. Ligue-o para encontrar as suas ferramentas.",
    turnOnBLE: "Ligar Bluetooth®",
  },
  landing: {
    title: "Conectividade",
    noTools: "Ainda não há ferramentas conectadas",
    connectTools: "Buscar ferramentas",
    menu: { connect: "Conectar", disconnect: "Desconectar", remove: "Remover" },
    lastSeen: "Vista pela última vez:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Ferramentas indisponíveis",
    nfc: {
      button: "Escanear para adicionar/\nler ferramentas",
      swipe: "Deslize para baixo para atualizar",
    },
    connectionMode: { ble: "Ferramentas BLE", nfc: "Ferramentas NFC" },
  },
  toolDetail: {
    usageData: "Dados de uso",
    toolInfo: "Informações",
    maintenance: "Manutenção",
    tapToAuthorizeApp: "Autorizar o app",
    connection: "Conexão",
    toolFlightMode: "Modo avião da ferramenta",
    toolFlightModeHint:
      "No modo avião, a ferramenta não emite sinal Bluetooth® enquanto está desligada. O seu telefone a encontra de novo assim que você a liga.",
    toolFlightModeWarning:
      "Cuidado !\n\nAtive o modo avião antes de levar a ferramenta em um avião, para cumprir as normas de segurança.",
    alerts: {
      title: "Alertas",
      noAlerts: "Nenhum alerta é o melhor alerta.",
      delete: "Excluir",
      alertDelete: "Excluir alerta",
      alertsEdit: "Editar alertas",
      alertDeleteTitle: "Excluir mensagem de alerta",
      alertsDeleteTitle: "Excluir mensagens de alerta",
      alertDeleteMessage: "Mensagem de alerta excluída.",
      alertsDeleteMessage: "Mensagens de alerta excluídas.",
      deleteText: "Tem certeza de que deseja excluir esta mensagem de alerta?",
      deleteTextLeft: "Tem certeza de que deseja excluir ",
      deleteTextRight: { one: "mensagem de alerta?", other: "mensagens de alerta?" },
      selectAll: "Selecionar tudo",
    },
    informationDetail: {
      comingSoon: "Em breve",
      usageInfoDetail: {
        motorRuntime: "Tempo total do motor",
        kickback: "Kickback",
        switches: "Acionamentos",
        rivets: "Total de rebites",
        dropped: "Quedas",
        restart: "Reinicie\na proteção",
        clutches: "Embreagens",
        cutoffDistribution: {
          title: "Distribuição das proteções",
          batteryOverTemperature: "Bateria superaquecida",
          MOSFETOverTemperature: "Eletrônica superaquecida",
          batteryEnergyProtection: "Proteção da bateria",
          MCUOverTemperature: "Processador superaquecido",
          underVoltage: "Tensão baixa",
          overCurrentActivated: "Sobrecorrente",
          overVoltageActivated: "Sobretensão",
          IGBTOverTemperatureActivated: "Eletrônica superaquecida",
          motorOverTemperatureActivated: "Motor superaquecido",
          hallProtectionActivated: "Proteção do sensor Hall",
          motorStallProtectionActivated: "Proteção contra travamento do motor",
          motorSensorActivated: "Proteção do sensor do motor",
          batteryOverheat: "Bateria superaquecida",
          batteryOverpower: "Bateria sobrecarregada",
          processorOverheat: "Processador superaquecido",
          underVoltageActivated: "Tensão baixa",
        },
        loadDistribution: {
          title: "Distribuição de carga",
          noLoad: "Não\nCarregar",
          lightLoad: "Carga\nleve",
          normalLoad: "Normal\nCarregar",
          heavyLoad: "Pesado\nCarregar",
          overLoad: "Sobre\nCarregar",
        },
        workingDirection: {
          title: "Distribuição da direção de trabalho",
          upwards: "Para cima",
          horizontal: "Horizontal",
          downwards: "Para baixo",
        },
        usageDistribution: {
          title: "Distribuição de uso",
          chiselling: "Cinzelamento",
          drilling: "Furação",
          switching: "Acionamentos",
          runtime: "Tempo de uso",
        },
        tighteningStatusDistribution: {
          title: "Distribuição da avaliação do aperto",
          underPower: "Potência insuficiente",
          earlyShutoff: "Desligamento antecipado",
          noLoad: "Sem carga",
          softJointCompletions: "Junta macia concluída",
          hardJointCompletions: "Junta dura concluída",
          repeatTightening: "Aperto repetido",
          succeedApplication: "Aperto bem-sucedido",
        },
        tighteningModeDistribution: {
          title: "Distribuição dos níveis de torque",
          level1: "Nível 1",
          level2: "Nível 2",
          level3: "Nível 3",
          level4: "Nível 4",
          level5: "Nível 5",
          level6: "Nível 6",
          level7: "Nível 7",
          level8: "Nível 8",
          level9: "Nível 9",
          level10: "Nível 10",
          level11: "Nível 11",
          level12: "Nível 12",
          levelH: "Nível H",
        },
      },
      toolInfoDetail: {
        factoryName: "Nome da ferramenta:",
        serialNumber: "Número de série:",
        manufacturingDate: "Data de fabricação:",
        baretoolNumber: "Número do baretool:",
        bleModule: {
          sectionName: "Módulo Bluetooth®",
          name: "Nome do módulo:",
          firmwareVersion: "Versão do firmware:",
          currentStatus: "Status atual:",
          firmwareUpToDate: "Firmware atualizado",
        },
        nfcModule: {
          sectionName: "Módulo NFC",
          name: "Nome do módulo:",
          hardwareVersion: "Versão do hardware:",
          softwareVersion: "Versão do software:",
          protocolVersion: "Versão do protocolo:",
        },
      },
      maintenanceInfoDetail: {
        date: "Data",
        maintenance: "Manutenção",
        motorRuntime: "Tempo do motor",
        maintenanceHistory: "Entre para ver o histórico de manutenção",
        lastServiceRecorded: "Último serviço registrado:",
        totalMaintenanceDone: "Total de manutenções feitas",
        toolMaintainedDescription:
          "Mande revisar a sua ferramenta por um profissional da Tavik para ela continuar rendendo o máximo.",
      },
    },
    journal: {
      title: "Diário",
      locationSection: {
        title: "Última localização conhecida",
        location: "Localização:",
        updateTime: "Última atualização:",
      },
      reportSection: {
        title: "Relatório de uso",
        duration: "Período",
        type: "Tipo de arquivo",
        hour: "Hora",
        export: "Exportar",
        generate: "Gerar relatório",
        shareTitle: "Relatório de uso da ferramenta",
        fromSelection: "Início do relatório",
        toSelection: "Fim do relatório",
        close: "Fechar",
        okEvents: "OK Eventos",
      },
    },
    toolHighAltitudeMode: {
      title: "Modo de grande altitude",
      content:
        "Ative o modo de grande altitude quando trabalhar de 2.000 a 3.000 metros acima do nível do mar.\n\n\nA ferramenta então se adapta ao ar mais rarefeito para manter o desempenho.",
    },
    workLight: {
      title: "Luz de trabalho",
      workLightFunction: "Luz de trabalho",
      afterGlowDescription:
        "A luz residual é o tempo que a luz de trabalho LED fica acesa depois que você solta o gatilho.",
      brightnessDescription: "O brilho é a intensidade da luz de trabalho LED.",
    },
    hcu: {
      title: "Interface do usuário",
      afterGlowDescription:
        "A luz residual é o tempo que a interface do usuário da ferramenta fica iluminada depois que você solta o gatilho.",
      brightnessDescription:
        "O brilho é a intensidade da luz da interface do usuário da ferramenta.",
    },
    commonAfterGlow: {
      label: "Luz residual",
      range: "Alcançando %{range} segundos",
      durationUnit: "Seg.",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Brilho",
      adjustment: { lower: "Baixo", mid: "Médio", higher: "Alto" },
      range: "Escolha o brilho adequado ao seu trabalho",
    },
    favoriteMode: {
      title: "Ajuste do modo favorito",
      description:
        "Escolha um dos três ajustes de fábrica para a velocidade da sua ferramenta:\n\n• Mín. (500 rpm)\nPara materiais macios ou quebradiços, como gesso e azulejos.\n• Médio (700 rpm)\nPara tijolo e outras alvenarias.\n• Máx. (900 rpm)\nPara concreto e outros materiais duros.",
      adjustment: { lower: "Mín.", mid: "Médio", higher: "Máx." },
      kickback: {
        title: "Zozadedi Roduver",
        content: "Ajuste a sensibilidade do Zozadedi Roduver.",
        earlier: "Mais cedo",
        regular: "Normal",
        description:
          "O Zozadedi Roduver desliga a ferramenta quando ela trava. Escolha “Mais cedo” para que ele reaja antes no modo “Favorite” da ferramenta.",
      },
      highAltitudeMode: {
        title: "Modo de grande altitude",
        description:
          "O modo de grande altitude adapta a ferramenta para trabalhar de 2.000 a 3.000 metros acima do nível do mar. Enquanto ele está ligado, o nível de velocidade e a partida suave seguem os ajustes de fábrica.",
      },
      speedLevel: {
        title: "Nível de velocidade",
        content: "Ajuste a velocidade máxima no modo “Favorite” da ferramenta.",
        adjustment: { lower: "Baixo", mid: "Médio", higher: "Alto" },
      },
      softStart: {
        title: "Partida suave",
        content:
          "Ajuste quanto tempo a ferramenta leva para chegar à velocidade máxima no modo “Favorite”.",
        adjustment: { short: "Curta", mid: "Média", long: "Longa" },
      },
      epc: {
        title: "Furação com impacto (EPC)",
        speedLevel: {
          title: "Nível de velocidade EPC",
          content: "Ajuste a velocidade máxima para furar com impacto.",
          forwardMode: "Rotação à direita",
          reverseMode: "Rotação à esquerda",
        },
        softStart: {
          title: "Partida suave EPC",
          content: "Ajuste quanto tempo a ferramenta leva para chegar à velocidade máxima.",
        },
        description:
          "Estes ajustes valem quando “Favorite” está selecionado na interface do usuário da ferramenta.",
        applySetting: "Aplicar ajustes",
      },
      asc: {
        title: "Cinzelamento (ASC)",
        speedLevel: {
          title: "Nível de velocidade ASC",
          content: "Ajuste a velocidade máxima para cinzelar.",
        },
        softStart: {
          title: "Partida suave ASC",
          content: "Comece devagar, para que o cinzel fique onde você o colocou.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Lembrete de verificação das mandíbulas",
      description:
        "A ferramenta conta os rebites e lembra você de verificar as mandíbulas de fixação quando o número definido é atingido. Ela também lembra você de limpá-las depois de 1/3 e 2/3 dos ciclos de rebite.",
      rivets: "Rebites",
      reminderFunction: "Lembrete",
      setting: "Lembrar depois de",
      remaining: "Rebites restantes",
      prompt: "Depois de verificar as mandíbulas, redefina o lembrete.",
      reset: {
        button: "Redefinir",
        title: "Redefinir lembrete de verificação das mandíbulas",
        content:
          "Você verificou as mandíbulas de fixação? Os ciclos de rebite serão contados de novo a partir de zero.",
      },
      resetMessage: "O lembrete de verificação das mandíbulas foi redefinido!",
    },
    maintenanceReminder: {
      title: "Lembrete de manutenção",
      reminderFunction: "Lembrete",
      remainingTimes: "Tempo restante até a próxima manutenção",
      prompt:
        "Envie a sua ferramenta a uma assistência técnica autorizada da Tavik para manutenção.",
      reset: {
        button: "Redefinir",
        title: "Redefinir lembrete de manutenção",
        content: "A manutenção da sua ferramenta foi feita? O tempo até a próxima vai recomeçar.",
      },
      tooEarly:
        "O lembrete pode ser ativado e redefinido depois que o motor tiver funcionado por %{hours} horas.",
      staysOn:
        "O lembrete pode ser desativado depois que o motor tiver funcionado por %{hours} horas.",
      firstReset:
        "O lembrete pode ser redefinido quando a primeira manutenção estiver prestes a vencer.",
      description:
        "A ferramenta mede quanto tempo o motor funcionou e lembra você quando a manutenção vence. Depois da manutenção, redefina o lembrete.",
    },
    electronicAngleDetection: {
      title: "Detecção eletrônica de ângulo (EAD)",
      durationUnit: "°",
      detail: {
        title: "Detecção eletrônica de ângulo",
        label: "Ângulo de furação / parafusamento",
        range: "Variando %{range}°",
      },
      description:
        "A detecção eletrônica de ângulo (EAD) ajuda você a furar e parafusar no ângulo definido. A interface do usuário da ferramenta mostra quando você a segura nesse ângulo.",
    },
    restReminder: {
      title: "Lembrete de descanso",
      description:
        "A ferramenta lembra você de deixá-la descansar por 10 minutos depois de funcionar pelo tempo definido. Você pode redefinir o lembrete na ferramenta ou no aplicativo.",
      unit: "minutos",
      cellUnit: "mins / 10 minutos",
      selectUnit: "minutos (operação) - 10 minutos (descanso)",
      reminderFunction: "Lembrete",
      setting: "Lembrar depois de",
      prompt: "Redefina o lembrete depois que a ferramenta descansar",
    },
    rpmAdjustment: {
      title: "Ajuste de RPM",
      speedLevelsCount: "Número de níveis de velocidade",
      speedLevelsRPM: "Editar RPM",
      prompt: "Nível de velocidade (min. %{rpmMinValue} - max. %{rpmMaxValue})",
      description:
        "A velocidade nominal é de 11000 RPM conforme a norma EN / IEC 60745-2-3. A velocidade sem carga é de cerca de 9800 rpm, medida com uma bateria 18V 8.0Ah Pro a 20-25℃. Ela depende da bateria, da carga e da temperatura. Também com baterias futuras, a velocidade ficará abaixo das 11.000 RPM nominais.",
      countAdjustmentConfirmation: {
        title: "Os ajustes de RPM serão perdidos",
        content:
          "Se você mudar o número de níveis de velocidade, as velocidades personalizadas serão substituídas pelos ajustes de fábrica. Deseja continuar?",
      },
      rpmAdjustmentConfirmation: {
        title: "Confirme na ferramenta",
        content:
          "Pressione um botão da interface do usuário da ferramenta nos próximos 10 segundos para confirmar a mudança dos ajustes.",
      },
    },
    dustExtraction: {
      title: "Aspiração de pó",
      description:
        "Estes ajustes são para o acessório de aspiração de pó DXA 18V-24 Pro. Com a partida antecipada, ele começa antes da ferramenta. Com a parada retardada, ele continua pelo tempo definido, para recolher o pó restante.",
      preRun: "Partida antecipada",
      afterRuntime: "Parada retardada",
      durationUnit: "Seg.",
    },
    dailyELVReminder: {
      title: "Lembrete diário de VLE",
      tips: {
        title: "Sobre o que é o Daily ELV?",
        content:
          "Trabalhar por muito tempo com ferramentas que vibram pode causar a síndrome da vibração mão-braço (SVMB), que prejudica os nervos, os vasos sanguíneos e as articulações das mãos e dos braços.\n\nO valor limite de exposição (VLE) é a vibração que uma pessoa não deve ultrapassar em nenhum dia. Ele vale para todas as ferramentas que você usa no dia.",
      },
      remainingTimes: "Tempo restante do VLE diário",
      prompt:
        "Comece um novo ciclo de VLE todos os dias, e sempre que outra pessoa assumir a ferramenta.",
      dailyCheck: {
        button: "Check-in Diário",
        title: "Começar o ciclo de VLE de hoje",
        content:
          "O tempo de VLE será contado de novo a partir de zero. Faça o check-in só uma vez por dia.",
      },
      restart: {
        button: "Reiniciar ciclo de VLE",
        title: "Reiniciar ciclo de VLE",
        content:
          "O limite diário de VLE foi atingido. Reinicie o ciclo somente se outra pessoa assumir a ferramenta.",
      },
      description:
        "A ferramenta mede por quanto tempo a vibração age sobre você e avisa quando o valor limite de exposição diário (VLE) é atingido.",
    },
    additionalInfoIndicator: {
      title: "Indicador de informações adicionais",
      content:
        "Quando este indicador da ferramenta estiver aceso, conecte a ferramenta para ver mais informações no aplicativo.",
    },
    factoryReset: {
      title: "Redefinir para o padrão de fábrica",
      description:
        "Você também pode redefinir a ferramenta sem o aplicativo: mantenha pressionado por 5 segundos o botão da interface do usuário.",
      prompt: "Redefinir todos os ajustes personalizados da ferramenta",
      button: "Redefinir",
      modalContent:
        "Todos os ajustes personalizados da ferramenta serão perdidos. Tem certeza de que deseja voltar ao padrão de fábrica?",
      resetMessage: "Os ajustes personalizados da ferramenta voltaram ao padrão de fábrica.",
    },
    torqueLevelAdjustment: {
      title: "Trava do ajuste de torque",
      torqueAdjustmentLock: "Trava do ajuste de torque",
      description:
        "Enquanto a trava está ligada, o nível de torque não pode ser mudado na própria ferramenta.\nEscolha o nível que a ferramenta deve manter e aplique os ajustes.",
      lock: "Travar",
      soft: "Macio",
      hard: "Duro",
      torqueLevel: "Nível de Torque",
      jointType: "Tipo de junta",
      jointTypeDescription: "Uma junta dura aperta logo, uma macia cede primeiro.",
      range: "Variando do Nível 1 – H.",
    },
    powerGuard: {
      title: "Power Guard",
      description:
        "O Power Guard para a ferramenta quando a bateria não tem mais potência para atingir o torque definido.",
    },
    buzzerSound: {
      title: "Buzzer",
      description: "Com o buzzer ligado, você ouve os sinais da ferramenta além de vê-los.",
    },
    kickbackControl: {
      title: "ZozaDedi Roduver",
      description:
        "O ZozaDedi Roduver desliga a ferramenta quando ela trava, para proteger você de lesões.",
    },
    favoriteTorqueLevels: {
      title: "Níveis de torque favoritos",
      torqueLevel: "Nível de torque %{level}",
      description:
        "Ative os níveis de torque que você usa. Quando você muda de nível na ferramenta, ela pula todos os outros.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Cancelar",
    agree: "Concordo",
    disagree: "Discordo",
    donotAllow: "Não permitir",
    doNotShowAgain: "Não mostrar novamente",
    save: "Salvar",
    disconnect: "Ferramenta desconectada",
    caution: "Cuidado",
    photoSelection: {
      takePhoto: "Tirar foto",
      fromAlbum: "Escolher do álbum",
      useDefault: "Usar a imagem padrão da ferramenta",
    },
    bleWakeup: {
      title: "Identificar a ferramenta",
      content:
        "Ferramenta a bateria: ative a ferramenta colocando a bateria, puxando rapidamente o gatilho ou pressionando um botão da interface do usuário.\n\nFerramenta com fio: ative a ferramenta ligando-a na tomada e acionando o interruptor.",
    },
    repairedTool: { title: "Selecione a sua ferramenta:" },
    bleAdapter: {
      title: "Ative a função Bluetooth® do seu telefone",
      subTitle: "Para conectar as suas ferramentas elétricas por Bluetooth®.",
    },
    connection: {
      error: "Não foi possível conectar, tente mais tarde.",
      disconnected: "A ferramenta foi desconectada, outros usuários podem conectá-la agora.",
      exceedMaximumConnections:
        "Desculpe! Apenas 5 ferramentas (máximo) podem ser conectadas ao mesmo tempo.",
      connectedByOthersMessage:
        "Outra pessoa já conectou esta ferramenta, por isso não é possível conectá-la. Tente mais tarde.",
    },
    autoDisconnect: {
      content:
        "O telefone perdeu a conexão com a ferramenta. Ligue-a por um instante. Confira se você está dentro do alcance do Bluetooth® e se a bateria está colocada ou o cabo está na tomada.",
    },
    loading: {
      default: "Carregando",
      connecting: "Conectando",
      reading: "Lendo dados",
      writing: "Gravando dados",
      resetting: "Redefinindo",
    },
    disconnectMessage: "Ferramenta desconectada!",
    removeToolConfirmation: {
      title: "Remover ferramenta",
      subTitle: "Tem certeza de que deseja remover esta ferramenta do aplicativo?",
      removeButton: "Remover",
      removedMessage: "Ferramenta removida.",
    },
    permissionManager: {
      title: "Gerenciador de permissões",
      rationale:
        "%{appName} deseja usar o Bluetooth® para se conectar às suas ferramentas elétricas. Para usar o Bluetooth® de baixa energia, o sistema Android exige acesso à localização deste dispositivo. Confirme para usar este aplicativo.",
      denied:
        "%{appName} deseja usar o Bluetooth® para se conectar às suas ferramentas elétricas. Para usar o Bluetooth® de baixa energia, o sistema Android exige acesso à localização deste dispositivo. Confirme para usar este aplicativo.",
      rationale_ble:
        "O aplicativo %{appName} deseja usar o Bluetooth para se conectar às suas ferramentas elétricas. Confirme para usar este aplicativo.",
      denied_ble:
        "O aplicativo %{appName} deseja usar o Bluetooth para se conectar às suas ferramentas elétricas. Confirme para usar este aplicativo.",
      location:
        "Para oferecer um serviço melhor, pedimos permissão para acessar a localização da sua ferramenta. Assim podemos adaptar os nossos serviços ao lugar onde você está. Confirme para usar este aplicativo.",
    },
    locationPermission: {
      title: "Serviço de localização",
      content:
        "O seu telefone pode precisar do serviço de localização para encontrar as ferramentas conectadas da Tavik. Se você tem certeza de que há ferramentas por perto e não as vê na lista, ative o serviço: é uma exigência do sistema operacional Android.",
    },
    locationService: {
      title: "Serviço de localização desativado",
      content:
        "Ative o serviço de localização, para podermos adaptar os nossos serviços ao lugar onde você está.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizar aplicativo",
      confirmationFor1stTime: "A ferramenta foi adicionada com sucesso. ",
      confirmation:
        "Para ajustar a ferramenta, é preciso autorizar o aplicativo. Deseja fazer isso agora?",
      content1: "Pressione qualquer botão da interface do usuário da ferramenta nos próximos",
      content2: "segundos para autorizar o acesso.",
      success: "Aplicativo autorizado!",
      timeout: "Tempo de autorização esgotado",
      timeoutMessage:
        "A autorização não foi confirmada na interface do usuário, por isso a ferramenta não autorizou o aplicativo. Tente novamente.",
    },
    coinCellLow: {
      title: "Pilha tipo moeda fraca",
      content:
        "A pilha tipo moeda do módulo Bluetooth® integrado da ferramenta está acabando. Troque-a para continuar se conectando a este aplicativo. Se precisar de ajuda, procure a assistência técnica Tavik mais próxima.",
      checkBoxText: "Lembrar daqui a um mês",
    },
    cutoffDistribution: {
      title: "Sobre a distribuição das proteções",
      content:
        "Visão geral dos desligamentos automáticos que protegeram a sua ferramenta de danos e falhas por uso excessivo ou extremo. Ela ajuda você a melhorar a sua técnica e a conhecer melhor a ferramenta.",
    },
    loadDistribution: {
      title: "Sobre a distribuição de carga",
      content:
        "Visão geral da carga da ferramenta. Ela mostra se a ferramenta é usada de forma ideal ou em excesso, para você saber se a ferramenta e a técnica são as certas.",
    },
    workingDirection: {
      title: "Sobre a direção de trabalho",
      content:
        "Visão geral das direções de trabalho da ferramenta. Ela mostra se há muito trabalho acima da cabeça e se a ferramenta precisa de descanso ou de graxa.",
    },
    usageDistribution: {
      title: "Sobre os modos de operação",
      content:
        "Visão geral dos modos de operação da ferramenta, que ajuda a distinguir as formas de trabalho.",
    },
    transferError: {
      title: "Não é possível transferir",
      content: "Transfira os seus ajustes novamente.",
    },
    hiddenInformation: {
      title: "Informações da ferramenta",
      uuid: "UUID:",
      hardware: "Versão do hardware:",
      software: "Versão do software:",
      bootLoader: "Versão do carregador de inicialização:",
      extendedMcuSoftware: "Software Mcu estendido:",
      module: "Versão do módulo do app:",
      sdk: "Versão do SDK:",
      mobile: "ID do celular:",
    },
    jawsRemind: {
      title: "Hora de verificar as mandíbulas!",
      content:
        "O lembrete de verificação das mandíbulas que você definiu venceu! Verifique as mandíbulas e troque-as se estiverem gastas. Para o máximo desempenho, use somente mandíbulas originais da Tavik.",
      jawsReplaced: "Mandíbulas trocadas",
      remindMeLater: "Lembrar mais tarde",
    },
    restReminder: {
      title: "Lembrete de descanso da ferramenta vencido!",
      content:
        "Deixe a ferramenta descansar pelo tempo recomendado pelo fabricante ou redefina o lembrete no aplicativo com o botão “Redefinir” no painel Lembrete de descanso.",
    },
    maintenanceAlmostDue: {
      title: "Manutenção quase vencida!",
      content: "Envie a sua ferramenta para manutenção.",
    },
    maintenanceRequired: {
      title: "Manutenção requerida!",
      content: "Envie a sua ferramenta para manutenção.",
    },
    accessDeniedMessage: "Entre em contato com o administrador para ter acesso.",
    dailyELVReminder: {
      title: "Limite diário de VLE atingido!",
      content:
        "Você atingiu o tempo máximo de uso permitido hoje para esta ferramenta. Pare de usá-la ou peça a outra pessoa que continue o trabalho pelo resto do dia.",
    },
    highAltitudeMode: {
      title: "Ativar o modo de grande altitude",
      content:
        "Ao ativar o modo de grande altitude, os seus ajustes de nível de velocidade e partida suave são substituídos pelos valores de fábrica deste modo.",
    },
    loginRequired: {
      title: "Entre primeiro",
      content: "Entre na sua conta para acessar esta função.",
    },
    nfc: {
      readyToTap: {
        title: "Pronto para digitalizar",
        content: "Mova seu telefone para perto da etiqueta NFC da ferramenta.",
        iOS: "Pronto para digitalizar\nMova seu telefone para perto da etiqueta NFC da ferramenta.",
      },
      startToTap: {
        title: "Processando…",
        content: "Por favor, segure e não afaste o telefone da ferramenta.",
        iOS: "Processando…\nPor favor, segure e não afaste o telefone da ferramenta.",
      },
      requestFailed: {
        title: "Falha de leitura/gravação NFC!",
        content:
          "A operação NFC falhou! Tente novamente.\nConfira se a função NFC do seu telefone está ativada.\nSe o erro continuar, procure a assistência técnica Tavik mais próxima.",
      },
      standby: {
        title: "Ativação do modo de espera",
        content:
          "Coloque a ferramenta em modo de espera pressionando e soltando rapidamente o gatilho principal.",
      },
      status: {
        notSupport: {
          title: "Sem função NFC!",
          content: "Este telefone não tem função NFC. Use outro telefone com NFC para continuar.",
        },
        notEnabled: {
          title: "Ative a função NFC!",
          content: "Ative a função NFC do seu telefone para continuar.",
        },
        areaPrompt: {
          title: "Área NFC do seu telefone",
          content:
            "As ilustrações acima mostram possíveis áreas de detecção NFC do seu telefone. Para saber a área exata, consulte os dados técnicos do telefone.",
        },
      },
    },
    tighteningModeDistribution: {
      title: "Distribuição dos níveis de torque",
      content:
        "Visão geral de todos os apertos concluídos, organizados pelos dez níveis atingidos. Ela permite conferir se os trabalhos são feitos como previsto.",
    },
    tighteningStatusDistribution: {
      title: "Distribuição da avaliação do aperto",
      content:
        "Visão geral de todos os apertos concluídos, organizados pelo resultado. Ela permite conferir se os trabalhos são feitos como previsto.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Ajuste salvo!",
    bleAdapter: "Ative a função Bluetooth® para detectar as suas ferramentas.",
    contactToolAdmin: "Fale com o administrador da ferramenta para usar esta função.",
    locationAvailability:
      "Ative o serviço de localização, para podermos adaptar os nossos serviços ao lugar onde você está.",
    restReminder: {
      resetPrompt: "Redefina o lembrete de descanso",
      resetSuccess: "O lembrete de descanso foi redefinido!",
    },
    maintenanceReminder: {
      resetPrompt: "Redefina o lembrete de manutenção",
      resetSuccess: "O lembrete foi redefinido!",
      networkTimeout: "Confira a sua conexão com a internet ou tente mais tarde",
    },
    maintenanceHistory: "Entre para ver o histórico de manutenção.",
    dailyELVReminder: { resetSuccess: "O lembrete diário de VLE foi redefinido!" },
    nfc: {
      readSuccess: "Dados transferidos!",
      error: {
        default: "Não foi possível transferir os dados!",
        differentTool:
          "Desculpe, você escaneou outra ferramenta! Tente novamente com a ferramenta certa.",
        toolPoweredOff:
          "A ferramenta não está em modo de espera. Confira se há uma bateria que funciona, pressione e solte rapidamente o gatilho principal e escaneie de novo.",
        unsupportedTool:
          "Esta ferramenta ainda não é compatível. Atualize o aplicativo e tente novamente.",
        unsupportedHardware: "A etiqueta escaneada não é compatível.",
      },
      refreshPrompt: "Atualize para ver as últimas informações.",
    },
    pictureFailed: "Não foi possível adicionar a foto!",
    journal: {
      loadFailed: "Não foi possível carregar o diário!",
      loadInsufficientData: "Não foi possível carregar o diário, dados insuficientes!",
      exportFailed: "Não foi possível exportar o relatório!",
      exportInsufficientData:
        "Dados insuficientes para gerar um relatório, escolha um período maior.",
    },
  },
  help: {
    title: "Central de ajuda",
    subject: "Instruções das funções",
    offlineText: "Você está sem conexão\nConecte-se para assistir a este vídeo",
    sectionTitles: {
      connectedToolsScreen: "Tela de ferramentas conectadas",
      batteryStatus: "Status da bateria",
      toolBLEConnectivityStatus: "Status Bluetooth® da ferramenta",
      toolOrSmartDeviceConnected: "Ferramenta ou dispositivo inteligente conectado",
      addConnectedToolOrSmartDevice: "Adicionar ferramenta ou dispositivo inteligente",
      appAuthorization: "Autorização do aplicativo",
      compatibleTools: "Ferramentas compatíveis",
      alertsAndNotifications: "Alertas e notificações",
      coinCellBatteryLow: "Pilha tipo moeda fraca",
    },
    contents: {
      connectedToolsScreen:
        "Esta tela lista as suas ferramentas: quais estão conectadas, quais estão por perto e quais não estão disponíveis. Toque em uma ferramenta para ver os dados e mudar os ajustes dela.",
      batteryStatus:
        "O símbolo da bateria mostra quanta carga resta na ferramenta. Ele fica amarelo quando a bateria está fraca e vermelho quando está vazia. Ferramentas com fio têm um plugue no lugar dele.",
      toolBLEConnectivityStatus: {
        head: "O símbolo ao lado de uma ferramenta mostra se o seu telefone consegue alcançá-la:",
        connected: "A ferramenta está conectada ao seu telefone.",
        connect: {
          content:
            "A ferramenta está pronta para ser conectada. Você também vê este símbolo nestes casos:",
          sleep:
            "• A ferramenta está em modo de repouso, pois não foi usada por mais de 5 minutos.",
          withoutBattery: "• A bateria foi retirada da ferramenta.",
        },
        connectedByOther: "A ferramenta está conectada a outro telefone.",
        notAvailable:
          "A ferramenta não está disponível, pois está fora do alcance ou não emite sinal.",
      },
      toolOrSmartDeviceConnected:
        "Este símbolo marca uma ferramenta ou um dispositivo inteligente conectado ao seu telefone.",
      addConnectedToolOrSmartDevice:
        "Buscar ferramentas mostra as ferramentas e os dispositivos inteligentes por perto. Ligue o Bluetooth®, ligue a ferramenta e toque nela na lista para adicioná-la.",
      appAuthorization:
        "• Uma ferramenta só deixa o aplicativo mudar os ajustes dela depois que você o autoriza.\n\n• Para isso, pressione qualquer botão da interface do usuário da ferramenta em até 10 segundos quando o aplicativo pedir.",
      alertsAndNotifications:
        "A ferramenta avisa quando algo precisa da sua atenção, por exemplo uma bateria vazia ou uma manutenção vencida. Toque em um alerta para ler o que fazer.",
      coinCellBatteryLow:
        "A pilha tipo moeda do módulo Bluetooth® integrado da ferramenta está acabando. Troque-a para manter a ferramenta conectada a este aplicativo. Se precisar de ajuda, procure a assistência técnica Tavik mais próxima.",
      compatibleTools: {
        upComing: "(Em breve)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Martelete a bateria" },
        quorlen: { name: "RVT 18V Pro", description: "Rebitadeira a bateria" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "Furadeira de impacto a bateria" },
        halvek4_DRV: {
          name: "DRV 18V-150 C Pro",
          description: "Parafusadeira/furadeira a bateria",
        },
        selvane: { name: "DMH 11-16 Pro", description: "Martelo demolidor" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Martelete a bateria" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "Furadeira de impacto a bateria" },
        numbra4_DRV_C: {
          name: "DRV 18V-90 C Pro",
          description: "Parafusadeira/furadeira a bateria",
        },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Parafusadeira/furadeira a bateria",
        },
        gravlo_ANX_SC: {
          name: "ANX 18V-15 SC Pro",
          description: "Esmerilhadeira angular a bateria",
        },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Esmerilhadeira angular a bateria" },
        gravlo_ANX_PC: {
          name: "ANX 18V-180 PC Pro",
          description: "Esmerilhadeira angular a bateria",
        },
        gravlo_ANX_PSC: {
          name: "ANX 18V-15 PSC Pro",
          description: "Esmerilhadeira angular a bateria",
        },
        gravlo_ANQ_SC: {
          name: "ANQ 18V-15 SC Pro",
          description: "Esmerilhadeira angular a bateria",
        },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Esmerilhadeira angular a bateria" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Esmerilhadeira angular a bateria" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Esmerilhadeira angular a bateria" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Martelete a bateria" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Martelete a bateria" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Martelete a bateria" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Martelete a bateria" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "Martelete a bateria" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Martelete a bateria" },
        talura: { name: "RTH 6-42 C Pro", description: "Martelete" },
        wistel_QTC_18V30_P: {
          name: "QTC 18V-30 P Pro",
          description: "Parafusadeira a bateria (mandril de aperto rápido)",
        },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "Parafusadeira a bateria (mandril hexagonal)",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "Chave de impacto a bateria" },
        ombrel_QTB: {
          name: "QTB 18V-125 T Pro",
          description: "Parafusadeira de impacto a bateria",
        },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "Chave de impacto a bateria" },
        lurit: { name: "QTA 18V-650 T Pro", description: "Chave de impacto a bateria" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "Parafusadeira de impacto a bateria" },
      },
    },
  },
  spoken: {
    back: "Voltar",
    close: "Fechar",
    logIn: "Entrar",
    refresh: "Atualizar",
    options: "Opções",
    changePicture: "Alterar foto",
    changeName: "Alterar nome",
    previousMonth: "Mês anterior",
    nextMonth: "Próximo mês",
    connected: "Conectada",
    connectedByOther: "Conectada a outro telefone",
    inRange: "Ao alcance",
    notAvailable: "Indisponível",
    corded: "Com fio",
    newAlerts: "Novos alertas",
  },
  alerts: {
    socWarning: {
      title: "Bateria quase vazia!",
      content: "A bateria da ferramenta tem menos de 20% da capacidade.",
    },
    tempWarning: {
      title: "Aviso de bateria!",
      content:
        "A temperatura da bateria está no limite crítico! Para continuar trabalhando, troque a bateria ou carregue-a por um instante. Isso ajuda a esfriá-la. Quando o visor da ferramenta ficar verde, você pode continuar. Caso contrário, a ferramenta pode desligar.",
    },
    powerPCBATempWarning: {
      title: "Aviso eletrônico!",
      content:
        "A temperatura da eletrônica está no limite crítico! A potência será reduzida para evitar danos. Para continuar trabalhando, deixe a ferramenta funcionar sem carga por um instante, até o visor ficar verde. Isso indica que o desempenho voltou ao máximo. Caso contrário, a ferramenta pode desligar.",
    },
    socError: { title: "Bateria vazia!", content: "Carregue a bateria ou troque-a por uma nova." },
    tempError: {
      title: "Bateria superaquecida!",
      content:
        "A ferramenta desligou para proteger a bateria. Troque a bateria ou carregue-a por um instante para continuar com potência máxima.",
    },
    powerPCBATempError: {
      title: "Eletrônicos superaquecidos!",
      content:
        "A ferramenta desligou para proteger a eletrônica interna. Quando você a ligar de novo, um anel verde em volta do visor indica que é seguro voltar ao trabalho.",
      contentNfc:
        "A ferramenta desligou para proteger a eletrônica interna. Deixe-a de lado para esfriar.",
    },
    spindleCleaningDueWarning: {
      title: "Limpeza das mandíbulas de fixação vencida!",
      content:
        "É recomendada a limpeza das mandíbulas de fixação! Redefina o lembrete depois da limpeza.",
    },
    spindleReplacementDueWarning: {
      title: "Verificação das mandíbulas de fixação vencida!",
      content:
        "As mandíbulas de fixação devem estar com desgaste crítico! Recomendamos trocá-las por um jogo novo. Redefina o lembrete depois da troca. Para o máximo desempenho, use somente mandíbulas de fixação originais da Tavik.",
    },
    spindleStateDueWarning: {
      title: "Mandíbulas de fixação não estão na posição inicial/de trabalho!",
      content:
        "As mandíbulas de fixação não estão na posição inicial/de trabalho por um motivo imprevisto. Pressione o botão de liberação até que elas voltem a essa posição. Se o problema continuar, envie a ferramenta à assistência técnica Tavik mais próxima.",
    },
    spindleStateError: {
      title: "Mandíbulas de fixação emperradas!",
      content:
        "As mandíbulas de fixação emperraram por um motivo imprevisto! Retire a luva das mandíbulas e remova o mandril preso. Depois de montar a luva de novo, pressione o botão de liberação até que as mandíbulas voltem à posição inicial/de trabalho. Se o problema continuar, envie a ferramenta à assistência técnica Tavik mais próxima.",
    },
    kickbackError: {
      title: "Controle de retrocesso ativado!",
      content:
        "A ferramenta acaba de proteger você de uma possível lesão. O sensor detectou um travamento e a desligou.",
    },
    motorTempWarning: {
      title: "Aviso de motor!",
      content:
        "A temperatura do motor está no limite crítico! A potência será reduzida para evitar danos. Para continuar trabalhando, deixe a ferramenta funcionar sem carga por um instante, até o visor ficar verde. Isso indica que o desempenho voltou ao máximo. Caso contrário, a ferramenta pode desligar.",
    },
    motorTempError: {
      title: "Motor superaquecido!",
      content:
        "A ferramenta desligou para proteger o motor. Deixe-a de lado para esfriar. Quando você a ligar de novo, um anel verde em volta do visor indica que é seguro voltar ao trabalho.",
    },
    restartProtectionError: {
      title: "Proteção contra reinicialização ativada!",
      content:
        "A ferramenta acaba de proteger você de uma possível lesão. Desligue-a antes de recolocar a bateria ou de ligar o cabo na tomada.",
    },
    dropControlDetectionError: {
      title: "Controle de queda ativado!",
      content:
        "Your tool just protected you from potential injury. Tool sensor detected a fall and shut Off tool.",
    },
    runtimePreWarning: {
      title: "Manutenção quase vencida!",
      content: "Envie a sua ferramenta para manutenção.",
    },
    runtimeWarning: {
      title: "Manutenção requerida!",
      content: "Envie a sua ferramenta para manutenção.",
    },
    cycleDurationError: {
      title: "Lembrete de descanso da ferramenta vencido!",
      content:
        'Deixe a ferramenta descansar pelo tempo recomendado pelo fabricante ou redefina o lembrete com o botão "Redefinir" no painel Lembrete de descanso.',
    },
    electronicsAlertsError: {
      title: "Alertas eletrônicos!",
      content:
        "Procure a assistência técnica Tavik se o erro continuar depois de desligar e ligar a ferramenta.",
    },
    elvDurationError: {
      title: "Lembrete diário de VLE!",
      content:
        "Você atingiu o limite diário de uso desta ferramenta. Não a use mais hoje ou peça a outra pessoa que assuma o trabalho.",
    },
    filterCleanWarning: {
      title: "Lembrete de limpeza do filtro!",
      content: "Limpe o filtro de pó removível e monte-o de novo quando estiver limpo.",
    },
  },
};
