/*
 * Plays the cut scene in which the round door opens, the cat goes first and both come out at the
 * end of the tunnel. AfterYouMatron puts the layers of two pictures, RoundDoor and TunnelMouth,
 * into one room and drives them with a single clip. The second picture waits hidden in a group of
 * its own and takes over while the screen is black. Both classes only build and light their
 * pictures; when something happens is decided in the method. At its end the clip tells the script
 * that the cut scene is over.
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
    /// <summary>The round door listens to her collar. It opens exactly as high as she is, and the cat goes first.</summary>
    private SceneObject AfterYouMatron()
    {
        // Seconds from the start of the clip, which have to stay in this order. Several steps are
        // counted back from outside and seconds, so moving one of those moves the fades with it.
        const float opens = 1.8f, goes = 5, outside = 8.4f, pocket = 10.6f, seconds = 13.6f;
        var (room, clip) = CutScene(RoundDoor.Ground, seconds);
        var leaf = room.Part(RoundDoor.Leaf);
        // Nobody needs the result, but the order counts: the wall comes after the leaf, which
        // slides up behind it, and before the cat and the woman, who stand in front.
        room.Part(RoundDoor.Wall);
        var sits = room.Part(RoundDoor.Sits);
        // Room.Part is called for every step the list is read, and walks is used twice below.
        // ToArray makes sure that each picture is added only once.
        var walks = RoundDoor.Walks.Select(step => room.Part(step).Hidden()).ToArray();
        var (waits, bows) = (room.Part(RoundDoor.Waits), room.Part(RoundDoor.Bows).Hidden());
        // The leaf rises from 1.8 to 3.6 and the lock sounds as it stops. At 4 she bows, and at 5
        // the sitting cat gives way to the walking one, which is gone by 7.6, before the screen
        // starts to darken at 7.8.
        clip.At(0.8f, Sound(HospitalSounds.Jingle).Play).At(1.2f, Sound(HospitalSounds.SelasBell).Play).At(opens, Sound(HouseSounds.GearTurns).Play)
            .Shift(leaf, 0, RoundDoor.HerHeight, opens, 3.6f, Ease.InOutSine).At(3.6f, Sound(HouseSounds.LockNotch).Play)
            .At(4, Hub.ShowAlphaText, "Pell_L19_End_0").Hide(waits, 4).Show(bows, 4).Hide(sits, goes).Walk(walks, goes, outside - 0.8f).At(goes, Sound(HospitalSounds.Jingle).Play);
        // Both pictures of the walk get the same path, or the cat would jump whenever they
        // alternate. Getting smaller while she moves up takes her into the depth of the tunnel.
        foreach (var step in walks)
            clip.Shift(step, 330, 40, goes, outside - 0.8f, Ease.Linear).Scale(step, 0.78f, goes + 0.8f, outside - 0.8f, Ease.Linear);

        var morning = room.Group("end of the tunnel").Hidden();
        morning.Part(TunnelMouth.Ground);
        var reeds = morning.Part(TunnelMouth.Reeds);
        // The pivot goes to the middle of the lower edge, so that the reeds swing from their feet.
        reeds.Object.Box!.MovePivot(new(0.5f, 0));
        morning.Part(TunnelMouth.Matron);
        var (holds, puts) = (morning.Part(TunnelMouth.HoldsCollar), morning.Part(TunnelMouth.InHerPocket).Hidden());
        // Black is full at 8.3, the pictures change at 8.4, and only then does it lift. Showing
        // the morning any earlier would let the change be seen.
        clip.Fade(Black, 1, outside - 0.6f, outside - 0.1f).Show(morning, outside).Fade(Black, 0, outside, outside + 0.7f);
        // One sway lasts 1.5 seconds. The loop starts them at 8.4, 9.9 and 11.4; the last ends at
        // 12.9, when the picture is already darkening.
        for (var at = outside; at < seconds - 1; at += 1.5f)
            clip.Turn(reeds, 1.4f, at, at + 0.75f, Ease.InOutSine).Turn(reeds, -0.8f, at + 0.75f, at + 1.5f, Ease.InOutSine);
        // The two pictures of her change places in the same instant, so she is never missing or
        // doubled. The script is called at 13.6, when the black has been full for 0.1 seconds.
        clip.At(pocket, Sound(HospitalSounds.SelasBell).Play).Hide(holds, pocket).Show(puts, pocket).At(pocket + 0.2f, Sound(HouseSounds.Cloth).Play)
            .Fade(Black, 1, seconds - 0.9f, seconds - 0.1f).At(seconds, script.EndCutsceneOnEnd);
        return room.Object;
    }
}

/// <summary>Out of the workshop, into the tunnel. There is a picture of a collar on it, and no keyhole.</summary>
internal sealed class RoundDoor() : WideSet(centimetre: 3.2f, above: 3, far: 900)
{
    /// <summary>
    /// Tunnel, leaf and wall all stand at X and Floor, which keeps the hole, what closes it and
    /// what lies behind it in line.
    /// </summary>
    private const float Floor = 122, X = 40, Radius = 118;

    /// <summary>Of a bun and a red scarf, in pixels.</summary>
    public const int HerHeight = 560;

    private static readonly Material Leather = new(new(104, 66, 80), Grain.Leather, 1, 0.6f, 0.3f), Cap = Glaze(new(236, 236, 240));

    private static readonly RoundDoor View = new();
    public static Painting Ground { get; } = View.Background("behind-the-round-door");
    public static Painting Leaf { get; } = View.Part("leaf-of-the-round-door");
    public static Painting Wall { get; } = View.Part("wall-around-the-round-door");
    public static Painting Sits { get; } = View.Part("matron-at-the-round-door");
    public static Painting[] Walks { get; } = [View.Part("matron-goes-first-0"), View.Part("matron-goes-first-1")];
    public static Painting Waits { get; } = View.Part("she-waits-at-the-round-door");
    public static Painting Bows { get; } = View.Part("she-lets-the-cat-go-first");

    protected override Finish Finish { get; } = new(new SKColor(48, 26, 82), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(134, 120, 168), new(112, 100, 146));
        s.Lamp(500, 250, 500, new(255, 204, 130), 1.1f, reach: 1200, size: 90);
        s.OnBack(p => p.Fill(Whole, new(60, 62, 92)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>        // the tunnel: bricks, rails, and a little morning at its end
        {
            using var tunnel = c.At(X, Floor, -20);
            Material brick = new(new(150, 112, 118), Grain.Stone, 1, 0.7f);
            for (var ring = 0; ring < 7; ring++)
                for (var i = 0; i < 17; i++)
                {
                    // Seventeen bricks in steps of 0.2 radians run from -1.6 to 1.6, a little more
                    // than a half circle, with i = 8 at the top. On a radius of 140 a step is 28
                    // long, and a brick of 27 leaves a joint. SinCos wants radians and roll
                    // degrees, hence the conversion.
                    var (sin, cos) = MathF.SinCos((i - 8) * 0.2f);
                    using (c.At(sin * 140, -96 - cos * 140, -20 - ring * 50, roll: (i - 8) * 0.2f * 180 / MathF.PI))
                        c.Block(brick.Lit((ring * 5 + i * 3) % 7 * 0.03f - 0.08f - ring * 0.02f), default, new(27, 16, 49), 1.6f);
                }
            c.Block(brick.Lit(-0.2f), new(0, 8, -180), new(320, 16, 380), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(GoodsClay.Steel.Lit(0.14f), new(side * 34, -4, -180), new(5, 8, 380), 1);
            for (var i = 0; i < 8; i++)
                c.Block(GoodsClay.Wood.Lit(-0.1f), new(0, -1, -20 - i * 44), new(110, 5, 15), 1);
            // A glowing sheet closes the tunnel; the reeds stand 8 before it and show dark against
            // it.
            c.Block(new(new(128, 138, 178), Grain.None) { Glow = 0.34f }, new(0, -110, -384), new(320, 260, 4), 1);
            for (var i = 0; i < 22; i++)
                c.Rod(new(new(70, 88, 84), Grain.None), 2.6f, 1.4f, 0, new(i * 13 - 140, 0, -376), new(i * 13 - 136 + i % 3 * 5, -70 - i * 37 % 50, -376));
        });
        set.Apart("leaf-of-the-round-door", new(c =>
        {
            // Twelve slats of 296 by 21 make a leaf 252 high. The hole in the wall is 246 across,
            // so no gap shows while the door is shut.
            for (var i = 0; i < 12; i++)
                c.Block(GoodsClay.Steel.Lit(i % 2 * 0.06f), new(0, -11 - i * 21, 0), new(296, 20.4f, 8), 1.6f);
            c.Ball(Cap, new(0, -122, 3), new Vector3(66, 66, 4));
            c.Ring(Brass, new(0, -122, 6), 66, 4);
            // Step 32 falls on step 0 again, which closes the loop of the collar. Its lower half
            // comes forward, to 12 instead of 6, so it seems to lie around a neck.
            c.Bend(Leather, 6, 6, 0, [.. Enumerable.Range(0, 33).Select(i => MathF.SinCos(i * MathF.Tau / 32)).Select(at => new Vector3(at.Sin * 42, -130 - at.Cos * 21, 9 - at.Cos * 3))]);
            c.Block(Brass, new(-22, -112, 14), new(16, 17, 4), 3);
            c.Block(Leather, new(-22, -112, 16), new(8, 9, 3), 1);
            c.Turned(GoodsClay.Steel.Lit(0.3f), "M0 -86L12 -86C9 -92 9 -102 5 -105L0 -107Z", 1);
            c.Ball(GoodsClay.Steel.Lit(0.3f), new(0, -85, 2), 4);
        }), X, Floor, -14);
        set.Apart("wall-around-the-round-door", new(c =>
        {
            // strips, and the middle ones leave the round door free
            for (var i = -29; i < 30; i++)
            {
                var x = i * 12f;
                var edge = Radius + 5;
                // Foot is where the upper strip ends: on the upper edge of the hole, or below the
                // floor beside it. For x = 0 it is -120 - 123 = -243, for x = 120 it is -147.
                var foot = MathF.Abs(x) < edge ? -Radius - 2 - MathF.Sqrt(edge * edge - x * x) : 36;
                var paint = new Material(new(122, 94, 152), Grain.Plaster, 1, 0.6f).Lit((i + 30) / 3 % 2 * 0.03f);
                c.Block(paint, new(x, (foot - 300) / 2, 0), new(12.2f, foot + 300, 14), 0.4f);
                // Sill mirrors foot at the middle of the hole and is the top of the lower strip.
                // For x = 120 that is -240 + 147 = -93, a strip 93 high; for x = 0 it is 3, below
                // the floor, and nothing is drawn. The test of foot leaves out the strips beside
                // the hole, which already reach down.
                var sill = -2 * (Radius + 2) - foot;
                if (foot < 0 && sill < -1)
                    c.Block(paint, new(x, sill / 2, 0), new(12.2f, -sill, 14), 0.4f);
            }
            // The ring covers the steps that the straight strips leave along the round edge.
            c.Ring(Brass.Lit(-0.04f), new(0, -Radius - 2, 8), Radius + 4, 9);
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                c.Ball(Brass.Lit(0.2f), new(sin * (Radius + 4), -Radius - 2 - cos * (Radius + 4), 17), 3);
            }
            for (var i = 0; i < 6; i++)
                c.Block(GoodsClay.Wood.Lit(i % 2 * 0.06f - 0.1f), new(0, 8, 14 + i * 34), new(900, 16, 33.4f), 1);
        }), X, Floor, 0);
        set.Apart("matron-at-the-round-door", Animals.Matron, -86, Floor, 56, 40, scale: 1.05f);
        // The numbers in these names are those that Walks asks for, so a third step needs a change
        // in both places.
        for (var step = 0; step < 2; step++)
            set.Apart($"matron-goes-first-{step}", Critter.GreyCat.Walking(step, WearsCap), -80, Floor, 46, 106, scale: 1.5f);
        set.Apart("she-waits-at-the-round-door", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-10, -132, 16), Nod = 0 }), -150, Floor, 62, 128);
        set.Apart("she-lets-the-cat-go-first", Puppets.Velmira.In(Pose.Standing with { Lean = 16, RightHand = new(42, -92, 30), RightGrip = 0, Nod = 14, Face = Feeling.Glad }), -150, Floor, 62, 74);
    }

    private static void WearsCap(Clay c)
    {
        using (c.At(0, -8, 1, 0, -6))
        {
            c.Cut(Cap, "M-4 0L4 0C5 -3 5 -4 3 -5C2 -6 -2 -6 -3 -5C-5 -4 -5 -3 -4 0Z", 3.4f, 0.8f);
            c.Block(GoodsClay.Lilac, new(0, -1.2f, 0), new(9, 1.2f, 4), 0.4f);
        }
        // The collar is outside the braces, so it does not tilt with the cap.
        c.Ring(GoodsClay.Lilac, new(0, 7, -4), 6, 1.3f);
    }
}

/// <summary>A brick arch, reeds, a strip of grey morning. The collar has done its work.</summary>
internal sealed class TunnelMouth() : WideSet(centimetre: 3, above: 3, far: 900)
{
    private const float Floor = 128;

    private static readonly Material Brick = new(new(112, 84, 104), Grain.Stone, 1, 0.7f), Reed = new(new(126, 138, 112), Grain.None, 1, 0, 0.1f);

    private static readonly TunnelMouth View = new();
    public static Painting Ground { get; } = View.Background("end-of-the-tunnel");
    public static Painting Reeds { get; } = View.Part("reeds-in-the-wind");
    public static Painting Matron { get; } = View.Part("matron-looks-out");
    public static Painting HoldsCollar { get; } = View.Part("she-holds-the-collar");
    public static Painting InHerPocket { get; } = View.Part("collar-in-her-pocket");

    protected override Finish Finish { get; } = new(new SKColor(50, 40, 84), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.4f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(134, 140, 172), new(110, 112, 142));
        // The negative depth puts this lamp behind the scene, so the arch stays dark against the
        // sky.
        s.Lamp(1300, 260, -500, new(232, 226, 220), 0.9f, reach: 2600, size: 200);
        s.Lamp(700, 300, 900, new(255, 210, 170), 0.5f, reach: 1600, size: 120);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(96, 108, 150), new(134, 142, 172), new(206, 172, 164));
            // The ground starts at 700 and the sky ends at 760; the overlap keeps a gap from
            // showing between them.
            p.Fill(new SKRect(0, 700, 1920, 1080), new SKColor(104, 118, 130), 0);
            Lit(p, Whole, 0.9f);
            p.Clouds(new SKRect(0, 120, 1920, 520), 6, new SKColor(170, 174, 196).Fade(0.6f), 120, p.Dice(Whole));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            c.Block(new(new(118, 128, 116), Grain.Cloth, 1, 1), new(0, Floor + 10, -230), new(1200, 20, 360), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(GoodsClay.Steel.Lit(0.2f), new(70 + side * 34, Floor - 4, -60), new(5, 8, 640), 1);
            for (var i = 0; i < 13; i++)
                c.Block(GoodsClay.Wood.Lit(-0.06f), new(70, Floor - 1, 200 - i * 44), new(110, 5, 15), 1);
            c.Block(Brick.Lit(-0.1f), new(0, Floor + 8, 110), new(1000, 16, 330), 1);
        });
        set.Apart("reeds-in-the-wind", new(c =>
        {
            for (var i = 0; i < 64; i++)
            {
                // The rests of these products scatter the reeds unevenly but alike in every run.
                // Reed 1 gets 0.7549 * 780 - 390 = 199 for its place and 74 + 40 = 114 for its
                // height.
                var (x, high) = (i * 0.7549f % 1 * 780 - 390, 74 + i * 0.5698f % 1 * 70);
                // No reed grows between 0 and 140, where the rails run out around 70.
                if (MathF.Abs(x - 70) < 70)
                    continue;
                c.Bend(Reed.Lit(i % 5 * 0.05f - 0.1f), 2, 0.8f, 0, new(x, 0, i % 4 * 10), new(x + 3, -high * 0.6f, i % 4 * 10), new(x + 10, -high, i % 4 * 10));
                if (i % 3 == 0)
                    c.Rod(Glaze(new(120, 78, 62)), 4, 3.4f, 0, new(x + 8, -high + 4, i % 4 * 10), new(x + 11, -high - 16, i % 4 * 10));
            }
        }), 0, Floor, -150);
        set.Shape(c =>        // the arch, dark against the morning
        {
            for (var i = -9; i <= 9; i++)
            {
                var angle = i * 0.172f;
                var (sin, cos) = MathF.SinCos(angle);
                // The stones follow an ellipse 250 wide and 190 high to either side of its middle.
                // The roll turns each stack outwards, so the rows inside need only count upwards;
                // they widen by 7 each, because the outer rows have more way to fill.
                using (c.At(40 + sin * 250, Floor - 60 - cos * 190, 40, roll: angle * 180 / MathF.PI))
                    for (var row = 0; row < 6; row++)
                        c.Block(Brick.Lit((i * 3 + row * 5 + 40) % 7 * 0.03f - 0.1f), new(0, -row * 34, 0), new(46 + row * 7, 33.6f, 60), 2.4f);
            }
            foreach (var side in AnimalParts.Sides)
                for (var row = 0; row < 4; row++)
                    for (var i = 0; i < 4; i++)
                        c.Block(Brick.Lit((i * 3 + row * 5) % 7 * 0.03f - 0.1f), new(40 + side * (268 + i * 44), Floor - 16 - row * 33, 40), new(43, 32, 60), 2.4f);
            for (var i = -12; i <= 12; i++)
                c.Block(Brick.Lit(i % 2 * 0.04f - 0.12f), new(i * 44, Floor - 370, 40), new(43, 80, 60), 2.4f);
        });
        set.Apart("matron-looks-out", Animals.Matron, 126, Floor, 96, 150, scale: 1.05f);
        set.Apart("she-holds-the-collar", Puppets.Velmira.In(Pose.Standing with { RightHand = new(12, -122, 34), RightGrip = 0.9f, Look = 6, Nod = 16, Face = Feeling.Glad }, (c, pose) =>
        {
            // The place of the fist comes from the pose, so the collar stays in her hand when
            // RightHand is changed. It hangs 16 below it.
            var hand = pose.Fist(1);
            using (c.At(hand.X, hand.Y + 16, hand.Z + 3, scale: 0.9f))
                c.Put(StoryThings.Collar);
        }), -60, Floor, 100, 34);
        // Place and turn equal those of the picture before; only the arm, the head and the missing
        // collar tell them apart.
        set.Apart("collar-in-her-pocket", Puppets.Velmira.In(Pose.Standing with { RightHand = new(19, -86, 13), RightGrip = 0.9f, Look = 40, Nod = -4, Face = Feeling.Glad }), -60, Floor, 100, 34);
    }
}
