using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.GachaOpening;

/// <summary>Opens the drafts of a pack one after the other, at the pace of its listener. A new opening replaces the one before.</summary>
public interface IGachaOpeningService
{
    /// <summary>Generates the first draft at once. An unknown id ends the whole opening.</summary>
    /// <param name="guaranteedStats">Used up candidate by candidate, across all the drafts.</param>
    void OpenGacha(string[]? draftsInGacha, IGachaOpeningEventsListener? listener, GuaranteedStatsSettings guaranteedStats);

    /// <summary>The player is done with the current draft.</summary>
    void ProceedGachaOpening();
}

public interface IGachaOpeningEventsListener
{
    void OnGachaOpeningFinished();

    void OnGachaOpeningStepCompleted(int stepsLeft);

    void OnGachaDrafted(DraftModel? draft);
}

/// <inheritdoc cref="IGachaOpeningService"/>
public sealed class GachaOpeningService(IDraftSystem drafts, IDraftStaticModelsService designs) : IGachaOpeningService
{
    string[] draftIds = [];
    int index;
    IGachaOpeningEventsListener? listener;
    GuaranteedStatsSettings guaranteedStats = GuaranteedStatsSettings.Default;

    public void OpenGacha(string[]? draftsInGacha, IGachaOpeningEventsListener? listener, GuaranteedStatsSettings guaranteedStats)
    {
        if (draftsInGacha is not [_, ..])
        {
            listener?.OnGachaOpeningFinished();
            return;
        }

        (draftIds, index, this.listener, this.guaranteedStats) = (draftsInGacha, 0, listener, guaranteedStats);
        OpenCurrent();
    }

    public void ProceedGachaOpening()
    {
        index++;
        listener?.OnGachaOpeningStepCompleted(draftIds.Length - index);
        OpenCurrent();
    }

    void OpenCurrent()
    {
        if (index >= draftIds.Length || !designs.Drafts.TryGetValue(draftIds[index], out var design))
        {
            listener?.OnGachaOpeningFinished();
            return;
        }

        var draft = drafts.GenerateDraft(draftIds[index], design.type, design.peopleType, guaranteedStats, restartCooldown: false);
        listener?.OnGachaDrafted(draft);
    }
}

public sealed class GachaOpeningModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IGachaOpeningService, GachaOpeningService>();
        builder.BindSingle<OwedDrafts>();
    }
}
