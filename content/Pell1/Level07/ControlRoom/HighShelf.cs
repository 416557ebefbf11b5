/*
 * Sets up the shelf that can be reached only from a chair, and paints its close-up. Until the
 * folding chair is dropped below, the shelf's place in the room just answers that it is too high;
 * the drop then swaps that answer for the close-up, where the second card can be taken. HighShelf
 * models the set in centimetres and keeps the card apart from the background, so that it can be
 * picked up.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtHighShelf()
    {
        var shelfPlace = ControlRoom.Lens.On(274, 190, 226, 126);
        var standing = control.Part(ControlRoom.ChairBelowTheShelf).Hidden();
        var shelf = ZoomShot(8, control.Area("high shelf", shelfPlace).Hidden(), HighShelf.Ground);
        shelf.Area("torch", 1130, 420, 130, 300).Says("Pell_L7_Torch");
        shelf.Collectable(SecondCard, HighShelf.ShelfCard);
        var tooHigh = control.Area("too high", shelfPlace).Says(Line(7));
        // The chair may be dropped on the floor or on the shelf itself. Both places are hidden
        // afterwards, which uncovers nothing until the close-up's own spot is shown in the same
        // step.
        var floor = control.Area("floor below the shelf", ControlRoom.Lens.On(274, 740, 240, 160));
        StepsOn(10, floor).AlsoOn(tooHigh).Drop(FoldingChair).Says(Line(17)).Sounds(HouseSounds.Footstep1)
            .Plays(0.5f, clip => clip.Appear(standing))
            .Hides(floor, tooHigh).Shows(shelf);
    }
}

/// <summary>A dusty shelf with a box of cards. One sticks out.</summary>
internal sealed class HighShelf() : SmallSet(ClinicLight.Control, centimetre: 16, above: 10, far: 110)
{
    private static readonly HighShelf View = new();
    public static Painting Ground { get; } = View.Background("high-shelf");
    public static Painting ShelfCard { get; } = View.Part("shelf-card");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Tiles(7, 5, new(0, -8, -22), new(19, 16, 2), (column, row) =>
            Material.Tile.Of(new SKColor(60, 106, 118).Lit((column * 5 + row * 3) % 7 * 0.04f - 0.12f))));
        set.Boards(Material.Oak.Lit(-0.04f), 0, 18, -4, 110, 32, 3.4f, 3);
        foreach (var x in new[] { -30f, 31 })
            set.Shape(c => c.Bend(Material.Brass, 1.2f, 1.2f, 0, new(x, 22, 8), new(x, 26, 4), new(x, 32, -14), new(x, 38, -19)));
        foreach (var (x, lean) in new[] { (-38f, 0f), (-33.4f, 0), (-28.8f, 3), (-23, 9) })
            set.Shape(c =>
            {
                // Height grows downward and the board lies at 18, so a block 22 high with its
                // middle at -11 stands exactly on it. The last two files lean.
                using var file = c.At(x, 18, -8, roll: -lean);
                // The colour comes from the whole part of -x: 38, 33, 28 and 23 give 2, 0, 1 and
                // 2, so neighbours differ. A file right of the middle would give a negative index
                // and fail.
                c.Block(new(new SKColor[] { new(150, 112, 76), new(70, 112, 110), new(166, 140, 94) }[(int)-x % 3], Grain.Paper),
                    new(0, -11, 0), new(4.2f, 22, 17), 0.5f);
                c.Block(Material.Parchment, new(0, -14, 8.6f), new(3, 6, 0.5f), 0.2f);
            });
        set.Shape(c =>          // the box, and cards of everybody who has ever watched here
        {
            using var box = c.At(8, 18, -2, turn: -10);
            foreach (var z in new[] { -7.4f, 7.4f })
                c.Block(Material.Oak.Lit(0.12f), new(0, -5.6f, z), new(26, 11, 1.4f), 0.5f);
            foreach (var x in new[] { -13f, 13 })
                c.Block(Material.Oak.Lit(0.06f), new(x, -5.6f, 0), new(1.4f, 11, 15), 0.5f);
            // The cards differ a little in height and shift from side to side by 0.4, so the row
            // looks handled. They rise 2 to 3 above the walls of the box.
            for (var i = 0; i < 6; i++)
                c.Block(Material.Parchment.Lit(i % 3 * -0.08f),
                    new(i % 2 * 0.8f - 0.4f, -7.6f - i % 3 * 0.5f, i * 2 - 6), new(22, 11, 0.6f), 0.3f);
            c.Block(Material.Brass, new(0, -5.6f, 8.4f), new(9, 4.6f, 0.8f), 0.4f);
            c.Block(Material.Parchment, new(0, -5.6f, 8.8f), new(7, 2.8f, 0.5f), 0.2f);
        });
        set.Put(Finds.Torch, 38, 18, -4, turn: 30, scale: 0.8f);
        // It shares the turn of the box. Its top is near -2.5 while the highest card in the box
        // ends at 3.9, so this one clearly sticks out.
        set.Apart("shelf-card", new(c =>
        {
            var blue = new Material(new(50, 98, 164), Grain.Paper, 1, 0.3f, 0.2f);
            c.Block(blue, new(0, -8, 0), new(16, 17, 0.8f), 0.4f);
            c.Block(Makings.Glaze(new(216, 222, 212)), new(-2.6f, -11.4f, 0.5f), new(7, 7, 0.5f), 0.3f);
            using (c.At(-2.6f, -11.4f, 0.8f, scale: 0.22f))
                c.Cut(blue, "M0 -12L3.6 -4.6L11.6 -3.6L5.8 2L7.2 10L0 6.2L-7.2 10L-5.8 2L-11.6 -3.6L-3.6 -4.6Z", 2, 0.6f);
        }), 11, 14, 0.6f, turn: -10, roll: 9);
    }
}
