namespace Orvanta.Core;

/// <summary>Anything that has an id and can be shown by a view.</summary>
public interface IModel
{
    string Id { get; set; }
}
