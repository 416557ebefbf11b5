using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>A pop-up that asks for one of two answers. The brass one is safe and has the focus.</summary>
public sealed class Question : Component
{
    public Panel? Panel { get; set; }
    public Label? Text { get; set; }

    /// <summary>The safe answer.</summary>
    public PushButton? Stay { get; set; }

    public PushButton? Go { get; set; }

    /// <summary>Leads here, where a button asks before it does its work.</summary>
    public PushButton? Asker { get; set; }

    /// <summary>Between the text and the answers there is room for more.</summary>
    public SceneObject? Middle { get; set; }

    public void Ask() => Panel?.Whole?.Show();
}
