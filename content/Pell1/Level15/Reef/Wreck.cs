/*
 * Lets a click on the wreck open a search for five things, and hands its manager and its opening
 * area to the script. The finds report by number: find 3 calls OnHGObj3Collected.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing wreck = null!;

    /// <summary>The tea-room of a sunken ferry.</summary>
    private void AtWreck()
    {
        wreck = reef.Area("wreck", 260, 560, 300, 220).Says(Line(36));
        var search = Search(1, "HiddenGameCompleted", wreck, Blank.Room("wreck-picture"));
        // The finds stand in one line, 200 apart, from x = 400 to 1200.
        search.Group([.. Enumerable.Range(0, 5).Select(i => (Blank.Part($"find-{i}", 400 + i * 200, 300, 90, 90), Blank.Icon($"find-{i}"), $"OnHGObj{i}Collected"))]);
        search.Named("Pell_L15_Find_");
        search.Completed.Calls(script.OnHiddenGameCompleted);
        foreach (var find in new[] { EggCup, Shaft, Cord })
            Gift(find);
        (script.HiddenGameManager, script.hidenGameOpenBtn) = (search.Manager, wreck);
    }
}
