/*
 * Binds the game's own rating popup, which ReviewService falls back on.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Review;

public sealed class ReviewGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IReviewFallback, KinetraReviewFallback>();
}
