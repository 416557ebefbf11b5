using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>What every hidden-object scene has around its picture and its list.</summary>
public sealed class SearchFrame : SceneDesign
{
    public const string Template = "Level/Search";

    private const float ButtonSize = 96;

    public override string Name => Template;

    public HiddenGameManager Manager { get; private set; } = null!;

    /// <summary>Where the player reads for how long clicks are ignored.</summary>
    public (SceneObject Panel, Label Seconds) Pause { get; private set; }

    /// <summary>Where all that was found is seen once more.</summary>
    public SceneObject Finds { get; private set; } = null!;

    /// <summary>Once the player has missed, he reads how often he may do so until then.</summary>
    public (SceneObject Panel, Label Count) MissesLeft { get; private set; }

    protected override void Build()
    {
        var root = Root("search");
        Manager = root.Add<HiddenGameManager>();
        Manager.HiddenGameCamera = root.AddBoardCamera().Object;
        var parts = Manager.HiddenGameCanvas = root.AddHidden("parts");
        var buttons = parts.Canvas("buttons", LevelLayer.Bar);
        Manager.BackButton = buttons.RoundButton(Signs.Back).At(Side.TopStart, 32, 28, ButtonSize, ButtonSize).GoingBack();
        Manager.SkipButton = buttons.RoundButton(Signs.Skip).At(Side.TopEnd, 32, 28, ButtonSize, ButtonSize).SaysFree(isLabelled: false).AsksToSkip(parts);
        Manager.HintButton = buttons.RoundButton(Signs.Lantern, enamel: Colour.Hex("#9A5A22")).At(Side.BottomEnd, 32, 28, ButtonSize, ButtonSize).SaysFree(isLabelled: false);
        Misses(buttons);
        Hints(parts.Canvas("hint", LevelLayer.Hint));
        Panels(parts.Canvas("panels", LevelLayer.Choice));
        root.Localized();
    }

    private void Misses(SceneObject buttons)
    {
        Manager.ClickCountPanel = buttons.AddChild("misses").At(Side.Top, 0, 28, 150, 60);
        var plate = Manager.ClickCountPanel.Surface(Skins.NightPlate).Filling().Object;
        plate.AddPicture(HintPictures.Miss, Use(HintPictures.Miss)).At(Side.Start, 24, 0, 48, 48);
        MissesLeft = (plate, plate.Write("", TextStyles.Figure.Centred()).At(Side.End, 30, 0, 50, 36));
        plate.Hide();
    }

    private void Hints(SceneObject canvas)
    {
        var hints = Manager.Object.Add<BaseHiddenGameHintManager>();
        (Manager.BaseHiddenGameHintManager, hints.HiddenGameManager, hints.HintButton) = (hints, Manager, Manager.HintButton);
        hints.HintGameObject = canvas.AddPicture(HintPictures.Marker, Use(HintPictures.Marker)).Object;
        HintPictures.Pulse(hints.HintGameObject);
        hints.HintGameObject.Hide();
        hints.HandGameObject = canvas.AddPicture(HintPictures.Hand, Use(HintPictures.Hand)).Object;
        hints.HandGameObject.Hide();
    }

    private void Panels(SceneObject canvas)
    {
        var found = canvas.PopUp(980, 470, "Search_Done");
        Manager.CollectObjectPanel = found.Whole;
        Finds = found.Field!.AddChild("finds").At(Side.Top, 0, 52, 900, 220);
        found.Field!.Button("Speech_Close", plate: Plate.Main).At(Side.Bottom, 0, 36, 360, 100).GoingBack().Clicked.Calls(Manager.ShowDirectCollect);

        var pause = canvas.PopUp(560, 300, "Search_Pause");
        Pause = (pause.Whole!, pause.Field!.Write("5", TextStyles.PageTitle.Centred()).At(Side.Middle, 0, -10, 200, 90));
    }
}
