using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Somebody has to turn it up, and somebody has to hold the jug.</summary>
    private void AtBoiler()
    {
        var burns = washroom.Part(WashRoom.Fire).Hidden();
        var boiler = ZoomShot(35, washroom.Area("copper boiler", 776, 190, 180, 380).SaysAfterwards("Pell_L19_Boiler_Later"), BoilerNear.Ground);
        var heat = StepsIn(31, boiler, inOrder: true);
        var (fire, cold, hot) = (boiler.Part(BoilerNear.Fire).Hidden(), boiler.Part(BoilerNear.Cold), boiler.Part(BoilerNear.Hot).Hidden());
        var (coldTap, hotTap) = (boiler.Area("tap that runs cold", 540, 312, 182, 208).Says("Pell_L19_Boiler_Tap"), boiler.Area("tap that runs hot", 540, 312, 182, 208).Says(Line(29)).Hidden());
        var (pliers, jug, stream) = (boiler.Part(BoilerNear.Turned).Hidden(), boiler.Part(BoilerNear.Jug).Hidden(), boiler.Part(BoilerNear.Stream).Hidden());
        var water = boiler.Collectable(HotWater, BoilerNear.HotWater).Hidden();
        heat.Drop(Pliers, BoilerNear.Stump.Area).Says(Line(28)).Refuses(Line(93), Wrench).Refuses("Pell_L19_Boiler_Burner", Burner).Shows(Steam(washroom, 826, 150, 80, 90).Hidden(), burns, hotTap).Hides(coldTap).Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(pliers, 0, 0.3f).Appear(fire, 0.5f, 1.3f).Show(hot, 1.3f).Hide(cold, 1.3f).At(0.6f, Sound(WashroomSounds.Breath).Play));
        heat.Drop(Jug, BoilerNear.Jug.Area).Says(Line(29)).SaysFirst(Line(28)).Refuses("Pell_L19_Beakerful", Beaker).Sounds(WashroomSounds.Pours)
            .Plays(2.6f, clip => clip.Appear(jug, 0, 0.2f).Appear(stream, 0.4f, 0.6f).Vanish(stream, 1.9f, 2.1f).Vanish(jug, 2.1f, 2.2f).Show(water, 2.1f)).Hides(hotTap);
    }
}

/// <summary>It looks at whoever comes near, with two needles. Cold, it is cross.</summary>
internal sealed class BoilerNear() : WashroomNear(866, 440, centimetre: 7.6f, above: 4, far: 220)
{
    private static readonly Vector3 Tap = new(0, 6, 44);

    private static readonly BoilerNear View = new();
    public static Painting Ground { get; } = View.Background("boiler-near");
    public static Painting Stump { get; } = View.Detail("valve-stump");
    public static Painting Turned { get; } = View.Part("valve-turned-up");
    public static Painting Fire { get; } = View.Part("fire-in-the-boiler");
    public static Painting Cold { get; } = View.Part("needles-say-cold");
    public static Painting Hot { get; } = View.Part("needles-say-hot");
    public static Painting Jug { get; } = View.Part("jug-below-the-tap");
    public static Painting Stream { get; } = View.Part("hot-stream");
    public static Painting HotWater { get; } = View.Part("jug-full-and-hot");

    protected override void Build(Set set)
    {
        var (copper, brass) = (WashroomClay.Copper, Makings.Brass);
        set.Shape(c =>
        {
            using (c.At(0, 62, 0))
            {
                c.Turned(copper, "M0 0L36 0L36 -88L0 -88Z", 1);
                c.Turned(copper.Lit(-0.16f), "M0 -87L43 -87L43 -92L26 -100L15 -116L0 -116Z", 0.8f);        // its lid, like a hat
                c.Turned(brass, "M0 -112L12 -112L9 -118L9 -150L0 -150Z", 0.6f);
                foreach (var side in AnimalParts.Sides)        // seams
                    for (var i = 0; i < 9; i++)
                        c.Ball(brass, new(side * 27, -26 - i * 6.4f, 24), 1);
                foreach (var y in new[] { -20f, -84 })
                    c.Hoop(brass, y, 36, 2);
                for (var i = 0; i < 9; i++)
                {
                    var (sin, cos) = MathF.SinCos((i - 4) * 0.34f);
                    c.Ball(brass.Lit(0.1f), new(sin * 36, -84, cos * 36), 2.3f);
                }
            }
            foreach (var side in AnimalParts.Sides)
                c.Gauge(brass, WashroomClay.White, new(side * 13, -9, 35), 9.6f);
            // its tap is its nose, and its firebox its mouth
            using (c.At(0, -1, 34))
                WashroomClay.Beak(c);
            c.Ball(ChemistryClay.Iron, new(0, 33, 33), new Vector3(17, 9, 4));
            c.Ball(Makings.Dark, new(0, 33, 36), new Vector3(13, 6, 2));
            c.Block(Makings.Oak, new(0, 48, 40), new(64, 4, 40), 1.2f);
        });
        set.Named("valve-stump", new(c =>
        {
            c.Rod(brass, 4, 4, 0, new(-6, 0, 0), new(4, 0, 0));
            using (c.At(5, 0, 0, nod: 0, roll: 90))
                c.Turned(Makings.Steel, "M0 2L6 2L6 -2L0 -2Z", 0.6f);
            c.Rod(Makings.Steel, 1.6f, 1.3f, 0, new(6, 0, 0), new(13, 0, 0));
            c.Ball(Makings.Steel.Lit(-0.2f), new(13.4f, 0.4f, 0), new Vector3(1.2f, 1.8f, 1.5f));
        }), 40, -4, 14);
        set.Put(Finds.Firewood, -51, 46, 12, 20, scale: 1);
        set.Put(Finds.RubberDuck, 50, 46, 24, 160, scale: 1.1f);
        set.Shape(c => c.Block(WashroomClay.Mint, new(0, 49, 0), new(150, 6, 60), 1));
        foreach (var (name, turn) in new[] { ("needles-say-cold", -56f), ("needles-say-hot", 48) })
            set.Apart(name, new(c =>
            {
                foreach (var side in AnimalParts.Sides)
                {
                    using (c.At(side * 13, -9, 37.6f, roll: turn * (turn < 0 ? side : 1)))
                        c.Rod(WashroomClay.Red, 0.9f, 0.5f, 0, new(0, 1, 0), new(0, -7, 0));
                    c.Ball(Makings.Dark, new(side * 13, -9, 38), 1.6f);
                }
            }), 0, 0, 0);
        set.Apart("fire-in-the-boiler", new(c =>
        {
            c.Ball(new(new(255, 120, 40), Grain.None) { Glow = 0.8f }, new(0, 34, 37), new Vector3(12, 4.6f, 1.6f));
            for (var i = 0; i < 5; i++)
                c.Rod(new(new(255, 196, 70), Grain.None) { Glow = 0.8f }, 3, 0.5f, i == 0 ? 0 : 2.4f, new(-7.6f + i * 3.8f, 37, 38), new(-8.6f + i * 4.3f + i % 2, 32.4f - i % 3 * 1.7f, 38.4f));
        }), 0, 0, 0);
        set.Apart("valve-turned-up", new(c =>
        {
            foreach (var (i, puff) in new[] { 3f, 4.4f, 3.4f }.Index())
                c.Ball(new(new(236, 246, 246), Grain.None) { Clear = 0.4f }, new(16 + i * 5, -6 - i * 6, 0), puff);
        }), 40, -4, 14);
        set.Apart("jug-below-the-tap", WashroomFinds.Jug, 0, 46, 46, scale: 1.24f);
        set.Apart("hot-stream", new(c => c.Rod(WashroomClay.Water with { Clear = 0.2f }, 1.5f, 1.7f, 0, Tap + new Vector3(0, -1, 1), Tap + new Vector3(0, 17, 1))), 0, 0, 0);
        set.Apart("jug-full-and-hot", WashroomFinds.HotWater, 0, 46, 46, scale: 1.24f);
    }
}
