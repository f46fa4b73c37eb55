namespace Orvanta.Core;

/// <summary>Draws numbers from a box. None comes a second time before all have been drawn.</summary>
public sealed class RandomNumbersBox
{
    readonly int initial;
    readonly int final;
    readonly Random random;
    readonly List<int> numbers = [];

    /// <summary>The box holds both ends and all between them.</summary>
    public RandomNumbersBox(int initial, int final, Random random)
    {
        (this.initial, this.final, this.random) = (initial, Math.Max(initial, final), random);
        Reset();
    }

    public void Reset()
    {
        numbers.Clear();
        for (var number = initial; number <= final; number++)
            numbers.Add(number);
    }

    public int PopRandomNumber()
    {
        if (numbers.Count == 0)
            Reset();
        var at = random.Next(numbers.Count);
        var drawn = numbers[at];
        numbers.RemoveAt(at);
        return drawn;
    }
}
