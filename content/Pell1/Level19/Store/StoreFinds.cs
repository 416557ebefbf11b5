/*
 * Models the small things that are found in the store and gives them to the scene. StoreItems ties
 * each item to its sculpture and, where it needs one, to a turn. The bottles take their glass from
 * Coloured, and the green and the red one their cork and label from Corked. Both torches come from
 * TorchWith, whose flags choose the state. As with the furniture, up is negative y, the front is
 * positive z, and a thing stands with its foot at about y 0.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>
    /// The first name in each call is the scene's own item, the second the sculpture that shows it.
    /// Both torches have the same turn, so the one can take the other's place without a jump.
    /// </summary>
    private void StoreItems()
    {
        Item(Beaker, StoreFinds.Beaker);
        Item(KeypadCover, SteelDoor.Cover, turn: -6);
        Item(EmptyTorch, StoreFinds.EmptyTorch, turn: 34);
        Item(GreenBottle, StoreFinds.GreenBottle);
        Item(RedBottle, StoreFinds.RedBottle);
        Item(BlueBottle, StoreFinds.BlueBottle);
        Item(Bulb, StoreFinds.Bulb);
        Item(Duster, StoreFinds.Duster, turn: 34);
        Item(Battery, StoreFinds.Battery, turn: 16);
        Item(ToyWheel, StoreFinds.ToyWheel);
        Item(Torch, StoreFinds.Torch, turn: 34);
    }
}

/// <summary>What is found among shelves like a library.</summary>
internal static class StoreFinds
{
    private static readonly Material Yellow = Glaze(new(246, 186, 52)), Scarlet = Glaze(new(214, 62, 58)), Lens = new(new(212, 232, 236), Grain.None, 1, 0, 0.9f) { Clear = 0.7f };

    /// <summary>Two litres, and a nose to pour from. 19 high.</summary>
    public static Sculpture Beaker { get; } = new(c =>
    {
        Material glass = new(new(188, 222, 226), Grain.None, 1, 0, 0.9f) { Clear = 0.72f }, marks = new(new(240, 246, 246), Grain.None);
        // Long and short marks take turns. Their middles differ, 1.4 and 0.7, so that all of them
        // start at the same left edge, x -0.8.
        for (var i = 0; i < 5; i++)
            c.Block(marks, new(i % 2 == 0 ? 1.4f : 0.7f, -3.4f - i * 2.8f, 6.9f), new(i % 2 == 0 ? 4.4f : 3, 0.5f, 0.5f), 0.2f);
        // The outline returns along the inside, so the beaker is hollow and open at the top. The
        // marks lie within the thickness of this wall.
        c.Turned(glass, "M0 0L6 0L7 -1L7 -18L8 -19L7 -19L6.4 -18L6.4 -1.4L0 -1.2Z", 0.3f);
        c.Hoop(glass.Lit(0.2f), -18.8f, 7.2f, 0.5f);
        c.Ball(glass.Lit(0.2f), new(7.6f, -18.4f, 0), new Vector3(2.2f, 1.2f, 2.4f));
    });

    /// <summary>The shape is also on the cork.</summary>
    public static Sculpture GreenBottle { get; } = new(c =>
    {
        Material glass = Coloured(new(74, 184, 104));
        // The front of this block is at z 7, which is the last number given to Corked. If the
        // depth changes, that number must follow, or the label floats or sinks in.
        c.Block(glass, new(0, -8, 0), new(14, 16, 14), 1.8f);
        c.Turned(glass, "M0 -15L3 -15L2.8 -20L0 -20Z", 0.5f);
        Corked(c, "M-2.6 -2.6L2.6 -2.6L2.6 2.6L-2.6 2.6Z", glass, -8, 7);
    });

    /// <summary>
    /// A round body with a round sign. The ball's middle and radius are given to Corked again, so
    /// that the label sits on its foremost point.
    /// </summary>
    public static Sculpture RedBottle { get; } = new(c =>
    {
        Material glass = Coloured(new(222, 66, 70));
        c.Ball(glass, new(0, -8.6f, 0), 8.8f);
        c.Turned(glass, "M0 -16L3 -16L2.8 -20L0 -20Z", 0.5f);
        Corked(c, "M-2.8 0C-2.8 -3.7 2.8 -3.7 2.8 0C2.8 3.7 -2.8 3.7 -2.8 0Z", glass, -8.6f, 8.8f);
    });

    /// <summary>
    /// Its neck ends at 25 and not at 20, so it can't use Corked: the cork is the same but lifted
    /// by 3.6, and the label is longer, with an upright bar as its sign.
    /// </summary>
    public static Sculpture BlueBottle { get; } = new(c =>
    {
        Material glass = Coloured(new(72, 128, 230));
        c.Turned(glass, "M0 0L5.4 0L5.8 -1L5.6 -18L3 -21L2.8 -25L0 -25Z", 0.8f);
        using (c.At(0, -3.6f, 0))
            c.Turned(Cork, "M0 -19L2.7 -19L3.1 -22.6L0 -22.6Z", 0.4f);
        c.Ball(StoreClay.Sheet, new(0, -9.4f, 4.4f), new Vector3(3.9f, 6.2f, 1.9f));
        c.Block(glass with { Clear = 0, Glow = 0 }, new(0, -9.4f, 6.3f), new(2.8f, 7.4f, 0.9f), 0.3f);
    });

    private static Material Coloured(SKColor colour) => new(colour, Grain.None, 1, 0, 1) { Clear = 0.3f, Glow = 0.1f };

    /// <summary>A cork, and its sign on a label.</summary>
    private static void Corked(Clay c, string shape, Material glass, float middle, float front)
    {
        // Made for a neck that ends at 20: the cork begins at 19 and ends at 22.6, so 1 is inside
        // and 2.6 stands out.
        c.Turned(Cork, "M0 -19L2.7 -19L3.1 -22.6L0 -22.6Z", 0.4f);
        // A flat ball set 0.9 behind the front, so only a shallow cap 0.5 deep comes out of the
        // glass.
        c.Ball(StoreClay.Sheet, new(0, middle, front - 0.9f), new Vector3(4.6f, 4.6f, 1.4f));
        // The sign has the colour of the bottle, but with clearness and glow taken away, as it
        // could hardly be read on the label otherwise. The copy leaves the bottle's own glass
        // unchanged.
        using (c.At(0, middle, front + 0.4f, scale: 0.9f))
            c.Cut(glass with { Clear = 0, Glow = 0 }, shape, 0.8f, 0.2f);
    }

    /// <summary>A bulb in it would help.</summary>
    public static Sculpture EmptyTorch { get; } = new(c => TorchWith(c, isLit: false));

    public static Sculpture Torch { get; } = new(c => TorchWith(c, isLit: true));

    /// <summary>It stands on its end, and its mouth looks up and at the viewer. 27 high.</summary>
    /// <param name="isOpen">Its battery could be put in.</param>
    public static void TorchWith(Clay c, bool isLit, bool isOpen = false)
    {
        c.Turned(Yellow, "M0 0L3.4 0L3.4 -15L6 -20L6 -23L0 -23Z", 0.5f);
        // Both cuts come straight after the body and before hoops and button, so they hollow only
        // the yellow. A lit torch keeps its head full, as the light covers it.
        if (!isLit)
            c.Ball(Steel.Lit(-0.3f), new(0, -24, 0), new Vector3(5, 5.4f, 5), cut: true);
        if (isOpen)
            c.Block(Steel.Lit(-0.3f), new(-3.4f, -7.4f, 0), new(5, 10.6f, 5.4f), 0.4f, cut: true);
        foreach (var y in new[] { -1.4f, -13.6f })
            c.Hoop(Dark, y, 3.4f, 0.7f);
        // The ribs lie between 3.6 and 11.1 above the foot, right across the opening for the
        // battery, so an open torch goes without them.
        for (var i = 0; i < 6 && !isOpen; i++)
            c.Hoop(Yellow.Lit(-0.2f), -3.6f - i * 1.5f, 3.35f, 0.34f);
        c.Hoop(Steel, -23, 6, 1);
        c.Block(Scarlet, new(0, -16, 4), new(2.4f, 3.4f, 1.8f), 0.7f);
        c.Ring(Brass, new(0, 1.2f, 0), 1.4f, 0.4f);
        if (isLit)
        {
            c.Ball(new(new(255, 238, 170), Grain.None) { Glow = 1 }, new(0, -23, 0), new Vector3(5.6f, 2.4f, 5.6f));
            // Being lit decides first: a lit torch gets no hanging glass, whatever isOpen says.
            return;
        }
        // An open torch is shown without its glass too, so only a torch that is neither lit nor
        // open gets the part below.
        if (isOpen)
            return;
        using (c.At(6, -23, 0, 0, 0, 64))                      // its glass hangs open
        {
            c.Turned(Steel, "M5 0L6.4 0L6.4 -1.6L5 -1.6Z", 0.3f);
            c.Turned(Lens, "M0 -0.4L5.4 -0.4L5.4 -1L0 -1.4Z", 0.1f);
        }
    }

    /// <summary>Small, and never used.</summary>
    public static Sculpture Bulb { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L1.4 0L2.4 -1.4L2.4 -6L0 -6Z", 0.3f);
        for (var i = 0; i < 3; i++)
            c.Hoop(Brass.Lit(0.2f), -1.8f - i * 1.5f, 2.4f, 0.4f);
        // The wire starts and ends at y -6, on top of the brass, and stays inside the glass, which
        // begins lower, at -5.2, and so closes round the base.
        c.Bend(Scarlet, 0.3f, 0.3f, 0, new(-1, -6, 0), new(-1.6f, -10, 0), new(0, -11.4f, 0.4f), new(1.6f, -10, 0), new(1, -6, 0));
        c.Ball(new(new(250, 230, 170), Grain.None, 1, 0, 1) { Clear = 0.55f }, new(0, -11, 0), new Vector3(5, 5.8f, 5));
    });

    /// <summary>Of an ostrich, who has others.</summary>
    public static Sculpture Duster { get; } = new(c =>
    {
        c.Rod(StoreClay.Wood, 1.1f, 1.3f, 0, new(0, 0, 0), new(0, -18, 0));
        c.Ball(Brass, new(0, 0, 0), 1.6f);
        c.Turned(Brass, "M0 -16L1.8 -16L2.8 -20L0 -20Z", 0.3f);
        // Three rings of 5, 7 and 8 feathers, each leaning further out, shorter and darker than
        // the one before. The lean also shifts the start of its ring by a part of a step: for the
        // second, 0.52 of 360 / 7 is about 27 degrees, so feathers of different rings don't hide
        // each other.
        foreach (var (count, lean, length, colour) in new[] { (5, 6f, 1.15f, new SKColor(226, 222, 214)), (7, 26, 1.05f, new(132, 142, 168)), (8, 48, 0.9f, new(84, 92, 122)) })
            for (var i = 0; i < count; i++)
                using (c.At(0, -19, 0, turn: (i + lean / 50) * 360 / count))
                using (c.At(0, 0, 0.6f, nod: lean, scale: length))
                {
                    var feather = Cloth(colour).Lit(i % 2 * 0.12f);
                    c.Cut(feather, "M0 1C-2 -2 -3.4 -6 -3.2 -10L-2.4 -10.6L-3 -13L-1.8 -13.2L-1.6 -16C-0.8 -17.4 0.8 -17.4 1.6 -16L1.8 -13.2L3 -13L2.4 -10.6L3.2 -10C3.4 -6 2 -2 0 1Z", 0.8f, 0.3f);
                    c.Rod(feather.Lit(-0.4f), 0.3f, 0.15f, 0, new(0, 0, 0.4f), new(0, -15.4f, 0.4f));
                }
    });

    public static Sculpture Battery { get; } = new(c =>
    {
        c.Turned(Glaze(new(48, 60, 92)), "M0 0L3.6 0L3.6 -9L0 -9Z", 0.3f);
        // Begins 0.2 below the top of the dark part, so no gap shows between the two.
        c.Turned(Yellow, "M0 -8.8L3.6 -8.8L3.6 -13.4L0 -13.4Z", 0.3f);
        c.Turned(Steel, "M0 -13L1.3 -13L1.3 -14.6L0 -14.6Z", 0.2f);
        // A lying and a standing bar over the same middle make a plus sign.
        foreach (var wide in new[] { (3f, 0.9f), (0.9f, 3) })
            c.Block(Yellow, new(0, -4.8f, 3.5f), new(wide.Item1, wide.Item2, 0.8f), 0.2f);
    });

    /// <summary>Red, with a horn.</summary>
    public static Sculpture ToyWheel { get; } = new(c =>
    {
        // The ring has a radius of 11 and is 2 thick, so a middle at 13 lets the wheel stand on y
        // 0. The place holds to the end of the delegate.
        using var middle = c.At(0, -13, 0);
        c.Ring(Scarlet, default, 11, 2);
        for (var i = 0; i < 3; i++)
        {
            // The angles are 60, 180 and 300 degrees, measured from straight down as the cosine
            // goes to y. So one spoke points up and two point down to the sides.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + MathF.PI / 3);
            c.Rod(Yellow, 1.5f, 1.3f, 0, default, new(sin * 10.4f, cos * 10.4f, 0));
        }
        c.Ball(Yellow, default, new Vector3(4.4f, 4.4f, 2.4f));
        c.Ball(Glaze(new(70, 140, 214)), new(0, 0, 2), new Vector3(2.4f, 2.4f, 1.4f));
        c.Sign(White, "trumpet", new(0, 0, 3.2f), 3, 0.3f);
    });
}
