using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The ground of a <see cref="Tile"/>; the menu says which one is chosen and which are locked.</summary>
public sealed class TileFace : Graphic
{
    TileState state;

    public TileState State
    {
        get => state;
        set
        {
            Change(ref state, value);
            Tick?.IsActive = value == TileState.Chosen;
        }
    }

    public override float Overflow => Painted.CardShadow;

    /// <summary>The tick of the chosen one.</summary>
    internal UIObject? Tick { get; init; }

    public override void Paint(SKCanvas canvas, SKRect bounds) => TileLook.Paint(canvas, bounds, state);
}

/// <summary>One of several things to choose from. What it shows stands on it, from the top.</summary>
public sealed class Tile : Column
{
    readonly UIObject tick = new UIObject("Tick", Anchors.Fill).Filling().Hidden();

    public Tile(string name, float gap = 4, float padding = 16, ButtonBase? behaviour = null, StackAlign align = StackAlign.Center)
        : base(gap, new Padding(padding), align, StackAlign.Center)
    {
        Name = name;
        Add(new TileFace { Tick = tick });
        Add(behaviour ?? new KinetraButtonBase());
        tick.Add(new Painted(TileLook.PaintTick, 20) { IsPointerTarget = false });
        base.Add(tick);
    }

    public override void Add(SceneObject child)
    {
        base.Add(child);
        tick.MoveToLast();
    }
}
