namespace Brakkel.UI;

/// The menu while it has no pages of its own: the one that is not painted yet.
public sealed class UiViewMainMenuPagePresenter(UiSchemeMainMenu scheme) : UiPresenter<UiViewFakePage>
{
    public override void Initialize()
    {
        base.Initialize();
        View.DescriptionFakeScreen.Text = Translate("fake_screen_description");
        scheme.AddPresenter<UiViewMainMenuPagePresenter>();
        View.Hide();
    }
}
