/*
 * Sorts the people in view into one instance buffer per body mesh, and hands each buffer to its
 * mesh for drawing. Gather has to run before Draw, which shows whatever the last gathering
 * collected. Buffers are emptied but kept between gatherings, so their memory is reused until
 * Clear frees them.
 */
namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>The people on the lot. Those who are small in the picture, and passers-by in a crowd, get a simpler body.</summary>
sealed class Figures(World world, MeshBuffers meshes)
{
    const float Height = 2.1f, DistantPixels = 30, CrowdPixels = 60;
    const int Crowd = 200;

    readonly Dictionary<Mesh, InstanceBuffer<FigureInstance>> inView = [];
    int count;

    public void Gather(View view, InstanceBuffer<SoftShadow> shadows)
    {
        var pixels = view.PixelsPerMeter * Height;
        var areDistant = pixels < DistantPixels;
        // The count is still that of the previous gathering, so a crowd takes effect one call
        // late: 201 people seen last time simplify those not featured now, if a person is under 60
        // pixels tall.
        var areCrowded = count > Crowd && pixels < CrowdPixels;
        foreach (var figures in inView.Values)
            figures.Clear();
        count = 0;
        foreach (var renderer in world.Figures)
        {
            if (!view.Shows(renderer.Transform.Position, Height))
                continue;
            count++;
            var figure = renderer.At(view.Now);
            var isSimple = areDistant || areCrowded && !renderer.IsFeatured;
            BodiesOf(isSimple && renderer.DistantBody is { } distant ? distant : renderer.Body).Add(figure);
            shadows.Add(SoftShadow.Of(figure));
        }
    }

    public void Clear()
    {
        foreach (var figures in inView.Values)
            figures.Dispose();
        inView.Clear();
    }

    public void Draw()
    {
        foreach (var (body, figures) in inView)
            meshes.Get(body).Draw(figures);
    }

    InstanceBuffer<FigureInstance> BodiesOf(Mesh body)
    {
        if (!inView.TryGetValue(body, out var figures))
            inView.Add(body, figures = new InstanceBuffer<FigureInstance>(VertexField.OfFigure));
        return figures;
    }
}
