/*
 * Chains the views behind the brass door: doorway, grotto, then the arms with their mini game.
 * They share one rectangle in the reef and start hidden, so each step has to hide or cover the
 * view before it.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing eightArms = null!;

    /// <summary>What lies behind the brass door, one view after the other in the same place: each covers the one before.</summary>
    private void AtGrotto()
    {
        var doorway = ZoomShot(33, reef.Area("doorway", 1010, 260, 300, 480).Hidden(), Blank.View("doorway-view"));
        // Zoom(30) is the close-up made in AtBrassDoor, which therefore has to run first.
        StepsIn(16, doorway).Automatic().Hides(Zoom(30)).Shows(doorway, doorway.Collectable(Knife, Blank.Part("knife")).Hidden()).Completed.Says(Line(41));
        var grotto = ZoomShot(36, reef.Area("grotto", 1010, 260, 300, 480).Hidden(), Blank.View("grotto-view")).Refuses(Line(64), Knife, Arrow).Refuses(Line(48));
        doorway.Shows(grotto);
        var net = grotto.Part(Blank.Part("net", 300, 100));
        grotto.Greets(Line(46), of: net);

        // Assigned before the steps below, which take it as an argument of Shows and would
        // otherwise be given null.
        eightArms = reef.Area("eight arms", 1010, 260, 300, 480).Hidden();
        StepsIn(18, grotto).Automatic().Hides(net, grotto).Shows(eightArms).ThenCloses(1);
        var hands = MiniGame(1, eightArms, Blank.View("handshakes"), new Handshakes()).Tips("Pell_L15_Hint_Hands", "Pell_L15_Hint_Hands_2");
        hands.Manager.OnMiniGameCompleted.Calls(script.OnMiniGameCompleted);
        script.eightArms = eightArms;
    }
}
