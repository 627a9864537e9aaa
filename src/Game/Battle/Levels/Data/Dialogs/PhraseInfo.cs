namespace Brakkel.Battle.Levels;

/// A phrase, translated, and who says it.
public struct PhraseInfo
{
    public DialogCharacterType character;
    public string phrase;
}
