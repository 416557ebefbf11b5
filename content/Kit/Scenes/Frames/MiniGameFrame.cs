using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>What every small game has around it: hearts, how far it has come, a rest, help, and what to do when it is lost.</summary>
public sealed class MiniGameFrame : SceneDesign
{
    public const string Template = "Level/MiniGame";

    public override string Name => Template;

    public MiniGameManager Manager { get; private set; } = null!;

    /// <summary>Tells how the player stands.</summary>
    public SceneObject Stand { get; private set; } = null!;

    /// <summary>Where the hearts stand.</summary>
    public SceneObject Hearts { get; private set; } = null!;

    /// <summary>How far the player has come.</summary>
    public ProgressBar Way { get; private set; } = null!;

    /// <summary>Says something over the game.</summary>
    public AlphaTextManager Captions { get; private set; } = null!;

    protected override void Build()
    {
        var root = Root("mini-game");
        Manager = root.Add<MiniGameManager>();
        Manager.MiniGameCamera = root.AddBoardCamera().Object;
        var parts = Manager.MiniGameCanvas = root.AddHidden("parts");
        parts.Canvas("ground", LevelLayer.BoardGround).DimGround();
        var frame = parts.Canvas("frame", LevelLayer.CloseUpFrame);
        frame.AddWood();
        Manager.CloseMiniGameButton = frame.AddClose();
        var buttons = frame.AddSideButtons(
            (Signs.Lens, "Puzzle_Tip"), (Signs.Lantern, "Puzzle_BigTip"), (Signs.Pause, "Game_Pause"), (Signs.Again, "Puzzle_Again"), (Signs.Skip, "Puzzle_Skip"));
        (Manager.FreeHintButton, Manager.PaidHintButton, Manager.PauseButton) = (buttons[0], buttons[1].SaysFree(), buttons[2]);
        Manager.ResetButtons.Add(buttons[3]);
        Manager.SkipButtons.Add(buttons[4].SaysFree().AsksToSkip(parts));
        Counters(frame);
        Captions = parts.Canvas("caption", LevelLayer.Banner).AddCaption(root.Add<AlphaTextManager>());
        Manager.FullBlockCanvas = parts.Canvas("block", LevelLayer.StepCover).AddCover();
        parts.Canvas("help", LevelLayer.Help).AddHelp(Manager);
        Rest(parts.Canvas("rest", LevelLayer.Choice));
        Manager.Windows = [.. parts.AllBelow<Panel>(includeHidden: true).Select(panel => panel.Whole!).Except([Manager.HintCanvasGameObject!])];
        Lost(parts.Canvas("lost", LevelLayer.Choice));
        root.Localized();
    }

    private void Counters(SceneObject frame)
    {
        Stand = frame.Surface(Skins.NightPlate).At(Side.Top, 0, 12, 620, 72).Object;
        Hearts = Stand.AddChild("hearts").At(Side.Start, 28, 0, 240, 56);
        var row = Hearts.Add<Stack>();
        (row.Align, row.Spacing) = (Align.Start, 12);
        Way = Stand.ProgressBar().At(Side.End, 32, 0, 290, 24);
    }

    private void Rest(SceneObject canvas)
    {
        var panel = Manager.PausePanel = canvas.PopUp(620, 330, "Game_Pause");
        panel.CloseButton = panel.Field!.Button("Speech_Close", plate: Plate.Main).At(Side.Middle, 0, -10, 360, 100).GoingBack();
    }

    private void Lost(SceneObject canvas)
    {
        var panel = canvas.PopUp(720, 0, "Game_Lost");
        Manager.MiniGameLoseCanvas = panel.Whole;
        var rows = panel.FittedColumn(26, new(120, 72, 120, 48));
        Manager.ResetButtons.Add(Choice("Puzzle_Again", Plate.Main));
        Manager.OutOfMovesBuyWithHintButton = Choice("Game_More", Plate.Usual);
        Manager.OutOfMovesBuyWithAdsButton = Choice("Mini_Store_Button", Plate.Usual, Signs.Newsreel, "Game_All");
        Manager.SkipButtons.Add(Choice("Puzzle_Skip", Plate.Least));

        PushButton Choice(string text, Plate plate, string? sign = null, string note = "") => rows.Button(text, sign, plate, note).Sized(480, 92);
    }
}
