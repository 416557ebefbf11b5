using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Lets the cove breathe: its lighthouse turns, the water glitters, a boat rides at anchor. All of it follows the game's real time, so the
/// cove goes on where it was when the next scene shows it.
/// </summary>
public sealed class HarbourNight : Component, IScreenListener
{
    private const double SecondsATurn = 17, SecondsBetweenSignals = 26;

    private Vector2 cloudsHome, boatHome;

    public Sprite? Beam, Flash, Clouds, Boat, Lantern;

    /// <summary>The moon on the waves, in two pictures that take turns.</summary>
    public Sprite? EvenGlints, OddGlints;

    /// <summary>Far up on the mountain somebody signals.</summary>
    public Sprite? MountainLamp;

    /// <summary>A window of the lighthouse. It is lit once the first chapter has come to its end.</summary>
    public Sprite? LastWindow;

    /// <summary>Grows until it covers windows of any shape. Where the pages change sides, the cove does too: its lighthouse stays free.</summary>
    public void ScreenChanged()
    {
        if (Get<Sprite>()?.Picture is not { } cove)
            return;
        var scale = Math.Max(1, Math.Max(Host.Screen.Size.X / cove.Width, Host.Screen.Size.Y / cove.Height));
        Object.LocalScale = new(Host.Language.IsRightToLeft ? -scale : scale, scale);
    }

    protected override void Created()
    {
        (cloudsHome, boatHome) = (Clouds!.Object.LocalPosition, Boat!.Object.LocalPosition);
        ScreenChanged();
    }

    protected override void Enabled()
    {
        LastWindow!.Object.SelfShown = BaseDataManager.Instance is DataManager data
            && data.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted.LastOrDefault() == UtilityData.COMPLETED_STATE;
        Pose(0);
    }

    protected override void Frame()
    {
        if (Clock.Breathes && !Pace.IsCalm(Host) && !IsCovered)
            Pose(Clock.RealSeconds);
    }

    private bool IsCovered => UtilityData.isLoading || Host.Scenes.Find<Backdrop>(Object.Scene) is not null;

    private void Pose(double seconds)
    {
        // Seen from the side a turning light grows shorter and longer; pointing at us it flashes.
        var (towardsUs, aside) = Math.SinCos(seconds / SecondsATurn * Math.Tau);
        Beam!.Object.LocalScale = new(2 * (float)aside, 2);
        Beam.Opacity = 0.25f + 0.75f * (float)Math.Abs(aside);
        Flash!.Opacity = 0.15f + 0.85f * (float)Math.Pow(Math.Abs(towardsUs), 40);

        Clouds!.Object.LocalPosition = cloudsHome + new Vector2(0.7f * Wave(seconds, 90), 0);
        Boat!.Object.LocalPosition = boatHome + new Vector2(0, 0.025f * Wave(seconds, 3.7));
        Boat.Object.LocalAngle = 1.1f * Wave(seconds, 5.3);

        EvenGlints!.Opacity = 0.5f + 0.5f * Wave(seconds, 3.1);
        OddGlints!.Opacity = 1 - EvenGlints.Opacity;
        Lantern!.Opacity = 0.42f + 0.07f * Wave(seconds, 0.9) + 0.05f * Wave(seconds, 0.37);
        MountainLamp!.Opacity = seconds % SecondsBetweenSignals is < 4 and var signal && signal % 1 < 0.45 ? 1 : 0;
    }

    private static float Wave(double seconds, double length) => (float)Math.Sin(seconds / length * Math.Tau);
}
