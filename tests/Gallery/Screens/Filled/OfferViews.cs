using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class OfferViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Of<UiViewOfferContainer>("offer", "offer", view => Fill(view, "FuseBox", ViewOfferType.StandardOfferView)),
        FilledView.Of<UiViewOfferContainer>("offer with a pack", "offer", view =>
        {
            Fill(view, "WholeTable", ViewOfferType.NewPack);
            var pack = (UiViewOfferPack)view.CurrentOfferView!;
            pack.PackView.IsActive = true;
            Goods.ShowPrizes(pack.PackRewardItemCollection, DataHub.Instance.OfferData.GetOfferById("WholeTable").OfferRewards);
        }),
    ];

    static void Fill(UiViewOfferContainer view, string id, ViewOfferType look)
    {
        var offer = DataHub.Instance.OfferData.GetOfferById(id);
        view.SetCurrentOfferType(look);
        var shown = view.CurrentOfferView!;
        shown.OfferTittle.Text = Goods.Text(id + "_title");
        if (offer.HeroSpriteArt is { } art)
            shown.BackImage.Sprite = art;
        (shown.Price.Text, shown.PriceWithOutDiscount.Text, shown.Discount.Text, shown.TimerText.Text) = ("$4.99", "$9.99", "50%", "11h 20m");
        Goods.ShowPrizes(shown.OfferRewardItemCollection, offer.OfferRewards.Take(5));
    }
}
