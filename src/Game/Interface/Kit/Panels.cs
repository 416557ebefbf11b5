using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes what holds other things.</summary>
public static class Panels
{
    private const float TitleHeight = 80;

    /// <summary>A panel in the middle of its parent.</summary>
    /// <param name="height">0 if a <see cref="FittedColumn"/> decides it.</param>
    /// <param name="title">Stands on a plate over the upper edge.</param>
    /// <param name="closes">Adds the close button.</param>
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
        var ground = page.DimGround("pop-up").Free();
        ground.Object.Hide();
        ground.Object.Add<Interlude>();
        var panel = ground.Object.Panel(width, height, title, closes, isPaper);
        panel.Whole = ground.Object;
        return panel;
    }

    /// <summary>Puts the whole page out of focus. A click on it closes the window that is laid over it.</summary>
    public static DimBackdrop DimGround(this SceneObject page, string name = "blur")
    {
        var ground = page.Put<DimBackdrop>(name).Filling();
        ground.Object.Add<Ground>();
        return ground;
    }

    /// <summary>Asks over the whole page; hidden until <see cref="BrindleCove.Game.Interface.Question.Ask"/>.</summary>
    /// <param name="stay">The safe answer, on brass.</param>
    /// <param name="isDanger">The other answer undoes progress.</param>
    /// <param name="isTreat">The other answer is a pleasure and costs nothing, so it stands on the brass.</param>
    public static Question Question(this SceneObject page, string title, string text, string go, string stay, bool isDanger = false, bool isTreat = false)
    {
        var panel = page.PopUp(864, 488, title, closes: true);
        var question = panel.Whole!.Add<Question>();
        var rows = panel.Field!.Column(24, new(56, 64, 56, 48));
        question.Text = rows.Write(text, TextStyles.Body.At(28).Centred().Shrinking(0.75f) with { WrapsFirst = true }).Sharing();
        question.Middle = rows.Row(24, align: Align.Center).Sized(600, 32);
        var answers = rows.Row(24).Sized(600, 88);
        var other = answers.Button(isTreat ? stay : go, plate: isDanger ? Plate.Danger : Plate.Usual).Sized(264, 88);
        var main = answers.Button(isTreat ? go : stay, plate: Plate.Main).Sized(264, 88).Sharing();
        (question.Go, question.Stay) = isTreat ? (main, other) : (other, main);
        (question.Panel, panel.FirstFocus) = (panel, main);
        return question;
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

    /// <summary>Rows in a panel that becomes as high as they are. If that is more than the screen has, they scroll.</summary>
    public static SceneObject FittedColumn(this Panel panel, float spacing, Edges padding)
    {
        var view = panel.Field!.ScrollingColumn(spacing, padding);
        view.Object.Add<FittedPanel>();
        var bar = panel.Field!.BarFor(view).At(Side.End, 16, 0, 14, 0).Object.AddBox();
        (bar.AnchorMin, bar.AnchorMax, bar.SizeDelta) = (new(1, 0), new(1, 1), new(14, -2 * padding.Bottom));
        return view.Content!;
    }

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

    private static SceneObject Stack(this SceneObject parent, bool isVertical, float spacing, Edges padding, Align align, Align across)
    {
        var stack = parent.Put<Stack>(isVertical ? "column" : "row").Filling();
        (stack.IsVertical, stack.Spacing, stack.Padding, stack.Align, stack.Across) = (isVertical, spacing, padding, align, across);
        return stack.Object;
    }
}
