namespace Brakkel.Core;

public interface IServiceScopeFactory
{
    /// The caller disposes of it, and with it of the services that it has made.
    IServiceScope CreateScope();
}
