/*
 * Lays out a small menu over the study painting, with a title and one Play button that is handed
 * to PellMainMenu. The scene takes its Name from BasePellCommonClass, so the two cannot drift
 * apart.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Study;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;

namespace BrindleCove.Content.GameManager;

/// <summary>Where a level ends that runs without the shell.</summary>
public sealed class SmallMenuScene : SceneDesign
{
    public override string Name => BasePellCommonClass.PellMainMenuSceneName;

    public override IReadOnlyList<string> Companions => [LoadingPage.Template];

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        // The order of -1 keeps the picture behind whatever is drawn at 0 or above.
        var room = Root("room").Add<Sprite>();
        (room.Picture, room.Order) = (Use(StudyPaintings.Background), -1);
        Root("around").Surround();
        var canvas = Page("canvas");
        canvas.Write("Brindle Cove", TextStyles.Display.Centred()).At(Side.Top, 0, 160, 1400, 150);
        var menu = canvas.Add<PellMainMenu>();
        menu.LoadButton = canvas.Button("Play", plate: Plate.Main, size: 38).At(Side.Middle, 0, -40, 440, 112);
        canvas.Localized();
    }
}
