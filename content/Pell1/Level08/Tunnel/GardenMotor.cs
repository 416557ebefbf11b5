/*
 * Models the motor as separate sculptures that share one set of coordinates: x runs to the right,
 * y is negative upwards from the ground at 0, and a larger z is nearer to the viewer. A part
 * therefore needs no place of its own, and fits wherever the others are put with the same position
 * and turn. GardenMotorNear puts the parts singly, so that they can come and go. Small joins nine
 * of them into one turned motor, and the sculptures after it pick from that by index.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>
/// Half a motor bicycle, half a winch: it drills holes for trees, or it pulls. It looks to the left, and is made part by part,
/// since it has lost most of them: all stand in the same place.
/// </summary>
internal static class GardenMotor
{
    /// <summary>
    /// Back and Front are the x of the two axles, 44 apart, and Hub is the y of both, 10.6 above
    /// the ground.
    /// </summary>
    private const float Back = 21.6f, Front = -22.4f, Hub = -10.6f;

    private static readonly Material Paint = Glaze(new(48, 128, 116)), Pale = Glaze(new(226, 208, 164)),
        Old = new(new(126, 130, 140), Grain.Metal, 1, 0.7f, 0.4f), Canvas = new(new(112, 122, 108), Grain.Cloth, 0.6f, 0.6f),
        Cord = Hemp.Of(new(196, 160, 104));

    /// <summary>
    /// A factor for z: -1 is the far side and 1 the near one. Links uses it for up and down
    /// instead.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    /// <summary>Frame, fork, back wheel and stand.</summary>
    public static Sculpture Frame { get; } = new(c =>
    {
        // Put at ground height and not at Hub, just as FrontWheel does with the same model, so a
        // change to that model shows at both ends.
        using (c.At(Back, 0, 0))
            c.Put(TunnelThings.FrontWheel);
        Vector3 head = new(-14, -31, 0);
        c.Bend(Paint, 1.4f, 1.4f, 0, head + new Vector3(0.6f, 3, 0), new(-11, -16, 0), new(-8, -6.6f, 0), new(4, -5.6f, 0), new(9, -9, 0));
        c.Rod(Paint, 1.5f, 1.2f, 0, new(9, -9, 0), new(11, -27, 0));
        foreach (var side in Sides)
        {
            c.Rod(Paint, 0.95f, 0.8f, 0, new(9, -9, side * 2), new(Back, Hub, side * 3.3f));
            c.Rod(Paint, 0.95f, 0.8f, 0, new(11, -26, side * 2.4f), new(Back, Hub, side * 3.3f));
            c.Ball(Chrome, new(Back, Hub, side * 3.9f), new Vector3(1.3f, 1.3f, 0.9f));
            c.Rod(Chrome, 1.15f, 0.9f, 0, new(-15.2f, -31, side * 3), new(Front, Hub, side * 3));
            c.Rod(Paint, 1.7f, 1.5f, 0, new(-16, -28.4f, side * 3), new(-18.6f, -21, side * 3));
            c.Ball(Old, new(Front, Hub, side * 3), new Vector3(1.7f, 1.7f, 0.8f));
            // On its stand, as long as a wheel is missing.
            c.Rod(Old, 0.9f, 0.8f, 0, new(-5, -6, side * 3), new(-8, -0.6f, side * 8));
        }
        c.Block(Chrome, new(-15.4f, -30.6f, 0), new(3.4f, 1.8f, 9), 0.7f);
        c.Rod(Paint, 2, 2, 0, head + new Vector3(0, 2.4f, 0), head + new Vector3(-0.6f, -3, 0));
        // Over the back wheel.
        c.Bend(Paint, 2.6f, 2.2f, 0, [.. Enumerable.Range(0, 7).Select(i => MathF.SinCos(-0.9f + i * 0.42f))
            .Select(at => new Vector3(Back + at.Sin * 13.6f, Hub - at.Cos * 13.6f, 0))]);
    });

    /// <summary>A tank like a drop, and its brass plate with the keyhole.</summary>
    public static Sculpture Tank { get; } = new(c =>
    {
        c.Ball(Paint, new(-6.4f, -33, 0), new Vector3(7.6f, 4.8f, 5.2f));
        c.Ball(Paint, new(1.6f, -31.6f, 0), new Vector3(8, 3, 3.4f), join: 4);
        // Skin gives the stripe's points on the tank's near side, so that it follows the two
        // balls, which have to be there first.
        c.Bend(Pale, 0.5f, 0.4f, 0, [.. new[] { -11f, -7, -3, 1, 5 }.Select(x => c.Skin(new(x, -31.6f, 0), new(0, 0.25f, 1)))]);
        c.Rod(Chrome, 1.7f, 1.7f, 0, new(-7, -37.4f, 0), new(-7, -38.6f, 0));
        using (c.At(-7, -33.4f, 5, nod: 90))
            c.Turned(Brass, "M0 -0.9L2.7 -0.9L3.1 0L3.1 0.6L0 0.6Z", 0.2f);
        // The keyhole lies at x -7 like the plate behind it. Key is placed there by numbers of its
        // own, so move them together.
        c.Ball(Dark, new(-7, -34, 6), new Vector3(0.8f, 0.8f, 0.3f));
        c.Block(Dark, new(-7, -32.7f, 6), new(0.7f, 2, 0.5f), 0.2f);
    });

    /// <summary>And a horn without a ball.</summary>
    public static Sculpture Handlebars { get; } = new(c =>
    {
        foreach (var side in Sides)
        {
            c.Bend(Chrome, 0.85f, 0.85f, 0, new(-14.8f, -34, 0), new(-15.6f, -38, side * 4), new(-13, -40, side * 10), new(-8.6f, -39, side * 13));
            c.Rod(Rubber, 1.35f, 1.5f, 0, new(-9.6f, -39.2f, side * 12.4f), new(-4.4f, -38.2f, side * 14.4f));
        }
        c.Rod(Chrome, 1.2f, 1.2f, 0, new(-14.6f, -30, 0), new(-14.8f, -35, 0));
        // The lamp, and the horn beside it.
        using (c.At(-19.4f, -33.4f, 0, roll: -90))
        {
            // Modelled upright with the glass at the top. The roll of -90 lays that end to the
            // left, where the motor looks.
            c.Turned(Chrome, "M0 3.6C2.6 3.4 3.8 1 3.9 -1.6L0 -1.6Z", 0.4f);
            c.Ball(Glaze(new(246, 226, 170)), new(0, -1.6f, 0), new Vector3(3.3f, 1.1f, 3.3f));
            c.Hoop(Brass, -1.6f, 3.7f, 0.5f);
        }
        using (c.At(-15, -41.4f, 5.4f, turn: 14, roll: -84))
        {
            c.Turned(Brass, "M0 6L0.9 6L1 0C1.2 -2.6 2 -4.4 4 -5.4L0 -5.4Z", 0.25f);
            c.Hoop(Brass.Lit(0.1f), -5.3f, 3.9f, 0.4f);
            c.Ball(Dark, new(0, -5.6f, 0), new Vector3(2.8f, 0.5f, 2.8f));
        }
    });

    public static Sculpture Saddle { get; } = new(c =>
    {
        // Two springs of four rings, each ring 1.1 above the last, from y -27 to -30.3 just under
        // the seat. The nod of 90 lays them flat.
        foreach (var side in Sides)
            for (var lap = 0; lap < 4; lap++)
                using (c.At(14.4f, -27 - lap * 1.1f, side * 2.6f, nod: 90))
                    c.Ring(Steel, default, 1.3f, 0.35f);
        c.Ball(Hide, new(13.6f, -33, 0), new Vector3(5.6f, 2.3f, 5.4f));
        c.Ball(Hide, new(7.6f, -33, 0), new Vector3(5, 1.7f, 2.4f), join: 3);
        c.Ball(Brass, new(16.4f, -33.6f, 4.2f), 0.6f);
    });

    /// <summary>Fins, a crankcase, the swallow's maker's plate, and a dry chain.</summary>
    public static Sculpture Engine { get; } = new(c =>
    {
        c.Ball(Old, new(-0.6f, -10.4f, 0), new Vector3(7.6f, 5.8f, 4.8f));
        c.Ball(Old, new(6, -10, 0), new Vector3(4.6f, 4.4f, 4.4f), join: 2);
        using (c.At(-2.4f, -13, 0, roll: -16))
        {
            c.Rod(Old.Lit(-0.2f), 3.6f, 3.6f, 0, new(0, 0, 0), new(0, -9.6f, 0));
            // Six fins, 1.45 apart, in turn 10.6 and 9.6 wide.
            for (var i = 0; i < 6; i++)
                c.Block(Steel.Lit(0.05f), new(0, -2.4f - i * 1.45f, 0), new(10.6f - i % 2, 0.8f, 9.4f), 0.4f);
            c.Block(Old.Lit(0.1f), new(0, -11, 0), new(7.6f, 1.8f, 7), 0.8f);
            // The seat of the spark plug. With the cylinder's lean of -16 its foot comes to about
            // x -8.4, y -22.5, which is where Plug is put: change the lean or the place, and Plug
            // has to follow.
            c.Rod(Dark, 1, 1, 0, new(-3.2f, -10.8f, 2.8f), new(-3.9f, -11.5f, 3.6f));
        }
        using (c.At(-1.6f, -10.4f, 4.6f, nod: 90))
            c.Turned(Brass, "M0 -0.7L2.9 -0.7L3.3 0L3.3 0.6L0 0.6Z", 0.2f);
        c.Bend(Dark, 0.5f, 0.3f, 0, new(-3.4f, -11.8f, 5.4f), new(-1.4f, -10.2f, 5.6f), new(0.8f, -11.6f, 5.4f));
        c.Bend(Dark, 0.4f, 0.3f, 0, new(-1.4f, -10.2f, 5.6f), new(-1.8f, -8.4f, 5.4f));
        foreach (var (x, radius) in new[] { (7f, 2.7f), (Back, 3.6f) })
            c.Ring(Old.Lit(-0.25f), new(x, Hub, 4.9f), radius, 0.55f);
        // The dry chain belongs to the engine and stays there. Chain is laid over it and does not
        // replace it.
        Links(c, new(new(104, 74, 58), Grain.Stone, 0.6f, 0.8f, 0.1f));
    });

    /// <summary>Greased, the chain shines.</summary>
    public static Sculpture Chain { get; } = new(c => Links(c, Material.Gilt, 0.16f));

    /// <summary>
    /// Draws the chain for both Engine and Chain. With more above 0 the beads get thicker and come
    /// nearer to the viewer by the same amount, so at 0.16 the greased chain covers the dry one
    /// instead of mingling with it.
    /// </summary>
    private static void Links(Clay c, Material metal, float more = 0)
    {
        foreach (var side in Sides)
        {
            // Here side means the upper run (-1) and the lower one (1). The ends lie 2.8 and 3.7
            // from the hub's height, 0.1 outside the two cogs that Engine draws with 2.7 and 3.6.
            Vector3 from = new(7, Hub + side * 2.8f, 5 + more), to = new(Back, Hub + side * 3.7f, 5 + more);
            // Twelve beads, with one at either end: i / 11f goes from 0 to 1. Without the f it
            // would be a whole-number division, and eleven beads would lie on the first spot.
            for (var i = 0; i <= 11; i++)
                c.Ball(metal, Vector3.Lerp(from, to, i / 11f), new Vector3(0.76f + more, 0.6f + more, 0.6f));
            c.Rod(metal.Lit(-0.2f), 0.36f, 0.36f, 0, from, to);
        }
    }

    /// <summary>Behind the saddle a drum for a rope, and over it the plate with a drill and a hook.</summary>
    public static Sculpture Winch { get; } = new(c =>
    {
        foreach (var side in Sides)
            c.Bend(Old, 0.8f, 0.8f, 0, new(12, -27, side * 4), new(24, -27.4f, side * 5), new(38, -27, side * 5));
        c.Rod(Old, 0.9f, 0.9f, 0, new(Back + 2, Hub, 4.4f), new(36, -25, 5));
        foreach (var z in new[] { -5.4f, 5.4f })
            using (c.At(36, -23.4f, z, nod: 90))
                c.Turned(Paint, "M0 -0.5L4.8 -0.5L4.8 0.5L0 0.5Z", 0.3f);
        // Seven turns of rope from z -4.3 to about 4.3, which keeps them between the drum's two
        // discs at -5.4 and 5.4. The shade goes from -0.05 to 0.05 and back, so that the turns can
        // be told apart.
        for (var i = 0; i < 7; i++)
            c.Ring(Cord.Lit(i % 2 * 0.1f - 0.05f), new(36, -23.4f, i * 1.44f - 4.3f), 2.8f, 0.85f);
        c.Ball(Chrome, new(36, -23.4f, 6.2f), new Vector3(1.3f, 1.3f, 0.8f));
        c.Block(Pale, new(28.6f, -34.4f, 0), new(15, 12.6f, 8), 1.3f);
        // The lever's slot. Lever has its foot in the middle of it, at x 28.6.
        c.Block(Dark, new(28.6f, -30.6f, 4), new(10, 1.2f, 0.6f), 0.3f);
        // An auger, and a fishhook.
        c.Rod(Dark, 0.45f, 0.45f, 0, new(22.8f, -39, 4.2f), new(26.6f, -39, 4.2f));
        c.Rod(Dark, 0.4f, 0.3f, 0, new(24.7f, -39, 4.2f), new(24.7f, -33, 4.2f));
        for (var i = 0; i < 3; i++)
            c.Rod(Dark, 0.4f, 0.3f, 0, new(23.5f, -36.6f + i * 1.3f, 4.3f), new(25.9f, -37.2f + i * 1.3f, 4.3f));
        c.Bend(Dark, 0.45f, 0.4f, 0, new(33.4f, -39, 4.2f), new(33.4f, -35, 4.2f), new(32, -33.4f, 4.2f), new(30.4f, -34.6f, 4.2f),
            new(30.6f, -36.4f, 4.2f));
        c.Ring(Dark, new(33.4f, -39.4f, 4.2f), 0.6f, 0.3f);
    });

    /// <param name="pulls">It points at the hook, else at the drill.</param>
    public static Sculpture Lever(bool pulls) => new(c =>
    {
        // The foot is the same either way, and the top goes 3.8 to the left or right of it: to
        // 24.8 under the drill, whose stem is at 24.7, or to 32.4 under the hook. Each call models
        // a new lever, unlike the properties around it.
        Vector3 top = new(pulls ? 32.4f : 24.8f, -31.6f, 8.4f);
        c.Rod(Chrome, 0.7f, 0.6f, 0, new(28.6f, -30.4f, 4), top);
        c.Ball(Glaze(new(206, 54, 48)), top, 1.6f);
    });

    public static Sculpture FrontWheel { get; } = new(c =>
    {
        using (c.At(Front, 0, 0))
            c.Put(TunnelThings.FrontWheel);
        c.Ball(Chrome, new(Front, Hub, 4), new Vector3(1.3f, 1.3f, 1));
    });

    /// <summary>From the engine's foot along the near side.</summary>
    public static Sculpture Exhaust { get; } = new(c =>
    {
        using (c.At(17, -1.6f, 8, roll: -3))
            c.Put(TunnelThings.ExhaustPipe);
    });

    public static Sculpture Plug { get; } = new(c =>
    {
        using (c.At(-8.4f, -22.6f, 3, roll: -52, scale: 0.26f))
            c.Put(TunnelThings.SparkPlug);
    });

    /// <summary>Stuck between the legs of the fork.</summary>
    public static Sculpture Ball { get; } = new(c =>
    {
        using (c.At(-19.6f, -11.6f, 0.6f, roll: 14, scale: 0.82f))
            c.Put(TunnelThings.HornBall);
    });

    public static Sculpture Wedge { get; } = new(c =>
    {
        // Lies on the ground from x 3.6, where it is thin, to 13.6, where it is 5 high, with the
        // thick end towards the back wheel.
        using (c.At(9, 0, 3))
            c.Cut(Ash.Of(new(196, 96, 66)), "M-5.4 0L4.6 0L4.6 -5Z", 7, 0.5f);
    });

    public static Sculpture Key { get; } = new(c =>
    {
        // The order of the two matters. The outer one goes to the keyhole, turns and halves the
        // size; the inner one shifts the key in its own measure, so that -8 and 4 become 4 and 2
        // on the motor, and the key turns about the keyhole and not about its own origin.
        using (c.At(-7, -33.6f, 8.6f, turn: 60, scale: 0.5f))
        using (c.At(-8, 4, 0))
            c.Put(TunnelThings.MotorKey);
    });

    public static Sculpture Rope { get; } = new(c =>
        c.Bend(Cord.Lit(0.1f), 0.85f, 0.85f, 0, new(36, -26.4f, 1), new(44, -25, 4), new(54, -22, 12), new(84, -18, 26)));

    /// <summary>Old canvas over tank, saddle and winch. Lamp and handlebars look out in front, and the wheels below.</summary>
    public static Sculpture Tarpaulin { get; } = new(c => c.Cover(new(below =>
    {
        // Rough bodies for the cloth to lie on, larger than what they stand for: the last is 18 by
        // 15 by 12 around the winch's plate of 15 by 12.6 by 8. The foot at -13 ends the cloth 13
        // above the ground.
        below.Ball(Canvas, new(-4, -32, 0), new Vector3(12, 8, 8.4f));
        below.Ball(Canvas, new(12.6f, -29, 0), new Vector3(9, 7, 7));
        below.Ball(Canvas, new(-1, -15, 0), new Vector3(12, 10, 8.4f));
        below.Block(Canvas, new(31, -24, 0), new(18, 20, 20), 4);
        below.Block(Canvas, new(28.6f, -34.6f, 0), new(18, 15, 12), 3);
    }), Canvas, Canvas.Lit(0.24f), foot: -13, folds: 2));

    /// <summary>All that has stayed. What comes later is a thing of its own: see <see cref="SmallInTheRoom"/>.</summary>
    private static readonly Sculpture Small = new(c =>
    {
        // The order is a rule: Later counts in it. FrontWheel is 6, Exhaust 7 and Tarpaulin 8, so
        // a new part that stays needs Later to go up by one, and has to come before these three.
        foreach (var part in new[] { Frame, Tank, Handlebars, Saddle, Engine, Winch, FrontWheel, Exhaust, Tarpaulin })
            using (c.At(0, 0, 0, turn: Turn))
                c.Put(part);
    });

    /// <summary>Its front comes a little towards the viewer.</summary>
    public const float Turn = 22;

    private const int Later = 6;

    /// <summary>
    /// Small has to be declared above this, since Without is called on it while the class is being
    /// initialised.
    /// </summary>
    public static Sculpture Remains { get; } = Small.Without(Later, Later + 1, Later + 2);

    /// <summary>
    /// Without and Only both count in the full list. Taking some out does not move the numbers of
    /// the rest, or Later + 2 would miss the tarpaulin further down.
    /// </summary>
    public static Sculpture WheelOnly { get; } = Small.Without(Later + 1, Later + 2).Only(Later);

    public static Sculpture ExhaustOnly { get; } = Small.Without(Later, Later + 2).Only(Later + 1);

    public static Sculpture TarpaulinOnly { get; } = Small.Without(Later, Later + 1).Only(Later + 2);
}
