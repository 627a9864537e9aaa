using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.UI;

/// <summary>Shows "Miss" where a character has dodged a shot.</summary>
public sealed class UiFxViewPresenter(IEventsService eventsService) : UiPresenter<UiFxView>
{
    const string MissedText = "Miss";

    public override void Initialize()
    {
        base.Initialize();
        eventsService.BulletsEvents.OnCharacterDodgedBullet.Subscribe(ShowMiss).AddTo(Disposables);
    }

    void ShowMiss(ICharacterManager character)
    {
        if (Camera.Main is { } camera && camera.WorldToScreen(character.Root.Transform.Position) is { Z: > 0 } place)
            MissedAnimation(MissedText, place with { Z = 0 });
    }

    public void MissedAnimation(string text, Vector3 screenPosition) => View.MissedAnimation(text, screenPosition);
}
