/*
 * Turns the three functions of a device family into a component that shows the gathered data as
 * rows and sends it. Rows and request come from the same `data`, but the request body is built
 * only when `send` is called. A stored `device` decides between changing that device and creating
 * a new one.
 */
import type { ComponentProps } from 'react';
import type { FieldRow } from '@/components/details/FieldRows';
import { _addDevice, _editDevice, type CreateDeviceBody, type EditDeviceBody } from '@/core/backend/devices';
import type { DeviceStepProps } from './deviceStep';
import { DeviceSummary } from './DeviceSummary';

type Summary = ComponentProps<typeof DeviceSummary>;

type Family<Data, Captions> = {
  summaryRows: (data: Data, captions: Captions) => FieldRow[];
  /**
   * Also gets the data that `DeviceSummary` itself requires; `updatePayload` is typed without it.
   */
  createPayload: (data: Data & Summary['data']) => CreateDeviceBody;
  updatePayload: (data: Data) => EditDeviceBody;
};

/** The summary of a family whose devices are created, or changed, by one request and nothing else. */
export const summaryOf = <Data, Captions>(family: Family<Data, Captions>) =>
  function Summary(
    step: DeviceStepProps<Data & Summary['data'], Summary['texts'] & { generalInformationsArray: Captions }>,
  ) {
    const { data, device, texts } = step;
    return (
      <DeviceSummary
        {...step}
        rows={family.summaryRows(data, texts.generalInformationsArray)}
        send={() =>
          device
            ? _editDevice({ payload: family.updatePayload(data), deviceId: device.id })
            : _addDevice(family.createPayload(data))
        }
      />
    );
  };
