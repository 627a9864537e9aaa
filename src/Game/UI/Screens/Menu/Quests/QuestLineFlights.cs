using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Animates rows of quests that leave the list or enter it, in real time.</summary>
sealed class QuestLineFlights(UiViewQuests view)
{
    const float NextLine = 0.1f, Settling = 0.01f;

    /// <summary>Makes a row fly to the upper left while it grows and fades out. Once invisible, it returns to its place.</summary>
    public void Leave(UiViewQuestInfoItem line, Action complete)
    {
        var (place, group) = ((RectTransform)line.Transform, GroupOf(line));
        var (start, size) = (place.AnchoredPosition, place.Size);
        Tweens.Float(0, 1, view.AnimateQuestsDuration, share =>
        {
            place.LocalScale = new(1 + 2 * share);
            place.AnchoredPosition = start + new Vector2(-size.X, size.Y) * share;
            group.Alpha = 1 - share;
        }).Eased(Ease.InQuad).InRealTime().TiedTo(line).WhenCompleted(() => Tweens.After(view.AnimateQuestsDelay, () =>
        {
            (place.LocalScale, place.AnchoredPosition) = (Vector3.One, start);
            complete();
        }, realTime: true));
    }

    /// <summary>Makes rows slide in from the left, one after another, after the list has laid them out.</summary>
    public void Come(IReadOnlyList<UiViewQuestInfoItem> lines, LayoutGroup? list = null)
    {
        foreach (var line in lines)
            GroupOf(line).Alpha = 0;
        Tweens.After(Settling, () =>
        {
            if (list.Exists())
                list.IsOn = false;
            for (int i = 0; i < lines.Count; i++)
                Come(lines[i], i * NextLine);
            Tweens.After((lines.Count - 1) * NextLine + view.AnimateQuestsDuration, () =>
            {
                if (list.Exists())
                    list.IsOn = true;
            }, realTime: true);
        }, realTime: true).TiedTo(view);
    }

    void Come(UiViewQuestInfoItem line, float delay)
    {
        if (!line.Exists())
            return;
        var (place, group) = ((RectTransform)line.Transform, GroupOf(line));
        var end = place.AnchoredPosition;
        Tweens.Float(1, 0, view.AnimateQuestsDuration, left =>
        {
            place.AnchoredPosition = end - new Vector2(view.AnimateQuestsOffset * left, 0);
            group.Alpha = 1 - left;
        }).Eased(Ease.OutQuad).Delayed(delay).InRealTime().TiedTo(line).WhenCompleted(() => line.newQuestVfx.GetComponent<UiParticles>()?.Play());
    }

    static CanvasGroup GroupOf(UiViewQuestInfoItem line) => line.SceneObject.GetOrAddComponent<CanvasGroup>();
}
