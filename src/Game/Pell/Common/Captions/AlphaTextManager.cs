using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The one caption of a level, which fades.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class AlphaTextManager : Component
{
    public void ShowAlphaText(string key) { }
    public void ShowAlphaTextHeld(string key) { }
    public void HideAlphaText() { }
}
