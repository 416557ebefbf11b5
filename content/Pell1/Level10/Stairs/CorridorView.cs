/*
 * Paints the close-up of a corridor with four doors, using the sign, paint and number of shoes
 * that Furnishings.Doors holds for each. Behind lays a flat plaster backdrop and Build sets the
 * scene over it, shape by shape. Each shape first enters the frame that Wall gives, so numbers are
 * counted along one straight wall even though the picture shows it slantwise. In that frame y 0 is
 * the floor and negative y goes up. Ground is the finished painting, which the stairs show as a
 * zoom.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Four doors along a corridor, and who sleeps behind them has put out the shoes.</summary>
internal sealed class CorridorView() : SmallSet(PensionLight.Stairs, centimetre: 2.75f, above: 9, far: 430)
{
    private const float Foot = 112, Between = 122;

    /// <summary>
    /// View has to stand above Ground: static initialisers run from top to bottom, and Ground's
    /// would otherwise find it null.
    /// </summary>
    private static readonly CorridorView View = new();
    public static Painting Ground { get; } = View.Background("corridor-view");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(74, 28, 46)));

    protected override void Build(Set set)
    {
        // All is told along the wall: x from its near end, z away from it.
        set.Shape(c =>
        {
            using var wall = Wall(c);
            var paper = new Material(new(150, 50, 64), Grain.Paper, 1, 0.7f);
            c.Block(paper, new(300, -170, -6), new(760, 340, 12), 1);
            for (var x = -60; x < 660; x += 24)
                c.Block(paper.Lit(0.12f), new(x, -170, 0), new(5, 340, 0.8f), 0.3f);
            c.Block(PensionLight.Wainscot, new(300, -41, 0), new(760, 82, 3), 0.6f);
            c.Block(PensionLight.Mustard, new(300, -84, 1.4f), new(760, 5, 5), 1.4f);
            c.Block(PensionLight.DarkWood, new(300, -6, 2), new(760, 12, 5), 1);
        });
        set.Shape(c =>
        {
            // Planks are 29.4 deep and laid every 30, which leaves a dark joint of 0.6. Their
            // centre at y 3 with a height of 6 puts the upper face at 0, the height from which all
            // else is measured.
            using var wall = Wall(c);
            for (var z = 0; z < 12; z++)
                c.Block(PensionLight.DarkWood.Of(new(134, 72, 58)).Lit(z % 3 * 0.05f),
                    new(300, 3, 16 + z * 30), new(760, 6, 29.4f), 0.7f);
        });
        set.Shape(c =>
        {
            using var wall = Wall(c);
            c.Block(Cloth(new(206, 146, 62)), new(300, -0.8f, 128), new(760, 1.8f, 84), 0.8f);
            foreach (var z in new[] { 92f, 164 })
                c.Block(Cloth(new(124, 36, 52)), new(300, -1.2f, z), new(760, 1.8f, 4), 0.6f);
        });
        set.Shape(c =>
        {
            // The end wall stands across the corridor, its near face at x 560. Frame, glowing pane
            // and bars each come a little nearer (558, 555, 553), so that none is swallowed by the
            // one behind it.
            using var wall = Wall(c);
            c.Block(new(new(118, 40, 56), Grain.Paper), new(566, -170, 150), new(12, 340, 340), 1);
            c.Block(PensionLight.Navy.Lit(0.2f), new(558, -146, 110), new(5, 130, 88), 1.4f);
            c.Block(new Material(new(88, 116, 196), Grain.None, 1, 0, 0.6f) { Glow = 0.34f },
                new(555, -146, 110), new(3, 118, 76), 0.6f);
            c.Block(PensionLight.Navy.Lit(0.2f), new(553, -146, 110), new(3, 118, 4), 0.6f);
            c.Block(PensionLight.Navy.Lit(0.2f), new(553, -156, 110), new(3, 4, 76), 0.6f);
        });
        for (var i = 0; i < 4; i++)
        {
            // The number of shoes drawn comes from here, while ShoeKeypad.Code is written out by
            // itself. A change to one needs the same change to the other, or the corridor gives a
            // wrong clue.
            var (sign, shoes, paint) = Furnishings.Doors[i];
            // Door centres fall at 44, 166, 288 and 410. The lamp further down, at 105, hangs
            // midway between the first two.
            var x = 44 + i * Between;
            set.Shape(c =>
            {
                using var wall = Wall(c);
                foreach (var side in new[] { -1, 1 })
                    c.Block(PensionLight.DarkWood.Lit(0.1f), new(x + side * 46, -102, 3), new(8, 204, 9), 1.4f);
                c.Block(PensionLight.DarkWood.Lit(0.16f), new(x, -207, 3), new(108, 11, 12), 1.6f);
                Carpentry.Door(c, Material.Painted.Of(paint), new(x - 42, 0, 4), -1, 84, 201, 0, panels: 2);
                using (c.At(x, -154, 7.4f, nod: 90))
                    c.Turned(White, "M0 -1L19 -1L19 1.4L0 2Z", 0.5f);
                c.Ring(Brass, new(x, -154, 9), 19, 1.1f);
                c.Sign(sign, Glaze(new(134, 34, 48)), new(x, -154, 9.6f), 13.5f);
                c.Block(Cloth(new(232, 204, 160)), new(x, -1, 37), new(98, 2, 46), 0.8f);
                c.Block(Cloth(new(176, 92, 70)), new(x, -1.4f, 37), new(88, 2, 37), 0.8f);
                c.Block(Cloth(new(232, 204, 160)), new(x, -1.7f, 37), new(84, 2, 33), 0.8f);
            });
            for (var shoe = 0; shoe < shoes; shoe++)
            {
                // Centres the row on the door: two shoes stand 7.7 to either side, six run from
                // -38.5 to 38.5. The kind moves on by one from door to door, so neighbouring rows
                // don't begin alike.
                var (kind, at) = ((i + shoe) % 6, x + (shoe - (shoes - 1) / 2f) * 15.4f);
                set.Shape(c =>
                {
                    // The top layer of the mat ends at y -2.7, so -2.8 sets the soles just upon
                    // it. The turn varies without chance: 84, 91, 98, 90, 97, 89 for six shoes.
                    using var wall = Wall(c);
                    using (c.At(at, -2.8f, 37, 84 + shoe * 7 % 15))
                        c.Put(Furnishings.Shoe(kind));
                });
            }
        }
        // Nobody waters it. Or hardly anybody.
        set.Shape(c =>
        {
            using var wall = Wall(c);
            c.Block(PensionLight.DarkWood.Lit(0.2f), new(528, -22, 30), new(32, 44, 32), 2);
            using (c.At(528, -44, 30, scale: 2))
                c.Put(Finds.Cactus);
        });
        // One lamp is on all night.
        set.Shape(c =>
        {
            using var wall = Wall(c);
            c.Rod(Brass, 1.6f, 1.6f, 0, new(105, -170, 0), new(105, -177, 15));
            c.Ball(new(new(255, 176, 120), Grain.Paper) { Glow = 0.9f }, new(105, -184, 16), new Vector3(10, 9, 10));
            c.Ball(Brass, new(105, -194, 16), 2.4f);
        });
    }

    /// <summary>
    /// Moving or turning the whole corridor is done here alone. The caller must dispose what it
    /// gets, hence the using in each shape, or the placement would stay on the clay after the shape
    /// is done.
    /// </summary>
    private static Clay.Restore Wall(Clay c) => c.At(-176, Foot, 60, 35);
}
