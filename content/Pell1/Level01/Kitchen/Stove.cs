/*
 * Runs the brewing of the tonic and models the range it happens on. AtStove places the hidden
 * pictures first, then adds four steps that must be done in order: the valve wheel on its pipe,
 * then three sprigs in the pot. Each step has a clip that brings up its pictures, and the third
 * sprig's clip carries the rest of the brewing. Stove supplies those pictures from one set: Build
 * shapes the solid things, Air adds glow, steam and the ladle. Positions are shared through Top,
 * PotX, Water0 and FlaskX, so that water, sprigs, tonic and flames stay with the pot.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>
    /// Must outlast the brewing clip, whose last sound comes at 6.2 seconds.
    /// </summary>
    private const float BrewingSeconds = 7.5f;

    /// <summary>
    /// Creates things before the steps because the clips refer to them. The caller gets the shot
    /// back with its steps already attached.
    /// </summary>
    private ZoomShot AtStove()
    {
        var spot = kitchen.ByLight.Group("stove spot");
        forTheJourney = garage.Group("for the journey").Hidden();
        var tonic = kitchen.ByLight.Part(KitchenRoom.Tonic).Says("Pell_L1_Tonic").Hidden();
        var stove = ZoomShot(7, spot.Area("stove", 850, 560, 180, 300).Hidden(), Stove.Ground);
        stove.Area("gas", 60, 610, 400, 120).Says("Pell_L1_Gas");
        var range = stove.Group("range");
        // The wheel is dropped on the place its own picture will fill; the pot takes a plain
        // rectangle, wider than the pot, so a drop need not be exact.
        var (pipe, pot) = (range.Over(Stove.ValveWheel), range.Spot("pot", 560, 300, 520, 420));
        var wheel = stove.Part(Stove.ValveWheel).Hidden();
        // Sets the turning point to the spindle. Without it the spins in the clips would not be
        // sure to keep the wheel on its axle.
        TurnsAbout(wheel, Stove.ValveWheel, Stove.Spindle);
        kitchen.ByLight.FromAfar(838, 558, width: 193, wheel);
        var water = stove.Part(Stove.Water).Hidden();
        // The order counts: AddSprig uses its number as the index into this list.
        Thing[] sprigs =
            [stove.Part(Stove.Sprig1).Hidden(), stove.Part(Stove.Sprig2).Hidden(), stove.Part(Stove.Sprig3).Hidden()];
        var tonicInThePot = stove.Part(Stove.Tonic).Hidden();
        var (flames, steam) = (stove.Part(Stove.Flames).Hidden(), stove.Part(Stove.Steam).Hidden());
        Thing[] flask = [.. Stove.Flask.Select(filled => stove.Part(filled).Hidden())];
        var ladle = stove.Part(Stove.Ladle).Hidden();

        // With inOrder the steps follow the order of the Drop calls below, so moving one changes
        // the puzzle.
        var brewing = StepsOn(31, range, inOrder: true);
        // The wheel appears by 0.2, makes half a turn from 0.3 to 1, and water runs from 0.9, just
        // before it stops. The wrong wheel and a sprig that comes too early get answers of their
        // own.
        brewing.Drop(ValveWheel, pipe).Later().Says("Pell_L1_Inter_4").Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Appear(wheel, until: 0.2f).Spin(wheel, -180, 0.3f, 1).Appear(water, 0.9f)
                .At(0.9f, Sound(HouseSounds.WaterDrop).Play)).SaysFirst("Pell_L1_ReadFirst")
            .Refuses("Pell_L1_WheelTooBig", HandWheel).Refuses("Pell_L1_WaterFirst", Hawthorn);
        // The first two sprigs use the short clip; the third follows below with the long one.
        for (var i = 0; i < 2; i++)
            AddSprig(i);
        // The tap is shut, the gas lit; what was water is medicine, and fills the flask.
        AddSprig(2, BrewingSeconds, clip => clip.Spin(wheel, 180, 0.7f, 1.3f).At(0.7f, Sound(HouseSounds.GearTurns).Play)
                .Appear(flames, 1.4f, 1.8f).Vanish(water, 1.1f, 1.5f).Appear(tonicInThePot, 1, 3).Appear(steam, 2, 3)
                .At(2, Hub.ShowAlphaText, "Pell_L1_TenMinutes")
                .Show(flask[0], 3.8f).At(3.8f, Sound(HouseSounds.GlassClink).Play).Appear(ladle, 4.2f, 4.5f).Frames(flask, 4.5f, 5.7f).At(4.5f, Sound(HouseSounds.WaterDrop).Play)
                .At(5.2f, Sound(HouseSounds.WaterDrop).Play).Vanish(ladle, 5.9f, 6.2f).At(6.2f, Sound(HouseSounds.GlassClink).Play))
            .Hides(spot).Shows(tonic, forTheJourney.Part(GarageRoom.Tonic).Says("Pell_L1_TonicFlask").Hidden()).ThenCloses(0.6f)
            .Started.Calls(script.ShowTaskOneCompleted);
        stove.Trigger.SaysAfterwards("Pell_L1_Tonic");
        return stove;

        // Adds one step and returns it, so the last call can chain more onto it. As i is a
        // parameter, each clip keeps its own number; a lambda written straight into the loop would
        // share the loop's variable and could find it already at 2.
        Step AddSprig(int i, float seconds = 0.5f, Action<AnimationClip>? then = null) =>
            brewing.Drop(Hawthorn, pot).Says("Pell_L1_Inter_53").Sounds(HouseSounds.WaterDrop).Plays(seconds, clip =>
            {
                clip.Appear(sprigs[i], until: 0.5f);
                // The extra moves join the clip that already holds the sprig; the first two calls
                // pass none.
                then?.Invoke(clip);
            });
    }
}

/// <summary>The range: a pipe with an empty spindle at the left, the copper pot under its tap at the right.</summary>
internal sealed class Stove() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 18, far: 240)
{
    /// <summary>
    /// Top, PotX and Water0 are in units of the set, with heights growing downwards, so a smaller
    /// number is higher. FlaskX is in the picture's own coordinates, as Air needs it.
    /// </summary>
    private const float Top = 23.6f, PotX = 19, Water0 = 5.4f, FlaskX = 424;
    /// <summary>
    /// Sets both the number of flask pictures and the steps of filling; it must be at least 2, or
    /// the division in Build has a zero below the line.
    /// </summary>
    private const int Levels = 4;

    /// <summary>Where the wheel of the tap turns.</summary>
    public static readonly SKPoint Spindle = new(270, 330);

    private static readonly Material Pipe = Material.Copper.Lit(-0.06f), Iron = new(new(96, 100, 116), Grain.Stone, 1, 0.4f, 0.4f),
        Wet = Makings.Glass(new(92, 136, 156));

    /// <summary>
    /// Stands before the paintings because static members are set from top to bottom and these call
    /// it.
    /// </summary>
    private static readonly Stove View = new();
    public static Painting Ground { get; } = View.Background("stove");
    /// <summary>The red wheel on its spindle. It can turn about the middle of its picture.</summary>
    public static Painting ValveWheel { get; } = View.Part("stove-valve-wheel");
    /// <summary>Water that runs into the pot.</summary>
    public static Painting Water { get; } = View.Part("stove-water");
    /// <summary>The first sprig in the pot.</summary>
    public static Painting Sprig1 { get; } = View.Part("stove-sprig-1");
    /// <summary>The second.</summary>
    public static Painting Sprig2 { get; } = View.Part("stove-sprig-2");
    /// <summary>The third.</summary>
    public static Painting Sprig3 { get; } = View.Part("stove-sprig-3");
    /// <summary>Steam over the pot when the tonic boils.</summary>
    public static Painting Steam { get; } = View.Part("stove-steam");

    /// <summary>The hawthorn has coloured the water, and the tap is shut.</summary>
    public static Painting Tonic { get; } = View.Part("stove-tonic");
    /// <summary>Gas burns below the pot.</summary>
    public static Painting Flames { get; } = View.Part("stove-flames");
    /// <summary>The flask for the tonic, from empty to full.</summary>
    public static IReadOnlyList<Painting> Flask { get; } = [.. Enumerable.Range(0, Levels).Select(level => View.Part($"stove-flask-{level}"))];
    /// <summary>A ladle, pouring into the flask.</summary>
    public static Painting Ladle { get; } = View.Part("stove-ladle");

    /// <summary>The tonic, wherever it is seen.</summary>
    public static readonly SKColor Red = new(196, 60, 60);

    protected override void Build(Set set)
    {
        set.Tiles(-30, 17, -14);
        set.Shape(Range);
        set.Shape(Pipes);
        set.Shape(Pot);
        // Parts such as this are placed at zero since their shapes already use the coordinates of
        // the set.
        set.Apart("stove-water", new(c =>
        {
            Surface(c, Wet, 0);
            // Three rings 0.1 above the water, thinner the wider they are, like ripples around the
            // stream.
            foreach (var (radius, thick) in new[] { (4f, 0.3f), (8, 0.22f), (12.6f, 0.16f) })
                c.Hoop(Wet.Lit(0.4f), Water0 - 0.1f, radius, thick, PotX);
            // The stream starts at -15, where Pipes puts the mouth of the tap, and narrows on its
            // way down to the water.
            c.Rod(Makings.Glass(new(206, 232, 240)) with { Clear = 0.25f }, 1.7f, 1.3f, 0, new(PotX, -15, 0), new(PotX, Water0, 0));
        }), 0, 0, 0);
        // Offsets are from the middle of the pot, and the different turns keep the three sprigs
        // from looking alike.
        foreach (var (number, x, z, turn) in new[] { (1, -5f, -13f, -64f), (2, 8, -8, 52), (3, -8, -2, 96) })
            set.Apart($"stove-sprig-{number}", new(c =>
            {
                using (c.At(PotX + x, Water0 - 0.6f, z, turn))
                    c.Put(Set.Lying(HouseFinds.Hawthorn));
                // Comes after the sprig is put in: it takes off what lies under the surface, so
                // the sprig seems to float.
                c.CutBelow(Water0 - 0.2f);
            }), 0, 0, 0);
        set.Apart("stove-tonic", new(c =>
        {
            var red = Makings.Glass(Red);
            // Lies 0.3 higher than the water, so it covers the water while one fades into the
            // other.
            Surface(c, red, 0.3f);
            foreach (var (x, z, size) in new[] { (-13f, 4f, 1.3f), (-7, 11, 0.9f), (3, -6, 1.1f), (11, 6, 1.4f), (-2, 14, 0.8f), (15, -5, 1), (-9, -9, 1) })
                c.Ball(red.Lit(0.3f), new(PotX + x, Water0 - 0.4f, z), new Vector3(size, size * 0.7f, size));
        }), 0, 0, 0);
        set.Apart("stove-flames", new(c =>
        {
            // Fifteen flames on the front of a circle of radius 25, just outside the pot's 24,
            // from -1.4 to 1.4 radians.
            for (var i = -7; i <= 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 0.2f);
                // The remainder runs 0, 1, 2, 3 and starts again, so the heights go 4.4, 5.1, 5.8,
                // 6.5 and repeat. Adding 7 keeps it from being negative.
                var (x, z, high) = (PotX + sin * 25, cos * 25, 4.4f + (i + 7) * 5 % 4 * 0.7f);
                c.Rod(Makings.Glaze(new(80, 130, 250)) with { Glow = 0.8f }, 1.3f, 0.15f, 0, new(x, Top - 0.4f, z), new(x, Top - high, z - 0.4f));
            }
        }), 0, 0, 0);
        for (var level = 0; level < Levels; level++)
        {
            // From 0 to 1 in equal steps: 0, 0.33, 0.67 and 1. The 1f is needed, as whole division
            // would give 0 for the middle two.
            var full = level / (Levels - 1f);
            // Turns the picture's x into the set's: (424 - 630) / 10 = -20.6, where 10 is the
            // centimetre given to the base. Change one and the other must follow.
            set.Apart($"stove-flask-{level}", new(c => Bottle(c, full)), (FlaskX - 630) / 10, Top, 22);
        }
        // Here -37.6 and -4.4 are the place of the valve in Pipes; move the two together, and
        // Spindle with them.
        set.Apart("stove-valve-wheel", HouseFinds.ValveWheel, -37.6f, -4.4f + 11.6f, -12, scale: 1.3f);
    }

    /// <summary>What fills the pot to its mark.</summary>
    private static void Surface(Clay c, Material m, float higher)
    {
        // Subtracting raises the surface. Its radius of 23.2 just fits the pot's hollow, which is
        // about that wide at this height.
        using var there = c.At(PotX, Water0 - higher, 0);
        c.Turned(m, "M0 0L23.2 0L23.2 1L0 1Z", 0.1f);
    }

    private static void Range(Clay c)
    {
        // Six high with its middle at Top + 3, so its upper face lies exactly at Top, where
        // burners and flask are set.
        c.Block(Iron, new(0, Top + 3, 2), new(150, 6, 64), 1.6f);
        c.Block(Iron.Lit(-0.2f), new(0, Top + 18, 0), new(150, 26, 60), 1);
        c.Rod(Material.Brass, 1.3f, 1.3f, 0, new(-75, Top + 7.4f, 38), new(75, Top + 7.4f, 38));
        foreach (var x in new[] { -62f, -20, 22, 62 })
            c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(x, Top + 7, 33), new(x, Top + 7.4f, 38));
        foreach (var x in new[] { -38f, PotX })         // a burner, and the iron star that a pot stands on
        {
            using var there = c.At(x, Top, 2);
            c.Turned(Makings.Dark, "M0 0L13 0L13 -0.5L0 -0.5Z", 0.2f);
            c.Turned(Iron.Lit(0.1f), "M0 0L5 0L4.4 -1.2L0 -1.4Z", 0.3f);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(Material.Brass, new(sin * 4.7f, -0.7f, cos * 4.7f), 0.4f);
            }
            c.Hoop(Iron.Lit(0.2f), -1.4f, 14, 0.7f);
            for (var i = 0; i < 4; i++)
            {
                // 0.78 is about an eighth of a turn, so the four arms of the star stand
                // diagonally.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 + 0.78f);
                c.Rod(Iron.Lit(0.2f), 0.8f, 0.7f, 0, new(sin * 15, -1, cos * 15), new(sin * 6, -1.6f, cos * 6));
            }
        }
        c.Ball(Makings.Glaze(new(206, 186, 150)), new(-62, Top - 1, 10), new Vector3(1.2f, 1, 1));          // a bean got away
        using (c.At(-59, Top, -14, 30, scale: 0.9f))
            c.Put(Finds.Salt);
    }

    /// <summary>Up the wall, across, and out over the pot. The spindle of its valve waits for a wheel.</summary>
    private static void Pipes(Clay c)
    {
        // The depth at which the pipes run along the wall; elbow and valve are measured from it.
        const float wall = -26;
        c.Rod(Pipe, 2.5f, 2.5f, 0, new(-38, -60, wall), new(-38, Top, wall));
        c.Rod(Pipe, 2.2f, 2.2f, 0, new(-38, -22, wall), new(PotX - 3, -22, wall));
        // Starts where the straight pipe ends, at PotX - 3, and swings from the wall out to depth
        // 0, above the middle of the pot.
        c.Bend(Pipe, 2.2f, 2.2f, 0, new(PotX - 3, -22, wall), new(PotX, -22, wall + 3), new(PotX, -22.6f, -12), new(PotX, -22, -3), new(PotX, -20, 0), new(PotX, -17, 0));
        using (c.At(PotX, -15, 0))
            c.Turned(Material.Brass, "M0 0L2.4 0L3 -4L0 -4Z", 0.4f);
        foreach (var x in new[] { -30f, 6 })
            using (c.At(x, -22, wall, roll: 90))
                c.Turned(Material.Brass, "M0 -1.6L3 -1.6L3 1.6L0 1.6Z", 0.4f);
        c.Ball(Material.Brass.Lit(-0.1f), new(-38, -22, wall), new Vector3(3.6f, 3.6f, 3.6f));
        // Tipped by 90, so the shape turned around an upright axis points out from the wall.
        using (c.At(-37.6f, -4.4f, wall + 1, nod: 90))
        {
            c.Turned(Material.Brass.Lit(-0.14f), "M0 0L6 0L5.6 -5L4 -7L0 -7Z", 0.5f);
            c.Turned(Material.Brass, "M0 -6L2.6 -6L2.2 -10L0 -10Z", 0.3f);
        }
        // The square end reaches forward to depth -12, the depth at which the wheel is set.
        c.Block(Material.Steel.Lit(0.2f), new(-37.6f, -4.4f, wall + 12), new(2.4f, 2.4f, 4), 0.3f);
    }

    private static void Pot(Clay c)
    {
        var copper = Material.Copper.Lit(0.04f);
        using var there = c.At(PotX, Top - 1.8f, 0);
        c.Turned(copper, "M0 0L21 0C23.4 -0.4 24 -2 24 -4L24.4 -22L0 -22Z", 0.5f);
        // Hollows the body just made, so it must follow it. The wall left at the rim is 1 thick,
        // and the cut goes on above the rim so that the pot is open.
        c.Turned(copper.Lit(-0.24f), "M0 -1.4L20.4 -1.4C22.4 -1.8 23 -3 23 -5L23.4 -24L0 -24Z", 0.3f, cut: true);
        c.Hoop(copper.Lit(0.12f), -22, 24, 0.8f);
        // One side is worked out and mirrored by the sign, so both handles stay equal.
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Material.Brass, 1.1f, 1.1f, 0, new(side * 23.6f, -17, 4), new(side * 29, -18, 5), new(side * 30.4f, -14.6f, 5), new(side * 29, -11.4f, 5),
                new(side * 23.6f, -12, 4));
            foreach (var y in new[] { -17f, -12 })
                c.Ball(Material.Brass, new(side * 23.8f, y, 4.4f), 1.5f);
        }
        c.Blush(copper, new(80, 52, 60, 150), new(-8, 0, 23), 11);
    }

    private static void Bottle(Clay c, float full)
    {
        // An empty flask gets no filling at all, only glass.
        if (full > 0)
        {
            var high = 2 + full * 13;
            // Above a height of 4 the filling narrows with the shoulder of the bottle. Full is 15
            // high and 8 - 11 * 0.42 = 3.38 wide; a third full is 6.33 high and 7.02 wide.
            var wide = 8 - MathF.Max(0, high - 4) * 0.42f;
            // The path needs decimal points whatever the language of the machine, hence the
            // invariant text.
            c.Turned(Makings.Glass(Red), FormattableString.Invariant($"M0 -1L7.6 -1C8.4 -1.6 8.4 -3 8 -4L{wide} {-high}L0 {-high}Z"), 0.2f);
        }
        c.Turned(Material.Glass, "M0 0L8.4 0C9.4 -1 9.4 -3 8.8 -4.4L3.2 -18L3.2 -25L4 -26L0 -26Z", 0.3f);
        c.Hoop(Makings.Glass(new(214, 232, 236)), -25.6f, 3.4f, 0.5f);
    }

    protected override void Air(Scenery s)
    {
        // Uses the name that Build gives to the flames, so this glow belongs to the same picture.
        s.Apart("stove-flames", p => p.Later(q => q.Glow(820, 726, 250, new(90, 140, 255), 0.3f)));
        s.Apart("stove-ladle", p =>
        {
            // The pouring stream falls from 418 to 560 along FlaskX, so it stays over the flask if
            // that constant changes.
            p.Strand($"M{FlaskX + 2} 418C{FlaskX + 6} 430 {FlaskX + 4} 450 {FlaskX + 2} 560", Red.Lit(0.1f), 9);
            p.Put(new Prop(Finds.Ladle) { Turn = 64 }, FlaskX + 52, 464, 230, Footing.Free);
        });
        s.Apart("stove-steam", p =>
        {
            foreach (var (wisp, width) in new[] { ("M690 400C640 330 740 280 690 200C660 140 720 100 700 40", 46f),
                ("M880 400C940 320 840 260 900 170C930 110 880 60 900 10", 54), ("M1000 410C970 340 1040 290 1000 220", 36) })
                using (var line = Paths.Parse(wisp))
                    p.SoftLine(line, new SKColor(236, 240, 240).Fade(0.34f), width, width * 0.42f);
        });
    }
}
