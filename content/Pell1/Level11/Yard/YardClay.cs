/*
 * Models the museum's back wall, gable, roof and cobbles in relief, measured in the picture's own
 * pixels, with y growing downwards and z growing towards the viewer. Wall lays the bricks with
 * holes in them, then passes the same Clay to Window and DoorWay, which fill the holes with pieces
 * set back at negative z. DoorWay closes its hole with Leaf, whose depth the caller chooses.
 * Gable, Roof and Cobbles are sculptures of their own. Wall and Roof must be given the same eaves,
 * or bricks and gutter part.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The back of the museum and the ground before it, laid out by the pixels of the yard.</summary>
internal static class YardClay
{
    internal static readonly Material Brick = new(new(172, 104, 92), Grain.Stone, 1, 0.35f) { IsMatt = true }, Door = Material.Painted.Of(new(58, 96, 164));

    private static readonly Material Stone = new(new(134, 140, 164), Grain.Stone, 1, 0.35f) { IsMatt = true }, Frame = Material.Painted.Of(new(92, 108, 156)), Lead = Makings.Glaze(new(74, 84, 124)) with { Gloss = 0.2f };

    /// <summary>Bricks with deep windows, and a plinth that has carried the house for two hundred years.</summary>
    public static Sculpture Wall(float eaves, float floor, SKRect door, params SKRect[] windows) => new(c =>
    {
        c.Reach = 60;
        // The bricks run 40 past a picture 1920 wide on both sides and stop 40 above the floor,
        // where the plinth, 46 high, overlaps them by 6. A negative Shrink widens the holes by 4,
        // so no brick edge shows inside an opening.
        c.Bricked(Brick, new(-40, eaves, 1960, floor - 40), 78, 33, odd: 34, holes: [door.Shrink(-4), .. windows.Select(window => window.Shrink(-4))]);
        // The plinth is two runs that leave 22 beside the door for its stone posts. With a door
        // from 1300 to 1460 the left run is 1318 wide in 11 stones and the right one 478 in 4, so
        // both get stones of nearly 120. Move the door, and the counts need another look.
        foreach (var (from, to, count) in new[] { (-40f, door.Left - 22, 11), (door.Right + 22, 1960, 4) })
            for (var i = 0; i < count; i++)
            {
                // The dice are made from the stone's own rectangle, which ties its shade to its
                // place and not to its turn in the loop.
                var stone = new SKRect(from, floor - 46, to, floor + 4).Cell(i, count, 1, 2);
                c.Board(Stone.Lit(new Dice(stone).Between(-0.14f, 0.02f)), stone, -10, 16, 12);
            }
        foreach (var window in windows)
            Window(c, window);
        DoorWay(c, door);
        // The drainpipe passes between two windows: with sills ending at 1078 and beginning again
        // at 1108, its clips from 1078 to 1106 just fit. The bend below starts 4 above the pipe's
        // end, so the joint has no gap.
        c.Rod(Lead, 10, 10, 0, new(1092, eaves, 16), new(1092, floor - 60, 16));
        foreach (var y in new[] { eaves + 60, floor - 250, floor - 90 })
            c.Board(Lead.Lit(-0.2f), Paths.Rect(1078, y, 28, 12), 0, 29, 4);
        c.Bend(Lead, 10, 11, 0, new(1092, floor - 64, 16), new(1092, floor - 40, 18), new(1092, floor - 24, 34));
    });

    private static void Window(Clay c, SKRect r)
    {
        for (var i = 0; i < 6; i++)
        {
            var pane = r.Cell(i, 2, 3);
            // i * 3 % 5 runs 0, 3, 1, 4, 2, 0, so neighbouring panes differ in shade without dice.
            // The glass ends at -42, behind the front of the bars that cross it.
            c.Board(Makings.Glaze(new SKColor(42, 58, 112).Lit(i * 3 % 5 * 0.04f)) with { Gloss = 0.3f }, pane, -48, -42, 2, lean: 0);
        }
        c.Framed(Frame, r.Shrink(9), 11, -48, -28, 5);
        c.Board(Frame.Lit(0.04f), new(r.MidX - 6, r.Top, r.MidX + 6, r.Bottom), -44, -30, 5, lean: 0.2f);
        // The bars sit at thirds of the height, where the three rows of panes meet.
        foreach (var part in new[] { 1 / 3f, 2 / 3f })
            c.Board(Frame, Paths.Rect(r.Left, r.Top + r.Height * part - 5, r.Width, 10), -44, -31, 4, lean: 0.2f);
        c.Board(Stone.Lit(0.02f), new(r.Left - 16, r.Top - 30, r.Right + 16, r.Top - 1), -8, 12, 9);
        c.Board(Stone.Lit(0.1f), new(r.Left - 18, r.Bottom, r.Right + 18, r.Bottom + 20), -8, 30, 9);
    }

    private static void DoorWay(Clay c, SKRect r)
    {
        // The posts are built from stones 89 high, one every 90. A door 450 high takes five, and
        // the margin of 4 keeps a sliver of a sixth from starting at its foot.
        foreach (var x in new[] { r.Left - 22, r.Right })
            for (var (i, y) = (0, r.Top); y < r.Bottom - 4; i++, y += 90)
                c.Board(Stone.Lit(i % 3 * 0.05f - 0.06f), new(x, y, x + 22, y + 89), -40, 20, 8);
        c.Board(Stone.Lit(0.06f), new(r.Left - 34, r.Top - 26, r.Right + 34, r.Top), -30, 28, 9);
        // At -26 the leaf lies well behind the posts, which come forward to 20.
        Leaf(c, r, -26);
        c.Board(Stone.Lit(0.12f), new(r.Left - 30, r.Bottom - 8, r.Right + 30, r.Bottom + 8), -30, 44, 7);
    }

    /// <summary>A door as the museum has them: six panels, and a lock that looks small for so much time.</summary>
    /// <param name="front">How near to the viewer its boards end.</param>
    public static void Leaf(Clay c, SKRect r, float front)
    {
        c.Board(Door, r, front - 8, front, 2, lean: 0);
        for (var i = 0; i < 6; i++)
        {
            var panel = r.Shrink(13, 15).Cell(i, 2, 3, 15);
            c.Framed(Door.Lit(0.1f), panel.Shrink(4), 5, front - 2, front + 7, 3);
            c.Board(Door.Lit(-0.12f), panel.Shrink(10), front - 2, front + 6, 7, lean: 0.2f);
        }
        foreach (var y in new[] { r.Top + 72, r.Bottom - 108 })
            c.Rod(Material.Brass, 5, 5, 0, new(r.Left + 3, y, front + 4), new(r.Left + 3, y + 36, front + 4));
        // The plate is 54 high whatever the door, while knob and keyhole are placed by shares of
        // the height. On a door of 450 the keyhole is 38 below the plate's top; on one above about
        // 640 it would slide off the plate.
        c.Board(Material.Brass.Lit(-0.3f), Paths.Rect(r.Right - 15, r.Top + r.Height * 0.52f, 14, 54), front - 1, front + 6, 4, lean: 0);
        c.Ball(Material.Brass, new(r.Right - 8, r.Top + r.Height * 0.556f, front + 16), 11);
        c.Ball(Makings.Dark, new(r.Right - 8, r.Top + r.Height * 0.604f, front + 6), new Vector3(3, 5, 2));
    }

    /// <summary>The gable without its edges, which the roof covers.</summary>
    public static Sculpture Gable(SKRect r) => new(c =>
    {
        c.Reach = 60;
        // The bricks fill the plain rectangle. The slopes come from the path through which
        // YardRoom lays this.
        c.Bricked(Brick.Lit(-0.1f), r, 78, 33, odd: 40);
    });

    /// <summary>The roof over the gable, the ring of its clock, the teeth of glass, and the gutter below them all.</summary>
    public static Sculpture Roof(SKPoint clock, float radius, float eaves, IEnumerable<SKPath> teeth) => new(c =>
    {
        c.Reach = 60;
        // The ridge is mirrored about the clock, but its heights are fixed: 22 at the peak, as in
        // YardRoom's gable path, and 206 at the ends. Sideways it follows the clock, upwards it
        // does not.
        foreach (var way in new[] { -1, 1 })
            c.Rod(Lead, 13, 13, 0, new(clock.X, 22, 20), new(clock.X + way * 284, 206, 20));
        c.Ball(Lead.Lit(0.1f), new(clock.X, 18, 20), 17);
        c.Ring(Lead.Lit(0.1f), new(clock.X, clock.Y, 14), radius * 1.06f, 12);
        foreach (var tooth in teeth)
        {
            // The second point of a tooth has to be its tip; the thick edges below run to it from
            // both feet.
            var (r, sharp) = (tooth.Bounds, tooth[1]);
            // The bars stand 44, 88 and 132 from the left foot and end just under the sloping
            // edge. On a tooth 212 wide and 142 high they are about 113, 83 and 54 tall.
            for (var i = 1; i < 4; i++)
                c.Rod(Lead.Lit(-0.1f), 3.4f, 3.4f, 0, new(r.Left + i * 44, r.Bottom, 4), new(r.Left + i * 44, r.Bottom - r.Height * (1 - i * 44 / r.Width), 4));
            c.Rod(Lead.Lit(-0.1f), 3.4f, 3.4f, 0, new(r.Left, r.MidY + 10, 4), new(r.Left + r.Width * 0.56f, r.MidY + 10, 4));
            c.Rod(Lead.Lit(0.06f), 7, 7, 0, new(r.Left + 2, r.Bottom, 8), new(sharp.X, sharp.Y, 8));
            c.Rod(Lead.Lit(-0.06f), 10, 9, 0, new(sharp.X, sharp.Y, 12), new(r.Right, r.Bottom, 12));
        }
        c.Board(Lead, new(-40, eaves - 12, 1960, eaves + 16), -10, 40, 12, lean: 0);
        for (var x = 20f; x < 1920; x += 190)
            c.Board(Lead.Lit(-0.2f), Paths.Rect(x, eaves - 15, 15, 34), 0, 43, 5);
    });

    /// <summary>Round stones, each set by hand.</summary>
    public static Sculpture Cobbles(SKRect r) => new(c =>
    {
        const float wide = 88, high = 56;
        c.Reach = 30;
        // A dark bed whose top lies at -6, while the stones rise to about 4, so the joints between
        // them look deep.
        c.Block(Stone.Lit(-0.62f), new(r.MidX, r.MidY, -12), new(r.Width, r.Height, 12), 1);
        // Odd rows start half a stone, 44, further right, so the joints do not line up.
        for (var (row, y) = (0, r.Top + high / 2); y < r.Bottom; row++, y += high)
            for (var x = r.Left + row % 2 * wide / 2; x < r.Right; x += wide)
            {
                var dice = new Dice(SKRect.Create(x, y, 1, 1));
                // The frame is shifted and tilted for one stone and put back when the using ends,
                // which is why the block itself sits at the origin. The dice come from the
                // unshaken place, so a stone keeps its tilt when others are added.
                using (c.At(x + dice.Between(-3, 3), y + dice.Between(-2, 2), -18, dice.Between(-5, 5), dice.Between(-7, 7), dice.Between(-4, 4)))
                    c.Block(Stone.Lit(dice.Between(-0.22f, 0.04f)), default, new(wide * dice.Between(0.94f, 1.02f), high * dice.Between(0.94f, 1.02f), 44), 20);
            }
    });
}
