using System.Numerics;

namespace Brakkel.Engine;

/// Feet for an object: they find the way to a destination over the room's ground and keep out of each other's.
/// Moved by others in between, the agent goes on from where its object then is. Switched off or away from the ground,
/// it keeps its settings and does nothing.
public sealed class WalkingAgent : Component
{
    /// Seconds between two searches while the way is blocked or the destination moves.
    const float SearchPause = 0.1f;
    /// Closer than this counts as there, also with a stopping distance of 0.
    const float There = 0.03f;
    /// Feet stop faster than they start.
    const float Braking = 3;
    /// Seconds of standing in a throng until it squeezes through.
    const float Patience = 1.5f;
    /// Radians a second by which a runner changes his way.
    const float Nimbleness = 12;

    public float Speed = 3.5f, Acceleration = 8, StoppingDistance, Radius = 0.5f;
    /// Degrees a second.
    public float AngularSpeed = 360;
    /// Who has the smaller number goes first; the others make way.
    public int AvoidancePriority = 50;
    public bool AvoidsOthers = true;
    /// Turns the object to where it goes.
    public bool TurnsObject = true;
    /// Without it only <see cref="NextPosition"/> moves, and somebody else brings the object there.
    public bool MovesObject = true;

    /// Halts on its way. A new destination, or false, lets it go on.
    public bool IsStopped { get; set; }

    public bool HasPath => path.Count > 0;

    /// A destination is set and its way not yet searched; that happens in the same frame.
    public bool IsPathPending { get; private set; }

    /// The way does not lead all the way.
    public bool IsPathPartial { get; private set; }

    public bool IsOnMesh => IsWorking && Crowd.IsOnMesh(Transform.Position);

    public Vector3 NextPosition => new(Place.X, Walking.Mesh.Height, Place.Y);

    /// Where it is going; its own place when it is going nowhere.
    public Vector3 Destination
    {
        get => destination ?? Transform.Position;
        set
        {
            IsStopped = false;
            steering = null;
            if (destination == value && (HasPath || IsPathPending))
                return;
            destination = value;
            IsPathPending = true;
        }
    }
    Vector3? destination;

    /// Along the way, up to the destination itself.
    public float RemainingDistance
    {
        get
        {
            if (IsPathPending && IsOnMesh)
                Search(Ground(Transform.Position));
            float sum = 0;
            var at = Ground(Transform.Position);
            for (int i = turn; i < path.Count; at = path[i++])
                sum += Vector2.Distance(at, path[i]);
            return sum;
        }
    }

    public void ResetPath()
    {
        path.Clear();
        (destination, steering, IsPathPending, IsPathPartial) = (null, null, false, false);
    }

    /// Setting it steers directly, without a path, for as long as it is set in every physics step.
    public Vector3 Velocity
    {
        get => new(Pace.X, 0, Pace.Y);
        set
        {
            steering = Ground(value);
            steeredUntil = Clock.Time + 2 * Clock.Step;
        }
    }
    Vector2? steering;
    double steeredUntil;

    /// Puts the object on the ground nearest to a point, without walking. Its way is forgotten.
    public bool Warp(Vector3 position)
    {
        ResetPath();
        Pace = default;
        if (!Walking.Nearest(position, out var nearest))
            return false;
        Transform.Position = nearest;
        Place = Ground(nearest);
        return true;
    }

    readonly List<Vector2> path = [];
    int turn, version;
    double nextSearch;

    /// On the ground plane: where it is, how fast it goes, and how it would go if it were alone.
    internal Vector2 Place, Pace, Wish;
    internal bool IsSteered => steering is not null;
    internal bool IsStanding { get; private set; }
    internal RigidBody? Body;

    internal static Vector2 Ground(Vector3 v) => new(v.X, v.Z);

    protected internal override void WhenEnabled()
    {
        Place = Ground(Transform.Position);
        Crowd.Agents.Add(this);
    }

    protected internal override void WhenDisabled()
    {
        Crowd.Agents.Remove(this);
        Pace = default;
        if (Body.Exists())
            Body.IsCarried = false;
        Body = null;
    }

    void Search(Vector2 from)
    {
        IsPathPending = false;
        turn = 0;
        version = Walking.Version;
        nextSearch = Clock.Time + SearchPause;
        IsPathPartial = !Walking.FindPath(from, Ground(destination!.Value), path);
    }

    /// How it wants to go on from its place.
    internal void Decide(float seconds)
    {
        if (steering is not null && Clock.Time > steeredUntil)
            steering = null;
        Wish = steering ?? (IsStopped || destination is null ? default : Follow());
        IsStanding = Wish == default;
        bool isStuck = !IsStanding && Pace.LengthSquared() < Wish.LengthSquared() * 0.1f;
        Hurry = Math.Clamp(Hurry + (isStuck ? seconds / Patience : -seconds), 0, 1);
    }

    /// From 0 to 1 while others hold it up.
    internal float Hurry;

    Vector2 Follow()
    {
        if (version != Walking.Version || (IsPathPending && (path.Count == 0 || !Bend())))
            Search(Place);
        if (path.Count == 0)
            return default;
        // As soon as the turn after next is in sight, the next one needs no visit.
        while (turn < path.Count - 1 && (Vector2.DistanceSquared(Place, path[turn]) < There * There || Walking.Mesh.IsClear(Place, path[turn + 1])))
            turn++;
        if (Clock.Time >= nextSearch && !Walking.Mesh.IsClear(Place, path[turn]))
            Search(Place);
        float left = RemainingDistance - MathF.Max(StoppingDistance, There);
        if (left <= 0 || path.Count == 0)
        {
            path.Clear();
            return default;
        }
        var way = path[turn] - Place;
        float length = way.Length();
        return length < 1e-5f ? default : way * (MathF.Min(Speed, MathF.Sqrt(2 * Acceleration * Braking * left)) / length);
    }

    /// A destination that moves a little only bends the end of the way; searching anew can wait.
    bool Bend()
    {
        var end = Ground(destination!.Value);
        if (Clock.Time >= nextSearch && path.Count > 1)
            return false;
        if (!Walking.Mesh.IsClear(path.Count > 1 ? path[^2] : Place, end))
            return Clock.Time < nextSearch;
        path[^1] = end;
        IsPathPending = IsPathPartial = false;
        return true;
    }

    /// Takes the speed that the others leave it, as far as its legs allow: it turns quickly and speeds up slowly,
    /// and so it keeps close to the corners that it runs around.
    internal void Go(Vector2 free, float seconds)
    {
        float speed = Pace.Length(), wanted = free.Length();
        if (steering is not null || speed < 0.01f || wanted < 0.01f)
        {
            Pace = steering is not null ? free : wanted < 0.01f ? Pace * (Towards(speed, 0, seconds) / MathF.Max(speed, 1e-5f)) : free * (Towards(speed, wanted, seconds) / wanted);
            return;
        }
        float angle = MathF.Atan2(Pace.X * free.Y - Pace.Y * free.X, Vector2.Dot(Pace, free));
        float turned = Math.Clamp(angle, -Nimbleness * seconds, Nimbleness * seconds);
        speed = Towards(speed, wanted * MathF.Max(MathF.Cos(angle - turned), 0), seconds);
        Pace = Vector2.Transform(Pace, Matrix3x2.CreateRotation(turned)) * (speed / Pace.Length());
    }

    float Towards(float speed, float wanted, float seconds) =>
        wanted > speed ? MathF.Min(wanted, speed + Acceleration * seconds) : MathF.Max(wanted, speed - Acceleration * Braking * seconds);

    internal void Face(float seconds)
    {
        if (TurnsObject && Pace.LengthSquared() > 0.04f)
            Transform.Rotation = Angles.Towards(Transform.Rotation, Angles.Look(new(Pace.X, 0, Pace.Y)), AngularSpeed * seconds);
    }
}
