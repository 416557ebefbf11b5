namespace Pell_Common;

/// <summary>Two pictures that differ, and little time to find out where.</summary>
public class SpotDifferenceManager : LevelComponent
{
    public void SpotDifferenceOpen() { }
}
