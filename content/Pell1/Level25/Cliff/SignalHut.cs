using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>From here one man has said "no" to the whole cove, with one red arm.</summary>
    private void AtSignalHut()
    {
        var hut = ZoomShot(39, cliff.Area(CliffRoom.Hut), HutView.Ground);
        hut.Trigger.SaysAfterwards("Pell_L25_Hut_Done");
        hut.Area(HutView.Kettle).Says("Pell_L25_Hut_Kettle").Sounds(InterfaceSounds.SmallClick);
        hut.Area(HutView.Binoculars).Says("Pell_L25_Hut_Binoculars");
        hut.Area(HutView.Flags).Says("Pell_L25_Hut_Flags").Sounds(HouseSounds.Cloth);
        hut.Area(HutView.Lever).Says("Pell_L25_Hut_Lever").Sounds(HouseSounds.LockNotch);
        Letter(hut.Part(HutView.Rules).Says("Pell_L25_Hut_Rules_Said").Sounds(HouseSounds.Paper), "Pell_L25_Hut_Rules", by: TextStyles.OldHand.At(30).Centred().Shrinking(0.7f), width: 210, y: 0);
        hut.Collectable(Cap, HutView.Cap).Taken.Says("Pell_L25_Hut_Cap");
    }
}

/// <summary>The shelf of the signal hut: a kettle, flags, a lever with two words, and a tin in which one cap is left.</summary>
internal sealed class HutView() : CliffView(512, 560, centimetre: 11.6f, above: 9, far: 170)
{
    private const float Shelf = 22;

    private static readonly HutView View = new();
    public static Painting Ground { get; } = View.Background("signal-hut-near");
    public static Painting Kettle { get; } = View.Detail("kettle-of-the-hut");
    public static Painting Lever { get; } = View.Detail("lever-that-says-no");
    public static Painting Binoculars { get; } = View.Detail("binoculars-of-the-hut");
    public static Painting Flags { get; } = View.Detail("flags-of-the-hut");
    public static Painting Rules { get; } = View.Part("rules-of-the-hut");
    public static Painting Cap { get; } = View.Part("cap-in-its-tin");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.NearBlock(CliffClay.Plank.Lit(-0.6f), new(0, -8, -38), new(120, 92, 3), 0.4f);
            for (var i = 0; i < 9; i++)
                c.NearBlock(CliffClay.Plank.Lit(i * 3 % 7 * 0.02f - 0.2f), new(i * 13 - 52, -8, -34), new(12.6f, 90, 3), 0.8f);
            foreach (var side in AnimalParts.Sides)
            {
                c.NearBlock(CliffClay.Plank, new(side * 54, -6, -14), new(8, 100, 46), 1);
                using (c.At(side * 58, -10, 10, side * -20))
                    for (var i = 0; i < 5; i++)
                        c.NearBlock(CliffClay.Rust.Lit(i * 0.02f), new(side * 14, i * 15 - 34, 0), new(28, 14, 3), 1);
            }
            c.NearBlock(Cream.Painted(), new(0, Shelf + 2.4f, -10), new(116, 4.6f, 50), 1.2f);
            c.NearBlock(CliffClay.Plank, new(0, Shelf + 26, 4), new(116, 44, 4), 1);
            for (var i = 0; i < 8; i++)
                c.NearBlock(CliffClay.Plank.Lit(i % 3 * 0.03f), new(i * 14.4f - 50, Shelf + 26, 6), new(13.8f, 42, 2), 0.8f);
        });
        foreach (var (name, thing, x, z, turn, scale) in OnTheShelf)
            if (name is null)
                set.Put(thing, x, Shelf, z, turn, scale: scale);
            else
                set.Named(name, thing, x, Shelf, z, turn, scale: scale);
        set.Apart("cap-in-its-tin", CliffFinds.Cap, 14.4f, Shelf - 2.4f, 5.4f, 0, 12, scale: 0.86f);
        set.Apart("rules-of-the-hut", new(c =>
        {
            c.Block(Paper.Lit(0.08f), default, new(22, 17, 0.5f), 0.2f);
            c.Ball(Glaze(Red), new(0, -7.4f, 0.6f), 0.9f);
        }), 14, -21, -31, roll: 2);
    }

    private static Sculpture ThreeFlags { get; } = new(c =>
    {
        c.Turned(Oak, "M0 0L7 0L7.6 -15L0 -15Z", 0.6f);
        foreach (var (i, colour) in new[] { Red, Mustard, Navy }.Index())
            using (c.At(i * 3.4f - 3.4f, -12, 0, 0, 0, i * 15 - 17))
            {
                c.Rod(CliffClay.Willow, 0.6f, 0.6f, 0, default, new(0, -33, 0));
                c.Cut(Cloth(colour), "M0 -32C4 -34 7 -30 11 -31L10 -20C6 -19 4 -22 0 -21Z", 1, 0.4f);
            }
    });

    /// <summary>A lever between a green lamp and a red one. The red end is worn.</summary>
    private static Sculpture Arm { get; } = new(c =>
    {
        c.Block(CliffClay.Iron, new(0, -3, 0), new(22, 6, 14), 1.4f);
        c.Turned(Brass, "M0 -5L6 -5L5 -9L0 -9Z", 0.6f);
        using (c.At(0, -6, 0, 0, 0, 30))
        {
            c.Rod(Steel, 1.1f, 1, 0, default, new(0, -27, 0));
            c.Ball(Glaze(new(226, 70, 66)), new(0, -29, 0), 3);
        }
        foreach (var side in AnimalParts.Sides)
            c.Ball(side < 0 ? Glaze(new(96, 176, 120)) : Glaze(new(255, 96, 84)) with { Glow = 0.5f }, new(side * 8, -7, 3), 2);
    });

    /// <summary>Twelve hollows in felt, and what is left of twelve caps.</summary>
    private static Sculpture Tin { get; } = new(c =>
    {
        c.Block(Glaze(Teal), new(0, -2, 0), new(27, 4, 17), 1.4f);
        c.Block(Cloth(Plum), new(0, -4, 0), new(24.6f, 0.8f, 14.6f), 0.6f);
        for (var i = 0; i < 6; i++)
            c.Ball(Makings.Dark, new(i % 3 * 8 - 8, -4.4f, i / 3 * 6.6f - 3.3f), new Vector3(2.9f, 0.4f, 2.5f));
        using (c.At(0, -4, -8.4f, 0, -24))
        {
            c.Block(Glaze(Teal), new(0, -8, 0), new(27, 16, 1.4f), 1);
            c.Sign(Glaze(new(250, 176, 62)), "bright-explosion", new(0, -8, 0.9f), 11, 0.4f);
        }
    });

    /// <summary>One sees it from the bench, too. The place is on the shelf, in centimetres from its middle.</summary>
    public static readonly (string? Name, Sculpture Thing, float X, float Z, float Turn, float Scale)[] OnTheShelf =
        [("kettle-of-the-hut", Finds.Teapot, -38, -8, 24, 1.15f), ("flags-of-the-hut", ThreeFlags, -12, -20, 0, 1), ("lever-that-says-no", Arm, 37, -12, -12, 1), ("binoculars-of-the-hut", Finds.Binoculars, -16, 4, 30, 0.9f), (null, Tin, 11, 3, -8, 1)];
}
