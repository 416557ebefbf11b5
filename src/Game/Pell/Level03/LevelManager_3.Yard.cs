namespace Pell_Common.Pell_Level_3;

// The yard.
public sealed partial class LevelManager_3
{
    private const int SearchBag = 11;

    public void HiddenObjectsCollectedBG1()
    {
        Mark("HiddenObjectsCollectedBG1");
        Take(OldBag);
        ClosePanel(0.5f);
        Show(EmptyBag);
        HintDone(SearchBag);
        Collect(Tickler);
        Collect(Strap);
        Collect(Glass);
        BG2ButtonEnabled();
    }

    public void TextBag() => Caption("Pell_L3_Inter_41");

    /// <summary>An empty syringe opens no lock.</summary>
    public void FillSyringe()
    {
        Mark("SyringeFilled");
        ChangeLook(Syringe, FullSyringe);
        AllowDrop(SeizedLock, 0);
    }

    public void NumberBagsyringe()
    {
        Mark("NumberBagsyringe");
        BG2ButtonEnabled();
    }

    private void BG2ButtonEnabled()
    {
        if (Count("NumberBagsyringe", "HiddenObjectsCollectedBG1") < 2)
            return;
        Mark("BG2ButtonEnabled");
        Show(BG2Button);
    }
}
