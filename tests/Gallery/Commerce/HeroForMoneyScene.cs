using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using Brakkel.UI;
using Modules.Injection;
using R3;

namespace Brakkel.Gallery;

/// <summary>The start of a level, where a hero is offered for (play) money. It joins the squad as soon as it is bought.</summary>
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
