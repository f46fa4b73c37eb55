namespace Orvanta.Core;

/// <summary>Shows everything below its object in one look indoors and in another in the open.</summary>
public sealed class InteriorMaterialChanger : Component, IUpdated, IDisposable
{
    MaterialChanger? materialChanger;
    bool isInside;

    public Material? outsideMaterial { get; init; }

    public Material? insideMaterial { get; init; }

    public string[] materialExcludeWords { get; init; } = [];

    public void Initialize()
    {
        materialChanger = new MaterialChanger(Object.GetAllInChildren<ModelRenderer>(includeInactive: true));
        isInside = false;
        Refresh();
    }

    public void Refresh() => materialChanger?.ChangeMaterial(isInside ? insideMaterial : outsideMaterial, materialExcludeWords);

    /// <summary>Gives everything its own look back.</summary>
    public void Dispose()
    {
        materialChanger?.ResetMaterial();
        materialChanger = null;
    }

    void IUpdated.Update(float delta)
    {
        if (materialChanger is null || IsInArea() == isInside)
            return;
        isInside = !isInside;
        Refresh();
    }

    bool IsInArea() => Engine.World.Overlap(Transform.Position, 0).Exists(touched => touched.Get<InteriorArea>() is not null);
}
