using Autofac;
using Autofac.Builder;

namespace Orvanta.Core;

/// <summary>
/// How installers bind the studio's services. Whatever is bound here has its <see cref="InjectAttribute">[Inject]</see>
/// members filled once all constructors of the request have run, so services may know each other in a circle.
/// </summary>
public static class Bindings
{
    /// <summary>One object, found under its own type and every interface it has.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindSingle<T>(
        this ContainerBuilder builder)
        where T : class =>
        builder.BindNew<T>().AsSelf().AsImplementedInterfaces().SingleInstance();

    /// <summary>One object, found under <typeparamref name="TService"/> alone.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindSingle<TService, T>(
        this ContainerBuilder builder)
        where TService : class
        where T : class, TService =>
        builder.BindNew<T>().As<TService>().SingleInstance();

    /// <summary>A new object for each request; ask for a <c>Func</c> of it to make many.</summary>
    public static IRegistrationBuilder<T, ConcreteReflectionActivatorData, SingleRegistrationStyle> BindNew<T>(
        this ContainerBuilder builder)
        where T : class =>
        builder.RegisterType<T>().OnActivated(made => Injector.Inject(made.Instance, made.Context));

    /// <summary>An object that stands already, found under its own type and every interface it has.</summary>
    public static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> BindInstance<T>(
        this ContainerBuilder builder, T instance)
        where T : class =>
        builder.RegisterInstance(instance).AsSelf().AsImplementedInterfaces();
}
