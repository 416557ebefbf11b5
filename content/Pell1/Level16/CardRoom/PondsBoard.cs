using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Two skaters on two ponds. What one does, the other does.</summary>
public sealed class PondsBoard : PuzzleDesign
{
    private const float Cell = 130;

    /// <summary>S and T skate to the lanterns s and t. There is no ice at #.</summary>
    private static readonly WayMap Ponds = ToAllSides(WayMap.Cells(new(110, 230), Cell, "S##o#o#oT", "#oo##o#oo", "o#os#tooo", "oo#o#####"));

    protected override void Arrange()
    {
        var board = Field.Add<Kestrin>();
        (board.Marker, board.AudioManager, board.WinSound) = ("L16Puzzle2Save", Audio(InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        Put(Blank.View("ponds"));
        foreach (var (i, place) in Ponds.Places.Index())
            Put($"ice {i}", Blank.Part("ice-to-skate-on", width: 124, height: 124), place);
        Nodes(Ponds, 100, Blank.Part("open-ice", width: 110, height: 110));
        foreach (var (name, mark) in new[] { ("small skater", 'S'), ("tall skater", 'T') })
        {
            Put($"lantern of the {name}", Blank.Part("lantern", width: 60, height: 60), Ponds.PlaceOf(char.ToLowerInvariant(mark)));
            var skater = Put(name, Blank.Part(name.Replace(' ', '-'), width: 90, height: 110), Ponds.PlaceOf(mark), takesHits: true).Object.Add<Walker>();
            (skater.Home, skater.Answer) = (Ponds.Find(mark), Ponds.Find(char.ToLowerInvariant(mark)));
        }
    }

    private static WayMap ToAllSides(WayMap map)
    {
        map.Ways.Clear();
        map.Ways.AddRange(
            from one in Enumerable.Range(0, map.Places.Count)
            from other in Enumerable.Range(0, map.Places.Count)
            where one != other && SKPoint.Distance(map.Places[one], map.Places[other]) < 1.5f * Cell
            select (one, other));
        return map;
    }
}
