namespace Orvanta.Core;

public static class RandomIdGenerator
{
    /// <summary>A unique id, made of the time and a large random number.</summary>
    public static string GenerateNewId() => $"ID{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}-{Random.Shared.Next(100000, int.MaxValue)}";
}
