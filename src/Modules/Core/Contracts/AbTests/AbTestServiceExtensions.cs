namespace Modules.General.Abstraction;

public static class AbTestServiceExtensions
{
    /// Null, too, while there is no service or it is not ready, and for a record that nobody registered.
    public static T? FindTestData<T>(this IAbTestService? service) where T : class, IAbTestData =>
        service is { IsReady: true } ? service.TestsData.Values.OfType<T>().FirstOrDefault() : null;
}
