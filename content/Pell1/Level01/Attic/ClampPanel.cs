/*
 * Runs the close look at the clamp, where dropping oil on a rusted steel rod frees it to be
 * collected. The scene method adds the pictures and the one step, and ClampPanel paints each under
 * the name its property asks for. The stuck and the free rod are two poses of one sculpture, and
 * the step swaps them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void RustyClamp()
    {
        var clamp = Container(7, Clamp, ClampPanel.Ground);
        clamp.Part(ClampPanel.Bare).Says("Pell_L1_Inter_6");
        var oil = StepsIn(6, clamp).Drop(OilCan, ClampPanel.Stuck).Says("Pell_L1_Inter_6").Sounds(HouseSounds.WaterDrop);
        // Starts hidden; the clip below brings it in at the moment the stuck rod goes.
        var rod = Empties(Clamp, clamp.Collectable(SteelRod, ClampPanel.Rod).Hidden());
        var stuck = clamp.Part(ClampPanel.Stuck);
        oil.Plays(1, clip => clip.Vanish(stuck, 0.4f).Appear(rod, 0.4f).At(0.5f, Sound(HouseSounds.GearTurns).Play));
    }
}

/// <summary>The clamp of the workbench. A steel rod is stuck between its jaws.</summary>
internal sealed class ClampPanel : OnTheBench
{
    private const float Centimetre = 25;

    private static readonly SKPoint Place = new(430, 610);
    private static readonly Sculpture Held = WithRod(9.6f, -11.6f, 0.5f, 0), Free = WithRod(12, -3, 10, -7);

    /// <summary>
    /// Stays above the paintings: static initialisers run from top to bottom, and each painting
    /// calls View.
    /// </summary>
    private static readonly ClampPanel View = new();
    public static Painting Ground { get; } = View.Background("clamp-panel");
    /// <summary>The clamp without the rod.</summary>
    public static Painting Bare { get; } = View.Part("clamp-panel-bare");
    /// <summary>The rod, rusted solid.</summary>
    public static Painting Stuck { get; } = View.Part("clamp-panel-stuck");
    /// <summary>The rod, free.</summary>
    public static Painting Rod { get; } = View.Part("clamp-panel-rod");

    protected override void Arrange(Scenery s)
    {
        s.Apart("clamp-panel-bare", p => Put(p, Held.Without(1)));
        s.Apart("clamp-panel-stuck", p =>
        {
            Put(p, Held.Only(1));
            // Spans 450 to 580 across and 260 to 320 down. Painted after the rod, the rust lies
            // over it, and as part of the same picture it vanishes with it.
            using var rust = Paths.Oval(SKRect.Create(Place.X + 20, Place.Y - 350, 130, 60));
            p.SoftFill(rust, new SKColor(140, 66, 32).Fade(0.75f), 10);
        });
        s.Apart("clamp-panel-rod", p => Put(p, Free.Only(1)));
    }

    private static void Put(Painter p, Sculpture seen) => p.PutAt(seen, Place.X, Place.Y, Centimetre, Footing.Lying);

    private static Sculpture WithRod(float x, float y, float z, float roll) => new(c =>
    {
        // The clamp goes in first and the rod second, which makes the rod part 1 for Without and
        // Only.
        c.Put(Finds.Clamp);
        using (c.At(x, y, z, 0, 0, roll, 0.8f))
            c.Put(HouseFinds.SteelRod);
    });
}
