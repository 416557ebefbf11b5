using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes scroll views.</summary>
public static class Scrolling
{
    private const float BarWidth = 14;

    /// <summary>A view of its parent's size whose content is a column as long as what stands in it; put things into its content.</summary>
    public static ScrollView ScrollingColumn(this SceneObject parent, float spacing = 24, Edges padding = default)
    {
        var view = parent.View("column");
        var column = view.Object.Column(spacing, padding);
        column.Get<Stack>()!.FitsLength = true;
        var box = column.AddBox();
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        view.Content = column;
        return view;
    }

    /// <summary>The same to the side.</summary>
    public static ScrollView ScrollingRow(this SceneObject parent, float spacing = 24, Edges padding = default)
    {
        var view = parent.View("row");
        (view.IsHorizontal, view.IsVertical) = (true, false);
        var row = view.Object.Row(spacing, padding);
        row.Get<Stack>()!.FitsLength = true;
        var box = row.AddBox();
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(0, 0), new(0, 1), new(0, 0.5f));
        view.Content = row;
        return view;
    }

    /// <summary>A bar for a view, hidden while there is nothing to scroll.</summary>
    public static ScrollBar BarFor(this SceneObject parent, ScrollView view)
    {
        var bar = parent.Put<ScrollBar>("scroll bar").Sized(BarWidth, BarWidth);
        (bar.View, bar.IsVertical) = (view, view.IsVertical);
        bar.Object.Answering().Get<Image>()!.HitMargin = 8;
        var look = bar.Object.Add<ScrollBarLook>();
        look.Track = bar.Object.Surface(Skins.ScrollTrack).Object;
        look.Knob = look.Track.Surface(Skins.ScrollKnob).Object;
        return bar;
    }

    private static ScrollView View(this SceneObject parent, string name)
    {
        var view = parent.Put<ScrollView>($"scrolling {name}").Filling();
        view.Object.Add<Image>().Opacity = 0;
        view.Object.Add<ClipArea>();
        return view;
    }
}
