/*
 * Pins the size and field offsets of the records, since moving or adding a field would still
 * compile but make the shaders read wrong values.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Orvanta.Engine.Tests;

/// <summary>The shaders read these records by offset.</summary>
public sealed class GraphicsLayoutTests
{
    [Fact]
    public void Records_for_the_graphics_card_keep_their_layout()
    {
        Assert.Equal(MeshVertex.Size, Unsafe.SizeOf<MeshVertex>());
        // The position fills bytes 0 to 11 and the normal only 12 to 15, before the color starts
        // at 16.
        Assert.Equal(12, Marshal.OffsetOf<MeshVertex>(nameof(MeshVertex.NormalX)));
        Assert.Equal(16, Marshal.OffsetOf<MeshVertex>(nameof(MeshVertex.R)));

        Assert.Equal(32, Unsafe.SizeOf<Placement>());
        Assert.Equal(16, Marshal.OffsetOf<Placement>(nameof(Placement.TurnSine)));

        // The offsets checked lie 16 bytes apart, and the part from Skin on fills the last 16 of
        // the 80.
        Assert.Equal(80, Unsafe.SizeOf<FigureInstance>());
        Assert.Equal(16, Marshal.OffsetOf<FigureInstance>(nameof(FigureInstance.YawSine)));
        Assert.Equal(32, Marshal.OffsetOf<FigureInstance>(nameof(FigureInstance.LeftLegSine)));
        Assert.Equal(48, Marshal.OffsetOf<FigureInstance>(nameof(FigureInstance.LeftArmSine)));
        Assert.Equal(64, Marshal.OffsetOf<FigureInstance>(nameof(FigureInstance.Skin)));
    }
}
