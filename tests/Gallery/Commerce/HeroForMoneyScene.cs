using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using Brakkel.UI;
using Modules.Injection;
using R3;

namespace Brakkel.Gallery;

/// Where a level begins, a hero can be had for (play) money. Whoever buys him has him in the squad at once.
sealed class HeroForMoneyScene : GalleryScene
{
    public override string Name => "Store: a hero for money";
    public override float BestMoment => 6;

    static DiContainer Scene => ServicesHub.Instance.CurrentSceneDiContainer!;

    public override void Open() => Streams.EveryFrame.Take(1).Subscribe(static _ =>
    {
        PlainPlayer.StartGame();
        var states = GameStart.ProjectContainer.Resolve<IStateChangeController>();
        Streams.EveryFrame.Where(_ => states.State == EGameState.InMenu).Take(1).Subscribe(_ =>
        {
            ServicesHub.Instance.Player.SetCurrentLevel(DataHub.Instance.HeroOfferData.MinLevelRequirement);
            ServicesHub.Instance.LevelService.SetLocation(null);
            states.SetState(EGameState.InGame);
        });
        Streams.EveryFrame.Where(_ => states.State == EGameState.InGame && Scene.Resolve<UiViewDialogPresenter>().IsShow())
            .Subscribe(static _ => Scene.Resolve<UiViewDialogPresenter>().OnBackButtonPressed());
    });
}
