using System.Globalization;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Tells for a moment from which day the letters are that the player has scrolled to.</summary>
public sealed class MessageVisibilityChecker : Component
{
    private const float SCROLL_THRESHOLD = 0.1f, DEBOUNCE_DELAY = 0.2f;
    private const float Stays = 1;      // seconds

    private float lastScrollPosition;
    private string lastLoggedMessageDate = "";
    private double nextLook;

    public MessageContainer? Container;
    public Label? Datetext;
    public SceneObject? targetObject;

    protected override void Started()
    {
        targetObject!.Hide();
        lastScrollPosition = Container!.ScrollView!.Position.Y;
        Container.ScrollView.Moved.Add(position => Look(position.Y));
    }

    private void Look(float position)
    {
        // A long way in a short history, but never more than half a window.
        var threshold = Math.Min(SCROLL_THRESHOLD, Container!.ScrollView!.ShownShare.Y / 2);
        if (Clock.RealSeconds < nextLook || Math.Abs(position - lastScrollPosition) < threshold || Container.LastVisible?.Time is not { } time)
            return;
        (lastScrollPosition, nextLook) = (position, Clock.RealSeconds + DEBOUNCE_DELAY);
        var date = time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        if (date == lastLoggedMessageDate)
            return;
        Datetext!.Text = lastLoggedMessageDate = date;
        targetObject!.Show();
        Cancel(targetObject.Hide);
        After(Stays, targetObject.Hide);
    }
}
