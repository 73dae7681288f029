/*
 * Shows the selected option in a frame and, when pressed, a list of the configured ones. The
 * selection belongs to the parent, and only whether the list is open is kept here.
 */
import { useState } from 'react';
import type { EditionOption, EditionOptionFilterConfig } from '@/config/formats/cells/editionOptionFilter';
import { testID } from '@/ui/kit/testIds';
import { FilterChoice, FilterChoices } from './FilterChoices';
import { FilterFrame } from './FilterFrame';

type Props = {
  config: EditionOptionFilterConfig | undefined;
  /**
   * While this is undefined, the frame is drawn without text and gets none of the other
   * configuration.
   */
  selectedOption: EditionOption | undefined;
  setOption: (option: EditionOption) => void;
};

/** Names the selected option and offers the others. */
export function EditionOptionFilter({ config, selectedOption, setOption }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!config) return null;
  // The chosen entry is found by its value, not by identity, so an equal option from elsewhere is
  // marked too. With nothing selected, an option whose value is undefined would count as chosen.
  return (
    <>
      <FilterFrame
        config={selectedOption ? config : { frame: config.frame }}
        text={selectedOption?.display}
        iconSize={20}
        onPress={() => setOpen(true)}
        {...testID('dropdown_zeitraum')}
      />
      {isOpen ? (
        <FilterChoices config={config.modal} onDismiss={() => setOpen(false)}>
          {config.optionList?.map((option, index) => (
            <FilterChoice
              key={option.label}
              config={config.modal}
              label={option.label}
              isChosen={option.value === selectedOption?.value}
              iconSize={20}
              onPress={() => {
                // A press reports the option even if it is already selected, and then closes the
                // list.
                setOption(option);
                setOpen(false);
              }}
              {...testID(`dropdown_item_${index}`)}
            />
          ))}
        </FilterChoices>
      ) : null}
    </>
  );
}
