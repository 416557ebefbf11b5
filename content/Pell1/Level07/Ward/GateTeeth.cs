using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>It bites, and it has no keyhole. Its key has teeth.</summary>
    private void Gate()
    {
        var place = SKRectI.Create(206, 200, 190, 740);
        var (bars, open) = (ward.Part(WardRoom.GateBars), ward.Part(WardRoom.GateOpen).Hidden());
        intoRecords = LeadsOn(ward.Way("into the records room", records, place.Left, place.Top, place.Width, place.Height), 0)
            .Hidden();
        var teeth = ZoomShot(19, ward.Area("gate", place), GateTeeth.Ground);
        teeth.Greets(Line(20)).Refuses("Pell_L7_BothHaveTeeth", GateKey);
        gateLock = Riddle(6, teeth, new TeethBoard(), tips: 12);
        gateLock.Solved.Calls(script.BG4DoorOpen);
        (script.gateTeeth, script.unknownTeeth) = (gateLock.Manager,
            gateLock.CoveredBy(teeth.Area("key not seen yet", 60, 40, 1140, 780).Says("Pell_L7_NoCode_Teeth")));
        StepsOn(20, ward.Group("gate opens")).Automatic().Sounds(ClinicSounds.BarsSlide)
            .Plays(1.6f, clip => clip.Vanish(bars, 0.2f, 1.4f).Appear(open, 0.4f, 1.5f))
            .Hides(teeth).Shows(intoRecords).Completed.Says(Line(38));
        InnerPanel(8, GateKey, ThingPanel.Ground).Part(ThingPanel.GateKey);
    }
}

/// <summary>Four bars like teeth. A swallow sits at their left.</summary>
internal sealed class GateTeeth() : CloseUp(ClinicLight.Ward)
{
    private static readonly GateTeeth View = new();
    public static Painting Ground { get; } = View.Background("gate-teeth");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(16, 26, 50), new(40, 52, 78), new(16, 26, 50));
        for (var i = 0; i < 4; i++)
        {
            p.Form(new SKRect(-20, 20 + i * 218, 1280, 150 + i * 218), ClinicLight.Steel, 26);
            for (var tooth = 0; tooth < 6; tooth++)
                p.Form(Paths.Rect(70 + tooth * 208, 130 + i * 218, 110, 62), ClinicLight.Steel.Lit(0.14f), 12, upright: true);
        }
    });
}

/// <summary>Four bars hang out of the gate, and slide. They want to be as long as the teeth of its key.</summary>
public sealed class TeethBoard : SolvingDesign
{
    private const int Step = 74, Wide = 112, High = Step * 5 + 30;

    private static readonly Material Steel = ClinicLight.Steel;

    private static readonly Painting Plate = BoardPlate.Of("teeth-board-plate", ClinicLight.Ward, p =>
    {
        p.Plate(new SKRect(120, 60, 1140, 800), Steel.Lit(-0.1f), 36, 10);
        p.Rivets(new SKRect(120, 60, 1140, 800), 34, 11, Material.Brass);
        for (var i = 0; i < 4; i++)
        {
            var slot = SKRect.Create(Slot(i).Left, Slot(i).Top, Wide, High);
            p.Fill(slot, new(18, 28, 46), 10);
            p.Hollow(slot, 20, 10);
        }
        // Scratched by somebody who had measured: one line for each length.
        for (var length = 1; length <= 5; length++)
            p.Line(300, Slot(0).Top + length * Step, 1050, Slot(0).Top + length * Step, Steel.Color.Lit(-0.5f).Fade(0.5f), 3);
        // The shank of a key, and its bow.
        p.Form(Paths.Rect(270, 168, 800, 62), Steel.Lit(0.12f), 20);
        p.Ball(226, 198, 62, Material.Brass);
        p.Swallow(226, 198, 84, new(74, 50, 40), 2);
    });

    /// <summary>It is three steps long when it hangs in the middle of its slot; the rest is behind the shank.</summary>
    private static readonly Painting Bar = Cutout.Piece("teeth-board-bar", Wide - 16, High * 2, p =>
    {
        var bar = Paths.Rect(4, -20, Wide - 24, High / 2 + Step * 3 + 20);
        p.Form(bar, Steel.Lit(0.2f), 12, upright: true);
        p.Form(Paths.Rect(18, bar.Bottom - 34, Wide - 52, 12), Steel.Lit(0.4f), 5);
    }, brightness: 0.95f);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Step, board.StepSeconds) = (LevelManager_7.TeethBoardSolved, new(0, -Step), 0.25f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 4; i++)
        {
            var slot = Field.Area($"slot {i}", Slot(i));
            slot.Add<ClipArea>();
            var bar = Put("bar", Bar, new(Wide / 2f, High / 2f), takesHits: true, slot).Object;
            bar.Box!.Anchor(0.5f, 0.5f).Offset = default;
            var tooth = bar.Add<StepPiece>();
            (tooth.Home, tooth.Lowest, tooth.Highest, tooth.Answer) = (-2, -2, 2, ClinicItems.Teeth[i] - 3);
            var x = Slot(i).MidX;
            Button(Knobs.Arrow($"tooth-up-{i}", 60), new(x - 36, 714)).Clicked.Calls(tooth.Down);
            Button(Knobs.Arrow($"tooth-down-{i}", 60, 180), new(x + 36, 714)).Clicked.Calls(tooth.Up);
        }
    }

    private static SKRectI Slot(int number) => SKRectI.Create(330 + number * 190, 230, Wide, High);
}
