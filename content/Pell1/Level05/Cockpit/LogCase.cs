using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtLogCase(Thing onStand, Thing solved)
    {
        var log = ZoomShot(23, cockpit.Area("open log case", 606, 500, 316, 170).Hidden(), LogCase.Ground).ThenCloses(0);
        var lift = StepsIn(25, log);
        var book = log.Collectable(Log, LogCase.Page);
        Letter(book, "Pell_L5_Log", x: 212, width: 330, by: TextStyles.YoungHand, y: 78);
        var lid = log.Part(LogCase.Glass).Touchable();
        lift.Automatic().Sounds(HouseSounds.GlassClink).Plays(0.9f, clip => clip.Vanish(lid)).Shows(solved);
        book.Hides(onStand).Taken.Says(Line(55)).Calls(script.lastcutscean)
            .Calls(script.showtaskThreehascompleted);
        script.FinalZSBTN = log.Trigger;
    }
}

/// <summary>The log under glass, on a little scale.</summary>
internal sealed class LogCase() : SmallSet(ShipLight.Cockpit, centimetre: 14, above: 62, far: 150)
{
    private static readonly LogCase View = new();
    public static Painting Ground { get; } = View.Background("log-case");
    public static Painting Page { get; } = View.Part("log-case-page");
    public static Painting Glass { get; } = View.Part("log-case-glass");
    public static Painting Hood { get; } = View.Part("log-case-hood");

    /// <summary>The hood from above: an open book shows through, with its corners and the valley between its pages.</summary>
    private static readonly Sculpture OverTheBook = new(c =>
    {
        Material leather = ShipFittings.HoodLeather, hem = leather.Lit(0.16f), cord = Makings.Cloth(new(206, 158, 84));
        using (c.At(0, -0.8f, 0, 0, -90))
            c.Cut(leather, $"M{string.Join('L', Hem(0).Select(at => FormattableString.Invariant($"{at.X:0.0} {at.Z:0.0}")))}Z",
                1.6f, 0.6f);
        c.Cut(leather, "M-30 2L-30 -4C-26 -9 -9 -14 0 -3C9 -14 26 -9 30 -4L30 2Z", 38, 0.8f, join: 1.6f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Rod(leather, 1.5f, 0.8f, 2.4f, new(x * 29, -4, z * 18.4f), new(x * 35, -1, z * 22));
        foreach (var (x, to) in new[] { (-22f, -25f), (-12, -11), (-3, -5), (8, 10), (19, 18), (26, 29) })
            c.Rod(leather, 1.6f, 0.8f, 2.4f, new(x, -3, 18), new(to, -1, 23));
        var skin = c.Last;
        c.Bend(hem, 0.9f, 0.9f, 0, [.. Hem(0.6f).Select(at => at with { Y = -1.2f })]);
        var seam = Hem(2.6f).Select(at => c.Skin(at with { Y = -0.8f }, -Vector3.UnitY, skin)).ToArray();
        for (var i = 0; i + 1 < seam.Length; i++)
            c.Stitches(cord, 1, seam[i], seam[i + 1], 0.3f);
        c.Bend(cord, 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 51)
            .Select(i => c.Skin(new(13, -0.8f, i - 26.6f), -Vector3.UnitY, skin) + new Vector3(0, -0.3f, 1.6f))]);
        using (c.At(13, -11.6f, 2, 0, -90))
            c.Bow(cord, default, 7, 12);
        using (c.At(-22, 1.2f, 21, turn: 9))        // a book can't be hidden altogether
        {
            c.Block(Makings.Cloth(new(52, 84, 142)), new(0, 0.9f, 0.8f), new(19, 0.8f, 17), 0.3f);
            for (var i = 0; i < 3; i++)
                c.Block(Makings.Paper.Lit(i * 0.06f), new(i * 0.4f, -i * 0.5f, -i * 0.5f), new(17.4f, 0.4f, 15.6f), 0.15f);
        }
        c.Bend(Makings.Cloth(new(176, 58, 56)), 0.8f, 0.8f, 0, new(3, 1, 20), new(3.6f, 1.4f, 27), new(1.6f, 2, 32));

        // Its edge, and what runs beside it.
        static Vector3[] Hem(float inside) =>
            [.. Enumerable.Range(0, 73).Select(i => MathF.SinCos(i * MathF.Tau / 72)).Select((at, i) => new Vector3(
                MathF.CopySign(MathF.Pow(MathF.Abs(at.Cos), 0.4f), at.Cos) * (39 - inside), 0,
                MathF.CopySign(MathF.Pow(MathF.Abs(at.Sin), 0.4f), at.Sin) * (25 - inside + MathF.Sin(i * 0.87f) * 0.7f)))];
    });

    protected override void Behind(Painter p) => p.Beyond(CockpitRoom.Ground, -900, -900, 2.2f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Mahogany.Of(new(176, 98, 66)) with { Carved = 1 }, 0, 12, 4, 96, 62, 4, 3);
        set.Shape(c =>
        {
            c.Block(Material.Velvet.Of(new(56, 66, 112)), new(0, 11.4f, 2), new(78, 2, 50), 0.8f);
            c.Rod(Makings.Cloth(new(214, 168, 92)), 0.6f, 0.6f, 0, new(-38, 10.4f, -22), new(38, 10.4f, -22), new(38, 10.4f, 26), new(-38, 10.4f, 26), new(-38, 10.4f, -22));
            foreach (var (x, z) in new[] { (-44f, -24f), (44, -24), (-44, 32), (44, 32) })
                c.Ball(Material.Brass, new(x, 12, z), new Vector3(2, 1, 2));
            c.Block(Material.Brass, new(0, 9.4f, 2), new(58, 2, 34), 0.9f);          // a scale: it knows when the book is gone
            using (c.At(0, 11, 28, 0, -70))
            {
                c.Dial(default, 5, Material.Brass, 2, 4);
            }
        });
        set.Apart("log-case-page", new(c =>
        {
            var (paper, ink) = (Material.Parchment.Of(new(222, 206, 172)), Makings.Glaze(new(84, 104, 142)));
            c.Block(Makings.Cloth(new(52, 84, 142)), new(0, 2.4f, 0), new(60, 1.4f, 40), 0.6f);
            for (var i = 0; i < 3; i++)          // its pages are old, and lie as they like
                using (c.At(0, -i * 0.9f, 0, roll: i * 0.3f - 0.3f))
                using (c.At(0, 0, i * 0.3f))
                    c.Cut(paper.Lit(i * 0.05f - 0.08f),
                        "M-28 1C-22 -3 -9 -4.6 0 -0.4C9 -4.6 22 -3 28 1L28 2L-28 2Z", 37 - i * 0.7f, 0.2f);
            var top = c.Last;
            var page = paper.Lit(0.02f);
            for (var z = -18.6f; z < 18.6f; z += 1.2f)          // the valley between the pages
                c.Blush(page, new(128, 92, 64, 60), new(0, -2, z), 3);
            foreach (var z in new[] { -10.8f, -6.5f, -2.2f, 2.1f, 6.3f, 10.4f, 14.6f })
                foreach (var side in new[] { -1, 1 })
                    c.Rod(page.Lit(-0.13f), 0.08f, 0.08f, 0, [.. Enumerable.Range(0, 9).Select(i => On(side * (3.4f + i * 2.7f), z))]);
            using (c.At(-15.4f, -4.5f, -3, 0, -90, -14, 1.15f))
                c.Sign(Sign.Helm, ink);                                                // the stamp of the ship
            using (c.At(-21, -4.2f, 9, 0, -90, 30, 0.7f))
                c.Sign(Sign.Swallow, Makings.Glaze(new(176, 92, 76)));
            using (c.At(-7, -4.7f, 10, 0, -90))
                c.Ring(new(new(168, 124, 82), Grain.None), default, 4.2f, 0.34f);        // and of somebody's cup
            foreach (var x in new[] { -0.5f, 0.4f })            // a ribbon is flat
                c.Bend(Makings.Cloth(new(196, 62, 58)), 0.5f, 0.5f, x < 0 ? 0 : 0.4f, [On(x, -16.4f), On(x + 0.2f, -12), On(x + 0.4f, -6), On(x + 0.9f, 4), On(x + 1.8f, 14), On(x + 2.3f, 18.2f),
                    new(x + 2.6f, 1.2f, 19.4f), new(x + 3, 1.4f, 20.6f), new(x + 3.6f, 4.4f, 23), new(x + 3.4f, 5, 27)]);

            Vector3 On(float x, float z) => c.Skin(new(x, -1, z), -Vector3.UnitY, top);
        }), 0, 5.6f, 2);
        set.Apart("log-case-hood", OverTheBook, 0, 8.8f, -1, scale: 0.95f);
    }

    protected override void Air(Scenery s) => s.Apart("log-case-glass", p =>
    {
        using var dome = Paths.Parse("M250 90C254 40 300 28 360 26L900 26C960 28 1006 40 1010 90L1124 690"
            + "C1130 740 1090 758 1040 760L220 760C170 758 130 740 136 690Z");
        p.Fill(dome, new SKColor(206, 230, 244).Fade(0.2f));
        p.Hollow(dome, 34, 0.35f);
        p.Line(dome, SKColors.White.Fade(0.7f), 7);
        p.SoftLine(Paths.Parse("M230 640L470 90"), SKColors.White.Fade(0.3f), 60, 18);
    });
}
