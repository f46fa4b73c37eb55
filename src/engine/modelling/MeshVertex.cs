using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>One corner of a model, 20 bytes, laid out as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct MeshVertex
{
    public const int Size = 20;

    public Vector3 Position;

    /// <summary>The normal, as 127ths.</summary>
    public sbyte NormalX, NormalY, NormalZ;

    /// <summary>The <see cref="Limb"/> that moves this corner; 0 on anything but a figure.</summary>
    public sbyte Limb;

    public byte R, G, B;

    /// <summary>A <see cref="Engine.Surface"/>, or on a figure the <see cref="Dye"/> that colors it.</summary>
    public byte Surface;

    public readonly Vector3 Normal => new Vector3(NormalX, NormalY, NormalZ) / 127;

    public readonly Vector3 Color => new Vector3(R, G, B) / 255;
}
