// Missing while the system doesn't know.
export interface NetworkState {
  isConnected?: boolean;
  /** Android judges by addresses that parts of the world block: only a change says something. A browser never knows. */
  isInternetReachable?: boolean;
}
