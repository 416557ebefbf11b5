using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtGumMachine()
    {
        var gum = ZoomShot(29, records.Area("gum machine", 495, 530, 125, 285), GumMachine.Ground);
        var pay = StepsIn(21, gum);
        var inGlass = gum.Part(GumMachine.InTheGlass);
        var last = gum.Collectable(ThreeEighths, GumMachine.Button).Hidden();
        pay.Drop(Coin, SKRectI.Create(290, 540, 270, 270)).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Vanish(inGlass, 0.2f, 0.6f).Appear(last, 0.8f));
    }
}

/// <summary>Sold out, but for a button.</summary>
internal sealed class GumMachine() : CloseUp(QuayLight.Records)
{
    private static readonly GumMachine View = new();
    public static Painting Ground { get; } = View.Background("gum-machine");
    public static Painting InTheGlass { get; } = View.Part("gum-machine-in-the-glass");
    public static Painting Button { get; } = View.Part("gum-machine-button");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(112, 76, 104)), 190, upright: true, length: 3000);
            var red = new Material(new(168, 52, 46), Grain.None, Gloss: 0.5f);
            p.Form("M250 430L1010 430L1050 900L210 900Z", red, 12, 20);
            using (var glass = Paths.Circle(630, 190, 330))
            {
                p.Shadow(glass, 18, 0.5f);
                p.Fill(glass, new SKColor(176, 206, 220).Fade(0.4f));
                p.Hollow(glass, 44, 0.5f);
                using (p.Inside(glass))
                {
                    p.Form("M250 420C420 470 840 470 1010 420L1010 600L250 600Z", red.Lit(-0.3f), 4);
                    p.SoftLine(Paths.Parse("M390 150C420 10 520 -60 640 -70"), SKColors.White.Fade(0.7f), 38, 14);
                    p.SoftLine(Paths.Parse("M860 330C820 420 740 460 690 470"), SKColors.White.Fade(0.3f), 26, 14);
                }
                p.Line(glass, new SKColor(226, 240, 246).Fade(0.5f), 6);
            }
            p.Form(new SKRect(230, 420, 1030, 480), red.Lit(0.08f), 20);
            p.Plate(new SKRect(290, 540, 560, 810), Material.Brass, 30, 8);
            p.Fill(new SKRect(410, 580, 440, 690), Tone.Shade, 8);
            p.Ball(425, 752, 34, Material.Brass.Lit(-0.1f));
            p.Form(new SKRect(404, 740, 446, 764), Material.Brass.Lit(0.14f), 6);
            var flap = new SKRect(700, 570, 970, 800);
            p.Plate(flap.Shrink(-18), Material.Steel, 24, 6);
            p.Fill(flap, new(40, 24, 34), 16);
            p.Hollow(flap, 40, 16);
        });
        s.Apart("gum-machine-in-the-glass",
            p => p.Put(QuayProps.TurnButton(0.375f) with { Turn = -14 }, 690, 452, 84, Footing.Lying));
        s.Apart("gum-machine-button", p => p.Put(QuayProps.TurnButton(0.375f), 835, 790, 110, Footing.Lying));
    }
}
