using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtStrangeSuitcase(Place way, Thing shut)
    {
        var wide = way.Part(OfficeRoom.StrangeSuitcaseOpen).Hidden();
        var suitcase = ZoomShot(23, way.Area("strange suitcase again", 246, 650, 300, 204), SuitcaseView.Ground);
        var straps = StepsIn(12, suitcase);
        var open = StepsIn(7, suitcase);
        var laptop = suitcase.Collectable(Laptop, SuitcaseView.Laptop).Hidden();
        laptop.Taken.Says(Line(35));
        var batteries = SuitcaseView.Batteries.Select(battery => suitcase.Collectable(Battery, battery).Hidden()).ToArray();
        suitcase.Area("slippers", 180, 210, 300, 150).Says("Pell_L10_Slippers");
        var (napkin, ribbon) = (suitcase.Area("napkin", 180, 400, 290, 230).Says("Pell_L10_Napkin").Hidden(),
            suitcase.Area(SuitcaseView.Ribbon).Says("Pell_L10_Ribbon").Hidden());
        var lid = suitcase.Part(SuitcaseView.Lid).Says(Line(27));
        suitcase.Greets(Line(27), of: lid);
        var plate = ZoomShot(24, suitcase.Area("lever lock", SuitcaseView.Lock).Hidden(), SuitcaseView.Ground);
        plate.Part(SuitcaseView.Lid);
        var leather = suitcase.Part(SuitcaseView.Straps);
        straps.Click(leather).Sounds(InterfaceSounds.BrassLatch).Plays(0.6f, clip => clip.Vanish(leather))
            .Shows(plate);
        levers = Lock(3, plate, new LeverBoard(), script.BG3_SolvingComplete, tips: 3);
        plate.Greets(Play("Levers"));
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip =>
        {
            foreach (var piece in batteries.Append(laptop))
                clip.Show(piece);
            clip.Vanish(lid);
        }).Hides(plate, lid, shut).Shows([wide, napkin, ribbon, laptop, .. batteries]);
    }
}

/// <summary>A strange suitcase with a red ribbon caught in its lid. Later it is open: slippers, a napkin, a laptop, batteries, no
/// file.</summary>
internal sealed class SuitcaseView() : SmallSet(PensionLight.Office, centimetre: 12, above: 76, far: 170)
{
    private static readonly SuitcaseView View = new();
    public static Painting Ground { get; } = View.Background("suitcase-view");
    public static Painting Laptop { get; } = View.Part("suitcase-laptop");
    public static Painting Lid { get; } = View.Part("suitcase-lid");
    public static Painting Straps { get; } = View.Part("suitcase-straps");

    public static Painting Ribbon { get; } = View.Detail("suitcase-ribbon");

    public static readonly SKRectI Lock = SKRectI.Create(480, 430, 300, 210);

    public static IReadOnlyList<Painting> Batteries { get; } =
        [View.Part("suitcase-battery-0"), View.Part("suitcase-battery-1"), View.Part("suitcase-battery-2")];

    private static readonly Material Leather = Hide.Of(new(168, 92, 62)), Belt = Hide.Of(new(104, 58, 48)), Silk = Cloth(new(222, 52, 56));

    protected override void Build(Set set)
    {
        set.Reach = 4;                                                           // so that nothing darkens the lid from below
        set.Boards(PensionLight.Wood.Lit(-0.1f), 0, 14, 0, 150, 100, boards: 7);
        set.Box(Leather, 0, 10, 0, wide: 88, deep: 56, high: 15, thick: 3, lining: Cloth(new(128, 56, 78)));
        set.Shape(c =>
        {
            foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                c.Ball(Brass, new(x * 45, -2, z * 29), new Vector3(4.6f, 5, 4.6f));
            for (var i = 0; i < 5; i++)                                          // tufts in the lining
                for (var row = 0; row < 3; row++)
                    c.Ball(Brass, new(i * 18 - 36, 9.6f, row * 17 - 17), new Vector3(0.9f, 0.5f, 0.9f));
        });
        set.Put(Furnishings.Shoe(1), -31, 8, -15, turn: 16);
        set.Put(Furnishings.Shoe(1), -18, 8, -8, turn: 30);
        set.Shape(c =>                                                           // a napkin, folded as nobody folds at home
        {
            using var napkin = c.At(-25, 8, 11, 5);
            for (var i = 0; i < 3; i++)
                c.Block(Cloth(new(230, 222, 206)).Lit(i * 0.03f), new(i * 0.4f, -0.8f - i * 1.7f, -i * 0.4f), new(25 - i, 1.7f, 18 - i), 0.8f);
            c.Block(Cloth(new(196, 74, 76)), new(0, -5.4f, 5), new(24, 0.6f, 1.2f), 0.2f);
            using (c.At(6, -5.6f, 2, nod: -90))
                c.BowlerSign(4.6f);
        });
        set.Named("suitcase-ribbon", new(c => c.Bow(Silk, default, 9)), 29, 7.4f, -14, turn: 10, nod: -84);
        set.Apart("suitcase-lid", new(LidOf), 0, -6, 0);
        set.Apart("suitcase-straps", new(c =>
        {
            foreach (var x in new[] { -27f, 27 })
            {
                c.Block(Belt, new(x, -11.6f, 0), new(8.4f, 1.6f, 60), 0.6f);
                c.Block(Belt, new(x, -2, 30.6f), new(8.4f, 21, 1.6f), 0.6f);
                foreach (var side in new[] { -1, 1 })
                {
                    c.Rod(Brass, 1.1f, 1.1f, 0, new(x + side * 6, -13, 5), new(x + side * 6, -13, 14));
                    c.Rod(Brass, 1.1f, 1.1f, 0, new(x - 6, -13, 9.5f + side * 4.5f), new(x + 6, -13, 9.5f + side * 4.5f));
                }
                c.Rod(Steel, 0.8f, 0.8f, 0, new(x, -13.6f, 5), new(x, -13.6f, 15));
                for (var i = 0; i < 3; i++)
                    c.Ball(Makings.Dark, new(x, -12.3f, -3 - i * 6), new Vector3(0.9f, 0.4f, 0.9f));
            }
        }), 0, -6, 0);
    }

    /// <summary>A bowler on it, five levers, and a ribbon that isn't his.</summary>
    private static void LidOf(Clay c)
    {
        c.Block(Leather, new(0, -7, 0), new(95, 8, 60), 3);
        c.Block(Leather.Lit(-0.4f), new(0, -2.4f, 0), new(94, 1, 59), 0.4f);
        c.Block(Leather.Lit(-0.06f), new(0, 5, 0), new(94, 14, 59), 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Stitches(Cloth(Straw), 30, new(-43, -11.1f, side * 26), new(43, -11.1f, side * 26), 0.3f);
            c.Stitches(Cloth(Straw), 18, new(side * 43, -11.1f, -26), new(side * 43, -11.1f, 26), 0.3f);
            foreach (var z in new[] { -28f, 28 })
                c.Ball(Brass, new(side * 45, -7, z), new Vector3(5, 5, 5));
        }
        using (c.At(0, -11, -14))
            c.Turned(White, "M0 0L10.4 0L10.4 -0.8L0 -0.8Z", 0.2f);
        using (c.At(0, -11.8f, -11, nod: -90))
            c.BowlerSign(7.4f);
        c.Block(LeverBoard.Paint, new(0, -11.4f, 8), new(23, 2, 16), 0.8f);
        using (c.At(0, -12, 6))
        {
            c.Turned(Paper, "M0 0L5 0L5 -0.8L0 -0.8Z", 0.2f);
            c.Rod(Glaze(Red), 0.5f, 0.3f, 0, new(0, -1, 0.6f), new(-2.8f, -1, -3));
        }
        for (var i = 0; i < 5; i++)
            c.Block(Steel, new(i * 3.8f - 7.6f, -13, 13.2f), new(2.4f, 2, 3.4f), 0.6f);
        foreach (var (x, turn, length) in new[] { (14.6f, 10f, 17f), (18.4f, -12, 13) })      // out of the gap, and over the edge
        {
            c.Block(Silk, new(x, -4.4f, 30.6f), new(3.4f, 13, 1), 0.4f);
            using (c.Lying(x, -11.6f, 30.4f, turn))
                c.Cut(Silk, $"M-1.7 0.4L1.7 0.4L2.2 {-length}L0 {2.6f - length}L-2.2 {-length}Z", 1, 0.3f);
        }
    }

    protected override void Air(Scenery s)
    {
        s.Apart("suitcase-laptop", p => p.Put(PensionThings.Laptop with { Turn = 4 }, 760, 440, 300, Footing.Lying));
        for (var i = 0; i < 3; i++)
        {
            var x = 610 + i * 170;
            s.Apart($"suitcase-battery-{i}",
                p => p.Put(PensionThings.Battery with { Turn = x % 7 * 6 - 16 }, x, 720, 190, Footing.Lying));
        }
    }
}
