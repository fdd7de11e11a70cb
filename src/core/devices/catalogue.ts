import { nvrChannelsAndDiscs } from './recorders';

/** Brands and their models, in the order in which they are offered. Devices are stored with exactly these names. */
export type Models = Record<string, readonly string[]>;

export const intrusionModels: Models = {
  AMX: ['C16'],
  BENTEL: ['PENTAXL 3104'],
  'C&K_SYSTEMS': ['SYS-2316', 'SYS-236', 'SYS-238'],
  CADEX: ['NX4', 'NX8'],
  CERBER: ['C 52', 'C 82'],
  CROW: ['R864M', 'RUNNER 8', 'RUNNER 16', 'RUNNER COMPACT 16'],
  DESI: ['Metaline WTGKS', 'Metaline WTKS', 'Metaline WKS'],
  OMNI: ['VISTA-SE', 'OMNI 400', 'OMNI 600', 'OMNI 624', 'OMNI 848'],
  ELETRONIX_LINE: ['Summer 3208 Gold'],
  GENERAL_ELECTRIC: ['NX-6-LXTR', 'NX-8-LXTR'],
  OPAX: ['RP 2546', 'RP208', 'RP2444', 'RP2545'],
  GUARD: ['CA52', 'CA60+', 'CA80'],
  ORIX: ['CA 60+'],
  PIMA: ['VISION', 'Force'],
  PROSEC: ['PRO-P8G', 'Pro-P8E', 'PRO-P8G-EA', 'PRO-P8272-E', 'PRO-P8W'],
  HUMMERX7: ['SY6218'],
  JABLOTRON: ['JA-63'],
  KAREL: ['APE137-8'],
  KEST: ['KS04W'],
  PYRONIX: ['MATRIX6', 'ATLAS 8', 'MATRIX424', 'MATRIX 816', 'MATRIX 832', 'MATRIX 832+', 'MATRIX 848'],
  NAPCO: ['RPX-6'],
  REKSOS: ['2444'],
  ROKONET: ['ORBIT 14'],
  SAVESA: ['CA-60'],
  SIEMENS: ['S-BOX'],
  SOS: ['S-40'],
  NEUTRON: ['NTA-GNA8540', 'NTA-GNA9464'],
  TEXECOM: ['PRIMIER'],
  VESTEL_ANGEL: ['1832 GPRS', 'VESTEL'],
  VITEC: ['AV 701', 'VAP 304', 'VAP 408', 'VAP416'],
  BOSCH: ['AMAX 2000', 'AMAX 2100', 'AMAX 3000', 'AMAX 4000', 'CC488P'],
  DSC: ['PC5XX', 'PC14XX', 'PC15XX', 'PC16XX', 'PC18XX'],
  PARADOX: ['SP4XXX', 'SP6XXX', 'SP7XXX', 'EVOXXX', 'MG5XXX'],
  TEKNIM: ['TSP-5524'],
};

/** Network switches by model, with the number of their ports. */
export const networkSwitchPorts: Record<string, number> = {
  'HN-SW2008PM-140': 8,
  'HN-SW2016PM-250': 16,
  'HN-SW2024PM-370': 24,
  'HN-SW2024EM': 24,
};

/**
 * The brands and models that can be installed, by device type. Intrusion panels and cameras aren't listed here: their
 * brands depend on the panel's communication module and on how the camera is connected.
 */
export const deviceCatalog = {
  SMART_PANEL: { OSTRA365: ['4G', '2G'], OSTRA365XL: ['4G-XL', '2G-XL'] },
  FIRE: { GLOBAL: ['Juno-Net', 'G-One', 'Gekko'] },
  NVR: Object.fromEntries(
    Object.entries(nvrChannelsAndDiscs).map(([brand, recorders]) => [brand, Object.keys(recorders)]),
  ),
  NETWORK_SWITCH: { HALDEN: Object.keys(networkSwitchPorts) },
  KORVANE_BRIDGE: { KORVANE: ['Bridge'] },
  MOBILE_TRACKING: { MERIDEX: ['Meridex'] },
} satisfies Record<string, Models>;
