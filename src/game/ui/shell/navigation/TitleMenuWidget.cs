using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The title of a building's menu: the name of its zone.</summary>
public sealed class TitleMenuWidget : BaseWidget
{
    const string UI_PREFIX = "UI_";
    const string LABEL_SUFFIX = "_NAME";

    public required Label titleLabel { get; init; }

    /// <param name="templateId">That of the zone, or of its parent when it is a room of a larger one.</param>
    public void SetData(string templateId) => titleLabel.Text = Engine.Texts.Get(UI_PREFIX + templateId + LABEL_SUFFIX);

    protected override void InitializeInternal() { }

    protected override void DisposeInternal() { }

    protected override void SubscribeToEventsInternal() { }

    protected override void UnSubscribeToEventsInternal() { }
}
