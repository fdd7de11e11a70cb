/*
 * Draws the icon of a device type and passes the other props on to the drawing. A missing or
 * unlisted type gets the alarm icon, the same as `panel`.
 */
import type { ComponentProps } from 'react';
import {
  SvgIconDeviceAccessControlLight,
  SvgIconDeviceAlarmLight,
  SvgIconDeviceFireLight,
  SvgIconDeviceGatewayLight,
  SvgIconDeviceIotLight,
  SvgIconDeviceRecordLight,
  SvgIconDeviceVehicleTrackingLight,
  SvgIconKorvaneBridgeLight,
  SvgIconNetworkSwitchLight,
  SvgIconNVRLight,
} from '@/core/icons/icons';

/**
 * The keys must be in lower case, because the type is lowered before the lookup: `NVR` finds
 * `nvr`.
 */
const icons: Partial<Record<string, typeof SvgIconDeviceAlarmLight>> = {
  gateway: SvgIconDeviceGatewayLight,
  access: SvgIconDeviceAccessControlLight,
  panel: SvgIconDeviceAlarmLight,
  fire: SvgIconDeviceFireLight,
  record: SvgIconDeviceRecordLight,
  iot: SvgIconDeviceIotLight,
  vehicle: SvgIconDeviceVehicleTrackingLight,
  korvane_bridge: SvgIconKorvaneBridgeLight,
  nvr: SvgIconNVRLight,
  network_switch: SvgIconNetworkSwitchLight,
};

type Props = { type?: string } & ComponentProps<typeof SvgIconDeviceAlarmLight>;

export function DeviceTypeIcon({ type = '', ...drawing }: Props) {
  const Icon = icons[type.toLowerCase()] ?? SvgIconDeviceAlarmLight;
  return <Icon {...drawing} />;
}
