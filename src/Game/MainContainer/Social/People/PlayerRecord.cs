using System.Globalization;

namespace Orvel_Kestrin;

/// <summary>What others may know of a player.</summary>
/// <param name="UserId">His account's id, if he has one.</param>
/// <param name="Rank">Among those whom the list is about; 0 in a list without ranks.</param>
public sealed record PlayerRecord(
    string Id, string Name, int Avatar = 0, string UserId = "", int Stars = 0, int Levels = 0,
    string Country = "", string State = "", string City = "", int Rank = 0, bool IsAdmin = false)
{
    private const int LongestName = 60;

    /// <summary>Somebody of whom only this is known, from what he sent. Who he is, the service tells when his row comes into sight.</summary>
    public static PlayerRecord Hearsay(string id, string name = "") => new(id, name is "" ? id : Short(name)) { IsHearsay = true };

    /// <summary>Nobody can call himself so that others' pages are full of it.</summary>
    public static string Short(string name) =>
        name.Length <= LongestName ? name : name[..(LongestName - (char.IsHighSurrogate(name[LongestName - 1]) ? 1 : 0))];

    public bool IsHearsay { get; private init; }

    /// <summary>Somebody who lives at the service, and plays there by himself.</summary>
    public bool IsTownsfolk => PlayerId.IsTownsfolk(Id);

    /// <summary>What somebody of the town does there all day, in the player's language; null for players.</summary>
    public string? Trade => IsTownsfolk ? LocalizationManager.Localize(Id) : null;

    /// <summary>The reply to a question for one player; null for anything else.</summary>
    public static PlayerRecord? ReadOne(string reply) =>
        Backend.Fields(reply) is { Length: >= 8 } fields && Read(fields) is { } player
            ? player with { IsAdmin = fields[6] == "1", Country = Short(fields[7]) }
            : null;

    /// <summary>A list of players, with their places behind what all records have. Damaged records are left out.</summary>
    public static List<PlayerRecord> ReadList(string reply) => ReadAll(reply, placesFrom: 6);

    /// <summary>The same with the rank before the places.</summary>
    public static List<PlayerRecord> ReadRanks(string reply) => ReadAll(reply, placesFrom: 7);

    private static List<PlayerRecord> ReadAll(string reply, int placesFrom)
    {
        var (players, known) = (new List<PlayerRecord>(), new HashSet<string>());
        foreach (var fields in Backend.Records(reply).Select(Backend.Fields).Where(fields => fields.Length >= placesFrom + 3))
        {
            if (Read(fields) is { } player && known.Add(player.Id))
                players.Add(player with
                {
                    Rank = placesFrom > 6 ? Number(fields[6]) : 0,
                    Country = Short(fields[placesFrom]),
                    State = Short(fields[placesFrom + 1]),
                    City = Short(fields[placesFrom + 2]),
                });
        }
        return players;
    }

    private static PlayerRecord? Read(string[] fields) =>
        PlayerId.IsValid(fields[0]) ? new(fields[0], Short(fields[1]), Number(fields[2]), fields[3], Number(fields[4]), Number(fields[5])) : null;

    private static int Number(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
