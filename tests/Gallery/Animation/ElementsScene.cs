using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Interface elements that are animated by state machines, as figures are: a chest reveals a card, and small icons draw attention.</summary>
sealed class ElementsScene : GalleryScene
{
    public override string Name => "Animation: elements";
    public override float BestMoment => 2.72f;

    public override void Open()
    {
        var page = Page.Open("Elements");
        page.Image("scene/chest-opening", 0, 0, 1080, 1920);

        var chest = page.Group("Chest", 0, 0, 1080, 1920);
        chest.Image("icon/chest-rare-open", 310, 1060, 460, 460);
        chest.Image("scene/rays", 140, 200, 800, 800).SceneObject.Name = "VfxCardContainer";
        var card = chest.Group("AnimRewardContainer", 380, 400, 320, 462);
        card.Image("card/rare", 0, 0, 320, 462);
        card.Image("portrait/viking", 19, -17, 282, 353);
        card.Image("card/rare-plate", 0, 0, 320, 462);
        card.Text("x6", 30, 350, 262, 70, "button");
        Move(chest.On, "UiViewsChestReward.Animator", 2).Triggers = ["rewardTap"];

        Move(page.Image("icon/coin", 90, 60, 150, 150).Transform, "", 0.8f).Triggers = ["Activated"];
        Move(page.Image("icon/cards", 340, 60, 150, 150).Transform, "UiViewsMainMenuLocations.QuestsAnimator", 2).Switch = "Active";
        Move(page.Image("avatar/owl", 590, 60, 150, 150).Transform, "UiViewPvPBattle.rollAvatarAnimator", 1).Switch = "Active";
        var bubble = page.Group("Bubble", 800, 70, 220, 130);
        bubble.Image("panel/bubble", 0, 0, 220, 130);
        bubble.Text("show", 10, 20, 200, 70, "strong");
        Move(bubble.On, "Interface", 1).Triggers = ["show", "hide"];
    }

    static Switcher Move(Transform element, string machine, float every)
    {
        element.SceneObject.AddComponent<Animator>().Machine = machine;
        var switcher = element.SceneObject.AddComponent<Switcher>();
        switcher.Every = every;
        return switcher;
    }
}
