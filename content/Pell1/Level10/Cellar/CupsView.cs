using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Four cups on hooks, in an order of their own.</summary>
internal sealed class CupsView() : SmallSet(PensionLight.Cellar, centimetre: 9.8f, above: 6, far: 170)
{
    private static readonly CupsView View = new();
    public static Painting Ground { get; } = View.Background("cups-view");

    /// <summary>From the left.</summary>
    private static readonly (HouseSign Sign, SKColor Glaze)[] Order =
        [(HouseSign.Star, new(62, 96, 150)), (HouseSign.Shell, new(214, 122, 52)), (HouseSign.Leaf, new(78, 132, 82)),
            (HouseSign.Drop, new(170, 54, 62))];

    /// <summary>The board with its cups, here and in the room: y = 0 is its lower edge.</summary>
    public static Sculpture Board { get; } = new(c =>
    {
        c.Block(PensionLight.Wood, new(0, -5, 0), new(118, 11, 4), 1.4f);
        c.Block(PensionLight.Wood.Lit(0.16f), new(0, -11, 4), new(122, 3, 13), 1);
        foreach (var (i, (sign, glaze)) in Order.Index())
        {
            var x = i * 28.6f - 46;
            c.Bend(Brass, 1, 0.9f, 0, new(x, -4, 1), new(x, -3, 6), new(x, 0, 9), new(x, -3.4f, 12));
            // It hangs by its handle, its mouth a little lower.
            using (c.At(x + 9, 13.4f, 9, 0, 0, -106 + i % 2 * 5, 1.2f))
            {
                var cup = Glaze(glaze);
                c.Turned(cup, "M0 0L6.4 0C8.2 -1 8.6 -6 8.6 -14L0 -14Z", 0.7f);
                c.Turned(White, "M0 -3L7 -3L7.6 -16L0 -16Z", 0.4f, 0.1f, cut: true);
                c.Bend(cup, 1.2f, 1.2f, 0.6f, new(8, -11.6f, 0), new(13.4f, -11.4f, 0), new(13.6f, -5, 0), new(7.8f, -3.4f, 0));
            }
            c.Sign(sign, White, new(x + 1.4f, 16, 19.6f), 5.6f);
        }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Slate.Lit(-0.4f));

    protected override void Build(Set set)
    {
        set.Shape(c => c.BrickWall(new(0, 0, -8), columns: 8, rows: 13, new(17, 7.6f)));
        set.Put(Board, 0, -8, -4);
    }
}
