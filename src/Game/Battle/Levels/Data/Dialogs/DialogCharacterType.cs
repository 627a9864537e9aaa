namespace Brakkel.Battle.Levels;

public enum DialogCharacterType
{
    None,
    Granny,
    Demon,
    Archer,
    Hammer,
    IceWizard,
    Spearman,
    Warrior,
    Faun,
    Mage,
    Treant,
    FrostFox,
}
