using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>He keeps it warm on the exhaust. Below the bowl he has kept count.</summary>
    private void AtSweeper()
    {
        var (warm, hoodUp) = (yard.Part(YardRoom.SoupOnTheSweeper), yard.Part(YardRoom.HoodLifted).Hidden());
        var sweeper = ZoomShot(4, yard.Area("sweeper", 566, 586, 216, 214), Sweeper.Ground);
        sweeper.Area("the rest of it", 20, 20, 1220, 820).Says("Pell_L11_Sweeper");
        var lift = StepsIn(1, sweeper);
        var untie = StepsIn(3, sweeper);
        var aside = sweeper.Part(Sweeper.SoupAside).Hidden();
        var bowl = sweeper.Part(Sweeper.SoupBowl);
        lift.Click(bowl).Sounds(HouseSounds.GlassClink).Plays(0.6f, clip => clip.Vanish(bowl).Appear(aside, 0.2f))
            .Hides(warm).Started.Says(Remark(2)).Calls(script.BG1NumSolvingClueHasViewed);

        var box = ZoomShot(9, sweeper.Area("battery box", SKRectI.Round(Sweeper.Lid)).Hidden(), BatteryBox.Ground);
        var hood = sweeper.Part(Sweeper.Hood);
        var loose = sweeper.Area("loose hood", 60, 100, 560, 550).Hidden();
        var bow = sweeper.Part(Sweeper.StringWithABow);
        untie.Drop(Shears, Sweeper.Hood.Area).Says(Remark(3)).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(bow)).Shows(loose);
        untie.Click(loose).Sounds(HouseSounds.DrawerOpen).Plays(0.5f, clip => clip.Vanish(hood)).Hides(loose)
            .Shows(box, hoodUp);
        AtBatteryBox(sweeper, box);
    }
}

/// <summary>Left the hood, tied with a bow. Right a soup on the exhaust, and below it rows of small spoons.</summary>
internal sealed class Sweeper() : CloseUp(MuseumLight.Yard)
{
    public static readonly SKRect Lid = new(170, 220, 510, 540);

    /// <summary>How many of each he has had, in fives.</summary>
    internal static readonly (Sculpture Soup, int Count)[] Counted =
        [(Finds.Carrot, 7), (Finds.PeaPod, 3), (Finds.Onion, 5), (Finds.Toadstool, 4), (Finds.Potato, 6), (MuseumThings.Fish, 2)];

    private static readonly Sweeper View = new();
    public static Painting Ground { get; } = View.Background("sweeper");
    public static Painting SoupBowl { get; } = View.Part("soup-bowl");
    public static Painting SoupAside { get; } = View.Part("soup-aside");
    public static Painting Hood { get; } = View.Part("hood");
    public static Painting StringWithABow { get; } = View.Part("string-with-a-bow");

    protected override void Arrange(Scenery s)
    {
        var orange = new Material(new(226, 126, 58), Grain.Metal, 1, 0.3f, 0.3f);
        s.OnBack(p =>
        {
            p.Shape(Whole, orange.Lit(-0.06f));
            p.Fill(new SKRect(90, 130, 590, 620), new(44, 42, 58), 30);
            p.Hollow(new SKRect(90, 130, 590, 620), 50, 30);
            p.Plate(Lid, Material.Steel.Of(new(126, 134, 158)), 18, 8);
            foreach (var at in BatteryBox.Corners(Lid.Shrink(34)))
                p.Nut(at.X, at.Y, 24, Material.Brass);
            p.Plate(new SKRect(700, 110, 1200, 700), Material.Steel.Of(new(118, 126, 152)), 20, 8);
            Spoons(p, new SKRect(724, 132, 1176, 680));
            foreach (var x in new[] { 250f, 640, 1030 })
                YardRoom.Brush(p, x, 780, 230);
        });
        s.Apart("soup-bowl", p => Soup(p, 950, 640));
        s.Apart("soup-aside", p => Soup(p, 1150, 960));
        s.Apart("hood", p =>
        {
            p.Plate(new SKRect(60, 100, 620, 650), orange.Lit(0.06f), 36, 12);
            for (var i = 0; i < 5; i++)
                p.Form(Paths.Rect(170, 190 + i * 36, 340, 16), orange.Lit(-0.5f), 6);
        });
        s.Apart("string-with-a-bow", p =>
        {
            var cord = new SKColor(240, 226, 190);
            foreach (var line in new[] { "M40 470C200 450 480 490 640 462", "M342 470C250 380 180 430 330 474",
                "M342 470C440 380 510 440 350 474", "M338 474C300 530 290 560 262 590", "M346 474C390 530 400 560 426 580" })
                p.Strand(line, cord, 15);
            p.Ball(342, 472, 20, Material.Linen.Of(cord));
        });
    }

    internal static void Spoons(Painter p, SKRect r)
    {
        for (var i = 0; i < Counted.Length; i++)
        {
            var row = r.Cell(i, 1, Counted.Length, 4);
            ToolChest.Sign(p, Counted[i].Soup, row.Left + 38, row.MidY, row.Height * 0.9f);
            for (var k = 0; k < Counted[i].Count; k++)
            {
                var x = row.Left + 108 + k * 46 + (k > 4 ? 22 : 0);
                p.Line(x, row.MidY - 6, x, row.Bottom - 8, new(238, 236, 222), 8);
                using var bowl = Paths.Oval(Paths.Rect(x - 13, row.Top + 6, 26, 38));
                p.Fill(bowl, new(238, 236, 222));
            }
        }
    }

    private static void Soup(Painter p, float x, float foot)
    {
        p.PutAt(MuseumThings.Soup, x, foot, 22, Footing.Free);
        p.Later(q => q.Glow(x, foot - 250, 200, new(220, 236, 190), 0.16f));
    }
}
