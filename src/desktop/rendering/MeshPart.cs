namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>The triangles of a standing model: those that never move, and those that sway in the wind.</summary>
enum MeshPart { Firm, Leaves }
