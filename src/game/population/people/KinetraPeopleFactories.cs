/*
 * Makes a person in two steps, the model from a template id and then the controller from that
 * model, both through the kind bound for the template's type.
 */
using Autofac.Features.Indexed;
using Orvanta.Kinetra.Game;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

public sealed class KinetraPeopleStaticModelsService(KinetraGameStaticModel design) : IPeopleStaticModelsService
{
    public PeopleStaticModel? FindPeopleStaticModel(string id) => design.GetPeople(id);
}

public sealed class KinetraPeopleModelFactory(IPeopleStaticModelsService templates, IIndex<eKinetraPeopleType, IPeopleKind> kinds)
    : IPeopleModelFactory
{
    public PeopleModel? CreateModel(int id, string templateId)
    {
        // Fails as well when the template exists but no kind is bound for its type.
        if (templates.FindPeopleStaticModel(templateId) is KinetraPeopleStaticModel template && kinds.Find(template) is { } kind)
            return kind.CreateModel(id, template);
        Debug.LogError($"Failed to create people model {id}. No static model {templateId} found.");
        return null;
    }
}

public sealed class KinetraPeopleControllerFactory(IIndex<eKinetraPeopleType, IPeopleKind> kinds) : IPeopleControllerFactory
{
    /// <summary>
    /// Searches by the model's own template, so the kind that made the model also makes its
    /// controller, and the cast in PeopleKind holds.
    /// </summary>
    public PeopleController? CreateController(PeopleModel model) =>
        model is KinetraPeopleModel person ? kinds.Find(person.filmStaticModel)?.CreateController(person) : null;
}
