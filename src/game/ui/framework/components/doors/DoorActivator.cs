namespace Orvanta.Core;

/// <summary>Lets somebody who is a <see cref="TriggerVisitor"/> open doors.</summary>
public sealed class DoorActivator : Component
{
    public bool canActivateDoors { get; set; } = true;
}
