using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The bottom of the wardrobe, full of mended hotel things. One of them isn't.</summary>
internal sealed class WardrobeFloor(int visit = 1) : CrowdedPlace(HotelLight.Room, centimetre: 9, above: 14, wanted: 13, visit)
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

    protected override void Fill(Crowd c)
    {
        c.Deep = 48;
        c.OnBack(Back);
        c.Boards = Board;
        // Two coats leave the left half in the dark; at the right there are boards for what is small.
        c.Hook(250, 70, Coats.Blue, turn: 12);
        c.Hook(610, 70, Coats.Plum, turn: -14);
        c.Front(850, 1090, 44, post => post.Block(Board.Lit(-0.1f), new(0, -62, -18), new(4, 130, 40), 0.7f));
        c.Row(890, 1880, 330, Finds.TopHat, Finds.WavingCat, Finds.MusicBox, Finds.NestingDolls, Finds.CrystalBall, Finds.Goblet,
            Finds.Spectacles.Wanted("find-glasses"), Finds.PocketWatch.Wanted("find-watch"), Finds.Candlestick.Wanted("find-candlestick"));
        c.Row(890, 1880, 600, Finds.Radio, Finds.Handbag, Finds.BiscuitJar, Finds.Helmet, Finds.HighHeel, Finds.Lotion,
            Finds.Thread.Wanted("find-thread"), Finds.Pawn.Wanted("find-chess-pawn"), Finds.TicketPunch.Wanted("find-ticket-punch"));
        c.Pile(new SKRect(50, 730, 1800, 880), Finds.Suitcase, Finds.Guitar, Finds.TreasureChest, Finds.Backpack, Finds.WasteBasket,
            Finds.Basket, Finds.Coconut, Finds.BalletShoes, Finds.Crown, Finds.RunningShoe, Finds.Skittles, Finds.Bowler,
            Finds.Megaphone, Finds.Cards, Finds.Racket, Finds.HandMirror, Finds.Cap, Finds.Plunger, Finds.Calendar,
            Finds.Screwdriver.Wanted("find-screwdriver"), Finds.Plume.Wanted("find-feather"), Finds.FountainPen.Wanted("find-fountain-pen"),
            Finds.Magnet.Wanted("find-magnet"), Finds.Torch.Wanted("find-flashlight"),
            HotelItems.MobilePhone.Wanted("find-mobile-phone"), Finds.Fan.Wanted("find-fan"));
        c.Front(960, 1086, 50, sill =>
        {
            sill.Block(Board, new(0, -3, 0), new(220, 12, 4), 1);
            for (var x = -90; x <= 90; x += 36)
                sill.Ball(HotelMaterials.Gold, new(x, -4, 2), new System.Numerics.Vector3(1.5f, 1.5f, 0.8f));
        });
    }

    private static void Back(Painter p)
    {
        p.Planks(new SKRect(-30, -30, 1960, 1120), HotelMaterials.Cherry.Lit(-0.4f), 150, upright: true, length: 2000);
        p.Form(new SKRect(-20, 46, 846, 70), HotelMaterials.Gold, 12);
        p.Hollow(new SKRect(-30, -30, 846, 1120), 160);
    }
}
