/*
 * Runs a search for twelve lost tools among crowded shelves. AtLostProperty makes the search in
 * the hall, gives it the tools in three groups, sets riddles and a second visit, and passes the
 * result to the level's script. ForgottenThings models the tools, lists them in Sought and sets
 * them out in Fill; Unclaimed adds two things that are only there to be looked past. A tool's name
 * ties the list, the riddles and the shelves together, so all three have to read it from the same
 * Tool.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_20;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>
    /// Null until AtLostProperty has run. AtCoat has a local of the same name, which hides this
    /// field there.
    /// </summary>
    private Thing search = null!;

    private void AtLostProperty()
    {
        search = hall.Area("lost property", TicketHallRoom.GrilleAt).Refuses("Pell_L20_NotToLose");
        var shelves = Search(1, LevelManager_20.SearchDone, search, ForgottenThings.Ground);
        // Each tool goes in as a pair: the name that Want also gives to its sculpture on the
        // shelf, and the marker that saves use.
        foreach (var group in ForgottenThings.Sought)
            shelves.Group(ForgottenThings.View, [.. group.Select(tool => (tool.Name, tool.Marker))]);
        shelves.Named("Pell_L20_Find_");
        // Riddles find their tool by name, so they come after the groups that bring the names in.
        // One tool from the second group and one from the third would not be enough: plug and
        // nutcracker are both in the second, the nail in the third.
        shelves.Riddle(ForgottenThings.LostPlug.Name, "Pell_L20_Riddle_0");
        shelves.Riddle(ForgottenThings.LostNutcracker.Name, "Pell_L20_Riddle_1");
        shelves.Riddle(ForgottenThings.LostNail.Name, "Pell_L20_Riddle_2");
        // A second instance, apart from View. It shares Fill and the light, and differs only in
        // the visit number passed to the base class.
        shelves.NextTime(new ForgottenThings(visit: 2));
        shelves.Completed.Calls(script.HiddengameplayOnCpmpleted);
        shelves.Completed.Says(Line(18));
        Gift(StarScrewdriver);
        (script.hiddengame, script.HiddengameBtn) = (shelves.Manager, search.Object);
    }
}

/// <summary>Forty years of lost property by candlelight. Between left shoes and a birdcage with a duck lie the tools of one forgetful fitter.</summary>
internal sealed class ForgottenThings(int visit = 1) : CrowdedPlace(new(new(150, 138, 130), new(124, 112, 124), new(255, 208, 130), new(34, 40, 66)), centimetre: 7.5f, above: 12, wanted: 12, visit)
{
    /// <summary>
    /// These stand above the sculptures that are painted with them. The whole class relies on that
    /// order: materials, sculptures, tools, Sought.
    /// </summary>
    private static readonly Material Blade = Steel.Of(new(188, 198, 210)), Red = Glaze(new(212, 62, 54)), Blue = Glaze(new(62, 112, 196));

    private static Sculpture Pincers { get; } = new(c =>
    {
        // Each pass makes one arm. Its handle is on one side and its jaw, with the sign turned, on
        // the other, so the two arms cross at the rivet near -17.6.
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Red, 1.5f, 1.7f, 0, new(side * 1.4f, -17, 0), new(side * 4.6f, -11, 0), new(side * 4.4f, -1, 0));
            c.Bend(Blade, 1.7f, 1.2f, 0, new(-side * 1.2f, -18, 0), new(-side * 6.4f, -23, 0), new(-side * 5.4f, -28.6f, 0), new(-side * 0.6f, -29.6f, 0));
        }
        c.Ball(Blade.Lit(0.1f), new(0, -17.6f, 1), new Vector3(2.4f, 2.4f, 1.7f));
    });

    private static Sculpture BathPlug { get; } = new(c =>
    {
        c.Turned(Glaze(new(70, 72, 88)), "M0 0L5.4 0L6.4 -4.4L7.6 -5L7.6 -6.4L0 -6.8Z", 0.6f);
        c.Ring(Blade, new(0, -8, 0), 1.6f, 0.5f);
        // The chain rises from the small ring, bends over at -16 and comes down beside the plug,
        // where its last point at 17 meets the brass ring round 19.
        c.Chain(Blade.Lit(0.08f), 1.3f, new(0, -9, 0), new(3, -14, 2), new(10, -16, 3), new(14, -10, 4), new(12, -3, 6), new(17, -1.2f, 7));
        c.Ring(Brass, new(19, -2, 7), 2.2f, 0.6f);
    });

    private static Sculpture Nutcracker { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Brass.Lit(0.06f), 1.5f, 1.9f, 0, new(side * 1.6f, -30, 0), new(side * 5.4f, -22, 0), new(side * 4.8f, -14, 0), new(side * 6, 0, 0));
            // Four grooves on each handle, at -2.4, -4.8, -7.2 and -9.6.
            for (var i = 0; i < 4; i++)
                c.Hoop(Brass.Lit(-0.3f), -2.4f - i * 2.4f, 2, 0.4f, side * 5.8f);
        }
        c.Ball(Brass, new(0, -31, 0), new Vector3(3, 2.2f, 2.2f));
        c.Ball(new Material(new(176, 112, 62), Grain.Stone), new(0, -20, 0), new Vector3(4, 4.6f, 4));
    });

    /// <summary>As long as a hand, and nobody knows for what.</summary>
    private static Sculpture Nail { get; } = new(c =>
    {
        // The profile starts with radius 0 at height 0, so the nail stands on its point with its
        // head at the top.
        c.Turned(Blade, "M0 0L1.5 -5L1.5 -33L0 -33Z", 0.2f);
        c.Turned(Blade.Lit(0.12f), "M0 -32.4L5 -33L5 -34.6L0 -35.4Z", 0.4f);
        foreach (var y in new[] { -30.8f, -29 })
            c.Hoop(Blade.Lit(-0.3f), y, 1.5f, 0.3f);
    });

    private static Sculpture RingSpanner { get; } = new(c =>
    {
        c.Block(Blade, new(0, -22, 0), new(4, 34, 1.8f), 0.8f);
        // One ring at each end, the upper one larger. The shaft reaches from -5 to -39, far enough
        // to run into both.
        foreach (var (y, size) in new[] { (-3f, 3f), (-42, 3.8f) })
        {
            c.Ring(Blade, new(0, y, 0), size, 1.5f);
            // Six teeth, 60 degrees apart, point inwards. They sit 1.6 inside the ring's radius:
            // at 1.4 in the small ring and 2.2 in the large one.
            for (var i = 0; i < 6; i++)
                using (c.At(0, y, 0, roll: i * 60))
                    c.Block(Blade.Lit(-0.2f), new(0, -size + 1.6f, 0), new(1.2f, 1.4f, 2.2f), 0.2f);
        }
    });

    private static Sculpture Spanner { get; } = new(c =>
    {
        c.Rod(Blue, 2, 2, 0, new(0, -3, 0), new(0, -25, 0));
        // The notch from -36 down to -29 leaves an open mouth 6 wide and 7 deep.
        c.Cut(Blade, "M-6 -24L6 -24L7 -33L3 -36L3 -29L-3 -29L-3 -36L-7 -33Z", 3, 0.8f);
        c.Ring(Blade, new(0, -2, 0), 3, 1.2f);
    });

    private static Sculpture RedScrewdriver { get; } = new(c =>
    {
        c.Rod(Blade, 0.9f, 0.9f, 0, new(0, -19, 0), new(0, -3, 0));
        c.Cut(Blade.Lit(0.1f), "M-0.9 -5L0.9 -5L2.1 -2L1.7 0L-1.7 0L-2.1 -2Z", 0.9f, 0.2f);
        c.Turned(Red, "M0 -18L1.7 -18L2 -20L3.4 -22.4L3.6 -31L2.6 -34L0 -34.6Z", 0.5f);
        // Eight ribs round the handle, 45 degrees apart, the first at 22. They lean outwards from
        // 3.5 to 3.7 to follow the handle as it widens.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, i * 45 + 22))
                c.Rod(Red.Lit(0.16f), 0.6f, 0.6f, 0, new(0, -23.4f, 3.5f), new(0, -30.4f, 3.7f));
        c.Hoop(Makings.Dark, -18.6f, 1.9f, 0.5f);
    });

    /// <summary>Whoever loses twelve tools writes the date on them. It hasn't helped.</summary>
    private static Sculpture Tagged(Sculpture tool, float x, float y) => new(c =>
    {
        // The scale holds to the end of the lambda, so tool and label shrink together, and x and y
        // are measured on the tool at its full size. The pincers' (4, -6) is a point on one
        // handle.
        using var small = c.At(0, 0, 0, scale: 0.78f);
        c.Put(tool);
        // The thread ends at y + 4.4, which is the upper edge of the label: its middle is at y +
        // 7.4 and it is 6 high.
        c.Bend(Cloth(new(212, 62, 54)), 0.4f, 0.4f, 0, new(x, y, 1.6f), new(x + 2.4f, y + 2, 3), new(x + 3, y + 4.4f, 3));
        c.Block(Paper, new(x + 3.4f, y + 7.4f, 3), new(4.6f, 6, 0.5f), 0.3f);
        c.Block(Makings.Dark, new(x + 3.4f, y + 7, 3.3f), new(3, 0.5f, 0.3f), 0.1f);
        c.Block(Makings.Dark, new(x + 3.4f, y + 8.4f, 3.3f), new(2.4f, 0.5f, 0.3f), 0.1f);
    });

    /// <summary>One of the tools that are sought. Saves know it by its marker.</summary>
    internal sealed record Tool(string Marker, string Name, Sculpture Look);

    /// <summary>
    /// Tagged takes its sculpture at once, so the sculptures above must already be set; moved
    /// below, they would be passed as null. Markers are kept in saves, so a corrected spelling
    /// would no longer match an old one. Chisel, plug, clamp and vice carry no label and keep their
    /// full size.
    /// </summary>
    internal static readonly Tool
        LostPincers = new("pinser", "lost-pincers", Tagged(Pincers, 4, -6)),
        LostScrewdriver = new("Screwdriver", "lost-red-screwdriver", Tagged(RedScrewdriver, 1.4f, -17)),
        LostTinOpener = new("CanOpener", "lost-tin-opener", Tagged(Finds.TinOpener, 3.4f, -8)),
        LostChisel = new("cezel", "lost-chisel", Finds.Chisel),
        LostPlug = new("Plug", "lost-bath-plug", BathPlug),
        LostClamp = new("Screwtiter", "lost-clamp", Finds.Clamp),
        LostNutcracker = new("nuttiter", "lost-nutcracker", Tagged(Nutcracker, 7, -8)),
        LostSpanner = new("Spanner", "lost-spanner", Tagged(Spanner, 2, -14)),
        LostVice = new("Screwtiter2", "lost-vice", Finds.Vice),
        LostNail = new("nile", "lost-nail", Tagged(Nail, 1, -24)),
        LostRingSpanner = new("Spannertiter", "lost-ring-spanner", Tagged(RingSpanner, 1.6f, -18)),
        LostStarScrewdriver = new("starscrew", "lost-star-screwdriver", Tagged(HallFinds.StarScrewdriver, 2, -18));

    /// <summary>As the list names them, group by group.</summary>
    internal static readonly Tool[][] Sought =
    [
        [LostPincers, LostScrewdriver, LostTinOpener, LostChisel],
        [LostPlug, LostClamp, LostNutcracker, LostSpanner],
        [LostVice, LostNail, LostRingSpanner, LostStarScrewdriver],
    ];

    /// <summary>
    /// Used for the first visit, and by AtLostProperty to name the place each group belongs to.
    /// </summary>
    internal static readonly ForgottenThings View = new();
    public static Painting Ground { get; } = View.Background("forgotten-things");

    protected override Finish Finish { get; } = new(new SkiaSharp.SKColor(30, 36, 70), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.4f, Grain: 2);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(194, 188, 186), new(176, 166, 178));
        // The warm lamp over the shelves is the main light. The greenish one at the upper right
        // has less than half its strength.
        s.Lamp(900, 420, 560, new(255, 204, 124), 1.25f, reach: 1250, size: 90);
        s.Lamp(1900, 0, 500, new(190, 240, 160), 0.5f, reach: 1100, size: 120);
    }

    /// <summary>
    /// Each tool in Sought is set out here exactly once through Want, twelve in all, to match the
    /// number wanted in the constructor. Whoever moves a tool must keep it at one place, and
    /// whoever adds one must change Sought and that number as well.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (44, true);
        c.OnBack(p =>
        {
            p.Planks(new(-20, -20, 1940, 1100), HallClay.Reed.Lit(-0.12f) with { Grain = Grain.Wood }, 96, upright: true, length: 2000);
            p.Hollow(new SkiaSharp.SKRect(150, 0, 1770, 1080), 120);
        });
        c.Boards = HallClay.Wood.Lit(0.1f);
        // Three columns of pigeon-holes, and whoever built them had no spirit level.
        foreach (var x in new[] { 150f, 1712 })
            c.Front(x, 1090, 44, post => post.Block(HallClay.Wood, new(0, -68, -20), new(5, 164, 44), 0.8f));
        // The inner posts stand midway in the gaps between the rows: 672 and 708 leave 18 on
        // either side of 690, and 1162 and 1198 do the same round 1180.
        foreach (var x in new[] { 690f, 1180 })
            c.Front(x, 905, 43, post => post.Block(HallClay.Wood.Lit(0.04f), new(0, -64, -21), new(3, 134, 42), 0.8f));
        c.Over(1460, 270, 38, 9, Cloth(new(150, 70, 72)), Cloth(new(236, 214, 160)));
        // The list mixes plain finds with one wanted tool, so the nail shares the basket with
        // things that don't count.
        c.Held(1010, 890, Holder.Basket(new(new(206, 158, 92), Grain.Wood, 1, 0.6f), 40, 11, 26), [Finds.Racket, Want(LostNail), Finds.Kite, Finds.Boomerang], before: 4);
        c.Held(320, 570, Holder.Drawer(HallClay.Wood.Lit(0.16f), Material.Brass, 36, 10), [Want(LostScrewdriver), HallFinds.Whistle, PlatformFinds.Ticket], before: 9);
        // The first two numbers are the left and right ends of a shelf, the third its height. The
        // upper shelves differ from column to column, at 280, 330 and 270, while the lowest is at
        // 890 in all three.
        c.Row(176, 672, 280, Stock.Hatbox(new(112, 142, 138), new(226, 190, 120)).Called("hatbox"), Stock.Books(new(126, 64, 70), new(84, 112, 96), new(206, 160, 88), new(76, 84, 120)).Called("books"), Finds.TopHat, Finds.Crown, Finds.WavingCat, Finds.Pretzel, Want(LostNutcracker));
        c.Row(176, 672, 570, Finds.Peacock, Stock.Tin(new(214, 150, 84), new(240, 226, 190)).Called("yellow-tin"), Finds.Drum, Finds.HighHeel, Finds.Football, Want(LostPlug));
        // One model serves for four shoes. Each dyed copy is given a name of its own, so that it
        // differs from the plain shoe by more than its colour.
        c.Row(176, 672, 890, Stock.Box(new(170, 120, 96), new(226, 186, 110), 34, 18).Called("large-parcel"), Finds.Shoe, Finds.Shoe.Dyed(190, -0.05f).Called("blue-shoe"), Finds.Shoe.Dyed(80).Called("green-shoe"), Finds.Shoe.Dyed(-24, -0.08f).Called("red-shoe"), Finds.HighHeel.Dyed(110).Called("red-heel"), Finds.Skittles, Want(LostChisel));
        c.Row(708, 1162, 330, Unclaimed.DuckInACage, Finds.Urn, Finds.Trophy, Finds.Doll, Stock.Jar(new(206, 150, 90), new(120, 66, 84)).Called("jar"), Finds.Top, Want(LostTinOpener));
        c.Row(708, 1162, 620, Finds.CuckooClock, Finds.Violin, Finds.Lighthouse, Unclaimed.Candle, Stock.Box(new(196, 146, 96), new(92, 62, 80), 26, 12).Called("parcel"), Finds.Telephone, Want(LostPincers));
        c.Row(708, 1162, 890, Stock.Tin(new(180, 96, 80), new(240, 226, 190)).Called("red-tin"), Finds.MegaphoneHorn, Finds.Cap);
        c.Row(1198, 1694, 270, Finds.Typewriter, Finds.Swan, Finds.LetterScale, Stock.Bottle(new(150, 90, 84), new(236, 226, 196)).Called("red-bottle"), Finds.Maracas, Want(LostVice));
        c.Row(1198, 1694, 580, Stock.Hatbox(new(170, 96, 92), new(240, 214, 160)).Called("red-hatbox"), Finds.WeatherCock, Finds.BoxingGlove, Finds.RubberDuck.Dyed(150).Called("blue-duck"), Finds.Sock, Finds.RollerSkate, Want(LostClamp), Want(LostSpanner));
        c.Row(1198, 1694, 890, Stock.Books(new(96, 120, 100), new(206, 122, 84), new(88, 76, 116)).Called("timetables"), Stock.Hatbox(new(92, 100, 140), new(236, 206, 140)).Called("blue-hatbox"), Finds.Chair, Finds.Helmet, Finds.Anchor, Finds.Shield, Finds.Sword, Finds.Drum.Dyed(140).Called("other-drum"), Want(LostStarScrewdriver));
        c.Hook(1860, 250, PlatformFinds.WarmCap);
        c.Hook(84, 330, RadioFinds.Umbrella);
        // The only wanted tool that hangs on a hook, to the right of the last post at 1712 and
        // away from the shelves.
        c.Hook(1800, 620, Want(LostRingSpanner));
        c.Front(960, 1076, 46, edge => edge.Block(HallClay.Wood.Lit(0.1f), new(0, -6, 0), new(212, 14, 5), 1));
    }

    protected override void Air(Scenery s) => s.Motes(new(200, 100, 1720, 900), 40, new(255, 226, 170));

    /// <summary>
    /// Takes look and name from the same record, so the thing on the shelf can't drift from the
    /// entry in the list.
    /// </summary>
    private static Belonging Want(Tool tool) => tool.Look.Wanted(tool.Name);
}

/// <summary>What nobody will ever fetch.</summary>
internal static class Unclaimed
{
    /// <summary>Somebody wanted a canary.</summary>
    public static Sculpture DuckInACage { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L13 0L13 -2L0 -2Z", 0.6f);
        using (c.At(0, -2, 0, -24, scale: 1.06f))
            c.Put(Finds.RubberDuck);
        // Twelve bars, 30 degrees apart, go straight up at radius 12 to -20, then bend in and meet
        // at -34. Bar 3 starts at (12, -1, 0).
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Bend(Brass, 0.45f, 0.45f, 0, new(sin * 12, -1, cos * 12), new(sin * 12, -20, cos * 12), new(sin * 8, -30, cos * 8), new(0, -34, 0));
        }
        c.Hoop(Brass, -18, 12, 0.6f);
        // Its middle at -36.6 and radius of 2.4 bring it down to -34.2, just where the bars meet.
        c.Ring(Brass, new(0, -36.6f, 0), 2.4f, 0.6f);
    });

    public static Sculpture Candle { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L8 0L9 -2L3 -2.6L2.6 -6L0 -6Z", 0.5f);
        c.Turned(White, "M0 -4L2.4 -4L2.4 -20L0 -20.6Z", 0.5f);
        // The flame ends at -20.8, right above the wax at -20.6. It glows by its material; the
        // lamps of the scene are set in Light.
        c.Ball(new(new(255, 206, 110), Grain.None) { Glow = 1 }, new(0, -24.4f, 0), new Vector3(1.7f, 3.6f, 1.7f));
    });
}
