using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One of them isn't.</summary>
internal sealed class WardrobeFloor(int visit = 1) : CrowdedPlace(HotelLight.Room, centimetre: 9, above: 30, wanted: 10, visit)
{
    private static readonly Material Board = HotelMaterials.Cherry.Lit(-0.1f);

    /// <summary>In the order in which they are searched for, five at a time.</summary>
    private static readonly (string Name, Sculpture Look)[] Wanted =
    [
        ("find-screwdriver", Finds.Screwdriver), ("find-thread", Finds.Thread), ("find-glasses", Finds.Spectacles),
        ("find-watch", Finds.PocketWatch), ("find-feather", Finds.Plume),
        ("find-fountain-pen", Finds.FountainPen), ("find-magnet", Finds.Magnet), ("find-chess-pawn", Finds.Pawn),
        ("find-flashlight", Finds.Torch), ("find-mobile-phone", HotelItems.MobilePhone),
    ];

    private static readonly WardrobeFloor View = new();
    public static Painting Ground { get; } = View.Background("wardrobe-floor");
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name))];

    protected override void Fill(Crowd c)
    {
        c.Deep = 56;
        c.OnBack(Back);
        c.Front(960, 905, 58, sill =>
        {
            sill.Block(Board, new(0, 4, 0), new(220, 14, 3), 1);
            for (var x = -90; x <= 90; x += 36)
                sill.Ball(HotelMaterials.Gold, new(x, 1.6f, 1.6f), new System.Numerics.Vector3(1.5f, 1.5f, 0.8f));
        });
        // Coats on a rail, and what belongs to them.
        foreach (var (x, thing) in new[] { (210f, Finds.Coat), (420, Finds.Dress), (640, Finds.Kimono), (850, Finds.Scarf),
            (1040, Finds.Shirt), (1250, Finds.Umbrella), (1450, Finds.Jeans), (1670, Finds.Necktie) })
            c.Hook(x, 62, thing);
        c.Pile(new SKRect(40, 400, 1880, 880),
            [.. Wanted.Select(thing => thing.Look.Wanted(thing.Name)),
            Finds.Suitcase, Finds.Backpack, Finds.Guitar, Finds.Radio, Finds.Telephone, Finds.CrystalBall, Finds.CakeStand,
            Finds.TreasureChest, Finds.Projector, Finds.WavingCat, Finds.Harp, Finds.Helmet, Finds.Racket,
            Finds.Handbag, Finds.Purse, Finds.HighHeel, Finds.BalletShoes, Finds.Crown, Finds.Fan, Finds.Shoe, Finds.RunningShoe,
            Finds.RollerSkate, Finds.EightBall, Finds.Dice, Finds.Skittles, Finds.RubberDuck, Finds.Lotion, Finds.Soap,
            Finds.Sponge, Finds.Toothbrush, Finds.Plunger, Finds.HandMirror, Finds.Razor, Finds.Padlock, Finds.Timer,
            Finds.Megaphone, Finds.Goblet, Finds.NestingDolls, Finds.Cards, Finds.Medal, Finds.Trophy, Finds.TableTennis,
            Finds.LightBulb, Finds.SafetyPin, Finds.Bookmark, Finds.WasteBasket, Finds.DeskBell, Finds.Calendar, Finds.Cap,
            Finds.Football, Finds.Recorder, Finds.TicketPunch, Finds.Stethoscope, Finds.Lipstick]);
    }

    private static void Back(Painter p)
    {
        p.Planks(new SKRect(-30, -30, 1960, 1120), HotelMaterials.Cherry.Lit(-0.3f), 150, upright: true, length: 2000);
        p.Form(new SKRect(-20, 34, 1940, 60), HotelMaterials.Gold, 12);
        p.Blend(new SKRect(0, 60, 1920, 480), Tone.Shade.Fade(0.1f), Tone.Shade.Fade(0.5f));
    }
}
