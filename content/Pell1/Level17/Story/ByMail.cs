/*
 * Plays a film of fourteen seconds in three pictures: the plane over the trees, the stamp on a
 * hand, and the arrival before the gate. ByMail lays them over one another in one clip, with the
 * later ones hidden until their moment, and Between darkens the screen while they change. TreeTops
 * and Postmark model the first two pictures and their moving pieces; the third is put together
 * from the paintings of GateRoom. At the end the clip calls the script.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>A red plane leans over, a bag sinks into the leaves, and somebody has a postmark on her hand.</summary>
    private SceneObject ByMail()
    {
        const float seconds = 14;
        var (sky, clip) = CutScene(TreeTops.Ground, seconds);
        var plane = sky.Part(TreeTops.Plane, 1500, 150);
        var bag = sky.Part(TreeTops.Bag, 860, 330).Hidden();
        // Added after plane and bag so that the crowns lie in front, and the bag can sink behind
        // them.
        sky.Part(TreeTops.Crowns);
        // A move from 0 to 0 seconds sets the start: 1500 + 560 = 2060, to the right of a sky 1920
        // wide. In Shift a negative y goes down, so the bag sinks with -620. It appears at 2.5,
        // when the plane's lean is complete.
        clip.Shift(plane, 560, 60, 0, 0).Turn(plane, 0, 0, 0).Shift(plane, -540, 0, 0, 2.2f, Ease.OutQuad).Turn(plane, 24, 1.6f, 2.5f).Shift(plane, -640, 10, 2.2f, 3.4f, Ease.Linear).Turn(plane, -6, 3.2f, 4)
            .Shift(plane, -1900, 160, 3.4f, 5.4f, Ease.InQuad)
            .Show(bag, 2.5f).Shift(bag, 0, 40, 0, 0).Turn(bag, -8, 2.5f, 3.3f).Turn(bag, 8, 3.3f, 4.1f).Turn(bag, -5, 4.1f, 4.8f).Shift(bag, 30, -620, 2.5f, 4.9f, Ease.InOutSine)
            .At(1, Hub.ShowAlphaText, "Pell_L17_Cut_0");

        var hand = sky.Group("a postmark").Hidden();
        hand.Part(Postmark.Ground);
        var mark = hand.Part(Postmark.Mark).Hidden();
        var stamp = hand.Part(Postmark.Stamp, 860, -60);
        // Between holds full dark from 4.9 + 0.28 = 5.18 to 4.9 + 0.36 = 5.26, and the hand has to
        // appear in that gap, at 5.2. Stamp, sound and mark meet at 6.3, so retime them together.
        Between(clip, 4.9f).Show(hand, 5.2f).Shift(stamp, 0, -170, 5.9f, 6.3f, Ease.InQuad).At(6.3f, Sound(RuinSounds.Shell).Play).Show(mark, 6.3f).Shift(stamp, 60, 300, 6.7f, 7.4f, Ease.InQuad)
            .At(5.3f, Hub.ShowAlphaText, "Pell_L17_Cut_1");

        var arrival = sky.Group("before the gate").Hidden();
        arrival.Part(GateRoom.Ground);
        arrival.Part(GateRoom.Creepers);
        arrival.Part(GateRoom.TinOpener);
        arrival.Part(GateRoom.ChestLid);
        arrival.Part(GateRoom.Wax);
        arrival.FromAfar(288, 660, 292, campTin);
        arrival.FromAfar(870, 594, 330, coldTorch);
        var (looks, listens) = (arrival.Part(TreeTops.LooksUp, 560, 470), arrival.Part(TreeTops.Listens, 560, 470).Hidden());
        // Here the dark lasts from 9.28 to 9.36, around the change at 9.3. The two figures share
        // one spot, so that at 10.4 only the pose changes.
        Between(clip, 9).Show(arrival, 9.3f).At(10.2f, Sound(FourNotes.OnlyThree).Play).Hide(looks, 10.4f).Show(listens, 10.4f).At(11, Hub.ShowAlphaText, "Pell_L17_Cut_2")
            .At(seconds, script.OneCutscneOneEnded);
        return sky.Object;
    }

    /// <summary>Only a moment of dark, between two pictures.</summary>
    private AnimationClip Between(AnimationClip clip, float at) => clip.Fade(Black, 1, at, at + 0.28f).Fade(Black, 0, at + 0.36f, at + 0.7f);
}

/// <summary>Noon over the jungle: one green sea of felt, with a stone ear or two in it.</summary>
internal sealed class TreeTops() : WideSet(centimetre: 1.9f, above: 12, far: 1000)
{
    private static readonly TreeTops View = new();
    public static Painting Ground { get; } = View.Background("tree-tops");
    public static Painting Crowns { get; } = View.Part("nearest-crowns");
    public static Painting Plane { get; } = Cutout.Of("mail-plane-leans", 520, 320, p => p.PutAt(Machines.MailPlane.Seen(-62, 10), 260, 250, 2.5f, Footing.Free), brightness: 1);
    public static Painting Bag { get; } = Cutout.Of("mailbag-sinks", 240, 420, p =>
    {
        p.Line(120, 0, 112, 250, new(220, 204, 160), 4);
        p.PutAt(new Sculpture(c =>
        {
            // A small Velmira, scaled to 0.26, looks out of the bag; CutBelow leaves off her lower
            // part, so that no legs come through beneath.
            c.Put(CampFinds.Mailbag);
            using (c.At(-8, -8, 0, scale: 0.26f))
                c.Put(Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Surprised, Wind = 20 }, (clay, _) => clay.CutBelow(-104)));
        }).Seen(0, 4), 130, 390, 2.2f, Footing.Free);
    }, brightness: 1);
    public static Painting LooksUp { get; } = Her("looks-up", Pose.Standing with { Nod = -12, Look = 24, Face = Feeling.Calm });
    public static Painting Listens { get; } = Her("listens", Pose.Standing with { Nod = -16, Look = 30, Tilt = 8, RightHand = new(24, -150, 12), RightGrip = 0, Face = Feeling.Surprised });

    protected override Finish Finish { get; } = new(new SKColor(20, 60, 70), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.4f);

    private static Painting Her(string name, Pose pose) => Cutout.Of($"velmira-{name}", 300, 480, p => p.PutAt(Puppets.Velmira.In(pose).Seen(28, 8), 150, 460, 2.3f, Footing.Free), brightness: 1);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 196, 190), new(140, 170, 150));
        s.Lamp(-3000, -4600, 1400, new(255, 236, 186), 1, reach: 24000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 700), new(118, 190, 208), new(196, 224, 206), new(244, 232, 184));
            Lit(p, Whole, 0.85f);
            p.Clouds(new SKRect(0, 60, 1920, 260), 6, new(255, 250, 236, 150), 420, p.Dice(Whole));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 60;
        // Closes the gaps between the trees. Its top is at 290 - 60 = 230, just under the lowest
        // of the 150 crowns, which reaches 144 + 78 = 222.
        set.Shape(c => c.Block(RuinLight.Leaf.Lit(-0.4f), new(0, 290, -300), new(2600, 120, 1400), 10));
        for (var i = 0; i < 150; i++)
        {
            // A for loop has one i for all its passes, so a shape made after the loop would see
            // 150; the copy gives each tree its own number.
            var number = i;
            set.Shape(c => Crown(c, number, 120, -900, 60));
        }
        set.Put(new(c =>            // the ears of the gate, and a tower with a lid
        {
            c.Turned(RuinLight.Stone, "M0 0L60 0L52 -150L0 -150Z", 6);
            for (var i = 0; i < 8; i++)
                using (c.At(0, -148, 0, i * 45))
                    c.Ball(HallClay.Bronze, new(0, -16, 26), new Vector3(20, 30, 10));
        }), 300, 150, -420);
        set.Apart("nearest-crowns", new(c =>
        {
            for (var i = 0; i < 26; i++)
                Crown(c, i, 176, 40, 230);
        }), 0, 0, 0);
    }

    /// <summary>One tree, with tufts all over its crown.</summary>
    private static void Crown(Clay c, int i, float low, float from, float to)
    {
        // The number alone spreads the trees, so each comes out alike every time. For i = 1, x is
        // (0.7549 - 0.5) * 1700 = 433, and between -900 and 60 z is -900 + 960 * 0.5698 = -353. A
        // negative number would give negative rests and leave these ranges.
        var (x, y, z) = ((i * 0.7549f % 1 - 0.5f) * 1700, low + i % 4 * 8, from + (to - from) * (i * 0.5698f % 1));
        var (wide, high) = (78 + i % 3 * 14f, 54 + i % 4 * 8f);
        Material green = new(new SKColor(84, 150, 78).Lit(i % 5 * 0.07f - 0.2f), Grain.Cloth, 2, 1);
        c.Ball(green, new(x, y, z), new Vector3(wide, high, 64));
        for (var tuft = 0; tuft < 13; tuft++)
        {
            // Tufts wind up the crown in a spiral: up grows from 0 to 12 / 13 while the distance
            // from the middle shrinks from 0.92 to 0.35, as on a half ball. Since up stays below
            // 1, the root never meets a negative number.
            var ((sin, cos), up) = (MathF.SinCos(tuft * 2.4f + i), tuft / 13f);
            var around = MathF.Sqrt(1 - up * up) * 0.92f;
            c.Ball(green.Lit(up * 0.2f - 0.04f), new(x + sin * around * wide, y - up * high * 0.9f, z + cos * around * 64), 27 + (tuft + i) % 3 * 4, join: 9);
        }
    }
}

/// <summary>All that flies with the mail is stamped. No exceptions.</summary>
internal sealed class Postmark() : WideSet(centimetre: 14, above: 30, far: 150)
{
    /// <summary>The middle of the back of her hand.</summary>
    private static readonly SKPoint Inked = new(1066, 592);

    private static readonly Postmark View = new();
    public static Painting Ground { get; } = View.Background("back-of-a-hand");
    public static Painting Mark { get; } = View.Part("postmark");
    public static Painting Stamp { get; } = Cutout.Of("rubber-stamp-comes", 560, 560, p => p.PutAt(Finds.RubberStamp.Seen(14, 20), 210, 500, 20, Footing.Free), brightness: 1);

    protected override Finish Finish { get; } = new(new SKColor(52, 30, 60), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(186, 174, 176), new(160, 146, 156));
        s.Lamp(300, -300, 700, new(255, 226, 176), 1, reach: 3000, size: 90);
        s.OnBack(p => p.Blend(Whole, new(150, 96, 74), new(96, 60, 62)));
    }

    protected override void Build(Set set)
    {
        Material skin = new(new(226, 172, 138), Grain.None, 1, 0, 0.2f), sleeve = Makings.Cloth(new(206, 132, 52));
        set.Shape(c => c.Block(RuinLight.Canvas, new(0, 28, 0), new(190, 20, 130), 3));
        set.Shape(c =>
        {
            c.Bend(skin, 12, 13, 0, new(-50, 8, 8), new(-24, 8, 4), new(-8, 8, 2));
            c.Ball(skin, new(4, 9, 0), new Vector3(23, 10, 19), 8);
            // The fingers fan out, 9 apart at the knuckles and 11 at the tips, and the middle ones
            // are longest: for i = 1 the tip is at 50 - 0.4 * 3 = 48.8, for i = 3 at 45.2.
            for (var i = 0; i < 4; i++)
                c.Bend(skin, 5.4f, 4, 3, new(20, 10, i * 9 - 14), new(36, 9, i * 10.4f - 17), new(50 - MathF.Abs(i - 1.4f) * 3, 14, i * 11 - 18));
            c.Bend(skin, 6, 4.6f, 3, new(-4, 11, 16), new(10, 13, 28), new(24, 15, 32));
            c.Bend(sleeve, 17, 16, 0, new(-90, 8, 12), new(-62, 8, 10), new(-40, 8, 7));
        });
    }

    /// <summary>Wet red ink, as flat as skin: a ring, a star, and three waves that run up to the wrist.</summary>
    protected override void Air(Scenery s) => s.Apart("postmark", p =>
    {
        var ink = new SKColor(176, 34, 44).Fade(0.8f);
        // Inked is a point of the picture and not of the clay, so it needs a new value when the
        // hand in Build moves. The two scales flatten the ring of 150 to 90 by 54, as if it lay on
        // the hand.
        using var there = p.In(SKMatrix.CreateScaleTranslation(0.6f, 0.36f, Inked.X, Inked.Y));
        foreach (var (radius, wide) in new[] { (150f, 11f), (118, 5) })
            using (var ring = Paths.Circle(0, 0, radius))
                p.SoftLine(ring, ink, wide, 1);
        // Ten points, 36 degrees apart, alternate between radius 84 and 36, beginning at the top.
        // The var pattern only names sine and cosine; it always matches, so default is never used.
        using var star = Paths.Polygon([.. Enumerable.Range(0, 10).Select(i => MathF.SinCos(i * MathF.PI / 5) is var (sin, cos) ? new SKPoint(sin * (i % 2 == 0 ? 84 : 36), -cos * (i % 2 == 0 ? 84 : 36)) : default)]);
        p.SoftFill(star, ink, 1);
        // The waves start at 168, just outside the ring of 150. Invariant formatting keeps the
        // minus signs readable as a path in any culture.
        for (var i = 0; i < 3; i++)
            using (var wave = Paths.Parse(FormattableString.Invariant($"M-168 {i * 50 - 50}Q-200 {i * 50 - 84} -232 {i * 50 - 50}T-296 {i * 50 - 50}")))
                p.SoftLine(wave, ink, 8, 1);
    });
}
