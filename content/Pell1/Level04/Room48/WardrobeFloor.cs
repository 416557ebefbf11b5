using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One of them isn't.</summary>
internal sealed class WardrobeFloor(int visit = 1) : CrowdedPlace(HotelLight.Room, centimetre: 8, above: 16, wanted: 13, visit)
{
    private static readonly Material Board = HotelMaterials.Cherry.Lit(-0.1f);

    /// <summary>In the order in which they are searched for, five at a time.</summary>
    private static readonly string[] Wanted =
    [
        "find-screwdriver", "find-thread", "find-glasses", "find-watch", "find-feather",
        "find-fountain-pen", "find-magnet", "find-chess-pawn", "find-flashlight", "find-mobile-phone",
        "find-candlestick", "find-fan", "find-ticket-punch",
    ];

    private static readonly WardrobeFloor View = new();
    public static Painting Ground { get; } = View.Background("wardrobe-floor");
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing))];

    protected override void Light(Scenery s)
    {
        base.Light(s);
        s.Lamp(1460, 300, 420, new(255, 206, 150), 0.9f, reach: 900, size: 90);
        s.Lamp(420, 260, 480, new(255, 216, 160), 0.7f, reach: 700, size: 90);
        s.Lamp(960, 700, 620, new(255, 226, 192), 1, reach: 900, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        c.Deep = 48;
        c.Cloths = [new(112, 146, 168), new(188, 178, 156), new(108, 152, 142), new(160, 134, 162)];
        c.OnBack(Back);
        c.Boards = Board;
        // What guests forgot in their coats hangs on them now; at the right there are boards for what is small.
        c.Hook(250, 70, Coats.Blue, turn: 12);
        c.Hook(610, 70, Coats.Plum, turn: -14);
        c.Hook(312, 250, Finds.PocketWatch.Wanted("find-watch"), z: 23);
        c.Hook(540, 300, Finds.Medal, z: 23);
        c.Hook(676, 250, Finds.Spectacles.Wanted("find-glasses"), z: 23);
        c.Hook(812, 70, Finds.Umbrella);
        c.Front(860, 590, 44, post => post.Block(Board.Lit(-0.1f), new(0, -44, -18), new(4, 90, 40), 0.7f));
        c.Front(1372, 640, 43, post => post.Block(Board.Lit(-0.1f), new(0, -20, -18), new(2.6f, 42, 38), 0.7f));
        c.Over(1100, 290, 30, 8, Makings.Cloth(new(86, 122, 130)), Makings.Cloth(Makings.Mustard));
        c.Held(1620, 610, Holder.Crate(new(new(190, 146, 100), Grain.Paper, 1, 0.6f), 40, 11, 24),
            [Finds.HighHeel, Finds.Plunger, Finds.Megaphone, Finds.Sword, Finds.TicketPunch.Wanted("find-ticket-punch"), Finds.PointingGlove, Finds.Rose]);
        c.Below(1250, 290, Finds.KeyRing);
        c.Row(890, 1880, 290, Finds.MusicBox, Finds.CrystalBall, Finds.Goblet, Finds.Vase, Finds.Iron, Finds.Bathtub, Finds.CakeStand, Finds.Champagne,
            Finds.Lotion, Finds.Bell, Finds.Ring, Finds.RubberStamp, Finds.Candlestick.Wanted("find-candlestick"));
        c.Row(890, 1350, 560, Finds.Handbag, Finds.Telephone, Finds.BabyBottle, Finds.Abacus, Finds.Thread.Wanted("find-thread"), Finds.Pawn.Wanted("find-chess-pawn"));
        c.Row(1390, 1880, 610, Finds.Lipstick, Finds.Soap);
        c.Pile(new SKRect(50, 700, 1860, 890), Finds.Suitcase, Finds.Guitar, Finds.TreasureChest, Finds.WasteBasket, Finds.Bicycle, Finds.Picture,
            Finds.Coconut, Finds.BalletShoes, Finds.Crown, Finds.Skittles, Finds.Bowler, Finds.HandMirror, Finds.Calendar, Finds.Shoe, Finds.Dress, Finds.Hibiscus,
            Finds.Pineapple, Finds.Tent, Finds.LongBow, Finds.Scissors, Finds.Puzzle, Finds.Saxophone, Finds.HotDog, Finds.OpenBook,
            Finds.Screwdriver.Wanted("find-screwdriver"), Finds.Plume.Wanted("find-feather"), Finds.FountainPen.Wanted("find-fountain-pen"),
            Finds.Magnet.Wanted("find-magnet"), Finds.Torch.Wanted("find-flashlight"),
            HotelItems.MobilePhone.Wanted("find-mobile-phone"), Finds.Fan.Wanted("find-fan"));
        c.Front(960, 908, 48, ground => ground.Block(Board.Lit(0.12f), new(0, 2, -25), new(250, 4, 50), 0.6f));
        c.Front(960, 1086, 50, sill =>
        {
            sill.Block(Board, new(0, -9, 0), new(250, 22, 4), 1);
            for (var x = -108; x <= 108; x += 36)
                sill.Ball(HotelMaterials.Gold, new(x, -15, 2), new System.Numerics.Vector3(1.5f, 1.5f, 0.8f));
        });
    }

    private static void Back(Painter p)
    {
        p.Papered(new SKRect(-30, -30, 1960, 1120), HotelMaterials.Sage.Of(new(134, 178, 168)), 120);
        p.Form(new SKRect(-20, 46, 846, 70), HotelMaterials.Gold, 12);
        p.Hollow(new SKRect(-30, -30, 1960, 1120), 160, strength: 0.45f);
    }
}
