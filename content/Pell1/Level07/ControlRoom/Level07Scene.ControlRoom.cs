using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The control room: a recorder, a computer, and the question how to get into the ward.
public sealed partial class Level07Scene
{
    private Thing dormice = null!, think = null!;
    private Solving computerLock = null!;
    private DynamicGameplayManager choice = null!;

    private void ControlRoom()
    {
        Dust(control, 300, 200, 1200, 600);
        control.Area("monitors", 620, 126, 660, 260).Says(Line(31));
        control.Area("shut door behind her", 0, 900, 1920, 180).Says(Line(34));
        TapDecoration(control.Part(Level07Paintings.TiedTelephone).Says(Line(30)), ShakeEffect.ShakeScale, HouseSounds.Cloth);
        TapDecoration(control.Part(Level07Paintings.Headphones).Says("Pell_L7_Headphones"), ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        SleepRecorderOnDesk();
        Computer();
    }

    private void SleepRecorderOnDesk()
    {
        var (warm, beside) = (control.Part(Level07Paintings.RecorderUnderItsCosy), control.Part(Level07Paintings.CosyBeside).Hidden());
        var desk = ZoomShot(13, control.Area("desk corner", 580, 640, 170, 136), Level07Paintings.DeskCorner);
        desk.Area("pencil", 190, 680, 110, 130).Says("Pell_L7_Pencil");
        desk.Area("cup", 980, 560, 120, 140).Says("Pell_L7_Cup");
        var lift = Sequence(12, desk);
        var recorder = desk.Collectable(SleepRecorder, Level07Paintings.DeskRecorder).Hidden().Hides(warm).Shows(beside);
        var cosy = desk.Part(Level07Paintings.DeskCosy);
        lift.Click(cosy).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(recorder, until: 0.2f).Move(cosy.Object, cosy.Object.Box!.Offset + new Vector2(60, 330), 0, 0.7f, Ease.InQuad).Vanish(cosy, 0.4f)).Hides(cosy).Shows(recorder);

        var lid = InnerPanel(4, SleepRecorder, Level07Paintings.Velvet);
        var open = Sequence(13, lid);
        lid.Part(Level07Paintings.RecorderOpen);
        var beds = lid.Part(Level07Paintings.RecorderBeds);
        dormice = lid.Area("dormice", 230, 120, 800, 600).Hidden();
        var strap = lid.Part(Level07Paintings.RecorderStrap).Touchable();
        open.Click(strap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(strap)).Hides(strap).Shows(dormice);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.9f, clip => clip.Vanish(beds, 0.3f)).Hides(beds, dormice).Started.Calls(script.Solving3ClueViewed);
        var bedtime = Puzzle(1, dormice, Level07Paintings.Velvet, new DormiceBoard()).Tips("Pell_L7_Hint_Marbles", "Pell_L7_Hint_Marbles_2").AgainstTheClock(seconds: 180, script.AskedForChallenge);
        bedtime.Says(bedtime.Manager.OnPuzzleOpened, "Pell_L7_Hint_Marbles").Manager.OnPuzzleCompleted.Calls(script.PuzzleCompletedBG2);
        script.Challenge = bedtime.Limits;
    }

    private void Computer()
    {
        var place = SKRectI.Create(764, 560, 206, 232);
        control.Area("computer", place).Says("Pell_L7_PlanKnown");
        var plan = ZoomShot(12, control.Area("plan on the screen", place).Hidden(), Level07Paintings.Screen);
        plan.Greets("Pell_L7_ThePlan");
        think = plan.Area("ward on the plan", 170, 80, 920, 650);
        choice = Choice("Pell_L7_Choice_0", "Pell_L7_Choice_A", "Pell_L7_Choice_B", canWait: true);
        think.Clicked.Calls(choice.ShowDynamicGameplayPopUp);
        var reads = plan.Group("she reads the plan").Object.Add<Animator>();
        reads.Entry = "reads";
        reads.Clip("reads", 5.2f).At(5, choice.ShowDynamicGameplayPopUp);
        choice.OnOptionA.Calls(script.OptionA);
        choice.OnOptionB.Calls(script.OptionB);

        var logIn = ZoomShot(11, control.Area("computer, locked", place), Level07Paintings.Screen);
        var keypad = new MoonKeypad();
        computerLock = Riddle(1, logIn, keypad, tips: 2).Lacks("Pell_L7_NoCode_Moons");
        keypad.Board.OnCompleted.Calls(script.ComputerSystemCompletedBG2);
        script.Solving3BG2 = keypad.Board;
        script.LoggedIn.Hides(logIn).Shows(plan, control.Part(Level07Paintings.PlanOnTheComputer).Hidden());
        script.ShaftChosen.Hides(plan);
        script.DoorChosen.Hides(plan);
    }
}
