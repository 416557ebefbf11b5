using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A dog's bone of seven cards. Prints that touch are the same: cat, dog, goose or horse.</summary>
public sealed class BoneBoard : PuzzleDesign
{
    private const int Half = 96;

    private static readonly SKPoint Middle = new(640, 430);

    /// <summary>Where each place lies, in halves from the middle, the card that belongs there, and where that lies at first.</summary>
    private static readonly (float X, float Y, bool IsUpright, int First, int Second, SKPoint Tray)[] Bone =
    [
        (-2, 0, false, 2, 4, new(1110, 320)), (0, 0, false, 4, 2, new(1110, 190)), (2, 0, false, 2, 3, new(1110, 450)),
        (-2.5f, -1.5f, true, 1, 2, new(90, 530)), (-2.5f, 1.5f, true, 2, 1, new(90, 260)), (2.5f, -1.5f, true, 2, 3, new(210, 530)), (2.5f, 1.5f, true, 3, 2, new(210, 260)),
    ];

    /// <summary>Place and half, and those that they touch.</summary>
    private static readonly (int Place, int Half, int Other, int OtherHalf)[] Joints = [(0, 1, 1, 0), (1, 1, 2, 0), (3, 1, 0, 0), (4, 0, 0, 0), (3, 1, 4, 0), (5, 1, 2, 1), (6, 0, 2, 1), (5, 1, 6, 0)];

    protected override void Arrange()
    {
        var board = Field.Add<DominoBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG1 Puzzle Completed", Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        var places = Bone.Select((place, i) => Slot($"place {i}", new(Middle.X + place.X * Half, Middle.Y + place.Y * Half), place.IsUpright)).ToList();
        foreach (var (place, half, other, otherHalf) in Joints)
            places[place].Joints.Add(new() { Half = half, Other = places[other], OtherHalf = otherHalf });
        for (var i = 0; i < Bone.Length; i++)
            Slot($"tray {i}", Bone[i].Tray, Bone[i].IsUpright);
        foreach (var (i, (_, _, isUpright, first, second, tray)) in Bone.Index())
        {
            var card = Put($"card {i}", Dominoes.Card($"bone-card-{i}", Half, isUpright, first, second), tray, takesHits: true).Object.Add<Domino>();
            (card.IsUpright, card.Values, card.Home, card.Answer) = (isUpright, [first, second], Bone.Length + i, i);
            Glows(card, Dominoes.Glow("bone-card-picked", Half, isUpright));
        }
    }

    private DominoSlot Slot(string name, SKPoint middle, bool isUpright)
    {
        var (width, height) = isUpright ? (Half, 2 * Half) : (2 * Half, Half);
        Put($"well of {name}", Blank.Part(isUpright ? "upright-place" : "flat-place", width: width, height: height), middle);
        var place = Touchable(name, middle, width, height).Add<DominoSlot>();
        place.IsUpright = isUpright;
        return place;
    }
}

/// <summary>Twelve animals round a dial, and four bowls. Three hands on the three animals of a bowl, and it fills.</summary>
public sealed class FeedingBoard : PuzzleDesign
{
    private const int Radius = 330;

    private static readonly string[] Animals = ["owl", "dog", "horse", "hare", "mouse", "goat", "hedgehog", "cat", "cow", "duck", "bat", "pig"];

    private static readonly int[][] Bowls = [[10, 1, 11], [6, 9, 8], [4, 7, 5], [0, 3, 2]];

    private static readonly SKPoint Middle = new(630, 430);

    protected override void Arrange()
    {
        var board = Field.Add<FeedingClock>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG3 Puzzle Completed", Audio(HouseSounds.GearTurns, InterfaceSounds.Hint), Use(HouseSounds.LockOpens));
        foreach (var (i, animal) in Animals.Index())
        {
            var (x, y) = MathF.SinCos(i * MathF.Tau / Animals.Length);
            Put(animal, Blank.Part(animal, width: 90, height: 90), new(Middle.X + Radius * x, Middle.Y - Radius * y));
        }
        foreach (var (i, (name, push, home)) in new[] { ("short", 1, 9), ("middle", 2, 1), ("long", 3, 11) }.Index())
        {
            var length = 140 + 50 * i;
            var hand = Spot($"{name} hand", Middle, 2 * length);
            Put("hand", Blank.Part($"{name}-hand", width: 50, height: length - 20), new(length, length / 2f - 10), takesHits: true, on: hand);
            var dial = hand.Add<Dial>();
            (dial.Push, dial.Home, dial.StandsAnywhere) = (push, home, true);
        }
        foreach (var (i, animals) in Bowls.Index())
        {
            var place = new SKPoint(i % 2 == 0 ? 130 : 1130, i < 2 ? 130 : 730);
            Put($"bowl {i}", Blank.Part($"bowl-{string.Join('-', animals.Select(animal => Animals[animal]))}", width: 200, height: 120), place);
            var bowl = Unlit($"full {i}", Blank.Part("full", width: 100, height: 60), place).Object.Add<Bowl>();
            bowl.Animals = [.. animals];
        }
    }
}
