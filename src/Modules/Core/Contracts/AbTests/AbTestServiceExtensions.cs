namespace Modules.General.Abstraction;

public static class AbTestServiceExtensions
{
    /// <summary>Returns the data of this class, or null when there is no service, it isn't ready yet, or no such data was registered.</summary>
    public static T? FindTestData<T>(this IAbTestService? service) where T : class, IAbTestData =>
        service is { IsReady: true } ? service.TestsData.Values.OfType<T>().FirstOrDefault() : null;
}
