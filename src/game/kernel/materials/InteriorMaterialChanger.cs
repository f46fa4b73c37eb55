namespace Orvanta.Core;

/// <summary>
/// Shows everything below its object in one look indoors and in another in the open. With a <see cref="TriggerVisitor"/> beside it,
/// it notices by itself where it is.
/// </summary>
public sealed class InteriorMaterialChanger : Component, IDisposable
{
    /// <summary>How far it looks for rooms when it is told to.</summary>
    const float Reach = 1;

    readonly HashSet<InteriorArea> areasInside = [];
    MaterialChanger? materialChanger;

    public Material? outsideMaterial { get; init; }

    public Material? insideMaterial { get; init; }

    public string[] materialExcludeWords { get; init; } = [];

    public void Initialize()
    {
        areasInside.Clear();
        materialChanger = new MaterialChanger(Object.GetAllInChildren<ModelRenderer>(includeInactive: true));
        Refresh();
    }

    public void Refresh()
    {
        if (areasInside.Count == 0)
            ShowOutsideMaterial();
        else
            ShowInsideMaterial();
    }

    public void ShowInsideMaterial() => materialChanger?.ChangeMaterial(insideMaterial, materialExcludeWords);

    public void ShowOutsideMaterial() => materialChanger?.ChangeMaterial(outsideMaterial, materialExcludeWords);

    /// <summary>Gives everything its own look back.</summary>
    public void Dispose()
    {
        materialChanger?.ResetMaterial();
        areasInside.Clear();
    }

    /// <summary>Forgets where it was and looks around. Where there is no room, nothing changes its look.</summary>
    public void ForceOverlap()
    {
        areasInside.Clear();
        foreach (var touched in Engine.World.Overlap(Transform.Position, Reach))
            if (touched.Get<InteriorArea>() is { } area)
                OnEnterArea(area);
    }

    internal void OnEnterArea(InteriorArea area)
    {
        if (materialChanger is not null && areasInside.Add(area))
            ShowInsideMaterial();
    }

    internal void OnExitArea(InteriorArea area)
    {
        if (areasInside.Remove(area) && areasInside.Count == 0)
            ShowOutsideMaterial();
    }
}
