using Brakkel.Engine;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Gallery;

sealed class PartyScene : MenuWindowScene
{
    public override string Name => "Menu: a squad by hand";

    protected override void Show(DiContainer own, Canvas canvas)
    {
        Open<UiViewsMainMenuParty, UiViewsMainMenuPartyPresenter>(own, canvas);
        var view = own.Resolve<UiViewsMainMenuParty>();
        view.setFromDataButton.Click();
        view.Transform.SetAsLastSibling();
    }
}
