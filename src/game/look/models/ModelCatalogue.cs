using System.Collections.Concurrent;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// Every model of the city by name and level, built when it is first asked for. Names are those of the buildings ("photo"),
/// "set_" and a film theme ("set_western"), and "person_" and a costume ("person_builder").
/// </summary>
public sealed class ModelCatalogue(string studioName = "LARK")
{
    readonly ConcurrentDictionary<(string Name, int Level), Mesh> meshes = new();
    readonly IReadOnlyDictionary<string, ModelRecipe> recipes = ModelRecipes.For(studioName);

    public IEnumerable<string> Names => recipes.Keys;

    /// <summary>How many looks a model has; a higher level than that looks like the last one.</summary>
    public int LevelsOf(string name) => recipes[name].Levels;

    public ModelKind KindOf(string name) => recipes[name].Kind;

    public Mesh Get(string name, int level = 1)
    {
        var recipe = recipes[name];
        var look = Math.Clamp(level, 1, recipe.Levels);
        return meshes.GetOrAdd((name, look), static (key, recipe) => MeshBuilder.Build(mesh => recipe.Build(mesh, key.Level)), recipe);
    }
}
