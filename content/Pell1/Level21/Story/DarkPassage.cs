/*
 * Paints two evening pictures of the story: Velmira going through a passage towards the harbour,
 * then standing on the quay before the mountain. In both, Furnish sets the light, paints the
 * background from back to front through OnBack, and sets the figures and the torch's beam apart
 * under names. The static properties ask for these by the same names, so a name has to be changed
 * in both places. Each class measures much of its picture from one shared value, Mouth or Quay.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A passage that smells of harbour. At its end lies evening water, and one orange lamp.</summary>
internal sealed class DarkPassage : OpenAir
{
    /// <summary>
    /// Where the passage ends. Rings, floor and arch are measured from it, but lamp, sky and water
    /// in Harbour have fixed coordinates and have to be moved along by hand.
    /// </summary>
    private static readonly SKPoint Mouth = new(1010, 500);

    private static readonly DarkPassage View = new();
    public static Painting Ground { get; } = View.Background("dark-passage");
    public static Painting Beam { get; } = View.Part("round-beam");

    /// <summary>Two steps, from behind, with the torch before her.</summary>
    public static Painting[] SheGoes { get; } = [View.Part("velmira-in-the-passage-0"), View.Part("velmira-in-the-passage-1")];

    protected override Finish Finish { get; } = new(new SKColor(16, 14, 44), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 150, 190), new(140, 140, 180));
        s.OnBack(p =>
        {
            p.Fill(Whole, new(14, 13, 34));
            for (var i = 0; i < 9; i++)        // ring behind ring
            {
                // Each ring is 0.74 of the one before, and paints over its middle. Half the width
                // goes from 1250 down to about 112 at the ninth, just outside the 108 of the
                // harbour's arch.
                var near = MathF.Pow(0.74f, i);
                var (wide, high) = (1250 * near, 980 * near);
                var ring = new SKRect(Mouth.X - wide, Mouth.Y - high * 0.86f, Mouth.X + wide, Mouth.Y + high * 0.72f);
                using var arch = Paths.Arch(ring, wide * 0.8f);
                p.Shape(arch, new(new SKColor(44, 40, 74).Mix(new(126, 84, 92), i / 9f), Grain.Stone, 1.6f));
                p.Hollow(arch, 90 * near);
                p.Raise(arch, 5 * near + 1, 0.4f);
            }
            // Comes after the rings and covers their feet. Its far edge has the same 108 and 62 as
            // the arch in Harbour, so the two meet.
            using (var floor = Paths.Polygon(new(-300, 1090), new(2220, 1090), new(Mouth.X + 108, Mouth.Y + 62), new(Mouth.X - 108, Mouth.Y + 62)))
            {
                p.Blend(floor, new SKPoint(0, Mouth.Y + 62), new SKPoint(0, 1080), new(168, 104, 108), new(74, 58, 92), new(30, 27, 56));
                p.Texture(floor, new(SKColors.White, Grain.Stone, 1.6f));
                for (var i = 0; i < 14; i++)        // wet, and it shines
                {
                    // The power crowds the streaks at the far end: the eighth of fourteen has near
                    // = 0.29 and lies at about 710, well above the middle of the floor.
                    var near = MathF.Pow(i / 14f, 1.8f);
                    p.Line(Mouth.X + 40 - 30 * near, Mouth.Y + 66 + near * 500, Mouth.X + 56 + 70 * near, Mouth.Y + 66 + near * 500, new SKColor(255, 176, 120).Fade(0.6f - near * 0.4f), 2 + near * 7);
                }
            }
            Harbour(p);
            Lit(p, Whole, 0.9f);
        });
        var step = Pose.Walking with { RightHand = new(17, -100, 32), RightGrip = 0.9f };
        // The second step changes feet and left hand only, so the torch stays where it was between
        // the two.
        Pose[] steps = [step, step with { LeftFoot = (new(-7, -13, -19), 34), RightFoot = (new(7, -8, 17), 0), LeftHand = new(-20, -79, 14) }];
        foreach (var (i, pose) in steps.Index())
            s.Apart($"velmira-in-the-passage-{i}", p => p.PutAt(Puppets.Velmira.In(pose, HoldsTorch).Seen(180, 6), 960, 1000, 4));
        s.Apart("round-beam", p => p.Later(q =>
        {
            q.Glow(620, 720, 330, new(255, 220, 150), 0.6f);
            q.Glow(620, 720, 180, new(255, 236, 190), 0.5f);
        }));
    }

    private static void HoldsTorch(Clay c, Pose pose)
    {
        var hand = pose.Fist(1);
        using (c.At(hand.X, hand.Y, hand.Z - 8, 0, -90))
            c.Put(ShoreFinds.Torch);
    }

    private static void Harbour(Painter p)
    {
        using var mouth = Paths.Arch(new SKRect(Mouth.X - 108, Mouth.Y - 96, Mouth.X + 108, Mouth.Y + 62), 86);
        using (p.Inside(mouth))
        {
            // Sky to 510 and water from 508 overlap, so no gap shows between them. What reaches
            // past the arch is cut off by Inside.
            p.Blend(new SKRect(880, 390, 1140, 510), new(112, 78, 134), new(242, 150, 108));
            p.Blend(new SKRect(880, 508, 1140, 580), new(206, 122, 112), new(70, 60, 112));
            // The lamp's reflection: streaks centred on its post at 1063, from 14 wide at the top
            // to 46 at 562, the arch's lower edge.
            for (var i = 0; i < 9; i++)
                p.Line(1056 - i * 2, 514 + i * 6, 1070 + i * 2, 514 + i * 6, new(255, 190, 90), 2.4f);
            p.Line(1063, 510, 1063, 470, new(40, 30, 60), 4);
            using var lamp = Paths.Circle(1063, 466, 7);
            p.Fill(lamp, new(255, 206, 110));
        }
        // Outside the clip, since a glow of 260 is to spread beyond an arch of 108.
        p.Later(q =>
        {
            q.Glow(1063, 466, 90, new(255, 170, 70), 0.9f);
            q.Glow(Mouth.X, Mouth.Y, 260, new(240, 140, 110), 0.3f);
        });
    }
}

/// <summary>The mountain before the last light, and Velmira on the quay. Its warm lamp isn't to be seen from here: it shines to the other side.</summary>
internal sealed class LastLight : OpenAir
{
    private static readonly LastLight View = new();
    public static Painting Ground { get; } = View.Background("last-light");
    public static Painting SheLooks { get; } = View.Part("velmira-sees-the-mountain");
    public static Painting SheGreets { get; } = View.Part("velmira-greets-the-mountain");

    private const float Quay = 780;

    protected override Finish Finish { get; } = new(new SKColor(22, 18, 56), Contrast: 0.18f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(120, 112, 160), new(84, 76, 124));
        s.Lamp(1500, 420, 60, new(255, 178, 116), 1.5f, reach: 2600, size: 120);        // what is left of the sun
        s.OnBack(p =>
        {
            const float horizon = 760;
            p.Blend(new SKRect(0, 0, 1920, horizon), new(34, 36, 88), new(104, 66, 122), new(220, 112, 104), new(255, 190, 116));
            p.Clouds(new SKRect(0, 300, 1920, 560), 7, new(120, 70, 112, 130), 520, p.Dice(Whole));
            p.Mountain(new(330, 190, 1650, horizon), PeaMountain.Evening, layers: 6);
            p.Blend(new SKRect(0, horizon, 1920, 1080), new(196, 106, 112), new(72, 56, 110), new(26, 26, 66));
            var dice = p.Dice(Whole, 3);
            for (var i = 0; i < 260; i++)
            {
                // Depth 0 lies at the horizon, and the power draws the streaks towards it: a throw
                // of 0.5 gives 0.38. Length and thickness grow with depth.
                var depth = MathF.Pow(dice.Between(0, 1), 1.4f);
                var (x, half) = (dice.Between(0, 1920), 10 + depth * 80 * dice.Between(0.4f, 1));
                p.Line(x - half, horizon + 4 + depth * 300, x + half, horizon + 4 + depth * 300, (i % 2 == 0 ? new SKColor(255, 190, 130) : new SKColor(30, 26, 70)).Fade(0.3f), 1 + depth * 3);
            }
            Stones(p);
            Lit(p, Whole, 0.92f);
        });
        var stands = Pose.Standing with { Nod = -9, Look = -6, Wind = 12, Face = Feeling.Glad };
        s.Apart("velmira-sees-the-mountain", p => She(p, stands));
        s.Apart("velmira-greets-the-mountain", p => She(p, stands with { LeftHand = new(-34, -166, 6), LeftGrip = 0 }));
    }

    /// <summary>
    /// Both poses share this place, so one picture can take the other's without her feet moving. 28
    /// below Quay puts them on the top of the stones, which is 44 deep.
    /// </summary>
    private static void She(Painter p, Pose pose) => p.PutAt(Puppets.Velmira.In(pose).Seen(146, 4), 520, Quay + 28, 2.5f);

    /// <summary>Where the passage has led her.</summary>
    private static void Stones(Painter p)
    {
        const float deep = 44;
        p.Blocks(new SKRect(-20, Quay + deep, 1940, 1100), new(new(70, 56, 90), Grain.Stone, 1.4f), 210, 74, 5, 0.5f, 0.12f, 7);
        var top = new SKRect(-20, Quay, 1940, Quay + deep);        // she stands on it
        p.Blend(top, new(226, 142, 128), new(148, 96, 118));
        // The joints lean towards 960, the middle: the one at 60 begins at 96 on the back edge,
        // the one at 1712 at about 1682.
        for (var x = 60f; x < 1940; x += 236)
            p.Line(x + (960 - x) * 0.04f, Quay, x, Quay + deep, new SKColor(84, 58, 92).Fade(0.7f), 3);
        p.Line(-20, Quay + deep, 1940, Quay + deep, new SKColor(250, 176, 146).Fade(0.8f), 3);
    }
}
