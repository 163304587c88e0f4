/** As the native side counts it, also for the people on the seats. */
export enum DeviceStatusCode {
  OFF = 0,
  ON = 1,
}

/** As the store holds it. */
export enum DeviceStatus {
  OFF = 'OFF',
  ON = 'ON',
}

export enum DeviceErrorCode {
  NO_ERROR = 0,
  NO_DEVICE_DETECTED = 1,
  NO_SYSTEM_PERMISSION = 2,
  NOT_SUPPORT_CAPTURE = 3,
  OCCUPIED_ERROR = 4,
  UNKNOWN_ERROR = 5,
}

export enum DeviceErrorEnum {
  NO_ERROR = 'NO_ERROR',
  NO_DEVICE_DETECTED = 'NO_DEVICE_DETECTED',
  NO_SYSTEM_PERMISSION = 'NO_SYSTEM_PERMISSION',
  NOT_SUPPORT_CAPTURE = 'NOT_SUPPORT_CAPTURE',
  OCCUPIED_ERROR = 'OCCUPIED_ERROR',
  UNKNOWN_ERROR = 'UNKNOWN_ERROR',
}

export enum AudioOutput {
  SPEAKERPHONE = 'SPEAKERPHONE',
  EARPIECE = 'EARPIECE',
}

export enum MirrorType {
  AUTO = 0,
  ENABLE = 1,
  DISABLE = 2,
}
