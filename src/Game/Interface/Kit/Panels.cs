using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes what holds other things.</summary>
public static class Panels
{
    private const float TitleHeight = 80;

    /// <summary>A panel in the middle of its parent.</summary>
    /// <param name="title">Stands on a plate over the upper edge.</param>
    /// <param name="closes">Adds the close button, which Escape presses as well where a page says so.</param>
    /// <param name="isPaper">Parchment for reading instead of blue for choices.</param>
    public static Panel Panel(this SceneObject parent, float width, float height, string title = "", bool closes = false, bool isPaper = false)
    {
        var panel = parent.Put<Panel>("panel").At(Side.Middle, 0, 0, width, height);
        var skin = panel.Object.Add<Skin>();
        (skin.Kind, skin.TakesHits) = (isPaper ? Skins.PaperPanel : Skins.Panel, true);
        panel.Field = panel.Object.AddChild("field");
        panel.Field.AddBox().Stretch(SkinPainter.PanelFrame);
        if (title != "")
            panel.Title = panel.Object.TitlePlate(title, widest: width - 160).At(Side.Top, 0, 2 - TitleHeight / 2, 240, TitleHeight).Text;
        if (closes)
            panel.CloseButton = panel.Object.CloseButton();
        return panel;
    }

    /// <summary>A panel over the whole page, which lies out of focus behind it and takes no clicks meanwhile. Hidden at first.</summary>
    public static Panel PopUp(this SceneObject page, float width, float height, string title = "", bool closes = false, bool isPaper = false)
    {
        var ground = page.Put<DimBackdrop>("pop-up").Filling().Free();
        ground.Object.Hide();
        var panel = ground.Object.Panel(width, height, title, closes, isPaper);
        panel.Whole = ground.Object;
        return panel;
    }

    /// <summary>A carved plate that grows with its title and then shrinks the text.</summary>
    public static TitlePlate TitlePlate(this SceneObject parent, string title, float widest = 900)
    {
        var plate = parent.Put<TitlePlate>("title");
        plate.Object.Add<Skin>().Kind = Skins.TitlePlate;
        plate.Text = plate.Object.Write(title, TextStyles.Heading.Centred().Shrinking(0.5f) with { Shadow = 0.7f, MaxLines = 1 }, Palette.Brass100);
        plate.Widest = widest;
        return plate;
    }

    /// <summary>Things one below the other.</summary>
    public static SceneObject Column(this SceneObject parent, float spacing = 24, Edges padding = default, Align align = Align.Start, Align across = Align.Fill) =>
        parent.Stack(true, spacing, padding, align, across);

    /// <summary>Things side by side.</summary>
    public static SceneObject Row(this SceneObject parent, float spacing = 24, Edges padding = default, Align align = Align.Start, Align across = Align.Center) =>
        parent.Stack(false, spacing, padding, align, across);

    /// <summary>Equal things in rows; without a number of columns as many as fit.</summary>
    public static SceneObject Table(this SceneObject parent, float cellHeight, int columns = 0, float cellWidth = 200, float spacing = 24)
    {
        var grid = parent.Put<Grid>("table").Filling();
        (grid.Columns, grid.Cell, grid.Spacing, grid.FillsWidth, grid.FitsHeight) = (columns, new(cellWidth, cellHeight), new(spacing), true, true);
        grid.Object.AddBox().Pivot = new(0.5f, 1);
        return grid.Object;
    }

    /// <summary>A row of a settings page: a symbol and a name, and at its end whatever is put into it.</summary>
    public static SceneObject SettingRow(this SceneObject parent, string sign, string name)
    {
        var row = parent.Row(24).Sized(600, 64);
        row.Symbol(sign, Palette.Brass100, Palette.Brass500).Sized(42, 42);
        row.Write(name, TextStyles.Button.At(28).Shrinking(0.7f)).Sized(330, 64).Sharing();
        return row;
    }

    private static SceneObject Stack(this SceneObject parent, bool isVertical, float spacing, Edges padding, Align align, Align across)
    {
        var stack = parent.Put<Stack>(isVertical ? "column" : "row").Filling();
        (stack.IsVertical, stack.Spacing, stack.Padding, stack.Align, stack.Across) = (isVertical, spacing, padding, align, across);
        return stack.Object;
    }
}
