using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Something has changed in another room: the way there glimmers, from room to room, until the player has come.</summary>
public sealed class RoomNews : LevelComponent
{
    private const string Marker = "News in room ";

    public List<RoomWay> Ways = [];

    private IEnumerable<int> RoomsWithNews => Enumerable.Range(0, Hub.BGs.Count).Where(room => Hub.HasCustomString(Marker + room));

    protected override void Started()
    {
        Hub.Answered += ShowWays;       // what the player does may open a way
        ShowWays();
    }

    public void Tell(int room)
    {
        Hub.AddCustomStringToSaveData(Marker + room);
        ShowWays();
    }

    /// <summary>The player stands in a room and sees for himself.</summary>
    public void Arrive(int room)
    {
        Hub.RemoveCustomStringFromSaveData(Marker + room);
        ShowWays();
    }

    private void ShowWays()
    {
        var next = RoomsWithNews.SelectMany(FirstWaysTo).ToList();
        foreach (var way in Ways)
            way.Glimmer!.SelfShown = next.Contains(way);
    }

    /// <summary>The ways out of the player's room with which the shortest road to another one begins.</summary>
    private List<RoomWay> FirstWaysTo(int room)
    {
        var (open, reached) = (Ways.Where(IsOpen).ToList(), new HashSet<int> { room });
        while (true)
        {
            var before = open.Where(way => reached.Contains(way.To) && !reached.Contains(way.From)).ToList();
            var here = before.Where(way => way.From == Hub.CurrentBGIndex).ToList();
            if (here.Count > 0 || before.Count == 0)
                return here;
            reached.UnionWith(before.Select(way => way.From));
        }
    }

    private bool IsOpen(RoomWay way) => way.Glimmer!.Parent!.IsShownIn(Hub.BGs[way.From]);
}

/// <summary>What the player touches in one room to come to another.</summary>
public sealed class RoomWay
{
    public int From, To;

    /// <summary>Lies on it and shines.</summary>
    public SceneObject? Glimmer;
}
