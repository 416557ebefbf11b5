using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>They stand on the workbench.</summary>
    private void AtHatBoxes(ZoomShot bench)
    {
        var boxes = attic.ByLight.Part(AtticRoom.BoxesOnTheBench);
        var view = ZoomShot(15, attic.ByLight.Area("hat boxes", 700, 470, 180, 130), HatBoxes.Ground);
        view.Hides(boxes, view).Shows(bench).Collectable(TinBox, HatBoxes.TinBox);
    }
}

/// <summary>Three hat boxes on the workbench. The nearest is open: there is a tin box in its tissue paper.</summary>
internal sealed class HatBoxes() : CloseUp(HouseLight.Attic)
{
    public static readonly SKColor Rose = new(170, 108, 118), Sage = new(116, 146, 138), Straw = new(208, 176, 122);
    private static readonly SKRect Mouth = new(300, 500, 920, 1010);

    private static readonly HatBoxes View = new();
    public static Painting Ground { get; } = View.Background("hat-boxes");
    /// <summary>The tin box in the open one.</summary>
    public static Painting TinBox { get; } = View.Part("hat-boxes-tin-box");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1260, 480), HouseMaterials.AtticWood.Lit(-0.3f), 170, upright: true, length: 2000);
            p.Hollow(new SKRect(0, -100, 1260, 600), 120);
            p.FloorGround(new SKRect(0, 470, 1260, 860), 600,
                (q, r) => q.Planks(r, HouseMaterials.AtticWood, 130, length: 1400), 1.6f);
            Shut(p, new SKRect(60, 190, 500, 560), Sage, new(232, 220, 188));
            Shut(p, new SKRect(730, 130, 1190, 590), Rose, new(244, 222, 200));
            Lid(p);
            var opening = p.Vessel(Mouth, 150, new Material(Straw, Grain.Paper), new SKColor(150, 120, 84), 0.96f, 0.02f, 24);
            for (var x = 330; x < 900; x += 76)
                p.Line(x, 690 - MathF.Abs(x - 610) * 0.2f, x + (610 - x) * 0.04f, 860, new SKColor(236, 214, 172).Fade(0.7f), 16);
            Tissue(p, opening);
        });
        s.Apart("hat-boxes-tin-box", p => p.Put(Items.TinBox with { Turn = -7 }, 610, 574, 168, Footing.Hanging));
    }

    /// <summary>A box with its lid on and a ribbon around.</summary>
    public static void Shut(Painter p, SKRect r, SKColor color, SKColor ribbon)
    {
        var card = new Material(color, Grain.Paper);
        var (tilt, rim) = (r.Width * 0.17f, r.Width * 0.027f);
        p.Drum(r, tilt, card, off: r.Width * 0.045f);
        for (var i = 1; i < 8; i++)
            p.Line(r.Left + r.Width * i / 8, r.Top + r.Width * 0.09f, r.Left + r.Width * i / 8,
                r.Bottom - tilt * MathF.Abs(i - 4) / 3.4f - r.Width * 0.014f, color.Lit(0.35f).Fade(0.5f), r.Width * 0.03f);
        p.Drum(new SKRect(r.Left - rim, r.Top, r.Right + rim, r.Top + r.Height * 0.2f + tilt * 2), tilt, card.Lit(0.08f),
            card.Lit(0.2f), r.Width * 0.018f);
        using (var top = Paths.Oval(new SKRect(r.Left - rim, r.Top - tilt, r.Right + rim, r.Top + tilt)))
        using (p.Inside(top))
        {
            p.Line(r.Left - rim * 3, r.Top, r.Right + rim * 3, r.Top, ribbon, r.Width * 0.07f);
            p.Line(r.MidX, r.Top - tilt * 2, r.MidX, r.Top + tilt * 2, ribbon, r.Width * 0.07f);
        }
        p.Form(new SKRect(r.MidX - r.Width * 0.035f, r.Top + tilt, r.MidX + r.Width * 0.035f, r.Bottom - 2),
            new Material(ribbon, Grain.Cloth), 0, upright: true);
        foreach (var side in new[] { -1, 1 })
            using (var bow = Paths.Parse("M0 0C16 -26 50 -26 46 -4C42 14 16 12 0 0ZM2 4L30 28L16 34L-2 6Z", r.MidX, r.Top,
                side * r.Width / 260, r.Width / 260))
                p.Form(bow, new Material(ribbon.Lit(0.08f), Grain.Cloth), r.Width * 0.009f, r.Width * 0.018f);
    }

    /// <summary>The lid of the open box, leaning behind it.</summary>
    private static void Lid(Painter p)
    {
        using (p.At(1010, 640, 12))
        {
            using var disc = Paths.Oval(new SKRect(-250, -210, 250, 210));
            p.Form(disc, new Material(Straw.Lit(-0.12f), Grain.Paper), 10, 20);
            using var inner = Paths.Oval(new SKRect(-222, -184, 222, 184));
            p.Shape(inner, new Material(Straw.Lit(0.12f), Grain.Paper));
            p.Hollow(inner, 24);
            p.Engrave("game-icons:top-hat", 0, 0, 150, Straw.Lit(-0.4f), depth: 1);
        }
    }

    private static void Tissue(Painter p, SKRect opening)
    {
        using (p.InsideVessel(opening))
            foreach (var (outline, shade) in new[]
            {
                ("M310 480C360 400 460 390 520 430C600 370 720 380 760 430C840 400 900 440 910 500"
                    + "C880 600 760 650 610 650C440 650 330 590 310 480Z",
                    -0.12f),
                ("M370 500C430 440 500 470 560 450C640 420 700 460 760 450C820 460 850 500 850 540"
                    + "C780 610 700 630 610 630C490 630 400 590 370 500Z",
                    0.05f),
            })
                p.Drape(outline, Material.Linen.Of(new SKColor(232, 222, 204).Lit(shade)), 16, "M430 450C470 500 440 560 490 610",
                    "M560 440C590 500 560 560 600 620", "M700 440C680 500 740 540 710 600", "M820 470C780 520 800 560 770 600");
    }
}
