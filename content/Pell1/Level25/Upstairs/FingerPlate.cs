/*
 * Wires the desk of the control room as a chain of steps and paints the three close views it
 * needs. The thumbprint is freed from its glass, taken, and dropped on the finger plate; that
 * uncovers a lever, and pulling the lever plays the sunrise and opens the way to the cliff. AtDesk
 * makes every look and area first, the later ones hidden, and lets each step swap one set for the
 * next. It reads byDay, which AtRedBox assigns, so AtRedBox has to run before it. The set classes
 * hand their pictures over as static paintings, matched by name to the parts in Build.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>Nobody else's finger wakes the desk. Then there is one more thing to pull, and behind it the morning.</summary>
    /// <returns>The shutters open.</returns>
    private Step AtDesk()
    {
        // Dome and lever each have two looks, with the later one hidden from the start; the steps
        // below swap them.
        var (full, empty) = (control.Part(Level25.ControlRoom.DomeFull), control.Part(Level25.ControlRoom.DomeEmpty).Hidden());
        var (up, down) = (control.Part(Level25.ControlRoom.LeverUp), control.Part(Level25.ControlRoom.LeverDown).Hidden());
        var wakes = control.Group("town wakes").Hidden();
        var gold = wakes.Part(Level25.ControlRoom.TownAwake);
        // The gold starts at opacity 0 and rises to 1 between 0.6 and 2.8 seconds. The animator
        // sits on the hidden group itself, which the finger plate step shows.
        var life = wakes.Object.Add<Animator>();
        life.Entry = "wakes";
        life.Clip("wakes", 3.2f).Fade(gold, 0, 0, 0).Fade(gold, 1, 0.6f, 2.8f);

        var toCliff = control.Way("out to the cliff", cliff, Level25.ControlRoom.DoorAt.Left, Level25.ControlRoom.DoorAt.Top, Level25.ControlRoom.DoorAt.Width, Level25.ControlRoom.DoorAt.Height).Hidden();
        toCliff.Clicked.Calls(script.MeetMaltrave);
        // Three areas share the rectangle of the door and take turns: locked at first, bolted once
        // the desk is awake, toCliff once the shutters are up. A step that shows one must hide the
        // one before, or two would lie over each other.
        var (locked, bolted) = (control.Area("door to the cliff", Level25.ControlRoom.DoorAt).Says("Pell_L25_CliffDoor"), control.Area("door with a bolt", Level25.ControlRoom.DoorAt).Says("Pell_L25_CliffDoor_Awake").Hidden());
        var mist = control.Area("mist", Level25.ControlRoom.WindowAt).Says(Line(38)).Refuses("Pell_L25_Gun_Inside", FlareGun).Hidden();
        var shut = control.Area("shut window", Level25.ControlRoom.WindowAt).Says(Line(56));
        var (night, morning) = (control.Area("small town", Level25.ControlRoom.TownAt).Says("Pell_L25_Town"), control.Area("small town awake", Level25.ControlRoom.TownAt).Says("Pell_L25_TownAwake").Hidden());
        // The sleeping lever only answers with a line. The one that can be pulled stays hidden
        // until the finger plate has read the thumbprint.
        var asleep = control.Area("lever that sleeps", Level25.ControlRoom.LeverAt).Says(Line(67));
        var lever = control.Area("lever with a sun", Level25.ControlRoom.LeverAt).Hidden();

        var dome = ZoomShot(31, control.Area("glass dome", Level25.ControlRoom.DomeAt), DomeNear.Ground).Greets("Pell_L25_Dome");
        // The same painting is used twice: as a plain part to be seen below the glass, and as the
        // collectable that replaces it once the glass is off. So the thumbprint can't be taken
        // through the glass.
        var below = dome.Part(DomeNear.Drawing);
        var drawing = dome.Collectable(Thumbprint, DomeNear.Drawing).Hides(full).Shows(empty).Hidden();
        drawing.Taken.Says(Line(36));
        var glass = dome.Framed("above the cushion").Part(DomeNear.Glass);
        StepsIn(52, dome).Click(glass).Sounds(HouseSounds.GlassClink).Plays(1.1f, clip => clip.Shift(glass, 0, 760, 0, 1, Ease.InOutSine).Hide(glass, 1)).Hides(glass, below).Shows(drawing);

        var plate = ZoomShot(32, control.Area("finger plate", Level25.ControlRoom.PlateAt), FingerPlateNear.Ground).Greets("Pell_L25_Plate");
        var (desk, lies) = (plate.Part(FingerPlateNear.Awake).Hidden(), plate.Part(FingerPlateNear.Drawing).Hidden());
        // Within 4.4 seconds the drawing appears, the desk is heard at 0.8, and its lit look comes
        // up from 1.3 to 2.6. Then the plate is hidden along with the sleeping looks, so this view
        // has no way back in, and it closes.
        StepsIn(30, plate).Drop(Thumbprint, plate.Over(FingerPlateNear.Drawing)).Says(Line(35)).Sounds(UpstairsSounds.Reads)
            .Plays(4.4f, clip => clip.Appear(lies, 0, 0.3f).At(0.8f, Sound(UpstairsSounds.DeskWakes).Play).Appear(desk, 1.3f, 2.6f)).Hides(plate, asleep, night, locked).Shows(lever, wakes, morning, bolted).ThenCloses().Completed.Says(Line(37));

        // This ranks byDay against what exists by now. The outside, the shutters, the sky and the
        // gulls are made after it, so moving the call changes how they overlap.
        byDay.Object.MoveToFront();
        var outside = control.Part(Level25.ControlRoom.Outside, Level25.ControlRoom.WindowAt.Left, Level25.ControlRoom.WindowAt.Top).Hidden();
        var shutters = control.Shutter(Level25.ControlRoom.Shutters);
        // Made transparent rather than hidden, so that the fades of the clip below are enough to
        // bring them up.
        var (sky, gulls) = (Unlit(control.Part(WholeSky.Ground)), Unlit(control.Part(WholeSky.Gulls)));
        const float seconds = 16;
        var rise = StepsOn(31, control.Group("window")).Click(lever).Sounds(HouseSounds.MetalClang).Plays(seconds, clip =>
        {
            // The outside is shown at 0.8, just before the shutters start to move at 0.9;
            // otherwise they would rise from nothing. Daylight comes in from 1.8 to 4.6 while they
            // are still on their way.
            clip.Hide(up, 0.1f).Show(down, 0.1f).Show(outside, 0.8f).At(0.7f, Sound(UpstairsSounds.SkyOpens).Play).Raise(shutters, 0.9f, 4.4f).Appear(byDay, 1.8f, 4.6f);
            // The sky covers the room from 6 to 14.4 seconds. The gulls are set to their starting
            // point at time 0, unseen, drift from 5.2 to 15.4, and are gone by 14.9, before the
            // sky is at 15.6. That leaves 0.4 of the 16 seconds; longer fades need a larger total.
            clip.Fade(sky, 1, 4.8f, 6).Fade(gulls, 1, 5.4f, 6.2f).Shift(gulls, -260, -50, 0, 0).Shift(gulls, 240, 60, 5.2f, 15.4f, Ease.InOutSine).Fade(gulls, 0, 14, 14.9f).Fade(sky, 0, 14.4f, 15.6f);
        }).Hides(lever, shut, shutters, outside, up, bolted).Shows(mist, toCliff, down, byDay);
        rise.Completed.Says(Line(38));
        rise.Completed.Calls(script.ShowTask3Completed);
        // Handed back so that ControlRoom can hang the change of chairs on the same step.
        return rise;
    }
}

/// <summary>Whoever put glass over it has dusted it every day.</summary>
internal sealed class DomeNear() : ControlNear(780, 620, centimetre: 13, above: 7, far: 220)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are made from it.
    /// </summary>
    private static readonly DomeNear View = new();
    public static Painting Ground { get; } = View.Background("below-the-dome");
    public static Painting Drawing { get; } = View.Part("thumbprint-below-glass");
    public static Painting Glass { get; } = View.Part("glass-over-the-thumbprint");

    protected override void Build(Set set)
    {
        // Heights grow downwards: things on the desk go up into negative numbers. The desk is put
        // DeskHigh lower than this, which brings its surface to 24.
        const float top = 24;
        set.Reach = 12;
        set.Put(ControlClay.Desk, 78, top + ControlClay.DeskHigh, -18);
        set.Put(Finds.Sponge, -34, top, 8, 20);
        set.Put(Finds.Candlestick, 33, top, 4, 0, scale: 0.9f);
        set.Shape(c =>
        {
            using var foot = c.At(0, top, 0);
            c.Turned(ControlClay.Wood.Lit(-0.1f), "M0 0L22 0L21 -4L0 -4Z", 1);
            c.Block(new(new(62, 98, 170), Grain.Cloth), new(0, -5.8f, 0), new(28, 5, 20), 2.2f);
        });
        // The names must be the same as those given to View.Part above. Each part set apart
        // becomes a picture of its own, so the scene can lift the glass and leave the thumbprint
        // lying.
        set.Apart("thumbprint-below-glass", UpstairsFinds.Thumbprint, 0, top - 8, 0, 0, -8, scale: 1.7f);
        set.Apart("glass-over-the-thumbprint", new(c =>
        {
            // The glass starts at -4, on top of the wooden foot, and is 20 in radius where the
            // foot has 21 there, so it stands just inside the rim.
            c.Turned(Material.Glass with { Clear = 0.92f }, "M0 -4L20 -4L20 -36C20 -50 11 -56 0 -56Z", 0.6f);
            c.Ball(Makings.Brass, new(0, -57.4f, 0), 2.6f);
        }), 0, top, 0);
    }
}

/// <summary>The plate of the desk, from above, and behind it the town that waits.</summary>
internal sealed class FingerPlateNear() : ControlNear(960, 640, centimetre: 9.4f, above: 24, far: 230)
{
    private const float Top = 26;

    private static readonly FingerPlateNear View = new();
    public static Painting Ground { get; } = View.Background("finger-plate-near");
    public static Painting Drawing { get; } = View.Part("thumbprint-on-the-glass");
    public static Painting Awake { get; } = View.Part("desk-says-good-morning");

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(ControlClay.Desk, 0, ControlClay.DeskHigh + Top, -8);
        set.Put(Finds.Spectacles, -40, Top, 10, 30);
        set.Put(Finds.DeskBell, 42, Top, 6, -20);
        // Same place as the desk but 0.4 further forward, so that the lit town covers the sleeping
        // one.
        set.Apart("desk-says-good-morning", ControlClay.TownAwake, 0, ControlClay.DeskHigh + Top, -7.6f);
        set.Apart("thumbprint-on-the-glass", new(c =>
        {
            using (c.At(0, 8.5f, 2.4f, scale: 0.95f))
                c.Put(UpstairsFinds.Thumbprint);
        }), 0, Top - 11.6f, -2, 0, -34);
    }
}

/// <summary>For seven years nobody has looked: the sun on a sea of mist, from one end of the world to the other.</summary>
internal sealed class WholeSky() : WideSet(Centimetre, above: 0, far: 900)
{
    private const float Centimetre = 2.1f;

    private static readonly WholeSky View = new();
    public static Painting Ground { get; } = View.Background("whole-sky");
    public static Painting Gulls { get; } = View.Part("gulls-over-the-mist");

    protected override Finish Finish { get; } = new(new SKColor(110, 60, 110), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.16f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(210, 176, 206), new(160, 136, 186));
        // Lamp and painted sun share the 1190 across, so the light on the rocks comes from the
        // side where the sun stands.
        s.Lamp(1190, 300, 300, new(255, 206, 140), 1.1f, reach: 2400, size: 200);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 560), new(74, 106, 182), new(142, 132, 196), new(222, 146, 164), new(250, 186, 130));
            p.Blend(new SKRect(0, 560, 1920, 1080), new(240, 196, 176), new(196, 170, 204));
            // Here x is the middle of a cloud but y its upper edge: the first runs from 210 to 630
            // across and from 190 to 210 down.
            foreach (var (x, y, wide, high) in new[] { (420f, 190f, 420f, 20f), (700, 236, 300, 15), (1480, 150, 460, 22), (1640, 214, 260, 14), (980, 116, 260, 13), (1300, 330, 520, 16), (300, 356, 380, 14) })
                using (var cloud = Paths.Oval(Paths.Rect(x - wide / 2, y, wide, high)))
                    p.SoftFill(cloud, new SKColor(255, 206, 186).Fade(0.6f), 9);
            using (var sun = Paths.Circle(1190, 528, 84))
                p.Fill(sun, new(255, 236, 180));
            Lit(p, Whole, 0.9f);
            p.Later(q => q.Glow(1190, 520, 520, new(255, 206, 130), 0.42f));
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 50;
        set.Shape(c =>
        {
            Material rock = new(new(112, 92, 140), Grain.Stone, 1, 0.8f) { IsMatt = true };
            foreach (var (x, z, high, wide) in new[] { (-590f, -440f, 200f, 190f), (-440, -500, 120, 130), (690, -520, 210, 210) })
                using (c.At(x, 126, z))
                {
                    // Invariant keeps the decimal point in the path; a culture with decimal commas
                    // would garble the numbers. For 200 high and 190 wide the outline goes from
                    // 190 at the foot to 76 at -120 and 6 at -200.
                    c.Turned(rock, FormattableString.Invariant($"M0 0L{wide} 0L{wide * 0.4f} {-high * 0.6f}L6 {-high}L0 {-high}Z"), 6);
                    // The snow begins at 0.72 of the height. On the first peak it is about 65 wide
                    // there and the rock about 55, so it lies outside the rock and isn't swallowed
                    // by it.
                    c.Turned(Makings.Glaze(new(226, 216, 226)), FormattableString.Invariant($"M0 {-high * 0.72f}L{wide * 0.345f} {-high * 0.72f}L12 {-high - 4}L0 {-high - 4}Z"), 4);
                }
        });
        set.Shape(c =>
        {
            Material mist = new(new(226, 208, 218), Grain.None) { IsMatt = true };
            for (var row = 0; row < 7; row++)
                for (var i = 0; i < 13; i++)
                {
                    var z = -560 + row * 100f;
                    // The 900 is the distance given to the base class. Rows further back get wider
                    // steps, 153 at the back and 90 in front, so all of them span the view alike.
                    var wide = 900 - z;
                    // Odd rows are shifted by half a step, so their humps fall into the gaps of
                    // the row behind.
                    var x = (i - 6 + row % 2 * 0.5f) * wide * 0.105f;
                    // Remainders instead of chance: heights look uneven, between 20 and 62, yet
                    // come out the same each time the picture is built. Row 1 gives 22 for i = 1
                    // and 28 for i = 2.
                    var high = 20 + (i * 7 + row * 5) % 6 * 6 + row * 2;
                    c.Ball(mist.Lit((i * 3 + row) % 4 * 0.02f - 0.02f), new(x, 72 + row * 31, z), new Vector3(wide * 0.085f, high, 70), join: i == 0 ? 0 : 16);
                }
        });
        set.Apart("gulls-over-the-mist", new(c =>
        {
            Material white = Makings.Glaze(new(236, 226, 232)), grey = Makings.Glaze(new(128, 122, 160));
            // The beat sets how high the wings are held, so that the three gulls aren't caught in
            // the same stroke.
            foreach (var (x, y, size, beat) in new[] { (-60f, 0f, 1f, -9f), (0, -26, 0.8f, 4), (46, 4, 0.66f, -4) })
                using (c.At(x, y, 0, roll: -8, scale: size))
                {
                    c.Ball(white, default, new Vector3(9, 3, 3));
                    c.Ball(white, new(9, -2, 0), 2.4f);
                    c.Rod(Makings.Glaze(new(244, 170, 60)), 0.7f, 0.3f, 0, new(11, -2, 0), new(14, -1.4f, 0));
                    c.Bend(grey, 2.2f, 0.7f, 0, new(1, -1, 1), new(-3, beat - 4, 12), new(-9, beat - 1, 22));
                    c.Bend(grey, 2.2f, 0.7f, 0, new(1, -1, -1), new(0, beat - 12, -12), new(-7, beat - 15, -24));
                }
        }), -90, -70, -100);
        set.Shape(c =>
        {
            c.Rod(Makings.Brass, 3.4f, 3.4f, 0, new(-470, 168, 150), new(470, 168, 150));
            // Eleven posts, 84 apart, from -420 to 420, below a rail that goes on to 470 on both
            // sides.
            for (var i = -5; i < 6; i++)
                c.Rod(ControlClay.Ink, 2.6f, 2.6f, 0, new(i * 84, 168, 150), new(i * 84, 270, 150));
        });
        set.Put(Puppets.Velmira.In(Pose.Standing with { Look = 14, Tilt = -4 }), -120, 236, 190, 176);
    }
}
