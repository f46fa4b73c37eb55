/*
 * Maps each model name to a recipe: its kind, its number of levels and the delegate that fills a
 * mesh. ModelCatalogue calls For once when it is created, then runs a recipe's delegate when a
 * mesh is first asked for, with the level already clamped to 1 up to Levels. The small helpers
 * below wrap builders of different shapes into that one delegate form, and themes and costumes are
 * added in loops after the fixed list.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The list of all models. A new one is a line here.</summary>
static class ModelRecipes
{
    /// <summary>
    /// Also the limit that the catalogue clamps to, so level 7 builds as 5. DepartmentHouse tests
    /// for level 5 exactly when it adds gold trim and premiere lights, so raising this number alone
    /// would give a level 6 without them.
    /// </summary>
    const int BuildingLevels = 5;

    /// <summary>
    /// Base colors of two trees; their second color is derived from the same paint in the list
    /// below.
    /// </summary>
    static readonly Paint autumn = 0xF58B32, blossom = 0xF9A9BC;

    /// <summary>
    /// The name is captured by the delegates that need it, such as the gate and the truck. The
    /// catalogue's cache key holds only model and level, so another studio name needs another
    /// catalogue.
    /// </summary>
    public static IReadOnlyDictionary<string, ModelRecipe> For(string studioName)
    {
        // Entries are set by index, so a repeated key silently replaces the earlier one instead of
        // throwing. The number passed to a delegate is not always a stage of growth: for
        // "backdrop" and "town_house" it picks a variant. TownHouse counts from 0, hence variant -
        // 1, which turns level 1 into variant 0.
        var recipes = new Dictionary<string, ModelRecipe>
        {
            ["headquarters"] = new(
                ModelKind.Headquarters, BuildingLevels, (mesh, level) => Headquarters.Build(mesh, level, studioName)),
            ["photo"] = Building(PhotoHouse.Build),
            ["sound"] = Building(SoundHouse.Build),
            ["script"] = Building(ScriptHouse.Build),
            ["fx"] = Building(EffectsHouse.Build),
            ["research"] = Building(ResearchLab.Build),
            ["marketing"] = Building(MarketingHouse.Build),
            ["warehouse"] = Building(Warehouse.Build),
            ["stage"] = Building(FilmStage.Build),
            ["backdrop"] = new(ModelKind.Scenery, Backdrops.Count, (mesh, number) => Backdrops.Build(mesh, number, studioName)),

            ["workplace_headquarters"] = Workplace(Coral),
            ["workplace_stage"] = Workplace(Plum),
            ["workplace_photo"] = Workplace(Blue),
            ["workplace_sound"] = Workplace(Violet),
            ["workplace_script"] = Workplace(Amber),
            ["workplace_fx"] = Workplace(Magenta),
            ["workplace_research"] = Workplace(Mint),
            ["workplace_marketing"] = Workplace(Brick),
            ["workplace_warehouse"] = Workplace(Teal),

            ["lot_empty"] = new(ModelKind.Building, 1, (mesh, _) => EmptyLots.BuildMeadow(mesh)),
            ["lot_buildable"] = new(ModelKind.Building, 1, (mesh, _) => EmptyLots.BuildFreeLot(mesh)),
            ["lot_building"] = new(ModelKind.Building, BuildingSite.Levels, BuildingSite.Build),
            ["lot_upgrading"] = new(ModelKind.Building, 1, (mesh, _) => UpgradeWorks.Build(mesh)),
            ["crane_tower"] = new(ModelKind.Landmark, 1, (mesh, _) => Crane.BuildTower(mesh)),
            ["crane_arm"] = new(ModelKind.Landmark, 1, (mesh, _) => Crane.BuildArm(mesh)),

            ["town_house"] = new(ModelKind.Building, TownHouse.Variants, (mesh, variant) => TownHouse.Build(mesh, variant - 1)),
            ["water_tower"] = new(ModelKind.Building, 1, (mesh, _) => WaterTower.Build(mesh, studioName)),
            ["gate"] = new(ModelKind.Landmark, 1, (mesh, _) => StudioGate.Build(mesh, studioName)),

            ["block_studio"] = Ground(mesh => CityBlock.Build(mesh, isStudio: true)),
            ["block_town"] = Ground(mesh => CityBlock.Build(mesh, isStudio: false)),
            ["street"] = Ground(StreetCrossing.Build),
            ["road_north"] = Ground(StreetCrossing.BuildRoadNorth),
            ["road_east"] = Ground(StreetCrossing.BuildRoadEast),
            ["meadow"] = Ground(StreetCrossing.BuildMeadow),

            ["tree_round"] = Prop(mesh => Trees.BuildRound(mesh, Leaf, Leaf.Mix(0xD6EE62, .42f))),
            ["tree_blossom"] = Prop(mesh => Trees.BuildRound(mesh, blossom, blossom.Lift(.28f))),
            ["tree_autumn"] = Prop(mesh => Trees.BuildRound(mesh, autumn, autumn.Mix(0xFFD84A, .55f))),
            ["tree_slim"] = Prop(Trees.BuildSlim),
            ["palm"] = Prop(mesh => mesh.Palm(0, 0, 1)),
            ["lamp"] = Prop(StreetFurniture.BuildLamp),
            ["bench"] = Prop(StreetFurniture.BuildBench),
            ["hedge"] = Prop(StreetFurniture.BuildHedge),
            ["fence"] = Prop(StreetFurniture.BuildFence),
            ["flowers"] = Prop(StreetFurniture.BuildFlowers),
            ["crates"] = Prop(OutdoorWorkplace.BuildCrates),
            ["hydrant"] = Prop(StreetFurniture.BuildHydrant),
            ["bin"] = Prop(StreetFurniture.BuildBin),
            ["bus_stop"] = Prop(StreetFurniture.BuildBusStop),
            ["fountain"] = Prop(StreetFurniture.BuildFountain),
            ["gold_star"] = Prop(StreetFurniture.BuildGoldStar),
            ["red_carpet"] = Prop(StreetFurniture.BuildRedCarpet),

            ["car_coral"] = Prop(mesh => Cars.AddCar(mesh, Coral)),
            ["car_mint"] = Prop(mesh => Cars.AddCar(mesh, Mint)),
            ["car_gold"] = Prop(mesh => Cars.AddCar(mesh, Gold)),
            ["car_blue"] = Prop(mesh => Cars.AddCar(mesh, SkyBlue)),
            ["car_cream"] = Prop(mesh => Cars.AddCar(mesh, Cream)),
            ["taxi"] = Prop(Cars.AddTaxi),
            ["camper"] = Prop(mesh => Cars.AddCamper(mesh, Teal)),
            ["star_car"] = new(ModelKind.Prop, BuildingLevels, Cars.BuildStarCar),
            ["studio_cart"] = Prop(Cars.BuildStudioCart),
            ["truck"] = Prop(mesh => HeavyVehicles.BuildTruck(mesh, studioName)),
            ["bus"] = Prop(HeavyVehicles.BuildBus),
            ["set_trolley"] = Prop(HeavyVehicles.BuildSetTrolley),

            ["token_photo"] = Token(ResourceTokens.BuildCamera),
            ["token_sound"] = Token(ResourceTokens.BuildHeadphones),
            ["token_script"] = Token(ResourceTokens.BuildPage),
            ["token_fx"] = Token(ResourceTokens.BuildBurst),
            ["token_spark"] = Prop(ResourceTokens.BuildSpark),

            ["person_far"] = new(ModelKind.DistantPerson, 1, (mesh, _) => mesh.AddDistantBody(hasHat: false)),
            ["person_far_hat"] = new(ModelKind.DistantPerson, 1, (mesh, _) => mesh.AddDistantBody(hasHat: true)),
        };

        // The prefix is shared with "set_trolley" above, so a theme named "trolley" would replace
        // that prop.
        foreach (var (theme, scenery) in Scenery.Themes)
            recipes["set_" + theme] = new(ModelKind.Scenery, SceneryTheme.Levels, scenery.Build);
        // Wardrobe supplies the whole recipe, including kind and levels. A costume named "far" or
        // "far_hat" would replace a distant figure from the list above.
        foreach (var name in Wardrobe.Names)
            recipes["person_" + name] = Wardrobe.RecipeOf(name);
        return recipes;
    }

    /// <summary>
    /// Hands the level through unchanged, so the builder itself decides what each level adds.
    /// </summary>
    static ModelRecipe Building(Action<MeshBuilder, int> build) => new(ModelKind.Building, BuildingLevels, build);

    /// <summary>
    /// One builder serves all the workplaces; only the captured hue tells them apart.
    /// </summary>
    static ModelRecipe Workplace(Paint hue) =>
        new(ModelKind.Prop, OutdoorWorkplace.Levels, (mesh, level) => OutdoorWorkplace.Build(mesh, level, hue));

    /// <summary>
    /// Drops the level. As Levels is 1, the catalogue clamps every request to 1, so asking for
    /// "bench" at level 4 returns the same cached mesh as level 1.
    /// </summary>
    static ModelRecipe Prop(Action<MeshBuilder> build) => new(ModelKind.Prop, 1, (mesh, _) => build(mesh));

    /// <summary>As bright by night as the emblem on its department's roof.</summary>
    static ModelRecipe Token(Action<MeshBuilder> build) => Prop(mesh =>
    {
        // Has to be set before the build, since it affects the shapes added after it.
        // "token_spark" goes through Prop directly and does not get this surface.
        mesh.Matte = Surface.Spotlit;
        build(mesh);
    });

    /// <summary>
    /// Like Prop, a single level, but of the kind that is drawn as ground.
    /// </summary>
    static ModelRecipe Ground(Action<MeshBuilder> build) => new(ModelKind.Ground, 1, (mesh, _) => build(mesh));
}
