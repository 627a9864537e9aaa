#if DEBUG
using Brakkel.Core;
using Brakkel.Engine;
using Modules.AppsFlyer;
using Modules.Facebook;
using Modules.Platform;

namespace Brakkel.Gallery;

/// <summary>Buttons that call the analytics services, and a list of what reaches them.</summary>
sealed class ServicesScene : GalleryScene
{
    const int LinesShown = 8;

    public override string Name => "Analytics: services";

    public override void Open()
    {
        Page.Open("Page").Image("scene/table", 0, 0, 1080, 1920).Rect.Fill();
        new SceneObject("DebugGUI").AddComponent<CustomGUI>();
        CustomGUI.IsShown = true;
        List<string> sent = [];
        Outbox.Written += sent.Add;
        CustomGUI.OnDebugGUI += () =>
        {
            TestAppsFlyer();
            TestFacebook();
            foreach (string line in sent.TakeLast(LinesShown))
                CustomGUI.Label(line);
        };
    }

    static void TestAppsFlyer()
    {
        CustomGUI.Label($"AppsFlyer: APP ID = {ZqAppsFlyerSettings.AppID}");
        if (CustomGUI.Button("Set user consent - True"))
            ZqAppsFlyerManager.SetUserConsent(true);
        if (CustomGUI.Button("Initialize"))
            ZqAppsFlyerManager.Initialize();
        if (CustomGUI.Button("Send Event = TEST"))
            ZqAppsFlyerManager.LogEvent("TEST", "080");
        if (CustomGUI.Button("Send Purchase = 0.99$"))
            ZqAppsFlyerManager.LogRichEvent(ZqAppsFlyerEvents.Purchase, new()
            {
                [ZqAppsFlyerEvents.ContentId] = "com.some.id",
                [ZqAppsFlyerEvents.Currency] = "USD",
                [ZqAppsFlyerEvents.Revenue] = "0.99",
                [ZqAppsFlyerEvents.Quantity] = "1",
            });
    }

    static void TestFacebook()
    {
        CustomGUI.Label($"Facebook: KEY = {ZqFacebookSettings.AppID}");
        if (CustomGUI.Button("Start it"))
        {
            ZqFacebookManager.SetUserConsent(true);
            ZqFacebookManager.Initialize();
        }
        if (CustomGUI.Button("Send an event"))
            ZqFacebookManager.LogEvent("TEST", 0, new() { ["Value"] = "545" });
        if (CustomGUI.Button("Send a purchase"))
            ZqFacebookManager.LogPurchase(0.66, "USD", new() { ["ID"] = "com.some.id" });
        if (CustomGUI.Button("Facebook Login"))
            ZqFacebookManager.LoginWithGetData(null, true, true, true);
        if (CustomGUI.Button("Facebook Logout"))
            ZqFacebookManager.Logout(null);
    }
}
#endif
