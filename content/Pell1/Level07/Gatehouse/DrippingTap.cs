/*
 * Lets the player quiet a dripping tap by tying wool to it. AtDrippingTap sets a drop going in the
 * room and another in the close-up; when the wool is dropped on the tap, the near drop fades, wool
 * appears in both views, the close-up ends and script.FoldEar is called with TapEar. DrippingTap
 * models basin, tap and washing things, with the wool as a separate part, and Air paints the drop
 * flat over the set.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtDrippingTap()
    {
        // Covers the same rectangle as the zoom shot below. Once the wool is tied and that shot is
        // hidden, this area is what remains at the sink.
        gatehouse.Area("sink", 214, 530, 200, 220).Says("Pell_L7_QuietTap");
        var drop = gatehouse.Part(GatehouseRoom.DropFar);
        Drips(drop, 34);
        var thread = gatehouse.Part(GatehouseRoom.WoolOnTheTap).Hidden();
        AtBasket();       // its wool will lead the drops down

        var sink = ZoomShot(4, gatehouse.Area("dripping tap", 214, 530, 200, 220), DrippingTap.Ground);
        sink.Area(DrippingTap.Soap).Says("Pell_L7_Soap");
        sink.Area(DrippingTap.Handle).Says("Pell_L7_TapHandle");
        sink.Area(DrippingTap.Towel).Says("Pell_L7_Towel");
        sink.Area(DrippingTap.Mug).Says("Pell_L7_Mug");
        // Shares the mug's line, because the toothbrush stands in the mug.
        sink.Area(DrippingTap.Toothbrush).Says("Pell_L7_Mug");
        var tie = StepsIn(1, sink);
        var near = sink.Part(DrippingTap.TapDrop);
        Drips(near, 200);
        var wool = sink.Part(DrippingTap.TapWool).Hidden();
        // The nightcap has a refusal of its own; the second names no item. In the clip the wool
        // starts to show at 0.1, before the drop has gone at 0.3, so the tap is not bare in
        // between.
        tie.Drop(Wool, SKRectI.Create(500, 280, 270, 300)).Says(Line(4)).Refuses(Line(33), Nightcap)
            .Refuses("Pell_L7_NotForTheTap").Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Appear(wool, 0.1f).Vanish(near, until: 0.3f))
            .Hides(sink, drop).Shows(thread).ThenCloses(0.7f).Started.Calls(script.FoldEar, TapEar);
    }
}

/// <summary>One drop a second, all night.</summary>
internal sealed class DrippingTap() : SmallSet(ClinicLight.Gatehouse, centimetre: 16, above: 22, far: 120)
{
    /// <summary>
    /// A material for modelling, not the item Wool that the scene takes as the key to this step.
    /// </summary>
    private static readonly Material China = ClinicLight.Enamelled(new(206, 216, 210)),
        Wool = new(new(150, 160, 176), Grain.Cloth);

    private static readonly DrippingTap View = new();
    public static Painting Ground { get; } = View.Background("tap");
    /// <summary>
    /// Soap and handle carry only a name, so Build must place something under the same name with
    /// Named. Towel, mug and toothbrush also give their sculpture and are placed with Put.
    /// </summary>
    public static Painting Soap { get; } = View.Detail("tap-soap");
    public static Painting Handle { get; } = View.Detail("tap-handle");
    public static Painting Towel { get; } = View.Detail("tap-towel", GateFurniture.Towel);
    public static Painting Mug { get; } = View.Detail("tap-mug", Finds.Mug);
    public static Painting Toothbrush { get; } = View.Detail("tap-toothbrush", Finds.Toothbrush);
    public static Painting TapDrop { get; } = View.Part("tap-drop");
    public static Painting TapWool { get; } = View.Part("tap-wool");

    protected override void Build(Set set)
    {
        // The remainder of 7 picks one of seven tones from -0.09 to 0.09. Column 1, row 1 gives 8
        // % 7 = 1, hence -0.06.
        set.Shape(c => c.Tiles(7, 5, new(0, -14, -16), new(15, 15, 2), (column, row) =>
            ClinicLight.Tile.Of(new SKColor(172, 196, 186).Lit((column * 5 + row * 3) % 7 * 0.03f - 0.09f))));
        set.Shape(c =>
        {
            c.Block(China, new(0, 25, 2), new(74, 20, 36), 5);
            // Hollows the basin. The cut reaches above the rim at y 15 and stops at 31, which
            // leaves a floor 4 thick and side walls of 5.
            c.Block(China.Lit(-0.24f), new(0, 20, 2), new(64, 22, 27), 6, cut: true);
            c.Ball(Material.Brass, new(3, 30.4f, 2), new Vector3(3.4f, 0.8f, 3.4f));
            // Five holes in a ring: 1.257 is a fifth of a full turn.
            for (var i = 0; i < 5; i++)
                c.Ball(Makings.Dark, new(3 + MathF.Sin(i * 1.257f) * 1.8f, 29.8f, 2 + MathF.Cos(i * 1.257f) * 1.8f), 0.5f);
            c.Block(China.Lit(0.03f), new(0, 12, -13), new(76, 8, 6), 2);
        });
        set.Shape(c =>
        {
            using (c.At(0, -9, -14, nod: 90))
                c.Turned(Material.Brass.Lit(-0.1f), "M0 -2L5 -2L4 1L0 1Z", 0.5f);
            // From the wall at z -14 forward and down to the mouth at z 3. The tied wool is
            // modelled around that mouth, so a change here has to be carried over to it.
            c.Bend(Material.Brass, 2.1f, 1.9f, 0, new(0, -9, -14), new(0, -9.6f, -6), new(0, -9, 0),
                new(0, -4.6f, 3), new(0, -1, 3));
            using (c.At(0, -0.4f, 3))
                c.Turned(Material.Brass.Lit(0.08f), "M0 0L2.8 0L2.8 -2.6L0 -2.6Z", 0.4f);
            c.Rod(Material.Brass, 1.3f, 1.1f, 0, new(0, -10, -6), new(0, -16, -6));
        });
        // Modelled about its own centre, then set at y -17, on top of the stem that ends at -16.
        set.Named("tap-handle", new(c =>
        {
            c.Rod(ClinicLight.Enamel, 1.5f, 1.5f, 0, new(-6.6f, 0, 0), new(6.6f, 0, 0));
            c.Rod(ClinicLight.Enamel, 1.5f, 1.5f, 0, new(0, 0, -5), new(0, 0, 5));
            foreach (var side in new[] { -1, 1 })
                c.Ball(ClinicLight.Mint, new(side * 7, 0, 0), 1.9f);
            c.Ball(Material.Brass, new(0, -1, 0), 1.9f);
        }), 0, -17, -6, turn: 16);
        set.Named("tap-soap", Finds.Soap, 26, 8.4f, -10, turn: -14, scale: 0.8f);
        set.Put(Finds.Mug, -25, 8.4f, -12, turn: 150, scale: 0.7f);
        set.Put(Finds.Toothbrush, -25, 0, -11, turn: 20, roll: 12, scale: 0.7f);
        set.Put(GateFurniture.Towel, 30, -1.4f, -11);
        // Placed at zero, so its numbers are those of the set. Two loops of radius 3 go round the
        // mouth of 2.8, and the long strand ends at (3, 29, 4), just above the drain, to lead the
        // water down.
        set.Apart("tap-wool", new(c =>
        {
            foreach (var y in new[] { -2f, -0.6f })
                using (c.At(0, y, 3, nod: 90))
                    c.Ring(Wool, default, 3, 0.75f);
            c.Bend(Wool, 0.8f, 0.8f, 0, new(1, 0, 5.6f), new(0.4f, 8, 4.4f), new(1.6f, 16, 4), new(0.6f, 24, 3), new(3, 29, 4));
            c.Bend(Wool, 0.7f, 0.5f, 0, new(-2, -1, 5.4f), new(-4, 3, 5.6f), new(-3.4f, 7, 5));
        }), 0, 0, 0);
    }

    /// <summary>
    /// The drop has picture coordinates, not those of the set, so it does not follow when the tap
    /// or the view is moved.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("tap-drop", p => GatehouseRoom.Drop(p, 632, 500, 54));
}
