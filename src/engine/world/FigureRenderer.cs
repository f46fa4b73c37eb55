namespace Orvanta.Engine;

/// <summary>Works out how a person holds its limbs. Asked only for those that are in view.</summary>
public delegate void FigurePose(ref FigureInstance figure, FigureRenderer owner, double now);

/// <summary>Shows a person where its object is.</summary>
public sealed class FigureRenderer : Component
{
    public required Mesh Body { get; set; }

    /// <summary>A simpler body for those far away.</summary>
    public Mesh? DistantBody { get; set; }

    /// <summary>Keeps its full body in a crowd, where passers-by get the simple one: stars, and crews at work.</summary>
    public bool IsFeatured { get; set; }

    /// <summary>Size and colors; place, turn and limbs are filled in when it is drawn.</summary>
    public FigureInstance Look { get; set; }

    public required FigurePose Pose { get; set; }

    /// <summary>The person as it is at a moment.</summary>
    public FigureInstance At(double now)
    {
        var figure = Look;
        figure.Position = Transform.Position;
        var forward = Transform.Forward;
        (figure.YawSine, figure.YawCosine) = (forward.X, forward.Z);
        Pose(ref figure, this, now);
        return figure;
    }

    protected override void OnEnable() => Engine.World.Figures.Add(this);

    protected override void OnDisable()
    {
        var figures = Engine.World.Figures;
        var at = figures.IndexOf(this);
        figures[at] = figures[^1];
        figures.RemoveAt(figures.Count - 1);
    }
}
