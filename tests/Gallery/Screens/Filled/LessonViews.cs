using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>The views of lessons, and of a squad that is put together by hand.</summary>
static class LessonViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Of<UiViewTutorial>("lesson", "tutorial", view => Teach(view, 0.72f, onTop: true)),
        FilledView.Of<UiViewTutorial>("lesson with the hand above", "tutorial", view => Teach(view, 0.2f, onTop: false)),
        FilledView.Of<PartyScreen>("squad by hand", "party-screen", static view =>
        {
            view.SetCardsCount("Archer", 2);
            view.SetCardsCount("Warrior", 1);
        }),
        FilledView.Of<UiViewsMainMenuParty>("squad by hand, as a page", "party", view =>
        {
            foreach (var card in DataHub.Instance.Squads.GetCardsInfoAsDictionary().Values.Take(7))
            {
                var row = view.CollectionPartyHeroItem.AddItem();
                (row.role.Text, row.counter.Text, row.icon.Sprite) = ($"{card.Name} (x{card.UnitsCount})", $"{view.CollectionPartyHeroItem.Count % 2}", card.RewardBigIcon);
            }
        }),
    ];

    /// <summary>Shows a lesson whose hand points at a button. Its distance from the window's upper edge is a share of the height.</summary>
    static void Teach(UiViewTutorial view, float down, bool onTop)
    {
        var canvas = view.GetComponentInParent<Canvas>()!.Rect;
        var target = RectTransform.New("Target", canvas);
        target.AnchorMin = target.AnchorMax = new(0.5f, 1 - down);
        view.TargetBubbleToTop(onTop);
        view.AnimateIn(showBubble: true);
        view.SetCharacter(DialogCharacterType.Granny);
        view.AnimateText(Goods.Text("Tutorial_Steer_1"));
        view.PointHandTo(target);
    }
}
