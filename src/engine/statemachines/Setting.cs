namespace Orvanta.Engine;

/// <summary>What an action is told by its graph: a fixed value, or whatever a variable of the machine holds by then.</summary>
public readonly struct Setting<T>
{
    readonly Variable<T>? variable;
    readonly T fixedValue;

    public Setting(T value) => (variable, fixedValue) = (null, value);

    public Setting(Variable<T> variable) => (this.variable, fixedValue) = (variable, default!);

    public T Value => variable is null ? fixedValue : variable.Value;

    public static implicit operator Setting<T>(T value) => new(value);

    public static implicit operator Setting<T>(Variable<T> variable) => new(variable);
}
