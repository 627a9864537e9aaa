using System.Numerics;

namespace Brakkel.Battle.Characters;

/// <summary>Packs circles of different sizes around a point. All are pulled towards it and push each other away where they overlap.</summary>
public sealed class CirclesGravityPacker
{
    const int PackSteps = 1000;
    const float Gravity = 0.001f, Repulsion = 0.003f;

    readonly Dictionary<object, Circle> circles = [];
    readonly Vector2 gravityPoint = Vector2.Zero;

    public IReadOnlyDictionary<object, Circle> Circles => circles;

    /// <summary>The radius of the smallest circle around the point that contains all circles.</summary>
    public float PackRadius { get; set; }

    public void AddCircle(object key, float radius) => circles.Add(key, new() { R = radius });
    public void RemoveCircle(object key) => circles.Remove(key);

    public void ClearCircles()
    {
        circles.Clear();
        PackRadius = 0;
    }

    public void Pack()
    {
        Circle[] all = [.. circles.Values];
        for (int i = 0; i < PackSteps; i++)
            Step(all);
        PackRadius = 0;
        foreach (var circle in all)
            PackRadius = Math.Max(PackRadius, Vector2.Distance(circle.Position, gravityPoint) + circle.R);
    }

    void Step(Circle[] all)
    {
        foreach (var a in all)
            foreach (var b in all)
                if (Vector2.Distance(a.Position, b.Position) < a.R + b.R)
                    a.ApplyForce((a.Position - b.Position) * Repulsion);
        foreach (var circle in all)
        {
            circle.ApplyForce((gravityPoint - circle.Position) * Gravity);
            circle.Update();
        }
    }

    public sealed class Circle
    {
        const float Damping = 0.85f;

        Vector2 velocity, appliedForce;

        /// <summary>The x and z coordinates on the ground.</summary>
        public Vector2 Position;
        public float R;

        public void ApplyForce(Vector2 force) => appliedForce += force;

        public void Update()
        {
            velocity += appliedForce;
            Position += velocity;
            velocity *= Damping;
            appliedForce = Vector2.Zero;
        }

        public void SetPositionFrom3DYUp(Vector3 position) => Position = new(position.X, position.Z);
        public Vector3 GetPosition3DYUp() => new(Position.X, 0, Position.Y);
    }
}
