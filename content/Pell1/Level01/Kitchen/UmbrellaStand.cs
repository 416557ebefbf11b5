using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtUmbrellaStand()
    {
        var stand = ZoomShot(0, kitchen.ByMoon.Area("umbrella stand", 250, 640, 110, 260), UmbrellaStand.Ground);
        stand.Opened.Calls(script.BG1MaskhasOpend);
        stand.Area("umbrellas", 280, 0, 780, 420).Says("Pell_L1_Umbrellas");
        stand.Collectable(Mask, UmbrellaStand.Mask);
        stand.Trigger.SaysAfterwards("Pell_L1_Umbrellas");
        script.ShowGlowIndication.Add(Sparkle(kitchen.ByMoon, 305, 730));
    }
}

/// <summary>The brass stand by the front door from above: two umbrellas, and a mask between them.</summary>
internal sealed class UmbrellaStand() : OnTheFloor(HouseLight.Moonlight, centimetre: 13.5f, above: 30, far: 150, floor: 38, wall: 46)
{
    private static readonly Material Metal = Material.Brass.Lit(-0.05f);

    private static readonly UmbrellaStand View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    /// <summary>The mask that was stuck between the umbrellas.</summary>
    public static Painting Mask { get; } = View.Part("umbrella-stand-mask");

    protected override Material Stone => HouseMaterials.KitchenFloor with { Strength = 0.35f, IsMatt = true };

    /// <summary>Blue tiles, as beside the front door.</summary>
    protected override void Wall(Clay c, float wide, float foot, float z)
    {
        c.Tiled(z, 20, foot - 70);
        c.Block(HouseMaterials.KitchenWood, new(0, foot - 4, z + 1), new(wide, 9, 5), 1.8f);
    }

    protected override void Fill(Set set)
    {
        set.Shape(Stand);
        set.Put(HouseFinds.ShutUmbrella(new(66, 96, 140)), -8, 34, -3, turn: 30, roll: -14);
        set.Put(HouseFinds.ShutUmbrella(new(150, 54, 60)), 9, 34, -6, turn: -40, roll: 15);
        set.Apart("umbrella-stand-mask", HouseFinds.Mask, 0, 13, 8, turn: -6, nod: -18, roll: -8, scale: 0.85f);
    }

    /// <summary>As it stands beside the front door, with its umbrellas.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        var bright = new Material(new(222, 158, 66), Grain.None, 1, 0, 0.5f);
        c.Turned(bright, "M0 0L17 0C18 -12 20 -36 21 -46L0 -46Z", 1);
        c.Turned(Metal.Lit(-0.7f), "M0 -46L18.6 -46L18.6 -46.6L0 -46.6Z", 0.2f);
        foreach (var (y, radius) in new[] { (-46f, 20.4f), (-10, 18), (-3, 17.4f) })
            c.Hoop(bright.Lit(0.14f), y, radius, 1.3f);
        foreach (var at in Makings.Circle(14, 20.2f, -38))
            c.Ball(bright.Lit(0.2f), at, 1.3f);
        foreach (var (x, roll, color) in new[] { (-7f, -10f, new SKColor(78, 116, 170)), (8, 12, new(186, 62, 66)) })
            using (c.At(x, -34, 0, x * -4, roll: roll))
                c.Put(HouseFinds.ShutUmbrella(color));
    });

    private static void Stand(Clay c)
    {
        c.Turned(Metal, "M0 38L22 38C24 30 25 12 26 2L0 2Z", 1);
        c.Turned(Metal.Lit(-0.4f), "M0 34L20 34L24 1L0 1Z", 0.4f, cut: true);
        c.Hoop(Metal.Lit(0.1f), 2, 25.4f, 1.5f);
        c.Hoop(Metal.Lit(0.06f), 30, 24.2f, 0.9f);
        for (var i = 0; i < 14; i++)
            using (c.At(0, 0, 0, i * 360f / 14))
                c.Ball(Metal.Lit(0.12f), new(0, 9, 25.4f), new Vector3(1.5f, 1.5f, 0.8f));
    }
}
