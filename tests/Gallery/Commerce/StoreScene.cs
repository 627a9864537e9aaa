using Brakkel.Commerce;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.UI;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Brakkel.Gallery;

/// <summary>The pretended store, which sells one product after the other behind the game's own veil. A notice shows each result.</summary>
sealed class StoreScene : GalleryScene
{
    static readonly string[] products = ["hard_pack.GemPouch", "offer_starterset", "hero_witch", "battle_pass_1"];

    public override string Name => "Store: purchase";
    public override float BestMoment => 3;

    public override void Open()
    {
        var stand = ScreenStand.Open();
        var store = new PretendStore();
        store.InitializeService(Services.Container, static () => { }, static (_, _) => { });
        Services.CreateServiceSingleton<IStoreManager, IStoreManager>(store);
        var shop = new IAPController(stand.Get<ILocalizationProvider>(), stand.Get<IPopupWindowController>());
        int sold = 0;
        Sell();

        void Sell() => shop.PurchaseItem(products[sold++ % products.Length], result =>
        {
            ZqActivity.ShowToast($"{result.ResultCode}: {result.StoreItem?.Identifier}");
            Tweens.After(1, Sell, realTime: true);
            return result.IsSucceeded;
        }, showErrorWindow: false);
    }
}
