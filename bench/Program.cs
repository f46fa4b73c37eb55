/*
 * Chooses by the first argument between the sound sheet, two measurements in a real window,
 * preparing a studio's data folder, and the benchmarks. A command with the wrong number of
 * arguments matches no case and goes to the benchmark switcher instead.
 */
using System.Globalization;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;
using Orvanta.Bench;

// README.md says what is measured, and how.
switch (args)
{
    case ["sounds", .. var folders]:
        SoundSheet.Print(folders);
        break;
    case ["empty-window", var width, var height]:
        EmptyWindow.Measure(int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture));
        break;
    case ["menus", var width, var height]:
        MenuTour.Measure(int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture));
        break;
    case ["studio", var folder]:
        GrowStudio(folder);
        break;
    default:
        RunBenchmarks(args);
        break;
}

static void GrowStudio(string folder)
{
    // Disposing the city stops its server but deletes only its own temporary folder, so the given
    // one remains.
    using var city = new OpenCity(folder: folder);
    city.ShootOnFullLot();
    city.Play(seconds: 60);
}

// The job runs inside this process, without building a separate program for each benchmark.
static void RunBenchmarks(string[] args) => BenchmarkSwitcher
    .FromAssembly(typeof(CityBenchmarks).Assembly)
    .Run(args, DefaultConfig.Instance.AddJob(Job.ShortRun.WithToolchain(InProcessEmitToolchain.Instance)));
