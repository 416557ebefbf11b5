/*
 * Sets up the surgery's shelf for play and models its close-up. The scene method registers what
 * can be taken and lays a zoom shot over a patch of the room; the set class builds wall, board,
 * books and trinkets. One shared View supplies both the close-up's background and the tablet,
 * which is kept apart so that it can be taken while the rest stays.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtSurgeryShelf()
    {
        surgery.Collectable(Pole, SurgeryRoom.Pole);
        var tabletInRoom = surgery.Part(SurgeryRoom.Tablet);
        var shelf = ZoomShot(29, surgery.Area("shelf", 250, 490, 230, 130), SurgeryShelf.Ground);
        // The tablet is seen both in the room and in the close-up, so taking it here must also
        // hide the one in the room.
        shelf.Collectable(Tablet, SurgeryShelf.Tablet).Hides(tabletInRoom);
    }
}

/// <summary>Thick books, and a tablet between them. An apple keeps the doctor away.</summary>
internal sealed class SurgeryShelf() : SmallSet(SurgeryLight.Surgery, centimetre: 14, above: 9, far: 130)
{
    private const float Board = 19;

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings taken from
    /// it, or it would still be null.
    /// </summary>
    private static readonly SurgeryShelf View = new();
    public static Painting Ground { get; } = View.Background("surgery-shelf");
    public static Painting Tablet { get; } = View.Part("surgery-shelf-tablet");

    protected override void Build(Set set)
    {
        set.TiledWall(-18, 60, -15, 150, 13);
        set.Boards(SurgeryMaterials.CreamEnamel.Lit(-0.14f) with { Grain = Grain.Wood, Strength = 0.4f }, 0, Board, 0, 120,
            28, 3.4f, 2);
        set.Shape(c =>
        {
            foreach (var x in new[] { -28f, 28 })
                c.Bend(SurgeryMaterials.Chrome, 1.2f, 1.2f, 0, new(x, Board + 4, 10),
                    new(x, Board + 8, 2), new(x, Board + 18, -12));
        });
        (float X, float Wide, float High, SKColor Color, float Roll, Action<Clay> Sign)[] books =
        [
            (-40, 8, 30, new(190, 72, 90), 0, c => c.Heart(Material.Gilt, default, 2)),
            (-32.6f, 6, 26, new(84, 156, 132), 0, c => c.Ball(Material.Gilt, default, new Vector3(1.6f, 2.2f, 0.5f))),
            (-25, 8.6f, 32, new(206, 176, 122), 0, c => c.Ring(Material.Gilt, default, 1.8f, 0.5f)),
            (-16, 6.4f, 27, new(112, 76, 118), 9,
                c => c.Cut(Material.Gilt, "M-1.6 -2C0 -3 0 -3 1.6 -2C2 0 1.4 2 1 2.6L0 1L-1 2.6C-1.4 2 -2 0 -1.6 -2Z",
                    0.8f, 0.2f)),
            (25, 7.4f, 30, new(82, 98, 150), -5, c => c.Heart(Material.Gilt, default, 1.8f)),
            (33, 6.4f, 27, new(206, 126, 96), 0,
                c => c.Cut(Material.Gilt, "M-1.6 -2C0 -3 0 -3 1.6 -2C2 0 1.4 2 1 2.6L0 1L-1 2.6C-1.4 2 -2 0 -1.6 -2Z",
                    0.8f, 0.2f)),
            (41, 8.6f, 31, new(112, 76, 118), 0, c => c.Ring(Material.Gilt, default, 1.8f, 0.5f)),
        ];
        // X is a book's middle: 25 with a width of 7.4 spans 21.3 to 28.7 before the roll. The
        // book at -16 ends near -12.8, which leaves the gap for the apple and the tablet.
        foreach (var (x, wide, high, color, roll, sign) in books)
            set.Put(new(c =>
            {
                var cover = new Material(color, Grain.Leather, 1, 0.5f, 0.1f);
                c.Block(Makings.Paper, new(0, -high / 2, -2), new(wide - 1.4f, high - 1, 18), 0.3f);
                // The front of the cover lies at -1 + 18 / 2 = 8. The gilt bands reach 8.25 and
                // the sign is set at 8.1, so a change of depth must move them too.
                c.Block(cover, new(0, -high / 2, -1), new(wide, high, 18), 1.4f);
                c.Block(Makings.Paper, new(0, -high, -3), new(wide - 1.8f, 1.6f, 15), 0.3f);
                foreach (var y in new[] { 0.14f, 0.2f, 0.84f })
                    c.Block(Material.Gilt, new(0, -high * y, 7.8f), new(wide - 0.8f, 0.7f, 0.9f), 0.2f);
                using (c.At(0, -high * 0.66f, 8.1f))
                    sign(c);
            }), x, Board, 1, roll: roll);
        set.Put(Finds.Apple, -6, Board, 7, 20, scale: 0.55f);
        set.Put(Finds.Stethoscope, 20, Board + 25, 13, scale: 0.9f);
        set.Apart("surgery-shelf-tablet", OriskasThings.Tablet, 6.4f, Board, -2, -4, -9, scale: 1.3f);
    }
}
