/*
 * Shows a film arriving at the round glass and lets the player answer the man on it. RoundGlass
 * flies the capsule in and opens the close-up; TheFilm then runs its steps in order: the solved
 * picture plays, four taps are answered one by one, and the last opens the way out. The script
 * receives the rings, the fingerprints and his taps, and is called back along the way. NightFilm
 * paints the parts these steps show and hide, nearly all of them placed from Middle and Radius.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private static readonly SKRectI GlassPlace = SKRectI.Create(1390, 498, 334, 340);

    private Thing pieces = null!, wayOut = null!;

    private void RoundGlass()
    {
        records.Area("dark glass", GlassPlace).Says(Line(23)).Refuses("Pell_L7_NoMouth", Film);
        var (lit, open) = (records.Part(RecordsRoom.GlassLit).Hidden(), records.Part(RecordsRoom.GlassOpen).Hidden());
        var joined = records.Part(RecordsRoom.GlassJoined).Hidden();
        // Stays hidden until the fourth tap in TheFilm shows it, so the cutscene can't be started
        // from here before the glass is open.
        wayOut = LeadsOn(records.Area("way out", GlassPlace), 0).Hidden();
        wayOut.Clicked.Calls(script.BG4CutSceneON);
        var glass = ZoomShot(27, records.Area("round glass", GlassPlace).Hidden(), NightFilm.Ground);
        var capsule = records.Part(RecordsRoom.FlyingCapsule).Hidden();
        // Runs without a click. The thump at 2.7 s is a fixed time, while Flies works out the
        // arrival from the length of the way: whoever changes RecordsRoom.Flight has to bring the
        // thump and the light at 2.8 s back in line.
        StepsOn(26, records.Group("the film arrives")).Automatic().Sounds(ClinicSounds.Puff)
            .Plays(4, clip => Flies(clip, capsule).At(2.7f, Sound(ClinicSounds.Thump).Play).Appear(lit, 2.8f, 3.6f))
            .Shows(glass).Completed.Says("Pell_L7_GlassLit");
        TheFilm(glass, lit, joined, open);
    }

    /// <summary>From the hatch through the tube, and with a thump against the glass.</summary>
    private static AnimationClip Flies(AnimationClip clip, SceneObject capsule)
    {
        var way = RecordsRoom.Flight;
        // The capsule's own offset stands for the first point of the way, and all later positions
        // are counted from it. The flight begins at 0.3 s, when the fade-in below is finished.
        var (place, time, angle) = (capsule.Box!.Offset, 0.3f, 90f);
        clip.Show(capsule).Fade(capsule, 0, until: 0).Turn(capsule, angle, until: 0).Fade(capsule, 1, 0.2f, 0.3f);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
        {
            // Points on the way count y downwards, offsets and angles count it upwards, hence the
            // swapped order. From (100, 500) to (100, 290) gives across 0 and up 210: an angle of
            // 90 degrees and, at 420 a second, half a second of flight.
            var (across, up) = (to.X - from.X, from.Y - to.Y);
            var (turned, arrives) = (MathF.Atan2(up, across) * 180 / MathF.PI,
                time + MathF.Sqrt(across * across + up * up) / 420);
            // The target is measured from the first point and not from the last one, so no error
            // adds up. The turn takes only 0.08 s at the start of each stretch, and linear easing
            // keeps the speed even across the corners.
            clip.Turn(capsule, turned, time, time + 0.08f)
                .Move(capsule, place + new Vector2(to.X - way[0].X, way[0].Y - to.Y), time, arrives, Ease.Linear);
            time = arrives;
        }
        return clip.Fade(capsule, 0, time, time + 0.1f);
    }

    /// <param name="lit">With the next ones: the glass as the room shows it, in pieces, joined and open.</param>
    private void TheFilm(ZoomShot glass, Thing lit, Thing joined, Thing open)
    {
        // In order: first the automatic step that plays the film, then the four taps. None can be
        // answered before the one ahead of it.
        var film = StepsIn(27, glass, inOrder: true);
        var (far, nearer, looksDown, looksUp) = (glass.Part(NightFilm.FatherFar), glass.Part(NightFilm.FatherNearer).Hidden(),
            glass.Part(NightFilm.FatherLooksDown).Hidden(), glass.Part(NightFilm.FatherLooksUp).Hidden());
        var waits = HeTaps(glass);
        var (greets, yours) = (glass.Part(NightFilm.FatherGreets).Hidden(), glass.Part(NightFilm.RingOfYours));
        // Invisible until its clip runs. The clip starts by setting half size and full opacity at
        // 0 s and ends faded out at 0.68 s, so it can be played again from any state.
        yours.Object.Require<Image>().Opacity = 0;
        yours.Object.Add<Animator>().Clip(LevelManager_7.Rings, 0.7f).Scale(yours, 0.5f, until: 0).Fade(yours, 1, until: 0)
            .Scale(yours, 1.9f, 0, 0.66f, Ease.OutQuad).Fade(yours, 0, 0.3f, 0.68f);
        script.YourRing = yours;
        var prints = glass.Group("her fingerprints");
        // One print for each tap, all hidden and all in one group, so that the last step can clear
        // them together.
        script.Fingerprints = [.. Enumerable.Range(0, 4).Select(_ => prints.Part(NightFilm.Fingerprint).Hidden().Object)];
        var grain = glass.Part(NightFilm.FilmGrain);
        Flickers(grain);
        var mixed = glass.Part(NightFilm.FilmMixed);
        var day = glass.Part(NightFilm.GlassOpens).Hidden();
        var stamp = glass.Part(NightFilm.FilmStamp);
        glass.Part(NightFilm.FilmFrame);
        // The square round the glass: 630 - 366 = 264 and 430 - 366 = 64, with sides of 2 * 366 =
        // 732. The numbers are written out, so they have to follow NightFilm.Middle and Radius.
        var whole = SKRectI.Create(264, 64, 732, 732);
        // Four areas on the same spot, one for each step. Only the one whose turn it is can be
        // seen, because each step hides its own and shows the next.
        var touches = Enumerable.Range(0, 4).Select(tap => Anywhere(glass, $"glass, tap {tap + 1}", whole).Hidden()).ToArray();
        foreach (var touch in touches)
            touch.Object.Require<PushButton>().TakesQuickTouches = true;
        pieces = glass.Area("pieces of a picture", whole);
        var still = Puzzle(3, pieces, NightFilm.Ground, new FilmBoard()).Tips("Pell_L7_Hint_Picture", "Pell_L7_Hint_Picture_2");
        still.Says(still.Manager.OnPuzzleOpened, "Pell_L7_Hint_Picture")
            .Solved.Calls(script.OnPuzzle2CompletedBG4);

        // The night camera takes a picture with each of his steps.
        film.Automatic().Hides(mixed, pieces, far, lit).Shows(looksUp, waits, touches[0], joined).Plays(6.4f, clip =>
        {
            clip.Vanish(mixed, 0.2f, 1);
            // The next picture is fully there before the last one starts to fade: nearer appears
            // from 1.9 to 1.95 s, and far vanishes from 1.95 to 2 s. Fading both at once would let
            // the empty corridor show through.
            foreach (var (one, next, at) in new[] { (far, nearer, 1.9f), (nearer, looksDown, 2.9f), (looksDown, looksUp, 4.3f) })
                clip.Appear(next, at, at + 0.05f).Vanish(one, at + 0.05f, at + 0.1f);
            // The second and third step sound 0.05 s before the picture changes at 1.9 and 2.9 s.
            // The change at 4.3 s has none, since there he only looks up.
            foreach (var step in new[] { 1.1f, 1.85f, 2.85f })
                clip.At(step, Sound(HouseSounds.Footstep1).Play);
            clip.At(4.7f, script.CCTVFootageText);
        });
        for (var tap = 0; tap < 4; tap++)
        {
            // Each answer sounds the same note that HeTaps plays for the tap of the same number.
            var answer = film.Click(touches[tap]).Sounds(FourNotes.OnGlass[tap]).Hides(touches[tap]);
            answer.Started.Calls(script.RingWhereSheTaps, tap);
            // Tap 0 was shown by the automatic step, and taps 0 to 2 each show the next. Only the
            // fourth ends the scene: he greets from 0.9 s, he, grain and stamp fade from 2.6 s,
            // the lock sounds at 3.2 s, and the daylight appears from 3.4 s.
            if (tap < 3)
                answer.Shows(touches[tap + 1]);
            else
                answer.Hides(glass, joined, waits, prints).Shows(day, wayOut, open).ThenCloses(1.4f)
                    .Plays(5, clip => clip.Hide(waits, 0).Appear(greets, 0.9f, 1.3f).Vanish(greets, 2.6f, 2.9f)
                        .Vanish(looksUp, 2.6f, 3.1f)
                        .Vanish(grain, 2.6f, 3).Vanish(stamp, 2.6f, 3).At(3.2f, Sound(HouseSounds.LockOpens).Play)
                        .Appear(day, 3.4f, 4.4f))
                    .Completed.Says("Pell_L7_ADoor");
        }
    }

    /// <summary>The glass answers wherever it is touched, and only there a light shows it: one for all would veil his
    /// face.</summary>
    private static Thing Anywhere(ZoomShot glass, string name, SKRectI whole)
    {
        // Whole-number division: 732 / 3 = 244 without a remainder. A side that three doesn't
        // divide would leave a strip at the right or the bottom that takes no touch.
        var (width, height) = (whole.Width / 3, whole.Height / 3);
        // Cells run row by row. Cell 5, for example, is column 2 in row 1 and starts at 264 + 488
        // = 752 and 64 + 244 = 308. Cell 4, the middle one, becomes the area itself, and the other
        // eight are added to it.
        var cells = Enumerable.Range(0, 9)
            .Select(i => SKRectI.Create(whole.Left + i % 3 * width, whole.Top + i / 3 * height, width, height)).ToArray();
        return glass.Area(name, cells[4]).AlsoTouchedAt([.. cells.Where((_, i) => i != 4)]);
    }

    /// <summary>Four taps, a ring of light for each, and then he waits. Again and again, until all four are answered.</summary>
    private Place HeTaps(ZoomShot glass)
    {
        var waits = glass.Group("he taps and waits").Hidden();
        var his = waits.Group("his taps");
        // The script gets only this inner group. The outer one, with her wondering in it, is shown
        // and hidden by the steps of TheFilm.
        script.HisTaps = his;
        var (hand, ring) = (his.Part(NightFilm.FatherTaps), his.Part(NightFilm.RingOfHis));
        var taps = Always(his, 6).Fade(hand, 0, until: 0).Fade(hand, 1, 0.1f, 0.5f)
            .Fade(ring, 0, until: 0);
        for (var tap = 0; tap < 4; tap++)
        {
            // He taps at 0.8, 1.3, 1.8 and 2.3 s. The hand lifts 0.2 s before each and is back at
            // rest exactly when the note sounds; the first lift, at 0.6 s, comes after the hand
            // has faded in.
            var at = 0.8f + tap * 0.5f;
            taps.Shift(hand, 16, -14, at - 0.2f, at - 0.1f)
                .Shift(hand, 0, 0, at - 0.08f, at, Ease.InQuad).At(at, Sound(FourNotes.OnGlass[tap]).Play);
            Ring(taps, ring, at);
        }
        taps.Fade(hand, 0, 3, 3.5f);
        // A second clip of the same 6 s, apart from his taps. It calls the script at 5.4 s, long
        // after his hand has gone at 3.5 s, in the pause before he begins again.
        var wonders = waits.Group("she wonders");
        var thinks = wonders.Object.Add<Animator>();
        thinks.Entry = "thinks";
        thinks.Clip("thinks", 6).At(5.4f, script.WonderWhatHeWants);
        return waits;
    }

    /// <summary>
    /// Sets the small size at once, so that the one ring can serve all four taps. It is gone after
    /// 0.33 s, well within the 0.5 s to the next tap.
    /// </summary>
    private static AnimationClip Ring(AnimationClip clip, Thing ring, float at) =>
        clip.Scale(ring, 0.3f, at, at).Fade(ring, 1, at, at + 0.04f).Scale(ring, 1.25f, at, at + 0.32f)
            .Fade(ring, 0, at + 0.12f, at + 0.33f);
}

/// <summary>The night camera, behind glass as large as a cartwheel: a corridor in April, and somebody who comes nearer.</summary>
internal sealed class NightFilm() : CloseUp(ClinicLight.Records)
{
    public static readonly SKPoint Middle = new(630, 430);
    public const float Radius = 366;

    /// <summary>Where his fingertips meet the glass.</summary>
    public static readonly SKPoint Fingertips = new(812, 462);

    private static readonly SKColor Pale = new(206, 240, 222), Night = new(14, 30, 36), Rim = new(214, 255, 234);

    /// <summary>
    /// Has to come before the paintings, which call it while the static members are set in the
    /// order of the text. Their names must also match those given to Apart in Arrange.
    /// </summary>
    private static readonly NightFilm View = new();
    public static Painting Ground { get; } = View.Background("night-film");
    public static Painting FatherFar { get; } = View.Part("father-far");
    public static Painting FatherNearer { get; } = View.Part("father-nearer");
    public static Painting FatherLooksDown { get; } = View.Part("father-looks-down");
    public static Painting FatherLooksUp { get; } = View.Part("father-looks-up");
    public static Painting FatherTaps { get; } = View.Part("father-taps");
    public static Painting FatherGreets { get; } = View.Part("father-greets");
    public static Painting RingOfHis { get; } = View.Part("ring-of-his");
    public static Painting RingOfYours { get; } = View.Part("ring-of-yours");
    public static Painting Fingerprint { get; } = View.Part("her-fingerprint");
    public static Painting FilmGrain { get; } = View.Part("film-grain");
    public static Painting FilmMixed { get; } = View.Part("film-mixed");
    public static Painting GlassOpens { get; } = View.Part("glass-opens");
    public static Painting FilmStamp { get; } = View.Part("film-stamp");
    public static Painting FilmFrame { get; } = View.Part("film-frame");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Fill(Whole, Night);
            using (p.In(SKMatrix.CreateTranslation(Middle.X, Middle.Y)))
                Corridor(p);
            p.Shining(Paths.Box(Whole), 0.72f);
        });
        // Feet at 176 below the middle and a scale of 1.3 make him about 307 high. Mixed repeats
        // the numbers 10, 176 and 1.3, so that its pieces show this same picture; change both
        // together.
        s.Apart("father-far", p => Shown(p, () =>
        {
            using (p.At(Middle.X + 10, Middle.Y + 176, 0, 1.3f))
                Far(p);
        }));
        // Nearer means twice the scale and less blur: 228 * 2.6 is about 593 high, with his feet
        // just above the lower edge of the glass.
        s.Apart("father-nearer", p => Shown(p, () =>
        {
            using (p.At(Middle.X + 4, Middle.Y + 340, 0, 2.6f))
                Filmed(p, Passing, 0, 4, 228, blur: 1);
        }));
        s.Apart("father-looks-down", p => Shown(p, () => Near(p, looksUp: false)));
        s.Apart("father-looks-up", p => Shown(p, () => Near(p, looksUp: true)));
        s.Apart("father-taps", p => Shown(p, () => Hand(p, Fingertips, 14, isPressed: true)));
        s.Apart("father-greets", p => Shown(p, () => Hand(p, new(874, 412), 20, isPressed: false)));
        // Uses the same point as the hand in father-taps, so the ring spreads from his fingertips.
        s.Apart("ring-of-his", p => Ring(p, Fingertips));
        // The middle of the fingerprint drawn below, which spans 404 to 456 and 434 to 506.
        s.Apart("ring-of-yours", p => Ring(p, new(430, 470)));
        s.Apart("her-fingerprint", p =>
        {
            var (print, warm) = (new SKRect(404, 434, 456, 506), new SKColor(255, 190, 96));        // the only warm thing in there
            using (var glow = Paths.Oval(print.Shrink(-10)))
                p.SoftFill(glow, warm.Fade(0.6f), 12);
            for (var line = 0; line < 4; line++)
                using (var whorl = Paths.Oval(print.Shrink(line * 6.4f)))
                    p.Line(whorl, new(132, 62, 30), 3.4f);
            p.Shining(Paths.Box(print.Shrink(-30)));
        });
        s.Apart("film-grain", Grain);
        s.Apart("film-mixed", Mixed);
        s.Apart("glass-opens", p =>
        {
            // Reaches 8 beyond the glass, to 374. The brass rim of Frame starts at 357 and so
            // covers the edge of the mist.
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

    /// <summary>All of it, and he looks up.</summary>
    internal static void Joined(Painter p)
    {
        // Half a side of 390 is more than the radius of 366, so the picture fills the round glass
        // to its edge. Mixed uses the same square.
        p.Fill(Paths.Rect(Middle.X - 390, Middle.Y - 390, 780, 780), Night);
        using (p.At(Middle.X, Middle.Y))
            Corridor(p);
        Near(p, looksUp: true);
        p.Shining(Paths.Box(Whole), 0.72f);
    }

    /// <summary>Six pieces in the wrong order.</summary>
    internal static void Mixed(Painter p)
    {
        // The cell at place i shows piece order[i]: the first shows piece 4, the fifth piece 0. No
        // number stands at its own place, so no piece is right by chance.
        int[] order = [4, 2, 3, 5, 0, 1];
        var whole = Paths.Rect(Middle.X - 390, Middle.Y - 390, 780, 780);
        p.Fill(whole, Night);
        for (var i = 0; i < order.Length; i++)
        {
            // Draws the whole scene again for each cell, moved by the distance between the two
            // cells, so that the wanted piece falls into this one. The clip drops the rest and has
            // to be set before the move.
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
        // At 10 units the walls of the nearest section end at 7.4 * 8 * 10 = 592 from the middle,
        // well outside the glass, so no open end of the corridor shows.
        p.PutAt(Hall, 0, 0, 10, Footing.Free);
        using var shine = Paths.Circle(0, -20, 150);
        p.SoftFill(shine, new SKColor(255, 232, 184).Fade(0.34f), 60);
    }

    /// <summary>A small stage: flat, and narrower towards its back.</summary>
    private static readonly Sculpture Hall = new Sculpture(c =>
    {
        // Measures of the far end. Everything nearer is the same outline multiplied by a number
        // from reach, whose growing steps give the depth.
        const float half = 7.4f, ceiling = -10, floor = 7;
        float[] reach = [1, 1.4f, 1.95f, 2.75f, 3.9f, 5.6f, 8];
        Material joint = Makings.Glaze(new(14, 32, 40)), wall = ClinicLight.Enamelled(new(84, 122, 118)), tile = ClinicLight.Enamelled(new(36, 78, 82)),
            wood = Makings.Oak.Of(new(152, 78, 50)), lamp = Makings.Glaze(new(248, 212, 150));
        c.Block(joint, new(0, 0, -1.6f), new(90, 90, 1), 0);
        c.Block(lamp, new(0, (ceiling + floor) / 2, -1), new(half * 2, floor - ceiling, 1), 0.3f);
        for (var i = 0; i < 6; i++)
        {
            // A little is trimmed at both ends, so that the dark slab behind shows as a joint: the
            // first section stops at 1.3832 and the second starts at 1.4168. The gaps of 0.2
            // between the bands below do the same along the walls.
            var (from, to) = (reach[i] * 1.012f, reach[i + 1] * 0.988f);
            foreach (var side in AnimalParts.Sides)
            {
                Side(wall, ceiling, -2.8f);
                Side(tile.Lit(i % 2 * 0.08f), -2.6f, 2.1f);
                Side(tile.Lit(0.08f - i % 2 * 0.08f), 2.3f, floor);
                // Doors stand only in sections 1 to 4 and change sides: even sections have one
                // where side is negative, odd ones where it is positive.
                if (i is > 0 and < 5 && i % 2 == 0 == side < 0)
                {
                    // Side and Plate read from and to when they are called, so narrowing these two
                    // narrows what is drawn next. In section 1 they go from 1.4168 and 1.9266 to
                    // about 1.488 and 1.855 for the frame, then further in for the door and its
                    // window. They must be set back at the end, because the other side, floor and
                    // ceiling use them too.
                    var (near, far) = (to, from);
                    (from, to) = (far + (near - far) * 0.14f, near - (near - far) * 0.14f);
                    Side(wood.Lit(-0.34f), -6.4f, floor, 0.5f);
                    (from, to) = (far + (near - far) * 0.24f, near - (near - far) * 0.24f);
                    Side(wood, -5.8f, floor, 0.8f);
                    (from, to) = (far + (near - far) * 0.38f, near - (near - far) * 0.38f);
                    Side(lamp, -4.6f, -1.4f, 1);
                    (from, to) = (far, near);
                }

                void Side(Material m, float top, float bottom, float high = 0.2f) => Plate(m, high, (side * half, top), (side * half, bottom));
            }
            for (var x = 0; x < 4; x++)
            {
                // Four tiles across, each a quarter of the width less 0.08 at either edge: the
                // first runs from -7.32 to -3.78.
                var (left, right) = (half * (x / 2f - 1) + 0.08f, half * (x / 2f - 0.5f) - 0.08f);
                Plate((i + x) % 2 == 0 ? tile.Lit(-0.14f) : wall.Lit(-0.1f), 0.2f, (left, floor), (right, floor));
            }
            Plate(wall.Lit(-0.3f), 0.2f, (-half, ceiling), (half, ceiling));
            var middle = (from + to) / 2;
            c.Ball(lamp, new(0, ceiling * middle, 0.6f), new Vector3(2.3f, 0.55f, 0.5f) * middle);

            // Perspective on a flat stage: both points are multiplied by from and by to, which
            // gives the four corners of a plate running towards the origin. Invariant formatting
            // is needed, since a decimal comma would spoil the path. Thickness grows with from, so
            // nearer plates stand out more.
            void Plate(Material m, float high, (float X, float Y) one, (float X, float Y) other) => c.Cut(m,
                FormattableString.Invariant($"M{one.X * from} {one.Y * from}L{one.X * to} {one.Y * to}L{other.X * to} {other.Y * to}L{other.X * from} {other.Y * from}Z"),
                1 + high * from, 0.1f * from);
        }
    }).Seen(0, 0);

    /// <summary>A tall shape, not in focus. Its feet are at the origin.</summary>
    internal static void Far(Painter p) => Filmed(p, Passing, 0, 4, 236, blur: 3);

    /// <summary>Long coat, hat with a feather, and then two eyes.</summary>
    private static void Near(Painter p, bool looksUp)
    {
        p.SoftFill(Paths.Circle(Middle.X, Middle.Y - 170, 200), Pale.Fade(0.4f), 40);             // the lamp behind him
        const float centimetre = 12.4f, head = 152;
        var him = looksUp ? LooksUp : LooksDown;
        // Adding the bounds cancels them out again: the point 152 above his feet lands on the
        // middle of the glass in both poses, however large each bust is. Without it his head would
        // jump when he looks up.
        Filmed(p, () => p.Put(him, Middle.X + him.Bounds.MidX * centimetre, Middle.Y + (head + him.Bounds.Bottom) * centimetre,
            him.High(centimetre), Footing.Free), colours: looksUp ? 0.95f : 0.5f);
        if (!looksUp)
            return;
        using (var dark = Paths.Oval(Paths.Rect(Middle.X - 440, Middle.Y - 200, 290, 640)))            // the lamp is on one side of him
            p.SoftFill(dark, new SKColor(50, 22, 40).Fade(0.4f), 60);
    }

    /// <summary>
    /// For the look upwards, Gaze moves the puppet's own pupils 42 down, out of the eyes, and
    /// LooksAtYou puts new ones in. The two belong together: without the second his eyes would be
    /// blank.
    /// </summary>
    private static readonly Sculpture Passing = Puppets.Father.In(Pose.Walking), LooksDown = Bust(new() { Lean = 8, Nod = 50 }, Buttoned),
        LooksUp = Bust(new()          // straight at whoever stands before the glass
        {
            Nod = -3,
            Face = new() { Brows = 0.8f, Frown = -1, Cheeks = 0.26f, Gaze = InHisCoat, Smile = 1.5f, Wide = 4.2f }, Tilt = 4,
        }, (c, pose) =>
        {
            Buttoned(c, pose);
            SevenYears(c, pose);
            LooksAtYou(c, pose);
        });

    /// <summary>The pupils of a <see cref="Puppet"/> always stand a little apart. Here nobody sees them.</summary>
    private static Vector2 InHisCoat => new(0, 42);

    /// <summary>Both pupils are in the middle of the whites.</summary>
    private static void LooksAtYou(Clay c, Pose pose)
    {
        Material pupil = Makings.Glaze(new(34, 24, 34)), spark = Makings.Glaze(new(255, 255, 255));
        using var head = c.OnHead(pose);
        foreach (var side in new[] { -1, 1 })
        {
            // Asks for the point on the face itself, so the pupil follows its curve; it is then
            // sunk by 0.1 and turned outwards with the side. The spark's offset is the same for
            // both eyes, as from one light.
            var eye = c.Skin(new(side * 5.25f, -0.8f, 2), Vector3.UnitZ);
            using var place = c.At(eye.X, eye.Y, eye.Z - 0.1f, side * 20);
            c.Ball(pupil, default, new Vector3(1.9f, 1.9f, 0.4f));
            c.Ball(spark, new(0.6f, -0.7f, 0.4f), new Vector3(0.55f, 0.55f, 0.3f));
        }
    }

    private static Sculpture Bust(Pose pose, Action<Clay, Pose> with) => (Puppets.Father with { Over = null }).In(pose, (c, j) =>
    {
        with(c, j);
        // Cuts last, so that what with has added, such as the coat, ends at the same height as the
        // body.
        c.CutBelow(j.Back(4).Y);
    });

    /// <summary>Grey at his temples, and soft below the eyes.</summary>
    private static void SevenYears(Clay c, Pose pose)
    {
        using var head = c.OnHead(pose);
        foreach (var side in new[] { -1, 1 })
        {
            // Four strands on each temple, each 1.8 further back than the one before and in turn
            // of two shades of grey. Their points are taken on the head, so they lie on it.
            for (var i = 0; i < 4; i++)
            {
                Vector3 On(float y, float z) => c.Skin(new(side * 3, y, 1), new(side * 8, 0, z));
                c.Bend(Puppets.Father.Hair.Lit(-0.5f - i % 2 * 0.1f), 0.8f, 0.4f, i == 0 ? 0 : 0.4f, On(-7, 5 - i * 1.8f), On(-3.4f, 5.4f - i * 1.8f), On(0.6f - i * 0.4f, 4.6f - i * 1.8f));
            }
            // A line beside his mouth, from laughing alone.
            Vector3 Face(float x, float y) => c.Skin(new(side * x, y, 2), Vector3.UnitZ);
            c.Bend(Puppets.Father.Skin.Lit(-0.12f), 0.45f, 0.25f, 0, Face(5.4f, 5), Face(6.8f, 7), Face(6.4f, 9));
            c.Blush(Puppets.Father.Skin, Puppets.Father.Skin.Color.Mix(new(196, 92, 84), 0.5f), c.Skin(new(side * 4, 5, 2), Vector3.UnitZ), 3.6f);
            c.Blush(Puppets.Father.Skin, Puppets.Father.Skin.Color.Lit(-0.2f), c.Skin(new(side * 5.2f, 3, 2), Vector3.UnitZ), 1.7f);
        }
    }

    /// <summary>His coat is buttoned up to the collar: a long way, and a cold one.</summary>
    private static void Buttoned(Clay c, Pose pose)
    {
        Material coat = Puppets.Father.Sleeves, collar = coat.Lit(-0.34f);
        // Rings from the neck down, each with its middle and two half widths, growing from 9 to
        // 29. The collar below begins higher and reaches down to 2.6, over the coat's upper edge
        // at 1, so no gap shows between them.
        c.Garment(coat, 0.4f, 0, (pose.Neck + new Vector3(0, 1, 0), 9, 10),
            (pose.Neck + new Vector3(0, 8, 0), 19, 17), (pose.Neck + new Vector3(0, 22, 0), 26, 21), (pose.Back(0), 29, 23));
        c.Garment(collar, 0, 0, (pose.Neck + new Vector3(0, -5, 0), 8.6f, 8.8f), (pose.Neck + new Vector3(0, 2.6f, 0), 13, 12.6f));
        foreach (var side in new[] { -1, 1 })          // turned down, with two points
            using (c.At(pose.Neck.X, pose.Neck.Y - 3, pose.Neck.Z + 10.6f, side * 16, -26))
                c.Cut(collar.Lit(0.1f), side < 0 ? "M-0.5 0L-8.4 -1.6L-8 8Z" : "M0.5 0L8.4 -1.6L8 8Z", 1.4f, 0.6f);
    }

    /// <summary>As an old night camera sees him.</summary>
    private static void Filmed(Painter p, Sculpture him, float x, float foot, float height, float blur = 0) =>
        Filmed(p, () => p.Put(him, x, foot, height, Footing.Free), blur);

    /// <param name="colours">How much of them the camera keeps.</param>
    private static void Filmed(Painter p, Action draw, float blur = 0, float colours = 0)
    {
        // Four rows of five: shares of red, green, blue and alpha, then a fixed offset. The green
        // row weighs most, which tints the grey. Every sixth number lies on the diagonal, so the
        // blend below runs from this matrix at colours 0 to no change at 1: the first number
        // becomes 0.4 * 0.5 + 0.5 = 0.7 at one half.
        float[] grey = [0.4f, 0.66f, 0.12f, 0, -0.22f, 0.46f, 0.78f, 0.14f, 0, -0.17f, 0.43f, 0.72f, 0.13f, 0, -0.15f, 0, 0, 0, 1, 0];
        using var film = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([.. grey.Select((part, i) => part * (1 - colours) + (i % 6 == 0 ? colours : 0))]),
        };
        using var soft = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        film.ImageFilter = soft;
        // All that draw paints gathers in a layer, and the filters work on it once, at Restore.
        // Overlapping shapes are thus blurred and tinted as one picture. Film and soft have to
        // live until then.
        p.Canvas.SaveLayer(film);
        draw();
        p.Canvas.Restore();
    }

    /// <summary>His flat hand on the glass; its fingertips are at the place.</summary>
    private static void Hand(Painter p, SKPoint at, float turn, bool isPressed)
    {
        const float centimetre = 9.8f;
        using var place = p.At(at.X, at.Y, turn);
        using (var shade = Paths.Oval(new SKRect(-54, -8, 160, 440)))
            p.SoftFill(shade, Night.Fade(0.5f), 26);
        Filmed(p, () => p.PutAt(Palm, 0, 0, centimetre, Footing.Free), colours: 0.95f);
        if (!isPressed)
            return;
        // Comes after Filmed, so the camera's colours don't change these spots. Tips are in
        // centimetres: the first, at -4.8, gives -47, and its oval runs from -57 to -37.
        foreach (var tip in Tips)         // pale, where they are pressed to the glass
            p.SoftFill(Paths.Oval(Paths.Rect(tip.X * centimetre - 10, tip.Y * centimetre - 10, 20, 25)), new(232, 250, 238, 190), 4);
    }

    /// <summary>Of his four fingers, in centimetres.</summary>
    private static readonly SKPoint[] Tips = [new(-4.8f, 0.4f), new(-1.3f, -1.2f), new(2.2f, -0.4f), new(5.9f, 2.6f)];

    /// <summary>The hand of <see cref="Puppet"/>, flat on the glass.</summary>
    private static readonly Sculpture Palm = new(c =>
    {
        Material skin = Puppets.Father.Skin.Lit(-0.14f), coat = Puppets.Father.Sleeves;
        // The palm's middle lies 14.8 below the fingertips' origin, which is why 14.8 is taken off
        // each tip's y further down. That keeps the fingers ending where Tips says and where Hand
        // paints the pale spots.
        using var palm = c.At(0, 14.8f, 0);
        c.Rod(coat, 7, 8.4f, 0, new(1.4f, 12, -2), new(8, 40, -9));
        c.Rod(coat.Lit(-0.2f), 7.8f, 8, 0, new(1, 10, -1.8f), new(1.8f, 14, -2.8f));
        c.Rod(skin, 4, 4, 0, new(0, 10, -1), new(0, 4, 0));
        c.Ball(skin, new(0, 0, 0), new Vector3(5.8f, 6.2f, 3.2f), join: 2);
        foreach (var (finger, tip) in Tips.Index())
        {
            // Knuckles at -4.2, -1.4, 1.4 and 4.2. The tips lie further apart, so the fingers
            // spread. The thumb is made on its own below and isn't in Tips, so it gets no pale
            // spot.
            var x = finger * 2.8f - 4.2f;
            var joint = new Vector3((x + tip.X) / 2 + 0.3f, -9.4f, 2.2f);         // a hand is never quite straight
            c.Rod(skin, 1.75f, 1.4f, 0.8f, new(x, -4.6f, 0.2f), joint, new(tip.X, tip.Y - 14.8f, 1));
        }
        c.Rod(skin, 2.2f, 1.8f, 1.6f, new(-4.4f, 2.4f, 1), new(-7.6f, -1.6f, 2.4f), new(-10, -6, 2.6f));
        Vector3 On(float x, float y) => c.Skin(new(x, y, 0), Vector3.UnitZ);
        // The creases are laid on the skin, so the palm must be there first. One of the three
        // lists has to be written with new[], because the bracketed ones have no type of their own
        // from which the outer array could take its own.
        foreach (var line in new[] { [On(-4.6f, -1.6f), On(-1, -0.6f), On(2.6f, 2)], [On(-1.6f, -3), On(1.6f, -1.8f), On(4.8f, -2.4f)],
            new[] { On(-3.8f, -1), On(-1.4f, 1.6f), On(-1, 5) } })
            c.Bend(skin.Lit(-0.16f), 0.28f, 0.2f, 0.3f, line);
    });

    private static void Ring(Painter p, SKPoint at)
    {
        // The width also sets the strength: the inner ring is 9 wide at 0.9, the outer 5 wide at
        // 0.5, so it fades outwards.
        foreach (var (radius, width) in new[] { (56f, 9f), (90, 5) })
            using (var ring = Paths.Circle(at.X, at.Y, radius))
                p.Line(ring, Rim.Fade(width / 10), width);
        p.Shining(Paths.Circle(at.X, at.Y, 100));
        p.Later(q => q.Glow(at.X, at.Y, 130, Pale, 0.6f));
    }

    private static void Grain(Painter p)
    {
        var dice = p.Dice(Whole);
        // Pale and dark specks in turn, so the grain shows on light and dark places alike. They
        // spread a little beyond the glass on all sides, where the frame hides them.
        for (var i = 0; i < 420; i++)
            p.Fill(Paths.Circle(dice.Between(230, 1030), dice.Between(40, 820), dice.Between(0.8f, 2.6f)),
                (i % 2 == 0 ? Pale : Night).Fade(dice.Between(0.2f, 0.6f)));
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
        // With the even-odd rule the circle inside the rectangle becomes a hole. The same path is
        // then the clip for tiles, tubes and ledges, which keeps them off the glass.
        using var around = Paths.Make(b =>
        {
            b.AddRect(Whole.Shrink(-40));
            b.AddCircle(Middle.X, Middle.Y, Radius, SKPathDirection.CounterClockwise);
        }, SKPathFillType.EvenOdd);
        p.Shape(around, ClinicLight.Enamelled(new(106, 148, 142)) with { Gloss = 0 });
        using (p.Inside(around))
        {
            p.Blocks(Whole, Material.Tile.Of(new(126, 168, 156)), 158, 108, 5, vary: 0.1f);
            p.Sculpt((c, plan) =>
            {
                foreach (var side in AnimalParts.Sides)
                {
                    // Films come and go through the tubes, and wait on a ledge.
                    var x = Middle.X + side * 560;
                    // The tubes stand at x = 70 and 1190 and bend outwards, mirrored by side. The
                    // tins are numbers 3 and 5, on either side of the 4 that Hatch draws.
                    plan.Bend(c, Makings.Glaze(new(116, 196, 180)), 24, (x, -40, 2), (x, 60, 2), (x + side * 24, 110, 2), (x + side * 120, 130, 2));
                    plan.Bend(c, Material.Brass, 29, (x, 34, 2), (x, 46, 2));
                    plan.Slab(c, Makings.Oak.Lit(0.1f), Paths.Rect(x - 110, 806, 220, 26), -1, 9, 0.8f);
                    using (plan.From(c, x - side * 20, 804, 4, turn: side * -14, scale: 0.8f))
                        c.Put(ClinicItems.FilmTin(side < 0 ? 3 : 5));
                }
            });
        }
        using var rim = Paths.Circle(Middle.X, Middle.Y, Radius + 24);
        // Centred on radius 390, this stroke covers 357 to 423 and so overlaps the edge of the
        // glass at 366. The brighter one on top covers 364 to 416, which leaves a dark line of 7
        // on both sides.
        p.Line(rim, Material.Brass.Color.Lit(-0.5f), 66);
        p.Line(rim, Material.Brass.Color, 52);
        using (var light = Paths.Circle(Middle.X, Middle.Y, Radius + 34))
            p.Line(light, Material.Brass.Color.Lit(0.4f).Fade(0.7f), 8);
        for (var i = 0; i < 16; i++)
        {
            // Half a step off, so the first rivet sits at 11.25 degrees and none stands exactly at
            // the top. They lie on the middle line of the rim.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 8);
            p.Rivet(Middle.X + sin * (Radius + 24), Middle.Y - cos * (Radius + 24), 11, Material.Brass);
        }
    }
}
