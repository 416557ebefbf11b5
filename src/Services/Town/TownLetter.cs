using System.Globalization;
using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Something that a player left for somebody of the town. What stands in it may be anything.</summary>
internal sealed record TownLetter(string Id, string Place, string Sender, Resident Resident, string Time, JsonObject Fields)
{
    public string Root => Place.Split('/')[0];

    public string Kind => Place.Split('/')[2];

    /// <summary>Somebody of the town has read it.</summary>
    public bool IsSeen => DocumentDesk.SeenBy(Fields).Contains(Resident.Id);

    public string this[string field] => Fields[field]?.ToString() ?? "";

    /// <summary>All that lie there, the oldest first.</summary>
    public static List<TownLetter> All(Sql sql)
    {
        var letters = new List<TownLetter>();
        foreach (var row in sql.Rows($"""
            select id, place, sender, time, content from documents where instr(place, {PlayerId.TownsfolkStart}) > 0 order by time, rowid
            """))
        {
            var resident = row[1].Split('/')[1].Split('_').Select(Resident.Find).FirstOrDefault(one => one is not null);
            if (resident is not null && !PlayerId.IsTownsfolk(row[2]))
                letters.Add(new(row[0], row[1], row[2], resident, row[3], JsonNode.Parse(row[4])!.AsObject()));
        }
        return letters;
    }

    /// <summary>Something that somebody of the town has left for a player still lies there.</summary>
    public static bool AwaitsPlayer(Sql sql, string place) =>
        sql.Value($"select id from documents where place = {place} and instr(sender, {PlayerId.TownsfolkStart}) = 1") is not null;

    /// <summary>0 for anything that is no number.</summary>
    public double Number(string field) =>
        double.TryParse(this[field], NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) ? number : 0;

    /// <summary>It is time to answer: each letter waits as long as its reader likes, within bounds in seconds.</summary>
    public bool IsDue(Sql sql, int fewest, int most) => sql.IsOver(Time, Resident.Delay(fewest, most, Id));

    public void MarkSeen(Sql sql) => DocumentDesk.MarkSeen(sql, Place, Id, Resident.Id);

    public void Remove(Sql sql) => DocumentDesk.Remove(sql, Place, Id);
}
