/*
 * Takes away a studio's contacts and money, lets the EagerPlayer play for fifteen minutes, and
 * checks in the diary that films come out again, both for a new studio and for a grown one.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Game.Tests.Pace;

public sealed class EmptyPurseTests
{
    /// <param name="reached">The length that the studio is back at after a quarter of an hour.</param>
    [Theory]
    [InlineData(false, eFilmLengthType.SHORT)]
    [InlineData(true, eFilmLengthType.AAA)]
    public void A_studio_without_money_ideas_or_contacts_works_its_way_back(bool isGrown, eFilmLengthType reached)
    {
        using var studio = new OpenedStudio();
        if (isGrown)
            studio.Grow();
        var contacts = studio.Game.Get<IContactListService>();
        // A copy, because the loop removes from the contacts it walks through.
        foreach (var contact in contacts.Contacts.ToList())
            contacts.RemoveFromContacts(contact);
        var player = new EagerPlayer(studio);
        studio.Own(0);

        player.PlayUntil(TimeSpan.FromMinutes(15));

        // Indexing the first premiere also fails the test if there was none.
        Assert.InRange(player.Diary.Premieres[0].Time.TotalMinutes, 0, 3);
        Assert.Contains(player.Diary.Premieres, film => film.Length == reached);
        Assert.Empty(studio.Game.Errors);
    }
}
