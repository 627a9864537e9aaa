namespace Brakkel.Core;

public interface IServiceScopeFactory
{
    /// <summary>Creates a scope. The caller must dispose it, which also disposes its scoped services.</summary>
    IServiceScope CreateScope();
}
