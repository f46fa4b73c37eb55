/*
 * Builds sample screens as trees of kit elements, each with its own canvas, filled with fixed
 * sample data and no game state behind it. Nested initializers describe the layout, and As(out
 * ...) hands inner widgets out of the tree. Opening then attaches a FirstFrame component that
 * fills those widgets once the screen starts, so a screen must run in a scene before its values
 * show. Say picks English or Spanish while the tree is built, from the flag given to the
 * constructor.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

/// <summary>Screens written with the kit alone, as the game's own are: their pictures show whether it holds.</summary>
sealed class SampleScreens(bool isSpanish = false)
{
    /// <summary>
    /// Choices marks the first row as chosen. The English name is also the name of the tile's
    /// object, in both languages, so a search by name doesn't depend on the language.
    /// </summary>
    static readonly (string Icon, string English, string Spanish)[] genres =
    [
        ("genre_action", "Action", "Acción"), ("genre_comedy", "Comedy", "Comedia"), ("genre_drama", "Drama", "Drama"),
        ("genre_thriller", "Thriller", "Misterio"), ("genre_romance", "Romance", "Romanticismo"),
        ("genre_adventure", "Adventure", "Aventura"), ("genre_horror", "Horror", "Terror"), ("clapper", "Documentary", "Documental"),
    ];

    /// <summary>
    /// Position matters here: Choices shows the first theme as chosen and the one at index 3 as
    /// locked, so the table needs at least four rows.
    /// </summary>
    static readonly (string Scene, string English, string Spanish)[] themes =
    [
        ("scene_western", "Wild West", "Salvaje Oeste"), ("scene_space", "Deep Space", "Espacio profundo"),
        ("scene_medieval", "Old Castle", "Castillo antiguo"), ("scene_vacation", "Holidays", "Vacaciones"),
    ];

    /// <summary>
    /// CreateFilm and Premiere share this one poster, so a change to it shows in both, and its
    /// words stay English on the Spanish screens.
    /// </summary>
    static readonly Poster poster = new("western", "action", "Dust & Dynamite", "A Lark picture");

    /// <summary>
    /// The title field is declared deep in the initializer and used in the lambda at the end. That
    /// compiles because C# evaluates the whole tree before the argument of Opening, so title is
    /// assigned by then.
    /// </summary>
    public UIObject CreateFilm() => new UIObject("CreateFilm", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new WideSheet(new TitleBar(Say("New film", "Nueva película"), "clapper", Say("Step 1: the idea", "Paso 1: la idea"))
        {
            new StepMarks(3),
        })
        {
            // Only Choices scrolls. The divider and the row with budget and Next are its siblings
            // in the column, so they stay in place however long the choices get.
            new Halves(
                new Showcase(
                    new FilmPoster(334, 620, poster),
                    new Column(14)
                    {
                        Text.Strong(Say("Title", "Título"), Palette.SecondInk),
                        new Row { new InputField("Title").As(out TextField title).Grow(), new IconButton("Dice", "dice") },
                        Text.Strong(Say("Length", "Duración"), Palette.SecondInk),
                        new Grid(3, 184)
                        {
                            Length("length_short", Say("Short", "Cortometraje"), "1 min", TileState.Normal),
                            Length("length_regular", Say("Feature", "Largometraje"), "4 min", TileState.Chosen),
                            Length("length_long", Say("Epic", "Superproducción"), "9", TileState.Locked),
                        },
                    }),
                new Column(24)
                {
                    Choices(),
                    new Divider(),
                    new Row(32)
                    {
                        new Icon("icon_money", 76),
                        new Column(0) { Text.Small(Say("Budget", "Presupuesto")), Text.Strong("$48,000") }.Grow(),
                        new ActionButton("Next", Say("Focus", "Puntos de enfoque"), glyph: "next").Wide(400),
                    },
                }),
        },
    }.Opening(() => title.Text = "Dust & Dynamite");

    /// <summary>
    /// Rows are matched by comparing whole tuples, so two identical rows would both be marked. For
    /// themes the chosen test comes first, then the locked one. The picture has a lock of its own,
    /// set by the same comparison with index 3; change both together or the tile and its picture
    /// disagree.
    /// </summary>
    ScrollArea Choices() => new(gap: 24)
    {
        new Heading(Say("Genre", "Género"), Say("Trending: Action, Musical", "De moda: Acción, Musical")),
        new TileGrid(220).Holding(genres.Select(genre =>
            new Tile(genre.English) { new Icon(genre.Icon, 76), Text.Strong(Say(genre.English, genre.Spanish)) }
                .Showing(genre == genres[0] ? TileState.Chosen : TileState.Normal))),
        new Heading(Say("Theme", "Temática"), Say("Your sets: 2 of 6", "Tus decorados: 2 de 6")),
        new TileGrid(220, 300).Holding(themes.Select(theme =>
            new Tile(theme.English, padding: 12)
            {
                new Picture(theme.Scene, 220, isLocked: theme == themes[3]).Wide(210),
                Text.Strong(Say(theme.English, theme.Spanish)),
            }.Showing(theme == themes[0] ? TileState.Chosen : theme == themes[3] ? TileState.Locked : TileState.Normal))),
        new Hint
        {
            new Row(24)
            {
                Icon.Glyph("check", Palette.Green, 56),
                new Column(0)
                {
                    Text.Strong(Say("Great match", "Combinación estupenda")),
                    Text.Small(Say("Action loves the Wild West: +25%", "La acción adora el Oeste: +25 %"), Palette.HintInk),
                }.Grow(),
                new StarRating(44, 3, 2.5f),
            },
        },
    };

    /// <summary>
    /// Makes the two pages up front because each is needed twice in the tree: once by its Tab and
    /// once by its PageRoot. Both must get the same instance, or a tab would steer a page that
    /// isn't on the screen.
    /// </summary>
    public UIObject Shop() => Shop(new Page(), new Page());

    UIObject Shop(Page deals, Page boosts) => new UIObject("Shop", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new Sheet(new TitleBar(Say("Studio shop", "Tienda del estudio"), "shop", Say("New stock in 5 h 12 min", "Novedades en 5 h 12 min")))
        {
            new TabBar(
                new Tab("Deals", Say("Deals", "Ofertas"), deals),
                new Tab("Boosts", Say("Boosts", "Potenciadores"), boosts) { new Badge("1").On(Anchors.TopRight, -30) }),
            new Pages
            {
                new PageRoot(deals)
                {
                    // All offers and cards sit in one scroll area, so they may grow taller than
                    // the sheet.
                    new ScrollArea
                    {
                        new Heading(Say("Gem treasury", "Tesoro de gemas"), Say("Pay with studio money", "Se paga con dinero")),
                        new Grid(3, 470)
                        {
                            Gems("gems_few", Say("Handful", "Puñado"), 40, 12_000),
                            Gems("gems_can", Say("Film can", "Lata de película"), 120, 32_000, isBest: true),
                            Gems("gems_chest", Say("Prop chest", "Cofre de atrezo"), 400, 95_000),
                        },
                        new Heading(Say("Boosts", "Potenciadores"), Say("Run while you are away", "Funcionan en tu ausencia")),
                        new Card
                        {
                            new Row(24)
                            {
                                // The portrait and the 220 wide button keep their sizes and the
                                // column between them takes the rest, so the longer Spanish
                                // sentence wraps there and doesn't push the button out.
                                new Portrait("ADA"),
                                new Column(8)
                                {
                                    Text.Strong(Say("Night shift", "Turno de noche")),
                                    Text.Small(Say("Builders work twice as fast", "Los constructores trabajan el doble de rápido")).Wrapping(),
                                    new ProgressBar().As(out Slider progress),
                                }.Grow(),
                                new PriceButton("Boost", BuyButton.eCurrencyType.GEMS).As(out BuyButton boost).Wide(220),
                            },
                        },
                        new Card
                        {
                            Text.Strong(Say("Shooting", "Rodaje")),
                            new FilmStrip().As(out Slider film),
                            new Row { Text.Strong(Say("Music", "Música")).Grow(), new Switch("Music").As(out ToggleButton music) },
                            new SliderBar("Volume").As(out Slider volume),
                        },
                    },
                },
                new PageRoot(boosts),
            },
        },
    }.Opening(() =>
    {
        (progress.Value, film.Value, volume.Value) = (.6f, .55f, .7f);
        // The currency was fixed when the button was made, so only the amount is given here: 25
        // gems.
        boost.SetValue(25);
        // The switch gets its starting state through Initialize, so it comes up on without a
        // click.
        music.Initialize(true);
    });

    /// <summary>
    /// The score is the only value filled in late; everything else is written straight into the
    /// tree.
    /// </summary>
    public UIObject Premiere() => new UIObject("Premiere", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new NightSheet(24)
        {
            Text.Head(Say("PREMIERE NIGHT", "NOCHE DE ESTRENO"), Palette.Gold, alignment: TextAlignment.Center),
            new Row(justify: StackAlign.Center)
            {
                new Marquee(new FilmPoster(420, poster)),
                new Seal(Say("SCORE", "NOTA")).As(out Label score).On(Anchors.TopRight, -130, -110),
            },
            new Row(justify: StackAlign.Center) { new Ribbon(Say("Crowd favourite", "La favorita del público")).Wide(560) },
            new Grid(2, 190).Holding(new[] { "OTIS", "ZOLA", "BRUNO", "MINA" }.Select(critic => new Card
            {
                new Row
                {
                    // The lambda runs once per critic and makes new elements each time. Only the
                    // portrait differs, so all the cards carry the same paper, rating and quote.
                    new Portrait(critic, 100),
                    new Column(4) { Text.Strong(Say("The Daily Reel", "El Rollo Diario")), new StarRating(38, rating: 4.5f) }.Grow(),
                },
                Text.Small(Say("“Loud, proud and full of heart.”", "«Ruidosa, orgullosa y llena de corazón.»")),
            })),
            new Spacer(),
            new Row
            {
                new ActionButton("Details", Say("Details", "Detalles"), ButtonKind.Quiet).Wide(300),
                new ActionButton("Collect", Say("Collect $1.28M", "Cobrar $1.28M"), ButtonKind.Collect, "icon_money").Grow(),
            },
        },
    }.Opening(() => score.Text = "8.6");

    /// <summary>
    /// The title bar has no way to close the popup, which leaves the two buttons as the answers.
    /// They share the row's width, so the much longer Spanish text for Stay has to fit into the
    /// same half. With no values to fill in, the screen needs no Opening.
    /// </summary>
    public UIObject Question() => new UIObject("Question", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new Popup(new TitleBar(Say("Leave the studio?", "¿Salir del estudio?"), isClosable: false))
        {
            Text.Body(
                Say("Your crew keeps shooting. Finished films wait for you to release them.",
                    "Tu equipo seguirá rodando. Las películas terminadas esperarán a que las estrenes."),
                alignment: TextAlignment.Center),
            new Row
            {
                new ActionButton("Cancel", Say("Stay", "Quedarme un rato más"), ButtonKind.Quiet).Share(),
                new ActionButton("Confirm", Say("Leave", "Salir")).Share(),
            },
        },
    };

    /// <summary>
    /// Makes one row of buttons for each value of ButtonKind, so a new kind appears here without a
    /// change. Object names are the kind plus a suffix, such as Collect, CollectIcon, CollectOff
    /// and CollectSign, which keeps them distinct. Say isn't used, so the screen is English
    /// whatever the constructor was told. The icon has to come before the Bubble in the tree,
    /// because the bubble takes the variable that Keep assigns.
    /// </summary>
    public UIObject Controls() => new UIObject("Controls", Anchors.Fill)
    {
        new Canvas(),
        new Image { Color = Palette.Paper },
        new StackLayout { Padding = new Padding(48), Spacing = 48 },
        new Column(32).Holding(Enum.GetValues<ButtonKind>().Select(kind => new Row(24)
        {
            new ActionButton($"{kind}", $"{kind}", kind).Share(),
            new ActionButton($"{kind}Icon", "Collect", kind, "icon_money").Share(),
            new ActionButton($"{kind}Off", "Disabled", kind).Share(),
            new IconButton($"{kind}Sign", "plus", kind),
        })),
        new Row(32)
        {
            new ResourcePill("Gems", "icon_gems", hasPlus: true).As(out Label gems),
            new ResourcePill("Ideas", "icon_idea_points").As(out Label ideas),
            new PriceTag("-40%").On(Anchors.Right, -160),
        },
        new InputField("Title").As(out TextField title),
        new Row(justify: StackAlign.Center) { new Icon("icon_hype").Keep(out var hype) },
        new Bubble(hype).As(out InfoBubbleWidget bubble),
    }.Opening(() =>
    {
        (gems.Text, ideas.Text, title.Text) = ("340", "56", "Dust & Dynamite");
        // The text is set before Show, so the bubble never opens empty.
        bubble.Text = "Hype brings people to the premiere, but it doesn't last";
        bubble.Show();
    });

    /// <summary>
    /// The translated name is also the object's name, so unlike the genre tiles these are called
    /// differently in Spanish.
    /// </summary>
    static Tile Length(string icon, string name, string note, TileState state) =>
        new Tile(name) { new Icon(icon, 64), Text.Strong(name), Text.Small(note) }.Showing(state);

    /// <summary>
    /// Each offer has its own FirstFrame, which sets the price on the button captured in this very
    /// call. The button is named after the translated name, so finding it by name depends on the
    /// language.
    /// </summary>
    static Offer Gems(string picture, string name, int gems, float price, bool isBest = false) => new Offer(isBest)
    {
        new Icon(picture, 190),
        Text.Strong(name, Palette.SecondInk, alignment: TextAlignment.Center),
        new Row(10, justify: StackAlign.Center) { new Icon("icon_gems", 44), Text.Number($"{gems}") },
        new Spacer(),
        new PriceButton(name).As(out BuyButton button),
    }.Opening(() => button.SetValue(price));

    /// <summary>
    /// The choice is made once, at build time: another language needs a new SampleScreens with the
    /// other flag and a newly built screen.
    /// </summary>
    string Say(string english, string spanish) => isSpanish ? spanish : english;

    /// <summary>
    /// Only links a tab to its page root; the content is fixed, so there is nothing to refresh.
    /// </summary>
    sealed class Page : NavigationSubsection
    {
        public override void Refresh() { }
    }
}

static class SampleElements
{
    /// <summary>
    /// Returns the same tile so that the call can stand inside an initializer. The tile must have a
    /// TileFace, or this fails on null.
    /// </summary>
    public static Tile Showing(this Tile tile, TileState state)
    {
        tile.Get<TileFace>()!.State = state;
        return tile;
    }

    /// <summary>Does what the screen's menu would do once it is there.</summary>
    public static T Opening<T>(this T element, Action whenShown) where T : UIObject => element.With(new FirstFrame(whenShown));

    /// <summary>
    /// Waits for OnStart because a tree under construction isn't in a scene yet. Until then the
    /// captured widgets keep the values they were built with; the premiere's score, for instance,
    /// becomes 8.6 only here.
    /// </summary>
    sealed class FirstFrame(Action whenShown) : Component
    {
        protected override void OnStart() => whenShown();
    }
}
