using Orvanta.Game.Tests.Data.Save;
using Xunit.MicrosoftTestingPlatform;
using Xunit.Runner.InProc.SystemConsole;

// A test starts this assembly as a child process, so that it can kill it in the middle of a save.
if (args is [KilledSaveTests.SaveUntilKilled, var folder])
{
    KilledSaveTests.SaveIn(folder);
    return 0;
}
var isAskedByBuild = args.Contains("--server") || args.Contains("--internal-msbuild-node");
return isAskedByBuild
    ? await TestPlatformTestFramework.RunAsync(args, Orvanta.Game.Tests.SelfRegisteredExtensions.AddSelfRegisteredExtensions)
    : await ConsoleRunner.Run(args);
