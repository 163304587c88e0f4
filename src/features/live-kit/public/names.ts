export {
  LiveDisplayNamesProvider,
  LiveUserLabel,
  useLiveDisplayNames,
  useLiveDisplayUserIds,
  useLiveUserLabel,
} from '../names/display-names';
