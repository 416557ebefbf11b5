using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private void AtBirdBath()
    {
        var bath = ZoomShot(33, tower.Area("bird bath", TowerRoom.BirdBath), BathView.Ground);
        bath.Area("four birds and a duck", BathView.Guests.Area).Says("Pell_L17_Bathers");
        bath.Collectable(Feather, BathView.Feather).Taken.Says(Line(58));
        LeavesAWord(bath, tower, TowerRoom.BirdBath, "Pell_L17_Bathers");
    }
}

/// <summary>He has just had his bath. The next ones queue.</summary>
internal sealed class BathView() : SmallSet(TowerLight.Garden, centimetre: 9.4f, above: 40, far: 210)
{
    private static readonly BathView View = new();
    public static Painting Ground { get; } = View.Background("bath-view");
    public static Painting Guests { get; } = View.Detail("guests-of-the-bath");
    public static Painting Feather { get; } = View.Part("coral-feather");

    protected override void Behind(Painter p) => p.BlurredAround(TowerRoom.Ground, 690, 800, 2.4f);

    /// <summary>They sit in the bath and on its rim, near and far.</summary>
    public static Sculpture Bathers { get; } = new(c =>
    {
        foreach (var (colour, x, y, z, turn) in new (SKColor, float, float, float, float)[] { (new(110, 176, 208), -18, -74, -14, 40), (new(250, 204, 90), -50, -84, 6, 70), (new(236, 140, 120), -34, -84, -38, 30), (new(150, 190, 110), -12, -84, -51, 10) })
            using (c.At(x, y, z, turn))
                c.Put(TowerThings.SmallBird(colour));
        using (c.At(26, -75, -20, -40, scale: 0.9f))
            c.Put(Finds.RubberDuck);
    });

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(TowerThings.BirdBath, 0, 92, 0);
        set.Named("guests-of-the-bath", Bathers, 0, 92, 0);
        set.Apart("coral-feather", Set.Lying(TowerFinds.Feather, 64), 8, 14, 14, scale: 1.15f);
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(300, 160, 960, 620), 26, new SKColor(236, 255, 220), 1.4f);
}
