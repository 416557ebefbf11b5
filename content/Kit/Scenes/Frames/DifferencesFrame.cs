using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Two frames for pictures that differ, the time that is left, and the finds so far.</summary>
public sealed class DifferencesFrame : SceneDesign
{
    public const string Template = "Level/Differences";

    public const int PictureWidth = 760, PictureHeight = 640;

    /// <summary>From a place of one picture to the same in the other.</summary>
    public const int Apart = 790;

    /// <summary>Drawn around what was found, with the red pencil of somebody who is sure.</summary>
    public static Painting Found { get; } = Cutout.Of("difference-found", 160, 160, p =>
    {
        using var ring = Paths.Parse("M96 12C40 4 8 44 12 86C16 132 60 154 98 146C138 138 156 98 146 62C136 28 104 10 66 18");
        p.Line(ring, new SKColor(255, 244, 224), 13);
        p.Line(ring, new SKColor(214, 58, 48), 8);
    }, brightness: 1);

    public override string Name => Template;

    public SpotDifferenceManager Manager { get; private set; } = null!;

    /// <summary>The two pictures lie in these.</summary>
    public SceneObject Left { get; private set; } = null!;
    public SceneObject Right { get; private set; } = null!;

    protected override void Build()
    {
        var root = Root("differences");
        Manager = root.Add<SpotDifferenceManager>();
        Manager.SpotDifferenceCamera = root.AddBoardCamera().Object;
        var parts = Manager.SpotDifferenceCanvas = root.AddHidden("parts");
        parts.Canvas("ground", LevelLayer.CloseUpGround).DimGround();
        var panel = parts.Canvas("panel", LevelLayer.CloseUps).Panel(1660, 880, "Level_Differences", closes: true);
        Manager.BackButton = panel.CloseButton;
        Left = Window("left", -Apart / 2);
        Right = Window("right", Apart / 2);
        Counters(panel.Field!);
        var late = parts.Canvas("late", LevelLayer.Choice).PopUp(640, 320, "Differences_Late", closes: true);
        late.CloseButton!.Clicked.Calls(Manager.OnClickBackButton);
        Manager.SpotDifferenceLoseCanvas = late.Whole;
        Manager.ResetButton = late.Field!.Button("Differences_Again", Signs.Again, Plate.Main).At(Side.Middle, 0, -10, 380, 100);
        root.Localized();

        SceneObject Window(string name, float x)
        {
            var window = panel.Field!.AddChild(name);
            return window.At(Side.Middle, x, 10, PictureWidth, PictureHeight);
        }
    }

    private void Counters(SceneObject field)
    {
        var groove = field.Surface(Skins.Groove).At(Side.Bottom, -60, 40, 700, 30).Object;
        Manager.SpotDifferenceBar = groove.Put<Image>("finds").Filling(5);
        (Manager.SpotDifferenceBar.Colour, Manager.SpotDifferenceBar.FillMode, Manager.SpotDifferenceBar.Fill) = (Palette.Ember, FillMode.FromLeft, 0);
        var time = field.Write("21", TextStyles.PageTitle.At(48).Centred()).At(Side.Bottom, 360, 22, 100, 64);
        Manager.SpotDifferenceTimer = time.Object.Add<SpotDifferenceTimer>();
        Manager.SpotDifferenceTimer.TimerText = time.Object.Add<TextManager>();
        (Manager.SpotDifferenceTimer.SpotDifferenceManager, Manager.SpotDifferenceTimer.TimerText.TextUI) = (Manager, time);
        Manager.DoneText = field.Write("Task_Completed", TextStyles.PageTitle.At(48).Centred().Shrinking(0.6f), Palette.Brass100).At(Side.Bottom, 440, 22, 260, 64).Object;
        Manager.DoneText.Hide();
    }
}
