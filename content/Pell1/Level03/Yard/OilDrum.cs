/*
 * Lets the player thin the oil in an open drum with spirit and then draw it into the syringe, and
 * models the drum from near. AtOilDrum ties both drops to the paintings of OilDrum, whose Build
 * supplies the thick oil and, set apart, the thin oil that fades in over it. The caller hands in
 * the dry area of the seized lock, which is hidden once the syringe is filled.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtOilDrum(Thing dry)
    {
        // Covers the same rectangle as the zoom below, so it can still answer there after the last
        // step has hidden that one.
        yard.Area("oil drum, done with", 765, 640, 140, 195).Says("Pell_L3_Drum");
        var drum = ZoomShot(2, yard.Area("oil drum", 765, 640, 140, 195), OilDrum.Ground);
        // The order matters: the spirit has to go in before the syringe can draw.
        var fill = StepsIn(3, drum, inOrder: true);
        var thin = drum.Part(OilDrum.Thin).Hidden();
        var thinned = fill.Drop(Spirit, OilDrum.Pool).Says(Line(5)).Refuses("Pell_L3_DrumNo").Refuses("Pell_L3_TooThick", Syringe)
            .Sounds(HouseSounds.WaterDrop)
            .Plays(1.2f, clip => clip.Appear(thin));
        thinned.Started.Calls(Hub.AddCustomStringToSaveData, "ChemicalBottleInventory");
        thinned.Completed.Says("Pell_L3_Thinned");
        var draw = fill.Drop(Syringe, OilDrum.Pool).Says("Pell_L3_Thinned").SaysFirst("Pell_L3_TooThick").Sounds(HouseSounds.WaterDrop)
            .Hides(drum, dry).ThenCloses();
        draw.Started.Calls(script.FillSyringe);
        // Set while the scene is built, not when the oil is drawn; FillSyringe is what waits for
        // that step to start.
        script.FullSyringe = Use(Level03Paintings.FullSyringeIcon);
        draw.Completed.Says("Pell_L3_Filled");
    }
}

/// <summary>The open drum in the yard. Its oil is as thick as honey.</summary>
internal sealed class OilDrum() : SmallSet(QuayLight.Yard, centimetre: 9.4f, above: 44, far: 200)
{
    private static readonly OilDrum View = new();
    public static Painting Ground { get; } = View.Background("oil-drum");
    public static Painting Thin { get; } = View.Part("oil-drum-thin");

    /// <summary>Where the oil is.</summary>
    public static SKRectI Pool => Thin.Area;

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Granite.Of(new(52, 60, 84)));

    protected override void Build(Set set)
    {
        var oil = QuayThings.Oil;
        set.Shape(QuaySets.Cobbles(62));
        set.Put(QuayThings.OilDrum, -4, 62, 0, turn: 14);
        set.Shape(c =>
        {
            // It has a skin, and that has wrinkles.
            for (var i = 0; i < 6; i++)
                c.Bend(oil.Lit(0.12f), 0.9f, 0.4f, 0, new(-17 + i * 1.6f, 7.3f, i * 5.4f - 12),
                    new(-9 + i % 3 * 3, 7.1f, i * 5 - 14 + i % 2 * 3), new(2 + i % 2 * 3, 7.2f, i * 5 - 9),
                    new(12 - i % 3 * 3, 7.4f, i * 4.4f - 13));
        });
        set.Put(Furniture.Crate.Whole(), 56, 62, 4, turn: -24, scale: 0.8f);
        set.Put(QuayThings.DrumLid, -46, 62, 14, turn: 30);
        set.Put(Finds.Bucket, -58, 62, -34);
        // Smaller numbers are higher: the top of this disc lies at 7.6 - 2.4 = 5.2, above the
        // wrinkles at 7.1 to 7.4, so the thin oil covers them. Its painted area is also the Pool
        // on which things are dropped.
        set.Apart("oil-drum-thin", new(c =>
        {
            c.Turned(oil, "M0 0L22 0L22 -2.4L0 -2.4Z", 0.3f);
            // The colours of a puddle before a garage.
            foreach (var (x, z, turn, size) in new[] { (-6f, 3f, 24f, 1f), (9, -6, -12, 0.7f), (10, 9, 34, 0.5f) })
                using (c.At(x, -2.7f, z, turn, scale: size))
                    foreach (var (i, colour) in new SKColor[] { new(78, 64, 130), new(52, 98, 146), new(60, 134, 126), new(164, 146, 84), new(146, 82, 110) }.Index())
                        c.Ball(new(colour.Mix(oil.Color, 0.4f), Grain.None, 1, 0, 1), new(i % 2 * 1.6f, 0, i * 1.7f - 3.4f), new Vector3(9.4f - MathF.Abs(i - 2) * 1.7f, 0.3f, 1.2f));
        }), -4, 7.6f, 0);
    }
}
