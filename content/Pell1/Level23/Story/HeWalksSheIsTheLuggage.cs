/*
 * Builds the first cutscene and paints the three places it plays in: the foot of the cliff, the
 * air beside it and the top. The scene method lays parts from RopeAndBear, BasketInTheAir and
 * PawHeldOut on one stage and puts their moves on one clip, with each place covering the last.
 * Movement is made by swapping finished pictures and shifting them, so pictures that replace each
 * other must stand at the same spot. EveningFilm holds the sky, rock and basket that the places
 * share. At the end the clip tells the story that the cutscene is over.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>He takes the rope and looks at the scratcher. Then a basket goes up where no ladder goes, and above somebody holds out a paw.</summary>
    private SceneObject HeWalksSheIsTheLuggage()
    {
        // Seconds on the clip, in rising order; nearly every move below is timed from them, so
        // shifting one moves its whole act.
        const float takes = 1.3f, walks = 2, rises = 4.6f, above = 9.6f, gives = 11.2f, seconds = 14;
        var (stage, clip) = CutScene(RopeAndBear.Ground, seconds);
        // The same luggage twice: one painted with the ground around it, one without, and only the
        // second is ever moved.
        var (stands, basket) = (stage.Part(RopeAndBear.Basket), stage.Part(RopeAndBear.BasketHangs).Hidden());       // its shadow stays below
        var waits = stage.Part(RopeAndBear.Waits);
        // Gathered into a list at once, because the steps are gone through again below and a lazy
        // query would add new parts to the stage each time.
        List<Thing> pulls = [.. RopeAndBear.Pulls.Select(step => stage.Part(step).Hidden())];
        clip.Hide(waits, takes).Show(pulls[0], takes).Hide(pulls[0], walks).At(takes, Sound(HouseSounds.Cloth).Play);
        // Two pulling pictures take turns every 0.42 seconds, beginning at 2, 2.42 and 2.84. The
        // step that begins at 4.52 is cut short at 4.6, so no bear is left standing when the next
        // act starts.
        for (var (at, i) = (walks, 0); at < rises; at += 0.42f, i++)
            clip.Show(pulls[i % 2], at).Hide(pulls[i % 2], MathF.Min(at + 0.42f, rises)).At(at, Sound(HouseSounds.Footstep1).Play);
        // Both pictures travel all the way, even while hidden, so each appears exactly where the
        // other left off.
        foreach (var step in pulls)
            clip.Shift(step, 1100, 0, walks, rises, Ease.InQuad);
        // Shifts are offsets from where the part was put, and up is positive. The basket jerks up
        // by 26, settles at 12 and a little to the side, then speeds up to 900 and out of the
        // picture.
        clip.Hide(stands, walks + 0.3f).Show(basket, walks + 0.3f).Shift(basket, 0, 26, walks + 0.3f, walks + 0.5f).Shift(basket, 6, 12, walks + 0.5f, walks + 0.8f, Ease.InOutSine).Shift(basket, 0, 900, walks + 0.9f, rises, Ease.InQuad);

        // Sea and sun sink, and rock passes by.
        var air = stage.Framed("in the air").Hidden();
        var sea = air.Part(BasketInTheAir.Ground);
        foreach (var part in new[] { 3, 2, 1, 0, -1 })         // each hides the foot of the one above it
        {
            var rock = air.Part(BasketInTheAir.Rock);
            // The first shift takes no time and only sets the start. The copies begin 620 apart,
            // from 1860 down to -620, and all sink by 1080 together, which looks like rising.
            clip.Shift(rock, 0, part * 620, 0, 0).Shift(rock, 0, part * 620 - 1080, rises, above, Ease.InOutSine);
        }
        var she = air.Part(BasketInTheAir.She);
        // At 1.3 a picture 1080 high has 162 pixels to spare above and below, just enough for the
        // shifts of 160 and -150. Raise them and the edge may show.
        clip.Show(air, rises).Scale(sea, 1.3f, 0, 0).Shift(sea, 0, 160, 0, 0).Shift(sea, 0, -150, rises, above, Ease.InOutSine)
            .At(rises + 0.4f, Hub.ShowAlphaText, "Pell_L23_Cut_0");
        // The pivot lies far above the picture, about where the rope would lead, so she swings
        // like a weight on a line and doesn't spin around her own middle.
        TurnsAbout(she, BasketInTheAir.She, new(760, -400));
        for (var (at, i) = (rises, 0); at < above; at += 1, i++)
            clip.Turn(she, i % 2 == 0 ? 3 : -3, at, at + 1, Ease.InOutSine);

        // The air is not hidden when the top fades in over it, so there is something behind the
        // half-clear picture.
        var top = stage.Group("at the top").Hidden();
        top.Part(PawHeldOut.Ground);
        // Parts added later lie in front. ToList makes the walking bears here, before the two
        // pictures of her, so she stays in front of him.
        var (asks, leaves) = (top.Part(PawHeldOut.Asks), PawHeldOut.Leaves.Select(step => top.Part(step).Hidden()).ToList());
        var (gift, empty) = (top.Part(PawHeldOut.Gives), top.Part(PawHeldOut.Waves).Hidden());
        // Three swaps at one moment: her full hand for an empty one, and the asking bear for the
        // first walking one, which the loop below shows.
        clip.Appear(top, above, above + 0.5f).Hide(gift, gives).Show(empty, gives).Hide(asks, gives).At(gives, Sound(HouseSounds.Cloth).Play);
        for (var (at, i) = (gives, 0); at < seconds; at += 0.4f, i++)
            clip.Show(leaves[i % 2], at).Hide(leaves[i % 2], MathF.Min(at + 0.4f, seconds)).At(at, Sound(HouseSounds.Footstep2).Play);
        // The walk starts one step late, so he first turns on the spot. Shrinking to 0.8 on the
        // way makes him look farther off.
        foreach (var step in leaves)
            clip.Shift(step, 560, 20, gives + 0.4f, seconds, Ease.Linear).Scale(step, 0.8f, gives + 0.4f, seconds, Ease.Linear);
        // Black is complete 0.1 seconds before the story is told to go on, so whatever it changes
        // then happens in the dark.
        clip.Fade(Black, 1, seconds - 0.8f, seconds - 0.1f).At(seconds, story.BG1CutscneHasEnded);
        return stage.Object;
    }
}

/// <summary>How evening looks from the side of a mountain: a red sun on the left, and a violet night that comes from the right.</summary>
internal abstract class EveningFilm(float centimetre, float above, float far) : WideSet(centimetre, above, far)
{
    protected override Finish Finish { get; } = new(new SKColor(70, 34, 88), Contrast: 0.2f, Bloom: 0.52f, Corners: 0.42f);

    /// <summary>With the scratcher, where her legs don't matter.</summary>
    protected static Sculpture InBasket(Feeling feels) => new(c =>
    {
        using (c.At(0, 32, 0, 24))
            c.Put(Puppets.Velmira.In(Pose.Standing with { Face = feels, LeftHand = new(-24, -116, 4), RightHand = new(25, -124, 12), Grip = 0.9f }, (clay, pose) =>
            {
                // Height counts downwards in clay, so this keeps 2 centimetres below the hips; the
                // basket hides where she ends.
                clay.CutBelow(pose.Hips.Y + 2);
                // The scratcher is placed from the fist and not from fixed numbers, so it stays in
                // her hand when the pose is changed.
                var hand = pose.Fist(1);
                using (clay.At(hand.X, hand.Y + 22, hand.Z, 0, 12, 16, 0.8f))
                    clay.Put(CageFinds.Scratcher);
            }));
        c.Put(CliffClay.BasketWithFloor);
        c.Rod(CliffClay.Hemp, 1.8f, 1.8f, 0, new(0, -176, 0), new(0, -620, 0));
    });

    /// <summary>The side of the mountain. It has never been climbed, so nothing is worn.</summary>
    protected static void Rocks(Clay c, float x, float foot, float z, int rows)
    {
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < 4; i++)
            {
                // Looks like chance but comes out the same each time, from 0 to 8. Row 2, block 3
                // gives 14 + 15 + 6 = 35, and 35 % 9 = 8: moved 16 sideways and turned 20, the
                // most there is.
                var chance = (row * 7 + i * 5 + row * i) % 9;
                using (c.At(x + i * 62 + chance * 4 - 16, foot - 24 - row * 52, z - i * 4, chance * 5 - 20, chance * 3 - 12, chance * 4 - 16))
                    c.Block(CliffClay.Granite.Lit(chance * 0.025f - 0.12f), default, new(104, 74, 84), 17, i == 0 ? 0 : 3);
            }
    }

    protected static void Sky(Painter p, float horizon, SKPoint sun)
    {
        p.Blend(new SKRect(0, 0, 1920, horizon), new(104, 50, 104), new(186, 64, 92), new(238, 110, 80), new(255, 186, 104));
        p.Clouds(new SKRect(0, 60, 1500, horizon * 0.6f), 7, new(255, 176, 130, 110), 420, p.Dice(new SKRect(0, 0, 1920, 1080)));
        p.Blend(new SKRect(0, horizon, 1920, 1080), new(244, 150, 108), new(170, 84, 110), new(96, 62, 116));
        var dice = p.Dice(new SKRect(0, horizon, 1920, 1080));
        for (var i = 0; i < 300; i++)
        {
            // The power draws strokes towards the horizon, where water looks denser: a throw of
            // 0.5 becomes 0.38. Length and thickness grow with the same depth, so near waves are
            // bigger.
            var depth = MathF.Pow(dice.Between(0, 1), 1.4f);
            // Even strokes are bright and keep to a path under the sun that widens with depth; odd
            // ones are dark and lie across the whole width.
            var onSun = i % 2 == 0;
            var x = onSun ? sun.X + dice.Between(-1, 1) * (24 + depth * 150) : dice.Between(0, 1920);
            var half = 6 + depth * 56 * dice.Between(0.4f, 1);
            p.Line(x - half, horizon + 4 + depth * 500, x + half, horizon + 4 + depth * 500, (onSun ? new SKColor(255, 226, 160) : new SKColor(120, 60, 110)).Fade(0.5f), 1.4f + depth * 4);
        }
        p.Later(q =>
        {
            q.Glow(sun.X, sun.Y, 420, new(255, 150, 80), 0.5f);
            using var disc = Paths.Circle(sun.X, sun.Y, 70);
            // Only what is above the horizon stays. With the sun at 590 and the horizon at 620,
            // 100 of the 140 pixels are left.
            using var half = disc.Op(Paths.Box(new SKRect(0, 0, 1920, horizon)), SKPathOp.Intersect);
            q.Fill(half, new(255, 232, 176));
        });
    }
}

/// <summary>He has thought about it, and it is a fair price.</summary>
internal sealed class RopeAndBear(bool hasGround = true) : EveningFilm(centimetre: 2.9f, above: 5, far: 900)
{
    private const float Floor = 128;

    /// <summary>
    /// Has to stand above the paintings: static fields are set from top to bottom, and the ones
    /// below call these two at once.
    /// </summary>
    private static readonly RopeAndBear View = new(), InTheAir = new(hasGround: false);
    public static Painting Ground { get; } = View.Background("where-the-rope-begins");
    public static Painting Basket { get; } = View.Part("luggage-in-its-basket");
    public static Painting BasketHangs { get; } = InTheAir.Part("luggage-hangs");
    public static Painting Waits { get; } = View.Part("bear-looks-at-the-scratcher");
    public static IReadOnlyList<Painting> Pulls { get; } = [.. Enumerable.Range(0, 2).Select(step => View.Part($"bear-pulls-{step}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 132, 168), new(140, 104, 128));
        s.Lamp(-3000, -900, 900, new(255, 166, 88), 1.3f, reach: 14000, size: 300);
        s.Lamp(3000, -2000, 2600, new(150, 140, 230), 0.3f, reach: 14000, size: 500);
        s.OnBack(p =>
        {
            Sky(p, 620, new(300, 590));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        // The view without ground builds just this one part and stops. Its place and turn must
        // match those of the basket on the ground further down, or the luggage jumps when the
        // cutscene swaps them.
        if (!hasGround)
        {
            set.Apart("luggage-hangs", InBasket(Feeling.Glad), -150, Floor, 10, 10);
            return;
        }
        set.Shape(c =>
        {
            // Every other row is moved by 40, nearly half the step of 92, so the humps of turf
            // don't line up.
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 9; i++)
                    c.Ball(CliffClay.Turf.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.1f), new(i * 92 - 370 + row % 2 * 40, Floor + 34, row * 66 - 150), new Vector3(66, 36 + (i * 7 + row) % 5 * 2, 48), i + row == 0 ? 0 : 8);
            Rocks(c, 268, Floor + 20, -130, 7);             // the mountain begins here
        });
        set.Put(CliffClay.Bracken(60, 3), -300, Floor, 30);
        set.Put(CliffClay.Bracken(46, 5), 20, Floor, -96);
        set.Apart("luggage-in-its-basket", InBasket(Feeling.Glad), -150, Floor, 10, 10);
        set.Apart("bear-looks-at-the-scratcher", Bear.In(Bear.Waiting with { Turn = -38, Nod = -4, Face = new(Smile: 0.8f, Brows: 0.6f) }), 90, Floor, 0, -18);
        // The names must fit those that Pulls asks for, 0 and 1. The rope runs through both hands,
        // over the shoulder and up behind him.
        for (var i = 0; i < 2; i++)
            set.Apart($"bear-pulls-{i}", Bear.In(Bear.Pulling(i), c => c.Bend(CliffClay.Hemp, 2.4f, 2.4f, 0, new(-22, -88, 62), new(-20, -112, 56), new(0, -112, 56), new(24, -100, 57), new(42, -134, 26), new(40, -146, -20), new(36, -210, -80), new(30, -520, -190))), 90, Floor, 0, 72);
    }
}

internal sealed class BasketInTheAir() : EveningFilm(centimetre: 3.3f, above: 0, far: 900)
{
    private static readonly BasketInTheAir View = new();
    public static Painting Ground { get; } = View.Background("sea-from-a-basket");
    public static Painting Rock { get; } = View.Part("rock-passes-by");
    public static Painting She { get; } = View.Part("she-is-the-luggage");

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 132, 168), new(140, 104, 128));
        s.Lamp(-3000, 300, 1200, new(255, 166, 88), 1.3f, reach: 14000, size: 300);
        s.Lamp(3000, -2000, 2600, new(150, 140, 230), 0.3f, reach: 14000, size: 500);
        s.OnBack(p =>
        {
            Sky(p, 700, new(420, 660));
            Lit(p, Whole, 0.92f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Apart("rock-passes-by", new(c =>
        {
            Rocks(c, 214, 248, -40, 7);
            for (var i = 0; i < 6; i++)
            {
                // The remainder scatters the ledges sideways between 166 and 224, while each lies
                // 56 lower than the one before.
                Vector3 ledge = new(166 + i * 29 % 60, i * 56 - 134, 16);
                c.Ball(CliffClay.Turf.Lit(i % 3 * 0.05f), ledge, new Vector3(17, 5, 12));
                for (var tuft = 0; tuft < 3; tuft++)
                    CliffClay.Grass(c, ledge + new Vector3(tuft * 10 - 11, -2, 5 + tuft % 2 * 4), 17 + (i + tuft) % 3 * 6, i + tuft);
            }
        }), 0, 0, 0);
        set.Apart("she-is-the-luggage", InBasket(Feeling.Surprised), -60, 118, 30, 10);
    }
}

/// <summary>Two oaks, a row of lanterns, and a paw that doesn't ask twice.</summary>
internal sealed class PawHeldOut() : EveningFilm(centimetre: 3, above: 4, far: 900)
{
    private const float Floor = 130;

    private static readonly PawHeldOut View = new();
    public static Painting Ground { get; } = View.Background("above-the-cliff");
    public static Painting Asks { get; } = View.Part("bear-holds-out-his-paw");
    public static Painting Gives { get; } = View.Part("she-gives-the-scratcher");
    public static Painting Waves { get; } = View.Part("she-waves-after-him");
    public static IReadOnlyList<Painting> Leaves { get; } = [.. Enumerable.Range(0, 2).Select(step => View.Part($"bear-walks-home-{step}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(128, 108, 168), new(96, 82, 128));
        s.Lamp(960, 200, 500, new(255, 176, 96), 0.9f, reach: 1500, size: 160);
        s.Lamp(-2400, 100, 1400, new(255, 120, 100), 0.5f, reach: 9000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(42, 30, 88), new(92, 48, 112), new(182, 74, 104), new(120, 60, 96));
            p.Stars(new SKRect(0, 0, 1920, 420), 90, p.Dice(Whole));
            p.Firs(-40, 1960, 800, 420, new(58, 40, 88), p.Dice(Whole));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 9; i++)
                    c.Ball(CliffClay.Turf.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.14f), new(i * 92 - 370 + row % 2 * 40, Floor + 34, row * 66 - 150), new Vector3(66, 36 + (i * 7 + row) % 5 * 2, 48), i + row == 0 ? 0 : 8);
            Material bark = new(new(112, 82, 84), Grain.Wood, 1.4f, 1.4f), leaves = new(new(74, 116, 84), Grain.Cloth) { IsMatt = true };
            foreach (var side in AnimalParts.Sides)
            {
                c.Bend(bark, 34, 22, 0, new(side * 285, Floor + 6, -100), new(side * 262, -10, -100), new(side * 200, -120, -90), new(side * 90, -176, -86));
                // The leaves run from 330 at the outside to 2.4 beside the middle, so the crowns
                // of the two mirrored oaks meet there.
                for (var i = 0; i < 64; i++)
                    c.Ball(leaves.Lit(i * 5 % 7 * 0.05f - 0.1f), new(side * (330 - i * 5.2f), -146 - i * 7 % 5 * 13 + i * 3 % 4 * 5, -84 + i * 11 % 6 * 8), 21 - i % 4 * 2.4f);
            }
            c.Bend(Makings.Dark, 0.8f, 0.8f, 0, new(-230, -104, -56), new(-110, -74, -36), new(0, -68, -34), new(110, -74, -36), new(230, -104, -56));
            for (var i = 0; i < 7; i++)
            {
                // Seven lanterns from -156 to 156. The square lets them hang in a bow like their
                // string: -54 in the middle and about -71 at the ends.
                var x = i * 52 - 156f;
                c.Ball(new(i % 3 == 0 ? new(255, 110, 70) : i % 3 == 1 ? new(255, 196, 110) : new(255, 236, 206), Grain.None) { Glow = 0.8f }, new(x, -54 - x * x * 0.0007f, -30), new Vector3(10, 12, 10));
            }
        });
        set.Apart("bear-holds-out-his-paw", Bear.In(Bear.Upright with { Left = new(-84, -66, 44), Face = new(Smile: 0.8f, Brows: 0.8f), Turn = -34, Nod = 10 }), 96, Floor, 0, -24);
        for (var i = 0; i < 2; i++)
            set.Apart($"bear-walks-home-{i}", Bear.In(new(i == 0 ? BearLegs.StepLeft : BearLegs.StepRight, new(-58, -50, 20), new(52, -150, -34), new(ShutsHisEyes: true, Smile: 1)), c =>
            {
                using (c.At(46, -164, -56, 0, 6, 196))
                    c.Put(CageFinds.Scratcher);
            }), 96, Floor, 0, 138);
        // Stands and turns exactly like the waving picture below, so when they are swapped only
        // her pose changes and the scratcher is gone.
        set.Apart("she-gives-the-scratcher", Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Glad, RightHand = new(26, -104, 28), RightGrip = 0.9f, Look = 10, Nod = -10 }, (c, pose) =>
        {
            var hand = pose.Fist(1);
            using (c.At(hand.X - 4, hand.Y + 14, hand.Z, 0, 0, 54, 0.86f))
                c.Put(CageFinds.Scratcher);
        }), -116, Floor, 10, 46);
        set.Apart("she-waves-after-him", Puppets.Velmira.In(Pose.Standing with { Face = Feeling.Glad, RightHand = new(30, -158, 10), RightGrip = 0, Look = 10 }), -116, Floor, 10, 46);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(960, 330, 620, new(255, 170, 90), 0.16f));
}
