using System.Numerics;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Helpers;
using Brakkel.UI;

namespace Brakkel.Composition;

public sealed class MessageService : IMessageService, IDisposable
{
    const float FadeTime = 0.2f, Rise = 0.3f;

    readonly IEventsService eventsService;
    readonly MessageData messageData = DataHub.Instance.Messages;

    public MessageService(IEventsService eventsService)
    {
        this.eventsService = eventsService;
        eventsService.MessageEvents.OnMessageRequired += Show;
    }

    /// It comes up within the time, and fades away after it.
    void Show(Transform root, Vector3? position, string? messageType, string text, float showDuration)
    {
        // Not everything that happens has words, and some scenes have no viewer.
        if (messageType is null || GameSceneRefs.Instance is not { gameCamera: { } camera })
            return;
        var shown = SceneObjectPool.Get(messageData.GetMessagePath(messageType));
        var message = shown.GetComponent<IngameMessage>()!;
        var at = shown.Transform;
        at.SetParent(root);
        if (position is { } place)
            at.Position = place;
        message.Initialize(text, camera.Transform);

        // All of them end when the message is taken back early: the next one that uses it begins anew.
        var label = message.Label;
        label.Alpha = 0;
        Fade(0, 1);
        at.LocalMoveTo(at.LocalPosition + at.Up * Rise, showDuration).TiedTo(shown);
        Fade(1, 0).Delayed(showDuration).WhenCompleted(() =>
        {
            Tweens.Kill(at);
            SceneObjectPool.Deactivate(shown);
        });

        ShareTween Fade(float from, float to) => Tweens.Float(from, to, FadeTime, alpha => label.Alpha = alpha).On(at).TiedTo(shown);
    }

    public void Dispose() => eventsService.MessageEvents.OnMessageRequired -= Show;
}
