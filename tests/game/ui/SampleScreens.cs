using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

/// <summary>Screens written with the kit alone, as the game's own are: the pictures show whether it holds.</summary>
static class SampleScreens
{
    public static UIObject CreateFilm(bool isSpanish)
    {
        var (genres, themes) = isSpanish
            ? (new[] { "Acción", "Comedia", "Drama", "Misterio", "Romanticismo", "Aventura", "Terror", "Documental" },
                new[] { "Salvaje Oeste", "Espacio profundo", "Castillo antiguo", "Alta mar" })
            : (["Action", "Comedy", "Drama", "Thriller", "Romance", "Adventure", "Horror", "Action"],
                ["Wild West", "Deep Space", "Old Castle", "High Seas"]);
        return new UIObject("CreateFilm", Anchors.Fill)
        {
            new Canvas(),
            new Backdrop(),
            new Sheet(new TitleBar(isSpanish ? "Nueva película" : "New film", "clapper", isSpanish ? "Paso 1: la idea" : "Step 1: the idea") { new StepMarks(3) }, 24)
            {
                new ScrollArea(gap: 24)
                {
                    new Row(40, align: StackAlign.Start)
                    {
                        new FilmPoster(334, new Poster("western", "action", "Dust & Dynamite", "A Lark picture")),
                        new Column(14)
                        {
                            Text.Strong(isSpanish ? "Título" : "Title", Palette.SecondInk),
                            new Row { new InputField("Title").As(out TextField title).Grow(), new IconButton("Dice", "dice") },
                            Text.Strong(isSpanish ? "Duración" : "Length", Palette.SecondInk),
                            new Grid(3, 184)
                            {
                                Length("Short", "length_short", isSpanish ? "Cortometraje" : "Short", "1 min"),
                                Length("Feature", "length_regular", isSpanish ? "Largometraje" : "Feature", "4 min", TileState.Chosen),
                                Length("Epic", "length_long", isSpanish ? "Superproducción" : "Epic", "Fame 9", TileState.Locked),
                            },
                        }.Grow(),
                    },
                    new Heading(isSpanish ? "Género" : "Genre", isSpanish ? "De moda: Acción, Musical" : "Trending: Action, Musical"),
                    Fill(new Grid(4, 160), genres.Select((name, i) =>
                        new Tile(name) { new Icon(GenreIcons[i], 76), Text.Strong(name) }.With(i == 0 ? TileState.Chosen : TileState.Normal))),
                    new Heading(isSpanish ? "Temática" : "Theme", isSpanish ? "Tus decorados: 2 de 6" : "Your sets: 2 of 6"),
                    Fill(new Grid(4, 300), themes.Select((name, i) =>
                        new Tile(name, padding: 12) { new Picture(Scenes[i], 220).Wide(210), Text.Strong(name) }.With(i == 0 ? TileState.Chosen : TileState.Normal))),
                    new Hint
                    {
                        new Row(24)
                        {
                            Icon.Glyph("check", Palette.Green, 56),
                            new Column(0)
                            {
                                Text.Strong(isSpanish ? "Combinación estupenda" : "Great match"),
                                Text.Small(isSpanish ? "La acción adora el Oeste: +25 % de taquilla" : "Action loves the Wild West: +25% box office", Palette.HintInk),
                            }.Grow(),
                            new StarRating(44, 3, 2.5f),
                        },
                    },
                },
                new Divider(),
                new Row(32)
                {
                    new Icon("icon_money", 76),
                    new Column(0) { Text.Small(isSpanish ? "Presupuesto" : "Budget"), Text.Number("$48,000", alignment: TextAlignment.Left) }.Grow(),
                    new ActionButton("Next", isSpanish ? "Puntos de enfoque" : "Focus", glyph: "next").Wide(400),
                },
            },
        }.Do(() => title.Text = "Dust & Dynamite");
    }

    public static UIObject Shop(bool isSpanish)
    {
        var (deals, gems, boosts) = (new Page(), new Page(), new Page());
        return Shop(isSpanish, deals, gems, boosts);
    }

    static UIObject Shop(bool isSpanish, Page deals, Page gems, Page boosts) => new UIObject("Shop", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new Sheet(new TitleBar(isSpanish ? "Tienda del estudio" : "Studio shop", "shop", isSpanish ? "Nuevos artículos en 5 h 12 min" : "New stock in 5 h 12 min"))
        {
            new TabBar(
                new Tab("Deals", isSpanish ? "Ofertas" : "Deals", deals),
                new Tab("Gems", isSpanish ? "Gemas" : "Gems", gems),
                new Tab("Boosts", isSpanish ? "Potenciadores" : "Boosts", boosts) { new Badge("1").On(Anchors.TopRight, -30) }),
            new Pages
            {
                new PageRoot(deals)
                {
                    new ScrollArea
                    {
                        new Heading(isSpanish ? "Tesoro de gemas" : "Gem treasury", isSpanish ? "Se paga con dinero" : "Pay with studio money"),
                        new Grid(3, 470)
                        {
                            Gems("Handful", "gems_few", isSpanish ? "Puñado" : "Handful", 40, 12_000),
                            Gems("Can", "gems_can", isSpanish ? "Lata de película" : "Film can", 120, 32_000, isBest: true),
                            Gems("Chest", "gems_chest", isSpanish ? "Cofre de atrezo" : "Prop chest", 400, 95_000),
                        },
                        new Heading(isSpanish ? "Potenciadores" : "Boosts", isSpanish ? "Funcionan en tu ausencia" : "Run while you are away"),
                        new Card
                        {
                            new Row(24)
                            {
                                new Portrait("ADA"),
                                new Column(8)
                                {
                                    Text.Strong(isSpanish ? "Turno de noche" : "Night shift"),
                                    Text.Small(isSpanish ? "Los constructores trabajan el doble durante una hora" : "Builders work twice as fast for an hour").Wrapping(),
                                    new ProgressBar().As(out Slider progress),
                                }.Grow(),
                                new PriceButton("Boost", BuyButton.eCurrencyType.GEMS).As(out BuyButton boost).Wide(220),
                            },
                        },
                        new Card
                        {
                            Text.Strong(isSpanish ? "Rodaje" : "Shooting"),
                            new FilmStrip().As(out Slider film),
                            new Row { Text.Strong(isSpanish ? "Música" : "Music").Grow(), new Switch("Music").As(out ToggleButton music) },
                            new SliderBar("Volume").As(out Slider volume),
                        },
                    },
                },
                new PageRoot(gems) { Text.Body("Gems") },
                new PageRoot(boosts) { Text.Body("Boosts") },
            },
        },
    }.Do(() =>
    {
        (progress.Value, film.Value, volume.Value) = (.6f, .55f, .7f);
        boost.SetValue(25);
        music.Initialize(true);
    });

    public static UIObject Question(bool isSpanish) => new UIObject("Question", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new Popup(new TitleBar(isSpanish ? "¿Salir del estudio?" : "Leave the studio?", isClosable: false))
        {
            Text.Body(isSpanish
                ? "Tu equipo seguirá rodando mientras no estés. Las películas terminadas esperarán a que las estrenes."
                : "Your crew keeps shooting while you are away. Finished films wait for you to release them.", alignment: TextAlignment.Center),
            new Row
            {
                new ActionButton("Cancel", isSpanish ? "Quedarme un rato más" : "Stay", ButtonKind.Quiet).Share(),
                new ActionButton("Confirm", isSpanish ? "Salir" : "Leave").Share(),
            },
        },
    };

    public static UIObject Premiere(bool isSpanish) => new UIObject("Premiere", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new NightSheet(24)
        {
            Text.Head(isSpanish ? "NOCHE DE ESTRENO" : "PREMIERE NIGHT", Palette.Gold, alignment: TextAlignment.Center),
            new Row(justify: StackAlign.Center)
            {
                new Marquee(new FilmPoster(420, new Poster("western", "action", "Dust & Dynamite", "A Lark picture"))),
                new Seal(isSpanish ? "NOTA" : "SCORE").As(out Label score).On(Anchors.TopRight, -130, -110),
            },
            new Row(justify: StackAlign.Center) { new Ribbon(isSpanish ? "La favorita del público" : "Crowd favourite").Wide(560) },
            Fill(new Grid(2, 190), new[] { "OTIS", "ZOLA", "BRUNO", "MINA" }.Select(critic => new Card
            {
                new Row
                {
                    new Portrait(critic, 100),
                    new Column(4) { Text.Strong(isSpanish ? "El Rollo Diario" : "The Daily Reel"), new StarRating(38, rating: 4.5f) }.Grow(),
                },
                Text.Small(isSpanish ? "«Ruidosa, orgullosa y llena de corazón.»" : "“Loud, proud and full of heart.”"),
            })),
            new Spacer(),
            new Row
            {
                new ActionButton("Details", isSpanish ? "Detalles" : "Details", ButtonKind.Quiet).Wide(300),
                new ActionButton("Collect", isSpanish ? "Cobrar $1.28M" : "Collect $1.28M", ButtonKind.Collect, "icon_money").Grow(),
            },
        },
    }.Do(() => score.Text = "8.6");

    public static UIObject Controls() => new UIObject("Controls", Anchors.Fill)
    {
        new Canvas(),
        new Image { Color = Palette.Paper },
        new StackLayout { Padding = new Padding(48), Spacing = 48 },
        Fill(new Column(32), Enum.GetValues<ButtonKind>().Select(kind => new Row(24)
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
        new Row(justify: StackAlign.Center) { new Icon("icon_hype", 96).Keep(out var hype) },
        new Bubble(hype).As(out InfoBubbleWidget bubble),
    }.Do(() =>
    {
        (gems.Text, ideas.Text, title.Text) = ("340", "56", "Dust & Dynamite");
        bubble.Text = "Hype brings people to the premiere, but it doesn't last";
        bubble.Show();
    });

    static readonly string[] GenreIcons =
        ["genre_action", "genre_comedy", "genre_drama", "genre_thriller", "genre_romance", "genre_adventure", "genre_horror", "clapper"];

    static readonly string[] Scenes = ["scene_western", "scene_space", "scene_medieval", "scene_vacation"];

    static Tile Length(string name, string icon, string text, string note, TileState state = TileState.Normal) =>
        new Tile(name) { new Icon(icon, 64), Text.Strong(text), Text.Small(note) }.With(state);

    static Offer Gems(string name, string picture, string text, int gems, float price, bool isBest = false)
    {
        var offer = new Offer(isBest)
        {
            new Icon(picture, 190),
            Text.Strong(text, Palette.SecondInk, alignment: TextAlignment.Center),
            new Row(10, justify: StackAlign.Center) { new Icon("icon_gems", 44), Text.Number($"{gems}") },
            new Spacer(),
            new PriceButton(name).As(out BuyButton button),
        };
        return offer.Do(() => button.SetValue(price));
    }

    static Tile With(this Tile tile, TileState state)
    {
        tile.Get<TileFace>()!.State = state;
        return tile;
    }

    static T Fill<T>(T parent, IEnumerable<UIObject> children) where T : UIObject
    {
        foreach (var child in children)
            parent.Add(child);
        return parent;
    }

    /// <summary>Runs once the element is on the screen, as its menu would.</summary>
    static T Do<T>(this T element, Action whenShown) where T : UIObject => element.With(new Opening(whenShown));

    sealed class Opening(Action whenShown) : Component
    {
        protected override void OnStart() => whenShown();
    }

    sealed class Page : NavigationSubsection
    {
        public override void Refresh() { }

        protected override void InitializeInternal() { }

        protected override void DisposeInternal() { }

        protected override void SubscribeToEventsInternal() { }

        protected override void UnSubscribeToEventsInternal() { }
    }
}
