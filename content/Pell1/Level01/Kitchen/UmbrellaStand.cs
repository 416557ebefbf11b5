using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtUmbrellaStand()
    {
        var stand = ZoomShot(0, kitchen.ByMoon.Area("umbrella stand", 250, 640, 110, 260), UmbrellaStand.Ground);
        stand.Opened.Calls(script.BG1MaskhasOpend);
        stand.Collectable(Mask, UmbrellaStand.Mask);
        script.ShowGlowIndication.Add(Sparkle(kitchen.ByMoon, 305, 730));
    }
}

/// <summary>The brass stand by the front door from above: two umbrellas, and a mask between them.</summary>
internal sealed class UmbrellaStand() : CloseUp(HouseLight.Moonlight)
{
    private static readonly UmbrellaStand View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    /// <summary>The mask that was stuck between the umbrellas.</summary>
    public static Painting Mask { get; } = View.Part("umbrella-stand-mask");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Wainscot(new SKRect(-60, -240, 1320, 330), HouseMaterials.KitchenWood, 420);
            p.FloorGround(new SKRect(0, 330, 1260, 860), 900,
                (q, r) => q.Blocks(r, HouseMaterials.KitchenFloor, 300, 300, 8, 0, 0.14f, 8));
            var opening = p.Vessel(new SKRect(230, 510, 1030, 1060), 190, Material.Brass, new SKColor(64, 44, 34), 0.9f, off: 40);
            using (p.InsideVessel(opening))
            {
                Umbrella(p, 530, 620, -25, new SKColor(52, 74, 104));
                Umbrella(p, 742, 620, 27, new SKColor(126, 44, 50));
            }
            Ornament(p);
        });
        s.Apart("umbrella-stand-mask", p => p.Put(Items.Mask with { Turn = -7 }, 636, 590, 240, Footing.Hanging));
    }

    private static void Umbrella(Painter p, float x, float y, float lean, SKColor color)
    {
        using var place = p.At(x, y, lean, 5);
        using (var crook = Paths.Parse("M0 -84L0 -112C0 -128 22 -128 22 -110"))
        {
            p.Line(crook, Material.Oak.Color.Lit(-0.7f), 8);
            p.Line(crook, Material.Oak.Color, 5.6f);
            using (p.At(-1, -1))
                p.Line(crook, Material.Oak.Color.Lit(0.5f).Fade(0.7f), 1.4f);
        }
        p.Form("M-5 -86L5 -86L18 -40L14 20L-14 20L-18 -40Z", new Material(color, Grain.Cloth), 1.4f, 5, upright: true);
        foreach (var (top, foot) in new[] { (-3f, -10f), (-1, -3), (1.5f, 5), (3.5f, 12) })
            using (var fold = Paths.Parse($"M{top} -84C{foot} -50 {foot} -20 {foot} 20"))
                p.SoftLine(fold, Tone.Shade.Fade(0.55f), 2.4f, 0.8f);
        p.Form("M-14 -44L14 -50L15 -44L-14 -38Z", new Material(color.Lit(0.12f), Grain.Cloth), 0.8f, 1);
        p.Form(new SKRect(-6, -90, 6, -84), Material.Brass, 1.4f, upright: true);
    }

    /// <summary>Beaten bands around the brass.</summary>
    private static void Ornament(Painter p)
    {
        for (var i = 0; i < 13; i++)
        {
            var angle = MathF.PI * (i + 0.5f) / 13;
            p.Rivet(630 - MathF.Cos(angle) * 384, 556 + MathF.Sin(angle) * 180, 9, Material.Brass);
        }
        using var swing = Paths.Parse("M238 610C330 860 930 860 1022 610");
        p.Line(swing, Tone.Shade.Fade(0.45f), 7);
        using (p.At(0, 6))
            p.Line(swing, Material.Brass.Color.Lit(0.6f).Fade(0.6f), 3);
    }
}
