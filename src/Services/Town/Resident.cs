using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>How somebody takes what happens between him and a player.</summary>
internal enum Mood { Merry, Gruff, Dreamy, Quick }

/// <summary>
/// Somebody who lives in or around Brindle Cove. All that he has done, and when he will do the next thing, follows from his id: only
/// what he did with others is written down.
/// </summary>
/// <param name="Avatar">In the list of pictures that players choose from.</param>
/// <param name="Town">Where he lives; a place further away has its region before a comma.</param>
internal sealed record Resident(string Id, string Name, int Avatar, Mood Mood, string Town)
{
    public const string Country = "Kestrin Isles", Region = "Hollowmere", Cove = "Brindle Cove";

    /// <summary>So many levels of the first chapter can be played.</summary>
    private const int Playable = 25;

    /// <summary>
    /// Seconds for a level. Who plays one carefully for the first time needs about eighteen minutes, and is faster than half of them; when he
    /// knows the way, only the quickest are left.
    /// </summary>
    private const int Fastest = 10 * 60, Slowest = 28 * 60;

    /// <summary>What the weakest and the best of them have reached in each toy that has a board, by its number.</summary>
    private static readonly Dictionary<int, (int Low, int High)> toyScores = new()
    {
        [6] = (4, 160), [9] = (6, 120), [8] = (10, 75), [2] = (2, 27), [10] = (3, 210), [11] = (3, 180), [12] = (2, 45),
    };

    public static IReadOnlyList<Resident> All { get; } =
    [
        .. new (string Name, int Avatar, Mood Mood, string Town)[]
        {
            ("Hesper Tolliver", 17, Mood.Merry, Cove),          // brings the post, never on Sundays
            ("Bram Kettlewick", 8, Mood.Merry, Cove),           // the baker
            ("Odwin Sprat", 9, Mood.Gruff, Cove),               // fishes
            ("Maude Sprat", 6, Mood.Gruff, Cove),               // mends his nets
            ("Marisel Crumb", 3, Mood.Merry, Cove),             // has the sweet shop
            ("Tobin Ferrow", 14, Mood.Gruff, "Gull Ness"),      // steers the ferry
            ("Wenna Ferrow", 10, Mood.Quick, "Gull Ness"),      // ten
            ("Juniper Quoy", 13, Mood.Dreamy, Cove),            // sells flowers
            ("Corvin Hask", 7, Mood.Gruff, Cove),               // mends shoes
            ("Pernel Dray", 18, Mood.Merry, "Gull Ness"),       // brings the milk
            ("Kitta Dray", 19, Mood.Quick, "Gull Ness"),        // eight
            ("Ottoline Vass", 1, Mood.Dreamy, Cove),            // teaches the piano
            ("Lusk Harbin", 5, Mood.Gruff, Cove),               // the harbour master
            ("Nib Harbin", 16, Mood.Quick, Cove),               // nine
            ("Ysolet Marsh", 0, Mood.Dreamy, Cove),             // the tailor
            ("Gorran Oake", 11, Mood.Merry, Cove),              // the joiner
            ("Tilda Reeve", 12, Mood.Merry, Cove),              // sells the fish
            ("Fennick Rowe", 2, Mood.Merry, Cove),              // lights the lamps
            ("Anselm Tuck", 15, Mood.Dreamy, "Northsound, Kettle Bay"),     // has a tea room
            ("Sorrel Winnow", 4, Mood.Dreamy, "Northsound, Kettle Bay"),    // keeps bees
        }.Select((one, i) => new Resident(string.Create(CultureInfo.InvariantCulture, $"{PlayerId.TownsfolkStart}{i + 1:0000}"),
            one.Name, one.Avatar, one.Mood, one.Town)),
    ];

    /// <summary>Who belongs together in the town.</summary>
    public static IReadOnlyList<(Resident One, Resident Other)> Friends { get; } =
    [
        .. new[]
        {
            ("Hesper", "Kitta"), ("Bram", "Fennick"), ("Odwin", "Maude"), ("Marisel", "Nib"), ("Marisel", "Ottoline"), ("Tobin", "Wenna"),
            ("Tobin", "Lusk"), ("Juniper", "Corvin"), ("Corvin", "Ottoline"), ("Ottoline", "Nib"), ("Pernel", "Kitta"), ("Wenna", "Kitta"),
            ("Wenna", "Nib"), ("Lusk", "Nib"), ("Ysolet", "Tilda"), ("Gorran", "Tilda"), ("Anselm", "Sorrel"),
        }.Select(pair => (Named(pair.Item1), Named(pair.Item2))),
    ];

    /// <summary>Knows every newcomer first.</summary>
    public static Resident Newsmonger { get; } = Named("Wenna");

    public static Resident? Find(string id) => All.FirstOrDefault(one => one.Id == id);

    public (string Region, string City) Place => Town.Split(", ") is [var region, var city] ? (region, city) : (Region, Town);

    public bool IsFriendOf(Resident other) => Friends.Contains((this, other)) || Friends.Contains((other, this));

    /// <summary>Levels of the first chapter that he has finished, from the first on.</summary>
    /// <param name="days">Since he began to play.</param>
    public int StoryLevels(int days) => Math.Min(Playable, (int)(Between(1, Playable, "story") + days / Between(5, 15, "pace")));

    /// <summary>Toys without levels have brought stars, too.</summary>
    public int ToyLevels(int days) => Stars(days) / 20;

    /// <summary>Levels that he has won in one toy, or the stars of his best run: the next one is always a little ahead. 0 where nobody plays.</summary>
    public int ToyScore(string board) =>
        EarnCoinGame.All.FirstOrDefault(game => game.Board == board) is { } toy && toyScores.TryGetValue(toy.State, out var score)
            ? (int)Math.Round(score.Low * Math.Pow(score.High / (double)score.Low, PlaceFromBelow(board) / (All.Count - 1.0)))
            : 0;

    public int Stars(int days)
    {
        var place = PlaceFromBelow("stars") + 1;
        return 20 * place * place + 2 * days;
    }

    /// <summary>His best time for a level, in seconds. Some are quicker than others, but nobody always is.</summary>
    public int Seconds(int level) =>
        (int)(Fastest + (Slowest - Fastest) * (Between(0, 0.4, "speed") + Between(0, 0.6, string.Create(CultureInfo.InvariantCulture, $"luck in level {level}"))));

    /// <summary>How long he takes for something.</summary>
    /// <param name="about">Tells it from the other times that he does so.</param>
    public TimeSpan Delay(int fewest, int most, string about) => TimeSpan.FromSeconds(Between(fewest, most, about));

    /// <summary>One of so many, counted from 0.</summary>
    public int Pick(int count, string about) => (int)Between(0, count, about);

    /// <summary>The same number for the same thing, whenever he is asked. It stays below the higher one.</summary>
    public double Between(double low, double high, string about) =>
        low + (high - low) * BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(Id + about))) / (uint.MaxValue + 1.0);

    /// <summary>How many of the others are worse at something.</summary>
    private int PlaceFromBelow(string something)
    {
        var gift = Between(0, 1, something);
        return All.Count(one => one.Between(0, 1, something) < gift);
    }

    private static Resident Named(string first) => All.First(one => one.Name.Split(' ')[0] == first);
}
