using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What a clue points at.</summary>
public enum HintType
{
    /// <summary>Nothing: the clue only keeps count.</summary>
    Nothing,

    BG,
    ZoomShot,

    /// <summary>A thing in the bar that belongs somewhere in the scene.</summary>
    Inventory,

    /// <summary>A thing in the bar that can be looked at.</summary>
    InnerPanel,

    DirectCollect,

    /// <summary>A lock; the level shows the page that helps with it.</summary>
    Solving,

    /// <summary>The level decides.</summary>
    Custom,
}

/// <summary>One thing that the player can be told to do. Clues know each other by their ids.</summary>
public sealed class HintClueObjects
{
    public string Name = "";
    public int UniqueID;

    /// <summary>Where the marker goes. A click on it answers the clue.</summary>
    public PushButton? Button;

    public HintType HintType;

    /// <summary>The thing that is needed for it.</summary>
    public int InventoryObjectUniqueID = -1;

    /// <summary>Numbers that the level gives a meaning to. In a hidden-object scene the first one tells where the thing belongs.</summary>
    public int DirectCollectID = -1, SolvingHintID = -1;

    /// <summary>Shown instead while the needed thing was not found yet; -1 is whatever comes next.</summary>
    public int RedirectHintID = -1;

    /// <summary>How often the help for a lock was asked for, where it changes; -1 is never.</summary>
    public int CustomSolvingHintInterChnageId = -1;

    /// <summary>False makes it inert: clicks don't count, and nothing follows from it in a close-up.</summary>
    public bool CanClick = true;

    /// <summary>Nothing is left to do in its close-up: what follows is closing it.</summary>
    public bool IsClose;

    public bool IsCompleted;

    /// <summary>Shown before: another look isn't counted as help.</summary>
    public bool IsShown;

    public bool IsFreeHint;

    /// <summary>A zoom shot was opened from it.</summary>
    public bool IsOpenedZS;

    /// <summary>The help for its lock changes each time.</summary>
    public bool HasNewSolvingHint;

    /// <summary>A click finishes a step: all clues of <see cref="OrderIDs"/>, as a rule this one among them.</summary>
    public bool IsLast;

    public List<int> OrderIDs = [];

    /// <summary>Clues that come first, if they are still open.</summary>
    public bool UseRedirectHints;

    public List<HintRedirectID> RedirectHints = [];

    /// <summary>Clues that are shown as long as others are open.</summary>
    public bool UseCustomRedirectHints;

    public List<CustomHintRedirectID> CustomRedirectHints = [];

    /// <summary>Guides that come first, by their places in the manager's list.</summary>
    public bool HasNewHint;

    public List<int> HintOrderConfigShowingID = [];

    /// <summary>What follows in the same close-up.</summary>
    public int NextHintID;

    /// <summary>What the player is busy with again when this one's close-up is closed.</summary>
    public int BackHintID = -1;
}

public sealed class HintRedirectID
{
    public int HintID = -1;

    /// <summary>The view may change for it.</summary>
    public bool IsRedirect;
}

public sealed class CustomHintRedirectID
{
    public int CheckHintID = -1;

    /// <summary>Shown while the other one is open.</summary>
    public int RedirectHintID = -1;

    /// <summary>The view may change for it.</summary>
    public bool IsRedirect;
}

/// <summary>A guide: the first hint explains something, the second one shows where.</summary>
public sealed class HintOrderConfiguration
{
    /// <summary>-1 not shown yet, 0 explained, 1 its place was shown.</summary>
    public int HintInterchangeId = -1;

    /// <summary>It comes while this clue is open.</summary>
    public int CheckHintID = -1;

    /// <summary>The clue whose place it shows.</summary>
    public int RedirectID = -1;

    public string ShowHintMessage = "";
    public Picture? HintGuideImage;
}
