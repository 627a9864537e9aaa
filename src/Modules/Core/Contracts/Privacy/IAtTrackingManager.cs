namespace Modules.General.Abstraction;

/// <summary>Asks the player for permission to track them across apps.</summary>
public interface IAtTrackingManager
{
    UserAuthorizationStatus AuthorizationStatus { get; }
    void Initialize(Action onCompleteCallback);
}
