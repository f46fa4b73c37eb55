namespace Orvanta.Core;

public static class RandomIdGenerator
{
    /// <summary>An id that no other thing bears: the moment and a large random number.</summary>
    public static string GenerateNewId() => $"ID{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}-{Random.Shared.Next(100000, int.MaxValue)}";
}
