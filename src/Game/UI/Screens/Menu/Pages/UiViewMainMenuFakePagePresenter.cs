using Brakkel.Composition;
using Modules.Injection;

namespace Brakkel.UI;

/// <summary>The placeholder for pages that don't exist yet. It is also shown for every page that has no presenter.</summary>
public sealed class UiViewMainMenuFakePagePresenter(ILocalizationProvider localizationProvider, SignalBus signalBus, UiViewMainMenuTopPanelPresenter topPanelPresenter)
    : AbstractMainMenuPage
{
    const string FakeScreenDescription = "fake_screen_description";

    UiViewFakePage uiViewFakePage = null!;

    public override MainMenuPageType PageType => MainMenuPageType.FakeScreen;
    public override UiView ViewBase => uiViewFakePage;

    public override void Init(UiView view)
    {
        base.Init(view);
        uiViewFakePage = (UiViewFakePage)view;
        uiViewFakePage.DescriptionFakeScreen.Text = localizationProvider.Get(FakeScreenDescription);
        view.Hide();
    }

    public override void Select()
    {
        base.Select();
        uiViewFakePage.Show(true);
        topPanelPresenter.Hide();
    }

    public override void UnSelect()
    {
        base.UnSelect();
        topPanelPresenter.Show();
        uiViewFakePage.Hide();
    }

    public override void OnBackButtonPressed() => signalBus.Fire(new SignalShowPage(MainMenuPageType.Location));
}
