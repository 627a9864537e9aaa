using Brakkel.Engine;
using Modules.General.HelperClasses.InternalSingleton;

namespace Brakkel.Core;

/// The base of managers that exist once; T is the manager's own class.
/// Whoever asks first gets one made, unless the scene has brought its own.
/// A subclass that overrides the creation or destruction callback calls the base's first.
public abstract class SingletonComponent<T> : Component, ISingletonComponent where T : SingletonComponent<T>
{
    /// Null once the last instance has been destroyed: nothing revives a manager while the program ends.
    public static T? Instance => EngineSingleton<T>.GetSingleton(autoCreate: true);

    /// Never makes one.
    public static T? InstanceIfExist => EngineSingleton<T>.GetSingleton(autoCreate: false);

    public static bool HasFoundInstance => EngineSingleton<T>.HasFoundInstance;

    public virtual bool IsSingletonObject => true;

    protected override void WhenCreated()
    {
        if (IsSingletonObject)
            EngineSingleton<T>.InternalAwake((T)this);
    }

    protected override void WhenDestroyed()
    {
        if (IsSingletonObject)
            EngineSingleton<T>.InternalDestroy();
    }
}
