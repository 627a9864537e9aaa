using Brakkel.Battle.Levels;

namespace Brakkel.Modes;

public class TutorialStepDialogInfo
{
    public bool showBubble;
    public bool onTop;
    public int phrasesCount;
    public DialogCharacterType character = DialogCharacterType.Granny;
}
