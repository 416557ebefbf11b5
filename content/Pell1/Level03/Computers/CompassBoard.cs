using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Five compasses in a steel door. Brass rods show which one takes another along.</summary>
public sealed class CompassBoard : PuzzleDesign
{
    private const int Size = 200;

    internal WinCheck Board { get; private set; } = null!;

    /// <summary>Eighths of a turn clockwise from upright.</summary>
    internal static readonly int[] Starts = [2, -2, -1, 4, -2];

    private static readonly Painting Plate = BoardPlate.Of("compass-board-plate", QuayLight.Computers, p =>
    {
        p.Plate(Paths.Rect(40, 130, 1180, 620), Material.Steel.Of(new(108, 122, 142)), 40, 10);
        p.Rivets(Paths.Rect(40, 130, 1180, 620), 42, 14, Material.Brass);
        foreach (var from in new[] { 0, 2 })
        {
            var rod = new SKRect(Place(from).X, Place(from).Y + 132, Place(from + 1).X, Place(from + 1).Y + 152);
            p.Form(rod, Material.Brass, 9);
            foreach (var x in new[] { rod.Left, rod.Right })
                p.Form(Paths.Rect(x - 9, rod.Top - 60, 18, 78), Material.Brass, 8, upright: true);
            using var head = Paths.Parse("M-16 -14L16 0L-16 14Z", rod.MidX, rod.MidY);
            p.Form(head, Material.Brass.Lit(0.2f), 2, 4);
        }
        for (var i = 0; i < Starts.Length; i++)
        {
            p.Ball(Place(i).X, Place(i).Y, 104, Material.Brass.Lit(-0.1f));
            SwallowOver(p, Place(i).X, Place(i).Y - 150, 68);
        }
    });

    private static readonly Painting Dial =
        Cutout.Piece("compass-board-dial", Size, Size, p => Compass(p, 100, 100), brightness: 0.95f);

    /// <param name="eighths">Of a turn clockwise from upright.</param>
    internal static void Compass(Painter p, float x, float y, int eighths = 0, float scale = 1)
    {
        using var place = p.At(x, y, eighths * 45, scale);
        using var face = Paths.Circle(0, 0, 86);
        p.Shape(face, Material.Parchment.Of(new(238, 232, 214)));
        p.Sink(face, 4);
        for (var i = 0; i < 8; i++)
            using (p.At(0, 0, i * 45))
                p.Line(0, -78, 0, i % 2 == 0 ? -60 : -68, new(60, 66, 92), i % 2 == 0 ? 6 : 4);
        p.Form("M0 -72L16 0L0 8L-16 0Z", new(new(186, 54, 48), Grain.None, Gloss: 0.4f), 2, 5);
        p.Form("M0 72L16 0L0 -8L-16 0Z", new(new(74, 84, 110), Grain.None, Gloss: 0.4f), 2, 5);
        p.Ball(0, 0, 12, Material.Brass);
    }

    /// <summary>It flies where the needle below it has to point.</summary>
    internal static void SwallowOver(Painter p, float x, float y, float size)
    {
        using var bird = Paths.Parse(Engraving.SwallowOutline);
        p.Engrave(bird, x, y, size / 100, Material.Brass.Color.Lit(0.35f), depth: 1.6f);
    }

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<WinCheck>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        var glow = Knobs.Halo("compass-board-glow", 190, new(255, 214, 130));
        var dials = new List<Mainscript>();
        for (var i = 0; i < Starts.Length; i++)
        {
            var light = Unlit($"glow {i}", glow, Place(i));
            var item = Put($"dial {i}", Dial, Place(i), takesHits: true).Object;
            Mainscript dial = i is 0 or 2 ? item.Add<NewMainScript>() : item.Add<Mainscript>();
            (dial.Home, dial.Glow) = (Starts[i], light);
            dials.Add(dial);
        }
        foreach (var i in new[] { 0, 2 })
            ((NewMainScript)dials[i]).objectToScale = dials[i + 1];
    }

    private static SKPoint Place(int dial) => new(630 + (dial - 2) * 222, 420);
}
