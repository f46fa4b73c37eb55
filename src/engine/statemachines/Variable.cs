namespace Orvanta.Engine;

/// <summary>Something that a state machine remembers from one state to the next.</summary>
public abstract class Variable(string name)
{
    public string Name => name;

    internal abstract Variable Copy();
}

/// <inheritdoc/>
public sealed class Variable<T>(string name, T initial) : Variable(name)
{
    public T Value { get; set; } = initial;

    internal override Variable Copy() => new Variable<T>(Name, Value);
}
