namespace Orvanta.Engine;

/// <summary>The buttons of the mouse. Only the left one acts as a touch.</summary>
public enum PointerButton { Left, Middle, Right }
