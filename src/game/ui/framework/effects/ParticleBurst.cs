using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>
/// A handful of small pictures that fly apart and fall: sparks of a click, coins of a reward, confetti of a premiere.
/// Give it a canvas of its own, since it is painted anew in every frame of its flight.
/// </summary>
public sealed class ParticleBurst : Graphic, IUpdated
{
    readonly List<Particle> flying = [];

    public ParticleBurst() => IsPointerTarget = false;

    /// <summary>Each particle shows one of them; without any they are round dots.</summary>
    public Sprite[] sprites { get; init; } = [];

    public SKColor[] colors { get; set; } = [SKColors.White];

    public int amount { get; init; } = 12;

    public float size { get; init; } = 24;

    /// <summary>Units a second at the start.</summary>
    public float speed { get; init; } = 500;

    /// <summary>Units a second, every second, downwards.</summary>
    public float gravity { get; init; } = 900;

    public float lifetime { get; init; } = .7f;

    public bool IsPlaying => flying.Count > 0;

    public override float Overflow => IsPlaying ? speed * lifetime + gravity * lifetime * lifetime / 2 + size : 0;

    /// <summary>Throws one more handful.</summary>
    public void Play()
    {
        var random = Engine.Random;
        for (var i = 0; i < amount; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + random.NextSingle()) / amount);
            flying.Add(new Particle
            {
                Speed = new Vector2(cosine, sine) * speed * (.4f + .6f * random.NextSingle()),
                Turn = (random.NextSingle() - .5f) * 720,
                Look = random.Next(Math.Max(sprites.Length, colors.Length)),
            });
        }
        Repaint();
    }

    public void Stop()
    {
        flying.Clear();
        Repaint();
    }

    public void Update(float delta)
    {
        if (!IsPlaying)
            return;
        foreach (ref var particle in CollectionsMarshal.AsSpan(flying))
        {
            particle.Age += delta;
            particle.Speed += new Vector2(0, gravity * delta);
            particle.Position += particle.Speed * delta;
        }
        // The oldest come first.
        var spent = 0;
        while (spent < flying.Count && flying[spent].Age >= lifetime)
            spent++;
        flying.RemoveRange(0, spent);
        Repaint();
    }

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        foreach (var particle in flying)
            Paint(canvas, particle, new Vector2(bounds.MidX, bounds.MidY) + particle.Position);
    }

    void Paint(SKCanvas canvas, Particle particle, Vector2 place)
    {
        var left = 1 - particle.Age / lifetime;
        var color = colors[particle.Look % colors.Length];
        color = color.WithAlpha((byte)(color.Alpha * Math.Min(1, left * 2)));
        var saved = canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.RotateDegrees(particle.Turn * particle.Age);
        if (sprites.Length > 0)
            sprites[particle.Look % sprites.Length].Paint(canvas, SKRect.Create(-size / 2, -size / 2, size, size), color);
        else
            canvas.DrawCircle(0, 0, size / 2 * left, Brush.Fill(color));
        canvas.RestoreToCount(saved);
    }

    struct Particle
    {
        public Vector2 Position;
        public Vector2 Speed;
        public float Turn;
        public float Age;
        public int Look;
    }
}
