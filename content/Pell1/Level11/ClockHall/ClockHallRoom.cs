/*
 * Paints the clock hall and the pieces that are shown or hidden in it during play. Furnish lays
 * down lamps, floor, dome and furniture first and then the separate pieces, which use the same
 * positions as the fixed things they replace or cover. Places are given either in the picture or
 * on the stage, as x and depth, and Stage.FromPicture leads from one to the other. Sky, Cell and
 * Landing describe the star pictures once, for painting them here and for other classes that need
 * their signs, numbers or places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Three o'clock under the dome. A column of moonlight stands in the hall, and a painted sky hangs far above
/// it.</summary>
internal sealed class ClockHallRoom : Room
{
    /// <summary>The hole in the top of the dome, and the height at which it rests on the wall.</summary>
    private static readonly SKPoint Oculus = new(960, 100);

    /// <summary>
    /// Pixels to one unit of the rotunda model. It scales the model and, by division, brings the
    /// eye of the stage into the model's units.
    /// </summary>
    private const float Centimetre = 2.25f;

    /// <summary>
    /// X is the place across the stage, but Y is the depth, not a height. The clock with mixed jars
    /// and the one with sorted jars both use it, so the exchange doesn't move the clock.
    /// </summary>
    private static readonly SKPoint ClockAt = new(688, 150);

    private const float ClockTurned = 9;

    private static readonly Material Marble = MuseumLight.Marble, Brass = Material.Brass;
    private static readonly SKColor Moon = new(214, 230, 255), Ruby = new(255, 44, 62), Gold = new(255, 206, 122);

    /// <summary>
    /// The shape of the room for all conversions between stage and picture. Landing uses it too, so
    /// another eye or floor also moves the places where the star pictures are said to land.
    /// </summary>
    private static readonly Stage Rotunda =
        new(Left: 130, Ceiling: -400, Right: 1790, Floor: 770) { Eye = new SKPoint(960, 420) };

    /// <summary>
    /// Has to stand above the paintings: static members are set in the order written, and each of
    /// them asks View for its piece.
    /// </summary>
    private static readonly ClockHallRoom View = new();
    public static Painting Ground { get; } = View.Background("clock-hall");
    public static Painting GreatPendulum { get; } = View.Part("great-pendulum");
    public static Painting JarsInOrder { get; } = View.Part("jars-in-order");
    public static Painting CabinetOpen { get; } = View.Part("cabinet-open");
    public static Painting CabinetEmpty { get; } = View.Part("cabinet-empty");
    public static Painting LensInItsCase { get; } = View.Part("lens-in-its-case");
    public static Painting JarBottomInTheCase { get; } = View.Part("jar-bottom-in-the-case");
    public static Painting GlassOfTheCase { get; } = View.Part("glass-of-the-case");
    public static Painting BeamsOnHigh { get; } = View.Part("beams-on-high");
    public static Painting CageOfBeams { get; } = View.Part("cage-of-beams");
    public static Painting ShiningSky { get; } = View.Part("shining-sky");
    public static Painting GoldenMoonlight { get; } = View.Part("golden-moonlight");
    /// <summary>It hides who gave the lens.</summary>
    public static Painting SlipOnThePlate { get; } = View.Part("slip-on-the-plate");
    /// <summary>In red light it was blank.</summary>
    public static Painting NamesFromAfar { get; } = View.Part("names-from-afar");
    public static Painting NoteOnThePedestal { get; } = View.Part("note-on-the-pedestal");
    public static Painting VelmiraAtThePedestal { get; } = View.Part("velmira-at-the-pedestal");
    public static Painting ButtonInTheHall { get; } = View.Part("button-in-the-hall");
    public static Painting WatchmanInTheMorning { get; } = View.Part("watchman-in-the-morning");
    public static Painting FounderInWax { get; } = View.Detail("founder-in-wax");
    public static Painting DragonflyOnTheGlass { get; } = View.Part("dragonfly-on-the-glass");
    /// <summary>"On loan."</summary>
    public static Painting LoanSign { get; } = View.Part("loan-sign");

    protected override Stage Stage => Rotunda;

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 90), Contrast: 0.14f, Bloom: 0.6f, Corners: 0.34f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(130, 140, 180), new(124, 134, 176));
        s.Lamp(960, 330, 440, Moon, 0.5f, reach: 480, size: 70);
        s.Lamp(960, 480, 420, Moon, 0.5f, reach: 300, size: 50);                  // on the glass case alone
        s.Lamp(1300, 560, 500, new(255, 196, 150), 0.22f, reach: 700, size: 200);
        // Measured in the finished picture and turned into stage coordinates at depth 250. Only
        // Left is used, for the wax figure and the lamp beside it, so both move together.
        var founder = s.Stage.FromPicture(new SKRect(1700, 600, 1850, 0), 250);
        s.Lamp(founder.Left - 60, 640, 420, new(255, 180, 104), 1.5f, reach: 330, size: 30);

        s.Floor(Floor);
        // Laid on the plane of the floor, so the pictures are foreshortened with it. They go
        // behind the furniture, which would otherwise be painted over with stars.
        s.ApartBehind("shining-sky", () => s.On(s.Stage.FloorPlane, new SKRect(200, 20, 1720, 700), StarPictures));
        s.OnBack(Dome);
        // Comes after Dome and so stands before it. The eye lies 420 - 770 = -350 pixels from the
        // floor, about 156 units above it in the model, and the model is seen from there to match
        // the perspective of the stage.
        s.OnBack(p => p.PutAt(HallPieces.Rotunda.SeenFrom(
            new Vector3(0, s.Stage.Eye.Y - s.Stage.Floor, s.Stage.Distance) / Centimetre, 0), 960, s.Stage.Floor, Centimetre, Footing.Free));
        s.Apart("great-pendulum", () => s.PutIn(HallPieces.Pendulum, 700, 405, 180, hangs: true));
        s.Furnish(HallPieces.Stair, x: 1212, z: 190, turned: -14);
        s.Furnish(HallPieces.VisitorsDesk, x: 488, z: 190, turned: 14);
        // Still unserved, with the jars in the order 1, 2, 0 as in the close-up of the clock.
        s.Furnish(HallPieces.BreakfastClock(hasServed: false, 1, 2, 0), ClockAt.X, ClockAt.Y, ClockTurned);
        // A whole second clock is painted over the first, so place, depth and turn have to be the
        // same. PutIn is given the floor as its height, which Furnish does without.
        s.Apart("jars-in-order", () => s.PutIn(HallPieces.BreakfastClock(hasServed: true, 0, 1, 2), ClockAt.X, s.Stage.Floor, ClockAt.Y, turned: ClockTurned));
        Cabinet(s);
        s.Named("founder-in-wax", () => s.PutIn(Founder.InWax, founder.Left, s.Stage.Floor, 250, 1.9f, -24));
        s.InAir(p => Column(p, Moon, 0.11f));
        Pedestal(s);
        s.Apart("beams-on-high",
            p => Beams(p,
                [(400, 214, 1500, 150), (430, 150, 1530, 236), (700, 96, 1320, 300),
                    (1230, 110, 560, 290), (380, 290, 1560, 300)]));
        // Five upright beams that spread a little: 57 apart at the top, from x = 862 to 1090, and
        // 66 apart at the foot, from 842 to 1106. The last beam lies across them at y = 640.
        s.Apart("cage-of-beams",
            p => Beams(p,
                [.. Enumerable.Range(0, 5).Select(i => (862 + i * 57f, 330f, 842 + i * 66f, 838f)), (846, 640, 1112, 640)]));
        // The same column as the pale one above, but gold and five times as strong, with a glow at
        // the oculus and a pool of light on the floor.
        s.Apart("golden-moonlight", p => p.Later(q =>
        {
            Column(q, Gold, 0.55f);
            q.Glow(Oculus.X, Oculus.Y, 210, Gold, 0.9f);
            using var pool = Paths.Oval(new SKRect(690, 812, 1230, 930));
            q.SoftFill(pool, Gold.Fade(0.36f), 30);
        }));
        s.Apart("velmira-at-the-pedestal",
            () => s.On(s.Stage.Facing(330), new SKRect(900, 200, 1400, 860), p =>
                p.Put(Puppets.Velmira.Standing.Seen(-42), 1120, 770, 330, Footing.Free)));
        s.Apart("button-in-the-hall", () => s.Stand(ButtonTheMonkey.Sitting().Seen(-20), 1250, 330, 108));
        s.Apart("watchman-in-the-morning", () => s.Stand(Watchman.WithCar, 800, 330, 320));
        // Only the x of 1192 matters here. It is carried to depth 330, so the sign appears at that
        // place in the picture although it stands nearer or farther than the things about it.
        s.Apart("loan-sign", () => s.Stand(HallPieces.LoanSign, s.Stage.FromPicture(new SKRect(1192, 0, 0, 0), 330).Left, 330, 190));
        // Depth 206 sets it just before the panes, which Pedestal puts at 204, so it sits on the
        // outside of the glass.
        s.Apart("dragonfly-on-the-glass",
            () => s.On(s.Stage.Facing(206), new SKRect(800, 300, 1160, 800),
                p => p.Put(new Prop(Dragonfly.Blind) { Turn = -14 }, 972, 610, 66, Footing.Free)));
        // Placed straight in the picture, not on the stage. All that follows is measured from the
        // middle of the tilted card, so the note can be moved with the one call to At.
        s.Apart("note-on-the-pedestal", p =>
        {
            using var hangs = p.At(991, 759, -4);
            using var card = Paths.Box(Paths.Rect(-23, -14, 46, 28), 2);
            p.Form(card, Material.Parchment.Of(new(250, 242, 222)), 2);
            foreach (var (y, end) in new[] { (-6f, 15f), (1, 11), (8, 4) })
                p.Line(-16, y, end, y, new(74, 62, 104), 2.4f);
            p.Shining(card);
        });
        s.Apart("names-from-afar", p =>
        {
            // Three bars centred on x = 979 and 9 apart, from y = 702 to 720. The numbers are half
            // widths, so the bars are 38, 30 and 24 wide.
            foreach (var (i, half) in new[] { 19f, 15, 12 }.Index())        // of who gave the lens
            {
                using var name = Paths.Box(Paths.Rect(979 - half, 702 + i * 9, half * 2, 4), 1);
                p.Fill(name, new(190, 40, 48));
                p.Shining(name, 0.8f);
            }
        });
        s.On(s.Stage.Facing(330), new SKRect(1320, 560, 1540, 800), p =>       // of the watchman, who sits outside
        {
            p.Put(Lanterns.Storm(Brass, isLit: true), 1436, s.Stage.Floor, 96);
            p.Shining(Paths.Oval(new SKRect(1420, 706, 1452, 742)), 0.8f);
            // The glow is added later than the solid things, so that it lies over them as light.
            p.Later(q => q.Glow(1436, 724, 150, Gold, 0.7f));
        });
        s.Motes(new SKRect(820, 120, 1100, 900), 70, new(226, 238, 255));
    }

    /// <summary>Rings of marble about the pedestal.</summary>
    private static void Floor(Painter p, SKRect r)
    {
        p.Blocks(r, Marble.Of(new(142, 154, 190)), 140, 90, 3, vary: 0.08f);
        // Runs from the largest ring down to the smallest, because each is a full oval that covers
        // the middle of the one before. The other way round only the largest would be seen. Odd
        // and even rings take turns in colour.
        for (var i = 6; i > 0; i--)
        {
            using var ring = Paths.Oval(new SKRect(960 - i * 108, 290 - i * 66, 960 + i * 108, 290 + i * 66));
            p.Shape(ring, Marble.Of(i % 2 == 0 ? new(96, 110, 164) : new(172, 184, 216)), depth: 0.2f);
        }
        // The moonlight shares the middle of the rings, (960, 290), so a move of one needs a move
        // of the other.
        using var light = Paths.Oval(new SKRect(770, 150, 1150, 430));
        p.SoftFill(light, new SKColor(226, 236, 255).Fade(0.3f), 30);
    }

    /// <summary>Ink blue between ribs of silver, and a star of gold in each field.</summary>
    private static void Dome(Painter p)
    {
        p.Fill(new SKRect(-20, -20, 1940, 480), new(20, 30, 84));
        const int ribs = 20;
        // Heights in degrees, from the wall to the top. Seven of them bound six bands, which get
        // narrower upwards from 20 to 9 degrees.
        float[] rings = [0, 20, 39, 56, 70, 81, 90];
        for (var ring = 0; ring + 1 < rings.Length; ring++)
            for (var i = 0; i < ribs; i++)
            {
                var (from, to) = (i * 360f / ribs, (i + 1) * 360f / ribs);
                // The lower edge runs forwards and the upper one back, so the outline closes
                // without crossing itself. The 1.6 and 1.4 degrees taken off each side leave room
                // for ribs and rings.
                using var field = Paths.Polygon([.. OnDome(from + 1.6f, to - 1.6f, rings[ring] + 1.4f), .. OnDome(to - 1.6f, from + 1.6f, rings[ring + 1] - 1.4f)]);
                // Goes from 0 in the lowest band to 1 in the highest. Being squared, it keeps the
                // lower bands dark: the fourth has 0.6 and so gets 0.36 of the lighter blue.
                var light = ring / (rings.Length - 2f);
                p.Fill(field, new SKColor(34, 48, 118).Mix(new(70, 96, 180), light * light));
                p.Hollow(field, 16 - ring * 2);
                var middle = OnDome((from + to) / 2, (rings[ring] + rings[ring + 1]) / 2);
                // Stars shrink with the bands, from 9 at the bottom to 2 at the top.
                p.Star(middle.X, middle.Y, 9 - ring * 1.4f, new SKColor(250, 222, 150).Fade(0.5f));
            }
        // Each rib has 28 points, 3 degrees apart, so it ends at 81, the last ring below the
        // oculus.
        for (var i = 0; i < ribs; i++)
            using (var rib = Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 28).Select(k => OnDome(i * 360f / ribs, k * 3f))], false)))
                Rib(p, rib, 15);
        // Leaves out height 0, the foot of the dome. The ring at 90 is the edge of the oculus
        // itself and is covered by the rim.
        foreach (var height in rings.Skip(1))
            using (var ring = Paths.Make(b => b.AddPoly(OnDome(0, 360, height), true)))
                Rib(p, ring, 11);
        using (var rim = Paths.Oval(new SKRect(Oculus.X - 104, Oculus.Y - 42, Oculus.X + 104, Oculus.Y + 42)))
            p.Form(rim, Brass, 5);
        using (var hole = Paths.Oval(new SKRect(Oculus.X - 88, Oculus.Y - 33, Oculus.X + 88, Oculus.Y + 33)))
        {
            p.Fill(hole, new(204, 218, 244));
            p.Shining(hole);
        }
        p.Shining(Paths.Box(new SKRect(-20, -20, 1940, 480)), 0.45f);
        p.Later(q => q.Glow(Oculus.X, Oculus.Y, 240, Moon, 0.34f));
    }

    /// <summary>A place on the inside of the dome as the player sees it.</summary>
    /// <param name="way">0 is opposite, 90 to the right.</param>
    /// <param name="height">90 is the top.</param>
    private static SKPoint OnDome(float way, float height)
    {
        var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
        var down = 1 - height / 90;
        var (far, near) = (142 + 250 * MathF.Pow(down, 0.7f), 58 - 760 * down);        // of the ring at that height, in the middle of the picture
        return new(Oculus.X + sin * (100 + 1900 * MathF.Pow(down, 1.25f)), (far + near + cos * (far - near)) / 2);
    }

    /// <summary>
    /// An arc at one height as 49 points, both ends included. It may run backwards when from is
    /// greater than to, which Dome needs for the upper edge of a field.
    /// </summary>
    private static SKPoint[] OnDome(float from, float to, float height) =>
        [.. Enumerable.Range(0, 49).Select(i => OnDome(from + (to - from) * i / 48, height))];

    /// <summary>Of stone, lit from one side.</summary>
    private static void Rib(Painter p, SKPath way, float width)
    {
        using (p.At(width * 0.3f, width * 0.3f))
            p.SoftLine(way, Tone.Shade.Fade(0.6f), width, width * 0.3f);
        p.Line(way, Marble.Color.Mix(new(26, 36, 96), 0.84f), width);
        using (p.At(-width * 0.12f, -width * 0.1f))
            p.Line(way, Marble.Color.Mix(new(36, 50, 120), 0.76f), width * 0.64f);
    }

    /// <summary>From the hole in the dome down to the floor.</summary>
    private static void Column(Painter p, SKColor colour, float strength)
    {
        // A wide cone and a narrow one inside it, each with half the strength, so the light is
        // strongest in the middle and falls off to the sides.
        foreach (var (top, foot, share) in new[] { (86f, 250f, 0.5f), (56, 150, 0.5f) })
        {
            using var cone =
                Paths.Parse($"M{960 - top} 100L{960 + top} 100L{960 + foot} 872" + $"Q960 {872 + foot * 0.3f} {960 - foot} 872Z");
            // Plus adds the colour to what is there, so the column can only brighten the hall, and
            // the two cones add up where they overlap.
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
            // Fades from the dome to the floor. With a strength of 0.11 each cone has 0.0825 at
            // the top, 0.055 halfway and 0.0385 at the foot.
            paint.Shader = SKShader.CreateLinearGradient(new(0, 90), new(0, 900),
                [colour.Fade(strength * share * 1.5f), colour.Fade(strength * share), colour.Fade(strength * share * 0.7f)],
                SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(cone, paint);
        }
    }

    /// <summary>
    /// Each line is drawn as a wide soft stroke, a thin bright one over it and a lamp at either
    /// end. Later puts them over the painted things, as light.
    /// </summary>
    private static void Beams(Painter p, (float X0, float Y0, float X1, float Y1)[] lines) => p.Later(q =>
    {
        foreach (var (x0, y0, x1, y1) in lines)
        {
            using var beam = Paths.Parse($"M{x0} {y0}L{x1} {y1}");
            q.SoftLine(beam, Ruby.Fade(0.3f), 9, 5);
            q.Line(beam, new(255, 120, 124), 2);
            foreach (var (x, y) in new[] { (x0, y0), (x1, y1) })        // each has a little lamp at both ends
            {
                q.Glow(x, y, 22, Ruby, 0.8f);
                // The larger ring of the lamp comes first and the bright lens over it; in the
                // other order the lens would be covered.
                foreach (var (radius, color) in new[] { (7f, new SKColor(150, 106, 62)), (3.6f, new(255, 176, 170)) })
                    using (var lens = Paths.Oval(Paths.Rect(x - radius, y - radius, radius * 2, radius * 2)))
                        q.Fill(lens, color);
            }
        }
    });

    private static void Cabinet(Scenery s)
    {
        // One place for all three states of the cabinet, so that showing another one changes the
        // doors and contents but doesn't move it.
        const float x = 1448, z = 206, turned = -16;
        s.Furnish(HallPieces.Cabinet(HallPieces.CabinetState.Shut), x, z, turned);
        s.ApartBehind("cabinet-open", () => s.PutIn(HallPieces.Cabinet(HallPieces.CabinetState.Open), x, s.Stage.Floor, z, turned: turned));
        s.ApartBehind("cabinet-empty", () => s.PutIn(HallPieces.Cabinet(HallPieces.CabinetState.Empty), x, s.Stage.Floor, z, turned: turned));
    }

    /// <summary>Glass over a golden scale. What lies on it can be exchanged.</summary>
    private static void Pedestal(Scenery s)
    {
        const float z = 200;
        // The pedestal is measured in the picture and carried to depth 200, and its foot is then
        // set on the floor of the stage. The pieces below hang on this rectangle, so it moves them
        // all.
        var r = s.Stage.FromPicture(new SKRect(892, 640, 1058, 838), z) with { Bottom = s.Stage.Floor };
        s.Furnish(HallPieces.Pedestal, r.MidX, z);
        // What lies in the case is at depth 202, between the pedestal at 200 and the panes at 204.
        // The lens and the jar bottom share the middle of the pedestal, so one can take the place
        // of the other.
        s.Apart("lens-in-its-case",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => p.Put(new Prop(Lenses.Borrowed(hasLabel: false)), r.MidX, r.Top - 62, 62, Footing.Free)));
        s.Apart("jar-bottom-in-the-case",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => p.Put(new Prop(MuseumThings.JarBottom), r.MidX, r.Top - 58, 58, Footing.Free)));
        s.Apart("slip-on-the-plate",
            () => s.On(s.Stage.Facing(z + 2), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40), p =>
        {
            // Measured from the middle of the slip, 62 below the top of the pedestal, on its
            // front.
            using var hangs = p.At(r.MidX, r.Top + 62, -4);
            p.Form(Paths.Rect(-43, -25, 86, 50), Material.Parchment.Of(new(246, 226, 170)), 2);
            // The end of each line depends on its height: the upper one ends at x = 42, the lower
            // one at 30, shorter above the seal.
            foreach (var y in new[] { -11f, 1 })
                p.Line(-31, y, 31 - y, y, new(96, 66, 92), 3.4f);
            p.Ball(26, 13, 7, new(new(196, 50, 56), Grain.None));
        }));
        // Panes and frame form one piece, so they are shown and hidden together.
        s.Apart("glass-of-the-case", () =>
        {
            s.On(s.Stage.Facing(z + 4), new SKRect(r.Left - 80, 200, r.Right + 80, r.Bottom + 40),
                p => Panes(p, new SKRect(r.Left + 10, r.Top - 164, r.Right - 10, r.Top - 2)));
            s.PutIn(HallPieces.GlassFrame, r.MidX, r.Top, z);
        });
    }

    private static void Panes(Painter p, SKRect r)
    {
        p.Fill(r, new SKColor(196, 222, 255).Fade(0.12f));
        using var pane = Paths.Box(r);
        // Two slanting reflections, a wide and a narrow one, leaning 0.3 of the width to the right
        // at the top. Inside clips them to the pane, since their soft edges would reach beyond it.
        using (p.Inside(pane))
            foreach (var (x, width) in new[] { (0.2f, 18f), (0.36f, 7f) })
                p.SoftLine(Paths.Parse($"M{r.Left + r.Width * (x + 0.3f)} {r.Top}L{r.Left + r.Width * x} {r.Bottom}"),
                    SKColors.White.Fade(0.3f), width, 4);
    }

    /// <summary>The six pictures of the dome, with their stars.</summary>
    internal static readonly (string Sign, int Stars)[] Sky =
        [("crown", 3), ("teapot", 4), ("kite", 5), ("ladder", 6), ("swallow", 8), ("sperm-whale", 9)];

    /// <summary>White light on marble, a lady's shoe wide.</summary>
    private static void StarPictures(Painter p)
    {
        // The dark oval lies under the pictures and isn't put off to later, so that the lights
        // stand out against it.
        using (var night = Paths.Oval(new SKRect(290, 30, 1630, 620)))
            p.SoftFill(night, new SKColor(20, 30, 100).Fade(0.86f), 26);
        p.Later(q =>
        {
            for (var i = 0; i < Sky.Length; i++)
                StarPicture(q, i, Cell(i));
        });
    }

    /// <summary>Two beside the pedestal, four before it.</summary>
    private static SKRect Cell(int picture) => picture < 2 ? Paths.Rect(400 + picture * 820, 110, 300, 180)
        : Paths.Rect(370 + (picture - 2) * 290, 314, 260, 170);

    /// <summary>Where a picture of the sky lands, as the player sees it.</summary>
    internal static SKPoint Landing(int picture) => Rotunda.InPicture(Cell(picture).MidX, Rotunda.Floor, Cell(picture).MidY);

    /// <summary>From there to the hole in the dome, as the game counts ways.</summary>
    internal static Vector2 UpToTheDome(int picture) => new(Oculus.X - Landing(picture).X, Landing(picture).Y - Oculus.Y);

    /// <summary>An outline of light, and the stars that belong to it.</summary>
    internal static void StarPicture(Painter p, int number, SKRect r, bool isInlaid = false)
    {
        var (sign, count) = Sky[number];
        var size = MathF.Min(r.Width, r.Height);
        var light = new SKColor(255, 226, 168).Fade(0.62f);
        // The stars lie evenly on an oval, the first at the top and the rest clockwise; four would
        // be top, right, bottom and left. In a cell of 300 by 180 they lie up to 135 to the side
        // and 82.8 up or down.
        var stars = Enumerable.Range(0, count).Select(i => MathF.SinCos(i * MathF.Tau / count))
            .Select(at => new SKPoint(r.MidX + at.Sin * r.Width * 0.45f, r.MidY - at.Cos * size * 0.46f)).ToArray();
        p.Glow(r.MidX, r.MidY, size * 0.6f, new(120, 160, 255), 0.4f);
        // Inlaid pictures get a fainter outline, while stars and lines keep their strength.
        if (isInlaid)
            light = light.Fade(0.2f);
        // The swallow has its own outline, scaled by the size of the cell; the other signs are
        // printed by name.
        if (sign == "swallow")
            using (var bird = Paths.Parse(Engraving.SwallowOutline))
            using (p.At(r.MidX, r.MidY, 38, size * 0.008f))
                p.Fill(bird, light);
        else
            p.Print($"game-icons:{sign}", r.MidX, r.MidY, size * 0.84f, light);
        // The remainder joins the last star to the first, so the line closes.
        for (var i = 0; i < count; i++)        // as maps of the sky have them
            p.Line(stars[i].X, stars[i].Y, stars[(i + 1) % count].X, stars[(i + 1) % count].Y, new SKColor(206, 224, 255).Fade(0.35f), size * 0.008f);
        foreach (var at in stars)
        {
            p.Glow(at.X, at.Y, size * 0.16f, new(220, 234, 255), 0.8f);
            p.Star(at.X, at.Y, size * 0.1f, SKColors.White);
        }
    }
}
