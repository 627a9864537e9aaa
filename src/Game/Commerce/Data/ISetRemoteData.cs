namespace Brakkel.Commerce;

public interface ISetRemoteData
{
    /// <summary>Sets the value from the text of a table cell.</summary>
    void SetRemoteData(string remoteDataString);
}
