/*
 * Sets up the repair of the engine and paints its close-up. AtEngine lays out the steps: loosen
 * and take off the old fan, fit the new one, open the caps, pour in oil and water, and put the
 * caps back. Each state is a painting of its own from the Engine set, and the steps change them by
 * hiding and showing. Block, Caps and the fans in place share one origin and the three points
 * FanAt, OilAt and WaterAt, so Bonnet can show the same engine small.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    /// <summary>Returns the step that ends the repair.</summary>
    /// <param name="oldSmall">With the next ones: fans and caps as they are seen below the bonnet.</param>
    private Step AtEngine(ZoomShot engine, Thing oldSmall, Thing newSmall, Thing capsSmall)
    {
        var repair = StepsIn(3, engine, inOrder: true);
        // The two holes lie within the area of the caps, which spans x 710 to 1130: oil up to 890,
        // water from 950.
        var (fan, oilHole, waterHole) = (SKRectI.Create(130, 180, 450, 460), SKRectI.Create(710, 240, 180, 180),
            SKRectI.Create(950, 240, 180, 180));
        var oldFan = engine.Part(Engine.EngineOldFan);
        var looseFan = engine.Part(Engine.LooseFan).Hidden();
        var newFan = engine.Part(Engine.EngineNewFan).Hidden();
        var oil = engine.Part(Engine.OilIn).Hidden();
        var water = engine.Part(Engine.WaterIn).Hidden();
        var caps = engine.Part(Engine.EngineCaps);
        var capsOff = engine.Part(Engine.CapsOff).Hidden();
        var openCaps = engine.Area("caps", 710, 240, 420, 180).Hidden();
        // It covers the same rectangle as openCaps and explains why the caps will not open yet.
        // The step with the new fan hides it and shows openCaps in its place, so only one of the
        // two answers a click.
        var capsWait = engine.Area("caps before the fan", 710, 240, 420, 180).Says("Pell_L6_FanFirst");
        var closeCaps = engine.Area("caps to put back", 700, 560, 440, 240).Hidden();
        repair.Drop(Spanner, fan).Says(Line(3)).Sounds(HouseSounds.GearTurns).Hides(oldFan).Shows(looseFan);
        // The small old fan goes only now, when the fan is really off; loosening it changes
        // nothing under the bonnet.
        repair.Click(looseFan).Says("Pell_L6_FanIsLoose").Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Vanish(looseFan))
            .Hides(oldSmall);
        repair.Drop(EngineFan, fan).Says(Line(4)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(newFan))
            .Hides(capsWait).Shows(openCaps, newSmall);
        repair.Click(openCaps).Says("Pell_L6_TwoCaps").Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Vanish(caps, 0, 0.3f).Appear(capsOff, 0.3f))
            .Hides(openCaps, capsSmall).Started.Calls(script.BG1EngineCapsHasopened);
        // Oil and water both report to the same method of the script as their step starts.
        repair.Drop(Oil, oilHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(oil))
            .Started.Calls(script.BG1DroppedAlloils);
        repair.Drop(Water, waterHole).Says(Line(5)).Sounds(HouseSounds.WaterDrop).Plays(0.8f, clip => clip.Appear(water))
            .Started.Calls(script.BG1DroppedAlloils);
        // Kept in a variable, because calls are hung on both its start and its end, and the caller
        // needs it as well.
        var close = repair.Click(closeCaps).Later().Says("Pell_L6_CapsBack").Sounds(HouseSounds.LockOpens)
            .Hides(capsOff, closeCaps).Shows(caps);
        close.Started.Calls(script.BG1Carmechshowearrly);
        close.Completed.Calls(script.BG1EngineHasFixedandAirHasFilled).Calls(Hub.ZoomShotManager!.CloseAllZoomShots, 0.6f);
        // No step here shows closeCaps. It starts hidden and is handed to the script, which can
        // bring it up when the caps may go back on.
        script.CloseCapsInEngineZS = closeCaps;
        return close;
    }
}

/// <summary>A fan with one blade left, and two caps: a drop of oil, a drop of water.</summary>
internal sealed class Engine() : SmallSet(DesertLight.Noon, centimetre: 14, above: 25, far: 170)
{
    /// <summary>
    /// The places of the axle and of the two filler necks, used by the engine, fans, caps and
    /// liquids alike. Moving one here moves all that belongs to it, except the belts and the areas
    /// in AtEngine, which have fixed numbers.
    /// </summary>
    private static readonly Vector3 FanAt = new(-19.5f, 1, -6), OilAt = new(12.1f, -6, -4), WaterAt = new(29.3f, -6, -4);

    private static readonly SKColor Yellow = new(226, 172, 50), Blue = new(56, 116, 190);

    private static readonly Engine View = new();
    public static Painting Ground { get; } = View.Background("engine-close-up");
    public static Painting EngineOldFan { get; } = View.Part("engine-old-fan");
    public static Painting LooseFan { get; } = View.Part("engine-loose-fan");
    public static Painting EngineNewFan { get; } = View.Part("engine-new-fan");
    public static Painting EngineCaps { get; } = View.Part("engine-caps");
    public static Painting CapsOff { get; } = View.Part("engine-caps-off");
    public static Painting OilIn { get; } = View.Part("engine-oil-in");
    public static Painting WaterIn { get; } = View.Part("engine-water-in");

    protected override void Behind(Painter p) => p.Shape(Whole, DesertThings.Enamel(DesertCars.Turquoise.Lit(-0.5f)));

    /// <summary>
    /// It uses Block and Caps, which are initialised further down than the paintings above. It must
    /// therefore not run before the static fields of the class are all set.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var paint = DesertThings.Enamel(DesertCars.Turquoise);
            c.Block(Makings.Dark, new(0, 32, -10), new(110, 6, 80), 1);
            c.Block(paint.Lit(-0.42f), new(0, 0, -44), new(110, 80, 4), 1);
            foreach (var side in new[] { -1, 1 })
                c.Block(paint.Lit(-0.2f), new(side * 51, 6, -10), new(8, 60, 90), 3);
            // Its top is at y 17, and the loose caps, at 16.6, lie on it.
            c.Block(paint, new(0, 23, 11), new(110, 12, 14), 4);                // the edge that the bonnet shuts on
            foreach (var x in new[] { -40f, -6, 40 })
                c.Ball(Material.Steel, new(x, 17, 9), new Vector3(1.3f, 0.7f, 1.3f));
        });
        set.Put(Block, 0, 0, 0);
        set.Apart("engine-old-fan", Fan(1), FanAt.X, FanAt.Y, FanAt.Z);
        // The old fan again, slipped from its axle: 1 to the left, 5 down, 4 nearer, and rolled by
        // 34 degrees.
        set.Apart("engine-loose-fan", Fan(1), FanAt.X - 1, FanAt.Y + 5, FanAt.Z + 4, roll: 34);
        set.Apart("engine-new-fan", Fan(DesertThings.Blades), FanAt.X, FanAt.Y, FanAt.Z);
        set.Apart("engine-caps", Caps, 0, 0, 0);
        set.Apart("engine-caps-off", new Sculpture(c =>
        {
            // The closeCaps area in AtEngine has to cover these two, as they are what the player
            // clicks to put them back.
            Cap(c, Yellow, 13, 16.6f, 11, 14, 6);
            Cap(c, Blue, 27.4f, 16.6f, 12, -30, 6);
        }), 0, 0, 0);
        set.Apart("engine-oil-in", new Sculpture(c => Level(c, OilAt, new(226, 160, 50))), 0, 0, 0);
        set.Apart("engine-water-in", new Sculpture(c => Level(c, WaterAt, new(110, 190, 232))), 0, 0, 0);
    }

    /// <summary>A fan about its axle.</summary>
    internal static Sculpture Fan(int blades) => new(c =>
    {
        // The shift is the axle's height times the scale. Both factors of 1.34 must stay equal, or
        // the axle leaves the origin, and the fan no longer sits on FanAt or rolls about its
        // middle.
        using (c.At(0, DesertThings.Axle * 1.34f, 0, scale: 1.34f))
            c.Put(DesertThings.Fan(blades));
    });

    /// <summary>
    /// Already moved to FanAt, unlike Fan, so it can be put at the engine's own origin together
    /// with Block and Caps.
    /// </summary>
    internal static Sculpture OldFanInPlace { get; } = new(c => At(c, 1));
    internal static Sculpture NewFanInPlace { get; } = new(c => At(c, DesertThings.Blades));

    private static void At(Clay c, int blades)
    {
        using (c.At(FanAt.X, FanAt.Y, FanAt.Z))
            c.Put(Fan(blades));
    }

    internal static Sculpture Caps { get; } = new(c =>
    {
        Cap(c, Yellow, OilAt.X, OilAt.Y, OilAt.Z, 10, 36);
        Cap(c, Blue, WaterAt.X, WaterAt.Y, WaterAt.Z, -14, 36);
    });

    private static void Cap(Clay c, SKColor colour, float x, float y, float z, float turn, float nod)
    {
        using var place = c.At(x, y, z, 0, nod);
        // The turn comes inside the nod, so the cap spins about its own tilted axis, as on a
        // thread. The other way round, the turn would swing the direction of the tilt.
        using var turned = c.At(0, 0, 0, turn);
        c.Turned(DesertThings.Enamel(colour), "M0 0L6.4 0L6.4 -2.6L5 -3.6L0 -3.8Z", 0.5f);
        c.Block(DesertThings.Enamel(colour.Lit(0.14f)), new(0, -4.6f, 0), new(11, 2.6f, 2.6f), 0.8f);
        // Sixteen ridges for the grip, each 0.3927 radians on, a sixteenth of a circle, set on the
        // rim at 6.4.
        for (var i = 0; i < 16; i++)
            c.Ball(DesertThings.Enamel(colour.Lit(-0.2f)),
                new(MathF.Sin(i * 0.3927f) * 6.4f, -1.3f, MathF.Cos(i * 0.3927f) * 6.4f), new Vector3(0.5f, 1.2f, 0.5f));
    }

    private static void Level(Clay c, Vector3 at, SKColor colour)
    {
        // The nod of 36 is that of the neck in Block. The liquid's radius of 4.8 just fits the
        // opening of 4.9, and the bend lets a little run over the lip.
        using var place = c.At(at.X, at.Y, at.Z, 0, 36);
        c.Ball(new(colour, Grain.None, 1, 0, 1), new(0, -0.4f, 0), new Vector3(4.8f, 0.8f, 4.8f));
        c.Bend(new(colour, Grain.None, 1, 0, 1), 0.8f, 0.5f, 0, new(-2, -1, 5), new(-2.6f, 1.4f, 6), new(-2, 4, 6));
    }

    /// <summary>All that stays: a cooler, a lump of red iron, belts, hoses and wires.</summary>
    internal static Sculpture Block { get; } = new(c =>
    {
        Material iron = Material.Iron.Lit(0.1f), red = DesertThings.Enamel(new(190, 64, 50)),
            rubber = MachineParts.Rubber, steel = Material.Steel;
        // The cooler, in a brass frame.
        c.Block(iron.Lit(-0.3f), new(FanAt.X, 2, -17), new(36, 38, 6), 1);
        // Eleven ribs, 3.3 apart, from 16.5 left of the fan's middle to 16.5 right of it.
        for (var i = 0; i < 11; i++)
            c.Rod(iron.Lit(0.12f), 0.5f, 0.5f, 0, new(FanAt.X - 16.5f + i * 3.3f, -16, -13.6f),
                new(FanAt.X - 16.5f + i * 3.3f, 20, -13.6f));
        c.Block(Material.Brass, new(FanAt.X, -19, -16), new(39, 6, 9), 2);
        foreach (var side in new[] { -1, 1 })
            c.Block(Material.Brass.Lit(-0.15f), new(FanAt.X + side * 18.6f, 2, -15), new(2.6f, 40, 7), 0.8f);
        c.Ring(steel, new(FanAt.X, FanAt.Y, -10), 17, 1);
        c.Ball(steel, new(FanAt.X, FanAt.Y, -10), new Vector3(3.4f, 3.4f, 3));
        // The engine.
        c.Block(red.Lit(-0.1f), new(21, 12, -16), new(42, 30, 26), 3);
        c.Block(red, new(21, -5, -16), new(44, 8, 18), 3, join: 1);
        c.Block(red.Lit(0.06f), new(21, -2, -6), new(40, 6, 10), 2.4f, join: 1);
        for (var i = 0; i < 5; i++)
            c.Block(red.Lit(-0.18f), new(5 + i * 8, -9, -17), new(3, 2, 14), 0.8f);
        for (var i = 0; i < 6; i++)
            c.Ball(steel, new(3 + i * 7.2f, 3, -1.4f), new Vector3(1, 1, 0.7f));
        foreach (var (at, colour) in new[] { (OilAt, Yellow), (WaterAt, Blue) })
        {
            using (c.At(at.X, at.Y, at.Z, 0, 36))
            {
                c.Turned(steel, "M0 7L6.2 7L6.2 0L0 0Z", 0.4f);
                // The cut starts 1 above the mouth, so that it opens the rim, and goes down to 5;
                // the dark disc drawn next closes the bottom. Cutting must come after the steel
                // neck that it hollows.
                c.Turned(Makings.Dark, "M0 5L4.9 5L4.9 -1L0 -1Z", 0.2f, cut: true);
                c.Turned(Makings.Dark, "M0 6L4.8 6L4.8 4L0 4Z", 0.1f);
            }
            // A sign below each neck, with a drop in the colour of its cap, so the player can tell
            // oil from water with the caps off.
            using (c.At(at.X, 8, 0.2f))
            {
                c.Block(DesertThings.Enamel(DesertCars.Cream), default, new(8, 8.6f, 1.2f), 0.8f);
                using (c.At(0, 0.3f, 0.9f, scale: 0.96f))
                    c.Cut(DesertThings.Enamel(colour),
                        "M0 -3.6C1 -1.8 2.2 -0.6 2.2 0.8C2.2 2.2 1.2 3 0 3"
                            + "C-1.2 3 -2.2 2.2 -2.2 0.8C-2.2 -0.6 -1 -1.8 0 -3.6Z",
                        0.9f, 0.3f);
            }
        }
        // A belt from the fan to the engine, hoses and wires.
        using (c.At(1, 12, -5, 0, 90))
            c.Turned(steel, "M0 -2L5 -2L4 0L5 2L0 2Z", 0.3f);
        // The two runs of the belt leave the fan's hub 3 above and below its middle, at y -2 and
        // 4, and meet the pulley at y 12 by 4.6 above and below, at 7.4 and 16.6. These heights do
        // not follow FanAt.Y.
        c.Rod(rubber, 0.8f, 0.8f, 0, new(FanAt.X, -2, -9.4f), new(1, 7.4f, -5));
        c.Rod(rubber, 0.8f, 0.8f, 0, new(FanAt.X, 4, -9.4f), new(1, 16.6f, -5));
        c.Bend(rubber, 2.7f, 2.7f, 0, new(-5, -19, -16), new(-5, -25, -16), new(1, -29, -17), new(8, -24, -19), new(10, -8, -19));
        foreach (var (x, y, z) in new[] { (-5f, -22.6f, -16f), (10, -10.4f, -19) })
            c.Ball(steel, new(x, y, z), new Vector3(3.4f, 1.3f, 3.4f));
        c.Bend(rubber, 2.3f, 2.3f, 0, new(-4, 18, -12), new(2, 24, -4), new(12, 23, 0), new(20, 19, -2));
        // Four wires, yellow and red by turns. Their starts are 8 apart and their middles only 3,
        // so they draw together on the way to the battery.
        for (var i = 0; i < 4; i++)
            c.Bend(DesertThings.Enamel(i % 2 == 0 ? new(226, 178, 60) : new(196, 62, 50)), 0.6f, 0.6f, 0,
                new(6 + i * 8, -10, -22), new(9 + i * 8, -20 - i % 2 * 3, -26),
                new(30 + i * 3, -22 - i, -32), new(43, -10 + i, -30));
        // The battery, and a filter like a cake tin.
        c.Block(Makings.Dark, new(43, 6, -20), new(9, 20, 24), 1.4f);
        foreach (var (z, colour) in new[] { (-26f, new SKColor(200, 50, 44)), (-13, new(60, 90, 150)) })
            c.Ball(DesertThings.Enamel(colour), new(43, -5, z), new Vector3(2.2f, 1.8f, 2.2f));
        using (c.At(20, -12, -32))
        {
            c.Turned(DesertThings.Enamel(new(70, 112, 140)), "M0 2L10 2L10 -5L0 -6Z", 0.8f);
            c.Ball(steel, new(0, -6.6f, 0), 1.4f);
        }
        c.Blush(red, new(40, 26, 30, 200), new(12, 20, -2), 7);
        c.Blush(red, new(40, 26, 30, 170), new(32, 24, -3), 6);
    });
}
