using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>The services that the start-up queue starts. Their order is declared by the services themselves.</summary>
public sealed class InitializationQueueConfiguration : ScriptableSingleton<InitializationQueueConfiguration>
{
    List<ServiceBinding> serviceBindings = [];

    public IReadOnlyList<ServiceBinding> ServiceBindings => serviceBindings;

    public ServiceBinding? GetBinding(Type type) => serviceBindings.Find(b => b.FindClass() == type);

    /// <summary>Adds a service, or changes its entry when its class is already listed.</summary>
    public void AddBinding(Type serviceClass, SceneObject? serviceTemplate = null, DataAsset? serviceAsset = null, SupportedPlarforms supportedPlarforms = SupportedPlarforms.All)
    {
        var binding = GetBinding(serviceClass);
        if (binding is null)
            serviceBindings.Add(binding = new() { serviceClass = serviceClass.FullName! });
        (binding.serviceTemplate, binding.serviceAsset, binding.supportedPlarforms) = (serviceTemplate, serviceAsset, supportedPlarforms);
    }

    public void RemoveBinding(Type type) => serviceBindings.RemoveAll(b => b.FindClass() == type);

    public sealed class ServiceBinding
    {
        /// <summary>The name of the service's class, with its namespace when other classes have the same name.</summary>
        public string serviceClass = "";
        /// <summary>The template that is copied to create the service, which is one of its components.</summary>
        public SceneObject? serviceTemplate;
        /// <summary>The asset that serves as the service itself.</summary>
        public DataAsset? serviceAsset;
        public SupportedPlarforms supportedPlarforms = SupportedPlarforms.All;

        /// <summary>Returns null when the program has no such class.</summary>
        public Type? FindClass() => DataClasses.Find(serviceClass, typeof(object));
    }
}
