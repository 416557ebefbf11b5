using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_1;

/// <summary>What the clips of the cut-scenes can call.</summary>
public sealed class L1_CutsceneClip : Component
{
    public LevelManager_1 levelManager_1 = null!;
    public L1_Cutscene l1_Cutscene = null!;
    public List<SceneObject> HideThings = [];

    public void ShowFirstText() => l1_Cutscene.ShowFirstText();
    public void ShowSecondText() => l1_Cutscene.ShowSecondText();
    public void ShowThirdText() => l1_Cutscene.ShowThirdText();
    public void ShowLastText() => l1_Cutscene.ShowLastText();
    public void HideObject() => HideThings.ForEach(item => item.Hide());
    public void Enableobject() => HideThings.ForEach(item => item.Show());
    public void FindPellManagerOnSettingMeneu() => Find<PellGameManager>()?.OpenSettingsPage();
}
