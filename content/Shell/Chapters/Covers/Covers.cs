using BrindleCove.Content.Kit;
using Orvel_Kestrin;
using SkiaSharp;
using static BrindleCove.Content.Shell.Chapters.CoverPlace;

namespace BrindleCove.Content.Shell.Chapters;

/// <summary>One cover for each chapter, in their order.</summary>
internal static class Covers
{
    private static readonly SKColor Paper = new(236, 220, 186), Glass = new(150, 214, 232), Silver = new(196, 206, 224);

    public static IReadOnlyList<Painting> All { get; } =
    [.. new Cover[]
    {
        // The Lock Without a Key
        new(Room(new(128, 62, 70)), Put("package", 112, 96), Put(Letter(-8), -128, 62), Put(Padlocks.Heavy(Material.Brass), -14, 176)),
        // Letters from the Attic, and its second part
        new(Attic(new(150, 112, 82)), Put("luggage", -136, 150), Put(Letter(0), 66, 108), Put(Letter(-16), 20, 92), Put(Letter(12), 116, 74)),
        new(Street(new(112, 112, 168)), Put("postbox", -20, 178), Put(Letter(-12), 96, 46)),
        // The Silent Witness, and its second part
        new(Room(new(62, 104, 108)), Put("telephone", 126, 84), Put("parrot", -20, 178)),
        new(Room(new(92, 110, 66)), Put(Radios.Valve(Material.Walnut), -86, 132), Put(new Prop("parrot") { Flip = true }, 104, 160)),
        // A Toast at Midnight
        new(Room(new(92, 66, 118)), Put("bottle-with-popping-cork", -118, 158), Put("wine-glass", 4, 172), Put("candle", 122, 104)),
        // Lanterns on the Reef
        new(Quay(0.74f), Put(Lanterns.Storm(Material.Copper, isLit: true), -40, 172), Put("ring-buoy", 118, 70)),
        // The Sunken Atlas
        new(Depths(), Put("coral", 150, 110), Put(new Prop("world-map") { Tint = Paper, Turn = -7, Relief = 0.2f }, -30, 138), Put("compass", 86, 64)),
        // Jungle of Bells
        new(Jungle(new(108, 158, 82)), Put("bell", 0, 184)),
        // The Last Ferry
        new(Sea(0.2f), Put("ferry", 24, 132, 44)),

        // House of Nine Cats
        new(Attic(new(112, 92, 120)), Put("black-cat", -34, 168), Put(Crockery.LiddedBowl(new(214, 204, 184)), 116, 54)),
        // The Owl at Number Six
        new(Night(0.8f, new(60, 62, 96)), Put("wood", 6, 74), Put("owl", -6, 168, 56)),
        // Masks of Lord Vane
        new(Theatre(new(86, 58, 128)), Put(Playthings.Mask(Material.Gilt), -38, 182), Put("top-hat", 100, 92)),
        // The Ninth Bell
        new(Vault(Material.Granite), Put(new Prop("bell") { Tint = Silver }, -8, 150, 60)),
        // The Clockmaker's Study
        new(Room(new(108, 78, 88)), Put("books", -134, 106), Put("mantelpiece-clock", 0, 166), Put("candle", 142, 112)),
        // Snow on the Platform
        new(Snow(0.16f), Put("railway-car", 84, 150), Put("luggage", -128, 104)),
        // The Paper Garden, and its second part
        new(Night(0.2f, new(84, 104, 110), isGrown: false), Put(Folded("tulip"), -92, 128), Put(Folded("hyacinth"), 82, 138), Put(Folded("rose"), -6, 172)),
        new(Jungle(new(150, 164, 150)), Put(Folded("potted-plant"), -74, 150), Put(Folded("sunflower"), 70, 176)),
        // A Map for Two
        new(Room(new(120, 104, 70)), Put(new Prop("world-map") { Tint = Paper, Relief = 0.2f }, -30, 160), Put("compass", 128, 92)),
        // The Tide Collector
        new(Quay(0.22f), Put("jar", -110, 132), Put("spiral-shell", 14, 122), Put("anchor", 132, 128)),

        // Eleven Umbrellas
        new(Room(new(74, 92, 124)), Put(Umbrella(-14), -92, 166), Put(Umbrella(8), 74, 170), Put("closed-umbrella", -6, 178), Put(Umbrella(22), 142, 140)),
        // The Cheese Thief
        new(Vault(Material.Brick), Put("mouse-trap", 118, 58), Put("cheese-wedge", -34, 132)),
        // The Hour After Noon
        new(Desert(new(226, 188, 128)), Put("hourglass-not-done", 0, 180)),
        // A Piano in the Woods
        new(Night(0.82f, new(70, 96, 84)), Put(Piano(), 0, 160)),
        // The Glass Orchard
        new(Sky(new(96, 122, 176), new(236, 196, 190)), Put("deciduous-tree", -118, 190), Put(OfGlass("red-apple"), 20, 120), Put(OfGlass("green-apple"), 134, 88)),
        // The Wrong Island
        new(Sea(0.78f), Put("desert-island", -10, 150, 30)),
        // The Lift to Nowhere
        new(Vault(Material.Steel.Of(new(98, 116, 128))), Put(LiftDoor(), 0, 214)),
        // The Sleeping Circus
        new(Night(0.14f, new(86, 92, 70)), Put("circus-tent", 8, 196)),
        // The Salt Road, and its second part
        new(Desert(new(240, 232, 226)), Put("camel", -10, 162)),
        new(Desert(new(204, 204, 230), isNight: true), Put("camping", -40, 130), Put("two-hump-camel", 124, 86)),

        // Seven Doors Down
        new(Vault(Material.Sandstone.Lit(-0.2f)), Put(CellarDoor(), -20, 216), Put(new Prop("old-key") { Relief = 0.3f }, 138, 70)),
        // The Borrowed Moon
        new(Attic(new(84, 86, 128)), Put("crescent-moon", 0, 156, 30), Put("ladder", 150, 196)),
        // The Moth Hotel
        new(Room(new(76, 84, 74)), Put("bellhop-bell", -24, 122), Put(new Prop("butterfly") { Tint = new(206, 190, 160) }, 106, 78, 104)),
        // A Chair for the King
        new(Theatre(new(140, 40, 52)), Put("chair", 0, 188), Put("crown", -2, 58, 92)),
        // The Quiet Volcano
        new(Sky(new(36, 34, 86), new(196, 112, 122)), Put("mount-fuji", 0, 196)),
        // The Puppet Trial
        new(Theatre(new(54, 96, 92)), Put("balance-scale", -40, 176), Put(Playthings.NestingDoll(), 110, 126)),
        // Ink and Iron
        new(Room(new(84, 92, 112)), Put(InkBottle(), 92, 136), Put(new Prop("fountain-pen") { Turn = 8 }, -56, 158)),
        // The Whale Museum
        new(Vault(Material.Plaster), Put("whale", 0, 150, 66)),
        // The Well of Names
        new(Night(0.5f, new(88, 98, 82)), Put(Well(), 0, 178)),
        // The Backwards Train
        new(Desert(new(120, 128, 98), isNight: true), Put(new Prop("locomotive") { Flip = true }, 0, 170)),

        // A Violin for Winter
        new(Snow(0.84f), Put(new Prop("violin") { Turn = 10 }, 0, 186)),
        // The Kite Makers
        new(Sky(new(104, 158, 214), new(250, 226, 196)), Put("kite", 10, 190, 70)),
        // Under the Observatory
        new(Night(0.3f, new(74, 70, 116), isGrown: false), Put("telescope", 0, 190)),
        // The Honey Vault
        new(Vault(Material.Brass.Of(new(172, 132, 72))), Put("honey-pot", -30, 150), Put("coin", 108, 62)),
        // The Lady in Row Three
        new(Theatre(new(156, 52, 96)), Put(new Prop("rose") { Turn = 62 }, -30, 150), Put("admission-tickets", 112, 70)),
        // The Weather Shop
        new(Room(new(96, 132, 152)), Put(JarOf("cloud-with-lightning"), -128, 150), Put(JarOf("cloud-with-snow"), 0, 168), Put(JarOf("sun-behind-cloud"), 126, 142)),
        // Fog over Lantern Street
        new(Street(new(150, 140, 132)), Put(Lanterns.Storm(Material.Iron, isLit: true), -10, 190)),
        // The Last Page
        new(Room(new(60, 66, 104)), Put("open-book", -20, 132), Put(new Prop("feather") { Turn = 20 }, 124, 140)),
        // A Ladder to the Stars
        new(Sky(new(16, 20, 66), new(112, 92, 160)), Put("ladder", 0, 250)),
        // The House That Moved
        new(Desert(new(140, 164, 96)), Put("derelict-house", -10, 176), Put("wheel", -76, 52), Put("wheel", 62, 52)),
        // Home Before Dark
        new(Street(new(196, 128, 120)), Put("house-with-garden", 10, 178), Put(Dogs.Waiting(), -138, 70)),
    }.Select((cover, i) => cover.Background($"cover-{ChapterTable.All[i].Category}".ToLowerInvariant()))];

    private static CoverThing Put(Prop prop, float x, float height, float up = 0) => new(prop, x, height, up);

    private static Prop Letter(float turn) => new("envelope") { Tint = Paper, Turn = turn, Relief = 0.2f };

    private static Prop Umbrella(float turn) => new("closed-umbrella") { Turn = turn };

    private static Prop Folded(string flower) => new(flower) { Tint = Paper, Saturation = 0.12f, Relief = 0.5f };

    private static Prop OfGlass(string fruit) => new(fruit) { Tint = Glass, Saturation = 0.1f };

    private static Figure JarOf(string weather) => new(new SKRect(-52, -166, 52, 0), p =>
    {
        p.Put(Crockery.Jar(new(190, 214, 226), 0), 0, 0, 166, Footing.Free);
        p.Put(weather, 0, -26, 84, Footing.Free);
    });

    private static Figure InkBottle() => new(new SKRect(-46, -120, 46, 0), p => p.Bottle(0, 0, 120, new(30, 34, 92), 0.7f));

    private static Figure LiftDoor() => new(new SKRect(-70, -170, 70, 0), p => p.LiftGate(new SKRect(-70, -170, 70, 0), Material.Brass));

    private static Figure CellarDoor() => new(new SKRect(-66, -180, 66, 0), p => p.PlankDoor(new SKRect(-52, -166, 52, 0), Material.Oak, Material.Iron, Material.Granite));

    private static Figure Piano() => new(new SKRect(-110, -130, 110, 0), p =>
    {
        foreach (var x in new[] { -98f, 84 })
            p.Form(Paths.Rect(x, -60, 14, 60), Material.Mahogany, 2, upright: true);
        p.Form(new SKRect(-106, -130, 106, -62), Material.Mahogany, 5);
        p.Panel(new SKRect(-92, -120, 92, -76), Material.Mahogany.Lit(0.08f), 5);
        p.Form(new SKRect(-110, -66, 110, -40), Material.Mahogany.Lit(0.12f), 3);
        for (var i = 0; i < 28; i++)
        {
            p.Fill(Paths.Rect(-98 + i * 7, -60, 6, 13), new(248, 240, 222));
            if (i % 7 is not (2 or 6))
                p.Fill(Paths.Rect(-94 + i * 7, -60, 4, 8), new(30, 24, 36));
        }
    });

    private static Figure Well() => new(new SKRect(-86, -190, 86, 0), p =>
    {
        foreach (var x in new[] { -74f, 62 })
            p.Form(Paths.Rect(x, -160, 12, 130), Material.Oak, 2, upright: true);
        using (var roof = Paths.Polygon(new(-96, -146), new(0, -190), new(96, -146), new(88, -136), new(-88, -136)))
            p.Form(roof, Material.Brick, 3, off: 4);
        p.Line(0, -140, 0, -86, new(206, 180, 132), 3);
        p.Put("bucket", 0, -62, 42, Footing.Free);
        p.Drum(new SKRect(-82, -72, 82, 0), 0.16f, Material.Granite);
    });
}
