namespace Orvanta.Kinetra.Desktop;

/// <summary>The folder in which everything lasting is kept.</summary>
static class DataFolder
{
    /// <summary>Makes the folder, and sees to it that the studio can be saved before anybody plays.</summary>
    public static void Prepare(string path)
    {
        var probe = Path.Combine(path, ".probe");
        try
        {
            Directory.CreateDirectory(path);
            File.WriteAllBytes(probe, []);
            File.Delete(probe);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new ObstacleException($"The game can't write to {path}: choose another folder with --data DIR.");
        }
    }
}
