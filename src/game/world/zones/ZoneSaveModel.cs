namespace Orvanta.Zones;

/// <summary>A zone as it is stored.</summary>
public class ZoneSaveModel
{
    public string id = "";
    public string templateId = "";
    public int level;
    public BuildJobSaveModel? buildJob;
}
