namespace Modules.General.Abstraction;

/// Asks whether the player may be followed from one program to the next.
public interface IAtTrackingManager
{
    UserAuthorizationStatus AuthorizationStatus { get; }
    void Initialize(Action onCompleteCallback);
}
