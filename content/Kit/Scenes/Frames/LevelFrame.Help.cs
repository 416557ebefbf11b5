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
        var corner = Canvas("lantern", LevelLayer.Bar);
        corner.Add<FixedSides>();
        HintButton = corner.RoundButton(Signs.Lantern, enamel: Colour.Hex("#9A5A22"))
            .At(Side.BottomEnd, 36, 40, LanternSize, LanternSize).PressedBy(Key.H);
        var cost = HintButton.Object.Child("face")!.Surface(Skins.Chip).At(Side.Bottom, 0, -18, 88, 36).Object;
        cost.Thing(Things.Coin).At(Side.Start, 10, 0, 26, 26);
        Hub.MainContainerLevelManager!.HintCountButton.ReduceValueText = cost.Write("0", TextStyles.SmallFigure.Centred()).At(Side.End, 8, 0, 44, 30).Object.Add<Counter>();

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
