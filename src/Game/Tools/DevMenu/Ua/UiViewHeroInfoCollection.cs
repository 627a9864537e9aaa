using Brakkel.UI;

namespace Brakkel.Tools.DevMenu;

public class UiViewHeroInfoCollection : UiCollection<UiViewHeroInfo>;
