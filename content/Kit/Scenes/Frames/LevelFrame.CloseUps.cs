using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// What surrounds close-ups: the level out of focus behind them, a wooden frame, and the button that closes them.
public sealed partial class LevelFrame
{
    /// <summary>Close-ups count in units of their own: so large is one on the canvas.</summary>
    private const float Unit = 1.4f;

    private const float CloseSize = 84;

    private void CloseUpFrames()
    {
        var zooms = Manager<NewZoomShotManager>();
        zooms.ZoomShotFramePanel.backgroundBlurPanel = Blur(Level, "close-up ground", LevelLayer.CloseUpGround);
        var units = Level.Canvas("close-up frame", LevelLayer.CloseUpFrame).AddChild("units");
        units.AddBox();
        units.LocalScale = new(Unit);
        var frame = units.AddChild("frame");
        frame.AddBox();
        frame.AddWood().LocalScale = new(1 / Unit);
        frame.Add<FixedSides>().EndsHere = true;        // the way out is where the pages have it
        frame.Hide();
        (zooms.ZoomShotFramePanel.framePanel, zooms.ZoomShotFramePanel.closeButton) = (frame, frame.AddClose(CloseSize / Unit));
        Hub.ZoomShotManager = zooms;

        // The frame of a panel grows with it, so here are only its ground and its button.
        var panels = Manager<NewInnerPanelManager>();
        var around = Level.AddChild("around panel");
        Blur(around, "panel ground", LevelLayer.PanelGround).Show();
        var beside = around.Canvas("panel frame", LevelLayer.PanelClose).AddChild("beside panel");
        beside.AddBox();
        beside.Add<FixedSides>().EndsHere = true;
        (panels.InnerPanelFrame.innerPanelFrame, panels.InnerPanelFrame.closeButton) = (around, beside.AddClose(CloseSize));
        around.Hide();
        Hub.InnerPanelManager = panels;

        var spent = Canvas("spent click", LevelLayer.CloseUpGround).Put<Image>("place").Sized(CloseSize * 1.5f, CloseSize * 1.5f);
        spent.Opacity = 0;
        spent.Object.Hide();
        Hub.SpentPlace = spent.Object;
    }

    private static SceneObject Blur(SceneObject parent, string name, LevelLayer layer)
    {
        var blur = parent.Canvas(name, layer).DimGround().Object;
        blur.Hide();
        return blur;
    }
}
