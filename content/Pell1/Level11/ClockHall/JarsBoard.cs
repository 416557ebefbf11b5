using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Three jars on three scales, for seven, eight and nine o'clock. Two at a time change places.</summary>
public sealed class JarsBoard : SolvingDesign
{
    private const int Width = 250, Height = 410, Below = 60;

    /// <summary>Where a jar stands.</summary>
    private const float Middle = 498, Foot = Middle + Height / 2f - Below;

    /// <summary>Apricot, plum, raspberry.</summary>
    private static readonly int[] Mixed = [1, 2, 0];

    private static readonly Painting Plate = BoardPlate.Of("jars-board-plate", MuseumLight.Hall, p =>
    {
        p.Shape(new SKRect(0, 0, 1260, 860), Material.Brass);
        using (var window = Paths.Arch(new SKRect(60, 60, 1200, 790), 130))
        {
            p.Fill(window, new(70, 46, 64));
            p.Hollow(window, 80);
        }
        for (var i = 0; i < Mixed.Length; i++)
        {
            p.ClockFace(Place(i).X, 176, 70, 7 + i);
            p.Form(Paths.Rect(Place(i).X - 130, Foot, 260, 30), Material.Steel, 10);
            p.Form(Paths.Rect(Place(i).X - 30, Foot + 26, 60, 784 - Foot), Material.Steel.Lit(-0.2f), 8, upright: true);
        }
    });

    private static readonly Painting Picked = Cutout.Piece("jars-board-picked", Width, Height,
        p => p.Later(q => q.Glow(Width / 2f, Height / 2f, 200, new(150, 255, 150), 0.6f)), brightness: 1);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.PutSeconds, board.Reach) = (LevelManager_11.JarsBoardSolved, 0.5f, 150);
        (board.AudioManager, board.WinSound) =
            (Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.ShipBell));
        for (var i = 0; i < Mixed.Length; i++)
            Node($"scale {i}", Place(i));
        for (var i = 0; i < Mixed.Length; i++)
        {
            var jar = Put($"jar {Mixed[i]}", Jar(Mixed[i]), Place(i), takesHits: true).Object.Add<Card>();
            (jar.Home, jar.Answer) = (i, Mixed[i]);
            Glows(jar, Picked);
        }
    }

    private static Painting Jar(int number) => Cutout.Piece($"jars-board-{number}", Width, Height, p =>
        p.PutAt(MuseumClay.Jam(number), Width / 2f, Height - Below, 21, Footing.Free),
            brightness: 1);

    private static SKPoint Place(int scale) => new(630 + (scale - 1) * 330, Middle);
}
