using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.DailyGift;

/// <summary>Puts presents on pages.</summary>
internal static class PresentParts
{
    public const float Width = 360, Height = 340;

    /// <summary>A shut present. What comes out of it goes onto its content.</summary>
    public static Present Present(this SceneObject parent, Picture box, Picture lid)
    {
        var place = parent.AddChild("present").Sized(Width, Height);
        var present = place.Add<Present>();
        var whole = place.AddChild("whole").Filling();
        present.Sway = whole.Add<Sway>();
        present.Sway.Degrees = 2.5f;
        present.Box = Picture(whole, box, -55);
        present.Lid = Picture(whole, lid, 91);
        present.Content = place.Put<Group>("content").At(Side.Middle, 0, 112, Width, 110);
        present.Content.Object.Hide();
        present.Confetti = place.Put<Particles>("confetti").At(Side.Middle, 0, 40, 10, 10);
        (present.Confetti.Preset, present.Confetti.PlaysWhenShown, present.Confetti.Amount) = (ParticlePreset.Confetti, false, 0.6f);
        return present;
    }

    private static SceneObject Picture(SceneObject parent, Picture picture, float y)
    {
        var image = parent.Put<Image>(y < 0 ? "box" : "lid").At(Side.Middle, 0, y, picture.Width, picture.Height);
        (image.Picture, image.TakesHits) = (picture, false);
        return image.Object;
    }
}
