using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Plays an effect again and again on its figure. Lasting effects are stopped after a while, and those of flying things fly.</summary>
sealed class EffectStand : Component
{
    const float Pause = 0.5f, Stay = 1.8f, Way = 2.6f;
    EffectPlayer player = null!;
    float speed;
    Vector3 home;
    double start;

    protected override void WhenStarted()
    {
        (home, start) = (Transform.Position, Clock.Time);
        player.Ended += _ => start = Clock.Time + Pause;
    }

    protected override void WhenUpdated()
    {
        float time = (float)(Clock.Time - start);
        if (time >= 0 && !player.IsAlive)
        {
            Transform.Position = home;
            player.Play();
            (start, time) = (Clock.Time, 0);
        }
        if (!player.IsPlaying)
            return;
        player.Told = time / 1.2f;
        Transform.Position = home + Transform.Forward * (speed * time);
        if (time > (speed > 0 ? Way / speed : Stay))
            player.Stop();
    }

    public static void Add(string effect, Vector3 at)
    {
        var pose = EffectPose.Of(effect);
        var place = new SceneObject(effect).Transform;
        place.EulerAngles = new(0, pose.Turn, 0);
        place.Position = at - place.Forward * (pose.Speed > 0 ? Way / 2 : 0);

        string figure = effect.StartsWith("Trail_")
            ? Assets.Load<SceneObject>("Prefabs/Bullets/Bullets_" + effect[6..])!.GetComponentInChildren<FigureRenderer>(includeInactive: true)!.Figure
            : pose.Figure;
        if (figure.Length > 0)
        {
            var body = LineUp.Stand(figure, place.Position + new Vector3(0, pose.Speed > 0 ? pose.Height : 0, 0), pose.Turn);
            body.GetComponent<ClipLoop>()!.Word = pose.Clip;
            body.Transform.SetParent(place);
        }

        var source = new SceneObject("Effect", place).Transform;
        source.LocalPosition = new(-pose.Side, pose.Height, pose.Ahead);
        var player = source.SceneObject.AddComponent<EffectPlayer>();
        (player.Effect, player.PlaysWhenEnabled, player.Text) = (effect, false, "128");
        var stand = place.SceneObject.AddComponent<EffectStand>();
        (stand.player, stand.speed) = (player, pose.Speed);
    }
}
