/*
 * Builds a puzzle of four dominoes to be laid in a ring so that touching halves are equal. Ring
 * describes the places together with the cards that solve them, and Joints says which halves meet.
 * Arrange makes the ring places, links them, makes the tray places and then lays the cards on the
 * tray. Indices tie these steps together, so their order matters.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Cards on places: four dominoes in a ring. Halves that touch are equal.</summary>
public sealed class FourDominoes : PuzzleDesign
{
    private const int Half = 120;

    /// <summary>Where each place of the ring lies, in halves from its upper left corner, and the card that belongs there.</summary>
    private static readonly (float X, float Y, bool IsUpright, int First, int Second)[] Ring =
        [(1, 0.5f, false, 1, 5), (2.5f, 1, true, 5, 3), (2, 2.5f, false, 2, 3), (0.5f, 2, true, 1, 2)];

    /// <summary>Place and half, and those that they touch.</summary>
    private static readonly (int Place, int Half, int Other, int OtherHalf)[] Joints = [(0, 1, 1, 0), (1, 1, 2, 1), (2, 0, 3, 1), (3, 0, 0, 0)];

    /// <summary>Where the cards lie at first.</summary>
    private static readonly SKPoint[] Tray = [new(900, 200), new(820, 560), new(900, 340), new(980, 560)];

    private static readonly Painting Plate = BoardPlate.Of("four-dominoes-plate", Mood.Lamplight, p =>
    {
        var table = Paths.Rect(110, 70, 1040, 720);
        p.Plate(table, Material.Walnut, 30, 7);
        var felt = table.Shrink(38);
        p.Shape(felt, Material.Velvet.Of(new(46, 92, 78)), 14);
        p.Hollow(felt, 12);
        p.Plate(Paths.Rect(InRing(0, 0).X - 24, InRing(0, 0).Y - 24, 3 * Half + 48, 3 * Half + 48), Material.Mahogany, 20, 5);
        foreach (var (x, y, isUpright, _, _) in Ring)
            p.Well(InRing(x, y), isUpright, Half);
        p.EqualHalves(new(InRing(1.5f, 0).X, 178));
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<DominoBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Dominoes laid", Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        // ToList makes the four slots now, before the tray slots, and the joints can then point to
        // slots that exist.
        var ring = Ring.Select((place, i) => Slot($"place {i}", InRing(place.X, place.Y), place.IsUpright)).ToList();
        foreach (var (place, half, other, otherHalf) in Joints)
            ring[place].Joints.Add(new() { Half = half, Other = ring[other], OtherHalf = otherHalf });
        for (var i = 0; i < Ring.Length; i++)
            Slot($"tray {i}", Tray[i], Ring[i].IsUpright);
        for (var i = 0; i < Ring.Length; i++)
        {
            var (_, _, isUpright, first, second) = Ring[i];
            // Home counts on past the ring: card 0 starts at slot 4, the first of the tray, and
            // belongs at slot 0.
            var card = Put($"card {i}", Dominoes.Card($"four-dominoes-{i}", Half, isUpright, first, second), Tray[i], takesHits: true).Object.Add<Domino>();
            (card.IsUpright, card.Values, card.Home, card.Answer) = (isUpright, [first, second], Ring.Length + i, i);
            Glows(card, Dominoes.Glow("four-dominoes-picked", Half, isUpright));
        }
    }

    private DominoSlot Slot(string name, SKPoint middle, bool isUpright)
    {
        var place = Touchable(name, middle, isUpright ? Half : 2 * Half, isUpright ? 2 * Half : Half).Add<DominoSlot>();
        place.IsUpright = isUpright;
        return place;
    }

    /// <summary>
    /// Ring place 0 at (1, 0.5) comes to (330, 336).
    /// </summary>
    private static SKPoint InRing(float x, float y) => new(210 + x * Half, 276 + y * Half);
}
