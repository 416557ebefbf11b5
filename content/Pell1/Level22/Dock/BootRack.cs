using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtBootRack(Place rack) => ZoomShot(35, rack.Area("boots", YardRoom.Boots), BootRackView.Ground).Collectable(GrateHook, BootRackView.Hook);
}

/// <summary>Nine boots, upside down on their hooks, and one hook too many. It has two prongs.</summary>
internal sealed class BootRackView() : SmallSet(DockView.Light, centimetre: 7.6f, above: 4, far: 300)
{
    private static readonly SKColor[] Rubber = [new(222, 176, 62), new(92, 146, 110), new(196, 78, 62), new(86, 122, 176)];

    private static readonly BootRackView View = new();
    public static Painting Ground { get; } = View.Background("boot-rack-near");
    public static Painting Hook { get; } = View.Part("hook-among-the-boots");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 5; i++)
                    c.Block(DockClay.Stone.Lit((row * 3 + i * 5) % 7 * 0.03f - 0.1f), new(-110 + i * 54 + row % 2 * 26, -56 + row * 24, -22), new(52.6f, 22.8f, 16), 2);
            foreach (var y in new[] { -40f, 12 })
            {
                c.Block(Material.Oak, new(0, y, -10), new(160, 9, 6), 1.4f);
                for (var i = 0; i < 5; i++)
                    c.Bend(Steel, 1.2f, 1, 0, new(i * 31 - 62, y, -7), new(i * 31 - 62, y + 4, 3), new(i * 31 - 62, y - 3, 7));
            }
        });
        for (var i = 0; i < 9; i++)
            set.Put(Boot(i), i % 5 * 31 - 62, (i < 5 ? -40 : 12) + 4, 0, i % 2 * 24 - 12, 0, i * 7 % 5 * 2 - 4);
        set.Apart("hook-among-the-boots", DockFinds.GrateHook, 62, 44, 2, 0, 0, 4, 1.05f);
    }

    private static Sculpture Boot(int number) => new(c =>
    {
        var rubber = Glaze(Rubber[number * 3 % 4]);
        c.Rod(rubber, 6, 6.6f, 0, new(0, 2, 0), new(0, 27, 0));
        c.Ball(rubber, new(6, 30, 0), new Vector3(12, 6, 6), join: 4);
        c.Hoop(rubber.Lit(0.2f), 1, 6.4f, 1.3f);
        c.Ball(Makings.Dark, new(0, -1, 0), new Vector3(5.6f, 3.4f, 5.6f));
        c.Block(Makings.Dark, new(4, 34.4f, 0), new(21, 3.4f, 11), 1.4f);
    });
}
