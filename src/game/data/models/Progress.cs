namespace Orvanta.Core;

/// <summary>How far the player is in one chapter.</summary>
public sealed class ProgressDynamicModel
{
    public string id = null!;
    public int currentLevel;
}

public sealed class Progress(ProgressDynamicModel data) : IModel
{
    public ProgressDynamicModel Data => data;

    public string Id
    {
        get => data.id;
        set => data.id = value;
    }
}
