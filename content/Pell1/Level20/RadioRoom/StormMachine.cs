/*
 * Lets the player load and start a machine that makes a small storm, and models that machine.
 * AtStormMachine lines up the steps: a globe and two valves go in, the coil hums, the lever sends
 * the storm up, and a glove takes it out. StormMachine holds the sounds, the sculptures and the
 * points where things go in, measured from the middle of the foot with y growing downward.
 * StormNear places these in its set under names, and its paintings are fetched by the same names.
 * Steps work by hiding one part and showing another, so parts that replace each other stand in one
 * spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtStormMachine()
    {
        var machine = ZoomShot(35, radio.Area("storm machine", 1180, 540, 260, 330), StormNear.Ground).Greets(Line(50));
        var load = StepsIn(25, machine);
        // What a later step brings is hidden from the start. Of the parts fetched in this method,
        // only the raised lever is seen at first.
        var (globe, left, right) = (machine.Part(StormNear.Globe).Hidden(), machine.Part(StormNear.LeftValve).Hidden(), machine.Part(StormNear.RightValve).Hidden());
        var glow = machine.Part(StormNear.Glow).Hidden();
        var flashes = StormNear.Flashes.Select(flash => machine.Part(flash).Hidden()).ToArray();
        var inGlobe = machine.Part(StormNear.StormInGlobe).Hidden();
        var (pulled, lever) = (machine.Part(StormNear.LeverDown).Hidden(), machine.Part(StormNear.Lever));
        radio.FromAfar(1107, 477, width: 426, globe, left, right, lever, pulled);
        // Takes the globe's area, and serves twice: the globe is dropped on it, and at the end the
        // glove.
        var crown = machine.Spot("crown", StormNear.Globe.Area);
        var storm = machine.Collectable(Storm, StormNear.Storm).Hidden();
        // These three drops call LoadStorm when they start, not when they complete. Both valves
        // are the same item, so the target alone decides which socket is filled.
        load.Drop(GlassGlobe, crown).Says(Line(51)).Sounds(HouseSounds.GlassClink).Shows(globe).Started.Calls(script.LoadStorm);
        load.Drop(Valve, machine.Over(StormNear.LeftValve)).Says(Line(52)).Sounds(HouseSounds.LampOn).Shows(left).Started.Calls(script.LoadStorm);
        load.Drop(Valve, machine.Over(StormNear.RightValve)).Says(Line(52)).Sounds(HouseSounds.LampOn).Shows(right).Started.Calls(script.LoadStorm);
        // The click on the lever hangs on this area, which stays hidden until the automatic step
        // has played its hum.
        var ready = machine.Over(StormNear.Lever).Hidden();
        load.Automatic().Sounds(StormMachine.Hums).Plays(1.4f, clip => clip.Appear(glow, 0.2f, 1.2f)).Shows(ready);
        // The empty globe is hidden when the storm is shown, because SmallStorm brings its own
        // glass; with both, two globes would stand in one spot.
        load.Click(ready).Sounds(StormMachine.Rises).Plays(3.4f, clip =>
        {
            clip.Hide(lever, 0.1f).Show(pulled, 0.1f);
            // The flashes run through twice, and the storm fades in from 2.4 to 3, around the two
            // glass strikes of Rises at 2.5 and 2.66. It all has to end within the 3.4 seconds of
            // the clip.
            clip.Walk(flashes, 0.6f, 1.4f).Walk(flashes, 1.7f, 2.8f).Appear(inGlobe, 2.4f, 3);
        }).Hides(ready, globe).Shows(inGlobe).ThenNext().Completed.Says(Line(53));
        // One sculpture at one place serves for both parts: inGlobe is only seen, storm can be
        // collected. So the swap doesn't show.
        load.Drop(Glove, crown).Later().Says(Line(53)).SaysFirst("Pell_L20_NoStorm").Sounds(HouseSounds.Sparks).Hides(inGlobe).Shows(storm).Completed.Says(Line(54));
    }
}

/// <summary>It makes small storms. 168 high; <see cref="Whole"/> is for its room.</summary>
internal static class StormMachine
{
    /// <summary>
    /// The hum climbs from 55 to 55 + 55 * 1.6 = 143. Its two ramps are multiplied: full after 0.5
    /// seconds, falling again from 1.6 - 1/3 = 1.27. Rises lays a saw that climbs from 80 to 80 +
    /// 70 * 3 = 290 under scattered bursts of noise, which die away with exp(-40t), and ends with
    /// two strikes on glass.
    /// </summary>
    public static readonly Effect
        Hums = new("storm-machine-hums", 1.6, -20, new(1400, 1600, 60, 1800), () => Wave.Saw(1.6, t => 55 + 55 * t).LowPass(700).Shape(t => Math.Min(1, t * 2) * Math.Min(1, (1.6 - t) * 3)).Cut(0, 1.6).Fade(0.05, 0.2)),
        // Seven small thunders, each a little higher, and one that has found its place.
        Rises = new("small-storm-rises", 3.3, -17, new(2600, 3300, 120, 6000), () => new Wave(3.3)
            .Add(Wave.Saw(3, t => 80 + 70 * t).LowPass(900).Shape(t => 0.5 * Math.Min(1, t) * Math.Min(1, (3 - t) * 3)))
            .Scatter(26, 2071, (random, _) => Hiss.White(0.09, random.Next()).BandPass(random.Between(1800, 5200), 1.4).Shape(t => Math.Exp(-40 * t)).Gain(-random.Between(0, 9)))
            .Add(Resonator.Glass.Strike(1175, 0.5, 0.7), 2.5, 0.9).Add(Resonator.Glass.Strike(1760, 0.5, 0.7), 2.66, 0.7).Cut(0, 3.3).Fade(0.02, 0.3));

    private static readonly Material Copper = Material.Copper.Lit(0.08f), Gold = new(new(255, 214, 110), Grain.None) { Glow = 1 };

    /// <summary>Where things go in, from the middle of its foot.</summary>
    public static readonly Vector3 Crown = new(0, -140, 0), LeftSocket = new(-21, -62, 21), RightSocket = new(21, -62, 21), LeverAt = new(42, -56, 8);

    /// <summary>As big as an apple, and not in a good mood.</summary>
    public static Sculpture SmallStorm { get; } = new(c =>
    {
        Lightning(c, new(0, -15, 0), 11, 0);
        c.Put(PlatformFinds.Globe);
    });

    /// <summary>Golden branches that grow out of a cloud, as wide as a ball.</summary>
    public static void Lightning(Clay c, Vector3 middle, float radius, int number)
    {
        // Lengths are shares of radius, so the whole figure scales with it. The balls with odd i
        // sit higher, at 0.66 of the radius instead of 0.5.
        for (var i = 0; i < 5; i++)
            c.Ball(Cloth(new(126, 108, 196)).Lit(i % 3 * 0.1f), middle + new Vector3((i - 2) * radius * 0.26f, -radius * (0.5f + (i % 2) * 0.16f), radius * 0.2f), radius * 0.3f);
        for (var i = 0; i < 5; i++)
        {
            // Runs from -0.56 to 0.56 of the radius and fans the branches out. The middle one
            // reaches lowest, 0.78 below the middle, and the outer ones 0.78 - 2 * 0.16 = 0.46.
            var x = (i - 2) * radius * 0.28f;
            var way = new Vector3(x * 1.5f, radius * (0.78f - MathF.Abs(i - 2) * 0.16f), radius * 0.46f);
            var from = middle + new Vector3(x * 0.6f, -radius * 0.36f, radius * 0.36f);
            // Neighbouring branches bend opposite ways, and a number of the other parity turns all
            // the bends round. SmallStorm passes 0, so its first branch bends towards +x.
            var zig = (i + number) % 2 == 0 ? 1 : -1;
            c.Rod(Gold, radius * 0.1f, radius * 0.05f, 0, from, from + new Vector3(zig * radius * 0.16f + x * 0.3f, radius * 0.34f, 0), from + new Vector3(-zig * radius * 0.1f + x * 0.5f, radius * 0.5f, 0), middle + way);
        }
        c.Ball(Gold, middle + new Vector3(0, -radius * 0.24f, radius * 0.24f), radius * 0.2f);
    }

    /// <summary>A chest of bakelite with an eye on it, a coil of copper, and a crown without its jewel.</summary>
    public static Sculpture Body { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass.Lit(-0.1f), new(side * 28, -3, 0), new(14, 7, 34), 2);
        // Centred on -42 and 74 high, the chest runs from -79 to -5, down into its feet. The panel
        // on it ends at z 19 + 2 = 21, the depth at which the eye and the sockets are set.
        c.Block(RadioClay.Bakelite, new(0, -42, 0), new(76, 74, 40), 5);
        c.Block(RadioClay.Bakelite.Lit(0.14f), new(0, -42, 19), new(68, 66, 4), 3);
        Eye(c, new(0, -38.6f, 21));
        foreach (var socket in new[] { LeftSocket, RightSocket })
        {
            c.Ring(Brass.Lit(0.12f), socket, 8, 1.5f);
            c.Ball(new(new(34, 24, 34), Grain.None), socket, new Vector3(7.4f, 7.4f, 0.8f));
            foreach (var side in AnimalParts.Sides)
                c.Ball(Brass, socket + new Vector3(side * 2.4f, 0, 0.8f), 0.9f);
        }
        c.Block(RadioClay.Bakelite.Lit(0.06f), new(0, -80, 0), new(66, 5, 36), 2);
        c.Rod(RadioClay.Ivory, 6, 5, 0, new(0, -80, 0), new(0, -126, 0));
        for (var i = 0; i < 6; i++)
        {
            // The glowing rings in StormNear repeat this height and Coil, so a change here has to
            // be made there too.
            c.Hoop(Copper.Lit(0.2f + i % 2 * 0.08f), -88 - i * 7, Coil(i), 1.6f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(RadioClay.Ivory, 1.2f, 1.2f, 0, new(0, -88 - i * 7, 0), new(side * (Coil(i) - 1), -88 - i * 7, 0));
        }
        c.Turned(Copper, "M0 -126L6 -126L18 -134L20 -137L17 -137L7 -130L0 -129Z", 0.8f);
        foreach (var at in Circle(7, 16.4f, -136))
            c.Bend(Copper.Lit(0.12f), 1.1f, 0.7f, 0, at, at + new Vector3(at.X * 0.12f, -5, at.Z * 0.12f), at + new Vector3(-at.X * 0.08f, -11, -at.Z * 0.08f));
        foreach (var at in Circle(7, 15, -148))
            c.Ball(Brass.Lit(0.2f), at, 1.3f);
    });

    /// <summary>How wide each ring is.</summary>
    public static float Coil(int ring) => 24 - ring * 0.7f;

    /// <summary>Open, and with rays around it: as on the last door, but as small as a hand.</summary>
    private static void Eye(Clay c, Vector3 at)
    {
        // Moves the origin until the method ends. Then Body has its own origin back, which the
        // sockets it draws next depend on.
        using var place = c.At(at.X, at.Y, at.Z);
        c.Cut(Brass.Lit(-0.1f), "M-19 0C-12 -13 12 -13 19 0C12 13 -12 13 -19 0Z", 1.6f, 0.5f);
        c.Cut(RadioClay.Ivory, "M-15 0C-9 -9 9 -9 15 0C9 9 -9 9 -15 0Z", 3, 0.5f);
        c.Ball(Brass.Lit(0.16f), new(0, 0, 1.4f), new Vector3(6, 6, 1.2f));
        c.Ball(Makings.Dark, new(0, 0, 2.4f), new Vector3(3, 3, 0.8f));
        for (var i = -3; i <= 3; i++)
            c.Rod(Brass, 0.9f, 0.5f, 0, new(i * 5.4f, -12.6f + i * i * 0.7f, 0.6f), new(i * 6.8f, -17.4f + i * i * 0.9f, 0.6f));
    }

    public static Sculpture Lever(bool isDown) => new(c =>
    {
        c.Block(Brass.Lit(-0.1f), LeverAt, new(5, 26, 12), 2);
        // Only y differs: the knob is at (54, -82, 18) when up and at (54, -36, 18) when down.
        // Swapping the two parts therefore looks like one lever being pulled.
        var end = LeverAt + (isDown ? new Vector3(12, 20, 10) : new Vector3(12, -26, 10));
        c.Rod(Steel.Lit(0.1f), 1.7f, 1.4f, 0, LeverAt + new Vector3(2, 0, 2), end);
        c.Ball(RadioClay.Signal, end, 4.6f);
    });
}

/// <summary>"You will not touch." Behind it, in chalk, a question mark.</summary>
internal sealed class StormNear() : RadioView(1310, 700, centimetre: 6.1f, above: 5, far: 380)
{
    /// <summary>Where its foot is.</summary>
    private const float Foot = 93, X = 0;

    /// <summary>
    /// Has to stay above the paintings, because static initialisers run in textual order and theirs
    /// call it. The names they ask for are those given to Apart in Build, so rename in both places.
    /// </summary>
    private static readonly StormNear View = new();
    public static Painting Ground { get; } = View.Background("storm-machine-near");
    public static Painting Globe { get; } = View.Part("globe-in-the-crown");
    public static Painting LeftValve { get; } = View.Part("left-valve");
    public static Painting RightValve { get; } = View.Part("right-valve");
    public static Painting Lever { get; } = View.Part("storm-lever");
    public static Painting LeverDown { get; } = View.Part("storm-lever-down");
    public static Painting Glow { get; } = View.Part("rings-that-hum");
    public static Painting[] Flashes { get; } = [View.Part("storm-flash-0"), View.Part("storm-flash-1"), View.Part("storm-flash-2")];
    public static Painting StormInGlobe { get; } = View.Part("storm-in-its-globe");
    public static Painting Storm { get; } = View.Part("small-storm");

    /// <summary>A valve points at the viewer, and a little up.</summary>
    private static readonly Vector3 Down = new(0, 2, 0);

    private static readonly Material Spark = new(new(255, 226, 140), Grain.None) { Glow = 1 };

    protected override void Build(Set set)
    {
        set.Wall(RadioClay.Slate, 0, Foot, -40, 240, 170, 15);
        set.Boards(RadioClay.Bakelite.Lit(-0.1f), 0, Foot, 0, 240, 90, 6, 4);
        set.Shape(c =>              // its order, and who has asked
        {
            // Holds to the end of the lambda, so the board, the hand, the bar and the question
            // mark share this origin, 2 before the wall.
            using var order = c.At(-70, -14, -38);
            c.Block(RadioClay.Bottle.Lit(-0.4f), default, new(30, 30, 1.6f), 1.4f);
            c.Block(RadioClay.Ivory, new(0, 0, 0.6f), new(27, 27, 1.6f), 1);
            c.Sign(RadioClay.Bottle.Lit(-0.4f), "hand", new(0, 0, 1.7f), 20, 0.6f);
            using (c.At(0, 0, 2.4f, roll: 45))
                c.Block(RadioClay.Signal, default, new(28, 2.6f, 1), 0.5f);
            c.QuestionMark(new(24, 0, -0.4f), 22);
        });
        set.Boards(RadioClay.Bakelite.Lit(0.1f), -68, 36, -26, 58, 22, 3, 1);
        // The jars stand at x -86, -68 and -50, on a shelf that runs from -97 to -39. A foreach
        // makes new variables on each pass, so the lambda can hold weather without a copy.
        foreach (var (i, weather) in new Action<Clay>[] { Rains, Snows, Sunny }.Index())          // the first tries
            set.Put(new(c => Jar(c, weather)), -86 + i * 18, 36, -26);
        set.Put(StormMachine.Body, X, Foot, 0);
        // Turns the machine's coordinates into those of the set: the globe, at -140 + 7, comes to
        // 93 - 133 = -40. Sculptures already drawn in the machine's coordinates, such as the lever
        // and the rings, are put at default, which is zero.
        void At(string name, Sculpture thing, Vector3 at, float turn = 0, float nod = 0, float scale = 1) => set.Apart(name, thing, X + at.X, Foot + at.Y, at.Z, turn, nod, 0, scale);
        At("left-valve", VaultClay.Valve, StormMachine.LeftSocket + Down, 0, 80, 1.5f);
        At("right-valve", VaultClay.Valve, StormMachine.RightSocket + Down, 0, 80, 1.5f);
        At("storm-lever", StormMachine.Lever(isDown: false), default);
        At("storm-lever-down", StormMachine.Lever(isDown: true), default);
        // The 7 lowers the globe between the prongs. All three globes need the same offset, or the
        // storm would jump when one replaces another.
        At("globe-in-the-crown", PlatformFinds.Globe, StormMachine.Crown + new Vector3(0, 7, 0));
        At("storm-in-its-globe", StormMachine.SmallStorm, StormMachine.Crown + new Vector3(0, 7, 0));
        At("small-storm", StormMachine.SmallStorm, StormMachine.Crown + new Vector3(0, 7, 0));
        At("rings-that-hum", new(c =>
        {
            // Lies 1.6 outside the middle of the copper, so it shows around it: 25.6 for the first
            // ring, 22.1 for the last.
            for (var i = 0; i < 6; i++)
                c.Hoop(Spark with { Glow = 0.5f }, -88 - i * 7, StormMachine.Coil(i) + 1.6f, 0.5f);
        }), default);
        for (var i = 0; i < 3; i++)
        {
            // A for loop has one i for all its passes. A lambda that ran after the loop would read
            // 3 from it, so each flash gets a copy of its own.
            var number = i;
            At($"storm-flash-{i}", new(c => Flash(c, number)), default);
        }
    }

    private static void Jar(Clay c, Action<Clay> weather)
    {
        // What a weather draws has to fit the glass: 20 high, and about 7 from the axis.
        weather(c);
        c.Turned(Brass, "M0 -20L5.4 -20L5.4 -23L0 -23.4Z", 0.5f);
        c.Turned(Material.Glass with { Clear = 0.74f }, "M0 0L7 0L7.4 -2L7.4 -16L5 -20L0 -20Z", 0.6f);
    }

    private static void Cloud(Clay c, SkiaSharp.SKColor colour)
    {
        foreach (var (x, y, size) in new[] { (-2.8f, -13f, 2.4f), (0, -14.4f, 3), (2.8f, -13, 2.4f) })
            c.Ball(Cloth(colour), new(x, y, 0), size);
    }

    private static void Rains(Clay c)
    {
        Cloud(c, new(112, 138, 184));
        // The drops slant left by 0.4 while they fall 2. The remainders spread them over three
        // heights and two depths, so they don't hang in a row.
        for (var i = 0; i < 7; i++)
            c.Rod(Glaze(new(126, 190, 236)), 0.36f, 0.36f, 0, new(i * 1.3f - 3.9f, -9 + i % 3 * 2, i % 2 * 2), new(i * 1.3f - 4.3f, -7 + i % 3 * 2, i % 2 * 2));
        c.Turned(Glaze(new(84, 150, 206)), "M0 -0.4L6.6 -0.4L6.6 -2.6L0 -2.6Z", 0.4f);
    }

    private static void Snows(Clay c)
    {
        Cloud(c, new(216, 220, 226));
        // A turn of 2.4 radians is about 137.5 degrees, so the flakes climb in a spiral and don't
        // line up above one another.
        for (var i = 0; i < 9; i++)
            c.Ball(White, new(MathF.Sin(i * 2.4f) * 4.4f, -3.4f - i * 0.9f, MathF.Cos(i * 2.4f) * 4.4f), 0.6f);
        c.Ball(White, new(0, -0.6f, 0), new Vector3(6.4f, 2.4f, 6.4f));
        c.Ball(White, new(1.6f, -3.8f, 3), 1.9f);
        c.Ball(White, new(1.6f, -6.4f, 3), 1.3f);
    }

    /// <summary>It was meant to be hail.</summary>
    private static void Sunny(Clay c)
    {
        c.Ball(new(new(255, 206, 96), Grain.None) { Glow = 0.7f }, new(0, -11, 0), 3);
        for (var i = 0; i < 10; i++)
            using (c.At(0, -11, 0, roll: i * 36))
                c.Rod(Glaze(new(250, 190, 70)), 0.5f, 0.3f, 0, new(0, -3.8f, 0), new(0, -5.4f, 0));
    }

    /// <summary>From ring to ring, up to the crown.</summary>
    private static void Flash(Clay c, int number)
    {
        for (var arm = -1; arm <= 1; arm++)
        {
            // The arms are 0.8 apart, and each flash is turned 0.3 further: flash 0 has -1.1, -0.3
            // and 0.5, flash 2 has -0.5, 0.3 and 1.1. With the zigzag of 0.16 that stays within
            // 1.26, less than a quarter turn, so cos is positive and the flash runs on the
            // viewer's side.
            var angle = arm * 0.8f + (number - 1) * 0.3f;
            c.Rod(Spark, 1.1f, 0.6f, 0, [.. Enumerable.Range(0, 9).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(angle + (i % 2 == 0 ? 0.16f : -0.16f));
                // Shrinks from 30 at height -84 to 22 at -84 - 8 * 6.2 = -133.6, in the crown. On
                // the way it stays outside the rings, the widest of which is 24.
                var radius = 30 - i;
                return new Vector3(sin * radius, -84 - i * 6.2f, cos * radius);
            })]);
        }
    }
}
