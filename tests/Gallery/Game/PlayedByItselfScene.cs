using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using Brakkel.UI;
using R3;

namespace Brakkel.Gallery;

/// The whole game, from the loading screen over the map into battle after battle, with somebody who presses what a plain player would.
sealed class PlayedByItselfScene : GalleryScene
{
    public override string Name => "Game: played by itself";
    public override float BestMoment => 20;

    public override void Open() => Streams.EveryFrame.Take(1).Subscribe(static _ =>
    {
        string folder = Directory.CreateTempSubdirectory("brakkel").FullName;
        Folders.Use(folder);
        StaticState.Register(() =>
        {
            Folders.Use(null);
            Directory.Delete(folder, recursive: true);
        });
        GameContent.Register();
        GameStart.Run();
        var player = new SceneObject("Player");
        player.AddComponent<Presses>();
        Scenery.KeepAcrossScenes(player);
    });

    /// Looks around once a second, and uses the first thing that asks for an answer.
    sealed class Presses : Component
    {
        double next;

        protected override void WhenUpdated()
        {
            if (Clock.RealTime < next)
                return;
            next = Clock.RealTime + 1.5;
            if (Scenery.FindComponent<UIViewCardSelectContainer>() is { IsShow: true } choice && choice.GetViewCardItems().GetItems() is { Count: > 0 } cards)
                cards[Luck.Range(0, cards.Count)].cardButton.Click();
            else if (Scenery.FindComponent<UiViewRevive>() is { IsShow: true } revive)
                revive.Close.Click();
            else if (Scenery.FindComponent<UiViewsIngameResult>() is { IsShow: true } result)
                result.ButtonClose.Click();
            else if (Scenery.FindComponent<UiViewPopupUpgradeHero>() is { IsShow: true } warning)
                warning.BattleButton.Click();
            else if (Scenery.FindComponent<UiViewsMainMenuLocations>() is { IsShow: true } map)
                map.ButtonBattle.Click();
            else if (ServicesHub.Instance.LevelService.ActiveLevelController is not null && !this.GetComponent<Guide>().Exists())
                SceneObject.AddComponent<Guide>();
        }
    }
}
