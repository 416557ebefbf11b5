using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_17;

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
    internal static readonly string[] Beetles = ["GA", "AB", "CC", "ED", "BE", "FF", "DG"];

    private static readonly Painting Free = Knobs.Halo("free-lobe", 84, new(255, 236, 150)), Picked = Knobs.Halo("picked-beetle", 76, new(255, 250, 210));

    protected override void Arrange()
    {
        Put(BeetleCabinet.Ground);
        Put(BeetleCabinet.Empty);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.FindsItsWay, board.AudioManager, board.WinSound) = (LevelManager_17.BeetleBoardSolved, true, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        Nodes(Veins, 120, Free);
        foreach (var way in Beetles)
        {
            var beetle = Put($"beetle {way[1]}", Beetle(way[1]), Veins.PlaceOf(way[0]), takesHits: true).Object.Add<Walker>();
            (beetle.Home, beetle.Answer) = (Veins.Find(way[0]), Veins.Find(way[1]));
            Glows(beetle, Picked);
        }
    }

    private static Painting Beetle(char lobe) => Cutout.Piece($"beetle-{char.ToLowerInvariant(lobe)}", 150, 180,
        p => p.PutAt(new Sculpture(c => BeetleCabinet.Beetle(c, lobe - 'A')).Seen(0, 0), 75, 90, 10, Footing.Free), brightness: 1);
}
