namespace Orvanta.Core;

/// <summary>Gives a set of models another look for a while, and then their own looks back.</summary>
public sealed class MaterialChanger(IReadOnlyList<ModelRenderer> renderers)
{
    readonly Material?[] originalMaterials = [.. renderers.Select(renderer => renderer.Material)];

    /// <summary>Leaves out those whose present material has one of the words in its name.</summary>
    public void ChangeMaterial(Material? material, params string[] materialsExcludedWords)
    {
        foreach (var renderer in renderers)
            if (renderer.IsAlive && !Array.Exists(materialsExcludedWords, word => renderer.Material?.Name.Contains(word) == true))
                renderer.Material = material;
    }

    public void ResetMaterial()
    {
        for (var i = 0; i < renderers.Count; i++)
            if (renderers[i].IsAlive)
                renderers[i].Material = originalMaterials[i];
    }
}
