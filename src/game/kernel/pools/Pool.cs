namespace Orvanta.Core;

/// <summary>An <see cref="ObjectPool"/> for those who deal with one component of its copies.</summary>
public sealed class Pool<T> : ObjectPool where T : Component
{
    public new T Provide() =>
        base.Provide().Get<T>() ?? throw new InvalidOperationException($"The template {prefab.Name} has no {typeof(T).Name}.");

    public bool Free(T copy) => Free(copy.Object);

    public bool Register(T copy) => Register(copy.Object);

    public bool Unregister(T copy) => Unregister(copy.Object);
}
