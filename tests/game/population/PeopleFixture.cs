/*
 * Sets up a small studio in which tests can let real people live. The constructor builds the
 * container through ZonesFixture with the nested People module, then adds the pavement and starts
 * the people systems. Tests put up houses with Build and let time pass with Play, which drives the
 * engine, the zones, the people and the walking jobs in a fixed order. Film analysis and wages are
 * substitutes; IsAnalyzing steers the first of them.
 */
using System.Numerics;
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.People;
using Orvanta.UnitWalk;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Population;

/// <summary>A block of the studio with its real people: they find their ways, work and rest as in the game.</summary>
sealed class PeopleFixture : IDisposable
{
    static readonly ModelCatalogue models = new();

    readonly SceneObject container = new("People");

    public PeopleFixture()
    {
        // The module receives this fixture before its constructor is done. That works because
        // container is set by its field initializer, ahead of the constructor body.
        Zones = new ZonesFixture(new People(this));
        Get<Scenes>().Lasting.Add(container);
        StudioPeople.Register(Get<Templates>(), models);
        // Every people type gets a model, so a test may hire any of them by its ID. The two prices
        // are those the hiring test counts on: 100 for the first colleague, 250 from the second
        // on.
        foreach (var type in Enum.GetValues<eKinetraPeopleType>())
            Zones.GameData.people[type.ToStaticModelID()] =
                new KinetraPeopleStaticModel { id = type.ToStaticModelID(), type = type.ToString(), hireCost = [100, 250] };

        // The ways are laid and opened before the people and employees systems start, so these
        // find a finished network.
        new PavementBuilder(Get<CityWays>()).AddBlock(0, 0, isStudio: true);
        Get<CityWays>().Open();
        Get<IPeopleSystem>().Initialize();
        Get<IEmployeesSystem>().Initialize();
    }

    public ZonesFixture Zones { get; }

    public bool IsAnalyzing { get; set; }

    public T Get<T>() where T : notnull => Zones.Get<T>();

    public void Dispose() => Zones.Dispose();

    /// <summary>A built house on the left plot, with a workplace before the door and two places to pass the time.</summary>
    public KinetraZoneController Build(
        string id, eKinetraPeopleType employees, eKinetraZoneType type = eKinetraZoneType.HEADQUARTERS, int level = 1)
    {
        Zones.Design(id, type).employeePeopleTypeRaw = employees.ToString();
        // Tests compare against these coordinates: work at (-9, 0, 5), hammering at (-8, 0, 2),
        // the set at (9, 0, 6). Moving a place means changing those tests too.
        return Zones.Build(id, level, view: new TestZoneView
        {
            Slots =
            [
                Place(new EmployeeSlotView { stateAnimations = [new(eEmployeeState.WORKING, ["work"])] }, -9, 5),
                Place(new KinetraSlotView { type = eSlotType.IDLE, hasAnimationAssociated = true, animationName = "talk" }, -12, 7),
                Place(new KinetraSlotView { type = eSlotType.IDLE, hasAnimationAssociated = true, animationName = "sit" }, 4, 9),
                Place(new KinetraSlotView { type = eSlotType.BUILD_ZONE, hasAnimationAssociated = true, animationName = "hammer" }, -8, 2),
                Place(new KinetraSlotView { type = eSlotType.BUILD_SET }, 9, 6),
            ],
        });
    }

    /// <summary>Lets the game go on, frame by frame.</summary>
    public void Play(float seconds)
    {
        var walk = Get<UnitWalkSystem>();
        // Time passes in whole frames of .1 seconds, rounded up: Play(.25f) makes three frames,
        // and zero or less makes none.
        for (var left = seconds; left > 0; left -= .1f)
        {
            Get<GameEngine>().Step(.1f);
            Get<IZonesSystem>().Tick(.1f);
            Get<IPeopleSystem>().Tick(.1f);
            // The job started in one frame is ended in the next, so walking results and events
            // arrive a frame later. The very first call ends a job before one has been started
            // here.
            walk.EndJob();
            walk.ProcessEvents();
            walk.StartJob(.1f);
        }
    }

    KinetraSlotView Place(KinetraSlotView view, float x, float z)
    {
        var marker = new SceneObject("Place") { view };
        Get<Scenes>().Lasting.Add(marker);
        marker.Transform.Position = new Vector3(x, 0, z);
        return view;
    }

    sealed class People(PeopleFixture studio) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            var analyses = Substitute.For<IFilmAnalysisSystem>();
            // The lambda is evaluated at each read, so a test can change IsAnalyzing after the
            // container is built.
            analyses.IsAnalyzing.Returns(_ => studio.IsAnalyzing);
            builder.BindSingle<UnitWalkSystem>();
            builder.RegisterModule<PeopleModuleInstaller>();
            builder.RegisterModule(new KinetraPeopleGameInstaller(studio.container));
            builder.RegisterModule(StudioPeople.Visuals);
            builder.RegisterInstance(StudioPeople.Pools);
            builder.RegisterModule<EmployeesModuleInstaller>();
            builder.RegisterModule<EmployeesGameInstaller>();
            builder.RegisterModule<BuildersModuleInstaller>();
            builder.RegisterModule(
                new BuildersGameInstaller(studio.container, BuilderView.CreateTemplate(new PeopleFigures(models), workers: 3)));
            builder.RegisterModule<ZoneUsageModuleInstaller>();
            builder.RegisterInstance(new KinetraTimedJobsSettings());
            // In Autofac the last registration of a service becomes its default, so the
            // substitutes stand after the modules.
            builder.RegisterInstance(analyses);
            builder.RegisterInstance(Substitute.For<IWagesService>());
        }
    }
}
