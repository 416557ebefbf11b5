using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

/// <summary>
/// The Grand Hotel from noon to six: past an empty reception, up by a lift that only knows the kitchen, to a director who is a fish, and into
/// the room whose key he lies on.
/// </summary>
public sealed partial class LevelManager_4 : LevelScript
{
    private const int Kitchen = 2, Lounge = 3;

    public BaseLevelManager BaseLevelManager = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreReception(rows);
        RestoreKitchen(rows);
        RestoreLounge(rows);
        RestoreRoom(rows);
        RestoreStory(rows);
    }

    private static string Line(int number) => $"Pell_L4_Inter_{number}";
}
