using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>How far a list looks: all over the world, or where the player lives.</summary>
public enum Reach { World, Country, State, City }

/// <summary>Tabs that are called after the places where the player lives.</summary>
public sealed class PlaceTabs : Component
{
    public Tabs? Tabs;

    [Runtime] public Reach Reach => (Reach)Tabs!.Selected;

    /// <summary>Those of a list who live within reach.</summary>
    public IReadOnlyList<PlayerRecord> Choose(IReadOnlyList<PlayerRecord> players)
    {
        var own = PellUserProfileManager.Own;
        return Reach switch
        {
            Reach.Country => [.. players.Where(player => player.Country == own.Country)],
            Reach.State => [.. players.Where(player => player.State == own.State)],
            Reach.City => [.. players.Where(player => player.City == own.City)],
            _ => players,
        };
    }

    /// <summary>How a question for ranks tells the service where to look.</summary>
    /// <param name="onlyFriends">Among friends alone.</param>
    public (string, string)[] ToForm(bool onlyFriends = false) => [("SearchBy", $"{(int)Reach}{(onlyFriends ? 1 : 0)}"), .. Place()];

    /// <summary>Whether such a question, by its first value, is for friends alone.</summary>
    public static bool IsAmongFriends(string searchBy) => searchBy.EndsWith('1');

    /// <summary>The same for a question for players.</summary>
    public (string, string)[] ToSearch() => [("SearchIndex", $"{(int)Reach}"), .. Place()];

    /// <summary>Says in a row where the player lives, or what he does in the town. What all of a list have in common needs no words.</summary>
    public void TellPlace(PlayerRow row, PlayerRecord player)
    {
        row.Flag!.Country = Reach is Reach.World ? player.Country : "";
        row.Tell(player.Trade ?? Reach switch { Reach.World => player.Country, Reach.Country => player.State, Reach.State => player.City, _ => "" });
    }

    protected override void Started()
    {
        var own = PellUserProfileManager.Own;
        Name(Reach.Country, own.Country, "Pell_C_B335");
        Name(Reach.State, own.State, "Pell_C_B364");
        Name(Reach.City, own.City, "Pell_C_B365");
    }

    // Towns of one name lie in many countries.
    private (string, string)[] Place()
    {
        var own = PellUserProfileManager.Own;
        return
        [
            ("PlayerCountry", Reach >= Reach.Country ? own.Country : ""),
            ("PlayerState", Reach >= Reach.State ? own.State : ""),
            ("PlayerCity", Reach >= Reach.City ? own.City : ""),
        ];
    }

    // Where the player lives may be unknown.
    private void Name(Reach reach, string place, string otherwise)
    {
        var button = Tabs!.Buttons[(int)reach];
        button.IsInteractable = place is not "";
        button.Object.GetBelow<Label>()!.Text = place is "" ? LocalizationManager.Localize(otherwise) : place;
    }
}
