namespace Brakkel.Battle.Levels;

public class TrialMissionDialogData
{
    DialogCharacterType character;
    string textId = "";

    public DialogCharacterType Character => character;
    public string TextId => textId;
}
