namespace Brakkel.Battle.Levels;

/// <summary>A translated phrase and the character that says it.</summary>
public struct PhraseInfo
{
    public DialogCharacterType character;
    public string phrase;
}
