using System.Globalization;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Playthrough;

/// <summary>What a player can do with a mouse, a keyboard and his eyes, as lines of text. Places are pixels of the picture.</summary>
internal sealed class Deeds(InstalledGame installed)
{
    private const string Known = "click X Y, rightclick X Y, move X Y, press X Y, release, drag X Y X Y, wheel NOTCHES, key NAME, type TEXT, paste, "
        + "language TAG, wait SECONDS, picture FILE, strip FILE SECONDS, finish, finish STEPS, quit";

    /// <summary>Nobody sees or acts sooner after a deed.</summary>
    private const float Glance = 0.4f;

    private readonly GameHost game = installed.Host;
    private readonly Hand hand = new(installed.Host);
    private bool isFresh;

    /// <summary>Where pictures without a folder in their name go.</summary>
    public string PictureFolder { get; set; } = "";

    /// <summary>The player or the game wants to end.</summary>
    public bool AreOver => game.QuitRequested;

    /// <returns>What was wrong with the line; nothing when it was done.</returns>
    public string Do(string line)
    {
        try
        {
            return TryDo(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), line) ? "" : $"\"{line}\" makes no sense. There are: {Known}.";
        }
        catch (Exception error)
        {
            return $"The game failed: {error.ToString().ReplaceLineEndings(" ")}";
        }
    }

    private bool TryDo(string[] words, string line)
    {
        if (words is [] or ["#", ..])
            return true;
        if (isFresh && words[0] is not ("wait" or "strip"))
            hand.Wait(Glance);
        isFresh = words[0] is not ("wait" or "strip" or "picture");
        var numbers = words.Skip(1).Select(Number).OfType<float>().ToArray();
        switch (words[0], numbers)
        {
            case ("click", [var x, var y]): Move(x, y).Press().Release(); break;
            case ("rightclick", [var x, var y]): Move(x, y).RightClick(); break;
            case ("move", [var x, var y]): Move(x, y); break;
            case ("press", [var x, var y]): Move(x, y).Press(); break;
            case ("release", []): hand.Release(); break;
            case ("drag", [var x, var y, _, _, ..]) when numbers.Length % 2 == 0: Drag(Move(x, y).Press(), numbers); break;
            case ("wheel", [var notches]): hand.Wheel(notches); break;
            case ("wait", [var seconds]): hand.Wait(seconds); break;
            case ("key", _) when words.Length == 2 && KeyNamed(words[1]) is { } key: hand.Tap(key); break;
            case ("type", _) when words.Length > 1: Type(line.Trim()["type ".Length..]); break;
            case ("language", _) when words.Length == 2: LocalizationManager.Show(words[1]); break;
            case ("paste", []): game.Input.TextTyped(installed.Clipboard); break;
            case ("picture", _) when words.Length == 2: game.TakeWithPointer().Save(FileAt(words[1])); break;
            case ("strip", [var seconds]) when words.Length == 3: game.TakeStrip(hand, seconds).Save(FileAt(words[1])); break;
            case ("finish", []): Follow(int.MaxValue); break;
            case ("finish", [var steps and >= 1]): Follow((int)steps); break;
            case ("quit", []): game.QuitRequested = true; break;
            default: return false;
        }
        return true;
    }

    private Hand Move(float x, float y) => hand.MoveTo(game.Screen.FromPixels(x, y));

    /// <summary>Plays on by hints.</summary>
    private void Follow(int steps)
    {
        hand.Wait(Glance);
        new SelfPlayer(new LevelRun(game, hand)).Play().Take(steps).LastOrDefault();
    }

    private void Drag(Hand holding, float[] places)
    {
        for (var i = 2; i < places.Length; i += 2)
            holding.DragTo(game.Screen.FromPixels(places[i], places[i + 1]));
        holding.Release();
    }

    // A keyboard reports the key, and then the letter.
    private void Type(string text)
    {
        foreach (var letter in text.EnumerateRunes())
        {
            if (KeyNamed(letter.ToString()) is { } key)
                hand.Tap(key);
            hand.Type(letter.ToString());
        }
    }

    private string FileAt(string name) => Path.GetFullPath(name, PictureFolder);

    private static Key? KeyNamed(string name) =>
        Enum.TryParse<Key>(char.IsAsciiDigit(name[0]) ? $"D{name}" : name, ignoreCase: true, out var key) && Enum.IsDefined(key) ? key : null;

    private static float? Number(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : null;
}
