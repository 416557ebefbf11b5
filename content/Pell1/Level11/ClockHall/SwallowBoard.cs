using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The swallow on the lens case: four colours fly home as on Father's drawing, and then there is a latch.</summary>
public sealed class SwallowBoard : SolvingDesign
{
    private const float Rim = 276;

    private static readonly SKPoint Middle = new(480, 430);

    private static readonly Painting Plate = BoardPlate.Of("swallow-board-plate", MuseumLight.Hall, p =>
    {
        p.Plate(new SKRect(50, 40, 1210, 820), Material.Brass.Lit(-0.1f), 50, 12);
        p.Ball(Middle.X, Middle.Y, 356, Material.Brass);
        using (var field = Paths.Circle(Middle.X, Middle.Y, 206))
        {
            p.Shape(field, Material.Steel.Of(new(76, 90, 146)));
            p.Hollow(field, 26);
        }
        p.Plate(new SKRect(880, 90, 1160, 560), Material.Steel.Of(new(76, 90, 146)), 26, 8);
    });

    private static readonly Painting Notch = Cutout.Piece("swallow-board-notch", 120, 120, p =>
    {
        p.Ball(60, 60, 50, Material.Brass.Lit(0.1f));
        p.Ball(60, 60, 32, Material.Brass.Lit(-0.5f));
    }, brightness: 0.95f);

    private static readonly Painting Swallow = Cutout.Piece("swallow-board-swallow", 380, 380, p =>
    {
        using (p.At(190, 190, -38))
            p.Swallow(0, 0, 340, Material.Brass.Color.Lit(0.25f), 4);
    }, brightness: 1);

    private static readonly Painting Latch = Cutout.Piece("swallow-board-latch", 290, 170, p =>
    {
        p.Plate(new SKRect(12, 12, 276, 152), Material.Steel, 30, 8);
        p.Form(new SKRect(40, 54, 250, 108), Material.Brass, 24);
        p.Ball(210, 81, 34, Material.Brass.Lit(0.15f));
    }, brightness: 0.95f);

    public BG4MagnetSolving_11 Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<BG4MagnetSolving_11>();
        Board.Flights = [.. ThingPanel.Flights.Select(flight => flight.Eighths)];
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.LockNotch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            Put($"notch {i}", Notch, new(Middle.X + sin * Rim, Middle.Y - cos * Rim), takesHits: true)
                .Object.Add<HelperForMagnetSolving_11>().Eighth = i;
        }
        var picture = Put("swallow", Swallow, Middle, takesHits: true);
        picture.IsRound = true;
        var swallow = picture.Object.Add<BrassSwallow>();
        (swallow.StepDegrees, swallow.Answer) = (45, Board.Flights[^1]);
        for (var i = 0; i < Board.Flights.Count; i++)
        {
            var place = new SKPoint(1020, 156 + i * 112);
            Board.Waiting.Add(Unlit($"waits {i}", Knobs.Halo("swallow-board-waits", 124, new(255, 236, 170)), place));
            Put($"colour {i}", Drop(i, 0.5f), place, takesHits: true).Object.Add<ColourDrop>().Colour = i;
            Board.Home.Add(Unlit($"has flown {i}", Drop(i, 1), place));
        }
        Button(Latch, new(1020, 676)).Clicked.Calls(Board.ClickTheLock);
    }

    /// <summary>The swallow of the drawing, dots and all.</summary>
    private static Painting Drop(int number, float light) =>
        Cutout.Piece($"swallow-board-{number}-{(light < 1 ? "waits" : "home")}", 120, 100, p =>
    {
        using var place = p.At(60, 50);
        p.Ball(0, 0, 46, new(light < 1 ? new(160, 170, 196) : new(255, 246, 214), Grain.None));
        ThingPanel.Dotted(p, number, 82);
    }, brightness: light < 1 ? 0.8f : 1);
}
