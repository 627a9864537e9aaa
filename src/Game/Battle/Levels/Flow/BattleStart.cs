using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Platform;

namespace Brakkel.Battle.Levels;

/// The one way from the menu into a level.
public sealed class BattleStart(ILevelService levelService, IStateChangeController stateChangeController)
{
    SceneObject? stillness;

    /// The menu lies still already, or the player fights.
    public bool IsUnderWay => stillness.Exists() || stateChangeController.State == EGameState.InGame;

    /// The press is seen first. Until it goes on, the menu feels no other, and shows nothing by itself.
    public void GoOnAfter(float seconds, Action goOn)
    {
        if (IsUnderWay)
            return;
        stillness = DeviceCanvas.New(nameof(BattleStart)).SceneObject;
        stillness.AddComponent<ModalLayer>();
        Tweens.After(seconds, () =>
        {
            Scenery.Destroy(stillness);
            stillness = null;
            goOn();
        }, realTime: true);
    }

    /// Without a level it is the player's next one of the campaign. A strong squad wins some levels without a battle.
    public void Enter(CurrentLevelData? level)
    {
        levelService.SetLocation(level);
        if (level is { IsAutoFarm: true })
        {
            levelService.FinishLevel(isWin: true);
            levelService.DisposeActiveLevel();
        }
        else
            stateChangeController.SetState(EGameState.InGame);
    }
}
