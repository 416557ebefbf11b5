using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Turns on a button in place of its text while the button's work is under way.</summary>
public sealed class BusyCog : Component
{
    private const float TurnsASecond = 0.5f;

    private readonly List<SceneObject> hidden = [];

    /// <summary>Covers or uncovers what stands on a face.</summary>
    public static void Show(SceneObject face, bool isBusy)
    {
        var cog = face.Child("busy");
        if (cog is null && isBusy)
        {
            var size = face.AddBox().Height * 0.55f;
            cog = face.Symbol(Signs.Cog, Palette.Paper100).At(Side.Middle, 0, 0, size, size).Object;
            cog.Name = "busy";
            cog.Hide();
            cog.Add<BusyCog>();
        }
        cog?.SelfShown = isBusy;
    }

    protected override void Enabled()
    {
        foreach (var other in Object.Parent!.Children.Where(child => child != Object && child.SelfShown).ToArray())
        {
            other.Hide();
            hidden.Add(other);
        }
    }

    protected override void Frame() => Object.LocalAngle -= 360 * TurnsASecond * Clock.RealDelta;

    protected override void Disabled()
    {
        hidden.ForEach(other => other.Show());
        hidden.Clear();
    }
}
