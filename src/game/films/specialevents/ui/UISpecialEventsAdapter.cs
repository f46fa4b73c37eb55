/*
 * Turns special events, their options and rewards into texts, colours and icons for the screens.
 * Texts come from the EVENT sheet under keys built from ids, and their tags are then filled from
 * the film in production, the option's rewards and the readable values of the reward applicators.
 * It keeps no state of its own, so each call looks everything up again, and the film asked about
 * must still be in production.
 */
using System.Text.RegularExpressions;
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Special events as the screens show them. Their texts may name {actor}, {director}, {money} and {resource_1}.</summary>
public sealed partial class UISpecialEventsAdapter(
    IAssetProvider assets,
    IColorLibrary colors,
    ISpecialEventRewardsService rewardsService,
    ISpecialEventStaticModelsService designs,
    IFilmsSystem films,
    Localization texts)
{
    const string Sheet = "EVENT";

    /// <summary>
    /// Captures the number in the tag, which counts from 1.
    /// </summary>
    [GeneratedRegex(@"\{resource_(\d+)\}")]
    private static partial Regex ResourceTag { get; }

    public string GetSubtitle(string eventId) => Find(eventId, "SUBTITLE_DESC");

    public string GetSpecialEventFormattedDescription(int filmId, string eventId) => ReplaceFilmVariables(filmId, Find(eventId, "DESC"));

    public string GetOptionFormattedDescription(int filmId, string optionId) => FormatOption(filmId, optionId, "DESC");

    public string GetOutcomeFormattedDescription(int filmId, string optionId) => FormatOption(filmId, optionId, "OUTCOME");

    /// <summary>
    /// The applicator works the value out for this film, so the same reward can read differently
    /// for another one.
    /// </summary>
    public string GetValueTextForReward(int filmId, SpecialEventRewardStaticModel reward) =>
        rewardsService.GetApplicator(reward.id).GetReadableValue(filmId);

    /// <summary>What the value of a reward counts.</summary>
    public string GetCaptionForReward(SpecialEventRewardStaticModel reward) => texts.Get($"UI_REWARD_{reward.rewardType}_LABEL", Sheet);

    /// <summary>The money that an option takes in all; 0 or less when it takes none.</summary>
    public float GetOptionCost(int filmId, string optionId) =>
        -RewardsOf(optionId, eRewardType.MONEY).Sum(reward => rewardsService.GetApplicator(reward.id).GetRewardValue(filmId));

    /// <summary>Whether the option is to shorten a shoot that is over.</summary>
    public bool IsTooLateFor(int filmId, string optionId) =>
        !films.FilmsInProduction[filmId].IsRecording
        && RewardsOf(optionId, eRewardType.RESOURCE_POINTS).Any(reward => reward.percentValue < 0);

    /// <summary>Green for good news, and less work for every department is good news.</summary>
    public SKColor GetTextColorForReward(SpecialEventRewardStaticModel reward)
    {
        // Compares the direction of the change with the direction that is welcome. Where
        // IsPositiveReward is false, a percentValue of -10 gives false == false, which is good;
        // +10 gives false == true, which is bad. One value above 0 is enough to count as a rise,
        // and two zeros count as none.
        var isGood = rewardsService.GetApplicator(reward.id).IsPositiveReward == (reward.flatValue > 0 || reward.percentValue > 0);
        return colors.GetAssociatedColor(isGood ? "SPECIAL_EVENT_POSITIVE_REWARD" : "SPECIAL_EVENT_NEGATIVE_REWARD");
    }

    public Sprite? GetIconForRewardType(SpecialEventRewardStaticModel reward)
    {
        // Used just for performance and resource rewards, whose icons differ by subject; the
        // invariant culture keeps the asset names the same in every language.
        var subject = reward.externalId.ToLowerInvariant();
        var name = reward.rewardType switch
        {
            eRewardType.HYPE => "icon_hype",
            eRewardType.PERFORMANCE => $"icon_{subject}_event",
            eRewardType.QUALITY => "icon_quality",
            eRewardType.MONEY => "icon_money",
            eRewardType.REPUTATION => "icon_reputation",
            eRewardType.RESOURCE_POINTS => "icon_film_resource_" + subject,
            eRewardType.INSTA_CASH => "icon_instacash_event",
            _ => null,
        };
        // A type without an icon is logged and gives null, so callers must cope with a missing
        // picture.
        if (name is not null)
            return assets.ProvideResourceByName<Sprite>(name);
        Debug.LogError($"Got unexpected reward type: {reward.rewardType}");
        return null;
    }

    /// <summary>
    /// An id of fire_set with the ending DESC gives the key UI_FIRE_SET_DESC.
    /// </summary>
    string Find(string id, string ending) => texts.Get($"UI_{id.ToUpperInvariant()}_{ending}", Sheet);

    /// <summary>
    /// Fills the film's tags first, then the resources, then the money. Options and outcomes share
    /// this path and differ only in the ending of the key.
    /// </summary>
    string FormatOption(int filmId, string optionId, string ending)
    {
        var text = ReplaceFilmVariables(filmId, Find(optionId, ending));
        return ReplaceMoneyVariable(filmId, optionId, ReplaceResourceVariables(optionId, text));
    }

    string ReplaceFilmVariables(int filmId, string text)
    {
        var film = films.FilmsInProduction[filmId];
        // The first actor stands for the whole cast. With no actor or no director the new value is
        // null, and Replace then removes the tag from the text.
        return text.Replace("{actor}", film.Actors.FirstOrDefault()?.CompleteName).Replace("{director}", film.Director?.CompleteName);
    }

    /// <summary>
    /// The number counts resource rewards alone: if an option gives money first and then a
    /// resource, {resource_1} is that resource. A 0, a number past the last such reward or one too
    /// big for an int is logged, and the tag stays in the text as it was.
    /// </summary>
    string ReplaceResourceVariables(string optionId, string text) => ResourceTag.Replace(text, tag =>
    {
        if (int.TryParse(tag.Groups[1].Value, out var number)
            && RewardsOf(optionId, eRewardType.RESOURCE_POINTS).ElementAtOrDefault(number - 1) is { } reward)
            return texts.Get($"UI_RESOURCE_{reward.externalId}_LABEL", Sheet);
        Debug.LogError($"Tried to replace the tag {tag.Value} but there are no enough resource rewards");
        return tag.Value;
    });

    /// <summary>
    /// Takes the first money reward; an option without one leaves {money} in place.
    /// </summary>
    string ReplaceMoneyVariable(int filmId, string optionId, string text) =>
        RewardsOf(optionId, eRewardType.MONEY).FirstOrDefault() is { } reward
            ? text.Replace("{money}", GetValueTextForReward(filmId, reward))
            : text;

    /// <summary>
    /// Keeps the order of the design, on which the numbers in the resource tags depend.
    /// </summary>
    IEnumerable<SpecialEventRewardStaticModel> RewardsOf(string optionId, eRewardType type) =>
        designs.FindRewardsByOptionId(optionId).Where(reward => reward.rewardType == type);
}
