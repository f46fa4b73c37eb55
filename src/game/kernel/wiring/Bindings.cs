using Autofac;
using Autofac.Builder;

namespace Orvanta.Core;

/// <summary>
/// Registration helpers for installers. The <see cref="InjectAttribute">[Inject]</see> members of what is bound here are filled after
/// all constructors of the resolve operation have run, which allows circular dependencies.
/// </summary>
public static class Bindings
{
    /// <summary>A singleton, registered as its own type and all its interfaces.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindSingle<T>(
        this ContainerBuilder builder)
        where T : class =>
        builder.BindNew<T>().AsSelf().AsImplementedInterfaces().SingleInstance();

    /// <summary>A singleton, registered as <typeparamref name="TService"/> only.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindSingle<TService, T>(
        this ContainerBuilder builder)
        where TService : class
        where T : class, TService =>
        builder.BindNew<T>().As<TService>().SingleInstance();

    /// <summary>A new instance for each resolve; inject a <c>Func</c> of it to create many.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindNew<T>(
        this ContainerBuilder builder)
        where T : class =>
        builder.RegisterType<T>().OnActivated(made => Injector.Inject(made.Instance, made.Context));

    /// <summary>An existing instance, registered as its own type and all its interfaces.</summary>
    public static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> BindInstance<T>(
        this ContainerBuilder builder, T instance)
        where T : class =>
        builder.RegisterInstance(instance).AsSelf().AsImplementedInterfaces();
}
