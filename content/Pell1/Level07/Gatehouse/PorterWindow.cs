/*
 * Lets the player win the porter's card by tickling the sleeping porter with a feather.
 * AtPorterWindow lays touch areas and parts on the gatehouse wall and in a close-up of the window,
 * then hangs the sneeze on one drop: the Feather on the nose starts a 4.4 s clip, swaps the
 * sleeping porter for the turned one and shows the card. The PorterWindow class paints that
 * close-up. Its Arrange registers a painter under each part's name and the static properties ask
 * for the parts by the same names, so a name must change in both places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>He sneezes, smacks his lips and turns over.</summary>
    private void AtPorterWindow()
    {
        // One rectangle serves both the spoken remark and the feather's second touch area, so a
        // tap on the pillow also counts for the feather in it.
        var pillow = SKRectI.Create(726, 684, 150, 84);
        gatehouse.Area("torn pillow", pillow).Says("Pell_L7_Pillow");
        gatehouse.Collectable(Feather, GatehouseRoom.FeatherInThePillow).AlsoTouchedAt(pillow);
        // Stays hidden until the drop on the nose shows it, so that the wall agrees with the
        // close-up once the porter has turned.
        var quiet = gatehouse.Part(GatehouseRoom.PorterQuiet).Hidden();
        gatehouse.Area("quiet porter", 730, 300, 280, 260).Says("Pell_L7_QuietPorter");
        var booth = ZoomShot(5, gatehouse.Area("porter's window", 730, 300, 280, 260), PorterWindow.Ground);
        booth.Area("slot below the glass", 740, 620, 320, 64).Says("Pell_L7_PorterSlot");
        TapDecoration(booth.Part(PorterWindow.Bell).Says(Line(36)), ShakeEffect.ShakeScale, HouseSounds.Cloth);
        var tickle = StepsIn(3, booth);
        // These two figures stand for one man: asleep is seen first, turned is hidden, and the
        // nose drop swaps them.
        var (asleep, turned) = (booth.Part(PorterWindow.PorterAsleep), booth.Part(PorterWindow.PorterTurned).Hidden());
        booth.Part(PorterWindow.SpeakingRing);
        var breath = booth.Part(PorterWindow.PorterBreath);
        // One breath of 3.2 s: unseen until 0.9, full by 1.9, gone again by 3. It ends as it
        // began, unseen, so the loop repeats without a jump.
        Always(breath, 3.2f).Fade(breath, 0, until: 0.9f).Fade(breath, 1, 1, 1.9f).Fade(breath, 0, 2.2f, 3)
            .At(0.1f, Sound(ClinicSounds.Snore).Play);
        var feather = booth.Part(PorterWindow.TicklingFeather).Hidden();
        var card = booth.Collectable(PorterCard, PorterWindow.PortersCard, uses: 2).Hidden();
        var sneeze = booth.Part(PorterWindow.PorterSneezes).Hidden();
        // The touch area runs from 520 to 740 and from 250 to 470, round the hole at (630, 348).
        // The Nightcap gets its own refusal, and other things get the general one.
        var nose = tickle.Drop(Feather, SKRectI.Create(520, 250, 220, 220)).Says(Line(6)).Refuses(Line(29), Nightcap)
            .Refuses(Line(36)).Sounds(HouseSounds.Cloth).Hides(breath, asleep).Shows(turned, card, quiet);
        // The times hang together: the breath shrinks away by 1.4, the puff sounds at 2.14 just
        // before the sneeze shows at 2.16, and the two porters cross-fade from 3.1 to 3.25, while
        // both are squeezed narrow. The card comes at 3.7, when he has finished turning.
        nose.Plays(4.4f, clip =>
        {
            clip.Appear(feather, until: 0.2f);
            // Six strokes of 0.2 s, end to end from 0.2 to 1.4, swing between (-14, -8) and (16,
            // 8). The deep breath starts at 1.4, just as they stop.
            for (var i = 0; i < 6; i++)
                clip.Shift(feather, i % 2 == 0 ? -14 : 16, i % 2 * 16 - 8, 0.2f + i * 0.2f, 0.4f + i * 0.2f, Ease.InOutSine);
            // A deep breath, and out with it. Then he turns to the wall.
            clip.Vanish(feather, 1.7f, 1.9f).Scale(asleep, Vector2.One, until: 1.4f)
                .Scale(asleep, 0.93f, 1.4f, 2.1f, Ease.InOutSine).Scale(asleep, 1.06f, 2.1f, 2.2f, Ease.InQuad)
                .At(2.14f, Sound(ClinicSounds.Puff).Play).Appear(sneeze, 2.16f, 2.22f).Vanish(sneeze, 2.7f, 3.3f)
                .Scale(asleep, Vector2.One, 2.3f, 2.8f).Scale(asleep, new Vector2(0.3f, 1), 2.8f, 3.2f, Ease.InQuad)
                .Shift(asleep, 0, 0, until: 2.8f).Shift(asleep, 240, 0, 2.8f, 3.2f, Ease.InQuad)
                .Vanish(asleep, 3.1f, 3.25f)
                .Appear(turned, 3.1f, 3.25f).Scale(turned, new Vector2(0.3f, 1), until: 3.15f)
                .Scale(turned, Vector2.One, 3.15f, 3.6f)
                .Appear(card, 3.7f, 4.1f).At(3.7f, Sound(HouseSounds.Paper).Play)
                .Scale(breath, 1, until: 1.3f).Scale(breath, 0, 1.3f, 1.4f)
                .At(2.9f, Hub.ShowAlphaText, "Pell_L7_Dumplings");
        });
        // Hangs on the start of the step, so the ear folds without waiting for the 4.4 s clip to
        // end.
        nose.Started.Calls(script.FoldEar, PorterEar);
    }
}

/// <summary>Frosted glass with a round hole to speak through. A nose fills it.</summary>
internal sealed class PorterWindow() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>
    /// The glass in the coordinates of the close-up. It also clips the porter, the frost and the
    /// sneeze.
    /// </summary>
    public static readonly SKRect Pane = new(130, 60, 1130, 600);

    /// <summary>The hole to speak through.</summary>
    private static readonly SKPoint Hole = new(630, 348);

    /// <summary>
    /// Static fields are set from top to bottom, so View must stand above the paintings that call
    /// it; lower down it would still be null when they run.
    /// </summary>
    private static readonly PorterWindow View = new();
    public static Painting Ground { get; } = View.Background("porter-window");
    public static Painting Bell { get; } = View.Part("porters-bell");
    public static Painting PorterAsleep { get; } = View.Part("porter-asleep");
    public static Painting PorterTurned { get; } = View.Part("porter-turned");
    public static Painting SpeakingRing { get; } = View.Part("speaking-ring");
    public static Painting PorterBreath { get; } = View.Part("porter-breath");
    public static Painting PortersCard { get; } = View.Part("porters-card");
    public static Painting TicklingFeather { get; } = View.Part("tickling-feather");
    public static Painting PorterSneezes { get; } = View.Part("porter-sneezes");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle.Lit(0.1f), 210, upright: true, length: 3000);
            p.Plate(Pane.Shrink(-36), ClinicLight.Bottle.Lit(0.26f), 12, 10);
            using var glass = Paths.Box(Pane, 8);
            p.Blend(glass, new SKPoint(Pane.Left, Pane.Top), new SKPoint(Pane.Right, Pane.Bottom), new(206, 208, 160),
                new(250, 234, 186), new(184, 196, 148));
            p.Shining(glass, 0.7f);
            Behind(p, Porter.Booth);
            p.Hollow(glass, 40, 0.7f);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Oak.Lit(0.1f), 10);
            p.Plate(new SKRect(738, 620, 1082, 688), Material.Brass, 14, 7);
            p.Fill(new SKRect(776, 640, 1044, 666), Tone.Shade, 8);
            // Each screw sits 19 inside an end of the brass plate, which runs from 738 to 1082.
            foreach (var x in new[] { 757f, 1063 })
                p.Screw(x, 653, 8, Material.Brass, x);
        });
        s.Apart("porters-bell", p => p.Put(Finds.DeskBell, 1110, 792, 96, Footing.Lying));
        s.Apart("porter-asleep", p => Behind(p, Porter.Asleep));
        s.Apart("porter-turned", p => Behind(p, Porter.Turned));
        s.Apart("speaking-ring", p =>
        {
            Frost(p);
            Behind(p, Porter.Ring);
        });
        s.Apart("porter-breath", p =>
        {
            // The path is a Z in a unit square, scaled by size. The three letters rise to the
            // right as they grow, and the stroke grows with them, from 6.8 to 14.4.
            foreach (var (x, y, size) in new[] { (810f, 268f, 34f), (862, 196, 50), (930, 104, 72) })
                using (var snore = Paths.Parse("M0 0H1L0 1H1", x, y, size))
                    p.Line(snore, new SKColor(50, 92, 78).Fade(0.75f), size * 0.2f);
        });
        s.Apart("porters-card", p => p.Put(ClinicItems.PorterCard with { Turn = -5 }, 906, 800, 150, Footing.Lying));
        s.Apart("tickling-feather", p => p.Put(ClinicItems.Feather with { Turn = -116 }, 784, 440, 250, Footing.Free));
        s.Apart("porter-sneezes", p =>
        {
            using var glass = p.Inside(Pane);
            // Nine puffs on an oval round the hole. The remainder makes the radii climb by 3, from
            // 62 to 86.
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
                p.SoftFill(Paths.Circle(Hole.X + cos * 96, Hole.Y + sin * 84, 62 + i * 29 % 26),
                    new SKColor(250, 255, 250).Fade(0.8f), 18);
            }
            for (var i = 0; i < 18; i++)
            {
                // The half step puts the rays at 10, 30, 50 degrees and so on. Near stays below
                // 246 and far starts at 270, so no ray turns inside out. Ray 4 points straight
                // down and would end at 348 + 302 = 650; the clip cuts it at the pane's edge, 600.
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 18);
                var (near, far) = (196 + i * 37 % 50, 270 + i * 53 % 90);
                p.Line(Hole.X + cos * near, Hole.Y + sin * near, Hole.X + cos * far, Hole.Y + sin * far,
                    new SKColor(70, 116, 120).Fade(0.75f), 9);
            }
        });
    }

    /// <summary>It is thick at the edges of the pane; a clear line is ground into it.</summary>
    private static void Frost(Painter p)
    {
        using var glass = p.Inside(Pane);
        using (var edge = Paths.Box(Pane.Shrink(4), 20))
            p.SoftLine(edge, new SKColor(236, 250, 244).Fade(0.5f), 54, 16);
        using (var line = Paths.Box(Pane.Shrink(34), 26))
            p.Line(line, new SKColor(250, 255, 246).Fade(0.8f), 4);
        // Slanting gleams, 250 further right at the top than at the bottom. The heights 600 and 60
        // are the pane's own edges written out, so they must follow if Pane moves.
        foreach (var (x, width) in new[] { (210f, 46f), (290, 16), (900, 70) })
            p.Fill(Paths.Parse($"M{x} 600L{x + width} 600L{x + width + 250} 60L{x + 250} 60Z"), SKColors.White.Fade(0.1f));
    }

    /// <summary>
    /// Clips first, while Pane still fits the coordinates, and then moves the origin to the hole.
    /// What draw paints is therefore measured from the hole.
    /// </summary>
    private static void Behind(Painter p, Action<Painter> draw)
    {
        using var glass = p.Inside(Pane);
        using var place = p.At(Hole.X, Hole.Y);
        draw(p);
    }
}
