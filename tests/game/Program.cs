using Orvanta.Game.Tests.Data.Save;
using Xunit.MicrosoftTestingPlatform;
using Xunit.Runner.InProc.SystemConsole;

// One of the tests starts this program once more, to have somebody whom it can kill.
if (args is [KilledSaveTests.SaveUntilKilled, var folder])
{
    KilledSaveTests.SaveIn(folder);
    return 0;
}
var isAskedByBuild = args.Contains("--server") || args.Contains("--internal-msbuild-node");
return isAskedByBuild
    ? await TestPlatformTestFramework.RunAsync(args, Orvanta.Game.Tests.SelfRegisteredExtensions.AddSelfRegisteredExtensions)
    : await ConsoleRunner.Run(args);
