using Autofac;
using Autofac.Features.Indexed;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Makes the people of certain types. Each feature binds those that it is about.</summary>
public interface IPeopleKind
{
    KinetraPeopleModel CreateModel(int id, KinetraPeopleStaticModel template);

    KinetraPeopleController CreateController(KinetraPeopleModel model);
}

sealed class PeopleKind<TModel, TController>(
    Func<int, KinetraPeopleStaticModel, TModel> createModel, Func<TModel, TController> createController) : IPeopleKind
    where TModel : KinetraPeopleModel
    where TController : KinetraPeopleController
{
    public KinetraPeopleModel CreateModel(int id, KinetraPeopleStaticModel template) => createModel(id, template);

    public KinetraPeopleController CreateController(KinetraPeopleModel model) => createController((TModel)model);
}

public static class PeopleBindings
{
    /// <summary>Says of which classes the people of some types are made.</summary>
    public static void BindPeople<TModel, TController>(this ContainerBuilder builder, params eKinetraPeopleType[] types)
        where TModel : KinetraPeopleModel
        where TController : KinetraPeopleController
    {
        builder.BindNew<TModel>();
        builder.BindNew<TController>();
        foreach (var type in types)
            builder.BindNew<PeopleKind<TModel, TController>>().Keyed<IPeopleKind>(type);
    }

    /// <summary>Null for visitors outside development mode. Whoever has no known type is an actor.</summary>
    internal static IPeopleKind? Find(this IIndex<eKinetraPeopleType, IPeopleKind> kinds, KinetraPeopleStaticModel template)
    {
        var type = template.type.ToEnumType<eKinetraPeopleType>();
        return kinds.TryGetValue(type == eKinetraPeopleType.UNKNOWN ? eKinetraPeopleType.ACTOR : type, out var kind) ? kind : null;
    }
}
