using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>Tells in a corner how many frames the game makes in a second.</summary>
public sealed class DisplayFPS : Component
{
    private const string Name = "frame rate";
    private const double Interval = 0.5;

    private double next;
    private int frames;

    public Label? FPSText;

    /// <summary>Shows it over whatever is open, or takes it away again.</summary>
    public static void Toggle(GameHost host)
    {
        if (host.Scenes.Lasting.Roots.FirstOrDefault(root => root.Name == Name) is { } shown)
        {
            shown.Destroy();
            return;
        }
        var root = host.Scenes.Lasting.AddRoot(Name).LyingOver(Over.Shade);
        var plate = root.Surface(Skins.NightPlate).At(Side.BottomStart, 12, 12, 130, 48);
        plate.TakesHits = false;
        root.Add<DisplayFPS>().FPSText = plate.Object.Write("", TextStyles.SmallFigure.Centred()).Filling();
    }

    protected override void Created() => next = Clock.RealSeconds + Interval;

    protected override void Frame()
    {
        frames++;
        if (Clock.RealSeconds < next)
            return;
        FPSText!.Text = $"{(int)(frames / Interval)} FPS";
        (frames, next) = (0, Clock.RealSeconds + Interval);
    }
}
