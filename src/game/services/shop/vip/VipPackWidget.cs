/*
 * Sells one box of staff and casts its first candidate in the film at once. SetData supplies the
 * role, the box's id and the genre, and has to come before initialization, which picks the icon by
 * role. After a purchase the opening receives the genre as a guaranteed stat and CastTheStar as
 * its callback.
 */
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>A box whose director or actor has a talent for the film's genre, and takes the open role at once.</summary>
public sealed class VipPackWidget(eGachaRarity rarity) : GachaWidget(rarity, eKinetraPeopleType.ACTOR)
{
    eGenreStat currentFilmGenre;

    [Inject]
    ICreateAFilmStaffPopupEventsListener Casting { get; set; } = null!;

    [Inject]
    IDraftSystem Drafts { get; set; } = null!;

    public void SetData(eKinetraPeopleType peopleType, string inGameStaticId, eGenreStat currentFilmGenre) =>
        (PeopleType, this.inGameStaticId, this.currentFilmGenre) = (peopleType, inGameStaticId, currentFilmGenre);

    public override void Refresh()
    {
        // The box can be bought only while the contacts have room for one more person.
        buyButton.SetInteractable(Contacts.CanDirectlyAddToContacts(1));
        base.Refresh();
    }

    public void SetRarityIcon() =>
        rarityIcon.Sprite = Assets.ProvideResourceByName<Sprite>($"icon_premium_{Rarity}_{PeopleType}_vip".ToLowerInvariant());

    public override void OnPurchaseSuccess() =>
        Opening.ShowGachaOpening(InGame.drafts, new GuaranteedStatsSettings { guaranteedGenreStats = [currentFilmGenre] }, CastTheStar);

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        SetRarityIcon();
    }

    void CastTheStar()
    {
        SaveService.Save();
        // The pattern takes the first candidate of the latest premium draft for this role. With an
        // empty list nobody is hired, but the menu still closes.
        if (Drafts.GetLastGeneratedDraft(eDraftType.PREMIUM, PeopleType).candidates is [var star, ..])
            Casting.OnStaffHired(star);
        Casting.HideMenu();
    }
}
