/*
 * Plays the scene at the end of the tunnel and paints everything in it. MumTelephones runs three
 * timelines side by side: the cut scene of 4.4 seconds, a blink that repeats every 6, and a gull
 * that tries to land every 13. DykeArch supplies their pictures, with a background for what stands
 * still and a named part for whatever is shown, hidden or moved. Light paints the sky, Build sets
 * up the land and the figures, and Air adds wheel tracks, the lamp's glow and fog.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>The tunnel ends, and with it the land. A cat has seen enough. Then somebody telephones, and now and then a small green lamp blinks.</summary>
    private SceneObject MumTelephones()
    {
        const float rings = 2.4f, answers = 3.6f, seconds = 4.4f;
        var (morning, clip) = CutScene(DykeArch.Ground, seconds);
        morning.Part(DykeArch.Matron);
        var (looks, speaks) = (morning.Part(DykeArch.Looks), morning.Part(DykeArch.Telephones).Hidden());
        // The two poses change places at the same moment, 3.6, so that she is seen exactly once.
        // The script takes over at the very end of the clip.
        clip.At(rings, Sound(HouseSounds.Telephone).Play).Hide(looks, answers).Show(speaks, answers).At(seconds, script.MumCalls);

        var lamp = morning.Part(DykeArch.Blink);
        var blinks = lamp.Object.Add<Animator>();
        blinks.Entry = "blinks";
        // The first Fade makes the lamp dark at the start of each round. It is fully lit only from
        // 5.3 to 5.5.
        blinks.Clip("blinks", 6).Looping().Fade(lamp, 0, 0, 0).Fade(lamp, 1, 5.2f, 5.3f).Fade(lamp, 0, 5.5f, 5.7f);

        var (flat, steep) = (morning.Part(DykeArch.Board), morning.Part(DykeArch.BoardUp).Hidden());
        // Shifts are counted from this place. The gull starts 800 to the right, at 1985, outside a
        // picture 1920 wide, and comes down at 1185 + 430 = 1615, which is why the splash is put
        // at 1610.
        var gull = morning.Part(DykeArch.Gull, 1185, 568);
        var splash = morning.Part(DykeArch.Splash, 1610, 590).Hidden();
        var tries = gull.Object.Add<Animator>();
        tries.Entry = "tries";
        // The gull glides in until 5.4, settles by 7, and the board creaks at 7.8. At 8 the board
        // tips and the gull is thrown off, all in the same moment, so these times have to be moved
        // together. The splash begins at 9.05 while the gull fades, and the board lies flat again
        // at 9.2.
        tries.Clip("tries", 13).Looping().Shift(gull, 800, 330, 0, 0).Turn(gull, 0, 0, 0).Shift(gull, 300, 150, 3.4f, 5.4f, Ease.Linear).Shift(gull, 0, 0, 5.4f, 7, Ease.InOutSine).At(7.8f, Sound(MarshSounds.Creak).Play)
            .Hide(flat, 8).Show(steep, 8).At(8, Sound(MarshSounds.Gull).Play).Shift(gull, 220, 280, 8, 8.5f).Turn(gull, -300, 8, 9, Ease.Linear).Shift(gull, 430, 20, 8.5f, 9.1f, Ease.InQuad)
            .At(9.1f, Sound(MarshSounds.Plop).Play).Fade(gull, 0, 9.05f, 9.15f).Appear(splash, 9.05f, 9.15f).Scale(splash, new Vector2(1.2f, 1.4f), 9.1f, 9.5f).Fade(splash, 0, 9.5f, 9.9f)
            .Hide(steep, 9.2f).Show(flat, 9.2f).Fade(gull, 1, 12.9f, 12.9f);
        return morning.Object;
    }
}

/// <summary>A brick arch in a dyke, two wheel tracks that end in the sky, and somebody very small.</summary>
internal sealed class DykeArch() : WideSet(centimetre: Size, above: Above, far: Far)
{
    /// <summary>
    /// Two measures are mixed here: Ground0 is a height in the modelled set, where Y grows
    /// downwards, while Horizon is a row of the painted picture of 1920 by 1080.
    /// </summary>
    private const float Size = 1.7f, Above = 3.5f, Far = 1150, Ground0 = 150, Horizon = 420;

    private static readonly SKPoint Sun = new(1370, 396);

    /// <summary>
    /// The parts below find their pictures by name. All of these names are given in Build, except
    /// that of the blinking lamp, which is given in Air.
    /// </summary>
    private static readonly DykeArch View = new();
    public static Painting Ground { get; } = View.Background("end-of-the-land");
    public static Painting Matron { get; } = View.Part("matron-has-seen-enough");
    public static Painting Looks { get; } = View.Part("velmira-looks-out");
    public static Painting Telephones { get; } = View.Part("velmira-telephones");
    public static Painting Blink { get; } = View.Part("telephone-blinks");
    public static Painting Board { get; } = View.Part("board-at-the-end");
    public static Painting BoardUp { get; } = View.Part("board-at-the-end-up");
    public static Painting Gull { get; } = Cutout.Of("gull-lands", 190, 220, p => p.PutAt(MarshClay.GullFlies.Seen(16, 4), 95, 160, 3.2f, Footing.Free), brightness: 1);

    /// <summary>Where it has been.</summary>
    public static Painting Splash { get; } = Cutout.Of("gull-in-the-water", 200, 130, p => p.PutAt(new Sculpture(c =>
    {
        Material water = new(new(226, 232, 246), Grain.None, 1, 0, 0.6f);
        for (var i = 0; i < 11; i++)
        {
            // The remainder makes the jets uneven without chance, so the picture is the same each
            // time: i = 1 gives 18 + 17 = 35, i = 2 gives 18 + 34 % 29 = 23. All of them lie
            // between 18 and 45.
            var (x, up) = (i * 7f - 35, 18 + i * 17 % 29f);
            c.Bend(water, 3.4f, 1, i == 0 ? 0 : 3, new(x * 0.5f, 0, 0), new(x * 0.8f, -up * 0.6f, 0), new(x, -up, 0));
            // A drop flies 7, 11 or 15 above the tip of its jet.
            c.Ball(water, new(x * 1.1f, -up - 7 - i % 3 * 4, 0), 1.4f + i % 3 * 0.7f);
        }
    }).Seen(0, 0), 100, 122, 1.5f, Footing.Free), brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(58, 50, 108), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.34f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(166, 172, 200), new(146, 138, 166));
        s.Lamp(3200, -900, 2400, new(255, 214, 190), 0.8f, reach: 9000, size: 500);
        s.OnBack(p =>
        {
            // Sky and water meet at the horizon in almost the same pink, and the water then takes
            // the colours of the sky in reverse, as a reflection would.
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(96, 118, 168), new(136, 148, 190), new(186, 156, 186), new(230, 154, 150));
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(226, 156, 154), new(186, 156, 186), new(134, 146, 188), new(96, 116, 162));
            foreach (var (x, y, size) in new[] { (560f, 300f, 1.7f), (1010, 130, 2.2f), (1500, 250, 1.9f) })
                p.PutAt(MarshClay.Cloud.Seen(0, 0), x, y, size, Footing.Free);
            Lit(p, Whole, 0.8f);
            p.Later(q => MorningSun.Rises(q, Sun, Horizon, size: 40, pieces: 24));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Dyke);
        set.Shape(c =>
        {
            // The width is written into path data, so it has to have a point for its decimals
            // whatever the language of the machine: 64 * 0.9 is 57.6, and "57,6" would be read as
            // two numbers.
            foreach (var (i, (x, z, wide)) in new[] { (-420f, 60f, 200), (-200, 150, 190), (0, 190, 150), (170, 240, 110), (310, 300, 90), (-330, 400, 250), (-600, 250, 280), (190, -100, 64), (60, -130, 210) }.Index())
                using (c.At(x, Ground0, z))
                    c.Turned(MarshClay.Mud, FormattableString.Invariant($"M0 -4L{wide * 0.9f} -3L{wide} 3L0 6Z"), 2, i == 0 ? 0 : 10);
            foreach (var (x, z, wide) in new[] { (330f, -700f, 600f), (900, -500, 500), (560, -160, 220), (-60, -1200, 900) })
            {
                c.Ball(MarshClay.Mud.Lit(0.08f), new(x, Ground0 + 3, z), new Vector3(wide * 0.6f, 7, 50));
                c.Reeds(new(x, Ground0, z), wide, 40, 34, 84);
            }
            c.Reeds(new(-96, Ground0, 60), 60, 30, 18, 100);
            c.Reeds(new(96, Ground0, -60), 150, 40, 26, 84);
        });
        set.Apart("matron-has-seen-enough", Kit.Matron.Sitting(CatMood.Curious), -168, Ground0 - 4, 70, 40, scale: 1.2f);
        // Place and turn are the same as for the telephoning figure below, so she does not jump
        // when one is changed for the other.
        set.Apart("velmira-looks-out", Puppets.Velmira.In(Pose.Standing with { Look = 10, Nod = -6, Wind = 24 }), 24, Ground0 - 4, 150, 64);
        set.Apart("velmira-telephones", Puppets.Velmira.In(Pose.Standing with { LeftHand = Ear, LeftGrip = 0.8f, LeftElbow = new(-40, -112, 6), Look = 10, Tilt = -5, Wind = 24 }, (c, pose) =>
        {
            // The telephone is placed from the fist, so it stays in her hand if the pose is
            // changed.
            var hand = pose.Fist(-1);
            using (c.At(hand.X - 4, hand.Y - 3, hand.Z + 1, -90, 0, 0))
            {
                c.Block(new(new(58, 52, 78), Grain.None, 1, 0, 0.3f), default, new(7.4f, 15, 2.4f), 1.2f);
                c.Ball(new(new(126, 255, 150), Grain.None), new(2, -6.4f, 1.3f), 0.8f);
                c.Bend(Makings.Cloth(OriskasTelephone.Ribbon), 1, 0.8f, 0, new(0, 7, 0), new(3, 13, 2), new(0, 20, 3), new(4, 25, 4));
            }
        }), 24, Ground0 - 4, 150, 64);
        var log = new Sculpture(c => c.Rod(MarshClay.Grey, 8, 8, 0, new(0, 10, -24), new(0, 10, 24)));
        set.Put(log, 237, Ground0 - 12, -100, 16);
        // The flat board and the steep one share their place and turn and differ in tilt, -3
        // against -60, and in height by 14. The scene shows one or the other.
        set.Apart("board-at-the-end", MarshClay.Board(1, 130), 237, Ground0 - 12, -100, 16, 0, -3);
        set.Apart("board-at-the-end-up", MarshClay.Board(1, 130), 237, Ground0 - 26, -100, 16, 0, -60);
    }

    private static readonly Vector3 Ear = new(-16, -147, 12);

    /// <summary>Grass over brick, and a hole as round as the train that once came out of it.</summary>
    private static void Dyke(Clay c)
    {
        // Holds to the end of the method, so everything below is measured from the foot of the
        // dyke, with negative Y going up.
        using var there = c.At(-330, Ground0, -20, 24);
        Material brick = new(new(150, 92, 92), Grain.Stone, 1, 0.5f), grass = MarshClay.Green.Lit(-0.1f) with { Grain = Grain.Cloth, Strength = 1 };
        c.Ball(grass, new(-60, 0, -150), new Vector3(460, 330, 130));
        c.Ball(grass.Lit(0.05f), new(-330, 0, -60), new Vector3(240, 250, 110), 30);
        c.Ball(grass, new(270, 0, -130), new Vector3(250, 120, 110), 110);        // it runs out into the marsh
        // The grass mounds are whole bodies with their middles at ground level, and this takes
        // away what lies deeper than 6.
        c.CutBelow(6);
        c.Block(brick.Lit(-0.1f), new(0, -110, -24), new(290, 236, 40), 2);
        // The round cut has its middle at -92 and a radius of 92, so it just touches the ground.
        // The block after it is 184 wide, the same as the round, and makes the walls go straight
        // down from the middle. Both have to come after the brick they open.
        c.Ball(Makings.Dark, new(0, -92, 0), new Vector3(92, 92, 70), cut: true);
        c.Block(Makings.Dark, new(0, -40, 0), new(184, 110, 140), 1, cut: true);
        // Closes the tunnel at the back. It is wider than the hole, 220 against 184, and comes
        // after the cuts so that they leave it whole.
        c.Block(new(new(52, 42, 70), Grain.Stone), new(0, -90, -13), new(220, 200, 8), 1);
        // Nineteen stones, one every 10 degrees from -90 to 90. At a radius of 104 that is a step
        // of about 18.2, which leaves a thin joint between stones 17.6 wide. Being 24 high, they
        // begin at 92, right at the edge of the hole.
        for (var i = 0; i < 19; i++)
            using (c.At(0, -92, 0, 0, 0, i * 10 - 90))
                c.Block(brick.Lit(i % 3 * 0.08f - 0.02f), new(0, -104, 0), new(17.6f, 24, 16), 1.4f);
        for (var row = 0; row < 9; row++)
            for (var i = -4; i <= 4; i++)
            {
                var (x, y) = (i * 32f + row % 2 * 16, -12 - row * 25f);
                // Leaves out bricks that would lie on the arch. Below its middle the height counts
                // as 0, so only the distance to the side matters: in row 0 a brick at x = 96 is
                // dropped and one at 128 is kept. The limit of 146 ends the wall at the pillars.
                if (new Vector2(x, MathF.Min(0, y + 92)).Length() > 126 && MathF.Abs(x) < 146)
                    c.Block(brick.Lit((i * 5 + row * 3 + 40) % 5 * 0.05f - 0.1f), new(x, y, -2), new(31, 24, 6), 1.2f);
            }
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 6; row++)        // what holds the bank back
                c.Block(brick.Lit(row % 2 * 0.08f), new(side * 160, -18 - row * 38, 6), new(row % 2 * 4 + 28, 37, 70), 1.6f);
        c.Block(MarshClay.Sand, new(0, -234, 0), new(360, 16, 80), 3);
        // Blades grow along the top from -152 to about 144. The remainder i * 7 % 13 adds 0 to 12
        // to their height in a mixed order, so that they do not look mown.
        for (var i = 0; i < 40; i++)
            c.Bend(MarshClay.Green.Lit(i % 5 * 0.06f - 0.1f), 1.6f, 0.4f, 0, new(i * 7.6f - 152, -240, -4), new(i * 7.6f - 150, -256, -2), new(i * 7.6f - 144 + i % 3 * 5, -266 - i * 7 % 13, 0));
    }

    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            var wet = new SKColor(66, 52, 82);
            foreach (var wheel in new[] { "M330 800C560 850 900 900 1240 886", "M250 850C560 930 900 990 1290 936" })
                using (var way = Paths.Parse(wheel))
                {
                    // Each track is drawn twice, broad and then narrow, so that it is darkest
                    // along its middle.
                    p.SoftLine(way, wet.Fade(0.34f), 13, 2);
                    p.SoftLine(way, wet.Fade(0.3f), 4, 1);
                }
        });
        // A part by itself, because only that lets the scene fade it without touching the figure.
        s.Apart("telephone-blinks", p => p.Later(q => q.Glow(Lamp.X, Lamp.Y, 44, new(120, 255, 150), 0.95f)));
        s.InAir(p =>
        {
            // Reaches 200 beyond the picture on both sides so that its ends are not seen, and lies
            // across the horizon from 394 to 450.
            using var fog = Paths.Oval(Paths.Rect(-200, Horizon - 26, 2320, 56));
            p.SoftFill(fog, new SKColor(250, 190, 184).Fade(0.4f), 16);
        });
    }

    /// <summary>Of the telephone, at her ear.</summary>
    private static readonly SKPoint Lamp = new(1040, 560);
}
