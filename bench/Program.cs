using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;
using Orvanta.Bench;

// README.md says what is measured, and how.
if (args is ["sounds", .. var folders])
    SoundSheet.Print(folders);
else
    BenchmarkSwitcher
        .FromAssembly(typeof(CityBenchmarks).Assembly)
        .Run(args, DefaultConfig.Instance.AddJob(Job.ShortRun.WithToolchain(InProcessEmitToolchain.Instance)));
