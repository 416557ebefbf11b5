/*
 * Opens the close view of the coat that hangs in the store, and models what is seen there.
 * AtLabCoat makes a zoom from an area of the store, gives it words and hands the notebook to both
 * views. Build models the coat from back to front: cloth, burnt holes, pens and notebook, and last
 * the pocket that covers their lower ends. The notebook is set apart under a name, and Part must
 * ask for that same name to get it as its own picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtLabCoat()
    {
        var coat = ZoomShot(0, store.Area("lab coat", 232, 390, 150, 330), LabCoat.Ground);
        coat.Rest("coat").Says("Pell_L13_Coat");
        store.FromAfar(274, 496, width: 104, coat.Collectable(Notebook, LabCoat.Notebook));
    }
}

/// <summary>A pocket full of pens. Somebody very small has tasted them.</summary>
internal sealed class LabCoat() : SmallSet(LabLight.Store, centimetre: 26, above: 4, far: 90)
{
    /// <summary>
    /// Has to stay above Ground and Notebook: static initialisers run in text order, and both call
    /// View.
    /// </summary>
    private static readonly LabCoat View = new();
    public static Painting Ground { get; } = View.Background("lab-coat");
    public static Painting Notebook { get; } = View.Part("notebook-in-the-coat");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -600, -2400, 4.4f);

    /// <summary>The edge of a burnt hole.</summary>
    private const string Torn = "M-2.4 -0.2L-1.3 -0.5L-1.1 -1.1L-0.2 -0.6L0.7 -1L1 -0.3L2.2 -0.4L1.3 0.4L1.5 1.1L0.4 0.6L-0.5 1.2L-0.9 0.5Z";

    protected override void Build(Set set)
    {
        var linen = new Material(new(220, 216, 204), Grain.Cloth, 1.6f);
        set.Shape(c =>
        {
            c.Garment(linen, 1.4f, 0, (new(-3, -24, -12), 19, 11), (new(-3, 0, -12), 20, 12), (new(-3, 24, -12), 22, 12));
            c.Bend(linen.Lit(-0.05f), 6, 5, 0, new(18, -30, -10), new(22, -8, -8), new(21, 26, -7));
            for (var i = 0; i < 3; i++)
            {
                c.Ball(Glaze(LabThings.Raspberry), new(-15, -12 + i * 11.6f, -0.6f), new Vector3(1.6f, 1.6f, 0.8f));
                c.Ball(LabThings.Soot, new(-15.4f, -12.2f + i * 11.6f, 0.1f), 0.24f);
                c.Ball(LabThings.Soot, new(-14.6f, -11.8f + i * 11.6f, 0.1f), 0.24f);
            }
            foreach (var (x, y, size, turn) in new[] { (-8.4f, 4.6f, 1.9f, 20f), (-9.4f, 15, 1.2f, 130) })          // Strictly speaking, small explosions
                using (c.At(x, y, -0.7f, roll: turn, scale: size))
                {
                    c.Cut(LabThings.Soot, Torn, 0.9f, 0.1f);
                    // The lining is placed inside the hole's own frame, 0.74 as large and 0.3
                    // further forward, so that the soot shows round it as a burnt rim.
                    using var lining = c.At(0, 0, 0.3f, scale: 0.74f);
                    c.Cut(new(new(72, 150, 160), Grain.Cloth), Torn, 0.9f, 0.1f);
                }
        });
        set.Put(Finds.Goggles, -3, -9.4f, 2, nod: 30, scale: 0.74f);
        foreach (var (i, colour) in new[] { new SKColor(236, 186, 44), new(66, 128, 214), new(84, 178, 84) }.Index())
            set.Shape(c =>
            {
                using var pen = c.At(9.6f + i * 1.9f, 2, 1.4f, roll: i * 5 - 2);
                // The pens start at y 6, below the pocket's upper edge at 1.2, and each is 1.3
                // longer than the last. Their z of 1.4 keeps them behind the pocket, whose back is
                // at 4.3.
                c.Rod(Glaze(colour), 0.8f, 0.8f, 0, new(0, 6, 0), new(0, -8 - i * 1.3f, 0));
                c.Ball(Glaze(colour.Lit(-0.2f)), new(0, -8.4f - i * 1.3f, 0), 0.85f);
                for (var bite = 0; bite < 3; bite++)
                    c.Ball(Crumb, new(0.5f, -4.6f - i - bite * 1.2f, 0.6f), 0.42f);
            });
        set.Apart("notebook-in-the-coat", LabThings.Notebook, 2.4f, 10, 2.2f, roll: -3, scale: 0.8f);
        set.Shape(c =>
        {
            c.Block(linen.Lit(0.04f), new(5, 8.4f, 5), new(20, 14, 1.4f), 0.6f);
            c.Block(linen.Lit(0.1f), new(5, 2.4f, 5.4f), new(20.6f, 2.4f, 1.8f), 0.6f);
            // The pocket's front is at 5 + 0.7 = 5.7, so thread at 5.8 lies just upon it. Move the
            // pocket and the seams must follow.
            c.Stitches(Glaze(LabThings.Petrol), 9, new(-4.2f, 14.4f, 5.8f), new(14.2f, 14.4f, 5.8f), 0.16f);
            foreach (var x in new[] { -4.2f, 14.2f })
                c.Stitches(Glaze(LabThings.Petrol), 5, new(x, 4.4f, 5.8f), new(x, 14.4f, 5.8f), 0.16f);
            // The blue is that of the middle pen, at x 11.5 behind it.
            c.Ball(Glaze(new(66, 128, 214)), new(11.4f, 11, 5.5f), new Vector3(1.5f, 2, 0.4f));                        // one of them leaks
            c.Ball(Glaze(new(66, 128, 214)), new(11.8f, 13, 5.5f), new Vector3(0.8f, 1, 0.4f));
        });
    }
}
