import { PermissionsAndroid } from 'react-native';
import { AudioEncoderAndroidType, createSound, OutputFormatAndroidType } from 'react-native-nitro-sound';

export interface RecorderReport {
  /** Decibels, 0 for the loudest; missing when the device tells none. */
  metering?: number;
  /** Milliseconds since the recording began. */
  position: number;
}

export interface AudioRecorder {
  /** Records into the file and reports about six times a second. */
  start(path: string, onReport: (report: RecorderReport) => void): Promise<void>;
  /** Resolves to the address of the written file. */
  stop(): Promise<string>;
}

/** Why the client wants the microphone, for systems that show it with their own question. */
export interface MicrophoneRationale {
  title: string;
  message: string;
  confirm: string;
  cancel: string;
}

const REPORT_SECONDS = 0.16;
const SETTINGS = {
  AudioEncoderAndroid: AudioEncoderAndroidType.AAC,
  OutputFormatAndroid: OutputFormatAndroidType.MPEG_4,
  AudioChannels: 1,
  AudioSamplingRate: 44_100,
  AudioEncodingBitRate: 64_000,
};

export async function requestMicrophone(rationale: MicrophoneRationale): Promise<boolean> {
  const { title, message, confirm, cancel } = rationale;
  const answer = await PermissionsAndroid.request('android.permission.RECORD_AUDIO', {
    title,
    message,
    buttonPositive: confirm,
    buttonNegative: cancel,
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export function createAudioRecorder(): AudioRecorder {
  const recorder = createSound();
  return {
    async start(path, onReport) {
      recorder.setSubscriptionDuration(REPORT_SECONDS);
      recorder.addRecordBackListener(({ currentMetering, currentPosition }) =>
        onReport({ metering: currentMetering, position: currentPosition }),
      );
      await recorder.startRecorder(path, SETTINGS, true);
    },
    async stop() {
      recorder.removeRecordBackListener();
      return recorder.stopRecorder();
    },
  };
}
