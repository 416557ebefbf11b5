using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtDinner(Place way)
    {
        var dinner = ZoomShot(24, way.Area("Director's dinner", 168, 606, 232, 290), DinnerDomes.Ground);
        var lift = StepsIn(23, dinner);
        foreach (var side in DinnerDomes.Others)
            dinner.Area($"dome at {side.Left}", side).Says("Pell_L4_Domes");
        var steak = dinner.Collectable(Steak, DinnerDomes.Steak).Hidden();
        var dome = dinner.Part(DinnerDomes.Dome);
        lift.Click(dome).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(steak).Vanish(dome));
    }
}

/// <summary>Silver domes. The one with the fish on it is for the Director.</summary>
internal sealed class DinnerDomes() : CloseUp(HotelLight.Lounge)
{
    private static readonly DinnerDomes View = new();
    public static Painting Ground { get; } = View.Background("domes");
    public static Painting Steak { get; } = View.Part("domes-steak");
    public static Painting Dome { get; } = View.Part("domes-dome");

    /// <summary>Other people's dinners.</summary>
    public static readonly SKRectI[] Others = [SKRectI.Create(0, 380, 336, 240), SKRectI.Create(944, 370, 316, 250)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, Material.Wallpaper.Of(new(58, 92, 134)), 210);
            p.Form(new SKRect(-20, 560, 1280, 900), Material.Linen.Lit(0.3f), 6);
            for (var i = 0; i < 12; i++)
                p.SoftLine(Paths.Parse($"M{i * 120 - 30} 700C{i * 120} 760 {i * 120 - 20} 820 {i * 120 + 10} 880"),
                    Tone.Shade.Fade(0.25f), 18, 9);
            AquariumLounge.Dome(p, 170, 610, 180, light: -0.4f);
            AquariumLounge.Dome(p, 1110, 610, 190, light: -0.4f);
            using var plate = Paths.Oval(new SKRect(350, 600, 910, 770));
            p.Form(plate, new(new(214, 222, 230), Grain.Metal, 1, 0.2f, 0.7f), 9, 14);
            p.Sink(Paths.Oval(new SKRect(400, 620, 860, 746)), 5);
            p.Put(Finds.Cabbage, 770, 730, 100, Footing.Lying);
        });
        s.Apart("domes-steak", p => p.Put(HotelItems.Steak, 610, 736, 190, Footing.Lying));
        s.Apart("domes-dome", p =>
        {
            AquariumLounge.Dome(p, 630, 730, 290, light: -0.2f);
            p.Engrave("game-icons:salmon", 630, 550, 180, new(104, 120, 138), 0, 3);
        });
    }
}
