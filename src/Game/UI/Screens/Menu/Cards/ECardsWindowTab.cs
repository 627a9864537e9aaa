namespace Brakkel.UI;

public enum ECardsWindowTab { Squads, Spells }
