using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The panel of the bag. It slides out in place of the bar, and only where the level lets it.</summary>
public sealed class HiddenObjectBagManager : LevelComponent
{
    private const float SlideSeconds = 0.5f;

    private static readonly Vector2 OpenPlace = new(0, 50);

    /// <summary>Where its panel waits beside the screen.</summary>
    public static readonly Vector2 ClosedPlace = new(-200, 50);

    public InventoryManager? InventoryManager;
    public PushButton? OpenCloseBagButton;
    public SceneObject? HiddenObjectInventoryPanel;

    /// <summary>It is out, or on its way out.</summary>
    public bool IsOpen;

    /// <summary>The bag can be used here.</summary>
    public bool CanOpenClose;

    public bool IsSliding { get; private set; }

    protected override void Started() => OpenCloseBagButton?.Clicked.Add(OpenCloseBag);

    public void OpenCloseBag()
    {
        if (!CanOpenClose)
            Hub.ShowAlphaText(Hub.FolderName == EnumLevelCategory.Pell7 ? "Pell_Common_Bag_2" : "Pell_Common_Bag");
        else if (Hub.BaseHiddenObjectManager?.CurrentHiddenItem is null)
            Slide(!IsOpen);
    }

    /// <summary>The level lets the bag be used, and it opens. Its button is there for as long.</summary>
    public void OnHiddenPageProcessStarted()
    {
        CanOpenClose = true;
        OpenCloseBagButton?.Object.Show();
        Slide(true);
    }

    /// <summary>The bag closes, and can't be used any more.</summary>
    public void OnHiddenBagProcessCompleted()
    {
        CanOpenClose = false;
        OpenCloseBagButton?.Object.Hide();
        Slide(false);
    }

    private void Slide(bool open)
    {
        if (open == IsOpen)
            return;
        (IsOpen, IsSliding) = (open, true);
        OpenCloseBagButton?.IsInteractable = false;
        HiddenObjectInventoryPanel?.KillTweens();
        HiddenObjectInventoryPanel?.SlideTo(open ? OpenPlace : ClosedPlace, SlideSeconds).With(Ease.InFlash);
        Cancel(EndSlide);
        After(SlideSeconds, EndSlide);
        if (open)
            InventoryManager?.HideInventoryUI();
        else
            InventoryManager?.ShowInventoryUI();
    }

    private void EndSlide()
    {
        IsSliding = false;
        OpenCloseBagButton?.IsInteractable = true;
    }
}
