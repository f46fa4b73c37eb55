namespace Orvanta.Zones;

/// <summary>A zone as it stands in the city.</summary>
public class ZoneModel(string id, ZoneStaticModel template)
{
    public const int NOT_BUILT_LEVEL = 0;

    public string id { get; } = id;

    public ZoneStaticModel template { get; } = template;

    public int level { get; set; }

    public float GetBuildDuration(int level) => GetValueFromArray(template.buildDuration, level);

    public float GetJobDuration(int level) => GetValueFromArray(template.jobDuration, level);

    public static int ConvertLevelToIndex(int level) => Math.Max(0, level - 1);

    /// <summary>What a list per level says of a level. Beyond its end the last entry goes on to count.</summary>
    public static T? GetValueFromArray<T>(T[]? array, int level) =>
        array is null or [] || level == NOT_BUILT_LEVEL ? default : array[Math.Min(ConvertLevelToIndex(level), array.Length - 1)];
}
