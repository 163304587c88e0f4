export {
  LiveDisplayNamesProvider,
  useLiveDisplayNames,
  useLiveDisplayUserIds,
  useLiveUserLabel,
} from '../names/display-names';
