/*
 * Runs the close-up of the washing line and paints what is seen there. AtWashing joins the
 * close-up to the stairs: cutting the knot with the shears changes both pictures at once, and
 * taking the line afterwards clears its peg in the room. WashingView builds the wall, the hook and
 * three loose parts, whose names must match those its paintings ask for. Its two public
 * sculptures, the hanging and the fallen washing, are also used by StairsRoom.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtWashing()
    {
        var flags = stairs.Part(StairsRoom.WashingOnTheLine);
        // Coil and heap wait hidden in the room until the knot is cut.
        var coil = stairs.Part(StairsRoom.LineOnItsPeg).Hidden();
        var heap = stairs.Part(StairsRoom.WashingOnTheFloor).Says("Pell_L10_Heap").Hidden();
        var washing = ZoomShot(29, stairs.Area("washing", 745, 166, 710, 200), WashingView.Ground);
        var cut = StepsIn(29, washing);
        var line = washing.Collectable(WashingLine, WashingView.Line).Hidden();
        // The line exists twice, here and on its peg in the room. Taking this one hides the other,
        // so it can't be seen there after it is taken.
        line.Hides(coil).Taken.Says(Line(43));
        var fallen = washing.Part(WashingView.Fallen).Hidden();
        var knot = washing.Part(WashingView.Knot);
        var socks = washing.Area("socks", 0, 150, 780, 420).Says("Pell_L10_Socks");
        // The one step that changes everything. In the close-up the line shows, the knot vanishes
        // and the fallen washing appears. The socks' area and the hanging washing are hidden,
        // while heap and coil show in the room, so both views tell the same story.
        cut.Drop(Shears, SKRectI.Create(820, 120, 300, 440)).Says(Line(42)).Sounds(PensionSounds.Snip)
            .Plays(0.9f, clip => clip.Show(line).Vanish(knot, 0.3f).Appear(fallen, 0.5f)).Hides(socks, flags)
            .Shows(heap, coil);
    }
}

/// <summary>Wet washing, and a knot as big as a bun.</summary>
internal sealed class WashingView() : SmallSet(PensionLight.Stairs, centimetre: 11, above: 6, far: 150)
{
    /// <summary>Where all of it falls, nearly.</summary>
    public static Sculpture InABasket { get; } = new(c =>
    {
        var wicker = new Material(new(206, 148, 88), Grain.Wood, 1, 0.5f);
        // The washing lies at depths from -1 to 9, behind the wicker at 17, which hides its lower
        // part.
        using (c.At(-20, 34, -1, 8, -24, -10, 1.36f))
            c.Put(Finds.Shirt);
        using (c.At(14, 37, 0, -10, -20, 24, 0.96f))
            c.Put(Finds.Dress);
        foreach (var (towel, x, y, turn, roll) in new[] { (LaundryFinds.NavyTowel, -46f, 33f, 16f, -5f), (LaundryFinds.GreenTowel, -45, 20, 4, 6) })
            using (c.At(x, y, 2, turn, 0, roll))
                c.Put(towel);
        foreach (var (sock, x, y, roll) in new[] { (LaundryFinds.OrangeSock, -6f, 34f, 14f), (LaundryFinds.GreenSock, 31, 33, 24), (LaundryFinds.BlueSock, 47, 39, -84) })
            using (c.At(x, y, 9, 0, 0, roll, 1.1f))
                c.Put(sock);
        // Only the front of the basket is made. Odd rows are shifted by 2.7, half of the 5.4
        // between two balls, so that they sit in the gaps like weaving.
        for (var row = 0; row < 4; row++)
            for (var i = -11; i <= 6; i++)
                c.Ball(wicker.Lit((i + row) % 2 * 0.1f - 0.04f), new(i * 5.4f + row % 2 * 2.7f, 27 + row * 3.6f, 17), new Vector3(3.1f, 2.1f, 2));
        c.Rod(wicker.Lit(0.1f), 2.2f, 2.2f, 0, new(-66, 24, 17), new(36, 24, 17));
    });

    /// <summary>
    /// Must come before the four paintings, which are made from it in the order they are written.
    /// </summary>
    private static readonly WashingView View = new();
    public static Painting Ground { get; } = View.Background("washing-view");
    public static Painting Line { get; } = View.Part("washing-line-coil");
    public static Painting Knot { get; } = View.Part("washing-knot");
    public static Painting Fallen { get; } = View.Part("washing-fallen");

    /// <summary>How much lower the line hangs here than its own middle.</summary>
    private const float Lower = 6;

    /// <summary>
    /// The knot, the iron hook and the coil are all placed from this point.
    /// </summary>
    private static readonly Vector3 Hook = new(35, -27, 4);

    /// <summary>What hangs there, its place on the line, and its size.</summary>
    private static readonly (Sculpture Thing, float X, float Top, float Scale)[] Washing =
    [
        (LaundryFinds.OrangeSock, -58, 23, 1.1f), (Finds.Shirt, -36, 20, 1.5f),
        (LaundryFinds.GreenSock, -15, 23, 1.1f), (Finds.Dress, 4, 38, 0.94f),
        (LaundryFinds.BlueSock, 22, 23, 1.05f),
    ];

    /// <summary>As it hangs here and in the room.</summary>
    public static Sculpture OnTheLine { get; } = new(c =>
    {
        var cord = Cloth(new(226, 210, 170));
        c.Bend(cord, 1, 1, 0, new(-70, -30, 4), new(-40, -25, 4), new(-6, -23, 4), new(20, -25, 4), Hook with { Z = 4 });
        foreach (var (thing, x, top, scale) in Washing)
        {
            // Follows the sag of the cord, lowest at x = -8 with -24.4. At x = -58 it is -28.4.
            // Change the bend above and this curve has to follow, or the washing floats.
            var y = -24.4f - MathF.Pow((x + 8) / 50, 2) * 4;
            // The thing's own top, times its scale, is added so that its upper edge meets the
            // cord: the orange sock's origin comes to -28.4 + 25.3 - 1 = -4.1.
            using (c.At(x, y + top * scale - 1, 5, x * 0.2f, 0, x % 3 * 2, scale))
                c.Put(thing);
            // Two pegs for the shirt and the dress, one for a sock, each made of two halves in
            // front of the cloth.
            foreach (var side in thing == Finds.Shirt ? new[] { -9f, 9 } : thing == Finds.Dress ? [-6, 6] : [-3])
                foreach (var half in new[] { -1, 1 })
                    c.Block(Oak.Lit(0.2f), new(x + side + half * 0.8f, y + 1, 8.4f), new(1.3f, 7, 1.6f), 0.4f);
        }
        // Tied by a sailor: a bow of rope, its ends whipped with thread.
        var rope = new Material(new(176, 124, 70), Grain.Cloth);
        foreach (var side in new[] { -1, 1 })
        {
            // One loop of the bow: it leaves the middle, is 12.6 out at t = 0.5 and comes back to
            // the same height. The depth grows from 9 to 11, so the rope passes over itself
            // instead of through.
            Twisted(c, rope, t => new(Hook.X + side * 12.6f * MathF.Sin(t * MathF.PI),
                Hook.Y + 7 - 6.4f * MathF.Sin(t * MathF.Tau) + 3 * MathF.Sin(t * MathF.PI), 9 + t * 2));
            Twisted(c, rope, t => new(Hook.X + side * (2 + t * 6), Hook.Y + 8 + t * 19, 10 + MathF.Sin(t * 6)));
            // The rope's end leans 6 in 19, about 17 degrees, and the thread is rolled to match on
            // either side.
            using (c.At(Hook.X + side * 7.4f, Hook.Y + 23.6f, 10, roll: side * -17))
                c.Turned(Cloth(new(88, 158, 160)), "M0 -1.7L2 -1.7L2 1.7L0 1.7Z", 0.3f);
        }
        // Three short turns that bulge out to depth 13, over the place where both loops meet.
        for (var i = 0; i < 3; i++)
            Twisted(c, rope.Lit(0.06f), t => new(Hook.X - 3 + i * 3, Hook.Y + 2.6f + t * 9, 9 + 4 * MathF.Sin(t * MathF.PI)));
    });

    /// <summary>Two strands around each other, along a way from 0 to 1.</summary>
    private static void Twisted(Clay c, Material rope, Func<float, Vector3> way)
    {
        const int steps = 36;
        // The length is added up from 36 short pieces. The twist depends on it, so long and short
        // ropes are wound equally tight, one turn in about 7 units.
        var length = Enumerable.Range(0, steps).Sum(i => Vector3.Distance(way(i / (float)steps), way((i + 1f) / steps)));
        foreach (var phase in new[] { 0f, MathF.PI })
            c.Rod(rope.Lit(phase > 0 ? 0.14f : -0.1f), 1, 1, 0, [.. Enumerable.Range(0, steps + 1).Select(i =>
            {
                var t = i / (float)steps;
                // The direction is taken from just before and just after t, so a way is also asked
                // for values from -0.01 to 1.01. It must keep moving and never run straight along
                // z, or there is nothing to normalise.
                var along = Vector3.Normalize(way(t + 0.01f) - way(t - 0.01f));
                var (sin, cos) = MathF.SinCos(phase + t * length * 0.9f);
                // The strands circle the way at 0.8, half a turn apart by their phase.
                return way(t) + (Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ)) * cos + Vector3.UnitZ * sin) * 0.8f;
            })]);
    }

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(74, 28, 46)));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var paper = new Material(new(142, 46, 62), Grain.Paper, 1, 0.7f);
            c.Block(paper, new(0, 0, -16), new(190, 130, 8), 1);
            for (var x = -5; x <= 5; x++)
                c.Block(paper.Lit(0.12f), new(x * 15, 0, -12), new(3, 130, 0.8f), 0.3f);
            c.Block(PensionLight.Mustard, new(0, 27, -10), new(190, 4, 5), 1.2f);
            c.Block(PensionLight.Wainscot, new(0, 50, -12), new(190, 44, 3), 0.6f);
        });
        set.Shape(c =>
        {
            // Hook, coil and knot are each lowered by the same amount, so the rope stays on the
            // iron.
            using var lower = c.At(0, Lower, 0);
            c.Block(Material.Iron, new(Hook.X, Hook.Y - 2, -11), new(8, 15, 2), 1);
            c.Bend(Material.Iron, 1, 0.7f, 0, new(Hook.X, Hook.Y - 5, -10), new(Hook.X, Hook.Y - 3, 0),
                new(Hook.X, Hook.Y + 1, 5), new(Hook.X, Hook.Y - 4, 8));
        });
        set.Apart("washing-fallen", InABasket, 0, 0, 0);
        set.Apart("washing-line-coil", PensionThings.WashingLine.Sculpture!, Hook.X - 0.4f, Hook.Y + 23.4f + Lower,
            5, scale: 1.46f);
        set.Apart("washing-knot", OnTheLine, 0, Lower, 0);
    }
}
