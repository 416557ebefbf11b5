using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>A torch waits at a charger without a fuse.</summary>
    private void AtChargingShelf()
    {
        var afar = switches.Part(SwitchVault.Torch);
        var shelf = ZoomShot(23, switches.Area("charging shelf", SwitchVault.ChargerAt), ChargingShelf.Ground);
        var torch = shelf.Collectable(Torch, ChargingShelf.Full).Hides(afar).Hidden();
        var empty = shelf.Part(ChargingShelf.Empty);
        var (fuse, lamps) = (shelf.Part(ChargingShelf.FuseIn).Hidden(), shelf.Part(ChargingShelf.Lamps).Hidden());
        StepsIn(21, shelf).Drop(Fuse, ChargingShelf.FuseIn).Says(Line(15)).Sounds(HouseSounds.GlassClink)
            .Plays(1.8f, clip => clip.Show(fuse).Shift(fuse, 0, 60, 0, 0).Shift(fuse, 0, 0, 0, 0.3f).Appear(lamps, 0.5f, 1.2f).At(1.3f, Sound(HouseSounds.LampOn).Play).Show(torch, 1.3f).Hide(empty, 1.3f));
    }
}

/// <summary>Four places to charge. Three of them are for other things that one needs at night.</summary>
internal sealed class ChargingShelf() : SwitchView(1440, 420, centimetre: 15, above: 12, far: 200)
{
    private const float Board = 17;

    private static readonly ChargingShelf View = new();
    public static Painting Ground { get; } = View.Background("charging-shelf-near");
    public static Painting FuseIn { get; } = View.Part("fuse-in-the-charger");
    public static Painting Lamps { get; } = View.Part("charger-lamps");
    public static Painting Empty { get; } = View.Part("torch-without-light");
    public static Painting Full { get; } = View.Part("torch-with-light");

    protected override void Build(Set set)
    {
        set.Wall(SwitchClay.Enamel.Lit(-0.14f) with { Grain = Grain.Wood }, 0, 50, -17, 120, 100, 8);
        set.Boards(SwitchClay.Wood, 0, Board, 0, 110, 32, 3.4f, 3);
        set.Shape(c =>
        {
            c.Block(SwitchClay.Ivory, new(-20, Board - 11, -6), new(31, 22, 16), 3);                    // the charger
            c.Block(SwitchClay.Ink, new(-20, Board - 12.4f, 2), new(20, 8.6f, 3), 1, cut: true);
            foreach (var x in new[] { -29.4f, -10.6f })
                c.Block(SwitchClay.Tube, new(x, Board - 12.4f, 2.6f), new(2.4f, 7, 2.4f), 0.5f);
            for (var i = 0; i < 3; i++)
                c.Ball(Glaze(new(74, 92, 82)), new(-26 + i * 6, Board - 4, 2), 1.3f);
            c.Bend(SwitchClay.Ink, 0.9f, 0.9f, 0, new(-5, Board - 5, -4), new(2, Board - 2, 2), new(7, Board - 1.4f, 2), new(11, Board - 2, -2));
            c.Block(SwitchClay.Enamel.Lit(0.06f), new(18, Board - 2, 0), new(29, 4, 13), 1.4f);        // where the torch lies
            c.Raise(SwitchClay.Ivory, "LIGHT", new(18, Board - 0.6f, 6.8f), 3, 0.4f);
            c.Block(SwitchClay.Enamel.Lit(0.06f), new(44, Board - 2, 0), new(15, 4, 13), 1.4f);
            c.Raise(SwitchClay.Ivory, "MUG", new(44, Board - 0.6f, 6.8f), 3, 0.4f);
            c.Block(Paper, new(26, -14, -14.6f), new(30, 17, 0.7f), 0.4f);
            c.Raise(SwitchClay.Ink, "Who took", new(26, -16, -14), 3.8f, 0.3f, Writing.OldHand);
            c.Raise(SwitchClay.Ink, "the fuse?", new(26, -10.6f, -14), 3.8f, 0.3f, Writing.OldHand);
        });
        set.Put(Finds.Mug, 44, Board - 4, 0, -30, scale: 1.1f);
        set.Put(Finds.Radio, -46, Board, -4, 18, scale: 0.8f);
        set.Apart("fuse-in-the-charger", SwitchFinds.Fuse, -28.4f, Board - 12.4f, 3.4f, 0, 0, 90, 1.62f);
        set.Apart("charger-lamps", new(c =>
        {
            for (var i = 0; i < 3; i++)
                c.Ball(SwitchClay.Pilot, new(-26 + i * 6, Board - 4, 2.3f), 1.4f);
        }), 0, 0, 0);
        set.Apart("torch-without-light", Finds.Torch, 18, Board - 4, 0, 0, scale: 1.1f);
        set.Apart("torch-with-light", new(c =>
        {
            c.Put(Finds.Torch);
            using (c.At(0, -4.2f, 0, -34, 0, 90))
                c.Ball(new(new(255, 232, 150), Grain.None) { Glow = 0.9f }, new(0, -9.4f, 0), new Vector3(3.4f, 1.4f, 3.4f));
        }), 18, Board - 4, 0, 0, scale: 1.1f);
    }
}
