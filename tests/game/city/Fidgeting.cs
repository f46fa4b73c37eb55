using System.Numerics;

namespace Orvanta.Game.Tests.City;

/// <summary>Input without a purpose, drawn from a seed.</summary>
static class Fidgeting
{
    extension(Random luck)
    {
        public Vector2 Anywhere(GameEngine engine) => new Vector2(luck.NextSingle(), luck.NextSingle()) * engine.Screen.Size;

        /// <summary>The wheel, the back key and a click or a flick, all for one frame.</summary>
        public void Fidget(GameEngine engine)
        {
            var input = engine.Input;
            input.Wheel(luck.Anywhere(engine), luck.Next(-2, 3));
            input.KeyDown(Key.Escape);
            input.PointerDown(luck.Anywhere(engine));
            input.PointerUp(luck.Next(4) == 0 ? luck.Anywhere(engine) : input.Position);
        }

        public T Pick<T>(params IReadOnlyList<T> choices) => choices[luck.Next(choices.Count)];

        public T Pick<T>(IReadOnlyList<T> choices, Func<T, double> weightOf)
        {
            var left = luck.NextDouble() * choices.Sum(weightOf);
            return choices.FirstOrDefault(choice => (left -= weightOf(choice)) <= 0, choices[^1]);
        }
    }
}
