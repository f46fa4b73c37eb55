/*
 * Checks small helpers that stand on their own: splitting requisites, reading enumeration members
 * by name and drawing numbers without repetition. The tests share no state; Mood and Genre merely
 * provide one plain enum and one class-based enumeration to read.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public class HelperTests
{
    /// <summary>
    /// Each member is spelt in a different case, as ToEnum tries the text as given and in upper and
    /// lower case.
    /// </summary>
    public enum Mood { Calm, NORMAL, happy }

    abstract class Genre(string name) : EnumBaseType(name)
    {
        /// <summary>
        /// The order of the fields matters: values are handed out as members are created, so Comedy
        /// gets the one after Drama.
        /// </summary>
        public static readonly Genre Drama = new Known("drama");
        public static readonly Genre Comedy = new Known("comedy");

        public override EnumBaseType GetDefaultValue() => Drama;
    }

    sealed class Known(string name) : Genre(name);

    /// <summary>
    /// The second case shows that the space after a comma is kept.
    /// </summary>
    [Theory]
    [InlineData("[a,b][c]", "a,b|c")]
    [InlineData("[[a, b],[c]]", "a, b|c")]
    [InlineData("nothing", "")]
    public void Requisites_are_groups_in_brackets_flat_or_nested(string text, string expected) =>
        Assert.Equal(expected, string.Join('|', RequisitesUtils.GetRequisitesFormatted(text)!.Select(group => string.Join(',', group))));

    [Fact]
    public void Values_of_requisites_read_alike_everywhere()
    {
        // The space before 2.5 does no harm, and the unreadable x becomes 0 instead of being
        // dropped, so positions stay the same.
        Assert.Equal([[1, 2.5f], [0]], RequisitesUtils.GetRequisitesValuesFormated("[1, 2.5][x]")!);
        Assert.Null(RequisitesUtils.GetRequisitesValuesFormated(""));
    }

    /// <summary>
    /// "calm" matches neither calm nor CALM, so the fallback is returned. "1" gives the fallback
    /// too and not NORMAL, since numbers aren't accepted as names.
    /// </summary>
    [Theory]
    [InlineData("Calm", Mood.Calm)]
    [InlineData("normal", Mood.NORMAL)]
    [InlineData("HAPPY", Mood.happy)]
    [InlineData("calm", Mood.happy)]
    [InlineData("1", Mood.happy)]
    [InlineData(null, Mood.happy)]
    public void A_member_is_known_by_its_name_in_three_forms(string? text, Mood expected) =>
        Assert.Equal(expected, text.ToEnum(Mood.happy));

    [Fact]
    public void Every_number_comes_once_in_a_round()
    {
        // Both bounds belong to the box. It may refill only when empty, so any three draws from
        // its start hold 1, 2 and 3; they are sorted because their order is random.
        var box = new RandomNumbersBox(1, 3, new Random(1));
        for (var round = 0; round < 5; round++)
            Assert.Equal([1, 2, 3], new[] { box.PopRandomNumber(), box.PopRandomNumber(), box.PopRandomNumber() }.Order());
    }

    [Fact]
    public void A_class_written_as_an_enumeration_is_read_by_name()
    {
        Assert.Same(Genre.Comedy, EnumBaseType.Parse<Genre>(" COMEDY "));
        Assert.Equal(Genre.Drama.Value + 1, Genre.Comedy.Value);
        // Comedy has the higher value yet comes first, so comparison doesn't go by value.
        Assert.True(Genre.Comedy.CompareTo(Genre.Drama) < 0);
        Assert.Same(Genre.Drama, EnumBaseType.Parse<Known, Genre>("western"));
    }

    [Fact]
    public void A_plain_enum_has_no_default_for_an_unknown_name()
    {
        // Case is ignored here, whereas ToEnum above doesn't find Calm under "calm".
        Assert.Equal(Mood.Calm, EnumBaseType.Parse<Mood>("calm"));
        var error = Assert.Throws<EnumBaseParseException>(() => EnumBaseType.Parse<Mood>("grumpy"));
        Assert.StartsWith("grumpy is not defined for type ", error.Message);
    }
}
