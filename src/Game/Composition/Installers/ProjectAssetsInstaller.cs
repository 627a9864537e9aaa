using Brakkel.Battle.Levels;
using Brakkel.Device;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Composition;

/// <summary>Binds the configuration that services request by its class.</summary>
public sealed class ProjectAssetsInstaller : Installer
{
    protected override void InstallBindings()
    {
        InitializationProfiling.Log("ProjectAssetsInstaller.InstallBindings() start");
        Container.Instance<IPlayerSetting>(Asset<PlayerSetting>("Data/Player/Data_Player"));
        Bind<IconSettings>("Data/Ui/Data_Icons");
        Bind<UiSettings>("Data/Ui/Data_UiSettings");
        Bind<NotificationSettings>("Data/Notifications/Data_Notifications");
        Bind<TutorialSettings>("Data/Tutorial/Data_Tutorial");
        Bind<QuestsData>("Data/Quests/Data_Quests");
        Bind<DialogsData>("Data/Dialogs/Data_Dialogs");
        Bind<FarmLevelsData>("Data/LevelsData/Data_FarmLevels");
        Bind<EventModeData>("Data/LevelsData/Data_EventMode");
        Bind<CascadeEventsData>("Data/CascadeEvents/Data_CascadeEvents");
        InitializationProfiling.Log("ProjectAssetsInstaller.InstallBindings() end");
    }

    void Bind<T>(string path) where T : DataAsset => Container.Instance(Asset<T>(path));

    static T Asset<T>(string path) where T : DataAsset => Assets.Load<T>(path) ?? throw new InvalidOperationException($"The game cannot do without '{path}', a {typeof(T).Name}.");
}
