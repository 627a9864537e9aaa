using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Sits on the level's template; everything that lasts as long as the level hangs on it.
public sealed class LevelController : Component, ILevelController
{
    public const string LevelChildContainerName = "levelChildContainer";

    /// Leads the squad to the exit of a cleared room.
    [Bound(Optional = true)] SceneObject? arrowObj;
    [Bound(Optional = true)] SceneObject? tutorialCloudTemplate;
    Vector3 tutorialCloudPoint;
    SceneObject? tutorialCloud;
    RoomsManager? roomsManager;
    BulletsOnLevelController? bulletsController;
    SceneObject levelChildContainer = null!;
    IHeroesGroupService heroesGroupService = null!;
    /// A room without markers keeps those of the last one.
    Vector3 levelEnterPoint, levelExitPoint;

    public bool IsLevelCleared { get; private set; }
    public ILevelData? CurrentMapData => roomsManager?.CurrentMapData;
    public SpellsControllerBase? UltimateController { get; private set; }
    public Vector3 LevelEnterPoint => this.GetComponentInChildren<LevelEnter>()?.Transform.Position ?? default;
    public Vector3 LevelExitPoint => this.GetComponentInChildren<LevelExit>()?.Transform.Position ?? default;
    public Transform LevelChildContainer => levelChildContainer.Transform;

    /// Called once, before the first room.
    public void Init()
    {
        heroesGroupService = ServicesHub.Instance.HeroesGroupService;
        bulletsController = new();
        roomsManager = new(this, SceneObject.GetComponent<WalkingGround>()!);
        levelChildContainer = new(LevelChildContainerName, Transform);
        UltimateController = new HeroSpellsController(DataHub.Instance.Spell.SpellsList);
    }

    public void StartRoom(CurrentLevelData levelData)
    {
        ToggleArrow(false);
        // Gates look at it as soon as they stand.
        IsLevelCleared = false;
        ToggleCloud(levelData.Location.ShowBottomClouds && levelData.RoomIndex == 0);
        roomsManager!.InstantiateRoom(levelData, DataHub.Instance.Chapter.TestMap);
        if (this.GetComponentInChildren<LevelEnter>() is { } enter)
            levelEnterPoint = enter.Transform.Position;
        if (this.GetComponentInChildren<LevelExit>() is { } exit)
            levelExitPoint = exit.Transform.Position;
    }

    /// Nobody is left: the way out is shown.
    public void FinishRoom()
    {
        IsLevelCleared = true;
        ToggleArrow(true);
    }

    public void ToggleGpuHeavyBlocks(bool isOn) => roomsManager?.ToggleGpuHeavyBlocks(isOn);

    void ToggleArrow(bool isShown)
    {
        arrowObj.Switch(isShown);
    }

    void ToggleCloud(bool isShown)
    {
        if (isShown && tutorialCloudTemplate.Exists())
            tutorialCloud = Scenery.Instantiate(tutorialCloudTemplate, tutorialCloudPoint, Angles.ToRotation(90, 0, 0), Transform);
        else
            Scenery.Destroy(tutorialCloud);
    }

    protected override void WhenUpdated()
    {
        if (!arrowObj.Exists() || !arrowObj.IsActive)
            return;
        var (arrow, squad) = (arrowObj.Transform, heroesGroupService.AveragePosition);
        var way = levelExitPoint - squad;
        arrow.Position = squad;
        arrow.EulerAngles = arrow.EulerAngles with { Y = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI };
        // The squad is past the exit.
        if (way.Z < 0)
            arrowObj.IsActive = false;
    }

    protected override void WhenDestroyed()
    {
        ToggleArrow(false);
        Scenery.Destroy(tutorialCloud);
        UltimateController?.Deinitialize();
        bulletsController?.Deinitialize();
        bulletsController?.ClearAll();
        roomsManager?.Dispose();
        Tweens.Kill(Transform);
    }
}
