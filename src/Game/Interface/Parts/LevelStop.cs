using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

public enum StopState { Open, Locked, Done, Current, Soon }

/// <summary>One level on the path of a chapter.</summary>
public sealed class LevelStop : Component
{
    public PushButton? Button { get; set; }
    public Skin? Disc { get; set; }
    public Label? Number { get; set; }

    /// <summary>Below a finished level, also while it is played once more.</summary>
    public StarRow? Stars { get; set; }

    /// <summary>Below an open level while it is being fetched.</summary>
    public ProgressBar? Loading { get; set; }

    public SceneObject? Lock { get; set; }

    /// <summary>On a level that is still to come.</summary>
    public SceneObject? Watch { get; set; }

    /// <summary>The brass plate below the level where the player goes on.</summary>
    public Label? Invitation { get; set; }

    /// <summary>Share of the level that is there, 0 to 1; the bar is shown in between.</summary>
    public float Loaded { get; set; } = 1;

    public StopState State { get; set; }

    /// <summary>Shows a level as it stands now.</summary>
    public void Show(int number, StopState state, int stars = 0, float loaded = 1)
    {
        Number?.Text = $"{number}";
        Stars?.Won = stars;
        (State, Loaded) = (state, loaded);
        Refresh();
    }

    /// <summary>Shows how much of the level has come.</summary>
    public void ShowLoading(float loaded)
    {
        Loaded = loaded;
        Refresh();
    }

    protected override void Enabled() => Refresh();

    private void Refresh()
    {
        var isCurrent = State == StopState.Current;
        var isShut = State is StopState.Locked or StopState.Soon;
        Button?.IsMain = isCurrent;
        Disc?.Variant = (int)State;
        var size = isCurrent ? 164 : 124;
        Object.AddBox().SizeDelta = new(size, size);
        Stars?.Object.Parent!.SelfShown = State == StopState.Done || isCurrent && Stars.Won > 0;
        Lock?.SelfShown = State == StopState.Locked;
        Watch?.SelfShown = State == StopState.Soon;
        Invitation?.Object.Parent!.SelfShown = isCurrent;
        Loading?.Object.Parent!.SelfShown = State == StopState.Open && Loaded is > 0 and < 1;
        Loading?.Value = Loaded;
        if (Number is null)
            return;
        Number.Style = TextStyles.StopNumber.At(isCurrent ? 58 : isShut ? 32 : 44) with
        {
            Shadow = State == StopState.Done ? 0.8f : 0.6f, ShadowColour = State == StopState.Done ? Palette.Brass100 : Colour.Black,
        };
        Number.Colour = State switch { StopState.Done => Palette.Ink, StopState.Locked or StopState.Soon => Palette.Paper300, _ => Palette.Brass100 };
        Number.Object.AddBox().Offset = new(0, isShut ? 18 : 2);
    }
}
