namespace orvanta.kernel
{
    /// <summary>Like the others in this file, it has no work left: it completes at once for the task graphs that still list it.</summary>
    public sealed class TaskInitControllers : Orvanta.Core.Task;
}

namespace orvanta.game
{
    public sealed class TaskLoadBundles : Orvanta.Core.Task;

    public sealed class TaskInitRegionChat : Orvanta.Core.Task;

    public sealed class TaskTestAdMediationIntegration : Orvanta.Core.Task;

    public sealed class TaskIDFATracking : Orvanta.Core.Task;
}
