using System.Text.Json;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Tests;
using Modules.AbTests;
using Modules.AmplitudeAnalytics;
using Modules.Notification;
using Modules.Platform;
using Modules.Privacy;
using static Modules.Platform.ZqAndroidButtonOnPopup;

namespace Brakkel.Gallery;

/// <summary>A message of the device itself, over a game that is still starting. A notice repeats the player's answer.</summary>
abstract class DeviceScene(string name, string behind = "loading") : GalleryScene
{
    public override string Name => $"Device: {name}";
    public override float BestMoment => 1;

    public override void Open()
    {
        ScreenPages.UseTexts();
        ScreenPages.Show(behind);
        Tell();
    }

    protected abstract void Tell();

    protected static ZqAndroidButtonOnPopup Button(string label, ButtonIndex index) => new()
    {
        label = label,
        index = index,
        clickCallback = () => ZqActivity.ShowToast($"The answer was {label}."),
    };
}

sealed class DeviceMessageScene() : DeviceScene("message")
{
    protected override void Tell() => ZqActivity.ShowPopup("Update your app", "Please update your app to enjoy latest features!", false,
        [Button("Remind later", ButtonIndex.Negative), Button("Update now", ButtonIndex.Positive)], true);
}

sealed class DeviceThreeAnswersScene() : DeviceScene("three answers")
{
    protected override void Tell() => ZqActivity.ShowPopup("Leave the island?", "The boat comes only once a day.", true,
        [Button("Ask again", ButtonIndex.Neutral), Button("Stay", ButtonIndex.Negative), Button("Leave", ButtonIndex.Positive)], false);
}

sealed class DeviceLongMessageScene() : DeviceScene("long message")
{
    protected override void Tell() => ZqActivity.ShowPopup("Important",
        "Tap ACCEPT to get better experience in the game and receive personalized ads. When you tap ACCEPT, you let our ad partners to reach you with personalized ads, "
        + "delivering high quality content that is relevant to you, and process your data for this purpose.\n\nYou must be at least 16 years old to ACCEPT.", false,
        [Button("Deny", ButtonIndex.Negative), Button("ACCEPT", ButtonIndex.Positive)], true);
}

sealed class DeviceFinalMessageScene() : DeviceScene("message without buttons")
{
    protected override void Tell()
    {
        ZqSystemPopupManager.Initialize();
        ZqSystemPopupManager.ShowPopupWithoutButtons("Error", "Sorry, this game is unavailable in your country");
    }
}

sealed class DeviceNoticeScene() : DeviceScene("notice", "menu")
{
    protected override void Tell() => ZqActivity.ShowToast("No internet connection. Please check your connection and try again.");
}

/// <summary>The question for consent, as at a first start inside Europe, in a game that has something to send.</summary>
sealed class DeviceConsentScene() : DeviceScene("consent")
{
    protected override void Tell()
    {
        PlainPlayer.StoreNothing();
        new FieldBinder(Name).Fill(AmplitudeSettings.Instance, JsonDocument.Parse("""{ "apiKey": "gallery" }""").RootElement);
        Services.CreateServiceSingleton<IAbTestServiceSettings, AbTestServiceSettings>(new AbTestServiceSettings { Endpoint = "" });
        InitializationQueue.Instance.AddService<AbTestService>().AddService<AdvertisingIdentifierService>().AddService<AtTrackingManager>().AddService<ZqPrivacyManager>()
            .SetOnComplete(static () => ZqActivity.ShowToast($"The game starts. Consent: {ZqPrivacyManager.IsUserConsentAvailable}.")).Apply();
    }
}

/// <summary>To try: register some notifications and minimise the window. The list then shows what the device was given meanwhile.</summary>
sealed class DeviceNotificationsScene : GalleryScene
{
    public override string Name => "Device: notifications";
    public override float BestMoment => 1;

    public override void Open()
    {
        PlainPlayer.StoreNothing();
        ScreenPages.UseTexts();
        var view = Scenery.Instantiate(Engine.Screens.Find("device-notifications")!, ScreenPages.OpenBehind("device-notifications").Transform);
        var list = view.GetComponentsInChildren<Label>().Find(static l => l.SceneObject.Name == "Waiting")!;
        Tweens.After(0.3f, () =>
        {
            Application.BackgroundChanged += isHidden =>
            {
                if (isHidden)
                    list.Text = string.Join('\n', DeviceNotifications.Waiting.Select(static n => $"{n.FireTime:ddd d MMM, HH:mm}   {n.Title}: {n.Text}"));
            };
            foreach (var button in view.GetComponentsInChildren<Button>().Take(3))
                button.Click();
            Application.ReportBackground(true);
        });
    }
}
