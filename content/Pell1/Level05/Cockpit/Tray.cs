using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtTray()
    {
        var tray = ZoomShot(25, cockpit.Area("tray", 1180, 676, 130, 84), Tray.Ground);
        tray.Collectable(HoneySlide, Tray.Slide);
        tray.Collectable(Eyepiece, Tray.Eyepiece);
    }
}

/// <summary>A clean napkin, an eyepiece, and a golden drop between two glasses.</summary>
internal sealed class Tray() : SmallSet(ShipLight.Cockpit, centimetre: 21, above: 54, far: 95)
{
    private static readonly Tray View = new();
    public static Painting Ground { get; } = View.Background("tray");
    public static Painting Slide { get; } = View.Part("tray-slide");
    public static Painting Eyepiece { get; } = View.Part("tray-eyepiece");

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak, 0, 7, 0, 90, 70, 2, 5);
        set.Box(Material.Steel.Lit(0.1f), 0, 5, 1, 46, 29, 4.4f, 1.2f);
        set.Shape(c =>
        {
            c.Block(Makings.Cloth(new(58, 96, 146)), new(0, 4.6f, 1), new(45, 1, 28), 0.3f);
            foreach (var (i, (x, turn, wide, deep)) in new[] { (-4f, -4f, 32f, 22f), (-4.6f, 2, 30, 20), (-3.6f, 5, 28, 18) }.Index())     // a napkin, folded twice
                using (c.At(x, 3.6f - i * 1.1f, 1, turn))
                {
                    c.Block(Makings.Cloth(new(176, 176, 174)), default, new(wide, 1, deep), 0.5f);
                    foreach (var side in new[] { -1, 1 })
                        c.Block(Makings.Cloth(new(176, 66, 64)), new(side * (wide / 2 - 2.4f), -0.1f, 0), new(0.9f, 1, deep), 0.3f);
                }
        });
        set.Shape(c =>            // tweezers
        {
            foreach (var side in new[] { -1, 1 })
                c.Bend(Material.Steel, 0.5f, 0.24f, 0, new(20, 1, -10), new(20 + side * 1.4f, 0.4f, -3),
                    new(20 + side * 0.4f, 0.6f, 7));
        });
        set.Put(Finds.Glove, -27, 7, 12, turn: 40, nod: -70, scale: 0.7f);
        set.Apart("tray-slide", ShipThings.HoneySlide.Sculpture!, -9, 0.6f, 2, nod: -86, roll: -14, scale: 0.86f);
        set.Apart("tray-eyepiece", ShipThings.Eyepiece.Sculpture!, 9.6f, -1.4f, 1, nod: -80, roll: 52, scale: 0.92f);
    }
}
