/*
 * Binds the store's side of reviews. ReviewService gets the controller bound here, and the
 * IReviewFallback that ReviewGameInstaller binds.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Review;

public sealed class ReviewModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IReviewManager, LocalReviewManager>();
        builder.BindSingle<IReviewController, ReviewAndroidController>();
        builder.BindSingle<IReviewService, ReviewService>();
    }
}
