namespace Orvanta.Engine;

/// <summary>Marks what the container fills in after an object was made: a property, or a method that takes services.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
