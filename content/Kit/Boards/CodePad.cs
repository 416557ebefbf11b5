using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A lock on which a code is typed: on the keys of a telephone, of a computer, of whatever asks for it. The thing itself is painted in its
/// close-up, and a level says how.
/// </summary>
/// <param name="code">Its digits.</param>
/// <param name="marker">Stored when it opens.</param>
public abstract class CodePad(string code, string marker) : SolvingDesign
{
    /// <summary>Room around a painted key for its shadow.</summary>
    public const int KeyMargin = 20;

    /// <summary>Asks the question: a window for each digit, and signs that tell what is wanted.</summary>
    protected abstract Painting Plate { get; }

    /// <summary>What stands in a window before anything was typed, and then each digit from 0. Made by <see cref="FacesOf"/>.</summary>
    protected abstract IReadOnlyList<Painting> Faces { get; }

    /// <summary>The keys from 0 to 9, and the one that deletes, each where it was painted.</summary>
    protected abstract IReadOnlyList<Painting> Keys { get; }

    /// <summary>The middle of a window.</summary>
    protected abstract SKPoint Window(int number);

    /// <summary>A key of a keyboard, with its digit or the arrow that deletes.</summary>
    public static void PaintKey(Painter p, SKRect key, int number, Material enamel, SKColor ink)
    {
        p.Shadow(key, 6, radius: 14);
        p.Form(key, enamel, 14);
        if (number < 10)
            p.Text($"{number}", key.MidX, key.MidY + 17, 48, ink);
        else
            p.Line(Paths.Parse("M20 0L-20 0M-4 -16L-20 0L-4 16", key.MidX, key.MidY), ink, 7);
    }

    /// <param name="size">Of a digit.</param>
    protected static IReadOnlyList<Painting> FacesOf(string name, int size, SKColor light) =>
    [
        Cutout.Of($"{name}-empty", size, size, p => p.Fill(Paths.Rect(size * 0.3f, size * 0.84f, size * 0.4f, size * 0.06f), light.Fade(0.5f), 3), brightness: 1),
        .. Enumerable.Range(0, 10).Select(digit => Cutout.Of($"{name}-{digit}", size, size, p => p.Text($"{digit}", size / 2f, size * 0.8f, size * 0.86f, light), brightness: 1)),
    ];

    /// <summary>The rules, for a lock that has some of its own.</summary>
    protected virtual CodeBoard AddBoard() => Field.Add<CodeBoard>();

    protected override void Arrange()
    {
        Put(Plate);
        var board = AddBoard();
        (board.Marker, board.AudioManager, board.WinSound) = (marker, Audio(InterfaceSounds.SmallClick, InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        var size = Faces[0].Width;
        for (var i = 0; i < code.Length; i++)
        {
            var place = Spot($"place {i}", Window(i), size).Add<CycleCell>();
            place.Looks = [.. Faces.Select((face, sign) => Put($"sign {sign}", face, new(size / 2f, size / 2f), on: place.Object))];
            place.Answer = code[i] - '0' + 1;
        }
        for (var digit = 0; digit < 10; digit++)
            Key(digit, $"code-key-{digit}").Object.Add<CodeKey>().Sign = digit;
        Key(10, "code-delete").Clicked.Calls(board.Delete);
    }

    private PushButton Key(int number, string name)
    {
        var area = Keys[number].Area;
        var key = Button(Keys[number], new(area.MidX, area.MidY));
        (key.Object.Name, key.Object.Require<Image>().HitMargin) = (name, -KeyMargin);
        return key;
    }
}
