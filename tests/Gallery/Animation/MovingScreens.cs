using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>A screen of the game with its own animation, which starts again and again.</summary>
abstract class MovingScreenScene(string view, string element, string machine, float bestMoment, string parameter = "") : GalleryScene
{
    public override string Name => $"Animation: {view}";
    public override float BestMoment => bestMoment;

    public override void Open()
    {
        ScreenPages.UseTexts();
        var moved = ScreenPages.Show(view).GetComponentsInChildren<RectTransform>(includeInactive: true).Find(r => r.SceneObject.Name == element)!;
        moved.SceneObject.AddComponent<Animator>().Machine = machine;
        moved.SceneObject.AddComponent<StartsAgain>().Parameter = parameter;
    }
}

sealed class RewardsMove() : MovingScreenScene("rewards", "Animator", "UiViewRewards.Animator", 0.2f);
sealed class CardGrows() : MovingScreenScene("card-upgrade", "ViewAnimator", "UiViewCardsUpgrade.ViewAnimator", 1.05f);
sealed class CardsAreDealt() : MovingScreenScene("cards", "viewAnimator", "UIViewsIngameCardSelectBase.viewAnimator", 0.4f, "Three");
sealed class DuelIsAnnounced() : MovingScreenScene("duel-brief", "Body", "DuelBrief", 0.15f);
