using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>A carved leaf with seven lobes. Each beetle crawls along the veins to the lobe that bears its pattern, as far as the way is free.</summary>
public sealed class BeetleBoard : PuzzleDesign
{
    /// <summary>Capitals are lobes, small letters the crossings on the middle vein.</summary>
    private static readonly WayMap Veins = new(new(370, 130), across: 260, down: 200, """
            A
            |
        B - x - C
            |   |
        D - y - E
        |   |
        F - z - G
        """);

    /// <summary>Where each beetle sits, and where it belongs.</summary>
    private static readonly string[] Beetles = ["GA", "AB", "CC", "ED", "BE", "FF", "DG"];

    protected override void Arrange()
    {
        Put(Blank.View("carved-leaf-board"));
        var board = Field.Add<NodeMover>();
        (board.Marker, board.FindsItsWay, board.AudioManager, board.WinSound) = ("Bg4PuzzleCompleted", true, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        Nodes(Veins, 120, Blank.Part("free-lobe", width: 110, height: 110));
        foreach (var way in Beetles)
        {
            var beetle = Put($"beetle {way[1]}", Blank.Part($"beetle-{way[1]}", width: 90, height: 90), Veins.PlaceOf(way[0]), takesHits: true).Object.Add<Walker>();
            (beetle.Home, beetle.Answer) = (Veins.Find(way[0]), Veins.Find(way[1]));
        }
    }
}
