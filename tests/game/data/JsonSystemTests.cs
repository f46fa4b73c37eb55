/*
 * Pins down how JsonSystem writes and reads records: derived types by a $type mark, limits on the
 * types a text can name, reading onto live objects, and short forms for values of the game. Prop,
 * Costume and Wardrobe are sample records whose members are each treated in a different way. The
 * last test follows clan members from the text through the model to the shown Clan.
 */
using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using orvanta;
using Orvanta.Core;
using Orvanta.Frameworks.Clans;
using R3;

namespace Orvanta.Game.Tests.Data;

public class JsonSystemTests
{
    readonly JsonSystem json = new(new ClanMemberJsonCreationConverter(() => new ClanMember()));

    class Prop
    {
        public string name = "";
        public int weight;
    }

    /// <summary>
    /// Held in a member declared as Prop, it needs the $type mark to come back with its size.
    /// </summary>
    sealed class Costume : Prop
    {
        public string size = "";
    }

    sealed class Wardrobe
    {
        readonly Dictionary<string, Prop> merged = [];

        public Prop? favourite;
        public List<string> labels = [];
        public Prop first = new();
        public ReactiveProperty<int> count = new(1);

        /// <summary>
        /// Assigning merges: ids already there keep their record and only new ones are added. With
        /// a lamp under "a", assigning "a" and "b" keeps the lamp and adds "b". Reading therefore
        /// cannot replace or remove a prop.
        /// </summary>
        public Dictionary<string, Prop> props
        {
            get => merged;
            set
            {
                foreach (var (id, prop) in value)
                    merged.TryAdd(id, prop);
            }
        }

        /// <summary>
        /// Declared as object, so the declaration itself sets no limit on the type a text could
        /// name.
        /// </summary>
        public object? anything { get; set; }

        public int Total => merged.Count;
    }

    [Fact]
    public void A_record_of_a_derived_type_comes_back_as_that_type()
    {
        var text = json.SerializeObject(new Wardrobe { favourite = new Costume { name = "cape", size = "L" } });

        var read = json.DeserializeObject<Wardrobe>(text)!;

        Assert.Contains("\"$type\"", text);
        Assert.DoesNotContain("Total", text);
        Assert.Equal("L", Assert.IsType<Costume>(read.favourite).size);
    }

    /// <summary>
    /// Both texts name existing types that are no Prop, which is what favourite is declared as.
    /// Reading has to end in an exception instead of making them.
    /// </summary>
    [Theory]
    [InlineData("""{"favourite":{"$type":"System.IO.FileInfo, System.Runtime","name":"x"}}""")]
    [InlineData("""{"favourite":{"$type":"Orvanta.Engine.GameTime, Orvanta.Engine","name":"x"}}""")]
    public void A_text_cannot_make_types_that_are_no_records_of_that_place(string text) =>
        Assert.Throws<JsonSerializationException>(() => json.DeserializeObject<Wardrobe>(text));

    /// <summary>
    /// Here the mark causes no exception. It just makes no object of the named type.
    /// </summary>
    [Fact]
    public void A_member_that_could_hold_anything_takes_plain_json_only() =>
        Assert.IsType<JObject>(json.DeserializeObject<Wardrobe>(
            """{"anything":{"$type":"Orvanta.Engine.EngineLog, Orvanta.Engine"}}""")!.anything);

    [Fact]
    public void Reading_onto_a_live_record_keeps_its_objects_and_what_the_text_leaves_out()
    {
        // The braces after first fill the Prop that the wardrobe already has and do not make a new
        // one.
        var wardrobe = new Wardrobe { labels = ["old"], first = { name = "hat", weight = 3 } };
        var first = wardrobe.first;
        var seen = new List<int>();
        // Subscribing hands over the current 1 at once. The 5 can only be heard if reading sets
        // the value of this same property and does not replace it.
        using var subscription = wardrobe.count.Subscribe(seen.Add);
        json.PopulateObject("""{"props":{"a":{"name":"lamp"}}}""", wardrobe);
        var lamp = wardrobe.props["a"];

        // The list is replaced, not added to. The cap has no weight in the text and keeps its 3,
        // and "a" stays the lamp, so the total is lamp and chair.
        json.PopulateObject(
            """{"labels":["new"],"first":{"name":"cap"},"count":5,"props":{"a":{"name":"other"},"b":{"name":"chair"}}}""", wardrobe);

        Assert.Equal(["new"], wardrobe.labels);
        Assert.Same(first, wardrobe.first);
        Assert.Equal(("cap", 3), (first.name, first.weight));
        Assert.Equal([1, 5], seen);
        Assert.Same(lamp, wardrobe.props["a"]);
        Assert.Equal(2, wardrobe.Total);
    }

    [Fact]
    public void Merging_maps_keeps_live_records_and_ignores_nulls()
    {
        var hat = new Prop { name = "hat", weight = 5 };
        var live = new Dictionary<string, Prop> { ["hat"] = hat };

        // The null name is skipped while the weight goes from 5 to 7 on the same hat. The cap has
        // no live record yet and is added.
        json.PopulateDictionary(live, new() { ["hat"] = new Prop { name = null!, weight = 7 }, ["cap"] = new Prop { name = "cap" } });

        Assert.Same(hat, live["hat"]);
        Assert.Equal(("hat", 7), (hat.name, hat.weight));
        Assert.Equal("cap", live["cap"].name);
    }

    [Fact]
    public void Values_of_the_game_have_their_own_short_forms()
    {
        Assert.Equal("""{"x":1.5,"y":2.0}""", json.SerializeObject(new Vector2(1.5f, 2)));
        Assert.Equal(new Vector3(1, 2, 3), json.DeserializeObject<Vector3>("""{"x":1,"y":2,"z":3}"""));
        // Dates are written as seconds since the start of 1970, and an earlier one is refused with
        // an exception.
        Assert.Equal("10", json.SerializeObject(new DateTime(1970, 1, 1, 0, 0, 10)));
        Assert.Equal(new DateTime(1970, 1, 1), json.DeserializeObject<DateTime>("0"));
        Assert.Throws<ArgumentOutOfRangeException>(() => json.SerializeObject(new DateTime(1969, 12, 31)));
        Assert.Equal("""[1,"a",true,null]""", json.SerializeObject(new RuleArray(1, "a", true, null)));
        // Whole numbers come back as long, whatever they were when written, hence 1L.
        Assert.Equal([1L, "a"], json.DeserializeObject<RuleArray>("""[1,"a"]""")!);
    }

    [Fact]
    public void An_item_of_a_rule_array_makes_no_class_of_the_game() =>
        Assert.IsType<JObject>(Assert.Single(json.DeserializeObject<RuleArray>("""[{"$type":"Orvanta.Core.UserModel, Orvanta"}]""")!));

    [Fact]
    public void A_clan_read_again_has_only_the_members_that_are_still_listed()
    {
        var clan = new ClanDynamicModel();
        json.PopulateObject("""{"leaderId":"b","members":{"a":{"id":"a","elo":7},"b":{"id":"b"}}}""", clan);
        // Only "a" is listed now, so "b" goes, and as "b" was the leader the shown clan has none.
        json.PopulateObject("""{"members":{"a":{"id":"a","nick":"Ada"}}}""", clan);

        var shown = new Clan();
        shown.AssociateWith(clan);
        Assert.Equal(["Ada"], shown.Members.Select(member => member.nick));
        Assert.Null(shown.Leader);
    }
}
