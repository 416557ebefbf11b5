using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The next guest's luggage stands before the door. All of it goes onto the trolley, the trunk first.</summary>
public sealed class SuitcaseBoard : PuzzleDesign
{
    private const float Scale = 0.92f;

    /// <summary>The door, a bench, the carpet, and the trolley: the goal.</summary>
    private static readonly SKPoint[] Places = [new(180, 716), new(480, 660), new(780, 760), new(1080, 700)];

    private static readonly Painting Ground = BoardPlate.Of("suitcase-board-ground", HotelLight.Lounge, p =>
    {
        p.Papered(new SKRect(0, 0, 1260, 640), Material.Wallpaper.Of(new(64, 100, 142)), 150);
        p.Planks(new SKRect(0, 620, 1260, 860), HotelMaterials.NightWood.Lit(0.1f), 60);
        AquariumLounge.DoorOf48(p, new SKRect(64, 120, 296, 680));
        foreach (var x in new[] { 356f, 586 })
            p.Form(Paths.Rect(x, 676, 20, 90), HotelMaterials.Mahogany, 4, upright: true);
        p.Form(new SKRect(336, 656, 626, 684), HotelMaterials.Plush, 9);
        using (var rug = Paths.Oval(new SKRect(620, 730, 940, 800)))
        {
            p.Shape(rug, new(new(70, 92, 150), Grain.Cloth));
            p.Line(rug, new SKColor(150, 180, 214), 5);
        }
        p.Line(Paths.Parse("M940 700L940 240C940 120 1220 120 1220 240L1220 700"), HotelMaterials.Gold.Color.Lit(-0.4f), 20);
        p.Line(Paths.Parse("M940 700L940 240C940 120 1220 120 1220 240L1220 700"), HotelMaterials.Gold.Color.Lit(0.2f), 10);
        p.Form(new SKRect(916, 698, 1244, 724), HotelMaterials.Plush, 6);
        p.Form(new SKRect(910, 720, 1250, 738), HotelMaterials.Gold, 6);
        foreach (var x in new[] { 950f, 1210 })
            p.Ball(x, 754, 19, new(new(44, 42, 58), Grain.None));
        var foot = Places[3].Y;
        for (var piece = 1; piece <= 5; piece++)       // how it should stand in the end
        {
            var (width, height) = SizeOf(piece);
            using var outline =
                Paths.Box(Paths.Rect(Places[3].X - width / 2f + 5, foot - height + 5, width - 10, height - 10), 10);
            p.Line(outline, new SKColor(226, 236, 246).Fade(0.4f), 3);
            foot -= height - 6;
        }
        p.Later(q => q.Glow(1080, 420, 300, new(255, 206, 130), 0.16f));
    });

    /// <summary>A notice of the hotel: small on large, never the other way round.</summary>
    private static readonly Painting Rule = Cutout.Of("suitcase-board-rule", 400, 190, p =>
    {
        p.Plate(new SKRect(12, 8, 388, 176), HotelMaterials.Gold.Lit(-0.1f), 14, 5);
        p.Form(new SKRect(24, 20, 376, 164), HotelMaterials.Enamel.Lit(0.1f), 8);
        foreach (var (x, isRight) in new[] { (112f, true), (288, false) })
        {
            var (trunk, hat) = isRight ? (146f, 101f) : (105, 146);
            p.Put(Luggage.Piece(1), x, trunk, 50, Footing.Free);
            p.Put(new Prop(Luggage.Piece(5)) { Turn = isRight ? 0 : 8 }, x, hat, 46, Footing.Free);
            p.Line(Paths.Parse(isRight ? "M-16 0L-4 13L18 -14" : "M-14 -14L14 14M14 -14L-14 14", x + 62, 44),
                isRight ? new(64, 150, 80) : new(196, 50, 46), 9);
        }
    }, brightness: 0.9f);

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<LuggageBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG4_PuzzleCompleted",
            Audio(InterfaceSounds.WoodKnock, HouseSounds.Cloth, HouseSounds.LockNotch), Use(HouseSounds.ShipBell));
        board.Rule = Put("rule", Rule, new(620, 230)).Object;
        for (var i = 0; i < Places.Length; i++)
            Spot($"place {i}", Places[i], 10).Add<Slot>();
        for (var i = 0; i < Places.Length; i++)
            Grip(board.Object.Child($"place {i}")!, new SKRectI(-140, -500, 150, 60));
        // The smallest first: whoever asks what stands in a place is told what lies on top.
        var pieces = new[] { 5, 4, 3, 2,
            1 }.Select(number =>
                (Number: number, Object: Put($"piece {number}", Picture(number), Places[0], takesHits: true).Object))
            .ToList();
        foreach (var (number, item) in pieces)
        {
            var piece = item.Add<LuggagePiece>();
            (piece.Number, piece.Height, piece.Home, piece.Answer) =
                (number, Luggage.Piece(number).Bounds.Height * Scale - 6, 0, 3);
            Glows(piece, Glow(number));
        }
    }

    private static (int Width, int Height) SizeOf(int number) =>
        ((int)(Luggage.Piece(number).Bounds.Width * Scale), (int)(Luggage.Piece(number).Bounds.Height * Scale));

    private static Painting Picture(int number) =>
        Cutout.Of($"suitcase-board-{number}", SizeOf(number).Width, SizeOf(number).Height, p =>
    {
        using var place = p.At(0, 0, 0, Scale);
        Luggage.Piece(number).Draw(p);
    }, brightness: 0.95f);

    private static Painting Glow(int number) =>
        Cutout.Of($"suitcase-board-glow-{number}", SizeOf(number).Width, SizeOf(number).Height, p =>
    {
        using var edge = Paths.Box(Paths.Rect(4, 8, SizeOf(number).Width - 8, SizeOf(number).Height - 12), 12);
        p.Line(edge, new(255, 226, 140), 7);
        p.Shining(Paths.Box(new SKRect(0, 0, SizeOf(number).Width, SizeOf(number).Height)));
    }, brightness: 1);
}
