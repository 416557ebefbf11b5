using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving song = null!;
    private Puzzle tinShip = null!;

    /// <summary>Its front wants a song, and folds down to a sea chart.</summary>
    private void AtCabinet()
    {
        var cabinet = ZoomShot(14, library.Area("cabinet", 800, 380, 250, 380), Blank.View("cabinet-view"));
        var front = StepsIn(10, cabinet);
        var key = cabinet.Collectable(SquareKey, Blank.Part("square-key")).Hidden();
        var chart = cabinet.Part(Blank.Part("sea-chart", 300, 100, 660, 500)).Hidden();
        front.Automatic().Shows(chart);
        front.Automatic().Hides(chart).Shows(key);
        song = Lock(4, cabinet, new SongBoard(), script.Solving_SG_14_solving_Completed, tips: 6);
        cabinet.Greets(Line(17), of: song);
        script.songLock = song;

        tinShip = Puzzle(1, chart, Blank.View("ship-puzzle"), new ShipBoard()).Tips("Pell_L15_Hint_Ship", "Pell_L15_Hint_Ship_2").AgainstTheClock(150, script.OnPuzzle1ChallengeShown);
        tinShip.Says(tinShip.Manager.OnPuzzleOpened, Line(18));
        tinShip.Solved.Calls(script.OnPuzzle1BG2Completed);
        script.Puzzle1ChallengeScript = tinShip.Limits;
    }
}

/// <summary>Six felt keys, each with a note on its lines. They want the song.</summary>
public sealed class SongBoard : SolvingDesign
{
    private static readonly string[] Notes = ["g", "a", "b", "d", "e", "f"], Song = ["a", "d", "e", "f", "e"];

    protected override void Arrange()
    {
        Put(Blank.View("felt-keys"));
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order, board.TellsLate) = ("Solving_SG_14_solving_Completed", [.. Song.Select(note => Array.IndexOf(Notes, note))], true);
        board.AudioManager = Audio([.. Chimes.Notes.Take(Notes.Length), InterfaceSounds.Refused]);
        foreach (var (i, note) in Notes.Index())
        {
            var place = new SKPoint(180 + i * 180, 430);
            Put($"key {note}", Blank.Part($"note-{note}", width: 160, height: 360), place, takesHits: true).Object.Add<OrderKey>().Right = Unlit($"pressed {note}", Blank.Part($"sounds-{note}", width: 160, height: 60), place);
        }
    }
}
