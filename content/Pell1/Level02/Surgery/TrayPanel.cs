/*
 * Lets the player put the syringe together on its tray, and paints that tray. Three drops are
 * chained in a fixed order: the drops fill the barrel, the clean needle adds the tip, and the
 * cotton wool swaps the loose pieces for a finished syringe that can be taken. The panel class
 * models the tray from above and lays the pieces on it at one shared scale, so that they replace
 * one another without a jump.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TrayWithSyringe()
    {
        // The plain Needle is turned away with the same refusal here and in the needle's step
        // below; CleanNeedle is the one that fits.
        NotTogether(Tray, Needle, Refusal(6));
        var tray = Container(13, Tray, TrayPanel.Ground);
        var steps = StepsIn(34, tray, inOrder: true);
        var empty = tray.Part(TrayPanel.Empty);
        var full = tray.Part(TrayPanel.Full).Hidden();
        var tip = tray.Part(TrayPanel.Tip).Hidden();
        var cotton = tray.Part(TrayPanel.Cotton).Hidden();
        var jab = Empties(Tray, tray.Collectable(Jab, TrayPanel.Jab).Hidden());
        steps.Drop(Drops, TrayPanel.Empty).Later().Says(Line(107)).SaysFirst(Line(41)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.9f, clip => clip.Vanish(empty, 0.3f).Appear(full)).ThenNext();
        // The target is still the place of the empty barrel, though that part has vanished by now;
        // the full barrel lies on the same spot.
        steps.Drop(CleanNeedle, TrayPanel.Empty).Says(Line(42)).SaysFirst(Line(41)).Refuses(Refusal(6), Needle)
            .Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(tip)).ThenNext();
        // The cotton wool is there by 0.4; at 0.5 barrel and tip start to go while the finished
        // syringe comes. Its fill of 0.66 equals the full barrel's, so the level doesn't change.
        steps.Drop(Cotton, TrayPanel.Cotton).Says(Line(42)).SaysFirst(Line(41)).Sounds(HouseSounds.Cloth)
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
        c.Block(SurgeryMaterials.Sheet.Lit(0.06f), default, new(36, 20, 3), 1.4f);
        // Cuts from 0.4 up to 3, which leaves a floor and walls 2 wide. Cloth, hems and dish are
        // added afterwards because they reach into the space that is cut away.
        c.Block(SurgeryMaterials.Sheet.Lit(-0.2f), new(0, 0, 1.7f), new(32, 16, 2.6f), 1.2f, cut: true);
        c.Block(Makings.Cloth(new(126, 186, 168)), new(0, 0, 0.5f), new(31, 15, 0.5f), 0.2f);         // a cloth, its hem sewn by a doctor
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Makings.Cloth(new(226, 150, 158)), new(0, side * 6.3f, 0.6f), new(31, 1.1f, 0.5f), 0.2f);
            c.Stitches(Makings.White, 20, new(-15, side * 5.4f, 0.9f), new(15, side * 5.4f, 0.9f), 0.12f);
        }
        using (c.At(10.9f, 4.2f, 0.6f, nod: 90))         // a dish for the cotton wool
        {
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.08f), "M0 0L2.9 0L3.3 -1.3L0 -1.3Z", 0.2f);
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.3f), "M0 -0.9L2.5 -0.9L2.9 -2L0 -2Z", 0.1f, cut: true);
        }
        foreach (var side in new[] { -1, 1 })
            c.Bend(SurgeryMaterials.Chrome, 0.5f, 0.5f, 0, new(side * 17.6f, -4, 0.6f), new(side * 19.6f, -3, 1),
                new(side * 19.6f, 3, 1), new(side * 17.6f, 4, 0.6f));
    }).Seen(0, 0);

    /// <summary>
    /// Stays below Tray and above the paintings, as static initialisers run in textual order.
    /// </summary>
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
        // The cotton wool has to meet the dish in the model: 630 + 10.9 * 30 = 957 across. If the
        // tray or Size changes, work this out again.
        s.Apart("tray-panel-cotton", p => p.Put(Items.Cotton, 957, 616, 128, Footing.Lying));
        s.Apart("tray-panel-jab", p => p.PutAt(OriskasThings.Syringe(0.66f), 640, 380, Size, Footing.Lying));
    }

    private static void Barrel(Painter p, float fill) =>
        p.PutAt(OriskasThings.Barrel(fill), 640, 380, Size, Footing.Lying);
}
