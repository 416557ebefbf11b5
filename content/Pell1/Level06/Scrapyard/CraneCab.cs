/*
 * Models the inside of the crane cab as solid shapes in one shared space, with the desert behind
 * them. The scene shows Ground as a close-up and hands out Pliers as something to take, which is
 * why the pliers are set apart and not built into the cab. In this space y grows downward and z
 * grows toward the viewer, and many positions depend on each other: frame on window, knobs on
 * levers, things on the ledge.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A worn seat, two levers, and pliers on a nail.</summary>
internal sealed class CraneCab() : SmallSet(DesertLight.Afternoon, centimetre: 10.5f, above: 9, far: 170)
{
    private static readonly CraneCab View = new();
    public static Painting Ground { get; } = View.Background("crane-cab-close-up");
    public static Painting Pliers { get; } = View.Part("crane-pliers");

    protected override void Behind(Painter p) => DesertLand.Far(p, ScrapyardRoom.Ground, -1400, -760, 1.7f, 6);

    protected override void Build(Set set)
    {
        Material yellow = DesertThings.Enamel(new(216, 154, 54)), hide = new(new(126, 74, 58), Grain.Leather, 1.2f, 0.6f, 0.2f);
        set.Shape(c =>
        {
            c.Block(yellow, new(0, 0, -40), new(150, 110, 5), 2);
            // Cuts the window out of the back wall. Its centre and size give edges at x -57 and 13
            // and y -35 and 7; the dark frame rods below follow those edges, so move them
            // together.
            c.Block(yellow, new(-22, -14, -40), new(70, 42, 20), 4, cut: true);
            c.Block(yellow.Lit(-0.1f), new(44, 0, -34), new(42, 100, 6), 2);
            // The ledge: centred on y 44 and 6 high, its top is at 41. The levers, the lemonade
            // and the newspaper all use 41 as their foot.
            c.Block(yellow.Lit(-0.24f), new(0, 44, -10), new(150, 6, 70), 1);
            foreach (var (x, y) in new[] { (27f, -36f), (61, -36), (27, 22), (61, 22) })
                c.Ball(Material.Steel, new(x, y, -30.6f), new Vector3(1.2f, 1.2f, 0.8f));
            c.Blush(yellow, new(150, 84, 52, 190), new(52, 24, -32), 12);
            c.Blush(yellow, new(150, 84, 52, 170), new(-58, 14, -38), 9);
        });
        set.Shape(c =>
        {
            foreach (var x in new[] { -57.6f, 13.6f })
                c.Rod(Makings.Dark, 1.3f, 1.3f, 0, new(x, -35, -37), new(x, 7, -37));
            foreach (var y in new[] { -35.4f, 7.4f })
                c.Rod(Makings.Dark, 1.3f, 1.3f, 0, new(-57, y, -37), new(13, y, -37));
            c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(-20, -35, -37), new(-6, -10, -35));              // the wiper
            // The nail sticks out from z -30 to -24, and the pliers at the end of Build hang at z
            // -25, on the same x of 44.
            c.Ball(Material.Steel, new(44, -31, -30), new Vector3(1.4f, 1.4f, 2));
            c.Rod(Material.Steel, 0.7f, 0.7f, 0, new(44, -31, -30), new(44, -31.6f, -24));
        });
        // A seat that has been sat on for years; its stuffing looks out.
        set.Shape(c =>
        {
            c.Block(hide, new(-8, 33, -8), new(44, 14, 36), 5);
            c.Block(hide.Lit(0.06f), new(-8, 14, -28), new(40, 34, 9), 4.4f);
            // Four seams at x -22, -12.6, -3.2 and 6.2, laid a hair in front of the backrest,
            // whose face is at z -23.5.
            for (var i = 0; i < 4; i++)
                c.Rod(hide.Lit(-0.3f), 0.5f, 0.5f, 0, new(-22 + i * 9.4f, 0, -23.4f), new(-22 + i * 9.4f, 28, -23.4f));
            c.Ball(new(new(230, 206, 150), Grain.Cloth, 1.6f), new(2, 26.6f, -2), new Vector3(5, 2, 3));
            c.Ball(new(new(230, 206, 150), Grain.Cloth, 1.6f), new(5, 26.8f, 1), new Vector3(3, 1.6f, 2.4f));
            c.Patch(new(new(84, 134, 150), Grain.Cloth), MachineParts.Linen, new(-18, 33, 10.4f), 6);
        });
        set.Shape(c =>
        {
            // Each knob sits at the foot's x plus the lean, so the levers spread: -46 goes to -49,
            // and -37 to -34.
            foreach (var (x, lean, colour) in new[] { (-46f, -3f, new SKColor(206, 62, 50)), (-37, 3, new(64, 66, 92)) })
            {
                c.Ball(Makings.Dark, new(x, 41, 6), new Vector3(4, 3, 4));
                c.Rod(Material.Steel, 1.3f, 1.1f, 0, new(x, 41, 6), new(x + lean, 10, 4));
                c.Ball(DesertThings.Enamel(colour), new(x + lean, 7, 4), 3.8f);
            }
        });
        set.Put(Finds.Lemonade, 27, 41, -16, turn: 20, scale: 0.9f);
        set.Put(Finds.Sunglasses, -8, 25.6f, 0, turn: 26, scale: 0.9f);
        set.Put(Finds.Newspaper, 38, 41, 0, turn: -40, scale: 0.9f);
        set.Apart("crane-pliers", DesertThings.Pliers, 44, -28, -25, roll: 184, scale: 1.2f);
    }
}
