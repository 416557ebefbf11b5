using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TeaForGrandfather()
    {
        surgery.Area("Grandfather after his jab", 780, 390, 290, 320).Says(Line(73));
        var lying = surgery.Area("Grandfather on his back", 650, 520, 420, 110).Says(Line(71));
        var grandfather = ZoomShot(31, surgery.Area("Grandfather", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        sitting.Hides(lying).Shows(grandfather);
        var steps = StepsIn(28, grandfather);
        grandfather.Part(GrandfatherInChair.Hand);
        var tea = grandfather.Part(GrandfatherInChair.Tea).Hidden();
        var key = grandfather.Collectable(WatchKey, GrandfatherInChair.WatchKey).Hidden();
        var drinks = steps.Drop(Cup, GrandfatherInChair.Hand).Later().Says(Line(34)).SaysFirst(Line(72))
            .Sounds(HouseSounds.GlassClink)
            .Plays(2, clip => clip.Appear(tea, until: 0.3f).Vanish(tea, 1.2f, 1.6f).Appear(key, 1.4f));
        drinks.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, DoctorsNote);
        drinks.Completed.Says(Line(36));
    }

    private void JabForGrandfather()
    {
        var again = UnderTheBiscuits();
        var noon = AtNoonClock();
        var bared = surgery.Group("bared arm");
        var grandfather = ZoomShot(38, bared.Area("Grandfather's arm", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        Zoom(31).Shows(grandfather);
        var steps = StepsIn(38, grandfather, inOrder: true);
        grandfather.Part(GrandfatherInChair.Arm);
        grandfather.Part(GrandfatherInChair.Saucer);
        var biscuit = grandfather.Part(GrandfatherInChair.Biscuit).Hidden();
        steps.Drop(Biscuit, GrandfatherInChair.Saucer).Says(Line(43)).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(biscuit));
        var full = grandfather.Part(GrandfatherInChair.Syringe).Hidden();
        var empty = grandfather.Part(GrandfatherInChair.EmptySyringe).Hidden();
        steps.Drop(Jab, GrandfatherInChair.Arm).Says(Line(44)).SaysFirst(Line(43))
            .Plays(LevelManager_.JabSeconds, clip => clip.Shift(full, 130, 96, until: 0)
                .Appear(full, until: 0.3f).Shift(full, 0, 0, 0.4f, 1, Ease.InOutSine)
                .At(1, Sound(HouseSounds.Cloth).Play).Appear(empty, 1.2f, 2).Vanish(full, 1.6f, 2))
            .Hides(bared).Shows(again, noon).ThenCloses(0).Started.Calls(script.CountForCutScene)
            .Says(Said(7));
    }
}

/// <summary>Grandfather's hands on the arm of the chair, his cuff, and the chain of his watch. Later his sleeve is rolled
/// up.</summary>
internal sealed class GrandfatherInChair() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly Material Tweed = new(new(104, 92, 96), Grain.Cloth, 1.4f, 0.9f),
        Vest = new(new(130, 64, 62), Grain.Cloth, 1, 0.7f);
    private static readonly Material Skin = new(new(226, 178, 150), Grain.Plaster, 1, 0.12f),
        Shirt = new(new(240, 236, 228), Grain.Cloth, 0.8f, 0.4f);

    private static readonly GrandfatherInChair View = new();
    public static Painting Ground { get; } = View.Background("grandfather");
    public static Painting Hand { get; } = View.Part("grandfather-hand");
    public static Painting Tea { get; } = View.Part("grandfather-tea");
    public static Painting WatchKey { get; } = View.Part("grandfather-watch-key");
    public static Painting Arm { get; } = View.Part("grandfather-arm");
    public static Painting Saucer { get; } = View.Part("grandfather-saucer");
    public static Painting Biscuit { get; } = View.Part("grandfather-biscuit");

    public static Painting Syringe { get; } = View.Part("grandfather-syringe");
    public static Painting EmptySyringe { get; } = View.Part("grandfather-syringe-empty");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.PinkLeather.Lit(-0.16f));
            for (var x = 90; x < 1260; x += 190)
                p.Line(x, -10, x + 16, 560, Tone.Shade.Fade(0.3f), 9);
            p.Form("M-20 900L-20 120C120 20 300 -30 560 -40L900 -40C980 120 1010 330 1000 560L960 900Z", Tweed, 8, 20);
            p.Form("M330 900C300 600 360 240 480 -40L760 -40C780 240 780 600 740 900Z", Vest, 6, 10);
            p.Form("M500 -40L620 170L730 -40Z", Shirt, 4);
            for (var y = 250; y < 800; y += 130)
                p.Knob(592, y, 17, Material.Brass);
            Chain(p);
            var arm = new SKRect(-40, 600, 1300, 900);
            p.Shadow(arm, 20, 0.7f, 60);
            p.Form("M-40 640C200 590 1060 590 1180 620C1260 640 1270 720 1240 780L1200 900L-40 900Z",
                SurgeryMaterials.PinkLeather, 10, 14);
        });
        s.Apart("grandfather-hand", p =>
        {
            p.Form("M-40 520C160 470 360 480 500 520L520 680C360 720 140 720 -40 730Z", Tweed.Lit(0.06f), 8, 16);
            p.Form("M488 514C540 510 572 522 580 540L588 664C570 688 540 694 500 692Z", Shirt, 5, 6);
            HandOf(p);
        });
        s.Apart("grandfather-tea", p =>
        {
            p.Put(Items.Cup, 930, 700, 330, Footing.Hanging);
        });
        s.Apart("grandfather-watch-key", p => p.Put(Items.WatchKey with { Turn = -8 }, 960, 660, 120, Footing.Lying));
        s.Apart("grandfather-arm", p =>
        {
            p.Form("M-40 530C80 500 160 500 230 520L240 720C160 740 60 740 -40 740Z", Tweed.Lit(0.06f), 8, 16);
            p.Form("M214 506C270 496 306 512 312 540L318 690C300 730 250 734 220 730Z", Shirt, 6, 8);
            p.Form("M300 536C420 520 520 530 590 540L590 676C500 690 400 700 306 690Z", Skin, 6, 8);
            HandOf(p);
            using (var spot = Paths.Circle(440, 606, 26))
                p.SoftFill(spot, new SKColor(236, 130, 120).Fade(0.5f), 9);
            using var cross = Paths.Parse("M424 606L456 606M440 590L440 622");
            p.Line(cross, new SKColor(196, 66, 74).Fade(0.8f), 7);
        });
        s.Apart("grandfather-syringe", p => AtTheArm(p, 0.66f));
        s.Apart("grandfather-syringe-empty", p => AtTheArm(p, 0.04f));
        s.Apart("grandfather-saucer", p =>
        {
            p.Form("M870 720C930 752 1130 752 1190 720C1150 770 910 770 870 720Z", SurgeryMaterials.MintEnamel.Lit(-0.2f), 3, 8);
            using var saucer = Paths.Oval(new SKRect(860, 660, 1200, 752));
            p.Form(saucer, SurgeryMaterials.MintEnamel.Lit(0.1f), 6);
            using var well = Paths.Oval(new SKRect(920, 680, 1140, 732));
            p.Sink(well, 4);
        });
        s.Apart("grandfather-biscuit", p =>
        {
            using var place = p.In(new SKMatrix(1, 0, 1030, 0, 0.42f, 690, 0, 0, 1));
            p.Put(Items.Biscuit, 0, 80, 170, Footing.Lying);
        });
    }

    /// <summary>The point of its needle is in the skin.</summary>
    private static void AtTheArm(Painter p, float fill)
    {
        using var place = p.At(440, 606, -34);
        using var inside = p.At(146 * 1.6f, 0, 0, 1.6f);
        Instruments.Syringe(fill).Draw(p);
    }

    private static void Chain(Painter p)
    {
        using var chain = Paths.Parse("M592 380C660 480 760 480 860 400");
        p.Line(chain, Material.Brass.Color.Lit(-0.6f), 15);
        using var links = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 10, StrokeCap = SKStrokeCap.Round,
            Color = Material.Brass.Color.Lit(0.25f),
            PathEffect = SKPathEffect.CreateDash([9, 13], 0),
        };
        p.Canvas.DrawPath(chain, links);
    }

    /// <summary>An old hand that lies on leather.</summary>
    private static void HandOf(Painter p)
    {
        for (var i = 3; i >= 0; i--)
            p.Form($"M700 {548 + i * 26}C{780} {528 + i * 30} {850 - i * 14} {540 + i * 32} {862 - i * 18} {570 + i * 30}"
                + $"C{862 - i * 18} {600 + i * 30} {780} {604 + i * 28} 700 {600 + i * 26}Z",
                Skin.Lit(0.04f - i * 0.03f), 5, 6);
        p.Form("M574 540C640 500 720 520 750 560C770 610 750 680 700 690C650 700 600 690 580 670Z", Skin, 6, 6);
        p.Form("M640 520C700 470 770 470 800 492C810 520 770 530 730 540C700 552 660 560 640 556Z", Skin.Lit(0.06f), 5, 6);
        foreach (var line in new[] { "M640 580C670 572 700 580 716 592", "M632 622C660 614 690 622 706 634" })
            using (var vein = Paths.Parse(line))
                p.SoftLine(vein, new SKColor(140, 110, 140).Fade(0.4f), 7, 3);
    }
}
