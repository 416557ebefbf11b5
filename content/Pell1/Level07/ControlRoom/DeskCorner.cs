using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void SleepRecorderOnDesk()
    {
        var (warm, beside) = (control.Part(ControlRoom.RecorderUnderItsCosy), control.Part(ControlRoom.CosyBeside).Hidden());
        var desk = ZoomShot(13, control.Area("desk corner", 580, 640, 170, 136), DeskCorner.Ground);
        desk.Area("pencil", 190, 680, 110, 130).Says("Pell_L7_Pencil");
        desk.Area("cup", 980, 560, 120, 140).Says("Pell_L7_Cup");
        var lift = StepsIn(12, desk);
        var recorder = desk.Collectable(SleepRecorder, DeskCorner.DeskRecorder).Hidden().Hides(warm).Shows(beside);
        var cosy = desk.Part(DeskCorner.DeskCosy);
        lift.Click(cosy).Sounds(HouseSounds.Cloth)
            .Plays(0.8f, clip => clip.Appear(recorder, until: 0.2f)
                .Shift(cosy, 60, 330, 0, 0.7f, Ease.InQuad).Vanish(cosy, 0.4f));

        var lid = InnerPanel(4, SleepRecorder, ThingPanel.Ground);
        var open = StepsIn(13, lid);
        lid.Part(ThingPanel.RecorderOpen);
        var beds = lid.Part(ThingPanel.RecorderBeds);
        dormice = lid.Area("dormice", 230, 120, 800, 600).Hidden();
        var strap = lid.Part(ThingPanel.RecorderStrap).Touchable();
        open.Click(strap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(strap)).Shows(dormice);
        open.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Vanish(beds, 0.3f))
            .Hides(dormice).Started.Calls(script.Solving3ClueViewed);
        var bedtime = Puzzle(1, dormice, ThingPanel.Ground, new DormiceBoard())
            .Tips("Pell_L7_Hint_Marbles", "Pell_L7_Hint_Marbles_2").AgainstTheClock(seconds: 180, script.AskedForChallenge);
        bedtime.Says(bedtime.Manager.OnPuzzleOpened, "Pell_L7_Hint_Marbles")
            .Solved.Calls(script.PuzzleCompletedBG2);
        script.Challenge = bedtime.Limits;
    }
}

/// <summary>A corner of the desk. Something is kept warm.</summary>
internal sealed class DeskCorner() : CloseUp(ClinicLight.Control)
{
    private static readonly DeskCorner View = new();
    public static Painting Ground { get; } = View.Background("desk-corner");
    public static Painting DeskRecorder { get; } = View.Part("desk-recorder");
    public static Painting DeskCosy { get; } = View.Part("desk-cosy");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 560), Material.Tile.Of(new(64, 108, 118)), 280, 190, 10, vary: 0.1f);
            p.Form(new SKRect(-30, 540, 1290, 900), Material.Oak.Lit(0.04f), 12);
            p.Put(Finds.Mug, 1040, 690, 130);
            p.Put(new Prop(Finds.Pencil) { Turn = 30 }, 240, 790, 120, Footing.Lying);
        });
        s.Apart("desk-recorder", p => p.Put(ClinicItems.SleepRecorder, 620, 740, 350));
        s.Apart("desk-cosy", p => p.Put(ControlRoom.Cosy, 620, 756, 520));
    }
}
