namespace Orvanta.Kinetra.Look;

/// <summary>What somebody does in the studio, as far as clothes tell.</summary>
public enum Role
{
    Visitor, Actor, Director, Manager, Critic,
    Headquarters, Local, Warehouse, Research, Marketing,
    Photo, Sound, Script, Fx,
}
