namespace Pell_Common;

/// <summary>What is saved of one level. The names and their order are the file's.</summary>
public sealed class LevelData
{
    public string currentLevelName = "";
    public int currentBGIndex;
    public int currentObjectCount;
    public int currentTaskIndex;
    public float currentLevelProgress;              // percent
    public bool isStartTextShown;
    public bool isEndTextShown;
    public List<int> completedAnimationsID = [];
    public List<int> completedTaskIndex = [];
    public List<int> addZoomShotClick = [];
    public List<int> removeZoomShotClick = [];

    /// <summary>The save markers: each once, in the order of their first adding.</summary>
    public List<string> customSave = [];

    public List<int> completedHints = [];
    public List<int> graffitiCollected = [];
    public List<JSONIntKeyJSONListValue> JSONIntHintInterChangeID = [];
    public List<JSONIntKeyListValue> JSONIntKeyIntValuesSolvingHintInterChange = [];
    public List<JSONIntKeyListValue> JSONIntKeyIntValueHintInterChange = [];
    public List<JSONIntKeyListValue> JSONCompletedAnimationTypesID = [];
    public List<JSONIntKeyListValue> JSONZoomClickEnable = [];
    public List<JSONIntKeyListValue> JSONInnerClickEnable = [];
    public List<int> JSONNewHintShown = [];
    public List<JSONIntKeyListValue> JSONCollectedInventoryID = [];
    public List<JSONIntKeyJSONListValue> JSONCollectableObjectLifeTime = [];

    /// <summary>Animation steps that have begun and not yet ended: what follows from them is still due.</summary>
    public List<JSONIntKeyListValue> JSONRunningAnimationTypesID = [];
}
