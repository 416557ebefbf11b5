/*
 * Trades the lens in its case for a jar bottom, sets off the alarm, and paints the close view of
 * the case. AtLensCase links the swallow riddle, the step that removes the pane and the step that
 * makes the trade; when the trade completes, it plays the clip built by Alarm. It needs beams and
 * cage from AtPedestal, and beamsOnHigh and inTheCase must be set before it runs. LensCase
 * supplies the layers that these steps show and hide.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLensCase(Place beams, Thing cage)
    {
        var (exchanged, caseGlass) = (hall.Part(ClockHallRoom.JarBottomInTheCase).Hidden(),
            hall.Part(ClockHallRoom.GlassOfTheCase));
        var slip = hall.Part(ClockHallRoom.SlipOnThePlate).Says("Pell_L11_Slip").Refuses("Pell_L11_LensFirst", MyNote);
        // The cage was made earlier, in AtPedestal, so the parts just added would otherwise lie
        // over its beams.
        cage.Object.MoveToFront();
        var glass = ZoomShot(31, hall.Area("lens case", 880, 436, 190, 210), LensCase.Ground);
        glass.Refuses("Pell_L11_CantRead", Drawing).Refuses("Pell_L11_LensFirst", MyNote);
        var swap = StepsIn(34, glass, inOrder: true);
        var (lens, jar) = (glass.Part(LensCase.Lens), glass.Part(LensCase.JarBottom).Hidden());
        // Added after the lens and the jar bottom, so it grips both from in front, and before the
        // pane, so the glass covers it.
        glass.Part(LensCase.Claw);
        lens.Says(Remark(28));
        var pane = glass.Part(LensCase.Pane);
        // The middle of this rect is (630, 690), where the pane paints the dial with radius 140,
        // so the two must be moved together.
        var dial = ZoomShot(32, glass.Area("swallow", 480, 540, 300, 300), LensCase.Ground);
        swap.Automatic().Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Vanish(pane)).Hides(dial, caseGlass);
        // The lens fades by 0.4 seconds while the jar bottom starts to appear at 0.3, so the scale
        // is not seen empty. The jar then sinks from 1 to 1.5, and the notch sounds at 1.4, just
        // before it comes to rest. The things hidden and shown afterwards bring the hall into line
        // with the trade.
        var borrow = swap.Drop(JarBottom, SKRectI.Create(330, 160, 600, 520)).Says(Remark(28)).SaysFirst("Pell_L11_GlassFirst").Sounds(HouseSounds.GlassClink)
            .Plays(1.8f, clip => clip.Vanish(lens, until: 0.4f).Appear(jar, 0.3f, 0.7f)
                .Shift(jar, 0, -26, 1, 1.5f, Ease.InQuad)
                .At(1.4f, Sound(HouseSounds.LockNotch).Play))
            .Hides(glass, inTheCase, beamsOnHigh, slip).Shows(exchanged, beams, cage).ThenCloses(0.2f);
        borrow.Started.Calls(script.BG4DroppedDummyobject).Calls(script.TaskOneCompleted);
        borrow.Completed.Calls(Alarm(cage).Play, "alarm");

        var board = new SwallowBoard();
        swallow = Riddle(7, dial, board).Tips(6, 7);
        swallow.Solved.Calls(script.BG4MagnetSolvingCompleted);
        board.Board.NotAllHaveFlown.Calls(Hub.ShowAlphaText, Remark(19));
        var cover = dial.Area("unknown way", 50, 40, 1160, 780).Says(OrGuess);
        swallow.CoveredBy(cover);
        swallow.Clue(Step(19, 0)).KnownAs("BG4magnetSolvingClueViewed");
        swallow.Opened.Says("Pell_L11_Rule_Swallow");
    }

    /// <summary>Two grams too heavy: the hall turns red and jumps, a slip falls off its plate, and the beams come down like a
    /// cage.</summary>
    private Animator Alarm(Thing cage)
    {
        var stage = hall.Group("alarm");
        // The sheet reaches 40 past a hall of 1920 by 1080 on each side, so its edges stay out of
        // sight during jolts of up to 14. It takes no hits, so it doesn't block what lies under
        // it.
        var red = stage.Area("red light", -40, -40, 2000, 1160).Hidden();
        (red.Object.Require<Image>().Colour, red.Object.Require<Image>().TakesHits) = (new(1, 0.06f, 0.1f), false);
        // This second copy of the slip is the one that falls; the one that can be touched is
        // hidden by the step before.
        var slip = stage.Part(ClockHallRoom.SlipOnThePlate).Hidden();
        // The resting offsets are read before the clip moves anything, and the moves below are
        // counted from them, so hall and cage end exactly where they were.
        var (room, bars, paper) = (hall.Object.Box!.Offset, cage.Object.Box!.Offset, slip.Object.Box!.Offset);
        var plays = stage.Object.Add<Animator>();
        // Keys with until 0 set the first frame: red and cage are shown but clear, and the cage
        // waits 640 above its place. It falls from 1.3 to 1.6, and the clang at 1.56 meets the
        // landing.
        var clip = plays.Clip("alarm", 4).Show(red).Fade(red, 0, until: 0).Show(slip)
            .Fade(cage, 0, until: 0).Move(cage, bars + new Vector2(0, 640), until: 0)
            .At(0.6f, Sound(MuseumSounds.Alarm).Play).Fade(cage, 1, 1.3f, 1.36f)
            .Move(cage, bars, 1.3f, 1.6f, Ease.InQuad).At(1.56f, Sound(HouseSounds.MetalClang).Play)
            .Move(slip, paper - new Vector2(-46, 150), 1.7f, 2.6f, Ease.InOutSine).Turn(slip, 150, 1.7f, 2.6f)
            .Fade(slip, 0, 2.6f, 3).At(2.2f, Hub.ShowAlphaText, Remark(29));
        // The flashes start 0.7 seconds apart. The second rises from 1.3 to 1.45 and sinks from
        // 1.5 to 1.95 to a rest of 0.1; the last sinks to 0, so no red stays behind.
        for (var flash = 0; flash < 3; flash++)
            clip.Fade(red, 0.5f, 0.6f + flash * 0.7f, 0.75f + flash * 0.7f)
                .Fade(red, flash < 2 ? 0.1f : 0, 0.8f + flash * 0.7f, 1.25f + flash * 0.7f);
        clip.Scale(hall, 1.03f, 1.5f, 1.56f);
        // The jolts go down and up by turns and die away: -14, 12, -10, 8, -6, 4. The last ends at
        // 1.99, just before the hall is moved back at 2.
        for (var jolt = 0; jolt < 6; jolt++)
            clip.Move(hall, room + new Vector2(0, (jolt % 2 == 0 ? -1 : 1) * (14 - jolt * 2)), 1.58f + jolt * 0.07f,
                1.64f + jolt * 0.07f, Ease.Linear);
        clip.Move(hall, room, 2, 2.1f).Scale(hall, 1, 2, 2.3f);
        return plays;
    }
}

/// <summary>It lies on a golden scale. A swallow guards the glass.</summary>
internal sealed class LensCase() : SmallSet(MuseumLight.Hall, centimetre: 15, above: 6, far: 200)
{
    private static readonly Material Gold = Material.Brass.Lit(-0.06f);

    private static readonly SKPoint Middle = new(630, 356);

    /// <summary>
    /// View has to stand above the paintings, since static initialisers run from top to bottom and
    /// each painting asks View for its layer.
    /// </summary>
    private static readonly LensCase View = new();
    public static Painting Ground { get; } = View.Background("lens-case");
    public static Painting Lens { get; } = View.Part("case-lens");
    public static Painting JarBottom { get; } = View.Part("case-jar-bottom");
    /// <summary>It holds whatever lies on the scale.</summary>
    public static Painting Claw { get; } = View.Part("case-claw");
    public static Painting Pane { get; } = View.Part("case-pane");

    protected override void Behind(Painter p)
    {
        p.Blurred(ClockHallRoom.Ground, -1330, -560, 2);
        p.Fill(Whole, new SKColor(18, 26, 84).Fade(0.62f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(MuseumLight.Marble.Lit(-0.06f), new(0, 26, 0), new(74, 16, 40), 1.4f);
            c.Block(MuseumLight.Marble.Lit(-0.14f), new(0, 37, 0), new(66, 14, 34), 1);
            c.Block(Makings.Cloth(new(52, 62, 128)), new(0, 17.6f, 0), new(46, 1.4f, 28), 0.6f);
            using (c.At(0, 17, 0))
                c.Turned(Gold, "M0 0L12 0C12 -1.6 6 -2 2.4 -3L1.6 -5L2.4 -6.4L1.4 -8L0 -8Z", 0.4f);
            using (c.At(0, 9.4f, 0))
                c.Turned(Gold.Lit(0.06f), "M0 0L4 0C9 -0.6 13 -1.6 14 -3.4L0 -2.4Z", 0.4f);
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(Gold, 0.5f, 0.5f, 0, new(side * 7, 14, 4), new(side * 22, 13.4f, 4));
                for (var i = 0; i < 3; i++)
                    using (c.At(side * (16 + i * 2.4f), 14.6f, 4))
                        c.Turned(Gold.Lit(-0.1f), "M0 2.6L1.1 2.6L1.1 0.4L0 -0.6Z", 0.2f);
            }
        });
        set.Apart("case-claw", new(c =>
        {
            foreach (var x in new[] { -7.4f, 0, 7.4f })
            {
                var top = x == 0 ? 2.6f : -0.6f;
                c.Bend(Gold.Lit(0.08f), 0.9f, 0.6f, 0, new(x * 0.5f, 7.4f, 2), new(x * 0.9f, 6.4f, 5), new(x * 1.05f, top + 2.4f, 4.4f), new(x * 1.02f, top, 3));
                c.Ball(Gold.Lit(0.14f), new(x * 1.02f, top, 3), 0.9f);
            }
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("case-lens", p =>
        {
            // Scaling by -1 both ways about Middle gives a half turn. The copy is 0.26 of full
            // size and placed so that the hall's point (960, 520) falls on Middle: 630 - 249.6 =
            // 380.4 and 356 - 135.2 = 220.8. The circle keeps it inside the glass.
            using (var glass = Paths.Circle(Middle.X, Middle.Y, 118))
            using (p.Inside(glass))
            {
                // Thick glass turns the hall upside down.
                using (p.In(SKMatrix.CreateScale(-1, -1, Middle.X, Middle.Y)))
                    p.Copy(ClockHallRoom.Ground, Middle.X - 960 * 0.26f, Middle.Y - 520 * 0.26f, 0.26f);
                p.Hollow(glass, 34, 0.5f);
            }
            p.Put(Lenses.Borrowed(hasLabel: false), Middle.X, Middle.Y + 147, 294, Footing.Free);
        });
        s.Apart("case-jar-bottom", p => p.Put(MuseumThings.JarBottom, Middle.X, Middle.Y + 144, 286, Footing.Free));
        s.Apart("case-pane", p =>
        {
            var glass = new SKRect(130, 50, 1130, 700);
            p.Fill(glass, new SKColor(196, 222, 255).Fade(0.1f));
            foreach (var (x, width) in new[] { (330f, 120f), (480, 40), (960, 26) })
                p.SoftLine(Paths.Parse($"M{x + 210} 60L{x - 60} 690"), SKColors.White.Fade(0.2f), width, 14);
            p.PutAt(new Sculpture(c =>
            {
                foreach (var side in new[] { -1, 1 })
                {
                    c.Rod(Material.Brass, 1.3f, 1.3f, 0, new(side * 33, -24, 0), new(side * 33, 18, 0));
                    c.Ball(Material.Brass.Lit(0.1f), new(side * 33, -25, 0), 2.2f);
                }
                c.Rod(Material.Brass, 1.3f, 1.3f, 0, new(-33, -24, 0), new(33, -24, 0));
                c.Block(Material.Brass, new(0, 18.4f, 0), new(70, 3.4f, 3), 1);
            }), 630, 430, 15, Footing.Free);
            SwallowPlate(p, 630, 690, 140);
        });
    }

    /// <summary>The golden ring with eight notches and a piece of sky, as on the <see cref="SwallowBoard"/>.</summary>
    internal static void SwallowPlate(Painter p, float x, float y, float radius) => p.Sculpt(x, y, (c, plan) =>
    {
        var (wide, sky) = (radius / plan.Unit, Makings.Glaze(new(92, 158, 216)) with { Gloss = 0.2f });
        using (c.At(0, 0, 0, nod: 90))
        {
            // Invariant keeps the decimal point. In a culture with a decimal comma, 9.3 would be
            // written 9,3 and the path would read it as two numbers.
            c.Turned(ClayPlates.Gold, FormattableString.Invariant($"M0 0L{wide} 0L{wide} -2L0 -2Z"), 0.4f);
            c.Turned(sky, FormattableString.Invariant($"M0 0L{wide * 0.58f} 0L{wide * 0.58f} -2.8L0 -2.8Z"), 0.2f);
        }
        // A notch is set at the top and then rolled by i * 45 degrees, so eight of them close the
        // circle.
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 2.3f, roll: i * 45))
                c.Ball(Makings.Glaze(new(58, 82, 150)), new(0, -wide * 0.82f, 0), new Vector3(wide * 0.09f, wide * 0.09f, 0.6f));
        using (c.At(0, 0, 3.2f, scale: wide * 0.0105f))
            c.Cut(Makings.Glaze(new(255, 196, 78)), Engraving.SwallowOutline, 12, 2);
    });
}
