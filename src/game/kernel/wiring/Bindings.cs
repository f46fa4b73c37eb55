using Autofac;
using Autofac.Builder;
using Binding = Autofac.Builder.IRegistrationBuilder<
    object, Autofac.Builder.ConcreteReflectionActivatorData, Autofac.Builder.SingleRegistrationStyle>;

namespace Orvanta.Core;

/// <summary>
/// Registration helpers for installers. The <see cref="InjectAttribute">[Inject]</see> members of what is bound here are filled after
/// all constructors of the resolve operation have run, which allows circular dependencies.
/// </summary>
public static class Bindings
{
    /// <summary>A singleton, registered as its own type and all its interfaces.</summary>
    public static Binding BindSingle<T>(this ContainerBuilder builder) where T : class =>
        builder.BindNew<T>().AsSelf().AsImplementedInterfaces().SingleInstance();

    /// <summary>A singleton, registered as <typeparamref name="TService"/> only.</summary>
    public static Binding BindSingle<TService, T>(this ContainerBuilder builder) where TService : class where T : class, TService =>
        builder.BindNew<T>().As<TService>().SingleInstance();

    /// <summary>A new instance for each resolve; inject a <c>Func</c> of it to create many.</summary>
    public static Binding BindNew<T>(this ContainerBuilder builder) where T : class => BindNew(builder, typeof(T));

    /// <summary>An existing instance, registered as its own type and all its interfaces.</summary>
    public static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> BindInstance<T>(
        this ContainerBuilder builder, T instance)
        where T : class =>
        builder.RegisterInstance(instance).AsSelf().AsImplementedInterfaces();

    /// <summary>Untyped, because Autofac's typed builder makes the runtime load several generic types for each binding.</summary>
    static Binding BindNew(ContainerBuilder builder, Type type) =>
        builder.RegisterType(type).OnActivated(made => Injector.Inject(made.Instance, made.Context));
}
