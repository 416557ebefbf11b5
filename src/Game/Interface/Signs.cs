using System.Reflection;

namespace BrindleCove.Game.Interface;

/// <summary>The one-colour symbols that pages can show. The bake takes the drawing of each by its name from the package @iconify-json/game-icons.</summary>
public static class Signs
{
    public const string
        Again = "anticlockwise-rotation", Awards = "laurels", Bag = "shopping-bag", Ball = "plain-circle", Bin = "trash-can", Book = "open-book", BrokenHeart = "broken-heart", Camera = "photo-camera", Candle = "candle-flame",
        Challenge = "crossed-swords", Chat = "talk", Checklist = "checklist", Clockwise = "clockwise-rotation", Close = "cancel", Cloud = "cloud-download", Coins = "two-coins",
        Cog = "cog", Controller = "gamepad", Cup = "trophy-cup", Door = "exit-door", Expand = "expand", Feather = "feather", Film = "film-projector", Friends = "three-friends", Gift = "present", Globe = "world",
        Heart = "hearts", House = "house", Lantern = "lantern-flame", Lens = "magnifying-glass", Letter = "love-letter", Link = "linked-rings", Loading = "save-arrow", Lock = "padlock", Map = "treasure-map",
        Music = "musical-notes", Needle = "sewing-needle", News = "scroll-unfurled", Newsreel = "film-strip", Open = "padlock-open", Over = "vertical-flip", Pause = "pause-button", Pencil = "pencil", Person = "person", Phone = "smartphone", Puzzle = "puzzle",
        Skip = "fast-forward-button", Sound = "sound-on", Speaker = "speaker", Star = "round-star", Tick = "check-mark", Toys = "ball-pyramid", Trophy = "trophy", Unplugged = "unplugged", Watch = "stopwatch";

    /// <summary>Arrows, which are drawn here. In languages that read from right to left next and back change sides.</summary>
    public const string Next = "@next", Back = "@back", Up = "@up", Down = "@down";

    /// <summary>One more and one less of something. They are drawn here too.</summary>
    public const string Plus = "@plus", Minus = "@minus";

    /// <summary>Those that the bake must supply.</summary>
    public static IReadOnlyList<string> FromPackage { get; } =
    [
        .. typeof(Signs).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => field.IsLiteral).Select(field => (string)field.GetRawConstantValue()!)
            .Where(name => name[0] != '@'),
        .. Orvel_Kestrin.Avatar.All,
    ];
}
