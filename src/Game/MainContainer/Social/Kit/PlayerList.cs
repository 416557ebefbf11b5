using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// A list of players of any length. It is waiting, or shows rows, or says in one sentence why there are none. A row opens the player's page; what
/// its buttons do is up to the page that holds the list.
/// </summary>
public sealed class PlayerList : Component
{
    private readonly HashSet<PlayerRow> wired = [];
    private readonly Dictionary<PlayerRow, int> places = [];
    private string wanted = "";

    public RowList? Rows;
    public ScrollView? View;

    /// <summary>Where a cog turns while the list waits for an answer.</summary>
    public SceneObject? Waiting;
    public Label? Note;

    /// <summary>Offers to ask again.</summary>
    public PushButton? Again;

    [Runtime] public IReadOnlyList<PlayerRecord> Players { get; private set; } = [];

    /// <summary>Changes what a row shows of the player at a place of the list.</summary>
    [Runtime] public Action<PlayerRow, int>? Dress { get; set; }

    /// <summary>A button of a row was pressed: place in the list and number of the button.</summary>
    [Runtime] public Action<int, int>? Chosen { get; set; }

    /// <summary>Opens who stands at a place; without it, the player's own page.</summary>
    [Runtime] public Action<int>? Opened { get; set; }

    /// <summary>An answer is on its way. What was there stays until it comes.</summary>
    public void Wait()
    {
        BusyCog.Show(Waiting!, Players.Count == 0);
        Note!.Object.Hide();
        Again!.Object.Hide();
    }

    /// <param name="ifNone">Key of the sentence for an empty list.</param>
    public void Show(IReadOnlyList<PlayerRecord> players, string ifNone)
    {
        Players = players;
        Rows!.Fill(players.Count);
        Say(players.Count == 0 ? ifNone : "");
    }

    /// <summary>Shows all of them, and lets those stand back at the end who aren't called so.</summary>
    public void Show(IReadOnlyList<PlayerRecord> players, string name, string ifNone)
    {
        if (name != wanted)
            View!.Position = View.Position with { Y = 1 };
        wanted = name;
        Show(NameSearch.Order(players, player => player.Name, name), ifNone);
    }

    /// <summary>Scrolls until a place of the list stands in the middle.</summary>
    public void LookAt(int place)
    {
        var (window, row) = (View!.Object.AddBox().Height, Rows!.RowHeight);
        var hidden = Rows.Object.AddBox().Height - window;
        if (hidden > 0)
            View.Position = View.Position with { Y = Math.Clamp(1 - (place * (row + Rows.Spacing) - (window - row) / 2) / hidden, 0, 1) };
    }

    /// <summary>The answer didn't come. Rows that were there stay.</summary>
    public void Fail()
    {
        Say(Players.Count == 0 ? "People_No_Answer" : "");
        Again!.Object.SelfShown = Players.Count == 0;
    }

    /// <summary>Dresses the rows in sight anew.</summary>
    public void Refresh()
    {
        foreach (var (row, place) in places)
            if (row.Object.IsShown)
                Fill(row, place);
    }

    private static PellUserProfileData Known => PellUserProfileData.Current;

    protected override void Created()
    {
        Rows!.RowWanted += (row, place) => Fill(row.Require<PlayerRow>(), place);
        Rows.Fill(Players.Count);       // the page around it can have been quicker
        Known.SomebodyMet += Refresh;
    }

    protected override void Destroyed() => Known.SomebodyMet -= Refresh;

    private void Say(string key)
    {
        BusyCog.Show(Waiting!, false);
        Again!.Object.Hide();
        Note!.Object.SelfShown = key is not "";
        Note.Text = key is "" ? "" : LocalizationManager.Localize(key);
    }

    private void Fill(PlayerRow row, int place)
    {
        places[row] = place;
        if (wired.Add(row))
            Wire(row);
        row.Show(Known.Meet(Players[place]));
        NameSearch.Dress(row.Object, Players[place].Name, wanted);
        Dress?.Invoke(row, place);
    }

    private void Wire(PlayerRow row)
    {
        row.Whole!.Clicked.Add(() => Open(places[row]));
        for (var i = 0; i < row.Buttons.Count; i++)
        {
            var number = i;
            row.Buttons[i].Clicked.Add(() => Chosen?.Invoke(places[row], number));
        }
    }

    private void Open(int place)
    {
        if (Opened is not null)
            Opened(place);
        else if (Players[place].Id != DataManager.Instance.userData.PlayerID)
            Page.Open<OtherPlayerPage>(Host, page => page.Show(Known.Meet(Players[place])));
    }
}
