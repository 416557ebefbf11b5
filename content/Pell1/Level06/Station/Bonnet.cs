using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private ZoomShot AtBonnet(Place car)
    {
        var up = car.Part(StationRoom.OpenBonnet).Hidden();
        var steam = car.Part(StationRoom.Steam);
        var rises = steam.Object.Add<Animator>();
        rises.Entry = "rises";
        rises.Clip("rises", 3.2f).Looping().Fade(steam, 0.55f, until: 1.6f, ease: Ease.InOutSine)
            .Fade(steam, 1, ease: Ease.InOutSine);
        car.Area("lock on the mirror", 626, 632, 58, 60).Says(Line(15));

        var bonnet = ZoomShot(2, station.Area("bonnet", 430, 676, 170, 84), Bonnet.Ground);
        var sweep = StepsIn(1, bonnet);
        var open = bonnet.Group("open").Hidden();
        open.Part(Bonnet.BonnetUp);
        var (oldFan, newFan) = (open.Part(Bonnet.OldFan), open.Part(Bonnet.NewFan).Hidden());
        open.Part(Bonnet.Caps);
        var sand = bonnet.Part(Bonnet.Sand);
        var engine = ZoomShot(3, bonnet.Area("engine", 180, 236, 900, 176).Hidden(), Engine.Ground);
        sweep.Drop(Brush, SKRectI.Create(470, 340, 320, 150)).Says(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Vanish(sand, 0.1f, 0.6f).Appear(open, 0.6f, 1)).Shows(engine, up);
        var cooled = car.Area("cool engine", 430, 676, 170, 84).Says("Pell_L6_EngineWell").Hidden();
        AtEngine(engine, oldFan, newFan).Hides(bonnet, steam, up).Shows(cooled);
        return bonnet;
    }
}

/// <summary>A chrome nose with two round lamps. There is sand in the catch.</summary>
internal sealed class Bonnet() : CloseUp(DesertLight.Noon)
{
    private static readonly Bonnet View = new();
    public static Painting Ground { get; } = View.Background("bonnet-close-up");
    public static Painting Sand { get; } = View.Part("bonnet-sand");
    public static Painting BonnetUp { get; } = View.Part("bonnet-up");
    public static Painting OldFan { get; } = View.Part("bonnet-old-fan");
    public static Painting NewFan { get; } = View.Part("bonnet-new-fan");
    public static Painting Caps { get; } = View.Part("bonnet-caps");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(206, 214, 200), new(234, 206, 154), new(214, 168, 112));
            Nose(p);
            p.Form("M190 420C200 210 340 130 630 126C920 130 1060 210 1070 420C900 390 360 390 190 420Z",
                DesertThings.Enamel(DesertCars.Turquoise), 7, 12);
            p.Line(Paths.Parse("M630 130L630 396"), DesertCars.Turquoise.Lit(-0.4f), 5);
            p.SoftLine(Paths.Parse("M300 290C400 200 560 180 760 186"), SKColors.White.Fade(0.55f), 34, 14);
            p.Form("M560 396L700 396L676 444L584 444Z", Material.Steel.Lit(0.4f), 5, 7);
        });
        s.Apart("bonnet-sand", p =>
        {
            using var heap = Paths.Parse("M510 448C530 392 590 420 630 386C680 414 726 396 752 448C700 468 560 468 510 448Z");
            p.Form(heap, new(new(226, 176, 108), Grain.Stone), 2, 6);
            var dice = p.Dice(new SKRect(510, 386, 752, 460));
            for (var i = 0; i < 120; i++)
                p.Ball(dice.Between(500, 760), dice.Between(420, 470), dice.Between(2, 5),
                    new(new SKColor(240, 196, 130).Lit(dice.Between(-0.3f, 0.2f)), Grain.None));
        });
        s.Apart("bonnet-up", p =>
        {
            p.Form("M196 236L226 -20L1034 -20L1064 236Z", DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.3f)), 7, 14);
            p.Form("M250 220L274 20L986 20L1010 220Z", DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.45f)), 3);
            for (var i = 0; i < 4; i++)
                p.Form($"M{372 + i * 150} 190L{380 + i * 146} 50L{420 + i * 146} 50L{416 + i * 150} 190Z",
                    DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.56f)), 3);
            using var bay = Paths.Parse("M196 232L1064 232L1104 426C900 396 360 396 156 426Z");
            p.Blend(bay, new SKPoint(0, 232), new SKPoint(0, 426), new(22, 20, 34), new(58, 54, 72));
            using (p.Inside(bay))
                Small(p, Engine.Block);
            p.Hollow(bay, 18);
            p.Line(Paths.Parse("M156 426C360 396 900 396 1104 426"), DesertCars.Turquoise.Lit(0.3f), 12);
            p.Line(1000, 30, 1030, 300, Material.Steel.Color.Lit(0.1f), 12);
        });
        s.Apart("bonnet-old-fan", p => Small(p, Engine.OldFan));
        s.Apart("bonnet-new-fan", p => Small(p, Engine.NewFan));
        s.Apart("bonnet-caps", p => Small(p, Engine.Caps));
    }

    /// <summary>The engine as it lies in its bay, seen from the front.</summary>
    private static void Small(Painter p, Action<Painter> part)
    {
        using (p.In(SKMatrix.CreateScaleTranslation(0.62f, 0.3f, 232, 184)))
            part(p);
    }

    private static void Nose(Painter p)
    {
        p.Form("M110 420C250 380 1010 380 1150 420L1190 690C1190 750 70 750 70 690Z",
            DesertThings.Enamel(DesertCars.Turquoise), 8, 16);
        using (var grille = Paths.Parse("M380 490C500 470 760 470 880 490L850 620C740 640 520 640 410 620Z"))
        {
            p.Fill(grille, new(40, 40, 58));
            using (p.Inside(grille))
                for (var x = 380; x < 890; x += 34)
                    p.Form(Paths.Rect(x, 460, 15, 190), Material.Steel.Lit(0.5f) with { Gloss = 1 }, 5, upright: true);
            p.Line(grille, Material.Steel.Color.Lit(0.5f), 12);
        }
        foreach (var x in new[] { 246f, 1014 })
        {
            p.Ball(x, 540, 108, Material.Steel.Lit(0.45f) with { Gloss = 1 });
            using var glass = Paths.Circle(x, 540, 82);
            p.Blend(glass, new SKPoint(x - 60, 470), new SKPoint(x + 60, 620), new(255, 252, 232),
                new(232, 226, 206), new(168, 176, 184));
            p.Sink(glass, 6);
            using (p.Inside(glass))
                for (var i = -3; i < 4; i++)
                    p.Line(x + i * 22, 450, x + i * 22, 630, SKColors.White.Fade(0.5f), 3);
        }
        p.Form(Paths.Rect(40, 690, 1180, 70), Material.Steel.Lit(0.45f) with { Gloss = 1 }, 30);
        p.Form(Paths.Rect(520, 706, 220, 66), DesertThings.Enamel(DesertCars.Cream), 8);
        p.Cut("sun", 630, 740, 46, new(206, 62, 50), 1);
    }
}
