using System.Numerics;
using Brakkel.Battle.Effects;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;
using Modules.Sound;

namespace Brakkel.Tests;

/// <summary>The game's own services and its battle camera, ready for a level.</summary>
public static class LevelStage
{
    public static void Open()
    {
        GameContent.Register();
        var hub = new ServicesHub();
        hub.Init(hub, new Player());
        hub.Player.SetLoadedData(new() { Quality = 1 });
        var scene = new DiContainer();
        Signals.DeclareProjectSignals(scene.Signals);
        Signals.DeclareSceneSignals(scene.Signals);
        hub.SetupCurrentSceneDiContainer(scene);
        SceneObjectPool.InitWithParent(new SceneObject("Pool").Transform);
        MainScene.AddWorld();
        BattleListeners.ListenInBattle(hub);
        hub.EnemyService.Initialize();
        GameLoop.Frame();
    }

    /// <summary>Adds the sound service for a battle that should be heard. Must be called before everything else.</summary>
    public static SoundDecorator AddSound()
    {
        GameContent.Register();
        var module = Scenery.Instantiate(Assets.Load<SceneObject>("Prefabs/Services/Services_Sound")!).GetComponent<SoundDecorator>()!;
        module.InitializeService(Services.Container, static () => { }, static (_, _) => { });
        return module;
    }

    /// <summary>Adds the service for squad buffs. Must be called before the first card is picked.</summary>
    public static SquadBuffService AddSquadBuffs()
    {
        var texts = new LocalizationProvider();
        texts.Initialize();
        var factory = new SquadBuffFactory();
        var buffs = new SquadBuffService(factory, texts, ServicesHub.Instance.EventsService, ServicesHub.Instance.UaService);
        buffs.Listen();
        return buffs;
    }

    /// <summary>Picks a card for each of these heroes, in addition to the heroes that the squad already has.</summary>
    public static void Call(params string[] heroes) => Call(heroes, strength: 1);

    public static void Call(string[] heroes, int strength)
    {
        var hub = ServicesHub.Instance;
        var squad = hub.HeroesGroupService;
        List<CardVo> cards = [.. squad.Cards.Values];
        foreach (string hero in heroes)
            cards.Add(new() { Id = (uint)cards.Count + 1, CardId = hero, Level = strength });
        squad.SetCardsData(cards, [.. cards.Select((card, i) => new CardsVo.DeckSlotVo { Index = i, CardId = card.Id })]);
        squad.CardPopupType = CardPopupType.Heroes;
        foreach (var card in cards[^heroes.Length..])
            hub.EventsService.LevelEvents.CardPicked(card.Id);
    }

    /// <summary>Starts a level of the campaign. Chapter and level count from 0.</summary>
    public static void Start(int chapter, int level)
    {
        var locations = DataHub.Instance.Chapter.GetLocationsData(chapter);
        Start(CurrentLevelData.CreateLocation(locations.Locations[level], 0, level, locations.Theme));
    }

    public static void Start(CurrentLevelData level)
    {
        ServicesHub.Instance.LevelService.SetLocation(level);
        ServicesHub.Instance.LevelService.StartLevel();
    }

    /// <summary>Moves the joystick for a moment, because the room's enemies wait for the player's first move.</summary>
    public static void LetEnemiesCome()
    {
        var input = ServicesHub.Instance.EventsService.InputEvents;
        input.ChangeDirectionJoystick(Vector2.UnitY);
        input.ChangeDirectionJoystick(default);
    }
}
