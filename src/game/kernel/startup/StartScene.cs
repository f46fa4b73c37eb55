using Autofac;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>The scene in which the program starts: it stays in view until the game behind it can be played.</summary>
public static class StartScene
{
    /// <summary>Above everything that the game has on the screen.</summary>
    const int Order = 1000;

    /// <param name="program">The services that all scenes share.</param>
    public static void Build(Scene scene, ILifetimeScope program)
    {
        var splash = new TaskKinetraRefreshSplashScreen
        {
            splashScreen = new KinetraSplashScreen(), newVersionPopup = new NewVersionPopup(), errorPopup = new LoginErrorPopup(),
        };
        SceneContext.Open(scene, program);
        scene.Add(new RootCanvas("Start", "Top", Order)
        {
            splash.splashScreen.Build(),
            splash.newVersionPopup.Build(),
            splash.errorPopup.Build(),
        });
        scene.Add(KernelScene.Controller(KernelScene.Scenes[0], TaskGraphs.EnterStartScene(splash), new TaskGraph("Exit tasks")));
    }
}
