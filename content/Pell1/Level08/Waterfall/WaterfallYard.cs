/*
 * Models the solid things of the waterfall room in clay and offers them as three painting steps,
 * Cliff, Bank and OpenHamper, which WaterfallRoom.Furnish puts in its order. Stage.Paint turns a
 * modelling function into such a step, and Stage.At sets a local frame at a place given in picture
 * pixels, within which the helpers work in their own small units. In those units y grows
 * downwards, so what stands on the ground has negative heights. Many pixel places are repeated in
 * WaterfallRoom, which paints water, leaves and layers to fit them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What stands at the waterfall for good: the rock behind, and on the bank a door, a cabinet, a hamper and a bench.</summary>
internal static class WaterfallYard
{
    private const float Foot = 752;

    /// <summary>
    /// It must stay above the three properties, whose initializers call it in the order of the
    /// text.
    /// </summary>
    private static readonly GardenStage Stage = new(Foot, eye: 560);

    private static readonly SKColor Rock = new(84, 116, 124);

    private static readonly Material Old = Ash.Of(new(112, 128, 116)), Wicker = Hemp.Of(new(186, 138, 82)), Water = Glaze(new(90, 206, 212));

    /// <summary>Slate that stands upright, as everything here does.</summary>
    public static Action<Painter> Cliff { get; } = Stage.Paint(c =>
    {
        var dice = new Dice(new SKRect(0, 0, 480, 210));
        // A dark wall behind the slates, so that the narrow gaps between them show shadow and not
        // an empty background. At 620 wide it also backs the last column, which may reach 302.
        c.Block(Slate.Of(Rock.Lit(-0.7f)), new(0, -90, -50), new(620, 260, 4), 0.5f);
        // Columns of random width are set side by side, and in each one slates are piled upwards
        // until the pile passes 216. A slate 60 high that starts at -4 has its middle at -34, and
        // the next one starts at -64.
        for (var x = -280f; x < 280;)
        {
            var wide = dice.Between(9, 22);
            for (var y = -4f; y > -216;)
            {
                var (high, near) = (dice.Between(40, 110), dice.Between(-4, 4));
                using (c.At(x + wide / 2, y - high / 2, near - 42, dice.Between(-7, 7), 0, dice.Between(-0.8f, 0.8f)))
                {
                    c.Block(Slate.Of(Rock.Lit(dice.Between(-0.3f, 0.02f))), default, new(wide - 0.6f, high - 0.8f, 14), 1.8f);
                    // Moss grows on the top edge of slates that stand forward, and not near the
                    // ground: the lowest slate of a column starts at -4 and so has none.
                    if (near > 1 && y < -50)
                        for (var i = 0; i < 3; i++)
                            c.Ball(GardenClay.Moss.Lit(dice.Between(-0.2f, 0)), new((i - 1) * wide * 0.3f, -high / 2, 4),
                                new Vector3(wide * 0.22f, dice.Between(1.6f, 4), 4), i == 0 ? 0 : 1.4f);
                }
                y -= high;
            }
            x += wide;
        }
    });

    public static Action<Painter> Bank { get; } = Stage.Paint(c =>
    {
        Channel(c);
        // Its middle, x 290, is that of the garden view in WaterfallRoom.OrchardDoor, which these
        // stones frame.
        using (Stage.At(c, 290, 716, 0))
            Doorway(c);
        // The ledge on which WaterfallRoom puts the monkey.
        using (Stage.At(c, 1034, 330, 4))
            c.Cut(Slate.Of(Rock.Lit(0.22f)), "M-21 0L20 -1L24 2L15 9L-8 11L-19 6Z", 22, 1.4f);
        using (Stage.At(c, 1046, 690, 0))
            SluiceBoard(c);
        using (Stage.At(c, 1387, 758))
            Cabinet(c);
        using (Stage.At(c, 1209, 766))
            c.Cut(Slate.Of(Rock.Lit(0.3f)) with { IsMatt = true }, "M-19 -11L18 -11L21 0L-21 0Z", 24, 1.2f);
        // Hamper finds its own place, so it needs no frame here, and OpenHamper lands on the same
        // spot and can cover the closed one.
        Hamper(c, isOpen: false);
        using (Stage.At(c, 1593, 926))
            Bench(c);
    });

    public static Action<Painter> OpenHamper { get; } = Stage.Paint(c => Hamper(c, isOpen: true));

    /// <summary>It leads the pool through the paving to the viewer. Its bottom is open: the water is painted below it.</summary>
    private static void Channel(Clay c)
    {
        // The two edges must agree with the water in WaterfallRoom.Channel: counted from x 960 at
        // four pixels a unit, -6 and 33 give 936 and 1092, the ends of its upper edge.
        const float left = -6, right = 33, end = 290, rim = 7;
        // Paving is laid on both sides up to the middle of the rim stones, so the seam is hidden
        // under them and the gutter stays open.
        foreach (var (from, to) in new[] { (-end, left - rim / 2), (right + rim / 2, end) })
            c.Paving(new(88, 116, 124), new((from + to) / 2, 0, 146), to - from, 290, 36, isTrimmed: true);
        foreach (var (side, edge) in new[] { (-1, left), (1, right) })
            for (var i = 0; i < 13; i++)
            {
                // The inner face of a rim stone lies on the edge or up to 0.6 outside it, clear of
                // the water. A remainder keeps its sign in C#, so the first stone on the left gets
                // 0.26 - 0.05 = 0.21 and is the darkest.
                c.Block(Slate.Of(Rock.Lit(0.26f + (i * 3 + side) % 4 * 0.05f)) with { IsMatt = true },
                    new(edge + side * (rim / 2 + i % 3 * 0.3f), 3.4f, i * 22 + 11), new(rim, 10, 21.4f), 1.4f);
                if (i % 3 == 1)
                    c.Ball(GardenClay.Moss.Lit(-0.1f), new(edge + side * 1.6f, -1.4f, i * 22 + 4), new Vector3(2.4f, 1.3f, 5));
            }
    }

    /// <summary>Two stones, a third across them, and a step that is worn in its middle.</summary>
    private static void Doorway(Clay c)
    {
        // Five stones of 19, set 19.4 apart, reach a height of 96.9. The stone across them begins
        // at 96, so it sits on both piles without a gap.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                c.Block(Slate.Of(Rock.Lit(0.12f + (i + side) % 3 * 0.06f)), new(side * 21.6f, -9.8f - i * 19.4f, 0), new(9 + i % 2, 19, 20), 1.6f);
        c.Block(Slate.Of(Rock.Lit(0.24f)), new(0, -101, 1), new(60, 10, 24), 1.8f);
        for (var i = 0; i < 7; i++)
            c.Ball(GardenClay.Moss.Lit(i % 3 * 0.08f - 0.1f), new(-26 + i * 4.2f, -106, 4), new Vector3(4, 1.8f + i % 2, 7), i == 0 ? 0 : 1.2f);
        c.Block(Slate.Of(Rock.Lit(0.3f)) with { IsMatt = true }, new(0, 2, 12), new(50, 7, 36), 1.6f);
        c.Block(Slate.Of(Rock.Lit(0.18f)) with { IsMatt = true }, new(0, 6.4f, 26), new(60, 7, 34), 1.6f);
    }

    /// <summary>A gutter leads some of the water over a board of slates: <see cref="SlateChannels"/> lie on it.</summary>
    private static void SluiceBoard(Clay c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Old, 1.9f, 1.7f, 0, new(side * 13, 4, 0), new(side * 12.4f, -74, 0));
            c.Ball(Water.Lit(-0.3f), new(side * 13, 4, 0), new Vector3(6, 0.9f, 4));
        }
        // This is the bare board. WaterfallRoom.Channels copies the slates over it at a fixed
        // pixel place, so the two have to be moved together.
        c.Block(Slate.Of(Rock.Lit(0.1f)), new(0, -45, 3), new(36, 31, 4), 1);
        using (c.At(-27, -55, 2, 0, 0, 3))
        {
            c.Block(Old, default, new(27, 3.4f, 6), 0.7f);
            // The water is thinner than the wood but lies higher, so half a unit of it stands
            // above the gutter.
            c.Block(Water, new(0, -1.2f, 0), new(25, 2, 3), 0.6f);
        }
    }

    private static void Cabinet(Clay c)
    {
        using var place = c.At(0, 0, 0, turn: -7);
        c.Block(Slate.Of(Rock.Lit(0.14f)), new(0, -41, -7), new(37, 82, 22), 1.6f);
        c.Block(Slate.Of(Rock.Lit(0.3f)), new(0, -84, -6), new(45, 6, 28), 1.4f);
        c.Block(Slate.Of(Rock.Lit(0.24f)), new(0, -2, -6), new(42, 5, 27), 1.4f);
        // The boards of the door stick out 1.6 in front of the body, whose face is at 4. The iron
        // bands at 5.8 and the knob at 6.6 follow further out, or the boards would swallow them.
        for (var i = 0; i < 4; i++)
            c.Block(Old.Of(new SKColor(84, 118, 118).Lit(i % 2 * 0.08f)), new(-11.2f + i * 7.5f, -42, 4.6f), new(7.3f, 70, 2), 0.6f);
        foreach (var y in new[] { -70f, -16 })
            c.Rod(Material.Iron, 1.1f, 0.9f, 0, new(-15, y, 5.8f), new(6, y, 5.8f));
        c.Ball(Brass, new(11, -34, 6.6f), 2.2f);
    }

    private static void Hamper(Clay c, bool isOpen)
    {
        using var ground = Stage.At(c, 793, 850);
        using var place = c.At(0, 0, 0, turn: 9);
        Material cloth = Cloth(new(206, 72, 66)), strap = Hide;
        // A solid core; the weave is a skin of small balls on its front and sides. In that skin (i
        // + row) % 2 alternates the shade, and in front the depth too, which gives the look of
        // wicker.
        c.Block(Wicker.Lit(-0.3f), new(0, -9.4f, 0), new(41, 17.6f, 21), 1);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 14; i++)
                c.Ball(Wicker.Lit((i + row) % 2 * 0.12f - 0.04f), new(-19.6f + i * 3, -2 - row * 2.9f, 10.4f + (i + row) % 2 * 0.5f), new Vector3(1.9f, 1.5f, 1));
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 7; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Wicker.Lit((i + row) % 2 * 0.12f - 0.04f), new(side * 20.6f, -2 - row * 2.9f, -9 + i * 3), new Vector3(1, 1.5f, 1.9f));
        if (isOpen)
        {
            // The core is solid, so the open hamper has no real inside: cloth, squares and food
            // lie on its top at about -18.
            c.Block(cloth, new(0, -18, 0), new(38, 1.4f, 18), 0.6f);
            // Eight light squares make two rows of a chequered cloth. They are 4.8 wide and 9.6
            // apart, and the second row is shifted by one square: i = 4 starts at -11.8 instead of
            // -16.6.
            for (var i = 0; i < 8; i++)
                c.Block(Cloth(new(226, 214, 196)), new(-16.6f + i % 4 * 9.6f + i / 4 * 4.8f, -18.9f, i / 4 * 8 - 4), new(4.8f, 0.4f, 7), 0.1f);
            foreach (var (thing, x, z) in new[] { (Finds.Loaf, 9f, 3f), (Finds.Mug, -13, 3), (Finds.Pear, 14, -5) })
                using (c.At(x, -18.6f, z, 16, scale: 0.44f))
                    c.Put(thing);
        }
        // The frame sits on the back edge, and the parts of the lid lie in front of it, so that
        // nod turns them together about the hinge. What should move with the lid belongs inside
        // this block.
        using (c.At(0, -18.6f, -10.6f, nod: isOpen ? -74 : 0))
        {
            c.Block(Wicker.Lit(0.06f), new(0, -1.6f, 10.6f), new(45, 4, 24), 1.3f);
            if (isOpen)
                c.Block(cloth, new(0, 0.8f, 10.6f), new(40, 1, 20), 0.5f);
            for (var i = 0; i < 15; i++)
                c.Ball(Wicker.Lit(i % 2 * 0.12f), new(-21 + i * 3, -1.4f, 22.6f), new Vector3(1.9f, 1.7f, 1));
            foreach (var x in new[] { -12f, 12 })
                c.Block(strap, new(x, -1.6f, 10.8f), new(3, 4.6f, 25), 0.7f);
            if (!isOpen)
                c.Bend(strap, 0.9f, 0.9f, 0, new(-7, -3, 12), new(-6, -7.4f, 12), new(6, -7.4f, 12), new(7, -3, 12));
        }
        // The lock stays on the box when the lid goes up, so it is outside the lid's frame.
        c.Block(Brass, new(0, -14.6f, 12), new(5, 5, 1.4f), 0.6f);
    }

    /// <summary>Half a log on four legs, with what a weaver leaves on it.</summary>
    private static void Bench(Clay c)
    {
        using var place = c.At(0, 0, 0, turn: -8);
        // Four legs that stand wider at the ground than under the seat, 21 against 18.
        foreach (var side in new[] { -1, 1 })
            foreach (var z in new[] { -6f, 6 })
                c.Rod(Ash.Lit(-0.2f), 1.9f, 1.6f, 0, new(side * 18, -19, z * 0.8f), new(side * 21, -0.4f, z));
        c.Rod(Ash.Lit(-0.12f), 1.2f, 1.2f, 0, new(-19.6f, -8, 0), new(19.6f, -8, 0));
        for (var i = -1; i <= 1; i++)
            c.Block(Ash.Lit(i * 0.06f), new(0, -21, i * 5.6f), new(52 + i, 4.6f, 5.4f), 1.2f);
        // The planks end at a height of 23.3, so hoops and yarn start just above that.
        c.Hoop(Ash.Lit(0.06f), -24, 5, 0.7f, 16);
        c.Hoop(Ash.Lit(-0.1f), -24.6f, 4.4f, 0.7f, 15);
        using (c.At(-18, -23.4f, 2, 20, scale: 0.6f))
            c.Put(Finds.Yarn);
    }
}
