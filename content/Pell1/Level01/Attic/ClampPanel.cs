using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void RustyClamp()
    {
        var clamp = Container(7, Clamp, ClampPanel.Ground);
        var oil = StepsIn(6, clamp).Drop(OilCan, ClampPanel.Stuck).Says("Pell_L1_Inter_6").Sounds(HouseSounds.WaterDrop);
        var rod = Empties(Clamp, clamp.Collectable(SteelRod, ClampPanel.Rod).Hidden());
        var stuck = clamp.Part(ClampPanel.Stuck);
        oil.Plays(1, clip => clip.Vanish(stuck, 0.4f).Appear(rod, 0.4f).At(0.5f, Sound(HouseSounds.GearTurns).Play));
    }
}

/// <summary>The clamp without the rod that turns its screw.</summary>
internal sealed class ClampPanel : ItemPanel
{
    private const float Foot = 770, Scale = 3.1f;

    /// <summary>The hole in the foot of the screw.</summary>
    private static readonly SKPoint Eye = new(660 - 38 * Scale, Foot - 18 * Scale);

    private static readonly ClampPanel View = new();
    public static Painting Ground { get; } = View.Background("clamp-panel");
    /// <summary>The rod, rusted solid.</summary>
    public static Painting Stuck { get; } = View.Part("clamp-panel-stuck");
    /// <summary>The rod, free.</summary>
    public static Painting Rod { get; } = View.Part("clamp-panel-rod");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Tools.Clamp(Material.Iron.Lit(0.26f), hasRod: false), 660, Foot, 216 * Scale, Footing.Lying);
        });
        s.Apart("clamp-panel-stuck", p =>
        {
            p.Put(Items.SteelRod with { Tint = new(206, 132, 96) }, Eye.X, Eye.Y + 26, 52, Footing.Hanging);
            using var rust = Paths.Circle(Eye.X, Eye.Y, 40);
            p.SoftFill(rust, new SKColor(126, 62, 34).Fade(0.7f), 12);
        });
        s.Apart("clamp-panel-rod", p => p.Put(Items.SteelRod with { Turn = -7 }, Eye.X + 110, Eye.Y + 26, 52, Footing.Hanging));
    }
}
