import { icon } from '@/core/icons/icon';
import { connecting } from './connecting';
import { cablingDrawings, connectionDrawing, powerDrawing } from './drawings/scenes';
import { bridge, camera, type Subject } from './drawings/subjects';

function picturesOf(subject: Subject) {
  const [SvgPhase1, SvgPhase2, SvgPhase3] = cablingDrawings(subject).map(icon);
  return {
    SvgPhase1,
    SvgPhase2,
    SvgPhase3,
    ConnectingSvg: connecting(connectionDrawing(subject, 'waiting')),
    SuccessScenarioSvg: icon(connectionDrawing(subject, 'connected')),
    ErrorScenarioSvg: icon(connectionDrawing(subject, 'failed')),
  };
}
export type InstallationPictures = ReturnType<typeof picturesOf>;

export const cameraPictures = picturesOf(camera);
export const bridgePictures = picturesOf(bridge);
export const CameraPowerSvg = icon(powerDrawing(camera));
