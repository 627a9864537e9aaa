using System.Numerics;

namespace Brakkel.Engine;

/// Goes after a target like something on a soft spring that never swings beyond it.
/// The caller keeps the velocity between the calls and changes it no other way.
public static class Follow
{
    /// `smoothTime` is about how long it would take to get there; it is never faster than `maxSpeed`.
    public static Vector3 Damped(Vector3 current, Vector3 target, ref Vector3 velocity, float smoothTime, float maxSpeed, float seconds)
    {
        if (seconds <= 0)
            return current;
        smoothTime = Math.Max(smoothTime, 1e-4f);
        var gap = current - target;
        // The spring feels no more than what it could pull at the highest speed.
        float most = maxSpeed * smoothTime;
        if (gap.LengthSquared() > most * most)
            gap *= most / gap.Length();
        float stiffness = 2 / smoothTime, left = MathF.Exp(-stiffness * seconds);
        var pull = (velocity + stiffness * gap) * seconds;
        var next = current - gap + (gap + pull) * left;
        velocity = (velocity - stiffness * pull) * left;
        if (Vector3.Dot(target - current, next - target) <= 0)
            return next;
        velocity = Vector3.Zero;
        return target;
    }

    public static float Damped(float current, float target, ref float velocity, float smoothTime, float maxSpeed, float seconds)
    {
        var speed = new Vector3(velocity, 0, 0);
        float next = Damped(new Vector3(current, 0, 0), new(target, 0, 0), ref speed, smoothTime, maxSpeed, seconds).X;
        velocity = speed.X;
        return next;
    }
}
