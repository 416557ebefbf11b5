using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private Thing campTin = null!;

    private void AtCampKitchen()
    {
        var kitchen = ZoomShot(2, gate.Area(GateRoom.Kitchen).AlsoTouchedAt(SKRectI.Create(462, 722, 98, 74)), CampKitchen.Ground);
        kitchen.Trigger.Refuses("Pell_L17_TinInHand", TinOpener);
        LeavesAWord(kitchen, gate, GateRoom.Kitchen.Area, "Pell_L17_SmallMug");
        kitchen.Area("two mugs", 122, 310, 393, 236).Says("Pell_L17_Mugs");
        kitchen.Area("spoon", 490, 665, 200, 80).Says("Pell_L17_Spoon");
        kitchen.Area(CampKitchen.SmallMug).Says("Pell_L17_SmallMug");
        var stands = kitchen.Area("where the tin stands", CampKitchen.Tin.Area).Refuses("Pell_L17_TinInHand", TinOpener);
        var tin = kitchen.Collectable(BiscuitTin, CampKitchen.Tin);
        tin.Hides(stands);
        gate.FromAfar(288, 660, 292, tin);
        campTin = tin;

        var panel = Container(0, BiscuitTin, TinPanel.Ground);
        var open = StepsIn(1, panel);
        var (shut, full) = (panel.Part(TinPanel.Shut), panel.Part(TinPanel.Open).Hidden());
        var key = Empties(BiscuitTin, panel.Collectable(ChestKey, TinPanel.Key).Hidden());
        open.Drop(TinOpener, TinPanel.Shut).Says(Line(1)).Refuses("Pell_L17_Wrong_6", Torch).Sounds(HouseSounds.MetalClang)
            .Plays(1.1f, clip => clip.Turn(shut, -3, 0, 0.15f).Turn(shut, 3, 0.15f, 0.35f).Turn(shut, 0, 0.35f, 0.5f).Vanish(shut, 0.5f, 0.8f).Appear(full, 0.5f, 0.8f).Appear(key, 0.7f, 1));
        NotTogether(BiscuitTin, Torch, "Pell_L17_Wrong_6");
    }
}

/// <summary>Four flat stones, three mugs. The smallest wears a ribbon.</summary>
internal sealed class CampKitchen() : GateView(440, 780, centimetre: 9, above: 28, far: 240)
{
    private const float Top = 12;

    private static readonly CampKitchen View = new();
    public static Painting Ground { get; } = View.Background("camp-kitchen-near");
    public static Painting Tin { get; } = View.Part("biscuit-tin");
    public static Painting SmallMug { get; } = View.Detail("small-mug");

    protected override void Build(Set set)
    {
        Flag(set, Top + 18, 280, 190);
        set.Shape(c =>
        {
            foreach (var (i, (x, z)) in new[] { (-38f, -4f), (0, -24), (38, -6), (-6, 26) }.Index())
                using (c.At(x, Top + 9, z, i * 33))
                    c.Block(RuinLight.Stone.Lit(i * 0.05f - 0.06f), default, new(44, 18, 34), 5);
            for (var i = 0; i < 9; i++)
                using (c.At(i * 5 - 20, Top + 16, i * 7 % 12 - 3, i * 50, 10))
                    c.Rod(Material.Walnut.Lit(-0.5f), 2, 1.4f, 0, new(-9, 0, 0), new(9, -2, 0));
        });
        set.Put(CampFinds.EnamelMug, -50, Top, -2, -20, scale: 1.2f);
        set.Put(CampFinds.EnamelMug, -24, Top, -20, 40, scale: 1.3f);
        set.Named("small-mug", new(c =>
        {
            c.Put(CampFinds.EnamelMug);
            using (c.At(7, -6, 2))
                c.Bow(Makings.Cloth(new(244, 196, 74)), default, 4.6f, 10, 30);
        }), -12, Top, 27, -10, scale: 0.85f);
        set.Put(Finds.Spoon, -14, Top - 1, 39, 0, -86, 60, 0.8f);
        set.Apart("biscuit-tin", CampFinds.BiscuitTin, 38, Top, -4, -16, scale: 1.16f);
    }
}

/// <summary>Biscuits, and what lies among them.</summary>
internal sealed class TinPanel : RuinPanel
{
    private static readonly TinPanel View = new();
    public static Painting Ground { get; } = View.Background("tin-panel");
    public static Painting Shut { get; } = View.Part("tin-shut");
    public static Painting Open { get; } = View.Part("tin-open");
    public static Painting Key { get; } = View.Part("key-among-biscuits");

    protected override void Arrange(Scenery s)
    {
        s.Apart("tin-open", p => p.PutAt(CampFinds.OpenTin.Seen(16, 44), 630, 600, 17, Footing.Lying));
        s.Apart("tin-shut", p => p.PutAt(CampFinds.BiscuitTin.Seen(16, 44), 630, 600, 17, Footing.Lying));
        s.Apart("key-among-biscuits", p => p.PutAt(Set.Lying(CampFinds.ChestKey, 56).Seen(0, 50), 640, 530, 13, Footing.Lying));
    }
}
