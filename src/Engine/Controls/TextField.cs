using System.Globalization;

namespace BrindleCove.Engine;

/// <summary>One line that the player writes. While it has the focus it takes all keys but Tab.</summary>
public sealed class TextField : Control, IClickHandler
{
    /// <summary>Every real change, by hand or by code.</summary>
    public SceneEvent<string> Changed { get; } = new();

    /// <summary>Enter.</summary>
    public SceneEvent Submitted { get; } = new();

    /// <summary>There was no room for all that was typed or pasted.</summary>
    public SceneEvent Overflowed { get; } = new();

    /// <summary>Some of what was typed or pasted is in no font, and was left out.</summary>
    public SceneEvent Unreadable { get; } = new();

    /// <summary>Stands there while nothing is written.</summary>
    public string Hint { get; set; } = "";

    /// <summary>Most characters; 0 for any number.</summary>
    public int MaxLength { get; set; }

    /// <summary>Which characters are taken; none takes all.</summary>
    [Runtime] public Func<char, bool>? Filter { get; set; }

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (MaxLength > 0 && value.Length > MaxLength)
                value = value[..MaxLength];
            if (field == value)
                return;
            field = value;
            Caret = Math.Min(Caret, value.Length);
            LookChanged();
            Changed.Raise(value);
        }
    } = "";

    /// <summary>Before which character the next one is written.</summary>
    [Runtime] public int Caret { get; private set; }

    /// <summary>All that stands there goes with the next letter.</summary>
    [Runtime] public bool IsAllChosen { get; private set; }

    public void Clear() => Text = "";

    /// <summary>Lets the player write something else at once.</summary>
    public void ChooseAll()
    {
        TakeFocus();
        IsAllChosen = Text != "";
    }

    public void Clicked(PointerEvent pointer)
    {
        TakeFocus();
        IsAllChosen = false;
    }

    public override void Press() => Submitted.Raise();

    protected internal override bool TakesText => true;

    protected internal override void FocusGained() => Caret = Text.Length;

    protected internal override void FocusLost()
    {
        IsAllChosen = false;
        LookChanged();
    }

    protected internal override void TakeText(string text)
    {
        text = text.TrimEnd('\r', '\n').ReplaceLineEndings(" ");       // pasted lines become one
        var wanted = string.Concat(text.Where(letter => !char.IsControl(letter) && (Filter?.Invoke(letter) ?? true)));
        var readable = string.Concat(Letters(wanted).Where(Host.Fonts.Has));
        var taken = Beginning(readable, MaxLength > 0 ? MaxLength - (IsAllChosen ? 0 : Text.Length) : int.MaxValue);
        if (taken != "")
        {
            ClearChosen();
            var caret = Caret + taken.Length;
            Text = Text.Insert(Caret, taken);
            Caret = caret;
        }
        if (taken != readable)
            Overflowed.Raise();
        else if (readable != wanted)
            Unreadable.Raise();
    }

    protected internal override bool TakeKey(KeyPress key)
    {
        if (key.Key is Key.Backspace or Key.Delete && ClearChosen())
            return true;
        IsAllChosen &= key.Key is not (Key.Left or Key.Right or Key.Home or Key.End);
        switch (key.Key)
        {
            case Key.Tab: return false;
            case Key.Enter: Submitted.Raise(); break;
            case Key.Escape: Host.Focus.MoveTo(null); break;
            case Key.Left: Caret = Before(Caret); break;
            case Key.Right: Caret = After(Caret); break;
            case Key.Home: Caret = 0; break;
            case Key.End: Caret = Text.Length; break;
            case Key.Backspace: Cut(Before(Caret), Caret); break;
            case Key.Delete: Cut(Caret, After(Caret)); break;
        }
        LookChanged();
        return true;
    }

    private bool ClearChosen()
    {
        if (!IsAllChosen)
            return false;
        IsAllChosen = false;
        Clear();
        return true;
    }

    private void Cut(int start, int end)
    {
        Caret = start;
        Text = Text.Remove(start, end - start);
    }

    private static IEnumerable<string> Letters(string text)
    {
        for (var letters = StringInfo.GetTextElementEnumerator(text); letters.MoveNext();)
            yield return letters.GetTextElement();
    }

    /// <summary>As many whole letters as there is room for.</summary>
    private static string Beginning(string text, int room)
    {
        var end = 0;
        return text.Length <= room ? text : string.Concat(Letters(text).TakeWhile(letter => (end += letter.Length) <= room));
    }

    // A letter with its marks counts as one.
    private int Before(int place)
    {
        var before = 0;
        for (var next = After(0); next < place; next = After(next))
            before = next;
        return place == 0 ? 0 : before;
    }

    private int After(int place) =>
        place >= Text.Length ? Text.Length : place + StringInfo.GetNextTextElementLength(Text.AsSpan(place));
}
