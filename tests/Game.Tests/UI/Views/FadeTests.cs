using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI.Views;

public sealed class FadeTests : ScreenViewTest
{
    [Fact]
    public void A_view_that_is_shown_again_while_it_fades_away_stays()
    {
        var view = Show<UiViewPopupSettings>("settings");
        view.FadeOut(0.2f, view.Hide);
        GameLoop.Advance(0.1);
        view.Show(true);
        view.FadeIn();
        GameLoop.Advance(1);
        Assert.Equal((true, 1f, 1f), (view.IsShow, view.CanvasGroup.Alpha, view.Body.LocalScale.X));
    }
}
