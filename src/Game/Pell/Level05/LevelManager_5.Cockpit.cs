namespace Pell_Common.Pell_Level_5;

// The cockpit.
public sealed partial class LevelManager_5
{
    private const int OpenLogCase = 120;

    private bool hasSeenCockpit;

    public void FirstLookAtTheCockpit()
    {
        if (!hasSeenCockpit && !Has("MicroscopeOn"))
            Caption("Pell_L5_Inter_50");
        hasSeenCockpit = true;
    }

    public void showtaskTwohascompleted()
    {
        Mark("showtaskTwohascompleted");
        Take(LetterOpener);
        After(2.5f, () => TaskDone(1, 2));     // the door has rolled away then
    }

    public void HCcopitdore() => Mark("HCcopitdore");

    public void MicroscopeOn()
    {
        Mark("MicroscopeOn");
        OpenZoom(Eyepiece, 2.1f);        // something falls first
    }

    public void TellOfTheTinyKey()
    {
        if (TinyKey.SelfShown)
            Caption("Pell_L5_Inter_97");
    }

    public void redlqdrag() => Fill("red drag");
    public void greenlqdrag() => Fill("green drag");
    public void yellowdrag() => Fill("yellow drag");
    public void pinkdrag() => Fill("pink drag");

    private void Fill(string marker)
    {
        Mark(marker);
        LqclueOnenable();
    }

    /// <summary>The fourth honey frees the wheels.</summary>
    public void LqclueOnenable()
    {
        if (Count(Honeys) < Honeys.Length)
            return;
        Mark("clue is viwed");
        liquidsolving.ClueViewed(0);
        Hide(stuck);
    }

    public void FinalZS()
    {
        HintDone(OpenLogCase);
        Hide(FinalsolvingZSBTN, finalclue);
        Show(FinalZSBTN);
        Reveal(LogGlass, 0);
        OpenZoom(LogCase, animate: false);
    }
}
