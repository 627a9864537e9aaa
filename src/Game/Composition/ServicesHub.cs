using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Platform;
using Brakkel.Events;
using Brakkel.Sound;
using Brakkel.Tools.DevMenu;

namespace Brakkel.Composition;

/// Where battle code finds its services; it is not made by a container that could give them. Each is made when it is first asked for.
public sealed class ServicesHub
{
    static ServicesHub? instance;

    readonly ServiceContainer serviceContainer = new();

    public ServicesHub()
    {
        serviceContainer.AddSingletonService<UaService, IUaService>();
        serviceContainer.AddSingletonService<EventsService, IEventsService>();
        serviceContainer.AddSingletonService<PrefsServiceImpl, IPrefsService>();
        serviceContainer.AddSingletonService<TimeServiceImpl, ITimeService>();
    }

    /// There from the start of the project's container on.
    public static ServicesHub Instance => instance!;

    /// For the few who need a service of the scene.
    public DiContainer? CurrentSceneDiContainer { get; set; }
    public IPlayer Player { get; set; } = null!;

    /// Called by the container that makes the hub.
    [Inject]
    public void Init(ServicesHub servicesHub, IPlayer player)
    {
        StaticState.Register(static () => instance = null);
        (instance, Player) = (servicesHub, player);
    }

    public void SetupCurrentSceneDiContainer(DiContainer diContainer) => CurrentSceneDiContainer = diContainer;

    /// Takes the place of the service that was bound before.
    public void Bind<T>(T service) where T : class => serviceContainer.AddSingletonService<T, T>(service);

    public ILevelService LevelService => serviceContainer.GetRequiredService<ILevelService>();
    public IUaService UaService => serviceContainer.GetRequiredService<IUaService>();
    public IEventsService EventsService => serviceContainer.GetRequiredService<IEventsService>();
    public IPrefsService PrefsService => serviceContainer.GetRequiredService<IPrefsService>();
    public IHeroesGroupService HeroesGroupService => serviceContainer.GetRequiredService<IHeroesGroupService>();
    public IEnemyService EnemyService => serviceContainer.GetRequiredService<IEnemyService>();
    public ITimeService TimeService => serviceContainer.GetRequiredService<ITimeService>();
    public ISoundService SoundService => serviceContainer.GetRequiredService<ISoundService>();
}
