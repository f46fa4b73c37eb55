/*
 * All drafts run through Generate, which fixes the default guarantees and leaves the cooldown
 * alone; the public methods choose only the draft type and the kind of worker.
 */
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Scouts new candidates for free, and without a wait afterwards.</summary>
public sealed class DraftHacks : Hacks
{
    [Inject]
    IDraftSystem Drafts { get; set; } = null!;

    [Inject]
    IReputationService Reputation { get; set; } = null!;

    public void GenerateRegularDraft() => Generate(eDraftType.REGULAR, eKinetraPeopleType.ACTOR);

    public void GenerateAdvancedRegular()
    {
        // Added before the draft, so that the draft is generated with the higher reputation. The
        // 100 points stay afterwards, and each click adds more.
        Reputation.AddAmount(100);
        GenerateRegularDraft();
    }

    public void GeneratePremiumDraft() => Generate(eDraftType.PREMIUM, eKinetraPeopleType.DIRECTOR);

    void Generate(eDraftType draft, eKinetraPeopleType worker) =>
        Drafts.GenerateDraft(draft, worker, GuaranteedStatsSettings.Default, restartCooldown: false);
}
