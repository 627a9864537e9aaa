using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>Every popup of the game, over a window. The next one comes after an answer, after Escape, or after a few seconds.</summary>
sealed class PopupsScene : GalleryScene
{
    /// <summary>The time from one popup to the next.</summary>
    const float Seconds = 2;

    public override string Name => "Framework: popups";
    public override float BestMoment => 1.2f;

    public override void Open()
    {
        var stand = ScreenStand.Open();
        stand.Get<SettingsWindow>().Show();
        stand.SceneObject.AddComponent<Popups>().Stand = stand;
    }

    sealed class Popups : Component
    {
        public ScreenStand Stand = null!;
        int shown;
        float since;

        protected override void WhenUpdated()
        {
            since += Clock.RealDelta;
            var canvas = Scenery.Find("CanvasPopupUi");
            if (since < Seconds && canvas is not null)
                return;
            since = 0;
            var popups = Stand.Get<IPopupWindowController>();
            var texts = Stand.Get<ILocalizationProvider>();
            var icons = Stand.Get<IconSettings>();
            popups.ShowShopLoading(false);
            foreach (var popup in canvas?.GetComponentsInChildren<UiViewCanvasGroup>() ?? [])
                popups.DestroyWindow(popup);
            switch (shown++ % 8)
            {
                case 0: popups.ShowPopupsConfirm(texts.Get("PopUpQuitCaption"), texts.Get("PopUpQuitDescription"), null, null); break;
                case 1: popups.ShowPopupsUpgradeHero(84, 120, null, null, null); break;
                case 2: popups.ShowPopupLackCurrency(icons.GetCurrencyShopIcon(ECurrencyType.Hard), null, null); break;
                case 3: popups.ShowPopupBuyTickets(texts.Get("FarmGetTicketsTitle"), texts.Get("NotEnoughTicketsSubTitle"), null, null, null); break;
                case 4: popups.ShowPopupBuyEventTickets(texts.Get("EventGetTicketsTitle"), texts.Get("NotEnoughTicketsSubTitle"), null, null, null); break;
                case 5: popups.ShowPopupEventEnded(texts.Get("event_end_title"), texts.Get("event_end_text"), null); break;
                case 6: popups.ShowPaymentError("", null); break;
                case 7: popups.ShowShopLoading(true); break;
            }
        }
    }
}
