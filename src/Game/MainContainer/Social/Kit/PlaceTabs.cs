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

    /// <summary>How the service is told of it: the fields of a form that say where to look.</summary>
    /// <param name="onlyFriends">Among friends alone.</param>
    public (string, string)[] ToForm(bool onlyFriends = false)
    {
        var own = PellUserProfileManager.Own;
        return
        [
            ("SearchBy", $"{(int)Reach}{(onlyFriends ? 1 : 0)}"),
            ("PlayerCountry", Reach == Reach.Country ? own.Country : ""),
            ("PlayerState", Reach == Reach.State ? own.State : ""),
            ("PlayerCity", Reach == Reach.City ? own.City : ""),
        ];
    }

    /// <summary>The same for a search, which narrows from the country to the town.</summary>
    public (string, string)[] ToSearch()
    {
        var own = PellUserProfileManager.Own;
        return
        [
            ("SearchIndex", $"{(int)Reach}"),
            ("PlayerCountry", Reach >= Reach.Country ? own.Country : ""),
            ("PlayerState", Reach >= Reach.State ? own.State : ""),
            ("PlayerCity", Reach >= Reach.City ? own.City : ""),
        ];
    }

    protected override void Started()
    {
        var own = PellUserProfileManager.Own;
        Name(Reach.Country, own.Country, "Pell_C_B335");
        Name(Reach.State, own.State, "Pell_C_B364");
        Name(Reach.City, own.City, "Pell_C_B365");
    }

    private void Name(Reach reach, string place, string otherwise) =>
        Tabs!.Buttons[(int)reach].Object.GetBelow<Label>()!.Text = place is "" ? LocalizationManager.Localize(otherwise) : place;
}
