namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>The text of a script, under the name by which its steps are reported.</summary>
public sealed record DialogScript(string Name, string Text)
{
    /// <summary>Begins the paths of all scripts that are files in content/dialogs.</summary>
    public const string Prefix = "Dialogs/";

    /// <summary>Null when there is no such file.</summary>
    public static DialogScript? Load(string contentFolder, string path)
    {
        var name = Path.GetFileName(path);
        var file = Path.Combine(contentFolder, "dialogs", name + ".txt");
        return path == Prefix + name && File.Exists(file) ? new DialogScript(name, File.ReadAllText(file)) : null;
    }
}
