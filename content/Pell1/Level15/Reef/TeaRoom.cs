/*
 * Makes the wreck in the reef a way into a search for five things, and furnishes the room where it
 * takes place. AtWreck ties the clickable area, the pictures and the script's callbacks together.
 * TeaRoom paints the wall and windows in Room, then fills two shelves and the sandy floor in Fill.
 * The names in AtWreck's group must be the same as those passed to Wanted in Fill, and their
 * number must agree with wanted: 5.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing wreck = null!;

    /// <summary>The tea-room of a sunken ferry.</summary>
    private void AtWreck()
    {
        wreck = reef.Area("wreck", 30, 470, 560, 330).Says(Line(36));
        var search = Search(1, LevelManager_15.SearchDone, wreck, TeaRoom.Ground);
        // Each pair joins a thing in the room to the script method that hears of its finding. The
        // digit is part of the method's name, so the pairs must not be mixed up.
        search.Group(TeaRoom.View, ("wreck-egg-cup", "OnHGObj0Collected"), ("wreck-monocle", "OnHGObj1Collected"), ("wreck-shaft", "OnHGObj2Collected"),
            ("wreck-trumpet", "OnHGObj3Collected"), ("wreck-cord", "OnHGObj4Collected"));
        search.Named("Pell_L15_Find_");
        search.NextTime(new TeaRoom(visit: 2));
        search.Completed.Calls(script.OnHiddenGameCompleted);
        // Of the five finds, only these three are registered as gifts; the monocle and the trumpet
        // are not.
        foreach (var find in new[] { EggCup, Shaft, Cord })
            Gift(find);
        (script.HiddenGameManager, script.hidenGameOpenBtn) = (search.Manager, wreck);
    }
}

/// <summary>The tea-room of a ferry that lies on its side: tables grow out of the wall, and six windows are the ceiling.</summary>
internal sealed class TeaRoom(int visit = 1) : CrowdedPlace(ReefLight.Water, centimetre: 9.4f, above: 26, wanted: 5, visit)
{
    private static readonly Material Paper = new(new(148, 196, 176), Grain.Paper, 1, 0.6f), Panelling = new(new(150, 104, 84), Grain.Wood);

    /// <summary>
    /// View must come before Ground, whose initialiser uses it. AtWreck also makes a second room,
    /// with visit: 2, for the next search.
    /// </summary>
    internal static readonly TeaRoom View = new();
    public static Painting Ground { get; } = View.Background("tea-room");

    protected override Finish Finish { get; } = new(new SKColor(10, 42, 88), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Fill(Crowd c)
    {
        c.OnBack(Room);
        // Boards, HasWalls and Cloths are settings that stay on the crowd until they are changed,
        // so they have to be set before the things they are meant for.
        c.Boards = Panelling.Lit(0.16f);
        Front(c, 60, 620, 430);
        Front(c, 1290, 1860, 400);
        c.Over(330, 430, 34, 10, Makings.Cloth(new(232, 222, 198)), Makings.Cloth(new(206, 96, 92)));
        // A row has the same left, right and height as its Front above. Change one without the
        // other and the things no longer stand on their shelf.
        c.Row(60, 620, 430, Finds.Teapot, Finds.CakeStand, Finds.SugarBowl, Finds.Lemonade, Stock.Tin(new(196, 104, 84), new(244, 228, 190)).Called("tea-tin"), ReefClay.EggCup.Wanted("wreck-egg-cup"), Finds.Milk, Finds.Croissant);
        c.Row(1290, 1860, 400, Finds.Chair, Finds.MantelClock, Finds.Vase, Finds.Champagne, Stock.Books(new(150, 74, 80), new(92, 140, 134), new(222, 176, 96)).Called("books"), Finds.ColdSoup);
        c.Hook(1000, 246, Finds.WindChime);
        // Whatever stood on the tables lies on the sand that came in.
        (c.Boards, c.HasWalls, c.Cloths) = (null, true, [new(226, 196, 140), new(214, 184, 130)]);
        // Things with Laid bring their own place and turn; the others come without one. Dyed
        // copies get a name through Called, so that a yellow crab is not taken for the plain one.
        c.Nest(new SKRect(0, 640, 1920, 1070), 20,
            Finds.Lifebelt.Laid(1080, 690, turn: -14, nod: -30), Stock.Box(new(150, 90, 62), new(84, 140, 134), 46, 26).Called("trunk").Laid(330, 720, turn: 16, roll: -8), ReefClay.Branches(Makings.Glaze(new(240, 120, 116))).Called("red-coral").Laid(1740, 690), ReefClay.Branches(Makings.Glaze(new(246, 186, 96)), 0.8f).Called("yellow-coral").Laid(110, 640),
            Bedding.Cushion(new(92, 150, 146), new(238, 220, 170)).Called("cushion").Laid(760, 880, turn: 20), Bedding.Coil(new(222, 190, 134)).Called("rope").Laid(1480, 880), Bedding.Cushion(new(204, 96, 98), new(238, 220, 170)).Called("red-cushion").Laid(1230, 1000, turn: -16), Bedding.Roll(new(108, 96, 146), new(206, 160, 96)).Called("rug").Laid(430, 980, turn: -10),
            ReefClay.Cord.Wanted("wreck-cord"), Finds.Trumpet.Wanted("wreck-trumpet"), ReefClay.Shaft.Wanted("wreck-shaft"), Monocle.Wanted("wreck-monocle"),
            Finds.Umbrella, Finds.PostHorn, Finds.Bucket, Finds.Megaphone, Finds.Anchor, Finds.Crab, Finds.Crab.Dyed(30).Called("yellow-crab"), Finds.Coconut, Finds.BottlePost, Finds.Goggles, Finds.Lemon, Finds.Spoon, Finds.Cutlery, Finds.Goblet, Finds.Shell, Finds.Shell.Dyed(-40).Called("pink-shell"),
            Finds.Pawn, Finds.Salt, Finds.Cards, Finds.Ladle, Finds.Teapot.Dyed(170).Called("red-teapot"), Stock.Bottle(new(110, 150, 104), new(240, 226, 190)).Called("bottle"), ReefClay.Star, ReefClay.Seahorse);
    }

    /// <summary>The edge of a shelf that grows out of the wall, and what carries it.</summary>
    private static void Front(Crowd c, float left, float right, float foot) => c.Front(left, foot, c.Deep, clay =>
    {
        // Pixels become centimetres by the same 9.4 that the constructor hands to the base, so the
        // two must change together. The left shelf is 560 / 9.4 = 59.6 wide.
        var wide = (right - left) / 9.4f;
        clay.Block(Panelling.Lit(-0.3f), new(wide / 2, 5, -1.4f), new(wide + 1, 6, 1.6f), 0.5f);
        // The brackets sit 5 in from either end and bend down and back, to 1 before the full depth
        // of the shelf.
        foreach (var x in new[] { 5f, wide - 5 })
            clay.Bend(Material.Brass.Lit(-0.2f), 0.9f, 0.9f, 0, new(x, 4, -4), new(x, 9, -14), new(x, 16, -c.Deep + 1));
    });

    private static void Room(Painter p)
    {
        var all = new SKRect(0, 0, 1920, 1080);
        p.Shape(all, Paper.Lit(-0.1f));
        // The stripes of the wallpaper lie level, because the whole room has tipped onto its side.
        for (var y = 70f; y < 1080; y += 92)
            p.Fill(new SKRect(0, y, 1920, y + 26), new SKColor(236, 214, 170).Fade(0.24f));
        p.Form(new SKRect(0, 0, 1920, 196), Panelling.Lit(0.08f), 4);
        // Six windows stand 312 apart, with their middles from x = 180 to 1740.
        for (var i = 0; i < 6; i++)
        {
            var x = 180 + i * 312f;
            using var window = Paths.Oval(new SKRect(x - 92, 36, x + 92, 168));
            p.Form(window, Material.Brass, 6);
            using var glass = Paths.Oval(new SKRect(x - 74, 50, x + 74, 154));
            p.Blend(glass, new SKPoint(x, 50), new SKPoint(x, 154), new SKColor(255, 250, 214), new SKColor(150, 236, 216));
            p.Shining(glass, 1);
            var at = x;
            // This runs after the loop has moved on, when window and glass are already disposed
            // of, so it may use nothing but the number at.
            p.Later(q =>
            {
                q.Glow(at, 100, 130, ReefLight.Gold, 0.4f);
                // A spread of 0.32 keeps the three shafts within about 6 degrees of straight down,
                // so they read as light from one window.
                ReefLight.Rays(q, new(at, 60), 1000, 3, 0.13f, 0.32f);
            });
        }
        // It still hangs from one of its nails.
        p.Line(790, 226, 712, 276, new(84, 62, 66), 4);
        // This cord ends higher than the other, at 258 against 276, to meet the top edge of the
        // board, which is tilted by -8.
        p.Line(790, 226, 880, 258, new(84, 62, 66), 4);
        p.Ball(790, 226, 7, Material.Brass);
        using (p.At(800, 312, -8))
        {
            // The shadow comes first, so that the board covers all but its rim.
            p.Shadow(new SKRect(-130, -46, 130, 46), 14, 0.5f);
            p.Form(new SKRect(-130, -46, 130, 46), Panelling.Lit(0.2f), 7);
            p.Text("TODAY: TEA", 0, 15, 41, new SKColor(250, 236, 196), by: Writing.Sign);
        }
        foreach (var (x, y) in new[] { (1130f, 300f), (1196, 340), (1120, 380), (1214, 272), (1222, 404) })
            p.PutAt(ReefClay.Fish(new(255, 206, 110)).Seen(10, 0), x, y, 5, Footing.Free);
    }

    public static Sculpture Monocle { get; } = new(c =>
    {
        // Lifting the middle by 6 lets the ring, with its radius of 5.4, rest about at height 0.
        // The ribbon starts at x = 5.4, right on the ring.
        using var up = c.At(0, -6, 0);
        c.Ring(Material.Brass.Lit(0.1f), default, 5.4f, 0.8f);
        c.Ball(Makings.Glass(new(176, 232, 236)), default, new System.Numerics.Vector3(5, 5, 0.8f));
        c.Bend(Makings.Cloth(Makings.Ink), 0.35f, 0.35f, 0, new(5.4f, 1, 0), new(9, 5, 0), new(6, 10, 1), new(12, 12, 2), new(15, 5, 1));
    });
}
