using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

// Guides: a panel explains something first, and from the next hint on its place is shown.
public partial class BaseHintManager
{
    private const float Smallest = 0.1f;
    private const int Explained = 0, Shown = 1;
    private const int OpeningClip = 1, ClosingClip = 2;

    public SceneObject? InterChangePopUpCanvas;

    /// <summary>The panel.</summary>
    public SceneObject? ShowPopUpHintGameObject;

    public LocalizeText? ShowPopUpHintText;
    public Image? ShowPopUpImageSprite;
    public PushButton? BtnClosePopup;

    /// <summary>The panel comes out of the hint button and goes back there.</summary>
    public bool IsTranstion = true;

    public float MovingDuration = 0.5f;

    private void ShowGuide(HintOrderConfiguration guide, HintClueObjects clue)
    {
        if (guide.HintInterchangeId < Explained)
        {
            SetStage(guide, Explained);
            Explain(guide);
            return;
        }
        IsRedirect = true;
        ChangeBGIfNeeded(clue);
        SetStage(guide, Shown);
        OnShowHintTypeBG(clue);
    }

    private void SetStage(HintOrderConfiguration guide, int stage)
    {
        guide.HintInterchangeId = stage;
        if (SaveManager.LevelData.JSONIntKeyIntValueHintInterChange.AddOnce(dynamicOrderList.IndexOf(guide), stage))
            Hub.Save();
    }

    private void Explain(HintOrderConfiguration guide)
    {
        ShowPopUpHintText?.LocalizationKey = guide.ShowHintMessage;
        ShowPopUpImageSprite?.Picture = guide.HintGuideImage;
        Cancel(EndExplaining);
        InterChangePopUpCanvas?.Show();
        var panel = ShowPopUpHintGameObject!;
        panel.Show();
        if (!IsTranstion)
            return;
        (panel.LocalScale, panel.Position) = (new(Smallest), HintButton!.Object.Position);
        MovePanel(Vector2.Zero, 1, OpeningClip);
    }

    /// <summary>Closes the panel.</summary>
    public void DeactivateHintDisplay()
    {
        if (IsTranstion)
            MovePanel(HintButton!.Object.Position, 0, ClosingClip);
        After(IsTranstion ? MovingDuration : 0, EndExplaining);
    }

    private void MovePanel(Vector2 place, float scale, int clip)
    {
        AudioManager?.StartPlayingAudio(clip);
        var panel = ShowPopUpHintGameObject!;
        panel.KillTweens();
        panel.MoveTo(place, MovingDuration);
        panel.ScaleTo(scale, MovingDuration);
    }

    private void EndExplaining()
    {
        ShowPopUpHintGameObject!.Hide();
        InterChangePopUpCanvas?.Hide();
        IsShowingHint = false;
    }
}
