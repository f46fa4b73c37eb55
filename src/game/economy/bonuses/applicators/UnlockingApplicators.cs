using Orvanta.Core;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Bonus;

public sealed class ThematicUnlockBonusApplicator(IThematicSystem thematics) : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus) => thematics.UnlockThematic(bonus.ExternalId.ToEnumType<eThematicType>());
}

public sealed class GenreUnlockBonusApplicator(IGenresSystem genres) : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus) => genres.UnlockGenre(bonus.ExternalId.ToEnumType<eGenreStat>());
}

/// <summary>Opens a campaign for films to come; <see cref="KinetraBonusEventsListener"/> sees to those in production.</summary>
public sealed class CampaignUnlockBonusApplicator(BonusRuntimeModel granted) : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus) => granted.UnlockedCampaignIDs.Add(bonus.ExternalId);
}

/// <summary>Has nothing to do: a lot asks for the statistic that its research leaves, and the research's listener shows it.</summary>
public sealed class UnlockZoneBonusApplicator : KinetraBonusApplicator
{
    public override void Apply(BonusModel bonus) { }
}
