namespace Brakkel.UI;

/// <summary>The kind of cards that the player chooses from in battle.</summary>
public enum CardPopupType { Spells, Heroes }
