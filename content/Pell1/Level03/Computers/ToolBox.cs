/*
 * Opens a close view of a tool box from the computers screen and makes its things respond.
 * AtToolBox lays areas in picture coordinates over the painting, while Build models the same
 * things in the set's own units, so a thing moved in one must be moved in the other. The
 * screwdriver is modelled apart from the ground and can thus be collected.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtToolBox()
    {
        var tools = ZoomShot(13, computers.Area("toolbox", 530, 790, 220, 120), ToolBox.Ground);
        // The apple stands at x -20 in the set. At 14 pixels to the centimetre around a middle of
        // 630 that is 350, the middle of this area.
        tools.Area("apple", 265, 407, 173, 192).Says("Pell_L3_Apple");
        tools.Area("nut and bolt", 856, 503, 146, 173).Says("Pell_L3_Bolt");
        tools.Collectable(Screwdriver, ToolBox.Screwdriver, uses: 2);
    }
}

/// <summary>Everything is gone but a screwdriver.</summary>
internal sealed class ToolBox() : SmallSet(QuayLight.Computers, centimetre: 14, above: 44, far: 120)
{
    private static readonly ToolBox View = new();
    public static Painting Ground { get; } = View.Background("tool-box");
    public static Painting Screwdriver { get; } = View.Part("tool-box-screwdriver");

    protected override void Behind(Painter p) => p.Shape(Whole, new(new(40, 50, 72), Grain.Metal));

    protected override void Build(Set set)
    {
        var (red, felt) = (Makings.Glaze(new(186, 66, 54)), new Material(new(66, 76, 104), Grain.Cloth));
        set.Shape(c =>
        {
            for (var i = 0; i < 20; i++)
                c.Block(new(new SKColor(70, 82, 108).Lit(i % 3 * 0.04f), Grain.Metal),
                    new(i % 5 * 36 - 72, 22, i / 5 * 36 - 66), new(35.4f, 4, 35.4f), 0.8f);
        });
        set.Box(red, 0, 17, 4, 56, 26, 14, 1.4f, felt);
        set.Shape(c =>
        {
            // The lid, and what should lie below it.
            using (c.At(0, 3, -11, 0, -24))
            {
                // Heights grow downward, so -13 lifts the lid above its hinge. The lining reaches
                // forward to 1.6 and the dark blocks to 1.75, each just past the layer beneath,
                // which would otherwise hide it.
                c.Block(red, new(0, -13, 0), new(59, 27, 2), 1);
                c.Block(felt, new(0, -13, 1.2f), new(54, 22, 0.8f), 0.4f);
                c.Block(Makings.Dark, new(-17, -13, 1.4f), new(2.6f, 17, 0.7f), 0.3f);
                c.Block(Makings.Dark, new(-17, -20, 1.4f), new(11, 4, 0.7f), 0.6f);
                c.Ring(Makings.Dark, new(2, -20, 1.2f), 2.6f, 1);
                c.Block(Makings.Dark, new(2, -11, 1.4f), new(2.8f, 14, 0.7f), 0.3f);
                c.Cut(Makings.Dark, "M10 -8L26 -13L26 -17L10 -12Z", 0.7f, 0.2f);
            }
            c.Hinges(Material.Steel, new(0, 3.4f, -9), 19, -24, 0.8f);
            foreach (var x in new[] { -17f, 17 })
                c.Block(Material.Steel, new(x, 7, 18.6f), new(5, 6, 1.4f), 0.6f);
            c.Bend(Material.Steel, 1, 1, 0, new(-10, 8, 18.4f), new(-9, 12, 21), new(9, 12, 21), new(10, 8, 18.4f));
        });
        // 15.6 is the box's 17 less its 1.4, so bolt, apple and screwdriver lie on the inner
        // floor.
        set.Put(Finds.NutAndBolt, 20, 15.6f, 8, 30, scale: 0.6f);
        set.Put(Finds.Apple, -20, 15.6f, -2, scale: 0.9f);
        set.Shape(c =>
        {
            using (c.At(24, 6, 19, 0, 0, 6))
                c.Put(QuayThings.Tag);
        });
        set.Put(Finds.Torch, 42, 20, 14, 60);
        set.Apart("tool-box-screwdriver", Set.Lying(Finds.Screwdriver, 68), -1, 15.6f, 6);
    }
}
