/*
 * Owns the studio's crews and assigns them to building zones. The account's crew count drives
 * GrowTo, which creates crews up to the limit; PutToWork and Release then change a crew's state
 * and tell the listener only if something changed. Initialize rebuilds it all from the account and
 * the zones, and has to come before other calls; Dispose ends the subscription before it drops the
 * crews.
 */
using Orvanta.Core;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>Nothing of this is stored: the account knows how many crews there are, and the zones where something is built.</summary>
public sealed class BuildersSystem(
    UserController userController, IBuildersDataProviderService dataProvider, IBuilderModelFactory factory,
    IBuildersEventsListener listener, IBuilderViewsPoolService viewPoolService) : IBuildersSystem
{
    public const int MAX_BUILDERS = 3;

    readonly List<BuilderController> builders = [];
    IDisposable? subscription;

    public int MaxBuilders => MAX_BUILDERS;

    public IReadOnlyList<BuilderController> Builders => builders;

    /// <summary>
    /// FindAll builds a new list on each call, so a caller may change crews while going through it,
    /// but won't see later changes in it.
    /// </summary>
    public List<BuilderController> IdleBuilders => builders.FindAll(builder => !builder.IsBusy);

    public BuilderController? AnyIdle => builders.Find(builder => !builder.IsBusy);

    public bool ThereIsAnyIdle => AnyIdle is not null;

    public List<BuilderController> BusyBuilders => builders.FindAll(builder => builder.IsBusy);

    public bool HasMaxBuilders => builders.Count >= MAX_BUILDERS;

    public void Initialize()
    {
        builders.Clear();
        viewPoolService.Initialize();
        // Subscribed before the zones are gone through, because crews come only from GrowTo and
        // the loop can assign only those that exist by then.
        subscription = userController.SubscribeLocal(dataProvider.GetResourceName(), GrowTo);
        // AnyIdle is looked up anew for each zone, as the crew before has just become busy. When
        // no crew is left it is null, PutToWork returns false and the zone goes without.
        foreach (var zone in dataProvider.GetCurrentBuildingZones())
            PutToWork(AnyIdle, zone);
        // Hides the crews that got no zone. Rest is called directly, so the listener hears nothing
        // of it.
        foreach (var builder in IdleBuilders)
            builder.Rest();
    }

    public void Dispose()
    {
        if (subscription is not null)
            userController.UnSubscribeLocal(subscription);
        subscription = null;
        builders.Clear();
        viewPoolService.Dispose();
    }

    public BuilderController? CreateBuilder()
    {
        if (HasMaxBuilders)
            return null;
        // The id is the count before adding, so crews get 0, 1 and 2. Spawn may return null, and
        // the crew then works unseen.
        var builder = new BuilderController(factory.Create(builders.Count), viewPoolService.Spawn());
        // A spawned view is hidden before the crew joins the list, until GoWork shows it.
        builder.Rest();
        builders.Add(builder);
        listener.OnBuilderCreated(builder);
        return builder;
    }

    public bool PutToWork(BuilderController? builder, ZoneController zone)
    {
        if (builder is null || !builder.GoWork(zone))
            return false;
        listener.OnBuilderGoToWork(builder);
        return true;
    }

    public bool Release(BuilderController builder)
    {
        if (!builder.Rest())
            return false;
        listener.OnBuilderGoToRest(builder);
        return true;
    }

    /// <summary>
    /// Finds the crew by the zone's id rather than by reference; false when nobody works there.
    /// </summary>
    public bool Release(ZoneController zone) => FindBuilderAt(zone.model.id) is { } builder && Release(builder);

    public bool AreEnoughBuildersIdle(int num) => IdleBuilders.Count >= num;

    public bool IsZoneFree(string id) => FindBuilderAt(id) is null;

    BuilderController? FindBuilderAt(string zoneId) => builders.Find(builder => builder.WorkingZone?.model.id == zoneId);

    /// <summary>Nobody is ever dismissed.</summary>
    void GrowTo(int amount)
    {
        // With one crew and an amount of 5 the loop runs four times: two crews are made, then
        // CreateBuilder returns null at the limit of 3. An amount below the present count gives a
        // negative number and the loop doesn't run.
        for (var missing = amount - builders.Count; missing > 0; missing--)
            CreateBuilder();
    }
}
