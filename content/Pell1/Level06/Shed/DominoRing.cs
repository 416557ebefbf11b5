/*
 * Lays out a puzzle in which eight dominoes close a ring round a cupboard door. Ring holds the
 * solution and the starting places, and Joints says which halves meet; the painted hollows and the
 * touchable slots are both worked out from Ring, so they can't drift apart. Arrange puts down the
 * plate, adds the board, makes the ring slots, links them, makes the tray slots and last deals the
 * cards, which refer to slots by number.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_6;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Eight dominoes round the door of a cupboard. Halves that touch are equal.</summary>
public sealed class DominoRing : PuzzleDesign
{
    /// <summary>
    /// Side of half a domino in picture units. A whole one is 114 by 228, and the ring, five halves
    /// wide, measures 570.
    /// </summary>
    private const int Half = 114;

    private static readonly SKPoint Middle = new(606, 470);

    /// <summary>Where each place lies, in halves from the middle, the card that belongs there, and where that lies at
    /// first.</summary>
    private static readonly (float X, float Y, bool IsUpright, int First, int Second, SKPoint Tray)[] Ring =
    [
        (-1.5f, -2, false, 1, 5, new(160, 540)), (0.5f, -2, false, 5, 3, new(160, 690)), (2, -1.5f, true, 3, 5, new(1020, 600)),
        (2, 0.5f, true, 5, 1, new(1160, 320)),
        (1.5f, 2, false, 5, 1, new(160, 240)), (-0.5f, 2, false, 2, 5, new(160, 390)), (-2, 1.5f, true, 5, 2, new(1160, 600)),
        (-2, -0.5f, true, 1, 5, new(1020, 320)),
    ];

    /// <summary>Place and half, and those that they touch.</summary>
    private static readonly (int Place, int Half, int Other, int OtherHalf)[] Joints =
        [(0, 0, 7, 0), (0, 1, 1, 0), (1, 1, 2, 0), (2, 1, 3, 0), (3, 1, 4, 1), (4, 0, 5, 1), (5, 0, 6, 1), (6, 0, 7, 1)];

    /// <summary>
    /// The frame leaves 30 round the ring of five halves. Inside the ring three by three halves
    /// stay free, and the door fills them less 12 on each side: 3 * 114 - 24 = 318.
    /// </summary>
    private static readonly Painting Plate = BoardPlate.Of("cupboard-dominoes-plate", DesertLight.Shed, p =>
    {
        var frame = Paths.Rect(Middle.X - 2.5f * Half - 30, Middle.Y - 2.5f * Half - 30, 5 * Half + 60, 5 * Half + 60);
        p.Shadow(frame, 14, 0.7f, 20);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 7;
            var tin = Makings.Glaze(new(76, 182, 172)) with { Gloss = 0.2f };
            plan.Tray(c, Makings.Glaze(new(246, 190, 92)) with { Gloss = 0.25f }, frame, 22, tin);
            // The first two numbers are the middle of a place, so half its width and height come
            // off to find the corner. Place 0 has its middle at (606 - 171, 470 - 228) = (435,
            // 242) and its corner at (321, 185), before the shrinking.
            foreach (var (x, y, isUpright, _, _, _) in Ring)
                plan.Slab(c, tin.Lit(-0.3f), Paths.Rect(InRing(x, y).X - (isUpright ? 0.5f : 1) * Half, InRing(x, y).Y - (isUpright ? 1 : 0.5f) * Half, isUpright ? Half : 2 * Half, isUpright ? 2 * Half : Half).Shrink(5), 0.8f, 9, 0.6f, cut: true);
            var door = Paths.Rect(Middle.X - 1.5f * Half + 12, Middle.Y - 1.5f * Half + 12, 3 * Half - 24, 3 * Half - 24);
            plan.Slab(c, Makings.Glaze(new(232, 116, 74)) with { Gloss = 0.2f }, door, 1, 4, 1);
            plan.Slab(c, Makings.Glaze(new(244, 142, 94)) with { Gloss = 0.2f }, door.Shrink(44), 3, 5, 1);
            foreach (var y in new[] { door.Top + 50, door.Bottom - 96 })
                plan.Hinge(c, ClayPlates.Gold, door.Left + 6, y, 46, 4.4f, 9);
            plan.Disc(c, ClayPlates.Gold, door.Right - 24, door.MidY, 15, 4, 7, 0.5f);
        });
        p.EqualHalves(new(Middle.X, 84));
    });

    /// <summary>A shelf of the shed, with what else lies there.</summary>
    internal static Painting Ground { get; } = BoardPlate.Of("cupboard-dominoes-ground", DesertLight.Shed, p =>
    {
        p.Planks(new SKRect(0, 0, 1260, 860), Material.Oak.Of(new(206, 150, 104)) with { Strength = 0.4f }, 172, length: 4000);
        p.Fit(DesertThings.Brush, 130, 100, 190, above: 40);
        p.Fit(Finds.NutAndBolt, 300, 806, 90, above: 50);
        p.Fit(Finds.TapeMeasure, 1080, 110, 120, above: 50);
        p.Fit(Finds.Thread, 1140, 786, 96, above: 50);
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<DominoBoard>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_6.DominoRingSolved, Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        // The list is finished before any joint is made, because a joint can point forward: place
        // 0 already needs place 7.
        var ring = Ring.Select((place, i) => Slot($"place {i}", InRing(place.X, place.Y), place.IsUpright)).ToList();
        // Half 0 is the left or upper one, half 1 the right or lower one. Place 3 ends in 1 below
        // and meets the right half of place 4, also 1, hence (3, 1, 4, 1). The eight joints use
        // each of the sixteen halves once.
        foreach (var (place, half, other, otherHalf) in Joints)
            ring[place].Joints.Add(new() { Half = half, Other = ring[other], OtherHalf = otherHalf });
        // These have to follow the ring slots, since a card's Home counts the ring first. They get
        // no joints.
        for (var i = 0; i < Ring.Length; i++)
            Slot($"tray {i}", Ring[i].Tray, Ring[i].IsUpright);
        for (var i = 0; i < Ring.Length; i++)
        {
            // Card i belongs in ring slot i and starts in slot 8 + i, so card 3 has Answer 3 and
            // Home 11. It lies in its tray the same way round as in the ring; among the flat
            // cards, and among the upright ones, no two have the same pair of values in the same
            // order.
            var (_, _, isUpright, first, second, tray) = Ring[i];
            var card =
                Put($"card {i}", Dominoes.Card($"cupboard-domino-{i}", Half, isUpright, first, second), tray, takesHits: true)
                .Object.Add<Domino>();
            (card.IsUpright, card.Values, card.Home, card.Answer) = (isUpright, [first, second], Ring.Length + i, i);
            Glows(card, Dominoes.Glow("cupboard-domino-picked", Half, isUpright));
        }
    }

    /// <summary>
    /// Ring and trays share this, so that a place takes touches over exactly one domino, turned the
    /// way its card lies.
    /// </summary>
    private DominoSlot Slot(string name, SKPoint middle, bool isUpright)
    {
        var place = Touchable(name, middle, isUpright ? Half : 2 * Half, isUpright ? 2 * Half : Half).Add<DominoSlot>();
        place.IsUpright = isUpright;
        return place;
    }

    /// <summary>
    /// Turns a distance in halves from the middle into a point of the picture.
    /// </summary>
    private static SKPoint InRing(float x, float y) => new(Middle.X + x * Half, Middle.Y + y * Half);
}
