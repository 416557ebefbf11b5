namespace Pell_Common;

/// <summary>Points at the next thing in a picture full of hidden ones.</summary>
public class BaseHiddenGameHintManager : LevelComponent
{
    public void OnHint() { }
}
