using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Makes a figure walk from spot to spot, and move its legs as fast as it goes.</summary>
sealed class Stroller : Component
{
    public Vector3[] Spots = [];
    int next;
    double pause;
    float stride;
    Vector3 former;

    /// <summary>Adds a figure that can walk but has no destination yet.</summary>
    public static WalkingAgent Add(string figure, Vector3 at, float speed, float radius = 0.4f)
    {
        var renderer = new SceneObject(figure).AddComponent<FigureRenderer>();
        renderer.Figure = figure;
        renderer.Transform.Position = at;
        var agent = renderer.SceneObject.AddComponent<WalkingAgent>();
        (agent.Speed, agent.Radius) = (speed, radius);
        return agent;
    }

    protected override void WhenUpdated()
    {
        var agent = this.GetComponent<WalkingAgent>()!;
        if (!agent.HasPath && !agent.IsPathPending && Clock.Time >= pause && Spots.Length > 0)
        {
            agent.Destination = Spots[next++ % Spots.Length];
            pause = Clock.Time + 0.4;
        }
        var figure = this.GetComponent<FigureRenderer>()!;
        float way = Vector3.Distance(Transform.Position, former);
        former = Transform.Position;
        bool walks = agent.Velocity.Length() > 0.3f;
        stride += walks ? way * 0.55f : Clock.Delta;
        if (figure.Model?.Clip(walks ? "walk" : "idle") is not { } clip)
            return;
        figure.Pose.Rest();
        clip.Apply(stride, figure.Pose);
        figure.Settle();
    }
}
