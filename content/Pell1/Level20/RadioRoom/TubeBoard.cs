/*
 * Builds the sliding board on a grid of four columns and three rows, and leaves the play to the
 * SlidingTubes component. Pieces, first places and answers all come from TubeClay, so the layout
 * is changed there and the board follows. Centimetres become pixels by Size / TubeClay.Size, the
 * same scale as the ground in TubeCase; if the two differ, the tubes no longer sit on their cells.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_20;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>A letter waits at the left, a basket at the right. Two pieces of tube are screwed down, six slide.</summary>
public sealed class TubeBoard : PuzzleDesign
{
    /// <summary>Of one place, in the picture of <see cref="TubeCase"/>.</summary>
    private const int Size = 190;

    private static readonly WayMap Grid = WayMap.Cells(Place(0), Size, "oooo", "oooo", "oooo");

    /// <summary>The touched tube can come here.</summary>
    private static readonly Painting Open = Frame("tube-can-come", 22, new(255, 222, 140, 190));

    private static readonly Painting Picked = Frame("tube-picked", 2, new(255, 214, 110));

    /// <summary>Two collars that have found each other.</summary>
    private static readonly Painting Joint = Cutout.Piece("tubes-joined", 110, 110, p => p.Later(q => q.Glow(55, 55, 54, new(255, 206, 96), 0.75f)), brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<SlidingTubes>();
        (board.Marker, board.Delay, board.MoveSeconds) = (LevelManager_20.TubeBoardSolved, 1, 0.25f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(InterfaceSounds.Hint));
        Nodes(Grid, Size, Open);
        for (var i = 0; i < TubeClay.Pieces.Length; i++)
        {
            // Only the first six pieces have an entry in Start and can slide. Piece 0 begins at
            // place 4 and belongs at 0. Pieces 6 and 7 have no entry, so their home is their
            // answer, places 2 and 10.
            var (_, _, from, to) = TubeClay.Pieces[i];
            var isLoose = i < TubeClay.Start.Length;
            var home = isLoose ? TubeClay.Start[i] : TubeClay.Answer(i);
            var tube = Put($"tube {i}", TubeOf(i), Place(home), takesHits: true).Object.Add<TubePiece>();
            (tube.Ends, tube.Home, tube.Answer, tube.IsFixed) = ([Towards(from), Towards(to)], home, TubeClay.Answer(i), !isLoose);
            // A joint lies in the middle of the side its end opens to: Left gives x 95 - 95 = 0
            // and y 95. Two tubes that meet have their joints at the same point.
            tube.Joints = [.. new[] { from, to }.Select((end, number) => Unlit($"joint {number}", Joint, new(Size / 2f + end.X * Size / 2f, Size / 2f + end.Y * Size / 2f), tube.Object))];
            if (isLoose)
                Glows(tube, Picked);
        }
        var letter = Put("letter", Letter, new(100, 240)).Object.Add<Traveller>();
        (letter.Last, letter.Start, letter.Goal, letter.Turns) = (Grid.Places.Count - 1, Local(new(100, 240)), Local(new(1150, 716)), true);
        letter.Sounds = Audio(letter.Object, TubePost.Puff, HouseSounds.Cloth);
    }

    /// <summary>
    /// Y grows downwards, so a positive Y is South.
    /// </summary>
    private static Compass Towards(Vector3 way) => way.X > 0 ? Compass.East : way.X < 0 ? Compass.West : way.Y > 0 ? Compass.South : Compass.North;

    /// <summary>
    /// Place 0 lies 18 cm left of the middle and 12 above it, which at 190 / 12 pixels each makes
    /// 285 and 190.
    /// </summary>
    private static SKPoint Place(int place) => new(CloseUp.Width / 2f + TubeClay.Place(place).X * Size / TubeClay.Size, CloseUp.Height / 2f + TubeClay.Place(place).Y * Size / TubeClay.Size);

    /// <summary>
    /// At 0.64 the felt caps shrink from a radius of 2.3 to about 1.5, narrower than the tubes with
    /// their 2.
    /// </summary>
    private static readonly Painting Letter = Cutout.Piece("letter-in-a-hurry", 150, 70, p => p.PutAt(TubeClay.Capsule.Seen(0, 0), 75, 35, 0.64f * Size / TubeClay.Size, Footing.Free), brightness: 1);

    private static Painting TubeOf(int piece) => Cutout.Piece($"tube-{piece}", Size, Size, p => p.PutAt(TubeClay.Piece(piece).Seen(0, 0), Size / 2f, Size / 2f, Size / TubeClay.Size, Footing.Free), brightness: 1);

    private static Painting Frame(string name, float margin, SKColor light) => Cutout.Piece(name, Size, Size, p =>
    {
        p.Line(Paths.Box(new SKRect(margin + 5, margin + 5, Size - margin - 5, Size - margin - 5), 14), light, 7);
        p.Shining(Paths.Box(new SKRect(0, 0, Size, Size)));
    }, brightness: 1);
}
