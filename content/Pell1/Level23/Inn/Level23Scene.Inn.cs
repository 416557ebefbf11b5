/*
 * Sets up what can be clicked, shown and played in the inn. Inn makes the parts, hides them and
 * hands them to the method that needs them; TheWheelTurns then builds the step kept in wheelTurns.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

// The inn below the great wheel of the cable car.
public sealed partial class Level23Scene
{
    /// <summary>
    /// Null until Inn has run.
    /// </summary>
    private Step wheelTurns = null!;

    private void Inn()
    {
        var cleanAxle = inn.Part(InnRoom.AxleClean).Hidden();        // behind the rim of the wheel
        var turns = InnRoom.Turns.Select(turn => inn.Part(turn).Hidden()).ToList();
        // Just one phase is visible at a time; the clip below starts from this one.
        turns[0].Object.Show();
        inn.Way("to the forest gate", gate, 170, 440, 180, 380);
        inn.Area(InnRoom.Accordion).Says("Pell_L23_Accordion").Sounds(InnSounds.Squeeze);
        inn.Area(InnRoom.Frog).Talks().Says("Pell_L23_Frog").Refuses("Pell_L23_FrogCoffee", Coffee).Refuses("Pell_L23_Neat", Elderflower);
        inn.Area(InnRoom.Blackboard).Says("Pell_L23_Blackboard");
        AtPotShelf();
        AtAxle(cleanAxle);
        AtControlCabinet();
        AtBar();
        TheWheelTurns(turns);
    }

    /// <summary>Lever and cabins are ready, in whichever order. Forty lanterns ride round.</summary>
    private void TheWheelTurns(List<Thing> turns)
    {
        const float seconds = 4.4f, moment = 0.14f;
        wheelTurns = StepsOn(29, inn.Group("wheel")).Automatic().Sounds(InnSounds.WheelTurns).Plays(seconds, clip =>
        {
            // Switches every 0.14 seconds from 0.3 to just before 4.0: 27 times, which ends on
            // phase 3. The last line returns to phase 0, hiding first so that phase 0 stays
            // visible even if it was the one shown.
            var (shown, at) = (0, 0.3f);
            for (var i = 0; at < seconds - 0.4f; i++, at += moment)
            {
                clip.Hide(turns[shown], at);
                shown = (i + 1) % turns.Count;
                clip.Show(turns[shown], at);
            }
            clip.Hide(turns[shown], at).Show(turns[0], at);
        });
        wheelTurns.Started.Calls(script.TaskFourHasCompleted).Says(Line(62));
    }

    private void InnItems()
    {
        Item(EmptyPot, PlatformFinds.EmptyPot);
        Item(Cloth, InnFinds.Cloth);
        Item(Handle, InnClay.Handle, turn: 30);
    }
}
