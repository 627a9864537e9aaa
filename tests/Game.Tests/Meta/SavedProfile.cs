using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Brakkel.Platform;
using Brakkel.Tools.DevMenu;
using Modules.Injection;
using Newtonsoft.Json;

namespace Brakkel.Tests.Meta;

/// <summary>The part of the game that keeps a profile, without a scene or a window. Each new instance is a new start of the game.</summary>
public sealed class SavedProfile : IDisposable
{
    readonly DiContainer container = new();

    /// <summary>Starts the services that keep the profile, with further ones if the test needs them.</summary>
    public SavedProfile(string folder, Action<DiContainer>? install = null)
    {
        Folders.Use(folder);
        Signals.DeclareProjectSignals(container.Signals);
        Signals.DeclareSceneSignals(container.Signals);
        container.Instance(new JsonSerializerSettings { ContractResolver = new JsonCustomResolver() });
        container.Instance<IPlayerSetting>(Assets.Load<PlayerSetting>("Data/Player/Data_Player")!);
        container.Instance(Assets.Load<FarmLevelsData>("Data/LevelsData/Data_FarmLevels")!);
        container.Instance(Assets.Load<EventModeData>("Data/LevelsData/Data_EventMode")!);
        container.Single<EventsService>();
        container.Single<UaService>();
        container.Single<LocalStorageDao<GameDataVo>>("/gamedata");
        container.Single<Player>();
        container.Single<DelayService>();
        container.Single<PlayerStatsService>();
        container.Single<PlayerResourceService>();
        container.Single<HeroGroupPowerService>();
        container.Single<CardsDataService>();
        container.Single<GameDataController>();
        install?.Invoke(container);
        container.Start();
        Stats.Listen();
    }

    public SignalBus Bus => container.Signals;
    public GameDataController Controller => container.Resolve<GameDataController>();
    public IPlayer Player => container.Resolve<IPlayer>();
    public IPlayerResourceService Resources => container.Resolve<IPlayerResourceService>();
    public ICardsDataService Cards => container.Resolve<ICardsDataService>();
    public PlayerStatsService Stats => container.Resolve<PlayerStatsService>();
    public HeroGroupPowerService Power => container.Resolve<HeroGroupPowerService>();
    public IEventsService Events => container.Resolve<IEventsService>();

    /// <summary>Loads the profile, and returns whether it was sound, as the game is told.</summary>
    public bool Load()
    {
        bool isSound = false;
        Controller.LoadLocalData(result => isSound = result);
        return isSound;
    }

    public void Dispose() => container.Dispose();
}
