using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class TrialMissionDialogData
{
    DialogCharacterType character;
    [Names(Named.Text)] string textId = "";

    public DialogCharacterType Character => character;
    public string TextId => textId;
}
