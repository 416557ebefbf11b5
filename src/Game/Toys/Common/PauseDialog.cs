using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>Covers the board of a toy with a clock. The player goes on, or begins anew.</summary>
public sealed class PauseDialog : Component
{
    public PushButton? PauseButton, ReplayButton;

    public Panel? Panel;

    /// <summary>The player begins anew.</summary>
    public SceneEvent Replay { get; } = new();

    public void OnReplayClick()
    {
        Panel!.Close();
        Replay.Raise();
    }

    protected override void Created()
    {
        PauseButton!.Clicked.Add(Open);
        ReplayButton!.Clicked.Add(OnReplayClick);
    }

    private void Open()
    {
        Panel!.Whole!.MoveToFront();
        Panel.Whole.Show();
    }
}
