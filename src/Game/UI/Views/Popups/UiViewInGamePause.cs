using Brakkel.Engine;

namespace Brakkel.UI;

public sealed class UiViewInGamePause : UiViewCanvasGroup, ICoversBattle
{
    [Bound] public Button ButtonHome = null!, ButtonClose = null!;
    [Bound] public UiToggleButton ButtonMusic = null!, ButtonSound = null!;
    [Bound] public CollectionUiViewSquadBuff UiViewSquadBuff = null!;
    [Bound] public UiViewQualityToggle QualityToggle = null!;
    [Bound] public CollectionFactionBonus Factions = null!;
}
