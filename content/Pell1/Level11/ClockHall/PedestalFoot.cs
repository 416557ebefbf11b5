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
        var note = hall.Part(ClockHallRoom.NoteOnThePedestal).Hidden();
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
        var blank = foot.Area("blank plate", 480, 80, 700, 360).Says(Remark(36));
        var bars = foot.Part(PedestalFoot.RedBars);
        var off = switchOff.Drop(AlarmKey, SKRectI.Create(60, 250, 320, 360)).Says(Remark(37)).Sounds(HouseSounds.KeyInLock)
            .Plays(2, clip => clip.Appear(turned, until: 0.4f).At(0.7f, Sound(InterfaceSounds.SwitchDown).Play)
                .Appear(names, 1, 1.9f).Vanish(bars, 0.8f, 1.8f)).Hides(blank, cage).Shows(golden);
        off.Started.Calls(script.BG4AlarmOffed);
        off.Completed.Says(Remark(38));
        var last = leave.Drop(MyNote, SKRectI.Create(560, 500, 540, 340)).Later().Says(Remark(41)).Sounds(HouseSounds.Paper)
            .Plays(1.6f, clip => clip.Appear(left, until: 0.5f)).Hides(foot).Shows(note);
        last.Record.CanShowText = false;
        last.Started.Says(Remark(39)).Calls(script.TaskTwoCompleted);
        return (beams, cage);
    }

    /// <summary>Who gave the lens to the museum. It is written in red, so red light hides it.</summary>
    private static Thing Donors(ZoomShot foot)
    {
        var plate = foot.Group("donors");
        var lines = plate.Part(PedestalFoot.NamesOnThePlate);
        for (var i = 0; i < 3; i++)
            lines.Object.Write("", TextStyles.Heading.At(68).Centred(), new(0.76f, 0.1f, 0.14f))
                .At(Side.Middle, 0, 104 * (1 - i) + 40, 520, 90).Object.Add<LocalizeText>()
                .LocalizationKey = $"Pell_L11_Donor_{i}";
        return plate;
    }
}

/// <summary>Red beams like bars. Before them a key switch, behind them a card holder and a white plate.</summary>
internal sealed class PedestalFoot() : CloseUp(MuseumLight.Hall)
{
    internal static readonly SKRect Switch = new(90, 290, 330, 570), Plate = new(480, 80, 1180, 440),
        Holder = new(580, 520, 1080, 820);

    private static readonly PedestalFoot View = new();
    public static Painting Ground { get; } = View.Background("pedestal-foot");
    public static Painting AlarmKeyInTheSwitch { get; } = View.Part("alarm-key-in-the-switch");
    public static Painting NamesOnThePlate { get; } = View.Part("names-on-the-plate");
    public static Painting NoteInItsHolder { get; } = View.Part("note-in-its-holder");
    public static Painting RedBars { get; } = View.Part("red-bars");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, MuseumLight.Marble, 420, 290, 8, vary: 0.05f);
            p.Plate(Switch, Material.Steel, 30, 10);
            p.Ball(Switch.MidX, Switch.MidY, 74, Material.Steel.Lit(-0.2f));
            foreach (var turn in new[] { 0, 120, 240 })
                using (p.At(Switch.MidX, Switch.MidY, turn))
                    p.Fill(Paths.Rect(-9, -56, 18, 40), Tone.Shade, 5);
            p.Plate(Plate, new(new(244, 242, 240), Grain.None, Gloss: 0.2f), 12, 8);
            p.Form(Holder, Material.Brass, 12);
            p.Fill(Holder.Shrink(20), new(84, 58, 48), 6);
        });
        s.Apart("alarm-key-in-the-switch", p =>
        {
            using (p.At(Switch.MidX, Switch.MidY, 0, 1.25f))
                MuseumThings.AlarmKeyInLock(p);
        });
        s.Apart("names-on-the-plate", p =>
        {
            for (var i = 0; i < 3; i++)        // the names themselves are texts
                p.Line(Plate.Left + 90, Plate.Top + 118 + i * 104, Plate.Right - 90, Plate.Top + 118 + i * 104,
                    new SKColor(200, 36, 44).Fade(0.45f), 4);
        });
        s.Apart("note-in-its-holder", p => p.Form(Holder.Shrink(18), Material.Parchment.Of(new(250, 242, 222)), 4));
        s.Apart("red-bars", p => p.Later(q =>
        {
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
