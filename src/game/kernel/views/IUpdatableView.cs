namespace Orvanta.Core;

/// <summary>Something that belongs to a model.</summary>
public interface IModelRelated
{
    IModel? BaseModel { get; set; }
}

/// <summary>Something that stands in a scene.</summary>
public interface IObjectRelated
{
    SceneObject Object { get; }
}

/// <summary>Shows one model of a kind at a time, between an update and a clean-up.</summary>
public interface IUpdatableView<in T>
{
    void UpdateView(T? model);

    void Clean();
}

/// <summary>The same without the type parameter.</summary>
public interface IUpdatableView : IObjectRelated, IModelRelated
{
    void UpdateView(IModel? model);

    void Clean();
}
