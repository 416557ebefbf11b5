/*
 * Models the glassware of the laboratory as sculptures: flasks, glasses with a face and test
 * tubes. The properties are finished things; the methods below them build these from a few shared
 * pieces, such as Round for a flask, Fill and Tumbler for a glass, and Tube and Stopper for a
 * tube. The sense decides the colour, the sign and what rises when it is awake. Up is negative y
 * and the front is positive z, with the foot at 0, so whatever must be seen on a wall needs a z
 * beyond that wall.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What is mixed, and what it is mixed in: flasks with their tags, glasses with a face, test tubes.</summary>
internal static class LabGlass
{
    /// <summary>
    /// Taken from WakingDrops, as is the body of the flask in Round, so that all glass here looks
    /// alike.
    /// </summary>
    public static readonly Material Clear = WakingDrops.Clear;

    /// <summary>
    /// Set above the sculptures, since static initializers run in textual order and the faces are
    /// made with these two.
    /// </summary>
    private static readonly Material Black = Glaze(new(44, 30, 40)), Snow = Glaze(new(232, 230, 222));

    public static Sculpture GreenFlask { get; } = Flask(Sense.Nose);
    public static Sculpture BlueFlask { get; } = Flask(Sense.Hand);
    public static Sculpture YellowFlask { get; } = Flask(Sense.Eye);
    public static Sculpture RedFlask { get; } = Flask(Sense.Tongue);
    public static Sculpture PinkFlask { get; } = Flask(Sense.Ear);

    /// <summary>From the still, in a cloth.</summary>
    public static Sculpture HotFlask { get; } = new(c =>
    {
        // The tongue's flask as it is, tag and all, so a change to Flask shows here too.
        c.Put(RedFlask);
        var cloth = new Material(new(232, 214, 180), Grain.Cloth, 1.3f);
        // Three bands up the neck, at -12.6, -13.7 and -14.8, each 0.1 narrower than the last; the
        // middle one has its own colour.
        for (var i = 0; i < 3; i++)
            c.Hoop(i == 1 ? cloth.Of(new(84, 150, 150)) : cloth, -12.6f - i * 1.1f, 2.9f - i * 0.1f, 0.8f);
        c.Bow(cloth, new(0, -13.4f, 3), 3.4f, 8);
        c.Steam(Vapour(new(250, 226, 214)), new(0, -18.6f, 0), 1.7f, 7, 0.6f);
    });

    public static Sculpture Nose { get; } = Glass(Sense.Nose);
    public static Sculpture Hand { get; } = Glass(Sense.Hand);
    public static Sculpture Eye { get; } = Glass(Sense.Eye);
    public static Sculpture Tongue { get; } = Glass(Sense.Tongue);
    public static Sculpture Ear { get; } = Glass(Sense.Ear);

    /// <summary>It has never seen light.</summary>
    public static Sculpture DarkEye { get; } = new(c => Fill(c, Sense.Eye, new(126, 108, 58), isAwake: false));

    public static Sculpture EmptyGlass { get; } = new(Tumbler);

    /// <summary>Jam, and the spoon that was in a hurry.</summary>
    public static Sculpture JamTube { get; } = new(c =>
    {
        Tube(c, Glaze(new(196, 32, 62)), 10.6f);
        // The handle starts in the jam, which reaches up to -10.6, and leaves the tube past its
        // rim at -14.
        c.Rod(Steel.Lit(0.2f), 0.32f, 0.4f, 0, new(0.4f, -9, 0), new(2, -18, 0));
        c.Ball(Steel.Lit(0.24f), new(2.5f, -20, 0), new Vector3(1.3f, 2, 0.6f));
        foreach (var (x, y) in new[] { (-0.9f, -3.4f), (0.8f, -4.6f), (-0.6f, -7.6f), (1, -8.6f), (0.2f, -2.2f) })        // pips
            c.Ball(Glaze(new(244, 200, 110)), new(x, y, 1.9f), 0.2f);
        // Moves and shrinks all that follows until the end of the lambda, so anything measured
        // from the tube itself belongs above this.
        using var berry = c.At(0, -5.8f, 2, scale: 0.62f);
        c.Cut(Glaze(new(228, 46, 60)), "M0 2C-1.6 0.8 -2 -0.6 -1.6 -1.4C-0.8 -2 0.8 -2 1.6 -1.4C2 -0.6 1.6 0.8 0 2Z", 1, 0.3f);
        c.Leaf(Green, new(0, -1.5f, 0.7f), 1.8f, roll: 60);
        c.Leaf(Green, new(0, -1.5f, 0.7f), 1.8f, roll: -60);
    });

    public static Sculpture CleanTube { get; } = new(c =>
    {
        Tube(c, null, 0);
        Stopper(c);
    });

    /// <summary>Without its cork.</summary>
    public static Sculpture OpenTube { get; } = new(c => Tube(c, null, 0));

    /// <summary>A cockcrow, caught this evening at six in the morning.</summary>
    public static Sculpture CrowTube { get; } = new(c =>
    {
        Tube(c, null, 0);
        Stopper(c);
        // At z 2.3 it stands just in front of the glass, whose radius is 2.1.
        c.Cockerel(new(0, -6.4f, 2.3f), 2);
    });

    /// <summary>Round and full. The tag tells what is to be woken in it.</summary>
    public static Sculpture Flask(Sense sense) => new(c =>
    {
        Round(c, Glaze(sense.Colour()) with { Gloss = 0.8f });
        // Runs from both sides of the neck down to the front, where the tag hangs.
        c.Bend(Brass, 0.24f, 0.24f, 0, new(-2.1f, -12.6f, 1), new(-1, -11.6f, 4.2f), new(0, -10.8f, 6.2f), new(1, -11.6f, 4.2f), new(2.1f, -12.6f, 1));
        using var tag = c.At(0, -6.6f, 7.2f, 0, -4);
        c.Badge(sense, default, 3.9f);
    });

    /// <summary>Without its tag.</summary>
    /// <param name="isMixed">What the sense needs lies in it.</param>
    public static Sculpture Open(Sense sense, bool isMixed) => new(c =>
    {
        Round(c, Glaze(sense.Colour()) with { Gloss = 0.8f });
        // Drawn before isMixed is looked at, so it is there in both states. The seven pieces lie
        // 1.7 apart from -5.1 to 5.1 and step back from z 3.6 in the middle to 1.2 at the ends,
        // following the round wall.
        if (sense == Sense.Tongue)
            for (var i = 0; i < 7; i++)                                                        // the bite floats on top
                c.Ball(new(new(255, 150, 40), Grain.None, 1, 0, 0.6f) { Glow = 0.3f }, new(i * 1.7f - 5.1f, -9 + i % 2 * 0.5f, 3.6f - MathF.Abs(i - 3) * 0.8f), new Vector3(1.1f, 0.7f, 0.8f));
        // The rectangle depends on the sense and not on isMixed, and the sparkles are thrown
        // before the two states part. Both pictures thus ask for the same throws in the same
        // order, which matters because one is laid over the other.
        var dice = new Dice(new SKRect((int)sense, 2, 7, 9));
        for (var i = 0; i < (sense == Sense.Eye ? 16 : 0); i++)                                    // it sparkles, as lemonade does
        {
            var (x, y) = (dice.Between(-4.6f, 4.6f), -dice.Between(2.4f, 8.4f));
            // Puts the bubble on a ball of radius 6.8 (the root of 46) around y -5.4. With x up to
            // 4.6 and y at most 3 from the centre, at least 15.8 is left under the root; wider
            // ranges could make it negative and give NaN.
            c.Ball(new(new(255, 240, 170), Grain.None, 1, 0, 1), new(x, y, MathF.Sqrt(46 - x * x - (y + 5.4f) * (y + 5.4f))), dice.Between(0.16f, 0.42f));
        }
        if (!isMixed)
            return;
        // The ear gets no grains: its crow is added further down.
        for (var i = 0; i < (sense == Sense.Ear ? 0 : 44); i++)
        {
            var (x, y) = (dice.Between(-4.6f, 4.6f), -dice.Between(0.6f, 2.6f));
            // The layer of grains curves with the flask: at the sides, with x 4.6, it is about 1.1
            // higher than in the middle, and z falls from 6.7 to 4.9.
            var at = new Vector3(x, y - x * x * 0.05f, MathF.Sqrt(46 - x * x) * 0.99f);
            // Salts are turned at random and go through four kinds by i % 4; the eye's grains
            // glow, and any other sense gets white ones.
            if (sense == Sense.Nose)
                using (c.At(at.X, at.Y, at.Z, dice.Between(0, 90), dice.Between(0, 60)))
                    c.Block(Glaze(((Salt)(i % 4)).Colour()), default, new(1, 1, 1), 0.15f);
            else
                c.Ball(sense == Sense.Eye ? new(new(164, 240, 150), Grain.None) { Glow = 0.6f } : Snow, at, 0.6f);
        }
        if (sense != Sense.Ear)
            return;
        using var corner = c.At(-3.4f, -3.6f, 6.6f, -24);                                      // the crow sits in one corner
        c.Cockerel(default, 1.9f);
        c.Rings(new(255, 226, 130), new(0, -1, 0), 1.2f);
    });

    /// <summary>The same flask, with anything in it.</summary>
    public static void Round(Clay c, Material? brew) => WakingDrops.Flask(c, brew);

    /// <summary>What has been woken looks about. In the warm cradle it nods off again.</summary>
    public static Sculpture Glass(Sense sense, bool isAwake = true) => new(c =>
    {
        // Fill makes the glass and the face; only an awake one also has something rising from the
        // rim at -10.
        Fill(c, sense, sense.Colour(), isAwake);
        if (isAwake)
            c.Wakes(sense);
    });

    /// <summary>What rises out of a glass, 10 above the ground, when it is awake.</summary>
    public static void Wakes(this Clay c, Sense sense)
    {
        // Each case starts close to the rim of the glass. There is no default, so a new sense
        // would rise as nothing until it gets a case.
        var colour = sense.Colour();
        switch (sense)
        {
            case Sense.Nose:
                c.Bend(Glaze(colour.Lit(0.3f)), 0.5f, 0.24f, 0, AnimalParts.Flow(new(-1.4f, -10.4f, 0), new(-2.6f, -13, 0), new(2.4f, -13.6f, 0), new(2, -17, 0), new(-1.4f, -16.4f, 0), new(-0.4f, -14.8f, 0)));
                break;
            case Sense.Hand:
                foreach (var (x, y, size) in new[] { (-2.2f, -10.6f, 0.9f), (0.4f, -10.9f, 1.2f), (2.5f, -10.5f, 0.8f), (-0.8f, -13.4f, 0.8f), (1.6f, -14.2f, 0.6f), (0.2f, -16, 0.42f) })
                    c.Ball(Glaze(colour.Lit(0.34f)), new(x, y, 0.6f), size);
                break;
            case Sense.Eye:
                // Five rays in a fan from -60 to 60 degrees. Even i gives the long ones, to 7, and
                // odd i the short ones, to 5.8; i % 2 is -1 for -1, which is why it is compared
                // with 0 and not with 1.
                for (var i = -2; i <= 2; i++)
                    using (c.At(0, -9, 0, roll: i * 30))
                        c.Rod(new(new(255, 220, 96), Grain.None) { Glow = 0.7f }, 0.42f, 0.2f, 0, new(0, -3.4f, 0), new(0, i % 2 == 0 ? -7 : -5.8f, 0));
                break;
            case Sense.Tongue:
                c.Steam(Vapour(new(255, 206, 190)), new(0, -11, 0), 1.7f, 7, 0.5f);
                break;
            case Sense.Ear:
                c.Rings(colour.Lit(0.2f), new(0, -11, 0), 2.4f);
                break;
        }
    }

    private static void Fill(Clay c, Sense sense, SKColor colour, bool isAwake)
    {
        var brew = Glaze(colour) with { Gloss = 0.8f };
        // The brew is about half a unit narrower than the tumbler at every height and ends at
        // -8.4, below the rim, so it lies inside the glass.
        c.Turned(isAwake && sense == Sense.Eye ? brew with { Glow = 0.35f } : brew, "M0 -0.9L3.4 -0.9L4.1 -8.4L0 -8.4Z", 0.3f);
        Tumbler(c);
        // The eye has no pair of eyes: its sign, or one big lid, is the whole face, so it returns
        // before the pair is made.
        if (sense == Sense.Eye)
        {
            if (isAwake)
                c.Sign(sense, new(0, -4.6f, 4.5f), 2.7f);
            else
                Lid(c, colour, new(0, -4.8f, 4.2f), 2.4f);
            return;
        }
        // Each pupil sits at 1.2 on a white at 1.4, so the glass squints a little inwards, and at
        // z 4.6, as it would vanish inside the white at 4.
        foreach (var side in new[] { -1, 1 })
            if (isAwake)
            {
                c.Ball(Snow, new(side * 1.4f, -7, 4), new Vector3(1.2f, 1.3f, 0.7f));
                c.Ball(Black, new(side * 1.4f - side * 0.2f, -6.8f, 4.6f), new Vector3(0.55f, 0.65f, 0.3f));
            }
            else
                Lid(c, colour, new(side * 1.4f, -7, 3.9f), 1.15f);
        c.Sign(sense, new(0, -3.1f, 4.1f), 2.1f);
    }

    /// <summary>A shut eye.</summary>
    private static void Lid(Clay c, SKColor colour, Vector3 at, float size)
    {
        // Everything below is measured for a lid of size 1 and scaled here, so the eye's single
        // lid of 2.4 and the paired ones of 1.15 share the same numbers.
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Ball(Glaze(colour.Lit(0.22f)), default, new Vector3(1, 0.9f, 0.5f));
        // Sags from 0.16 at the corners to 0.68 in the middle, which makes the eye look shut; the
        // three lashes start on this line and spread outwards.
        c.Bend(Black, 0.12f, 0.12f, 0, new(-0.94f, 0.16f, 0.24f), new(-0.5f, 0.56f, 0.42f), new(0, 0.68f, 0.48f), new(0.5f, 0.56f, 0.42f), new(0.94f, 0.16f, 0.24f));
        for (var i = -1; i <= 1; i++)
            c.Rod(Black, 0.09f, 0.06f, 0, new(i * 0.46f, 0.66f - MathF.Abs(i) * 0.08f, 0.44f), new(i * 0.62f, 1.02f - MathF.Abs(i) * 0.1f, 0.5f));
    }

    private static void Tumbler(Clay c)
    {
        c.Turned(Clear, "M0 0L3.9 0L4.7 -10L0 -10Z", 0.4f);
        c.Hoop(Clear with { Clear = 0.3f }, -10, 4.6f, 0.26f);
    }

    /// <param name="jam">What is in it, up to that height.</param>
    private static void Tube(Clay c, Material? jam, float high)
    {
        // Null means an empty tube, and high then goes unused. A height is given as a positive
        // number and negated for the path: 10.6 becomes -10.6. Where the culture writes -10,6 the
        // comma is turned into a point, which is harmless to the rest because the path has no
        // other commas. Only one decimal is kept.
        if (jam is not null)
            c.Turned(jam, $"M0 -0.5C1.3 -0.6 1.6 -1.6 1.6 -2.6L1.6 {-high:0.0}L0 {-high:0.0}Z".Replace(',', '.'), 0.2f);
        c.Turned(Clear with { Clear = 0.8f }, "M0 0C1.5 0 2.1 -1.2 2.1 -2.6L2.1 -14L0 -14Z", 0.3f);
        c.Hoop(Clear with { Clear = 0.2f }, -14, 2.2f, 0.4f);
        c.Rod(Snow, 0.16f, 0.16f, 0, new(-1.4f, -12, 1.6f), new(-1.4f, -8, 1.6f));
    }

    /// <summary>
    /// Its lower end is inside the tube, 1.4 below the rim at -14, where it is narrower than the
    /// glass; the top is wider and stands 2.2 above the rim.
    /// </summary>
    private static void Stopper(Clay c) => c.Turned(Cork, "M0 -12.6L1.7 -12.6L2.3 -16.2L0 -16.2Z", 0.4f);

    /// <summary>Sound that goes up, as everybody draws it.</summary>
    public static void Rings(this Clay c, SKColor colour, Vector3 at, float size)
    {
        // Three arcs, each wider and higher than the one before. For size 2.4 the first reaches
        // 2.0 to either side, with its ends at -0.5 and its middle at -1.9; the third reaches 4.1.
        for (var i = 1; i <= 3; i++)
        {
            var (wide, high) = (size * (0.4f + i * 0.44f), i * size * 0.62f);
            c.Bend(Glaze(colour), size * 0.15f, size * 0.15f, 0, at + new Vector3(-wide, -high + size * 0.4f, 0), at + new Vector3(0, -high - size * 0.16f, 0), at + new Vector3(wide, -high + size * 0.4f, 0));
        }
    }

    public static Material Vapour(SKColor colour) => new(colour, Grain.None) { Clear = 0.3f };
}
