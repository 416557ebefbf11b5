using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Eight pairs of mittens on a cloth, and a fox cub who likes wool.</summary>
public sealed class MittensBoard : PuzzleDesign
{
    private const float Unit = 96;

    private static readonly (string Name, Vector2 One, Vector2 Other)[] Pairs =
    [
        ("red", new(-2.9f, 2.9f), new(-3.7f, -2.3f)), ("blue", new(4.5f, -1.3f), new(1.8f, 2.7f)), ("green", new(3.8f, -2.7f), new(-1.6f, 0.2f)), ("yellow", new(3, 0.7f), new(-1.2f, -2.6f)),
        ("striped", new(0, -1.7f), new(-2.3f, -1.6f)), ("dotted", new(-4.8f, 1.5f), new(4.4f, 0.4f)), ("white", new(3.7f, 3), new(-1.3f, 2.2f)), ("violet", new(-3.6f, 0.1f), new(0.8f, 0.8f)),
    ];

    private static readonly Vector2[] Walk = [new(-5.4f, 1.6f), new(5.4f, 1.6f), new(5.4f, -1.6f), new(-5.4f, -1.6f)];

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = ("L16Puzzle3Save", Audio(InterfaceSounds.SmallClick, HouseSounds.Paper, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        Put(Blank.View("cloth"));
        board.Thread = Field.Cable("thread", Engine.Colour.Hex("#D8493C"), 14);
        foreach (var (name, one, other) in Pairs)
            foreach (var (i, place) in new[] { one, other }.Index())
            {
                var mitten = Put($"{name} mitten {i}", Blank.Part($"{name}-mitten", width: 100, height: 100), PlaceOf(place), takesHits: true).Object.Add<Mitten>();
                mitten.Pair = name;
                Glows(mitten, Blank.Part("picked", width: 40, height: 40));
            }
        board.Cub = Put("fox cub", Blank.Part("fox-cub", width: 80, height: 80), PlaceOf(Walk[0])).Object.Add<FoxCub>();
        board.Cub.Walk = [.. Walk.Select(place => place * Unit)];
    }

    private static SKPoint PlaceOf(Vector2 place) => new(CloseUp.Width / 2f + place.X * Unit, CloseUp.Height / 2f - place.Y * Unit);
}
