/*
 * Lays out riddles in which keys are pressed in a given order. Arrange fills an OrderBoard and
 * puts down the keys, asking the derived board how many there are, where each lies and how it
 * looks. Numbers in the order are key indices from 0.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Keys that want to be pressed in one order.</summary>
public abstract class KeysInOrder(string marker, params int[] order) : SolvingDesign
{
    public OrderBoard Board { get; private set; } = null!;

    protected abstract int Keys { get; }

    protected abstract SKPoint PlaceOf(int key);

    protected abstract string LookOf(int key);

    protected override void Arrange()
    {
        Board = Field.Add<OrderBoard>();
        (Board.Marker, Board.Order, Board.WinSound) = (marker, [.. order], Use(HouseSounds.LockOpens));
        // One click for each key comes first, so the refusal lies at index Keys.
        Board.AudioManager = Audio([.. Enumerable.Repeat(InterfaceSounds.SmallClick, Keys), InterfaceSounds.Refused]);
        for (var key = 0; key < Keys; key++)
            Put($"key {key}", Blank.Part(LookOf(key)), PlaceOf(key), takesHits: true).Object.Add<OrderKey>().Right = Unlit($"lit {key}", Blank.Part($"{LookOf(key)}-lit", width: 60, height: 60), PlaceOf(key));
    }
}

/// <summary>Five animals queue at the vet's: tortoise, cat, horse, rabbit, parrot.</summary>
public sealed class QueueBoard() : KeysInOrder("Color Solving Completed", 4, 0, 1, 3, 2)
{
    private static readonly string[] Animals = ["cat", "horse", "parrot", "rabbit", "tortoise"];

    protected override int Keys => Animals.Length;

    protected override SKPoint PlaceOf(int key) => new(230 + 200 * key, 430);

    protected override string LookOf(int key) => $"{Animals[key]}-button";
}

/// <summary>Nine blank keys below a cover with a cat's prints: the fainter, the later.</summary>
public sealed class PawBoard() : KeysInOrder("Door Solving Completed", 6, 4, 5, 2)
{
    protected override int Keys => 9;

    /// <summary>
    /// Rows of three, left to right and downwards: key 5 lies at 830, 430.
    /// </summary>
    protected override SKPoint PlaceOf(int key) => new(430 + key % 3 * 200, 230 + key / 3 * 200);

    /// <summary>
    /// The prints fade in the order given to the constructor, 6, 4, 5, 2; change both together.
    /// Arrange also looks for each name with "-lit" behind it.
    /// </summary>
    protected override string LookOf(int key) => key switch { 6 => "darkest-print", 4 => "dark-print", 5 => "faint-print", 2 => "faintest-print", _ => "blank-key" };
}
