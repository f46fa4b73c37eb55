/*
 * Opens a scene around a single menu, without a UI system to show it. Both public methods create a
 * menu and pass its built layout and its Initialize method to the shared Build, which boots three
 * tasks: load the named samples, initialize the warehouses, open the menu.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.DevTools;

/// <summary>Scenes of one template menu each, with the sample data that it shows.</summary>
static class SampleScenes
{
    public static void BuildBuildings(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var menu = new CityBuildingMenu();
        // The layout is built here, but Initialize is only handed on: it writes to controls that
        // the layout creates, and reads models that the samples fill.
        Build(scene, program, enter, "buildings", menu.Build(), menu.Initialize);
    }

    public static void BuildInventory(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var menu = new InventoryMenu();
        Build(scene, program, enter, "inventory", menu.Build(), menu.Initialize);
    }

    static void Build(Scene scene, ILifetimeScope program, TaskGraph enter, string samples, UIObject menu, Action initialize)
    {
        SceneContext.Open(scene, program);
        scene.Add(new RootCanvas { PlainControls.Ground(), menu });
        enter.Boot(new TaskLoadSamples(samples)).Boot(new TaskInitWarehouses()).Boot(new TaskOpenMenu(menu, initialize));
    }

    sealed class TaskOpenMenu(UIObject menu, Action initialize) : Core.Task
    {
        protected override void DoStart()
        {
            menu.IsActive = true;
            initialize();
            Complete();
        }
    }
}
