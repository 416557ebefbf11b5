namespace BrindleCove.Engine;

/// <summary>Shows one of several texts; pressing it opens the list of all.</summary>
public sealed class OptionList : Control, IClickHandler
{
    /// <summary>Every real change, by hand or by code.</summary>
    public SceneEvent<int> Changed { get; } = new();

    public List<string> Options { get; set; } = [];

    /// <summary>
    /// Shown while the list is open. It lies below this object, so that a click beside the rows comes here and closes it.
    /// </summary>
    public SceneObject? List { get; set; }

    /// <summary>Where rows are added, and what each is a copy of: a push button with a label at or below it.</summary>
    public SceneObject? Rows { get; set; }

    public SceneObject? RowTemplate { get; set; }

    /// <summary>Index of the shown option; -1 for none.</summary>
    public int Selected
    {
        get;
        set
        {
            if (value < -1 || value >= Options.Count)
                value = -1;
            if (field == value)
                return;
            field = value;
            LookChanged();
            Changed.Raise(value);
        }
    } = -1;

    [Runtime] public string SelectedText => Selected >= 0 && Selected < Options.Count ? Options[Selected] : "";

    [Runtime] public bool IsOpen => List is { SelfShown: true };

    public void Clicked(PointerEvent pointer) => Press();

    public override void Press()
    {
        if (!Answers)
            return;
        TellUsed();
        if (IsOpen)
            Close();
        else
            Open();
    }

    public void Open()
    {
        if (List is null || Rows is null || RowTemplate is null)
            return;
        Rows.DestroyChildren();
        for (var i = 0; i < Options.Count; i++)
            AddRow(i);
        List.Show();
        if (Options.Count > 0)
            Rows.Children[Math.Max(0, Selected)].Get<Control>()?.TakeFocus();
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        var hadFocus = Host.Focus.Control?.Object.IsInside(List!) == true;
        List!.Hide();
        if (hadFocus)
            TakeFocus();
        LookChanged();
    }

    protected internal override bool TakeKey(KeyPress key)
    {
        if (key.Key != Key.Escape || !IsOpen)
            return false;
        Close();
        return true;
    }

    protected override void Created() => List?.Hide();

    protected override void Disabled()
    {
        base.Disabled();
        List?.Hide();
    }

    private void AddRow(int index)
    {
        var row = TreeCopier.Copy(RowTemplate!);
        row.SetParent(Rows, keepPlace: false);
        row.GetBelow<Label>(includeHidden: true)?.Text = Options[index];
        row.Show();
        row.Require<PushButton>().Clicked.Add(() =>
        {
            Selected = index;
            Close();
        });
    }
}
