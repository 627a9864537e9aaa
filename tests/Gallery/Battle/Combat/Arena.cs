using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Helpers;
using Brakkel.Meta;

namespace Brakkel.Gallery;

/// One room to fight in, with the game's own services, but without levels, waves and screens.
sealed class Arena : ILevelService, ILevelController
{
    readonly LevelController level;
    readonly BulletsOnLevelController stuckBullets;

    public ArenaEnemies Enemies { get; }

    /// The room stands already, to the eye; here it becomes solid.
    public Arena(float units, Vector3 at = default)
    {
        GameContent.Register();
        var hub = new ServicesHub();
        hub.Init(hub, new Player());
        hub.Use<ILevelService>(this);
        hub.Use<IEnemyService>(Enemies = new());

        Footing.Make();
        var camera = GalleryScene.Look(at, units);
        camera.SceneObject.Tag = "MainCamera";
        var refs = new SceneObject("Game").AddComponent<GameSceneRefs>();
        (refs.gameRoot, refs.gameCamera) = (refs.Transform, camera);
        SceneObjectPool.InitWithParent(new SceneObject("Pool").Transform);
        level = new SceneObject("Level").AddComponent<LevelController>();
        LevelChildContainer = new SceneObject("Container", level.Transform).Transform;
        stuckBullets = new();
    }

    /// Calls heroes by their cards, and puts them in the middle.
    public void Call(params string[] heroes)
    {
        var cards = heroes.Select((hero, i) => new CardVo { Id = (uint)i + 1, CardId = hero }).ToList();
        var squad = ServicesHub.Instance.HeroesGroupService;
        squad.SetCardsData(cards, [.. cards.Select((card, i) => new CardsVo.DeckSlotVo { Index = i, CardId = card.Id })]);
        squad.Restore(100);
        var events = ServicesHub.Instance.EventsService.LevelEvents;
        events.ChangeRoom(level);
        foreach (var card in cards)
            events.CardPicked(card.Id);
    }

    public ILevelController? ActiveLevelController => this;
    public string ActiveLevelTheme => "Meadow";
    public CurrentLevelData? CurrentLevelData => null;
    public bool IsLevelCleared => false;
    public ILevelData? CurrentMapData => null;
    public SpellsControllerBase? UltimateController => null;
    public Vector3 LevelEnterPoint => default;
    public Vector3 LevelExitPoint => new(0, 0, 10);
    public Transform LevelChildContainer { get; }

    public void ToggleGpuHeavyBlocks(bool isOn) { }
    public int GetAbsoluteLevelForChapter(int chapterIndex, int levelNumber) => levelNumber;
    public int GetAbsoluteLevelForChapterForAnalytics(int chapterIndex, int currentLevelNumber) => currentLevelNumber + 1;
    public void SetLocation(CurrentLevelData? currentLevelData) { }
    public void StartLevel() { }
    public void FinishLevel(bool isWin) { }
    public void DisposeActiveLevel() => stuckBullets.Deinitialize();
    public void PrepareEndlessBattle() { }
}
