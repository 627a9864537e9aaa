namespace Brakkel.Engine;

/// <summary>Keeps its object at the position and rotation of a bone.</summary>
public sealed class BoneFollower : Component
{
    public Skeleton Skeleton { get; set; } = null!;
    public string Bone { get; set; } = "";

    protected internal override void WhenLateUpdated()
    {
        if (Skeleton.Exists() && Skeleton.FindBone(Bone) is { } bone)
            Transform.SetPositionAndRotation(bone.Position, bone.Rotation);
    }
}
