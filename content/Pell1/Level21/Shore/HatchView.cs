/*
 * Runs the last two steps at the iron hatch: the crowbar opens it, then the torch lights the
 * passage and the script is told that task three is completed. AtIronHatch keeps the near pictures
 * and those in the wide shore view in step. HatchView builds the clay in Build, but the light
 * comes from Air, since it is painted and not modelled. StepsDown adds what is seen through the
 * open hatch.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtIronHatch()
    {
        var openInRoom = shore.Part(ShoreRoom.HatchOpen).Hidden();
        var shutInRoom = shore.Part(ShoreRoom.HatchShut);
        var hatch = ZoomShot(35, shore.Area("iron hatch", ShoreRoom.HatchShut.Area), HatchView.Ground);
        // The order is enforced: a torch that comes too early gets the SaysFirst line below.
        var way = StepsIn(36, hatch, inOrder: true);
        var gap = hatch.Part(HatchView.Open).Hidden();
        var light = hatch.Part(HatchView.Beam).Hidden();
        var shut = hatch.Part(HatchView.Shut);
        var bar = hatch.Part(HatchView.Bar).Hidden();
        // The bar turns three times, the door sounds at 1, and the gap begins to appear at that
        // moment. The shut hatch only starts to fade at 1.1, so there is something in the frame
        // throughout.
        way.Drop(Crowbar, HatchView.Shut).Says(Line(51)).Refuses("Pell_L21_ItWouldBend", Pole, Blade, Shovel).Sounds(HouseSounds.MetalClang)
            .Plays(1.6f, clip => clip.Appear(bar, until: 0.2f).Turn(bar, -8, 0.3f, 0.6f).Turn(bar, 3, 0.6f, 0.8f).Turn(bar, -14, 0.8f, 1.1f).At(1, Sound(HouseSounds.DoorOpen).Play).Vanish(bar, 1.1f, 1.3f).Appear(gap, 1, 1.3f).Vanish(shut, 1.1f, 1.4f))
            .Hides(shutInRoom).Shows(openInRoom);
        // The target is the gap, which is hidden until the crowbar has done its work. The script
        // hangs on Started and not on an end, so it can't count on the view being closed already.
        way.Drop(Torch, gap).Says(Line(52)).SaysFirst("Pell_L21_FirstTheHatch").Sounds(HouseSounds.LampOn).Plays(1.2f, clip => clip.Appear(light, 0.1f, 0.6f)).Hides(hatch).ThenCloses(1).Started.Calls(script.ShowTaskThreeCompleted);
    }
}

/// <summary>Rust all round, and an anchor on it. Behind it begins the way to the docks.</summary>
internal sealed class HatchView() : ShoreView(1560, 600, centimetre: 7.4f, above: 2, far: 260)
{
    private const float Foot = 50;

    private static readonly HatchView View = new();
    public static Painting Ground { get; } = View.Background("iron-hatch-near");
    public static Painting Shut { get; } = View.Part("iron-hatch-shut");
    public static Painting Open { get; } = View.Part("iron-hatch-open");
    public static Painting Bar { get; } = View.Part("crowbar-in-the-rust");
    public static Painting Beam { get; } = View.Part("light-in-the-passage");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Courses are 32 apart and every second one is moved by 30, so that the joints don't
            // line up. Stones are 60.4 wide on a step of 62, which leaves 1.6 for the joint. The
            // shade runs from -0.1 to 0.08: stone 0 in row 1 gets -0.01.
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 5; i++)
                    c.Block(ShoreClay.Stone.Lit((row * 3 + i * 5) % 7 * 0.03f - 0.1f), new(-130 + i * 62 + row % 2 * 30, -62 + row * 32, -18), new(60.4f, 30.6f, 24), 3);
        });
        set.Put(Finds.Snail, -70, Foot - 2, 16, 30, scale: 0.9f);
        set.Shape(c =>
        {
            for (var i = 0; i < 7; i++)        // where the spring tide has been
                c.Bend(ShoreClay.Weed.Lit(i % 3 * 0.06f), 1.6f, 0.8f, 0, new(-84 + i * 27, 47, -4), new(-80 + i * 27, 52, -2), new(-84 + i * 27 + i % 3 * 3, 62, -3));
        });
        set.Apart("iron-hatch-shut", ShoreClay.IronHatch(), 0, Foot, 0);
        // Holds the frame as well as the leaf, so it replaces the shut picture and doesn't lie
        // over it.
        set.Apart("iron-hatch-open", new(c =>
        {
            c.Put(ShoreClay.IronHatch(58));
            StepsDown(c);
        }), 0, Foot, 0);
        set.Apart("crowbar-in-the-rust", new(c =>
        {
            using (c.At(0, 0, 0, roll: 118, scale: 1.2f))
                c.Put(ShoreFinds.Crowbar);
        }), -52, 10, 12);
    }

    /// <summary>As far as daylight reaches.</summary>
    private static void StepsDown(Clay c)
    {
        // 0 is plain stone and 1 the dark blue; the steps and wall below stay between 0 and 0.94.
        Material Shade(float deep) => new(new SKColor(128, 118, 130).Mix(new(30, 30, 52), deep), Grain.Stone, 0.8f, 0.5f);
        using var way = c.At(0, 0, 2.4f);
        // Invariant is needed because the outline holds fractions: with a decimal comma, -41.4
        // would be read as two numbers.
        for (var i = 0; i < 4; i++)        // its wall
            c.Cut(Shade(0.3f + i * 0.2f), FormattableString.Invariant($"M{-46 + i * 5} {-i * 7}L{-46 + i * 5} {-108 + i * 4}L{-41.4f + i * 5} {-104 + i * 4}L{-41.4f + i * 5} {-7 - i * 7}Z"), 1, 0.2f);
        // Each step is 7 high, a lighter band of 4.4 and a darker one of 2.6, and ends where the
        // next begins. Step 1 starts at left -41, y -7, and ends at left -36, y -14, which is the
        // corner of step 2.
        for (var i = 0; i < 4; i++)
        {
            var (left, y) = (-46 + i * 5f, -i * 7f);
            c.Cut(Shade(i * 0.24f), FormattableString.Invariant($"M{left} {y}L20 {y}L20 {y - 4.4f}L{left + 3.4f} {y - 4.4f}Z"), 1.4f, 0.2f);
            c.Cut(Shade(0.34f + i * 0.2f), FormattableString.Invariant($"M{left + 3.4f} {y - 4.4f}L20 {y - 4.4f}L20 {y - 7}L{left + 5} {y - 7}Z"), 1, 0.2f);
        }
    }

    protected override void Air(Scenery s) => s.Apart("light-in-the-passage", p => p.Later(q =>
    {
        q.Glow(560, 440, 330, new(255, 214, 130), 0.8f);
        q.Glow(560, 440, 130, new(255, 240, 200), 0.8f);
    }));
}
