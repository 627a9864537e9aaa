using Brakkel.Engine;

namespace Brakkel.Core;

/// Which services the start-up queue starts. Their order is their own affair.
public sealed class InitializationQueueConfiguration : ScriptableSingleton<InitializationQueueConfiguration>
{
    List<ServiceBinding> serviceBindings = [];

    public IReadOnlyList<ServiceBinding> ServiceBindings => serviceBindings;

    public ServiceBinding? GetBinding(Type type) => serviceBindings.Find(b => b.FindClass() == type);

    /// Changes the entry of a class that is listed already.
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
        /// Its name, with the namespace where others bear the same.
        public string serviceClass = "";
        /// The service is a component of a copy of this.
        public SceneObject? serviceTemplate;
        /// The service is this asset itself.
        public DataAsset? serviceAsset;
        public SupportedPlarforms supportedPlarforms = SupportedPlarforms.All;

        /// Null where the program has no such class.
        public Type? FindClass() => DataClasses.Find(serviceClass, typeof(object));
    }
}
