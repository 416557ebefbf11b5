using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Explains something on the screen: a ring lies around it, and a sheet beside it tells what it is for.</summary>
public sealed class GuideNote : Component
{
    private const float Beside = 120, Margin = 48;

    /// <summary>What it explains; without it the sheet lies in the middle.</summary>
    public SceneObject? About { get; set; }

    public SceneObject? Ring { get; set; }
    public SceneObject? Sheet { get; set; }

    /// <summary>Puts the note away.</summary>
    public PushButton? Read { get; set; }

    /// <summary>For events.</summary>
    public void Show() => Object.Show();

    protected override void Created() => Read?.Clicked.Add(Object.Hide);

    // Things move: a window changes its shape, a close-up opens.
    protected override void LateFrame()
    {
        Ring?.SelfShown = About is not null;
        if (About is null || Sheet?.Box is not { } sheet)
            return;
        var place = Object.WorldToLocal(About.Box?.Centre ?? About.Position);
        Ring?.LocalPosition = place;
        var room = (Object.Box!.Size - sheet.Size) / 2 - new Vector2(Margin);
        var inward = place.X > 0 ? -1 : 1;
        Sheet.LocalPosition = Vector2.Clamp(place + new Vector2(inward * (sheet.Width / 2 + Beside), 0), -room, room);
    }
}
