using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Makes a figure walk in a circle, stop now and then, and attack again and again, even while walking.</summary>
sealed class Drill : Component
{
    public Vector3 Center;
    public float Radius = 0.75f, Speed = 1.5f, Every = 1.4f;
    float angle;
    double next;

    protected override void WhenStarted()
    {
        next = Clock.Time + 0.4 + (Center.X + Center.Z) * 0.13 % 0.8;
        angle = Center.X + Center.Z * 2;
    }

    protected override void WhenUpdated()
    {
        var animator = this.GetComponent<Animator>();
        bool walks = Clock.Time % 6 < 4;
        animator.SetBool("isWalking", walks);
        if (walks)
            angle += Speed / Radius * Clock.Delta;
        Transform.Position = Center + new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * Radius;
        Transform.EulerAngles = new(0, angle * 180 / MathF.PI + 90, 0);
        if (Clock.Time < next)
            return;
        next += Every;
        animator.SetTrigger("attack");
    }
}
