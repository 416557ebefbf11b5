/*
 * Builds the close-up of a tiled frieze with five ducks, four of them facing one way and the
 * middle one the other. Frieze is a sculpture of its own, so that Build can stand it before the
 * brick wall and another set can use it as well. The answer in ValveBoard follows the same order
 * of directions, so a duck that is turned round here needs its bit changed there too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Five ducks in a row. One has second thoughts.</summary>
internal sealed class DucksView() : SmallSet(PensionLight.Cellar, centimetre: 11.4f, above: 3, far: 170)
{
    /// <summary>
    /// Has to stay above Ground: static initialisers run in the order of the text, and Ground calls
    /// into View.
    /// </summary>
    private static readonly DucksView View = new();
    public static Painting Ground { get; } = View.Background("ducks-view");

    /// <summary>The frieze, here and in the room: its middle is the origin.</summary>
    public static Sculpture Frieze { get; } = new(c =>
    {
        c.Block(Glaze(new(52, 92, 128)), new(0, 0, -2), new(107, 27, 4), 1.2f);
        for (var i = 0; i < 5; i++)
            using (c.At(i * 21 - 42, 0, 0))
            {
                c.Block(Glaze(new(214, 212, 194)), new(0, 0, 0.4f), new(20, 22, 3), 1);
                // way mirrors the duck: the sideways offsets of its body are multiplied by it, so
                // the beak sits at 7.6 for four ducks and at -7.6 for the one with i == 2.
                var (way, yellow) = (i == 2 ? -1 : 1, Glaze(new(232, 172, 46)));
                c.Ball(yellow, new(-1.4f * way, 3, 2), new Vector3(6.8f, 4.6f, 2.6f));
                c.Ball(yellow, new(-7 * way, 0.4f, 2), new Vector3(2.4f, 2, 1.4f), 1.4f);
                c.Ball(yellow, new(3.6f * way, -3.6f, 2.2f), new Vector3(3.7f, 3.7f, 2.6f), 1);
                c.Ball(yellow.Lit(-0.14f), new(-2.4f * way, 2.4f, 4.3f), new Vector3(3.4f, 2.2f, 0.9f));
                c.Ball(Glaze(new(222, 96, 44)), new(7.6f * way, -3, 2.4f), new Vector3(2.2f, 0.9f, 1.3f));
                c.Ball(Makings.Dark, new(4.6f * way, -4.6f, 4.5f), new Vector3(0.6f, 0.7f, 0.4f));
                for (var wave = -2; wave <= 2; wave++)
                    c.Ball(Glaze(new(96, 150, 186)), new(wave * 4, 8.4f, 2), new Vector3(2.4f, 1, 1));
            }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Slate.Lit(-0.4f));

    protected override void Build(Set set)
    {
        set.Shape(c => c.BrickWall(new(0, 0, -3), columns: 8, rows: 13, new(17, 7.6f)));
        set.Put(Frieze, 0, -2, 0);
        // The pipe that they watch over.
        set.Shape(c =>
        {
            c.Rod(Material.Copper, 4.4f, 4.4f, 0, new(-70, 29, 4), new(70, 29, 4));
            foreach (var x in new[] { -34f, 30 })
                c.Rod(Material.Copper.Lit(0.12f), 5.4f, 5.4f, 0, new(x - 2, 29, 4), new(x + 2, 29, 4));
        });
    }
}
