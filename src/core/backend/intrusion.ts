import { tessaron } from './client';
import { timeouts } from './exchange';
import { newest, query, under } from './query';
import type { Device } from './records';
import { call, confirmed, type QueryResult, type ServiceResult } from './results';

/** A new number for a panel, which the communicator doesn't keep: another panel may get it before it is stored. */
export const _getSubscriptionNo = (communicatorId: string) =>
  call<{ result?: { subscriber_no?: string | number } }>(
    () => tessaron.get(`/communicator/${communicatorId}/generate_subscriber?digit=4`),
    { accept: confirmed },
  );

const nobodyHasIt = 'GET_FILTERED_NOT_FOUND';

/** Whether a number is free at the communicator, which it tells by refusing to show who has it. */
export async function _checkSubNo(
  communicatorId: string,
  subscriberNo: string,
): Promise<ServiceResult<{ free: boolean }>> {
  const result = await call(
    () => tessaron.get(`/communicator/${communicatorId}/subscriber/${subscriberNo}`),
    { accept: (body) => confirmed(body) || body?.errorCode === nobodyHasIt },
  );
  if (result.status === 'failed') return result;
  return { status: 'succeed', data: { free: result.response?.errorCode === nobodyHasIt } };
}

/** A panel reaches only the gateways of its own premise. */
export const _getPremiseGateways = ({ customerId, premiseId }: { customerId: string; premiseId: string }) =>
  query<QueryResult<Device>>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    ...newest,
    where: { type: 'GATEWAY' },
  });

/** Lets the gateway talk to its panel. It may be told so again. */
export const _nexlaneAddDevice = ({
  korvaneGatewayId,
  panelEngineeringPasword,
}: {
  korvaneGatewayId: string;
  panelEngineeringPasword: number;
}) =>
  call(
    () =>
      tessaron.post(
        `/integration/nexlane/add_device/${korvaneGatewayId}`,
        {
          device_type: 'INTRUSION',
          brand: 'BOSCH',
          model: 'AMAX',
          installer_code: panelEngineeringPasword,
        },
        timeouts.gateway,
      ),
    { accept: confirmed },
  );
