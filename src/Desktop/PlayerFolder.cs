namespace BrindleCove.Desktop;

/// <summary>Where all that belongs to one player on this machine lies.</summary>
internal static class PlayerFolder
{
    public static string Of(string player)
    {
        if (player.Length is 0 or > 40 || !player.All(c => char.IsLetterOrDigit(c) || c is '-' or '_'))
            throw new StartProblem($"\"{player}\" can't be a player's name: use up to 40 letters, digits, - and _.");

        var programs = Environment.SpecialFolder.LocalApplicationData;
        return Path.Combine(Environment.GetFolderPath(programs, Environment.SpecialFolderOption.DoNotVerify), "BrindleCove", player);
    }
}
