using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Scribbles that can be wiped off the walls of a level, and a small panel that counts them.</summary>
public sealed class GraffitiManager : LevelComponent
{
    private const float Shown = 165, Away = -550, SlideSeconds = 1, ReadSeconds = 2.5f;

    private Sequence? counting;

    /// <summary>Each is bound to <see cref="OnClickGraffiti"/> with its place in the list.</summary>
    public List<PushButton> Graffiti = [];

    public SceneObject? GraffitiCollectCanvas, GraffitiPanel;
    public Label? CollectText;

    public void OnClickGraffiti(int index)
    {
        Graffiti[index].Object.Hide();
        if (SaveManager.LevelData.graffitiCollected.AddOnce(index))
            Hub.Save();
        ShowCount();
    }

    protected override void Created()
    {
        foreach (var index in SaveManager.LevelData.graffitiCollected)
            Graffiti[index].Object.Hide();
    }

    private void ShowCount()
    {
        CollectText?.Text = $"{SaveManager.LevelData.graffitiCollected.Count}";
        GraffitiCollectCanvas?.Show();
        counting?.Kill();
        counting = Object.Sequence().Next(SlideTo(Shown)).Wait(ReadSeconds).Next(SlideTo(Away))
            .Call(() => GraffitiCollectCanvas?.Hide());
    }

    private ValueTween SlideTo(float x)
    {
        var panel = GraffitiPanel!;
        return panel.SlideTo(new(x, panel.AddBox().Offset.Y), SlideSeconds);
    }
}
