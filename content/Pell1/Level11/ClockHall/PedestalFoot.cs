/*
 * Builds the foot of the pedestal, where the alarm is switched off and the note left behind.
 * AtPedestal prepares its states hidden and returns the beams and the cage, which AtLensCase shows
 * once the lens is taken. The alarm key then clears the red bars and brings out the donors' names,
 * and leaving the note closes the place. PedestalFoot paints the layers for these states.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>The alarm: red beams round the pedestal. The note is left behind them.</summary>
    private (Place Beams, Thing Cage) AtPedestal()
    {
        var cage = hall.Part(ClockHallRoom.CageOfBeams).Hidden();
        var golden = hall.Part(ClockHallRoom.GoldenMoonlight).Hidden();
        var readable = hall.Part(ClockHallRoom.NamesFromAfar).Hidden();
        var note = hall.Part(ClockHallRoom.NoteOnThePedestal).Hidden();
        // The way into the close view hangs under this hidden group, so it can't be opened before
        // the group is shown.
        var beams = hall.Group("foot of the pedestal").Hidden();
        var foot = ZoomShot(37, beams.Area("pedestal", 876, 430, 198, 400), PedestalFoot.Ground);
        foot.Opened.Calls(script.SeePedestal);
        var switchOff = StepsIn(25, foot);
        var leave = StepsIn(26, foot);
        Thing names = Donors(foot).Hidden();
        var turned = foot.Part(PedestalFoot.AlarmKeyInTheSwitch).Hidden();
        var card = foot.Group("note in its holder");
        Letter(card.Part(PedestalFoot.NoteInItsHolder), "Pell_L11_Note", isHand: true, width: 420);
        var left = ((Thing)card).Hidden();
        // Lies on the same rect as Plate and speaks for it while it can't be read; the key step
        // hides it when the names come out.
        var blank = foot.Area("blank plate", 480, 80, 700, 360).Says(Remark(36)).Refuses("Pell_L11_NoteWaits", MyNote);
        var bars = foot.Part(PedestalFoot.RedBars);
        // The key appears by 0.4 and the switch clicks at 0.7. The bars fade from 0.8 to 1.8 and
        // the names come from 1 to 1.9, so they show up as the red goes.
        var off = switchOff.Drop(AlarmKey, SKRectI.Create(60, 250, 320, 360)).Says(Remark(37)).Sounds(HouseSounds.KeyInLock)
            .Plays(2, clip => clip.Appear(turned, until: 0.4f).At(0.7f, Sound(InterfaceSounds.SwitchDown).Play)
                .Appear(names, 1, 1.9f).Vanish(bars, 0.8f, 1.8f)).Hides(blank, cage).Shows(golden, readable);
        off.Started.Calls(script.BG4AlarmOffed);
        off.Completed.Says(Remark(38));
        var last = leave.Drop(MyNote, SKRectI.Create(560, 500, 540, 340)).Later().Says(Remark(41)).Quietly().SaysFirst("Pell_L11_NoteWaits").Sounds(HouseSounds.Paper)
            .Plays(1.6f, clip => clip.Appear(left, until: 0.5f)).Hides(foot).Shows(note);
        last.Started.Says(Remark(39)).Calls(script.TaskTwoCompleted);
        return (beams, cage);
    }

    /// <summary>Who gave the lens to the museum. It is written in red, so red light hides it.</summary>
    private static Thing Donors(ZoomShot foot)
    {
        var plate = foot.Group("donors");
        var lines = plate.Part(PedestalFoot.NamesOnThePlate);
        // The offset 98 * (1 - i) gives 98, 0 and -98, so the lines run from the top down in the
        // order of their keys.
        for (var i = 0; i < 3; i++)
            lines.Object.Write("", TextStyles.Sign.At(72).Centred(), new(0.76f, 0.1f, 0.14f))
                .At(Side.Middle, 0, 98 * (1 - i), 520, 90).Object.Add<LocalizeText>()
                .LocalizationKey = $"Pell_L11_Donor_{i}";
        return plate;
    }
}

/// <summary>Red beams like bars. Before them a key switch, behind them a card holder and a white plate.</summary>
internal sealed class PedestalFoot() : SmallSet(MuseumLight.Hall, centimetre: 15, above: 0, far: 600)
{
    /// <summary>
    /// The drop rects in AtPedestal are Switch and Holder with a margin: Holder begins at (580,
    /// 520) and its drop rect at (560, 500). Change them together.
    /// </summary>
    internal static readonly SKRect Switch = new(90, 290, 330, 570), Plate = new(480, 80, 1180, 440),
        Holder = new(580, 520, 1080, 820);

    private static readonly PedestalFoot View = new();
    public static Painting Ground { get; } = View.Background("pedestal-foot");
    public static Painting AlarmKeyInTheSwitch { get; } = View.Part("alarm-key-in-the-switch");
    public static Painting NamesOnThePlate { get; } = View.Part("names-on-the-plate");
    public static Painting NoteInItsHolder { get; } = View.Part("note-in-its-holder");
    public static Painting RedBars { get; } = View.Part("red-bars");

    protected override void Build(Set set) => set.Shape(c =>
    {
        // Twelve stones, four to a row, with the middle row set 15 to the right to break the
        // joints. Stone 5 is column 1 of row 1: x = 31 - 53 + 15 = -7 and y = 0.
        for (var i = 0; i < 12; i++)
            c.Block(MuseumLight.Marble.Lit(i * 5 % 4 * 0.03f - 0.14f), new(i % 4 * 31 - 53 + i / 4 % 2 * 15, i / 4 * 20.6f - 20.6f, -4), new(30.6f, 20.2f, 6), 1);
        c.Block(MuseumLight.Marble.Lit(-0.06f), new(0, -30, 0), new(100, 5, 10), 2);
        // Build counts in centimetres from the picture's middle (630, 430), Air in pixels, 15 to
        // the centimetre. So the switch at -28 lies at 630 - 420 = 210, the middle of Switch, and
        // the plate at (13.3, -11.3) lies near (830, 260), the middle of Plate. Moving one without
        // the other pulls the layers apart.
        c.Block(Material.Steel, new(-28, 0, 0), new(16, 18.6f, 2), 2);
        using (c.At(-28, 0, 1, 0, 90))
            c.Turned(Material.Steel.Lit(-0.15f), "M0 -0.6L5.4 -0.6L5 1L0 1Z", 0.4f);
        for (var i = 0; i < 3; i++)
            using (c.At(-28, 0, 2, roll: i * 120))
                c.Block(Makings.Dark, new(0, -2.4f, 0), new(1.2f, 2.8f, 0.5f), 0.3f);
        foreach (var (x, y) in new[] { (-34f, -7.4f), (-22, -7.4f), (-34, 7.4f), (-22, 7.4f) })
            c.Ball(Material.Steel.Lit(0.2f), new(x, y, 1), new Vector3(0.8f, 0.8f, 0.5f));
        c.Block(Material.Brass, new(13.3f, -11.3f, 0), new(49, 26.4f, 1.6f), 1.2f);
        c.Block(new(new(196, 194, 198), Grain.None, 1, 0, 0.2f), new(13.3f, -11.3f, 0.7f), new(46, 23.4f, 1.2f), 0.7f);
        c.Block(Material.Brass, new(13.3f, 16, 0), new(34, 20.6f, 3), 1);
        c.Block(Makings.Cloth(new(84, 58, 52)), new(13.3f, 15.4f, 1.6f), new(30.6f, 17.4f, 2), 0.4f, cut: true);
    });

    protected override void Air(Scenery s)
    {
        s.Apart("alarm-key-in-the-switch", p =>
        {
            using (p.At(Switch.MidX, Switch.MidY, 0, 1.25f))
                MuseumThings.AlarmKeyInLock(p);
        });
        s.Apart("names-on-the-plate", p =>
        {
            for (var i = 0; i < 2; i++)        // the names themselves are texts
                p.Swallow(Plate.MidX + (i * 2 - 1) * 296, Plate.MidY, 54, new SKColor(190, 40, 48).Fade(0.8f), 1);
        });
        s.Apart("note-in-its-holder", p => p.Form(Holder.Shrink(18), Material.Parchment.Of(new(250, 242, 222)), 4));
        s.Apart("red-bars", p => p.Later(q =>
        {
            // The beams spread a little: the first runs from x 480 to 470, the last from 1210 to
            // 1220. The leftmost stays clear of the switch, whose right edge is at 330.
            for (var i = 0; i < 6; i++)
            {
                using var beam = Paths.Parse($"M{480 + i * 146} -20L{470 + i * 150} 880");
                q.SoftLine(beam, new SKColor(255, 44, 62).Fade(0.6f), 40, 16);
                q.Line(beam, new(255, 170, 170), 7);
            }
            q.Fill(Whole, new SKColor(255, 30, 50).Fade(0.22f));      // what is red can't be seen in red light
        }));
    }
}
