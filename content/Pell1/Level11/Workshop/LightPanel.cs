/*
 * Puts a riddle about lit windows into a close-up of the workshop's light panel. AtLightPanel
 * opens the zoom shot, lays the board over it and prepares an automatic step that trades the panel
 * for its lit picture and tells the cloakroom. The class LightPanel only paints the ground behind
 * the board.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>Light for the cloakroom. It wants to know who is awake.</summary>
    private void AtLightPanel()
    {
        var lit = workshop.Part(WorkshopRoom.LightPanelLit).Hidden();
        var panel = ZoomShot(17, workshop.Area("light panel", 1416, 414, 138, 192), LightPanel.Ground);
        panel.Refuses("Pell_L11_AskMe", NightCard).Refuses("Pell_L11_FuseOutside", Fuse);
        StepsIn(16, panel).Automatic().Sounds(HouseSounds.LampOn).Hides(panel).Shows(lit).ThenCloses(1)
            .TellsOf(cloakroom, "Pell_L11_LightOn");
        windows = Riddle(3, panel, new WindowsBoard()).Tips(3, 3);
        windows.Solved.Calls(script.BG2ColorSolvingHasCompleted);
        windows.Opened.Says("Pell_L11_Rule_Windows");
        // Reaches from 60 to 1200 across and from 10 to 850 down. Its middle is 630, 430, the very
        // point where Arrange puts the panel, so the two have to move together.
        var cover = panel.Area("who is up", 60, 10, 1140, 840).Says(OrGuess);
        windows.CoveredBy(cover);
        windows.Clue(Step(18, 0)).KnownAs("IssAllClueViewedBG2NumSolving");
    }
}

/// <summary>A house with a coat hanger, four windows, a little clock over each.</summary>
internal sealed class LightPanel() : CloseUp(MuseumLight.Workshop)
{
    private static readonly LightPanel View = new();
    public static Painting Ground { get; } = View.Background("light-panel");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, MuseumLight.Green, 210, upright: true, length: 2000);
            // Painted after the planks, or they would cover it. The drawing belongs to
            // WorkshopRoom, so a change there changes this close-up too.
            WorkshopRoom.LightPanel(p, new(630, 430), CloseUp.Width);
        });
    }
}
