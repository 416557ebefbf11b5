/*
 * Sets up a slate with four snails and the alarm key behind it. AtSlate links the close view, the
 * puzzle and the step that clears the board away from the key; the key in turn shows empty. Slate
 * paints the layers for this: the ground with its hook, the key, and the board that covers both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtSlate(Place open, Thing empty)
    {
        var slate = ZoomShot(36, open.Area("slate with snails", 1436, 430, 190, 376), Slate.Ground);
        slate.Opened.Calls(script.SeeSnails);
        var turn = StepsIn(24, slate);
        var key = slate.Collectable(AlarmKey, Slate.HookAlarmKey).Hidden().Shows(empty);
        var board = slate.Part(Slate.Board);
        // The key is shown at the start of the clip, so it already hangs there while the board
        // fades in front of it.
        turn.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key).Vanish(board));
        // The same rect as the painted frame, 90 to 1170 across and 40 to 820 down.
        var shells = slate.Area("four snails", 90, 40, 1080, 780);
        var crawl = new SnailsBoard();
        snails = Puzzle(3, shells, Slate.Ground, crawl).Tips("Pell_L11_Hint_Snails", "Pell_L11_Hint_Snails_2");
        snails.Says(snails.Manager.OnPuzzleOpened, "Pell_L11_Rule_Snails");
        // When the board reports stranded snails, the manager is asked for a reset, so the player
        // isn't left stuck.
        crawl.Board.Stranded.Calls(snails.Manager.CallForReset);
        snails.Solved.Calls(script.BG4PuzzleHasCompleted);
        // Takes the puzzle's area away, so it no longer lies over the key.
        script.Bg4PuzzleHasCompleted.Hides(shells);
    }
}

/// <summary>Four snails on a slate, and a hook behind it.</summary>
internal sealed class Slate() : CloseUp(MuseumLight.Hall)
{
    private static readonly Slate View = new();
    public static Painting Ground { get; } = View.Background("slate");
    public static Painting HookAlarmKey { get; } = View.Part("hook-alarm-key");
    public static Painting Board { get; } = View.Part("slate-board");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Iron.Of(new(56, 62, 92)));
            p.Hollow(Whole, 130);
            p.Hook(630, 130, 90);
        });
        s.Apart("hook-alarm-key", p => p.Put(new Prop(MuseumThings.AlarmKey) { Turn = 84 }, 630, 560, 300, Footing.Hanging));
        s.Apart("slate-board", p =>
        {
            p.Frame(new SKRect(90, 40, 1170, 820), Material.Oak, 44);
            p.Shape(new SKRect(134, 84, 1126, 776), new(new(82, 94, 106), Grain.Stone), depth: 0.3f);
            // Every other snail sits 170 higher: the first at (250, 640), the second at (470,
            // 470). The trail starts 80 above its snail.
            for (var i = 0; i < 4; i++)
            {
                p.Line(Paths.Parse($"M{250 + i * 220} {560 - i % 2 * 170}q40 -90 {-60 + i * 30} -160"),
                    new SKColor(206, 220, 226).Fade(0.5f), 22);
                p.Put(Finds.Snail, 250 + i * 220, 640 - i % 2 * 170, 130, Footing.Free);
            }
        });
    }
}
