using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>An object that outlives its scene, and of which a game has one.</summary>
public sealed class NotificationSender : Component
{
    private sealed class Slot
    {
        public NotificationSender? Instance;
    }

    public static NotificationSender? Instance
    {
        get => GameHost.Current.State<Slot>().Instance is { IsDestroyed: false } sender ? sender : null;
        set => GameHost.Current.State<Slot>().Instance = value;
    }

    protected override void Created()
    {
        if (Instance is not null)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Host.Scenes.Keep(Object);
    }
}
