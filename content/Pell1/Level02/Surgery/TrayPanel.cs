using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TrayWithSyringe()
    {
        NotTogether(Tray, Needle, Refusal(6));
        var tray = Container(13, Tray, TrayPanel.Ground);
        var steps = StepsIn(34, tray, inOrder: true);
        var empty = tray.Part(TrayPanel.Empty);
        var full = tray.Part(TrayPanel.Full).Hidden();
        var tip = tray.Part(TrayPanel.Tip).Hidden();
        var cotton = tray.Part(TrayPanel.Cotton).Hidden();
        var jab = Empties(Tray, tray.Collectable(Jab, TrayPanel.Jab).Hidden());
        steps.Drop(Drops, TrayPanel.Empty).Later().Says(Line(41)).SaysFirst(Line(41)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.9f, clip => clip.Vanish(empty, 0.3f).Appear(full)).ThenNext();
        steps.Drop(CleanNeedle, TrayPanel.Empty).Says(Line(42)).SaysFirst(Line(42)).Refuses(Refusal(6), Needle)
            .Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(tip)).ThenNext();
        steps.Drop(Cotton, TrayPanel.Cotton).Says(Line(42)).SaysFirst(Line(42)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Appear(cotton, until: 0.4f).Vanish(full, 0.5f).Vanish(tip, 0.5f).Appear(jab, 0.5f));
    }
}

/// <summary>The tray with the empty syringe. Drops, needle, cotton wool, in this order.</summary>
internal sealed class TrayPanel : ItemPanel
{
    /// <summary>A centimetre of the syringe.</summary>
    private const float Size = 30;

    private static readonly Material Steel = Material.Steel.Lit(0.3f) with { Gloss = 0.9f };
    private static readonly TrayPanel View = new();
    public static Painting Ground { get; } = View.Background("tray-panel");
    public static Painting Empty { get; } = View.Part("tray-panel-empty");
    public static Painting Full { get; } = View.Part("tray-panel-full");
    public static Painting Tip { get; } = View.Part("tray-panel-tip");
    public static Painting Cotton { get; } = View.Part("tray-panel-cotton");
    public static Painting Jab { get; } = View.Part("tray-panel-jab");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(110, 150, 1150, 720), Steel, 100, 10);
            var bed = new SKRect(160, 200, 1100, 670);
            p.Shape(bed, Steel.Lit(-0.12f) with { Gloss = 0.2f }, 70);
            p.Sink(bed, 8, 70);
            using var pad = Paths.Oval(new SKRect(860, 470, 1050, 620));
            p.Sink(pad, 5);
        });
        s.Apart("tray-panel-empty", p => Barrel(p, 0));
        s.Apart("tray-panel-full", p => Barrel(p, 0.66f));
        s.Apart("tray-panel-tip", p => p.PutAt(OriskasThings.NeedleTip, 640, 380, Size, Footing.Lying));
        s.Apart("tray-panel-cotton", p => p.Put(Items.Cotton, 956, 624, 140, Footing.Lying));
        s.Apart("tray-panel-jab", p => p.PutAt(OriskasThings.Syringe(0.66f), 640, 380, Size, Footing.Lying));
    }

    private static void Barrel(Painter p, float fill) =>
        p.PutAt(OriskasThings.Barrel(fill), 640, 380, Size, Footing.Lying);
}
