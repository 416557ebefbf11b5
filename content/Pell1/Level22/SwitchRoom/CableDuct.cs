using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Something lies there, coiled.</summary>
    private void AtCableDuct()
    {
        var duct = ZoomShot(24, switches.Area("cable duct", SwitchVault.DuctAt), CableDuct.Ground);
        var light = StepsIn(22, duct).Drop(Torch, new SKRectI(190, 200, 1070, 690)).Says(Line(16)).Sounds(HouseSounds.LampOn);
        var lead = duct.Collectable(JumpLead, CableDuct.Lead).AlsoTouchedAt(CableDuct.Lead.Area).Hidden();
        var dark = duct.Part(CableDuct.Darkness);
        switches.FromAfar(SKRectI.Create(607, 848, 341, 52), dark);
        light.Plays(1, clip => clip.Show(lead).Vanish(dark, 0.1f, 0.9f));
    }
}

/// <summary>Below the floor the cables sleep. One of them looks back.</summary>
internal sealed class CableDuct() : SwitchView(780, 830, centimetre: 13, above: 66, far: 170)
{
    private const float Bottom = 22;

    private static readonly CableDuct View = new();
    public static Painting Ground { get; } = View.Background("cable-duct-near");
    public static Painting Lead { get; } = View.Part("jump-lead");

    public static Painting Darkness { get; } = Cutout.Of("dark-duct", CloseUp.Width, CloseUp.Height, p =>
    {
        using var hole = Paths.Box(new SKRect(178, 176, 1082, 700), 18);
        p.SoftFill(hole, new SKColor(8, 18, 22).Fade(0.94f), 12);
        foreach (var (x, y) in new[] { (556f, 462f), (794, 534) })           // what little light there is finds two clamps
            p.Later(q => q.Glow(x, y, 24, new(255, 226, 160), 0.7f));
    }, brightness: 1);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Material flag = new(new(128, 142, 140), Grain.Stone, 1, 0.6f) { IsMatt = true }, wall = new(new(84, 100, 100), Grain.Stone, 1, 0.6f);
            foreach (var side in AnimalParts.Sides)
            {
                for (var i = 0; i < 4; i++)
                    c.Block(flag.Lit(i % 2 * 0.04f), new(side * 52, 4, i * 27 - 40), new(32, 8, 26.4f), 1);
                for (var i = 0; i < 3; i++)
                    c.Block(flag.Lit(i % 2 * 0.05f - 0.02f), new(i * 25 - 25, 4, side * 33 + 1), new(24.4f, 8, 24), 1);
                c.Block(wall, new(side * 38, 14, 1), new(4, 20, 46), 1);
                c.Block(wall.Lit(-0.1f), new(0, 14, side * 23 + 1), new(76, 20, 4), 1);
                c.Block(Steel, new(side * 36, 0, 1), new(2.4f, 2.4f, 44), 0.6f);
                c.Block(Steel, new(0, 0, side * 21 + 1), new(74, 2.4f, 2.4f), 0.6f);
            }
            c.Block(wall.Lit(-0.2f), new(0, Bottom + 2, 1), new(76, 4, 46), 1);
            foreach (var (i, colour) in new[] { new SKColor(206, 72, 62), new(84, 146, 212), new(236, 190, 76), new(106, 176, 92) }.Index())
                c.Bend(Glaze(colour), 1.7f, 1.7f, 0, new(-36, Bottom - 2, i * 4.4f - 16), new(-14, Bottom - 2, i * 4.6f - 19), new(10, Bottom - 2, i * 4.2f - 15), new(36, Bottom - 2, i * 4.4f - 18));
        });
        set.Put(Finds.Sock, -26, Bottom, 13, 60, scale: 0.8f);
        set.Put(Finds.Spoon, 28, Bottom, 14, 40, -70, scale: 0.9f);
        set.Put(Finds.Toadstool, 32, Bottom, 0, scale: 0.5f);
        set.Apart("jump-lead", Set.Lying(SwitchFinds.JumpLead, 8), 1, Bottom, 4, scale: 1.25f);
    }
}
