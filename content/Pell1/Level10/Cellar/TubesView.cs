/*
 * Builds the close-up of a rack with five glass tubes, each under its own sign and filled with
 * coffee to its own mark. Tubes gives sign and level from the left; Rack shapes them about its own
 * ground, Build lowers the rack by Foot, and Air writes the digits beside the marks. The digits
 * are worked out apart from the model, so a mark that is moved by hand in Rack has to be moved in
 * Air too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Five glass tubes with marks from 1 to 9.</summary>
internal sealed class TubesView() : SmallSet(PensionLight.Cellar, centimetre: 11.6f, above: 0, far: 190)
{
    /// <summary>
    /// Foot is how far Build lowers the rack, Mark the height from one line to the next, and
    /// Between the distance from tube to tube.
    /// </summary>
    private const float Foot = 29, Mark = 4.7f, Between = 19.4f;

    private static readonly TubesView View = new();
    public static Painting Ground { get; } = View.Background("tubes-view");

    /// <summary>From the left.</summary>
    private static readonly (HouseSign Sign, int Level)[] Tubes =
        [(HouseSign.Leaf, 3), (HouseSign.Star, 7), (HouseSign.Drop, 5), (HouseSign.Shell, 2), (HouseSign.Moon, 9)];

    /// <summary>The rack with its tubes, here and in the room: its ground is y = 0.</summary>
    public static Sculpture Rack { get; } = new(c =>
    {
        var wood = PensionLight.DarkWood.Lit(0.14f);
        c.Block(wood.Lit(-0.3f), new(0, -31, -9), new(101, 66, 3), 1);
        c.Block(wood, new(0, 2, 0), new(104, 5, 22), 1.4f);
        foreach (var side in new[] { -1, 1 })
            c.Block(wood, new(side * 50.6f, -31, 0), new(4, 66, 20), 1.2f);
        foreach (var (i, (sign, level)) in Tubes.Index())
            using (c.At((i - 2) * Between, 0, 0))
            {
                var coffee = new Material(new(104, 58, 38), Grain.Stone, 1, 1);
                // The coffee's edge ends level with its line: for level 3 both are at -4.7 * 3 -
                // 0.8 = -14.9. The middle is heaped 0.6 higher.
                c.Turned(coffee, $"M0 -0.6L5.6 -0.6L5.6 {-Mark * level - 0.8f}L0 {-Mark * level - 1.4f}Z", 0.4f);
                for (var bean = 0; bean < 8; bean++)
                    c.Ball(coffee.Lit(0.14f), new(bean * 5 % 9 - 4, -Mark * level - 1.2f, bean * 3 % 7 - 2),
                        new Vector3(1.1f, 0.6f, 0.8f));
                c.Turned(Material.Glass, "M0 0L6.4 0L6.4 -47L0 -47Z", 0.8f);
                for (var line = 1; line <= 9; line++)
                    c.Block(White, new(3.6f, -Mark * line - 0.8f, 5.7f), new(3.4f, 0.5f, 0.8f), 0.15f);
                c.Turned(Material.Copper, "M0 -46L7.4 -46L7 -50L0 -51Z", 0.6f);
                using (c.At(0, -56, 4, nod: 90))
                    c.Turned(Material.Copper.Lit(0.1f), "M0 -1L7 -1L7 0.8L0 0.8Z", 0.4f);
                c.Sign(sign, White, new(0, -56, 5.4f), 5);
            }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Slate.Lit(-0.4f));

    protected override void Build(Set set)
    {
        set.Shape(c => c.BrickWall(new(0, 0, -14), columns: 8, rows: 13, new(17, 7.6f)));
        set.Put(Rack, 0, Foot, 0);
    }

    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        for (var tube = 0; tube < Tubes.Length; tube++)
            for (var line = 1; line <= 9; line++)
                p.Text($"{line}", Width / 2 + ((tube - 2) * Between - 2.4f) * 11.96f,
                    Height / 2 + (Foot - Mark * line - 0.8f) * 11.96f + 13, 36, new(255, 238, 200));
    });
}
