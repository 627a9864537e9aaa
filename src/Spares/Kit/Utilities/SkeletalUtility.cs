using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Methods for skeletons in the interface and in the world. The `Safe…` methods ignore missing skeletons and animations.</summary>
public static class SkeletalUtility
{
    public static void SafeSetAnimation(this Skeleton? skeleton, string name, int trackIndex = 0, bool loop = false, Action? callback = null)
    {
        if (CanPlay(skeleton, name, out var state))
            state.SetAnimation(trackIndex, name, loop).AddCompleteCallback(callback);
    }

    /// <summary>`delay` is counted from the start of the previous animation; 0 waits until that has ended.</summary>
    public static void SafeAddAnimation(this Skeleton? skeleton, string name, int trackIndex = 0, bool loop = false, Action? callback = null, float delay = 0)
    {
        if (CanPlay(skeleton, name, out var state))
            state.AddAnimation(trackIndex, name, loop, delay).AddCompleteCallback(callback);
    }

    static bool CanPlay(Skeleton? skeleton, string name, out SkeletonState state)
    {
        state = skeleton.Exists() ? skeleton.State! : null!;
        if (state is null)
            CustomDebug.Log($"Skeleton asset {skeleton} corrupted!");
        else if (!Skeleton.HasAnimation(name))
            CustomDebug.Log($"No animation {name} for asset {skeleton}!");
        else
            return true;
        return false;
    }

    /// <summary>Calls back only once, even if the animation is repeated.</summary>
    public static void AddCompleteCallback(this SkeletonEntry entry, Action? callback)
    {
        if (callback is null)
            return;
        entry.Completed += Call;

        void Call(SkeletonEntry completed)
        {
            callback();
            completed.Completed -= Call;
        }
    }

    /// <summary>Calls back only once.</summary>
    public static void AddEndCallback(this SkeletonEntry entry, Action? callback)
    {
        if (callback is null)
            return;
        entry.Ended += Call;

        void Call(SkeletonEntry ended)
        {
            callback();
            ended.Ended -= Call;
        }
    }

    public static void SafeRefreshSkeleton(this Skeleton? skeleton)
    {
        if (skeleton.Exists())
            skeleton.Refresh();
    }

    /// <summary>Does nothing when the slot has no such picture.</summary>
    public static void SetAttachment(this Skeleton skeleton, string slotName, string attachmentName) => skeleton.Attach(slotName, attachmentName);

    /// <summary>Returns the position of the bone, or that of the skeleton when there is no such bone.</summary>
    public static Vector3 BoneToWorldPosition(this Transform? bone, Transform skeleton) => (bone.Exists() ? bone : skeleton).Position;
    public static Vector3 BoneToWorldPosition(this string boneName, Skeleton skeleton) => skeleton.FindBone(boneName).BoneToWorldPosition(skeleton.Transform);

    public static BoneFollower InstantiateBoneFollower(this Skeleton skeleton, string boneName, Transform parent)
    {
        var made = skeleton.Transform is RectTransform ? RectTransform.New(boneName + "Fx", parent).SceneObject : new SceneObject(boneName + "Fx", parent);
        var follower = made.AddComponent<BoneFollower>();
        (follower.Skeleton, follower.Bone) = (skeleton, boneName);
        return follower;
    }

    /// <summary>Without `overwrite`, only skeletons that haven't been initialised yet are initialised.</summary>
    public static void InitializeSkeletonAnimation(this Skeleton? skeleton, bool overwrite)
    {
        if (skeleton.Exists() && (overwrite || skeleton.State is null))
            skeleton.Initialize();
    }

    public static SkeletonSkin? FindSkin(this string? name, Skeleton skeleton) => skeleton.Skins.Find(s => s.Name == name);
}
