/*
 * Measures the cost of animated figures at three crowd sizes. Fill puts one scene object per
 * walker into a scene, each with a FigureRenderer that takes its pose from Swing and a
 * CircleWalker that moves it. Walk steps the engine alone, while WalkInView also works out each
 * figure for the current time and stores it in an array, as Copy does without any engine.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>A frame of the engine while people walk, beside merely copying what the graphics card is told of them.</summary>
[MemoryDiagnoser]
public class FigureBenchmarks
{
    readonly GameEngine engine = new();
    FigureInstance[] figures = [], copy = [];

    [Params(25, 250, 2_500)]
    public int Walkers { get; set; }

    [GlobalSetup]
    public void Fill()
    {
        (figures, copy) = (new FigureInstance[Walkers], new FigureInstance[Walkers]);
        var body = MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, Vector3.One, 0xFFFFFF));
        engine.Scenes.Register("Street", scene =>
        {
            for (var i = 0; i < Walkers; i++)
                scene.Add(new SceneObject("Walker") { new FigureRenderer { Body = body, Pose = Swing }, new CircleWalker(i) });
        });
        engine.Scenes.Load("Street");
    }

    [Benchmark(Baseline = true)]
    public void Copy() => figures.CopyTo(copy, 0);

    [Benchmark]
    public void Walk() => engine.Step(1 / 60f);

    [Benchmark]
    public void WalkInView()
    {
        engine.Step(1 / 60f);
        // The index runs over the array, so World.Figures must hold at least as many entries as
        // there are walkers.
        for (var i = 0; i < figures.Length; i++)
            figures[i] = engine.World.Figures[i].At(engine.Time.Now);
    }

    static void Swing(ref FigureInstance figure, FigureRenderer owner, double now)
    {
        // The inner sine makes the angle swing between -1 and 1 radian. A leg and the opposite arm
        // share it; the other pair takes the negative angle, whose sine changes sign while its
        // cosine stays the same.
        var (sine, cosine) = MathF.SinCos(MathF.Sin((float)now * 5));
        (figure.LeftLegSine, figure.LeftLegCosine) = (figure.RightArmSine, figure.RightArmCosine) = (sine, cosine);
        (figure.RightLegSine, figure.RightLegCosine) = (figure.LeftArmSine, figure.LeftArmCosine) = (-sine, cosine);
    }
}

/// <summary>Goes round in a circle.</summary>
sealed class CircleWalker(int number) : Component, IUpdated
{
    /// <summary>
    /// Radians. Starting at the walker's number keeps neighbours out of step with each other.
    /// </summary>
    float way = number;

    public void Update(float delta)
    {
        way += delta;
        var (sine, cosine) = MathF.SinCos(way);
        // A circle of radius 20 around a grid place, 50 to a row: walker 120 circles (20, 2).
        Transform.LocalPosition = new Vector3(sine * 20 + number % 50, 0, cosine * 20 + number / 50);
        // The position changes along (cosine, -sine), which is the direction at the angle way plus
        // 90 degrees.
        Transform.Yaw = float.RadiansToDegrees(way) + 90;
    }
}
