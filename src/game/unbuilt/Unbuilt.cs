using System.Reflection;
using Autofac;

namespace Orvanta.Kinetra.Modules;

/// <summary>The life cycle of a system that isn't written yet. This folder goes with the last of them.</summary>
public interface IUnbuilt
{
    void Initialize() { }
    void Initialze() { }
    void Tick() { }
    void Tick(float deltaTime) { }
    void Dispose() { }
}

/// <summary>The save block of a feature that isn't written yet.</summary>
public interface IUnbuiltPersistence<T> where T : new()
{
    T GeneratePersistentData() => new();
    T GeneratePersitentData() => new();
    T Save() => new();
    void LoadPersistentData(T data) { }
    void Load(T data) { }
}

/// <summary>Binds services that do nothing and answer with empty values, whatever members their interfaces gain.</summary>
public abstract class UnbuiltInstaller(params Type[] services) : Autofac.Module
{
    protected override void Load(ContainerBuilder builder)
    {
        foreach (var service in services)
            builder.RegisterInstance(DispatchProxy.Create(service, typeof(Idle))).As(service);
    }

    public class Idle : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
        {
            var type = targetMethod!.ReturnType;
            if (type == typeof(void))
                return null;
            if (type is { IsInterface: true, GenericTypeArguments: [_] or [_, _] })
                type = (type.GenericTypeArguments is [_] ? typeof(List<>) : typeof(Dictionary<,>)).MakeGenericType(type.GenericTypeArguments);
            return type.IsValueType || type.GetConstructor([]) is not null ? Activator.CreateInstance(type) : null;
        }
    }
}
