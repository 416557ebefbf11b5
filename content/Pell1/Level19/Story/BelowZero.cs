/*
 * Plays a timed scene in which she walks up a night street, the picture goes black, and a goods
 * lift takes her down. BelowZero builds the clip from paintings that NightStreet and GoodsLift
 * hold in static properties. Each of those sets lights, models and tints its own picture through
 * Light, Build and, for the street, Air. A movable piece is named in Build by Apart and fetched by
 * View.Part under the same name, so both strings must change together. The lift hangs as a hidden
 * group inside the street's group, so the one returned object carries both places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>She follows the straw to a door with a paw on it, and greets a lift.</summary>
    private SceneObject BelowZero()
    {
        // Marks on the clip in seconds: the lift appears, its gates start to close, they have met,
        // and the clip ends. Nearly every other time is reckoned from these, so the needle runs
        // from sinks + 0.4 to seconds - 1.6, which is 7.8 to 11.8. The passing floors hang on
        // sinks alone and do not stretch when seconds grows.
        const float lift = 4.6f, shut = 6.4f, sinks = 7.4f, seconds = 13.4f;
        var (street, clip) = CutScene(NightStreet.Ground, seconds);
        var steps = NightStreet.Steps.Select(step => street.Part(step).Hidden()).ToArray();
        // Both drawings of her get the same path, so exchanging one for the other never makes her
        // jump. Offset zero is where Build stood her, near the door; she sets out 620 to the left
        // of it.
        foreach (var step in steps)
            clip.Shift(step, -620, 0, 0, 0).Shift(step, 0, 0, 0.2f, lift - 0.4f, Ease.Linear);
        clip.Walk(steps, 0.2f, lift - 0.2f);
        // Gives eight footfalls, from 0.4 to about 4.04 seconds; the next would fall at 4.56,
        // after she has stopped at 4.2.
        for (var at = 0.4f; at < lift - 0.5f; at += 0.52f)
            clip.At(at, Sound(HouseSounds.Footstep1).Play);

        // Parts are added from the back of the lift to the front: cabin, figure, passing lights,
        // gates, frame, needle. That follows the depths in Build, where she stands at -70, the
        // gates at 14 and the frame at 26.
        var inside = street.Group("goods lift").Hidden();
        inside.Part(GoodsLift.Ground);
        var (greets, waits) = (inside.Part(GoodsLift.Greets), inside.Part(GoodsLift.Waits).Hidden());
        var floors = Enumerable.Range(0, 4).Select(_ => inside.Part(GoodsLift.FloorPasses, 0, 1080)).ToArray();
        var (left, right) = (inside.Part(GoodsLift.LeftGate), inside.Part(GoodsLift.RightGate));
        inside.Part(GoodsLift.Frame);
        var needle = inside.Part(GoodsLift.Needle);
        // The needle has to turn about its brass knob and not about the middle of its picture, so
        // its pivot is set before the clip turns it.
        TurnsAbout(needle, GoodsLift.Needle, GoodsLift.Axle);
        // The black is full at 4.5 and the lift is shown at 4.6, so the change of place is not
        // seen. The gates are modelled closed; pushing them 700 outwards at time zero opens them,
        // and offset zero shuts them again just as the clang sounds at 7.4. The needle turns 57
        // degrees, which is two figures on the dial, from 0 to its end.
        clip.Fade(Black, 1, lift - 0.5f, lift - 0.1f).Show(inside, lift).Fade(Black, 0, lift, lift + 0.5f)
            .Shift(left, -700, 0, 0, 0).Shift(right, 700, 0, 0, 0).At(lift + 0.9f, Hub.ShowAlphaText, "Pell_L19_Start_1")
            .At(shut, Sound(HouseSounds.GearTurns).Play).Shift(left, 0, 0, shut, sinks, Ease.InOutSine).Shift(right, 0, 0, shut, sinks, Ease.InOutSine).At(sinks, Sound(HouseSounds.MetalClang).Play)
            .At(sinks + 0.3f, Sound(HospitalSounds.Lift).Play).Hide(greets, sinks + 0.6f).Show(waits, sinks + 0.6f)
            .Turn(needle, 0, 0, 0).Turn(needle, -57, sinks + 0.4f, seconds - 1.6f, Ease.InOutSine).At(seconds - 1.6f, Sound(HospitalSounds.LiftArrives).Play);
        // Each light takes 1.2 seconds and the next starts 0.9 after it, so two overlap for 0.3.
        // The last runs from 10.7 to 11.9, ending about when the needle stops and the arrival
        // sounds at 11.8.
        foreach (var (i, floor) in floors.Index())
            clip.Shift(floor, 0, 1700, sinks + 0.6f + i * 0.9f, sinks + 1.8f + i * 0.9f, Ease.Linear);
        // The picture is black from 13.3, and the script is told of the end at 13.4, so whatever
        // follows starts from black.
        clip.Fade(Black, 1, seconds - 0.7f, seconds - 0.1f).At(seconds, script.OnStartCutsceneEnd);
        return street.Object;
    }
}

/// <summary>The zoo has locked up. A broad van has been here, and has lost straw all the way.</summary>
internal sealed class NightStreet() : WideSet(centimetre: 1.9f, above: 7, far: 1200)
{
    private const float Street = 160, DoorX = 250;

    private static readonly Material
        Rose = new(new(186, 132, 164), Grain.Plaster, 1, 0.6f), Turquoise = Glaze(new(70, 150, 166)), Flag = new(new(92, 96, 142), Grain.Stone, 1, 0.5f, 0.5f) { IsMatt = true }, Brick = new(new(112, 108, 164), Grain.Stone, 1, 0.6f),
        Wet = new(new(66, 78, 138), Grain.None, 1, 0, 1) { IsMatt = true },
        Puddle = new(new(104, 126, 206), Grain.None) { IsMatt = true, Glow = 0.16f }, Warm = new(new(255, 206, 126), Grain.None) { Glow = 0.8f };

    /// <summary>
    /// Static members are set from top to bottom, so View must stay above Ground and Steps, which
    /// call it while they are being set.
    /// </summary>
    private static readonly NightStreet View = new();
    public static Painting Ground { get; } = View.Background("street-behind-the-zoo");
    public static Painting[] Steps { get; } = [View.Part("she-follows-the-straw-0"), View.Part("she-follows-the-straw-1")];

    protected override Finish Finish { get; } = new(new SKColor(22, 26, 86), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(92, 100, 164), new(74, 80, 138));
        s.Lamp(-2600, -1800, 2300, new(150, 176, 255), 0.4f, reach: 20000, size: 300);
        // Puts the lamp over the door in picture pixels: 960 is the middle, and 250 * 1.9 brings
        // it to 1435. The 1.9 repeats the scale given to the base class, so the two must change
        // together.
        s.Lamp(960 + DoorX * 1.9f, 400, 330, new(255, 202, 120), 1.5f, reach: 900, size: 70);
        // The sky is painted from far to near: gradient, stars, moon, then the tree crowns, which
        // cover whatever lies behind them.
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(18, 22, 64), new(44, 46, 108), new(82, 70, 138));
            p.Stars(new SKRect(0, 0, 1920, 460), 110, p.Dice(Whole));
            p.Moon(772, 190, 46, new(196, 210, 255));
            p.Crowns(0, 1920, 540, 190, new(32, 38, 84), p.Dice(Whole));
            Lit(p, Whole, 0.8f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 46;
        set.Stones(Flag, 0, Street, 130, 1300, 560, 44);
        set.Shape(ZooWall);
        set.Shape(Hospital);
        set.Shape(Trail);
        // Both poses stand on the same spot with the same turn and differ only in their limbs,
        // which lets the clip swap them. The numbers 0 and 1 complete the names that Steps asks
        // for.
        for (var step = 0; step < 2; step++)
            set.Apart($"she-follows-the-straw-{step}", Puppets.Velmira.In(step == 0 ? Pose.Walking : Pose.Standing with { LeftHand = new(-20, -79, 8), RightHand = new(20, -79, -8), Nod = 8 }), 130, Street, 90, 78);
        set.Put(Finds.Banana, -60, Street, 170, 40, scale: 1.4f);
    }

    /// <summary>An arch, and over it a sun whose lamps are asleep.</summary>
    internal static void ZooWall(Clay c)
    {
        // Heights grow downwards and a block is placed by its middle, so this wall reaches from
        // -20 down to 160, the street. The wall carries the height of this street within it, and a
        // set with another street must shift the whole of it.
        c.Block(Rose, new(-380, Street - 90, -100), new(620, 180, 20), 2);
        for (var i = 0; i < 14; i++)
            c.Rod(Turquoise.Lit(i % 2 * 0.08f), 13, 13, 0, new(-682 + i * 44, Street - 186, -100), new(-642 + i * 44, Street - 186, -100));
        // Everything after this is measured from the foot of the gate until the method ends; the
        // sun is then placed within the gate's own space.
        using var gate = c.At(-270, Street, -84);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Rose.Lit(0.12f), new(side * 96, -112, 0), new(38, 224, 40), 3);
            c.Block(Turquoise, new(side * 96, -228, 0), new(50, 14, 50), 3);
            // The bars stand 14 apart and each is 7 shorter than its inner neighbour, from 190 in
            // the middle to 155 at the posts, which gives the gate its arch.
            for (var i = 0; i < 6; i++)
                c.Rod(Makings.Dark, 2.4f, 2.4f, 0, new(side * (8 + i * 14), -4, 6), new(side * (8 + i * 14), -190 + i * 7, 6));
            c.Rod(Makings.Dark, 2.4f, 2.4f, 0, new(side * 2, -70, 6), new(side * 80, -70, 6));
        }
        c.Ball(Brass, new(0, -96, 10), new Vector3(9, 11, 5));
        using var sun = c.At(0, -250, 0);
        c.Ball(Turquoise.Lit(-0.1f), default, new Vector3(34, 34, 9));
        foreach (var radius in new[] { 52f, 76 })
            c.Ring(Turquoise.Lit(-0.2f), new(0, 0, -3), radius, 2);
        // Ten bulbs sit at radius 52 and sixteen at 76, the radii of the two rings above, so a
        // change to one needs the other.
        for (var ring = 0; ring < 2; ring++)
            for (var i = 0; i < 10 + ring * 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / (10 + ring * 6));
                // Angles start at the top, so this leaves out the bulbs that would hang lowest,
                // over the gate. In the inner ring those at 144, 180 and 216 degrees go and seven
                // stay; in the outer ring thirteen stay.
                if (cos > -0.75f)
                    c.Ball(new(new(146, 140, 176), Grain.None, 1, 0, 0.6f), new(sin * (52 + ring * 24), -cos * (52 + ring * 24), 3), 6);
            }
    }

    /// <summary>Its back door is as wide as a van, and has been polished by many shoulders.</summary>
    private static void Hospital(Clay c)
    {
        using var house = c.At(DoorX, Street, -60);
        // Lays thirteen courses, each shifted 13 left or right so that the joints do not line up.
        // Up to row 8 the four middle bricks are left out, which opens a doorway about 264 wide
        // and 252 high. The 40 keeps the number before the remainder positive (at i = -4 and row 0
        // it is 28), so the shade stays between -0.08 and 0.052.
        for (var row = 0; row < 13; row++)
            for (var i = -4; i < 6; i++)
                if (row > 8 || i is < -2 or > 1)
                    c.Block(Brick.Lit((i * 3 + row * 5 + 40) % 7 * 0.022f - 0.08f), new(i * 66 + 33 + row % 2 * 26 - 13, -14 - row * 28, 0), new(65, 27.2f, 30), 1.6f);
        // Each corner stone is as high as two courses of brick, 56, and they are long and short by
        // turns.
        for (var row = 0; row < 7; row++)
            c.Block(Brick.Lit(row % 2 * 0.04f + 0.14f), new(-272, -27 - row * 56, 2), new(row % 2 == 0 ? 50 : 36, 54, 38), 2.4f);
        // The window is built up in depth: frame at 15, lit pane at 17, cat and bars at 20, so
        // that the cat stands dark against the light.
        c.Block(GoodsClay.Wood.Lit(-0.2f), new(190, -292, 15), new(88, 80, 5), 3);           // somebody is up, and looks out
        c.Block(Warm, new(190, -292, 17), new(74, 66, 4), 2);
        c.Sign(Makings.Dark, "cat", new(186, -284, 20), 46, 0.8f);
        c.Rod(GoodsClay.Wood.Lit(-0.2f), 2, 2, 0, new(190, -325, 20), new(190, -259, 20));
        c.Block(Brick.Lit(0.24f), new(190, -248, 20), new(100, 8, 16), 2);
        c.Block(Brick.Lit(0.2f), new(0, -252, 18), new(292, 16, 14), 3);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Brick.Lit(0.16f), new(side * 134, -124, 16), new(16, 248, 12), 2);
            c.Block(GoodsClay.Lilac.Lit(-0.1f), new(side * 63, -122, 4), new(124, 242, 10), 2);
            for (var i = 0; i < 4; i++)
                c.Block(GoodsClay.Lilac.Lit(0.04f), new(side * 63, -34 - i * 58, 9), new(104, 46, 5), 2.4f);
            c.Rod(Brass, 2.6f, 2.6f, 0, new(side * 14, -100, 16), new(side * 14, -136, 16));
        }
        c.Ball(White, new(0, -300, 18), new Vector3(36, 36, 5));
        c.Sign(Glaze(new(226, 78, 90)), "paw-print", new(0, -300, 23), 50, 1.6f);
        c.Bend(Makings.Dark, 2.4f, 2.4f, 0, new(70, -276, 14), new(70, -292, 30), new(70, -288, 50));
        // This lamp hangs 70 to the right of the door's middle, and Air repeats that 70 for its
        // glow.
        using var lamp = c.At(70, -284, 52);
        c.Turned(Turquoise, "M0 0L22 0L8 -12L0 -14Z", 1);
        c.Ball(Warm, new(0, 3, 0), new Vector3(11, 8, 11));
    }

    /// <summary>From the gate to the door.</summary>
    private static void Trail(Clay c)
    {
        var way = AnimalParts.Flow(new(-270, Street, -40), new(-240, Street, 90), new(-40, Street, 130), new(150, Street, 110), new(DoorX - 6, Street, 40), new(DoorX, Street, -40));
        // Joins each point of the path to the one before it, so the count starts at 1. The placing
        // ends with each round; otherwise every piece would be set within the last.
        for (var i = 1; i < way.Length; i++)
        {
            var (from, to) = (way[i - 1], way[i]);
            // A piece is modelled along its own depth, so the angle is measured from the z axis: a
            // stretch straight towards the viewer gives 0, one straight to the right gives 90.
            using var piece = c.At((from.X + to.X) / 2, Street, (from.Z + to.Z) / 2, MathF.Atan2(to.X - from.X, to.Z - from.Z) * 180 / MathF.PI);
            foreach (var side in AnimalParts.Sides)
                for (var tread = 0; tread < 3; tread++)
                    c.Block(Wet, new(side * 44 + tread * 7 - 7, 0, 0), new(4.4f, 0.8f, Vector3.Distance(from, to) * 0.8f), 0.2f);
            if (i % 2 == 0)
                GoodsClay.Strew(c, 9, new(0, -0.6f, 0), 30, Vector3.Distance(from, to), 1.4f, 1.5f);
        }
        foreach (var (x, z, size) in new[] { (-150f, 210f, 60f), (330, 170, 76), (20, 52, 34) })
            {
            c.Ball(Puddle, new(x, Street, z), new Vector3(size, 0.7f, size * 0.42f));
            c.Ball(Puddle.Lit(0.2f), new(x - size * 0.3f, Street - 0.3f, z - size * 0.06f), new Vector3(size * 0.4f, 0.7f, size * 0.1f));
        }
    }

    /// <summary>The lamp of the back door, on the wet street.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Works in pixels: 960 + 320 * 1.9 is 1568, over the hanging lamp. The pool below has
        // fixed edges and does not follow DoorX.
        p.Glow(960 + (DoorX + 70) * 1.9f, 330, 210, new(255, 210, 130), 0.5f);
        using var pool = Paths.Oval(new SKRect(1150, 800, 1790, 960));
        p.SoftFill(pool, new SKColor(255, 196, 110).Fade(0.2f), 40);
    });
}

/// <summary>As large as a stage. A sign says what it carries, and she is a good deal less.</summary>
internal sealed class GoodsLift() : WideSet(centimetre: 2.7f, above: 4, far: 900)
{
    private const float Floor = 146;

    /// <summary>The middle of its dial, above the floor.</summary>
    private const float Y = -284;

    /// <summary>
    /// Must be set before the paintings below, which are drawn from it.
    /// </summary>
    private static readonly GoodsLift View = new();
    public static Painting Ground { get; } = View.Background("goods-lift");
    public static Painting Greets { get; } = View.Part("she-greets-the-lift");
    public static Painting Waits { get; } = View.Part("she-waits-in-the-lift");
    public static Painting LeftGate { get; } = View.Part("left-gate-of-the-lift");
    public static Painting RightGate { get; } = View.Part("right-gate-of-the-lift");
    public static Painting Frame { get; } = View.Part("frame-of-the-lift");
    public static Painting Needle { get; } = View.Part("needle-of-the-lift");

    /// <summary>Where the needle turns.</summary>
    public static readonly SKPoint Axle = new(960, 190);

    /// <summary>The light of a floor that is left behind.</summary>
    public static Painting FloorPasses { get; } = Cutout.Of("floor-passes", 1920, 300, p =>
    {
        // Two halves meet at the same colour and strength at 150, so the band swells and fades
        // without a seam.
        p.Blend(new SKRect(0, 0, 1920, 150), new SKColor(190, 170, 255).Fade(0), new SKColor(206, 186, 255).Fade(0.5f));
        p.Blend(new SKRect(0, 150, 1920, 300), new SKColor(206, 186, 255).Fade(0.5f), new SKColor(190, 170, 255).Fade(0));
    }, brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(44, 28, 92), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(126, 116, 164), new(106, 98, 142));
        s.Lamp(960, 300, 60, new(255, 210, 140), 1.15f, reach: 1100, size: 110);
        s.OnBack(p => p.Fill(Whole, new(34, 28, 62)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Block(GoodsClay.Steel.Lit(i % 2 * 0.05f - 0.1f), new(0, Floor + 6, -170 + i * 50), new(520, 12, 49.4f), 1);
            for (var row = 0; row < 5; row++)        // quilted, for those who lean
            {
                for (var i = 0; i < 8; i++)
                {
                    // The cushions are set 64 apart and 63 wide, with shades changing like a
                    // chessboard; the buttons sit half a cushion to the left, on the seams.
                    c.Block(GoodsClay.Felt.Lit((row + i) % 2 * 0.07f - 0.1f), new(i * 64 - 224, Floor - 30 - row * 58, -196), new(63, 57, 20), 9);
                    c.Ball(Brass, new(i * 64 - 256, Floor - 1 - row * 58, -186), 3.4f);
                }
                foreach (var side in AnimalParts.Sides)
                    for (var i = 0; i < 3; i++)
                        c.Block(GoodsClay.Felt.Lit((row + i) % 2 * 0.07f - 0.16f), new(side * 262, Floor - 30 - row * 58, -160 + i * 64), new(20, 57, 63), 9);
            }
            c.Rod(Brass, 4, 4, 0, new(-246, Floor - 92, -176), new(246, Floor - 92, -176));
            c.Block(Paper, new(0, Floor - 204, -184), new(150, 62, 3), 3);
            c.Raise(Makings.Dark, "MAX. 1", new(-30, Floor - 193, -182), 24, 1);
            c.Sign(Makings.Dark, "elephant", new(42, Floor - 204, -182), 46, 1);
            c.Ball(new(new(255, 226, 160), Grain.None) { Glow = 1 }, new(0, Floor - 282, -90), new Vector3(40, 14, 40));
        });
        set.Shape(c => GoodsClay.Strew(c, 70, new(-70, Floor, -70), 120, 60, 2, 1.3f));
        set.Put(Finds.Banana, -150, Floor, -60, 50, scale: 1.4f);
        // She stands on the same spot in both poses, so the clip can swap them while the lift
        // starts.
        set.Apart("she-greets-the-lift", Puppets.Velmira.In(Pose.Standing with { RightHand = new(32, -150, 14), RightGrip = 0, Nod = -10, Look = 10, Face = Feeling.Glad }), 26, Floor, -70, -10);
        set.Apart("she-waits-in-the-lift", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-10, -92, 22), RightHand = new(10, -92, 22), Nod = -16 }), 26, Floor, -70, -4);
        // The names made here must match those that LeftGate and RightGate ask for. The side, -1
        // or 1, mirrors one lattice into both gates.
        foreach (var (side, name) in new[] { (-1, "left"), (1, "right") })
            set.Apart($"{name}-gate-of-the-lift", new(c => Lattice(c, side)), 0, Floor, 14);
        set.Apart("frame-of-the-lift", new(c =>
        {
            // The posts begin 260 from the middle and a closed gate ends near 256, so the gates
            // just fill the opening.
            foreach (var side in AnimalParts.Sides)
                c.Block(GoodsClay.Steel.Lit(-0.06f), new(side * 340, -150, 0), new(160, 420, 20), 3);
            c.Block(GoodsClay.Steel.Lit(-0.02f), new(0, -304, 0), new(840, 94, 22), 3);
            c.Block(GoodsClay.Straw, new(0, 3, 4), new(530, 6, 18), 1);
            // The dark stripes are 0.4 thicker than the yellow sill, so that their faces do not
            // fall together with it.
            for (var i = 0; i < 12; i++)
                c.Block(Makings.Dark, new(i * 44 - 242, 3, 4.4f), new(20, 6.4f, 18.4f), 1);
            c.Ball(White, new(0, Y, 10), new Vector3(58, 34, 6));
            // Figures stand half a radian apart with 0 upright in the middle, so -2 lies at one
            // radian, about 57 degrees. The floors below the street are red.
            foreach (var (i, floor) in new[] { "2", "1", "0", "-1", "-2" }.Index())
            {
                var (sin, cos) = MathF.SinCos((i - 2) * 0.5f);
                c.Raise(i > 2 ? Glaze(new(216, 66, 78)) : Makings.Dark, floor, new(sin * 44, Y + 18 - cos * 34, 16), 13, 0.8f);
            }
        }), 0, Floor, 26);
        // Placed exactly like the frame, so it lies on the dial, but kept apart so that it can
        // turn. Axle is the pixel where its knob falls; moving the dial, the floor or the scale
        // means finding that point again.
        set.Apart("needle-of-the-lift", new(c =>
        {
            c.Rod(Glaze(new(216, 66, 78)), 2.2f, 0.7f, 0, new(0, Y + 14, 20), new(0, Y - 12, 20));
            c.Ball(Brass, new(0, Y + 14, 21), 4);
        }), 0, Floor, 26);
    }

    private static void Lattice(Clay c, int side)
    {
        for (var i = 0; i < 6; i++)
        {
            c.Rod(Brass, 3, 3, 0, new(side * (6 + i * 50), -4, 0), new(side * (6 + i * 50), -276, 0));
            // Six uprights leave five gaps, so the last gets no braces. The two braces of each
            // cross lie 4 apart in depth and pass without cutting through each other.
            if (i < 5)
                for (var y = 0; y < 4; y++)
                {
                    c.Rod(Brass.Lit(-0.16f), 2, 2, 0, new(side * (6 + i * 50), -12 - y * 66, -2), new(side * (56 + i * 50), -76 - y * 66, -2));
                    c.Rod(Brass.Lit(-0.1f), 2, 2, 0, new(side * (56 + i * 50), -12 - y * 66, 2), new(side * (6 + i * 50), -76 - y * 66, 2));
                }
        }
    }
}
