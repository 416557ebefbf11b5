using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Shows a caption for as long as the object is pressed.</summary>
public abstract class HeldCaption : LevelComponent, IPressHandler
{
    private bool isHeld;

    /// <summary>Level scripts clear it once the remark doesn't apply any more.</summary>
    public bool CanShowText { get; set; }

    protected abstract string ChooseText();

    public void Pressed(PointerEvent pointer)
    {
        isHeld = CanShowText;
        if (isHeld)
            Hub.ShowAlphaTextHeld(ChooseText());
    }

    // Also when the remark has ended since: the caption would stay for ever.
    public void Released(PointerEvent pointer)
    {
        if (isHeld)
            Hub.HideAlphaText();
        isHeld = false;
    }
}

public sealed class OnClickShowText : HeldCaption
{
    public string HintText { get; set; } = "";

    protected override string ChooseText() => HintText;
}

/// <summary>Says one of several things, each as likely as the others.</summary>
public sealed class OnClickShowMultipleTexts : HeldCaption
{
    public List<string> AlphaTexts = [];

    protected override string ChooseText() => AlphaTexts.Count > 0 ? AlphaTexts[Host.Random.Next(AlphaTexts.Count)] : "";
}
