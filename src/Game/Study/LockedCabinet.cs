using BrindleCove.Engine;

namespace BrindleCove.Game.Study;

/// <summary>Opens for its key, and stays open.</summary>
public sealed class LockedCabinet : Component, IDropHandler
{
    /// <summary>Set to 1 among the settings once the cabinet is open.</summary>
    public const string OpenSetting = "study cabinet open";

    public LooseThing? Key { get; set; }
    public SceneObject? Inside { get; set; }
    public AudioSource? Sound { get; set; }

    protected override void Started()
    {
        if (Host.Settings.GetInteger(OpenSetting) == 1)
            ShowOpen();
    }

    public void Dropped(PointerEvent pointer)
    {
        if (Key is null || pointer.Dragged != Key.Object)
            return;
        Host.Settings.Set(OpenSetting, 1);
        Host.Settings.Save();
        ShowOpen();
        Sound?.Play();
    }

    public void ShowOpen()
    {
        Key?.Object.Hide();
        Inside?.Show();
    }
}
