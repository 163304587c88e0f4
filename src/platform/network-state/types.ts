// A flag is missing while the system doesn't know.
export interface NetworkState {
  isConnected?: boolean;
  isInternetReachable?: boolean;
}
