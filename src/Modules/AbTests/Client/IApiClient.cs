namespace Modules.AbTests;

public interface IApiClient
{
    /// The player's group; null before the first answer, and for one who has none yet.
    string? LocalManifestGroup { get; }

    /// What holds from now on; null where there is nothing yet. What must be stored is entered into the data.
    Task<AbTestManifest?> RequestAbTestManifestAsync(AbTestServiceData serviceData, CancellationToken cancellationToken);
}
