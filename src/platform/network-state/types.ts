// Missing while the system doesn't know.
export interface NetworkState {
  isConnected?: boolean;
}
