using Brakkel.Core;

namespace Brakkel.Tests;

public class ServiceContainerTests
{
    interface ITool;
    class Hammer : ITool;
    class Saw : ITool;
    class File : ITool;

    class Lamp(List<string> log, string name) : IDisposable { public void Dispose() => log.Add(name); }
    class Torch(List<string> log) : Lamp(log, "torch");
    class Lantern(List<string> log) : Lamp(log, "lantern");

    readonly ServiceContainer container = new();

    [Fact]
    public void The_latest_binding_answers_and_a_list_has_all_of_them()
    {
        Assert.Equal(3, container.Count);
        Assert.Null(container.GetService<ITool>());
        Assert.Null(container.GetServices<ITool>());
        container.AddSingletonService<Hammer, ITool>();
        container.AddSingletonService<Saw, ITool>();
        container.AddTransientService<File, ITool>();
        Assert.IsType<File>(container.GetService<ITool>());
        Assert.Equal([typeof(Hammer), typeof(Saw), typeof(File)], container.GetRequiredServices<ITool>().Select(t => t.GetType()));

        Assert.False(container.RemoveService(new ServiceDescriptor<File>(ServiceLifetime.Singleton, [new(typeof(ITool), default)])));
        Assert.True(container.RemoveService(new ServiceDescriptor<File>(ServiceLifetime.Transient, [new(typeof(ITool), default)])));
        Assert.IsType<Saw>(container.GetService<ITool>());
        Assert.Equal(2, container.GetServices<ITool>()!.Count);
    }

    [Fact]
    public void The_container_offers_itself_to_scopes_too()
    {
        using var scope = container.CreateScope();
        var itself = container.GetRequiredService<IServiceContainer>();
        Assert.Same(itself, scope.GetService<IServiceProvider>());
        Assert.Same(itself, scope.GetService<IServiceScopeFactory>());
        Assert.Same(itself, scope.ServiceContainer);
    }

    [Theory]
    [InlineData(ServiceBindingOptions.None, ServiceBindingOptions.None, null)]
    [InlineData(ServiceBindingOptions.None, ServiceBindingOptions.Exclusive, "already reserved by other services")]
    [InlineData(ServiceBindingOptions.Exclusive, ServiceBindingOptions.None, "marked as exclusive")]
    [InlineData(ServiceBindingOptions.Exclusive, ServiceBindingOptions.Exclusive, "marked as exclusive")]
    public void A_refused_binding_leaves_nothing_behind(ServiceBindingOptions first, ServiceBindingOptions second, string? refusal)
    {
        container.AddSingletonService<Hammer, ITool>(first);
        var both = container.CreateService<Saw>().BindTo<Saw>().BindTo<ITool>(second);
        if (refusal is null)
            both.AsSingleton();
        else
            Assert.Contains(refusal, Assert.Throws<InvalidOperationException>(both.AsSingleton).Message);
        Assert.Equal(refusal is null, container.GetService<Saw>() is not null);
        Assert.Equal(refusal is null ? 5 : 4, container.Count);
    }

    [Fact]
    public void A_class_is_registered_once()
    {
        container.AddSingletonService<Hammer, ITool>();
        var error = Assert.Throws<InvalidOperationException>(() => container.AddTransientService<Hammer, Hammer>());
        Assert.Equal($"Unable to add a new service of type '{typeof(Hammer)}'. The service container already contains a service with the same type.", error.Message);
        Assert.Equal($"There is no service of type '{typeof(Saw)}'.", Assert.Throws<InvalidOperationException>(() => container.GetRequiredService<Saw>()).Message);
    }

    /// <summary>The service is asked for twice in one scope, once in another, and once in the container itself.</summary>
    [Theory]
    [InlineData(ServiceLifetime.Singleton, "1111")]
    [InlineData(ServiceLifetime.Scoped, "1123")]
    [InlineData(ServiceLifetime.Transient, "1234")]
    public void Instances_live_as_long_as_their_lifetime_says(ServiceLifetime lifetime, string expected)
    {
        container.CreateService<Hammer>().BindTo<ITool>().SetLifetime(lifetime).Apply();
        using IServiceScope one = container.CreateScope(), other = container.CreateScope();
        List<object> seen = [];
        Assert.Equal(expected, string.Concat(new IServiceProvider[] { one, one, other, container }.Select(provider =>
        {
            var tool = provider.GetRequiredService<ITool>();
            if (!seen.Contains(tool))
                seen.Add(tool);
            return seen.IndexOf(tool) + 1;
        })));
    }

    [Fact]
    public void Scopes_dispose_of_what_they_have_made_the_newest_first()
    {
        List<string> log = [];
        container.AddSingletonService<List<string>, List<string>>(log);
        container.AddSingletonService<Torch, Torch>();
        container.AddScopedService<Lantern, Lantern>();
        container.AddSingletonService<Lamp, Lamp>(new Lamp(log, "somebody else's"));
        var scope = container.CreateScope();
        scope.GetService<Torch>();
        scope.GetService<Lantern>();
        scope.GetService<Lamp>();
        container.GetService<Lantern>();

        scope.Dispose();
        scope.Dispose();
        Assert.Equal(["lantern"], log);
        Assert.Equal("IServiceProvider", Assert.Throws<ObjectDisposedException>(() => scope.GetService<Torch>()).ObjectName);
        var later = container.CreateScope();
        container.Dispose();
        Assert.Equal(["lantern", "lantern", "torch"], log);
        Assert.Equal("IServiceContainer", Assert.Throws<ObjectDisposedException>(() => later.GetService<Torch>()).ObjectName);
    }

    [Fact]
    public void Many_threads_get_one_singleton()
    {
        int made = 0;
        container.AddSingletonService<Hammer, ITool>(_ =>
        {
            Interlocked.Increment(ref made);
            return new Hammer();
        });
        var tools = new ITool[64];
        Parallel.For(0, tools.Length, i => tools[i] = container.GetRequiredService<ITool>());
        Assert.Equal(1, made);
        Assert.Single(tools.Distinct());
    }

    [Fact]
    public void A_builder_registers_under_the_class_that_it_knows()
    {
        object saw = new Saw();
        container.CreateService(saw).BindTo<Saw>().AsSingleton();
        container.CreateService<ITool>(new Hammer()).BindTo<ITool>().AsSingleton();
        Assert.Throws<InvalidOperationException>(() => container.AddSingletonService<Saw, Saw>());
        container.AddSingletonService<Hammer, Hammer>();
        Assert.NotSame(container.GetService<ITool>(), container.GetService<Hammer>());
    }

    [Fact]
    public void A_registration_can_be_checked_before_it_is_used()
    {
        var tool = new ServiceBinding(typeof(ITool), default);
        new ServiceEntity(new ServiceDescriptor<Saw>(ServiceLifetime.Transient, [tool])).Validate();
        Check<ArgumentException>("Bindings is null or empty.", new ServiceDescriptor<Saw>(new Saw(), []));
        Check<ArgumentException>($"Cannot instantiate implementation type '{typeof(ITool)}'.", new ServiceDescriptor<ITool>(ServiceLifetime.Scoped, [tool]));
        Check<InvalidCastException>($"A service of type '{typeof(Lamp)}' cannot be resolved by type '{typeof(ITool)}'. Ensure the service of type '{typeof(Lamp)}' inherits all required abstractions.",
            new ServiceDescriptor<Lamp>(ServiceLifetime.Scoped, [tool]));

        static void Check<T>(string message, IServiceDescriptor descriptor) where T : Exception =>
            Assert.Equal(message, Assert.Throws<T>(() => new ServiceEntity(descriptor).Validate()).Message);
    }
}
