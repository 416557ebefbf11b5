/*
 * Sends friend requests for the rows of a list and remembers which are under way, so that Dress
 * can mark a row as busy whenever it is drawn again.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Asks the players of a list to be friends, each by the button of his row.</summary>
internal sealed class FriendAsker(PlayerList players, PassingNote note)
{
    /// <summary>
    /// Numbers of the players whose reply is awaited; several can be asked at once.
    /// </summary>
    private readonly HashSet<string> asking = [];

    private static PellUserProfileData Known => PellUserProfileData.Current;

    public void Dress(PlayerRow row, string player)
    {
        var (ask, bond) = (row.Buttons[0], Known.BondWith(player));
        (ask.IsInteractable, ask.IsBusy) = (bond is Bond.Stranger, asking.Contains(player));
        ask.Object.GetBelow<LocalizeText>(includeHidden: true)!.LocalizationKey = bond switch
        {
            Bond.Asked => "Player_Asked",
            Bond.Friend => "Friends",
            _ => "Player_Befriend",
        };
    }

    public async void Ask(string player)
    {
        asking.Add(player);
        players.Refresh();
        var result = await PellUserProfileManager.Instance!.SendFriendRequest(player);
        if (!players.Exists())
            return;
        // Comes before the refresh, or the row would be dressed as busy again. Success needs no
        // note, as the button's words follow the bond.
        asking.Remove(player);
        players.Refresh();
        if (result is RequestResult.NoAnswer or RequestResult.Nobody)
            note.Say(result is RequestResult.Nobody ? "Player_Gone" : "People_No_Answer");
    }
}
