/*
 * Runs the hidden-object game in the coach's hold and paints the crowded picture it is played in.
 * Wanted is the one list behind it all: Things and Icons are made from it in the same order,
 * SearchCoach pairs them by index, and Fill puts each wanted thing somewhere among the clutter. A
 * shared name with the prefix lost- ties a placed thing to its painting. When the game is
 * completed, the close-up and its lens give way to the open hold in the yard.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_6;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    /// <summary>
    /// AtCoach must have set search before this runs, since it is used here both to open the game
    /// and to be hidden after it.
    /// </summary>
    private void SearchCoach(ZoomShot coach, Thing hold)
    {
        var luggage = Search(1, LevelManager_6.SearchDone, search, LostProperty.Ground);
        // Thirteen things make groups of 5, 5 and 3, and the last group is just the three riddles.
        // The marker, not the name, builds the string: the watering can gives
        // CanHasCollectedHidden.
        foreach (var group in Enumerable.Range(0, LostProperty.Wanted.Count).Chunk(5))
            luggage.Group([.. group.Select(i => (LostProperty.Things[i], LostProperty.Icons[i],
                $"{LostProperty.Wanted[i].Marker}HasCollectedHidden"))]);
        // Counts from the end of the list: i of 0 gives ^3, the nesting dolls, and i of 2 gives
        // ^1, the thermometer. Add a riddle and Riddles must grow with it.
        for (var i = 0; i < LostProperty.Riddles; i++)
            luggage.Riddle(LostProperty.Things[^(LostProperty.Riddles - i)].Name, $"Pell_L6_Find_{i}");
        luggage.NextTime(new LostProperty(visit: 2));
        luggage.Completed.Calls(script.BG2HiddenGameHasCompleted);
        script.hiddengamemanager = luggage.Manager;
        script.HiddenGameCompletedState.Hides(coach, search).Shows(hold);
    }
}

/// <summary>The hold of the old coach: two racks, and below them all that nobody has missed since.</summary>
internal sealed class LostProperty(int visit = 1)
    : CrowdedPlace(DesertLight.Afternoon, centimetre: 7.8f, above: 13, wanted: 13, visit)
{
    private static readonly Material Tin = new(new(150, 128, 104), Grain.Metal, 1, 0.5f, 0.1f),
        Teal = Makings.Glaze(new(98, 146, 154));

    /// <summary>What is asked for, five at a time, in the order of the list.</summary>
    public static IReadOnlyList<(string Name, string Marker, Sculpture Thing)> Wanted { get; } =
    [
        ("watering-can", "Can", LostThings.WateringCan), ("bolt", "Bold", Finds.NutAndBolt),
        ("cutter", "Cutter", LostThings.PastryCutter),
        ("screwdriver", "ScrewDriver", Finds.Screwdriver), ("mittens", "Gloves", LostThings.Mittens),
        ("corkscrew", "Drilling1", LostThings.Corkscrew), ("purse", "Purse", DesertThings.Purse),
        ("hair-dryer", "LikeaGun", LostThings.HairDryer), ("whisk", "Drilling", LostThings.Whisk),
        ("fan", "Blade", LostThings.EngineFan),
        ("nesting-dolls", "Dolls", Finds.NestingDolls), ("binoculars", "Binoculars", Finds.Binoculars),
        ("thermometer", "Thermometer", Finds.Thermometer),
    ];

    /// <summary>The last ones are told, not shown.</summary>
    public const int Riddles = 3;

    /// <summary>
    /// Things and Icons read both Wanted and View as they are initialised, so these two have to
    /// stay above them.
    /// </summary>
    private static readonly LostProperty View = new();
    public static Painting Ground { get; } = View.Background("lost-property");
    /// <summary>In the order of the list.</summary>
    internal static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find($"lost-{thing.Name}"))];
    internal static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon($"lost-{thing.Name}"))];

    /// <summary>
    /// All thirteen wanted things have to be placed here, once each, through Asked. A new entry in
    /// Wanted needs a place here, and the count of 13 handed to the base class has to follow.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        c.Deep = 36;
        c.Cloths = [new(112, 140, 164), new(150, 160, 168), new(92, 134, 140), new(132, 124, 150)];
        c.OnBack(Inside);
        c.Boards = Tin;
        c.Held(240, 300, Holder.Basket(new(new(196, 150, 96), Grain.Wood, 1, 0.6f), 38, 11), [Finds.FishingRod, Finds.Sword, Finds.Recorder, Finds.Baguette, Asked("hair-dryer"), Finds.Rose]);
        c.Held(1640, 630, Holder.Crate(Material.Oak, 44, 12), [Finds.Ruler, Finds.TableTennis, Finds.Ladder, Finds.Champagne, Finds.WalkingStick]);
        // What hangs below uses the height of the rack above it: x 1110 falls in the row from 660
        // to 1290, which is at 340, so its key is at 340 too.
        c.Below(1110, 340, Finds.WindingKey);
        c.Below(700, 340, Finds.Plug);
        c.Below(1440, 280, Finds.PointingGlove);
        c.Below(150, 300, Finds.Tag);
        // Neighbouring rows leave a gap of 20, as from 640 to 660. The steel straps below stand in
        // the middle of those gaps, at 650, 1300 and 940, so shift them along with the rows.
        c.Row(40, 640, 300, Finds.Globe, Finds.Picture, Finds.PetRock);
        c.Row(660, 1290, 340, Asked("nesting-dolls"), Finds.Trophy, Finds.Radio, Finds.Swan, Finds.Hibiscus, Asked("binoculars"), Finds.EightBall);
        c.Row(1310, 1880, 280, Asked("watering-can"), Finds.BiscuitJar, Finds.Bus, Finds.BoxingGlove, Asked("thermometer"), Finds.Peanut);
        c.Row(40, 930, 600, Finds.Suitcase, Asked("fan"), Finds.OilDrum, Finds.Telephone, Finds.Rocket, Finds.PeaPod, Finds.Burger, Finds.Lollipop);
        c.Row(950, 1880, 630, Asked("purse"), Finds.Peacock, Finds.Abacus, Finds.Puzzle, Finds.Watermelon, Finds.Mobile, Finds.Capsules);
        // They hold the racks together.
        foreach (var (x, y) in new[] { (650f, 340f), (1300, 340), (940, 630) })
            c.Front(x, y, c.Deep, strap => strap.Block(Material.Steel, new(0, -20, -c.Deep / 2), new(2.4f, 46, 2.4f), 0.3f));
        c.Pile(new SKRect(50, 700, 1870, 910),
        [
            Finds.Backpack, Finds.Basket, Finds.Lifebelt, Finds.Guitar, Finds.Bicycle, Finds.Bathtub, DesertThings.Blanket, DesertThings.Lizard,
            Asked("mittens"), Asked("whisk"), Asked("screwdriver"), Asked("bolt"), Asked("corkscrew"), Asked("cutter"),
            Finds.Baseball, Finds.Maracas, Finds.Saxophone, Finds.Boot, Finds.Sunglasses, Finds.Jeans,
            Finds.Sailboat, Finds.Kite, Finds.PocketWatch, Finds.Crab, Finds.Pineapple, Finds.Chair, Finds.Balloon, DesertThings.Cap, Finds.FishOnWheels,
        ]);
        c.Front(960, 926, c.Deep, ground => ground.Block(Teal.Lit(-0.1f), new(0, 2, -c.Deep / 2), new(260, 4, c.Deep), 0.6f));
        c.Front(960, 962, 46, edge =>
        {
            edge.Block(Teal, new(0, 9, 0), new(260, 26, 3), 1.6f);
            for (var x = -120; x <= 120; x += 16)
                edge.Ball(Material.Steel, new(x, 1, 1.6f), new Vector3(1.2f, 1.2f, 0.7f));
        });

        // First throws on a name that is not in Wanted, so a misspelling stops the painting
        // instead of leaving a thing that cannot be found.
        static Belonging Asked(string name) => Wanted.First(thing => thing.Name == name).Thing.Wanted($"lost-{name}");
    }

    protected override void Light(Scenery s)
    {
        base.Light(s);
        s.Lamp(960, 760, 560, new(255, 230, 196), 0.9f, reach: 900, size: 90);
    }

    /// <summary>Sun through a row of rivet holes.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Eleven holes, from x 130 to 1790. Each beam ends 240 further left than it starts, so
        // they all slant alike.
        for (var i = 0; i < 11; i++)
        {
            p.Glow(130 + i * 166, 20, 34, new(255, 226, 160), 0.8f);
            p.Line(130 + i * 166, 24, -110 + i * 166, 1060, new SKColor(255, 220, 150).Fade(0.05f), 34);
        }
    });

    private static void Inside(Painter p)
    {
        p.Shape(new SKRect(0, 0, 1920, 1080), new(new(196, 132, 88), Grain.Metal));
        // A rib every 150; adding 13 puts the rivets on the middle of its width of 26.
        for (var x = 60f; x < 1920; x += 150)
        {
            p.Form(Paths.Rect(x, -10, 26, 1100), new(new(218, 156, 106), Grain.Metal), 5, upright: true);
            for (var y = 110; y < 500; y += 70)
                p.Ball(x + 13, y, 5, Material.Steel);
        }
        p.Form(new SKRect(-20, 30, 1940, 66), Material.Brass.Lit(-0.2f), 12);
        p.Blend(new SKRect(0, 60, 1920, 520), Tone.Shade.Fade(0), Tone.Shade.Fade(0.3f));
    }
}
