namespace Brakkel.Engine;

/// What an animator moves: a figure, which is a component on the animator's object or below it.
/// An animator within the interface moves its own object and the elements below instead.
public interface IAnimated
{
    /// What a word of a state machine means here: "attack" is the clip "attack-slam" of an ogre. Null if it cannot do that.
    IClip? FindClip(string word);

    /// Runs in each frame in which the animator has gone on, without a window too.
    /// The pose is worked out only when it is wanted: by <see cref="Animator.Write"/>.
    void WhenAnimated(Animator animator);
}
