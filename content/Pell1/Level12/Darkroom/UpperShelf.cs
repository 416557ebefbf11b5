using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private ZoomShot AtUpperShelf()
    {
        var upper = ZoomShot(34, darkroom.Area("upper shelf", 1600, 262, 170, 270).Hidden(), UpperShelf.Ground);
        upper.Area("drum", 110, 380, 370, 350).Says("Pell_L12_Drum");
        upper.Area("post horn", 790, 400, 360, 330).Says("Pell_L12_PostHorn");
        var lift = StepsIn(24, upper);
        var hat = upper.Collectable(WoollenHat, UpperShelf.HatOnTheShelf).Hidden();
        var blanket = upper.Part(UpperShelf.BlanketOverTheHeap);
        lift.Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(hat).Vanish(blanket));
        return upper;
    }
}

/// <summary>A blanket over a heap. Below it something round wears a hat.</summary>
internal sealed class UpperShelf() : CloseUp(LibraryLight.Darkroom)
{
    private static readonly UpperShelf View = new();
    public static Painting Ground { get; } = View.Background("upper-shelf");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting BlanketOverTheHeap { get; } = View.Part("blanket-over-the-heap");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Shelf(p);
            p.Put(Finds.Drum, 300, 720, 320);
            p.Put(Finds.PostHorn, 960, 716, 300);
            Wool(p, 640, 736, 7);
        });
        s.Apart("hat-on-the-shelf", p => p.Put(LibraryThings.WoollenHat, 630, 700, 320));
        s.Apart("blanket-over-the-heap",
            p => p.Drape("M150 420C260 330 420 400 560 300C720 230 860 340 1010 330"
                + "C1130 350 1140 560 1170 740C900 800 360 800 90 740C110 620 100 480 150 420Z",
                new(new(196, 170, 140), Grain.Cloth), 34,
            "M320 370C280 520 380 640 320 770", "M560 310C600 480 520 640 580 780", "M800 300C760 480 850 640 800 780",
            "M1010 340C1050 500 980 640 1030 760"));
    }

    public static void Shelf(Painter p)
    {
        p.Planks(Whole, Material.Walnut.Lit(-0.3f), 180, upright: true, length: 2000);
        p.Hollow(Whole, 90);
        p.Form(new SKRect(-20, 720, 1280, 790), Material.Walnut.Lit(0.16f), 8);
        p.Fill(new SKRect(-20, 790, 1280, 880), new(34, 16, 28));
    }

    /// <summary>All that is loud lies in it.</summary>
    public static void Wool(Painter p, float x, float y, int count)
    {
        SKColor[] colors = [new(226, 96, 80), new(246, 226, 190), new(196, 130, 170), new(130, 160, 190)];
        for (var i = 0; i < count; i++)
        {
            var (ball, radius) = (new SKPoint(x + (i - (count - 1) / 2f) * 96, y - 40 - i % 2 * 12), 56f + i % 3 * 6);
            p.Ball(ball.X, ball.Y, radius, new(colors[i % 4], Grain.Cloth));
            using var inside = Paths.Circle(ball.X, ball.Y, radius);
            using (p.Inside(inside))
                for (var thread = -3; thread <= 3; thread++)
                    p.Line(Paths.Parse($"M{ball.X - radius} {ball.Y + thread * 15}C{ball.X - 20} {ball.Y + thread * 15 - 30} {ball.X + 20} {ball.Y + thread * 15 - 30} {ball.X + radius} {ball.Y + thread * 15}"),
                        colors[i % 4].Lit(-0.3f).Fade(0.6f), 5);
        }
    }
}
