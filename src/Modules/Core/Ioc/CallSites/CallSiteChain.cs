using System.Text;

namespace Brakkel.Core;

/// <summary>The classes whose constructors are being examined, each needed by the one before. A class that appears twice depends on itself.</summary>
sealed class CallSiteChain
{
    readonly List<Type> services = [];

    public void Add(Type implementationType)
    {
        if (services.Contains(implementationType))
            throw new InvalidOperationException(CreateCircularDependencyExceptionMessage(implementationType));
        services.Add(implementationType);
    }

    public bool Remove(Type implementationType) => services.Remove(implementationType);

    public string CreateCircularDependencyExceptionMessage(Type type)
    {
        var message = new StringBuilder().AppendLine(ServiceProviderUtilities.CircularDependencyExceptionMessageFormat(type));
        foreach (var service in services)
            message.AppendLine($"{service} ->");
        return message.Append(type).ToString();
    }
}
