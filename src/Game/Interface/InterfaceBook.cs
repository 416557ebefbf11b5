using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>The outline of a symbol as an SVG path in a square of 512 units.</summary>
public sealed record SignShape(string Name, string Path);

/// <summary>Carries the symbols and sounds of the interface in its bundle.</summary>
public sealed class InterfaceBook : Component
{
    /// <summary>The template that holds the book.</summary>
    public const string Template = "Interface";

    public List<SignShape> Signs { get; set; } = [];
    public List<SoundClip> Sounds { get; set; } = [];
}

/// <summary>What a running game has read from the book. It is opened when the first symbol is shown or the first sound heard.</summary>
internal sealed class InterfaceStore
{
    private const float SignSize = 512;

    private readonly Dictionary<string, SoundClip> sounds = [];
    private readonly Dictionary<string, SKPath> signs = new()
    {
        [Signs.Next] = Arrow(0), [Signs.Down] = Arrow(90), [Signs.Back] = Arrow(180), [Signs.Up] = Arrow(270),
        [Signs.Plus] = SKPath.ParseSvgPathData("M-.08-.4H.08V-.08H.4V.08H.08V.4H-.08V.08H-.4V-.08H-.08Z"),
        [Signs.Minus] = SKPath.ParseSvgPathData("M-.4-.08H.4V.08H-.4Z"),
    };

    private bool isRead;

    public static InterfaceStore Of(GameHost host)
    {
        var store = host.State<InterfaceStore>();
        if (!store.isRead)
            store.Read(host);
        return store;
    }

    /// <summary>The symbol, 1 unit large and centred; none if the bundle lacks it.</summary>
    public SKPath? Sign(string name) => signs.GetValueOrDefault(name);

    public SoundClip? Sound(string name) => sounds.GetValueOrDefault(name);

    private void Read(GameHost host)
    {
        isRead = true;
        if (host.Scenes.Make(InterfaceBook.Template)?.Get<InterfaceBook>() is not { } book)
        {
            host.Log.Warning($"There is no template '{InterfaceBook.Template}': buttons have neither symbols nor sounds. Bake it.");
            return;
        }
        var toUnit = SKMatrix.CreateScale(1 / SignSize, 1 / SignSize).PreConcat(SKMatrix.CreateTranslation(-SignSize / 2, -SignSize / 2));
        foreach (var sign in book.Signs)
        {
            var path = SKPath.ParseSvgPathData(sign.Path);
            path.Transform(toUnit);
            signs[sign.Name] = path;
        }
        foreach (var sound in book.Sounds)
            sounds[sound.Name] = sound;
    }

    private static SKPath Arrow(float degrees)
    {
        using var pencil = Brush.Pencil(Colour.White, 0.15f);
        var path = pencil.GetFillPath(Shapes.Arrow);
        path.Transform(SKMatrix.CreateRotationDegrees(degrees));
        return path;
    }
}
