using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_17;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Twelve feathers, and no two that touch have the same colour. Five have kept theirs, and only one way fits.</summary>
public sealed class MuralBoard : PuzzleDesign
{
    private const int Width = 162, Height = 266;

    private static readonly (string Name, SKColor Colour)[] Looks =
        [("bleached", PaintedBird.Bleached), ("blue", PaintedBird.Blue), ("pink", PaintedBird.Pink), ("yellow", PaintedBird.Yellow)];

    protected override void Arrange()
    {
        Put(WallPainting.Ground);
        Put(WallPainting.Empty);
        var board = Field.Add<CycleCells>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_17.MuralBoardSolved, Audio(HouseSounds.Cloth, HouseSounds.Cloth), Use(HouseSounds.LockOpens));
        foreach (var (i, letter) in PaintedBird.Feathers.Index().Reverse())       // each row lies over the one below it
        {
            var isOld = char.IsUpper(letter);
            var feather = Touchable($"feather {i}", WallPainting.PlaceOf(i), 132, 160).Add<CycleCell>();
            feather.Looks = [.. Looks.Select(look => Put(look.Name, Feather(look.Name, look.Colour, isOld), new(66, 80), on: feather.Object))];
            feather.Answer = Array.FindIndex(Looks, look => look.Colour == PaintedBird.ColourOf(letter));
            if (isOld)
                feather.Home = feather.Answer;
            else
                feather.Object.Add<CellSwitch>().Cells = [feather];
        }
    }

    /// <summary>As warm as the wall around it.</summary>
    private static SKColor InTheSun(SKColor colour) => new((byte)Math.Min(255, colour.Red * 1.2f), (byte)Math.Min(255, colour.Green * 1.18f), (byte)Math.Min(255, colour.Blue * 1.06f));

    private static Painting Feather(string name, SKColor colour, bool isOld) => Cutout.Of($"feather-{name}{(isOld ? "-old" : "")}", Width, Height,
        p => p.PutAt(new Sculpture(c => PaintedBird.Feather(c, InTheSun(colour), isOld)).Seen(0, 0), Width / 2f, Height / 2f, WallPainting.Centimetre, Footing.Free), brightness: 1);
}
