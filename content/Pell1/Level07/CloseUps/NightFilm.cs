/*
 * Paints a film seen through a round glass: the corridor on the back, and named pieces for the man
 * who comes nearer, the rings, the grain, the shuffled film, the stamp and the frame. Corridor and
 * Far draw about the origin and leave the place to the caller, which lets Mixed paint the same
 * scene once for each tile. The man's poses go through Shown, which makes them shine like the
 * back. Middle and Radius tie the scene, the opening and the frame together, and Frame leaves just
 * the round hole free.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>The night camera, behind glass as large as a cartwheel: a corridor in April, and somebody who comes nearer.</summary>
internal sealed class NightFilm() : CloseUp(ClinicLight.Records)
{
    /// <summary>
    /// Middle and Radius set the glass, here x 264 to 996 and y 64 to 796. The fingertip, the
    /// second ring, the greeting hand and the stamp have coordinates of their own and do not move
    /// along.
    /// </summary>
    public static readonly SKPoint Middle = new(630, 430);
    public const float Radius = 366;

    /// <summary>Where his fingertip meets the glass.</summary>
    public static readonly SKPoint Fingertip = new(848, 470);

    private static readonly SKColor Pale = new(206, 240, 222), Night = new(14, 30, 36), Rim = new(214, 255, 234);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Fill(Whole, Night);
            using (p.In(SKMatrix.CreateTranslation(Middle.X, Middle.Y)))
                Corridor(p);
            // Shown and Mixed use the same 0.72f, so that what they add is lit like this back.
            // Change the three together.
            p.Shining(Paths.Box(Whole), 0.72f);
        });
        s.Apart("father-far", p => Shown(p, () =>
        {
            // Mixed repeats the offset (10, 176) and the scale 1.3 for its tiles. The two have to
            // agree, or the shuffled pieces would not belong to this picture.
            using (p.At(Middle.X + 10, Middle.Y + 176, 0, 1.3f))
                Far(p);
        }));
        s.Apart("father-looks-down", p => Shown(p, () => Near(p, looksUp: false)));
        s.Apart("father-looks-up", p => Shown(p, () => Near(p, looksUp: true)));
        s.Apart("father-taps", p => Shown(p, () => Hand(p, Fingertip.X, Fingertip.Y, 0)));
        s.Apart("father-greets", p => Shown(p, () => Hand(p, 806, 286, -24)));
        s.Apart("ring-of-his", p => Ring(p, Fingertip));
        s.Apart("ring-of-yours", p => Ring(p, new(430, 470)));
        s.Apart("film-grain", Grain);
        s.Apart("film-mixed", Mixed);
        s.Apart("glass-opens", p =>
        {
            // The hole is 8 wider than the glass, so its edge falls under the brass rim of Frame,
            // which reaches in to 357: its radius of 390 less half its width of 66.
            using var hole = Paths.Circle(Middle.X, Middle.Y, Radius + 8);
            RecordsRoom.Mist(p, Paths.Rect(Middle.X - Radius, Middle.Y - Radius, Radius * 2, Radius * 2), hole);
            p.Shining(hole, 0.84f);
            p.Later(q => q.Glow(Middle.X, Middle.Y, 520, new(206, 222, 236), 0.1f));
        });
        s.Apart("film-stamp", p =>
        {
            p.Fill(new SKRect(500, 728, 764, 772), new SKColor(8, 20, 26).Fade(0.6f), 8);
            p.Text("10.04.  23:40", 632, 762, 36, Pale);
            p.Shining(Paths.Box(new SKRect(480, 700, 790, 800)), 0.8f);
        });
        s.Apart("film-frame", Frame);
    }

    /// <summary>Six pieces in the wrong order.</summary>
    internal static void Mixed(Painter p)
    {
        // Place i shows piece order[i]: place 0 shows piece 4, and piece 0 is found at place 4.
        // The list must hold 0 to 5 once each, or a piece would be doubled and another lost. Here
        // no piece lies in its own place.
        int[] order = [4, 2, 3, 5, 0, 1];
        var whole = Paths.Rect(Middle.X - 390, Middle.Y - 390, 780, 780);
        p.Fill(whole, Night);
        for (var i = 0; i < order.Length; i++)
        {
            // The clip keeps the painting inside cell, and the origin is moved by the way from the
            // piece's own place to cell. So the full scene is painted for each tile, but just the
            // part that belongs to from can be seen.
            var (cell, from) = (whole.Cell(i, 3, 2, 8), whole.Cell(order[i], 3, 2, 8));
            using (p.Inside(cell))
            using (p.At(Middle.X + cell.Left - from.Left, Middle.Y + cell.Top - from.Top))
            {
                Corridor(p);
                using (p.At(10, 176, 0, 1.3f))
                    Far(p);
            }
        }
        p.Shining(Paths.Box(whole), 0.72f);
    }

    /// <summary>Films have their own light.</summary>
    private static void Shown(Painter p, Action draw)
    {
        draw();
        p.Shining(Paths.Box(Whole), 0.72f);
    }

    /// <summary>Tiles, doors without handles, and light at the far end. Drawn about the origin.</summary>
    internal static void Corridor(Painter p)
    {
        p.Blend(new SKRect(-400, -400, 400, 400), new(66, 98, 96), new(118, 160, 148), new(58, 88, 88));
        var far = new SKRect(-74, -120, 74, 66);
        // Walls, floor and ceiling start at the corners of far and run out to 640, well past the
        // glass. The corners are written into the outlines again, so a change to far has to be
        // made there too.
        foreach (var (outline, colour) in new[]
        {
            ("M-74 -120L-640 -640L-640 640L-74 66Z", new SKColor(92, 132, 124)), ("M74 -120L640 -640L640 640L74 66Z", new(78, 116, 112)),
            ("M-74 66L-640 640L640 640L74 66Z", new(60, 92, 92)), ("M-74 -120L-640 -640L640 -640L74 -120Z", new(52, 80, 80)),
        })
            using (var side = Paths.Parse(outline))
                p.Fill(side, colour);
        for (var i = 1; i < 7; i++)
        {
            // Each step is the far opening enlarged. The square makes the gaps grow towards the
            // viewer: reach is 1.16, 1.64, 2.44, 3.56, 5 and 6.76, so the wall lines stand 86 from
            // the middle at first and 500 at last, which is outside the glass.
            var reach = 1 + i * i * 0.16f;
            foreach (var side in new[] { -1, 1 })
            {
                p.Line(side * 74 * reach, -120 * reach, side * 74 * reach, 66 * reach, Night.Fade(0.5f), 2 + i);
                // Doors stand at steps 2, 4 and 6, mirrored by side. Their outer edge is taller
                // than the inner one, from -74 to 84 against -60 to 68, which makes them follow
                // the slant of the wall.
                if (i % 2 == 0)
                    using (var door = Paths.Parse($"M{side * 78 * reach} {-60 * reach}L{side * 98 * reach} {-74 * reach}L{side * 98 * reach} {84 * reach}L{side * 78 * reach} {68 * reach}Z"))
                    {
                        p.Fill(door, new(140, 182, 168));
                        p.Line(door, Night.Fade(0.7f), 4);
                    }
            }
            p.Line(-74 * reach, 66 * reach, 74 * reach, 66 * reach, Pale.Fade(0.24f), 2 + i);
            using var lamp = Paths.Oval(new SKRect(-20 * reach, -122 * reach, 20 * reach, -112 * reach));
            p.Fill(lamp, Pale);
        }
        // The bright end and its shine come last, so the light spills over the walls: the circle
        // reaches 170 and veils the first two steps, at 86 and 121.
        p.Blend(far, new(232, 255, 244), new(176, 226, 206));
        using var shine = Paths.Circle(0, -20, 170);
        p.SoftFill(shine, Pale.Fade(0.42f), 60);
    }

    /// <summary>A tall shape, not in focus. Its feet are at the origin.</summary>
    internal static void Far(Painter p)
    {
        // Each outline has its own blur, from 7 for the body down to 4 for the hat and feather,
        // and all are painted in the colour of the night, so no face can be made out.
        foreach (var (outline, blur) in new[] { ("M-40 0L-46 -120C-50 -170 -26 -190 0 -190C26 -190 50 -170 46 -120L40 0Z", 7f), ("M-20 -186C-22 -226 22 -226 20 -186Z", 5), ("M-42 -206C-20 -218 20 -218 42 -206C20 -200 -20 -200 -42 -206Z", 4), ("M14 -216C34 -240 48 -248 56 -246C52 -226 36 -212 18 -206Z", 4) })
            using (var shape = Paths.Parse(outline))
                p.SoftFill(shape, Night, blur);
    }

    /// <summary>Long coat, hat with a feather, and then two eyes.</summary>
    private static void Near(Painter p, bool looksUp)
    {
        using var place = p.At(Middle.X, Middle.Y + 6);
        Dark(p, "M-420 420C-400 260 -270 196 -120 164L120 164C270 196 400 260 420 420Z");
        Dark(p, "M-126 250C-150 180 -130 120 -92 104L-40 176L-70 300ZM126 250C150 180 130 120 92 104L40 176L70 300Z");       // the collar of his coat
        // The order is from back to front in both poses. Looking up, the brim is thin and ends
        // near y -80, above the brows, and Face adds the features. Looking down, the brim comes
        // late and hangs to about y 50, where it hides the eyes, so Face is not called.
        if (looksUp)
        {
            Dark(p, "M-118 -104C-110 -206 110 -206 118 -104Z");
            Dark(p, "M104 -166C166 -214 236 -232 276 -226C258 -170 190 -132 116 -120Z");
            Dark(p, "M-104 -110C-112 -20 -104 70 -58 124C-30 152 30 152 58 124C104 70 112 -20 104 -110Z");
            Dark(p, "M-212 -96C-150 -150 150 -150 212 -96C150 -74 -150 -74 -212 -96Z");
            Face(p);
            return;
        }
        Dark(p, "M-88 30C-90 90 -60 140 0 146C60 140 90 90 88 30Z");
        Dark(p, "M-116 -40C-128 -170 128 -170 116 -40Z");
        Dark(p, "M96 -110C170 -170 236 -184 280 -172C256 -112 190 -74 112 -66Z");
        Dark(p, "M-216 0C-190 -76 190 -76 216 0C190 66 -190 66 -216 0Z");
        using var band = Paths.Parse("M-112 -62C-60 -36 60 -36 112 -62");
        p.Line(band, new SKColor(70, 104, 98), 12);
    }

    /// <summary>Grey beard, kind brows. He has been smiling at somebody for a while.</summary>
    private static void Face(Painter p)
    {
        SKColor hair = new(134, 172, 160), skin = new(64, 98, 94);
        Soft("M-70 -60C-76 -10 -60 30 -30 40C-10 44 10 44 30 40C60 30 76 -10 70 -60Z", skin.Fade(0.75f), 14);
        var dice = p.Dice(new SKRect(0, 0, 90, 90));
        for (var i = 0; i <= 34; i++)
        {
            // A beard of single hairs: a patch of one colour would look like a mask.
            var (side, share) = (i / 17f - 1, dice.Between(0.82f, 1.1f));
            // side runs from -1 to 1 over 35 hairs. The cube keeps the roots level around the chin
            // and lifts them steeply at the cheeks: top is 52 in the middle, 42.5 halfway out and
            // -24 at the ends. The hairs draw together below, to 0.46 of x.
            var (x, top) = (side * 88, 52 - MathF.Pow(MathF.Abs(side), 3) * 76);
            using var strand = Paths.Parse($"M{x} {top}C{x * 0.98f} {top + 40} {x * 0.8f} {104 * share} {x * 0.46f} {(136 - MathF.Abs(side) * 26) * share}");
            p.SoftLine(strand, hair.Lit(dice.Between(-0.4f, 0.1f)).Fade(0.8f), 3.2f, 0.7f);
        }
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 7; i++)
                p.SoftLine(Paths.Parse($"M{side * (2 + i * 3)} {47 + i * 0.6f}C{side * (16 + i * 4)} {46 + i} {side * (30 + i * 3)} {54 + i} {side * (40 + i * 2.4f)} {66 - i * 0.5f}"), hair.Lit(0.16f).Fade(0.85f), 3, 0.7f);
        p.SoftLine(Paths.Parse("M-26 74C-12 84 12 84 26 74"), Night, 5, 1.2f);       // a smile in it
        // Brow, eye and laughter lines are written once, for positive x, and the scale of -1
        // mirrors them. The glint is mirrored too, so it lies towards the nose in both eyes.
        foreach (var side in new[] { -1, 1 })
            using (p.In(SKMatrix.CreateScale(side, 1)))
            {
                for (var i = 0; i < 8; i++)
                    p.SoftLine(Paths.Parse($"M{22 + i * 7} {-48 - MathF.Sin(i * 0.42f) * 12}l9 {-3 + i * 0.9f}"), hair.Lit(0.1f), 4.4f, 1);
                Soft("M28 -22C36 -32 54 -32 64 -20C54 -13 36 -13 28 -22Z", new(178, 212, 198), 1.2f);
                p.Fill(Paths.Circle(46, -23, 7.4f), Night);
                p.Fill(Paths.Circle(43, -26, 3), SKColors.White);
                foreach (var (y, lean) in new[] { (-26f, -6f), (-19, 1), (-12, 8) })
                    p.SoftLine(Paths.Parse($"M72 {y}L84 {y + lean}"), hair.Fade(0.6f), 2.4f, 1);
                p.Later(q => q.Glow(46, -23, 28, Pale, 0.26f));
            }
        p.SoftLine(Paths.Parse("M6 -26C10 -6 19 14 12 26C4 33 -10 33 -16 26"), hair.Fade(0.75f), 3.6f, 1.2f);

        void Soft(string outline, SKColor colour, float blur)
        {
            using var shape = Paths.Parse(outline);
            p.SoftFill(shape, colour, blur);
        }
    }

    /// <summary>A dark outline with the light of the corridor behind it.</summary>
    private static void Dark(Painter p, string outline)
    {
        using var shape = Paths.Parse(outline);
        // The light line is drawn first and 3 higher, and the dark fill then covers what lies
        // within the outline. So a bright edge is left along the top of a shape and hardly any
        // below. The blend is fixed to the caller's origin, so the shapes of one figure share it.
        using (p.At(0, -3))
            p.SoftLine(shape, Rim.Fade(0.75f), 5, 2);
        p.Blend(shape, new SKPoint(-200, -200), new SKPoint(200, 300), new(26, 48, 52), Night);
    }

    /// <summary>A finger that points at the glass, and the hand behind it.</summary>
    private static void Hand(Painter p, float x, float y, float turn)
    {
        // The origin is the fingertip, so a turn swings the hand about that point. The sleeve is
        // painted first and the pointing finger last, over the palm and the lines of the bent
        // fingers.
        using (p.At(x, y, turn))
        {
            Dark(p, "M-30 130C-10 220 30 300 60 430L230 430C190 310 160 230 146 130Z");
            Dark(p, "M-62 70C-72 40 -44 20 -22 34L-14 4C36 -26 124 -16 140 34C164 70 158 130 124 158C80 184 0 184 -32 150C-54 128 -56 96 -62 70Z");
            using (var fingers = Paths.Parse("M66 24C100 20 128 30 136 50M66 66C100 62 136 66 146 88M62 108C92 104 126 108 138 128"))
                p.Line(fingers, new SKColor(84, 120, 112), 5);
            Dark(p, "M-24 12C-30 -34 44 -36 42 10C42 40 34 60 10 62C-14 60 -22 40 -24 12Z");
        }
        // The turn also decides whether the finger touches: at 0 it gets a pale tip, while the
        // greeting hand, at -24, ends here. The tip is drawn after p.At has closed, so x and y are
        // added again: for (848, 470) it spans x 836 to 878.
        if (turn != 0)
            return;
        using var tip = Paths.Oval(new SKRect(x - 12, y - 14, x + 30, y + 26));      // pale, where it is pressed to the glass
        p.Fill(tip, new SKColor(176, 214, 196));
        p.SoftLine(Paths.Parse("M-4 8C0 -4 18 -4 22 8M2 14C6 6 12 6 16 14", x, y), new SKColor(96, 138, 126), 2.4f, 0.6f);
    }

    private static void Ring(Painter p, SKPoint at)
    {
        // The width also gives the strength: 9 makes 0.9 and 5 makes 0.5, so a width above 10
        // would pass 1. The middle is 10 to the right of the point, since the pressed fingertip
        // spans from x - 12 to x + 30.
        foreach (var (radius, width) in new[] { (56f, 9f), (90, 5) })
            using (var ring = Paths.Circle(at.X + 10, at.Y, radius))
                p.Line(ring, Rim.Fade(width / 10), width);
        p.Shining(Paths.Circle(at.X + 10, at.Y, 100));
        p.Later(q => q.Glow(at.X + 10, at.Y, 130, Pale, 0.6f));
    }

    private static void Grain(Painter p)
    {
        // Specks are strewn over x 230 to 1030 and y 40 to 820, a little more than the glass, so
        // that no bare edge shows. They alternate between pale and dark; the five scratches after
        // them are all pale.
        var dice = p.Dice(Whole);
        for (var i = 0; i < 420; i++)
            p.Fill(Paths.Circle(dice.Between(230, 1030), dice.Between(40, 820), dice.Between(0.8f, 2.6f)), (i % 2 == 0 ? Pale : Night).Fade(dice.Between(0.2f, 0.6f)));
        for (var i = 0; i < 5; i++)
        {
            var x = dice.Between(300, 960);
            p.Line(x, 40, x + 3, 820, Pale.Fade(0.16f), 2);
        }
        p.Shining(Paths.Box(Whole), 0.8f);
    }

    /// <summary>All that lies around the glass.</summary>
    private static void Frame(Painter p)
    {
        // With even-odd filling the circle counts as inside two outlines and stays empty, which
        // makes the hole. The direction of the circle plays no part in that. The rectangle is
        // larger than the view, so its own edge stays out of sight.
        using var around = Paths.Make(b =>
        {
            b.AddRect(Whole.Shrink(-40));
            b.AddCircle(Middle.X, Middle.Y, Radius, SKPathDirection.CounterClockwise);
        }, SKPathFillType.EvenOdd);
        p.Shape(around, ClinicLight.Steel.Of(new(116, 134, 130)));
        using var rim = Paths.Circle(Middle.X, Middle.Y, Radius + 24);
        // Two strokes on one circle: the dark one is 66 wide and the brass 52, which leaves a dark
        // line of 7 on either side. Together they cover the cut edge of the steel at 366.
        p.Line(rim, Material.Brass.Color.Lit(-0.5f), 66);
        p.Line(rim, Material.Brass.Color, 52);
        using (var light = Paths.Circle(Middle.X, Middle.Y, Radius + 34))
            p.Line(light, Material.Brass.Color.Lit(0.4f).Fade(0.7f), 8);
        for (var i = 0; i < 16; i++)
        {
            // Sixteen rivets, 22.5 degrees apart, clockwise from the top. The half step keeps the
            // topmost point free: the first sits at 11.25 degrees, about (706, 48).
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 8);
            p.Rivet(Middle.X + sin * (Radius + 24), Middle.Y - cos * (Radius + 24), 11, Material.Brass);
        }
    }
}
