namespace Modules.General.Abstraction;

/// <summary>Asks the player for consent and keeps the answer.</summary>
public interface IPrivacyManager
{
    bool IsPrivacyButtonAvailable { get; }
    bool WasPersonalDataDeleted { get; set; }

    /// <summary>Calls back with whether there is a page with the terms and the policy, and with its address.</summary>
    void GetTermsAndPolicyURI(Action<bool, string> callback);
}
