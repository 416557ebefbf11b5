using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Level_3.Solving_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The harbour itself. In the lower right corner burns the 9.</summary>
internal sealed class SeaChart() : CloseUp(QuayLight.Hall)
{
    private static readonly SeaChart View = new();
    public static Painting Ground { get; } = View.Background("sea-chart");
    public static Painting Pencil { get; } = View.Part("sea-chart-pencil");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var sea = p.Frame(Whole, Material.Brass, 34);
            p.Blend(sea, new(44, 84, 156), new(32, 62, 130), new(24, 46, 106));
            HarbourChart.Lanes(p);
            var quay = HarbourChart.Ways.PlaceOf(HarbourChart.Quay);
            p.Form(new SKRect(quay.X + 32, quay.Y - 60, sea.Right, quay.Y + 66), Material.Brass.Lit(-0.06f), 6);
            p.Text("9", quay.X + 74, quay.Y + 34, 104, QuayMaterials.Neon, by: Writing.Sign);
            p.Later(q => q.Glow(quay.X + 70, quay.Y, 100, QuayMaterials.Neon, 0.5f));
            p.Hollow(sea, 26);
        });
        s.Apart("sea-chart-pencil", HarbourChart.Pencil);
    }
}

/// <summary>The sea chart on the wall: a steamer goes home against the currents.</summary>
public sealed class HarbourBoard : SolvingDesign
{
    private const int Size = 96;

    private static readonly Painting Steamer = Cutout.Piece("harbour-steamer", Size, Size, p =>
    {
        using var hull = Paths.Parse("M48 4C64 20 68 40 66 66C64 80 58 88 48 92C38 88 32 80 30 66C28 40 32 20 48 4Z");
        p.Form(hull, Material.Brass, 4, 5);
        p.Form(Paths.Rect(38, 34, 20, 38), Material.Brass.Lit(0.12f), 5);
        p.Ball(48, 48, 8, new(new(176, 54, 46), Grain.None));
        p.Ball(48, 64, 6, new(new(176, 54, 46), Grain.None));
        p.Line(48, 12, 48, 28, Material.Brass.Color.Lit(-0.4f), 3);
    }, brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<Level3Solving1_SavedPoints>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.WaterDrop), Use(HouseSounds.ShipBell));
        Nodes(HarbourChart.Ways);
        var (start, goal) = (HarbourChart.Ways.Find(HarbourChart.OpenSea), HarbourChart.Ways.Find(HarbourChart.Quay));
        var grip = Touchable("steamer", HarbourChart.Ways.Places[start], Size, Size);
        var steamer = grip.Add<Level3Solving1_Movable>();
        (steamer.Home, steamer.Answer) = (start, goal);
        steamer.Hull = Put("hull", Steamer, new(Size / 2f, Size / 2f), on: grip).Object;
    }
}
