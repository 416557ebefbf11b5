using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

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

    /// <summary>From above, with a hollow for the cotton wool.</summary>
    private static readonly Sculpture Tray = new Sculpture(c =>
    {
        c.Block(SurgeryMaterials.Sheet.Lit(-0.1f), default, new(36, 20, 3), 1.4f);
        c.Block(SurgeryMaterials.Sheet.Lit(-0.3f), new(0, 0, 1.7f), new(32, 16, 2.6f), 1.2f, cut: true);
        c.Ball(SurgeryMaterials.Sheet.Lit(-0.4f), new(10.8f, 4, 1.4f), new Vector3(4, 3.2f, 1.8f), cut: true);
        foreach (var side in new[] { -1, 1 })
            c.Bend(SurgeryMaterials.Chrome, 0.5f, 0.5f, 0, new(side * 17.6f, -4, 0.6f), new(side * 19.6f, -3, 1),
                new(side * 19.6f, 3, 1), new(side * 17.6f, 4, 0.6f));
    }).Seen(0, 0);

    private static readonly TrayPanel View = new();
    public static Painting Ground { get; } = View.Background("tray-panel");
    public static Painting Empty { get; } = View.Part("tray-panel-empty");
    public static Painting Full { get; } = View.Part("tray-panel-full");
    public static Painting Tip { get; } = View.Part("tray-panel-tip");
    public static Painting Cotton { get; } = View.Part("tray-panel-cotton");
    public static Painting Jab { get; } = View.Part("tray-panel-jab");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.PutAt(Tray, 630, 430, Size));
        s.Apart("tray-panel-empty", p => Barrel(p, 0));
        s.Apart("tray-panel-full", p => Barrel(p, 0.66f));
        s.Apart("tray-panel-tip", p => p.PutAt(OriskasThings.NeedleTip, 640, 380, Size, Footing.Lying));
        s.Apart("tray-panel-cotton", p => p.Put(Items.Cotton, 956, 624, 140, Footing.Lying));
        s.Apart("tray-panel-jab", p => p.PutAt(OriskasThings.Syringe(0.66f), 640, 380, Size, Footing.Lying));
    }

    private static void Barrel(Painter p, float fill) =>
        p.PutAt(OriskasThings.Barrel(fill), 640, 380, Size, Footing.Lying);
}
