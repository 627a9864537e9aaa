using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tools.DevMenu;

public class UiViewHeroInfo : UiView
{
    [Bound] public Label HeroId = null!, Stats = null!;

    /// <summary>The hero whose values are shown.</summary>
    public ICharacterManager? HeroManager { get; set; }
}
