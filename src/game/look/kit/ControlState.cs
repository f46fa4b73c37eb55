namespace Orvanta.Kinetra.Look;

/// <summary>What the player is doing to a control.</summary>
public enum ControlState { Idle, Hover, Pressed, Disabled }
