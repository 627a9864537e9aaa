#if DEBUG
using Brakkel.Core;
using Brakkel.Engine;
using Modules.AbTests;
using Modules.General.Abstraction;
using Newtonsoft.Json.Linq;

namespace Brakkel.Gallery;

/// <summary>A sample manifest that fills a record with values and puts the player into a test group.</summary>
sealed class TunedValuesScene : GalleryScene
{
    sealed class Events(List<string> told) : IEventLogger
    {
        public void SendEvent(string eventName, Dictionary<string, string>? parameters) =>
            told.Add($"{eventName} {string.Join(' ', (parameters ?? []).Select(p => $"{p.Key}='{p.Value}'"))}");
    }

    public override string Name => "Analytics: tuned values";

    public override void Open()
    {
        Page.Open("Page").Image("scene/table", 0, 0, 1080, 1920).Rect.Fill();
        new SceneObject("DebugGUI").AddComponent<CustomGUI>();
        CustomGUI.IsShown = true;

        List<string> told = [];
        var values = new GameTestData();
        var service = Start();
        CustomGUI.OnDebugGUI += () =>
        {
            CustomGUI.Label(service.IsReady ? $"Group: {service.CurrentGroupName}" : "Waiting for the manifest");
            foreach (var member in JObject.FromObject(values).Properties())
                CustomGUI.Label($"{member.Name}: {member.Value}");
            foreach (string line in told)
                CustomGUI.Label(line);
            if (CustomGUI.Button("Start once more"))
                service = Start();
            if (!CustomGUI.Button("Forget the group"))
                return;
            service.ResetAbTestData();
            service = Start();
        };

        AbTestService Start()
        {
            told.Clear();
            var container = new ServiceContainer();
            container.CreateService(new AbTestServiceSettings(TestApiClient.DefaultAssetPath, new Events(told)) { TestData = [values] })
                .BindTo<IAbTestServiceSettings>().AsSingleton();
            var started = new AbTestService();
            started.InitializeService(container, static () => { }, static (_, _) => { });
            return started;
        }
    }
}
#endif
