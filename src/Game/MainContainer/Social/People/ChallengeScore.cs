using System.Globalization;

namespace Orvel_Kestrin;

/// <summary>How a player's challenges went.</summary>
public readonly record struct ChallengeScore(int Wins, int Losses)
{
    /// <summary>In whole per cent.</summary>
    public int WinRate => Wins + Losses == 0 ? 0 : Wins * 100 / (Wins + Losses);

    /// <summary>The service's reply; zeros for a player without any, and for anything else.</summary>
    public static ChallengeScore Read(string reply)
    {
        // The separator of records stands between the two numbers. One that is 0 may be missing.
        var numbers = reply.Split(Backend.RecordSeparator);
        return new(Number(numbers[0]), Number(numbers.ElementAtOrDefault(1)));
    }

    private static int Number(string? text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
