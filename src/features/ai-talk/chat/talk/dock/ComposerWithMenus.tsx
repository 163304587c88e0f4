import type { ChatAnalysisMode, ChatFortuneMode } from '@orlavo/shared-types/chat';
import { useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { ChartModeMenu } from '@/ui/menus/ChartModeMenu';
import { getChatAnalysisModesForFortuneMode } from '../../analysis/analysis-modes';
import type { useAnalysisChoice } from '../../analysis/use-analysis-choice';
import { type TarotChoice, type TarotMenu, TarotMenus } from '../../tarot/TarotMenus';
import { nameTarotSelection } from '../../tarot/tarot-selection';
import { TalkComposer, type TalkComposerProps } from './TalkComposer';

type Choice = ReturnType<typeof useAnalysisChoice>;

interface ComposerWithMenusProps
  extends Omit<TalkComposerProps, 'mode' | 'modeLabel' | 'onMode' | 'profileLabel' | 'onSpread' | 'onTopic'> {
  fortuneMode: ChatFortuneMode | null;
  choice: Pick<Choice, 'mode' | 'modeLabel' | 'profileLabel'>;
  onSelectMode: (mode: ChatAnalysisMode) => void;
  tarot: TarotChoice;
}

/** The composer, with what opens over its chips. */
export function ComposerWithMenus({
  fortuneMode,
  choice,
  onSelectMode,
  tarot,
  ...composer
}: ComposerWithMenusProps) {
  const { t } = useTranslation('chat');
  const modeAnchor = useRef<ViewInstance>(null);
  const tarotAnchors = { spread: useRef<ViewInstance>(null), topic: useRef<ViewInstance>(null) };
  const [openMenu, setOpenMenu] = useState<TarotMenu | 'mode' | null>(null);
  const closeMenu = () => setOpenMenu(null);
  const toggle = (menu: typeof openMenu) => () => setOpenMenu((now) => (now === menu ? null : menu));

  const isTarot = fortuneMode === 'tarot';
  const modes = fortuneMode ? getChatAnalysisModesForFortuneMode(fortuneMode) : [];
  const tarotNames = isTarot ? nameTarotSelection(tarot.selection, t) : undefined;
  return (
    <>
      <TalkComposer
        {...composer}
        fortuneMode={fortuneMode}
        mode={choice.mode ?? undefined}
        modeLabel={modes.length > 1 ? choice.modeLabel : undefined}
        onMode={toggle('mode')}
        modeAnchorRef={modeAnchor}
        profileLabel={choice.profileLabel}
        spreadLabel={tarotNames?.spread}
        onSpread={toggle('spread')}
        spreadAnchorRef={tarotAnchors.spread}
        topicLabel={tarotNames?.topic}
        onTopic={toggle('topic')}
        topicAnchorRef={tarotAnchors.topic}
      />
      <ChartModeMenu
        anchorRef={modeAnchor}
        onClose={closeMenu}
        onSelect={(id) => onSelectMode(modes.find((mode) => mode === id) ?? 'birth-cal')}
        options={modes.map((mode) => ({ id: mode, label: t(`composer.chartModes.${mode}`) }))}
        placementKey={openMenu}
        selectedMode={choice.mode}
        visible={openMenu === 'mode'}
      />
      {isTarot && (
        <TarotMenus
          openMenu={openMenu === 'mode' ? null : openMenu}
          choice={tarot}
          onClose={closeMenu}
          anchors={tarotAnchors}
        />
      )}
    </>
  );
}
