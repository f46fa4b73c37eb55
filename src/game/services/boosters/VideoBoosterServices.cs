/*
 * Adapts the studio's data and services to the interfaces with which boosters are built. An id
 * leads to its static model, that to a model with its own draw of luck, and that to the controller
 * for the model's type. Smaller adapters supply the bonus and the view.
 */
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

public sealed class VideoBoosterStaticModelsService(KinetraGameStaticModel gameData) : IVideoBoosterStaticModelsService
{
    public List<string> BoosterIds => [.. gameData.boosters.Keys];

    /// <summary>
    /// Null means that there is no such booster; VideoBoosterSystem turns it into an
    /// ArgumentException.
    /// </summary>
    public KinetraVideoBoosterStaticModel? Find(string id) => gameData.GetVideoBooster(id);
}

public sealed class VideoBoosterModelFactory(Random random) : IVideoBoosterModelFactory
{
    public KinetraVideoBoosterModel Create(KinetraVideoBoosterStaticModel staticModel) => new(staticModel, random);
}

public sealed class VideoBoosterControllerFactory(
    Func<KinetraVideoBoosterModel, SoftCurrencyVideoBoosterController> createMoney,
    Func<KinetraVideoBoosterModel, HardCurrencyVideoBoosterController> createGems,
    Func<KinetraVideoBoosterModel, MoreHypeVideoBoosterController> createHype,
    Func<KinetraVideoBoosterModel, MoreResourcesVideoBoosterController> createResources) : IVideoBoosterControllerFactory
{
    /// <summary>
    /// UNKNOWN is the enum's first value, so a design whose type was left unset gets the money
    /// controller. A new enum value needs an arm here, because a value without one throws at run
    /// time.
    /// </summary>
    public VideoBoosterController Create(KinetraVideoBoosterModel model) => model.VideoBoosterStaticModel.type switch
    {
        eVideoBoosterType.HARD_CURRENCY => createGems(model),
        eVideoBoosterType.MORE_HYPE => createHype(model),
        eVideoBoosterType.MORE_RESOURCES => createResources(model),
        eVideoBoosterType.UNKNOWN or eVideoBoosterType.SOFT_CURRENCY => createMoney(model),
    };
}

public sealed class VideoBoosterBonusService(IBonusService bonuses) : IVideoBoosterBonusService
{
    public float GetVideoBoosterBonus() => bonuses.GetVideoBoosterBonus();
}

/// <summary>The studio's boosters show in the main menu only, not on the lot.</summary>
public sealed class VideoBoosterViewProvider : IVideoBoosterViewProvider
{
    public IVideoBoosterView? GetView(string templateId) => null;
}

/// <summary>An object that is there while its booster is available.</summary>
public sealed class VideoBoosterView : Component, IVideoBoosterView
{
    public void Show() => Object.IsActive = true;

    public void Hide() => Object.IsActive = false;
}
