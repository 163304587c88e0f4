// The system may not know either.
export interface NetworkState {
  isConnected?: boolean;
  isInternetReachable?: boolean;
}
