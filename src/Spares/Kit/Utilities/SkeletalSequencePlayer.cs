using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Plays several animations of a skeleton one after another.</summary>
public static class SkeletalSequencePlayer
{
    public sealed class Data
    {
        public Skeleton? skeletonGraphic;
        /// <summary>The names of the animations, in the order in which they are played.</summary>
        public List<string> animationsSequence = [];
    }

    public static void Play(Data data, int trackIndex, bool shouldLoopEnd)
    {
        var names = data.animationsSequence;
        for (int i = 0; i < names.Count; i++)
        {
            bool loops = shouldLoopEnd && i == names.Count - 1;
            if (i > 0)
            {
                data.skeletonGraphic.SafeAddAnimation(names[i], trackIndex, loops, delay: Skeleton.LengthOf(names[i - 1]));
                continue;
            }
            data.skeletonGraphic.InitializeSkeletonAnimation(overwrite: true);
            data.skeletonGraphic.SafeSetAnimation(names[i], trackIndex, loops);
        }
    }
}
