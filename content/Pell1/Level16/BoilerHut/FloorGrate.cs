/*
 * Lets the player fish under the floor grate with a magnet on a line and bring up the pedal the
 * bicycle lacks. The scene method puts the gleam, the line and the pedal over one background, and
 * a single drop plays the catch and trades the gleam for the pedal. The class below builds those
 * pictures on the grate from HutClay, so their heights depend on its bars and water.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtGrate()
    {
        var grate = ZoomShot(16, hut.Area(BoilerHutRoom.Grate), FloorGrate.Ground);
        var pedal = grate.Collectable(Pedal, FloorGrate.Pedal).Hidden();
        var gleam = grate.Part(FloorGrate.Gleam).Says(Line(13), "Pell_L16_TooDeep").Refuses(Line(13));
        grate.Greets(Line(13), of: gleam);
        var line = grate.Part(FloorGrate.MagnetOnLine).Hidden();
        // Takes its area from the picture of the line, which is itself hidden until the magnet is
        // dropped.
        var water = grate.Area("dark water", FloorGrate.MagnetOnLine.Area);
        // The gleam goes at 0.7, with the clang, and the line has faded by 1.8, inside the clip's
        // 2 s. Water is hidden with them, so the magnet cannot be dropped a second time; the pedal
        // appears only then.
        StepsIn(20, grate).AlsoOn(gleam).Drop(Magnet, water).Says(Line(13)).Sounds(HouseSounds.WaterDrop)
            .Plays(2, clip => clip.Appear(line, 0, 0.1f).Shift(line, 0, -40, until: 0.6f).At(0.7f, Sound(HouseSounds.MetalClang).Play).Vanish(gleam, 0.7f, 0.8f).Shift(line, 0, 110, 0.9f, 1.5f).Vanish(line, 1.5f, 1.8f)).Hides(gleam, line, water).Shows(pedal);
    }
}

/// <summary>Bars, dark water, and something bright.</summary>
internal sealed class FloorGrate() : HutView(1250, 880, centimetre: 11, above: 52, far: 170)
{
    private const float Floor = 4;

    private static readonly FloorGrate View = new();
    public static Painting Ground { get; } = View.Background("floor-grate");
    public static Painting Gleam { get; } = View.Part("gleam-in-the-water");
    public static Painting MagnetOnLine { get; } = View.Part("magnet-goes-down");
    public static Painting Pedal { get; } = View.Part("wet-pedal");

    protected override void Build(Set set)
    {
        set.Stones(new(new(150, 118, 116), Grain.Stone, 1.2f) { IsMatt = true }, 0, Floor + 3, 0, 190, 150, 34);
        set.Put(HutClay.Grate, 0, Floor, 0, scale: 1.1f);
        set.Put(Finds.Boot, -66, Floor, -16, -60);
        set.Put(Finds.Sponge, 62, Floor, 26, 20, scale: 0.8f);
        // At 14.2 the gleam lies midway between two bars, which the grate's scale of 1.1 puts at
        // 9.46 and 18.92. Its height, 4.8 above the floor, is just over the water at 4.62.
        set.Apart("gleam-in-the-water", new(c =>
        {
            c.Ball(new(new(255, 176, 90), Grain.None) { Glow = 0.6f }, default, new Vector3(2.3f, 0.8f, 4.4f));
            c.Ball(Makings.White, new(0.6f, -1, 1), new Vector3(0.6f, 0.5f, 1.2f));
        }), 14.2f, Floor - 4.8f, 7);
        // Lies on the bars, no longer under them: their top is 5.5 times 1.1, about 6 above the
        // floor.
        set.Apart("wet-pedal", Finds.Pedal, 16, Floor - 6, 10, 24, scale: 1.1f);
        set.Apart("magnet-goes-down", new(c =>
        {
            using (c.At(0, -14, 0))
                c.Bend(Makings.Glaze(Makings.Red), 2.2f, 2.2f, 0, new(-5, 12, 0), new(-5, 6, 0), new(0, 1, 0), new(5, 6, 0), new(5, 12, 0));
            c.Rod(IceClay.Line, 0.7f, 0.7f, 0, new(0, -14, 0), new(0, -46, 0));
        }), 9, Floor - 4, 6);
    }
}
