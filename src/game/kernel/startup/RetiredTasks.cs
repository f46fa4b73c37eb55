namespace orvanta.kernel
{
    /// <summary>Has lost its work, as have the others here; procedures that still name them go on at once.</summary>
    public sealed class TaskInitControllers : Orvanta.Core.Task;
}

namespace orvanta.game
{
    public sealed class TaskLoadBundles : Orvanta.Core.Task;

    public sealed class TaskInitRegionChat : Orvanta.Core.Task;

    public sealed class TaskTestAdMediationIntegration : Orvanta.Core.Task;

    public sealed class TaskIDFATracking : Orvanta.Core.Task;
}
