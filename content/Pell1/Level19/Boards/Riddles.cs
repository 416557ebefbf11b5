using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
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
        Board.AudioManager = Audio([.. Enumerable.Repeat(InterfaceSounds.SmallClick, Keys), InterfaceSounds.Refused]);
        for (var key = 0; key < Keys; key++)
            Put($"key {key}", Blank.Part(LookOf(key)), PlaceOf(key), takesHits: true).Object.Add<OrderKey>().Right = Unlit($"lit {key}", Blank.Part($"{LookOf(key)}-lit", width: 60, height: 60), PlaceOf(key));
    }
}

/// <summary>Four bottles, and who likes whom. What is poured together and doesn't get on is thrown away.</summary>
public sealed class MixBoard : SolvingDesign
{
    private static readonly (string Name, int Pair)[] Bottles = [("yellow-triangle", 0), ("red-circle", 1), ("green-square", 0), ("blue-tall-one", 1)];

    public MixSolvingManager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Board = Field.Add<MixSolvingManager>();
        (Board.Marker, Board.AudioManager, Board.WinSound) = ("BG 5 Mix Solving Completed", Audio(HouseSounds.GlassClink, InterfaceSounds.Refused), Use(InterfaceSounds.Hint));
        Put("beaker", Blank.Part("beaker-in-the-middle", width: 160, height: 200), new(630, 600));
        foreach (var (i, (name, pair)) in Bottles.Index())
        {
            var place = new SKPoint(330 + 200 * i, 280);
            Put($"empty {name}", Blank.Part("empty-bottle", width: 100, height: 200), place);
            Put(name, Blank.Part(name, width: 120, height: 220), place, takesHits: true).Object.Add<ChemBottle>().Pair = pair;
        }
    }
}
