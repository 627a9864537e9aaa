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
    const float Patience = 2.5f;
    /// Radians a second by which a runner changes his way.
    const float Nimbleness = 12;

    float speed = 3.5f, acceleration = 8, angularSpeed = 360, stoppingDistance, radius = 0.5f;
    int avoidancePriority = 50;
    bool avoidsOthers = true, turnsObject = true, movesObject = true;

    public float Speed { get => speed; set => speed = value; }
    public float Acceleration { get => acceleration; set => acceleration = value; }
    /// Degrees a second.
    public float AngularSpeed { get => angularSpeed; set => angularSpeed = value; }
    public float StoppingDistance { get => stoppingDistance; set => stoppingDistance = value; }
    public float Radius { get => radius; set => radius = value; }
    /// Who has the smaller number goes first; the others make way.
    public int AvoidancePriority { get => avoidancePriority; set => avoidancePriority = value; }
    public bool AvoidsOthers { get => avoidsOthers; set => avoidsOthers = value; }
    /// Turns the object to where it goes.
    public bool TurnsObject { get => turnsObject; set => turnsObject = value; }
    /// Without it only <see cref="NextPosition"/> moves, and somebody else brings the object there.
    public bool MovesObject { get => movesObject; set => movesObject = value; }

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
            var at = Ground(Transform.Position);
            if (IsPathPending && IsOnMesh && !Bend(at))
                Search(at);
            return Left(at);
        }
    }

    float Left(Vector2 at)
    {
        float sum = 0;
        for (int i = turn; i < path.Count; at = path[i++])
            sum += Vector2.Distance(at, path[i]);
        return sum;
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
        Hurry = Math.Clamp(Hurry + (isStuck ? seconds / Patience : -seconds), 0, Jammed);
    }

    /// Grows while others hold it up: at 1 it squeezes through, and if that does not help for as long again, it is jammed.
    internal float Hurry;
    const float Jammed = 2;
    internal bool IsJammed => Hurry >= Jammed;

    /// Its place in the crowd.
    internal int Number;

    Vector2 Follow()
    {
        // For those who hunt a moving goal, a way that is a little old will do.
        bool isOld = IsPathPending && !Bend(Place);
        if (version != Walking.Version || (isOld && (path.Count == 0 || Clock.Time >= nextSearch)))
            Search(Place);
        if (path.Count == 0)
            return default;
        // As soon as the turn after next is in sight, the next one needs no visit.
        while (turn < path.Count - 1 && Walking.Mesh.IsClear(Place, path[turn + 1]))
            turn++;
        if (Clock.Time >= nextSearch && !Walking.Mesh.IsClear(Place, path[turn]))
            Search(Place);
        float left = Left(Place) - MathF.Max(StoppingDistance, There);
        if (left <= 0 || path.Count == 0)
        {
            path.Clear();
            return default;
        }
        var way = path[turn] - Place;
        float length = way.Length();
        return length < 1e-5f ? default : way * (MathF.Min(Speed, MathF.Sqrt(2 * Acceleration * Braking * left)) / length);
    }

    /// A destination in sight needs no search: the way's last piece is bent towards it.
    bool Bend(Vector2 from)
    {
        var end = Ground(destination!.Value);
        if (path.Count - turn > 1 || version != Walking.Version || !Walking.Mesh.IsClear(from, end))
            return false;
        path.Clear();
        path.Add(end);
        (turn, IsPathPending, IsPathPartial) = (0, false, false);
        return true;
    }

    /// Takes the speed that the others leave it, as far as its legs allow: it turns quickly and speeds up slowly,
    /// and so it keeps close to the corners that it runs around.
    internal void Go(Vector2 free, float seconds)
    {
        float pace = Pace.Length(), wanted = free.Length();
        if (steering is not null)
        {
            Pace = free;
            return;
        }
        if (pace < 0.01f || wanted < 0.01f)
        {
            // Starts along the new way, or runs out along the old one.
            var way = wanted < 0.01f ? Pace : free;
            float length = way.Length();
            Pace = length < 1e-4f ? default : way * (Towards(pace, wanted < 0.01f ? 0 : wanted, seconds) / length);
            return;
        }
        float angle = MathF.Atan2(Pace.X * free.Y - Pace.Y * free.X, Vector2.Dot(Pace, free));
        float turned = Math.Clamp(angle, -Nimbleness * seconds, Nimbleness * seconds);
        pace = Towards(pace, wanted * MathF.Max(MathF.Cos(angle - turned), 0), seconds);
        Pace = Vector2.Transform(Pace, Matrix3x2.CreateRotation(turned)) * (pace / Pace.Length());
    }

    float Towards(float pace, float wanted, float seconds) =>
        wanted > pace ? MathF.Min(wanted, pace + acceleration * seconds) : MathF.Max(wanted, pace - acceleration * Braking * seconds);

    /// The eyes follow the feet calmly: side steps in a throng do not shake the whole figure.
    internal void Face(float seconds)
    {
        heading += (Pace - heading) * MathF.Min(seconds * 6, 1);
        if (TurnsObject && heading.LengthSquared() > 0.1f)
            Transform.Rotation = Angles.Towards(Transform.Rotation, Angles.Look(new(heading.X, 0, heading.Y)), AngularSpeed * seconds);
    }
    Vector2 heading;
}
