namespace Pell_Common.Pell_Level_3;

// Computers and print room.
public sealed partial class LevelManager_3
{
    private const int TurnCompasses = 45, OrderStrips = 124, OpenRack = 125, ReadPrinterSlip = 130;

    public void FirstDoorOpen()
    {
        Mark("FirstDoorOpen");
        Play(CompassDoor, 0);
    }

    public void SecondDoorOpen1()
    {
        Mark("SecondDoorOpen1");
        Hide(puzzle5Zoom);
        HintDone(TurnCompasses);
        Achieve(AllNeedlesUp);
        Play(CompassDoor, 1);
    }

    public void PrintPaperCollected()
    {
        Mark("PrintPaperCollected");
        Hide(Print[0]);
        Show(Print[1]);
        OpenZoom(Shredder, 0.5f);
        Reveal(ShredderBin, 0);
    }

    public void LookIntoBin()
    {
        if (Hub.InventoryObjectManager!.FindPiece(Strips) is { IsCollected: false, TriggerButton.Object.IsShown: true })
            Caption("Pell_L3_Strips");
    }

    public void BG6SideClueShow()
    {
        Mark("BG6SideClueShow");
        Show(SideClueBG6);
    }

    public void OnClueViewed()
    {
        Mark("OnClueViewed");
        Hide(SovlvingsBGs[0]);
        Show(SovlvingsBGs[1]);
        HintDone(OrderStrips);
    }

    public void SolvingCompletedHardDisk()
    {
        Mark(RackKeypadSolved);
        Take(Strips);
        Hide(SolvingImage);
        Show(RackInside);
        HintDone(OpenRack);
        OpenZoom(Rack, 0.5f);
    }

    public void NameButtonClick()
    {
        Mark("NameButtonClick");
        Show(PrintButton);
    }

    public void HardAnimation()
    {
        Mark("HardAnimation");
        Hide(ScroolRect);
        Play(Printer, 4);
    }

    /// <summary>Its lower half is an order for the bills. She tears it off.</summary>
    public void ReadSlip()
    {
        var isNew = !Has("SlipRead");
        Mark("SlipRead");
        HintDone(ReadPrinterSlip);
        Collect(Order);
        After(0.8f, () =>
        {
            Hide(SlipOrder);
            if (isNew)
                Caption("Pell_L3_LowerHalf");
        });
    }
}
