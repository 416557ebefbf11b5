using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Asks before a video opens, in a level without the shell's pages. The answer comes by the data hub, as with them.</summary>
public sealed class PellPopUpPage : Component
{
    public void ShowPopUpPage(PopUpPageID popUpPageID) => Orvel_Kestrin.PopUpPage.ShowPopup(popUpPageID);
}
