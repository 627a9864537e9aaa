namespace Brakkel.Commerce;

public interface ISetRemoteData
{
    /// Takes the value's text from a table.
    void SetRemoteData(string remoteDataString);
}
