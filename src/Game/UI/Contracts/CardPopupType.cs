namespace Brakkel.UI;

/// Which cards the player chooses from in battle.
public enum CardPopupType { Spells, Heroes }
