export {
  LiveDisplayNamesProvider,
  useLiveDisplayNames,
  useLiveDisplayUserIds,
  useLiveUserLabel,
} from '../display-names';
