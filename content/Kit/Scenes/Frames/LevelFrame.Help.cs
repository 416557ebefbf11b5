using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// Hints: the lantern that the player asks, the marker and the hand that answer, and pages of help for locks.
public sealed partial class LevelFrame
{
    private const float LanternSize = 136;

    public PushButton HintButton { get; private set; } = null!;
    public SceneObject Marker { get; private set; } = null!;
    public SceneObject Hand { get; private set; } = null!;

    /// <summary>Holds the pages of help; each level has its own.</summary>
    public SceneObject Pages { get; private set; } = null!;

    private void Hints()
    {
        var corner = Beside("lantern", LevelLayer.Bar);
        HintButton = corner.RoundButton(Signs.Lantern, enamel: Colour.Hex("#9A5A22"))
            .At(Side.BottomEnd, 36, 40, LanternSize, LanternSize).PressedBy(Key.H).SaysFree(isLabelled: false);

        var canvas = Canvas("hint", LevelLayer.Hint);
        canvas.Add<FixedSides>();
        Marker = canvas.AddPicture(HintPictures.Marker, Use(HintPictures.Marker)).Object;
        HintPictures.Pulse(Marker);
        Marker.Hide();
        Hand = canvas.AddPicture(HintPictures.Hand, Use(HintPictures.Hand)).Object;
        Hand.Hide();
    }

    private void HelpPages()
    {
        var panel = Canvas("help", LevelLayer.Help).PopUp(1000, 760, "Help", closes: true);
        var pages = Manager<SolvingHintPanelManager>();
        (pages.SolvingHintCanvas, pages.CloseButton) = (panel.Whole, panel.CloseButton);
        (Hub.SolvingHintPanelManager, Pages) = (pages, panel.Field!);
    }
}
