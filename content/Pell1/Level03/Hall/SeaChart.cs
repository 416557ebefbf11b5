/*
 * Draws the harbour chart as a close-up and sets up the puzzle in which a steamer is moved over
 * it. SeaChart sculpts the framed picture with its glowing 9, while HarbourBoard lays out the
 * nodes and places the steamer on the first. Both take their positions from HarbourChart.Ways, so
 * a place moved there moves in picture and puzzle alike.
 */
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
            // The sign, the 9 and the glow are all measured from this place. The sign spans 30 to
            // 136 to the right of it, so its middle is at 83, close to the 9 at 82 and the glow at
            // 80.
            var quay = HarbourChart.Ways.PlaceOf(HarbourChart.Quay);
            p.Sculpt((c, plan) =>
            {
                HarbourChart.Model(c, plan, Whole.Shrink(20));
                plan.Slab(c, Material.Oak.Lit(0.06f), Whole.Shrink(-14), -1, 6, 1.2f);
                // Cuts the opening out of the slab before, which leaves a frame 48 wide, from 14
                // outside to 34 inside. The model reaches to 20, so its edge is hidden under the
                // wood.
                plan.Slab(c, Material.Oak, Whole.Shrink(34), -9, 20, 0.8f, cut: true);
                plan.Slab(c, Makings.Glaze(new(190, 84, 66)), new SKRect(quay.X + 30, quay.Y - 66, quay.X + 136, quay.Y + 66), 2, 5, 0.8f);
                c.Raise(new(QuayMaterials.Neon, Grain.None) { Glow = 0.9f }, "9", plan.At(quay.X + 82, quay.Y + 38, 5.4f), 11, 1.2f);
            });
            p.Later(q => q.Glow(quay.X + 80, quay.Y, 110, QuayMaterials.Neon, 0.4f));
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
        // Outline for the shadow only, in pixels of the 96 square. The sculpted hull below repeats
        // it around the centre at about a tenth of the scale: 44 pixels from middle to bow are 4.3
        // there. Change both together.
        using var hull = Paths.Parse("M48 4C64 20 70 40 68 66C66 80 58 88 48 92C38 88 30 80 28 66C26 40 32 20 48 4Z");
        p.Shadow(hull, 4, 0.6f);
        p.Sculpt(Size / 2f, Size / 2f, (c, _) =>
        {
            c.Cut(Makings.Glaze(new(206, 52, 44)), "M0 -4.3C1.5 -2.8 2.1 -0.8 1.9 1.8C1.7 3.2 1 4 0 4.3C-1 4 -1.7 3.2 -1.9 1.8C-2.1 -0.8 -1.5 -2.8 0 -4.3Z", 2, 0.4f);
            c.Cut(Material.Oak.Lit(0.3f), "M0 -3.4C1 -2.4 1.5 -0.8 1.3 1.8C1.1 2.8 0.7 3.4 0 3.6C-0.7 3.4 -1.1 2.8 -1.3 1.8C-1.5 -0.8 -1 -2.4 0 -3.4Z", 2.4f, 0.2f);
            c.Block(Makings.White.Lit(0.1f), new(0, 0.9f, 1.8f), new(1.9f, 3.2f, 1.2f), 0.3f);
            // Two funnels seen from above: the nod of 90 turns their upright axis towards the
            // viewer. The dark cut goes on to -2, past the rim at -1, so that the hole is open at
            // the top.
            foreach (var y in new[] { 0.3f, 1.6f })
                using (c.At(0, y, 2.2f, nod: 90))
                {
                    c.Turned(Material.Brass, "M0 0L0.62 0L0.62 -1L0 -1Z", 0.15f);
                    c.Turned(Makings.Dark, "M0 -0.6L0.3 -0.6L0.3 -2L0 -2Z", 0.05f, cut: true);
                }
            c.Ball(Material.Brass, new(0, -2.2f, 1.4f), 0.4f);
        });
    }, brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<Level3Solving1_SavedPoints>();
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.WaterDrop), Use(HouseSounds.ShipBell));
        Nodes(HarbourChart.Ways);
        // Find gives the index of a node, which serves both to look up the starting position and
        // to tell the steamer its home and its answer.
        var (start, goal) = (HarbourChart.Ways.Find(HarbourChart.OpenSea), HarbourChart.Ways.Find(HarbourChart.Quay));
        var grip = Touchable("steamer", HarbourChart.Ways.Places[start], Size, Size);
        var steamer = grip.Add<Level3Solving1_Movable>();
        (steamer.Home, steamer.Answer) = (start, goal);
        // The picture hangs on the grip at its centre, 48 by 48, so it goes along when the grip is
        // moved.
        steamer.Hull = Put("hull", Steamer, new(Size / 2f, Size / 2f), on: grip).Object;
    }
}
