using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>A lock on which a code is typed: a row of dark windows, and a key for each sign. A level derives its own.</summary>
/// <param name="code">A digit for each window: the number itself, or the places of the signs from 0.</param>
/// <param name="marker">Stored when it opens.</param>
/// <param name="signs">Signs of the icon package; without any the keys bear digits.</param>
public abstract class CodePad(string code, string marker, params string[] signs) : SolvingDesign
{
    private const float Across = 150, NarrowAcross = 126, RowY = 290, KeysY = 510;
    private const int KeysInRow = 5, KeySize = 118, WindowWidth = 116, WindowHeight = 140;

    private static readonly SKColor Light = new(255, 206, 120);

    private static readonly Painting Empty = Face("empty", p => p.Fill(Paths.Rect(WindowWidth / 2f - 22, WindowHeight - 34, 44, 6), Light.Fade(0.35f), 3));

    private int Keys => signs.Length == 0 ? 10 : signs.Length;

    /// <summary>Made by <see cref="PlateOf"/>.</summary>
    protected abstract Painting Plate { get; }

    /// <param name="above">Paints what stands above a window, about a place.</param>
    protected static Painting PlateOf(string name, Mood mood, Material metal, int windows, Action<Painter, int, float, float> above) => BoardPlate.Of(name, mood, p =>
    {
        var plate = Paths.Rect(170, 60, 920, 740);
        p.Plate(plate, metal, 34, 7);
        p.Rivets(plate, 34, 9, metal);
        for (var i = 0; i < windows; i++)
        {
            var middle = Window(i, windows);
            var window = Paths.Rect(middle.X - WindowWidth / 2f, middle.Y - WindowHeight / 2f, WindowWidth, WindowHeight);
            p.Plate(window.Shrink(-9), Material.Brass, 16, 3);
            p.Fill(window, new(30, 26, 36), 10);
            p.Hollow(window, 10);
            above(p, i, middle.X, 150);
        }
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<CodeBoard>();
        (board.Marker, board.HasDigits) = (marker, signs.Length == 0);
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.SmallClick, InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        Painting[] faces = [Empty, .. signs.Length == 0 ? Enumerable.Range(0, Keys).Select(Digit) : signs.Select(Sign)];
        for (var i = 0; i < code.Length; i++)
        {
            var place = Spot($"place {i}", Window(i, code.Length), WindowHeight).Add<CycleCell>();
            place.Looks = [.. faces.Select((face, sign) => Put($"sign {sign}", face, new(WindowHeight / 2f, WindowHeight / 2f), on: place.Object))];
            place.Answer = code[i] - '0' + 1;
        }
        for (var i = 0; i < Keys; i++)
        {
            // As on a telephone, 0 comes last.
            var sign = signs.Length == 0 ? (i + 1) % 10 : i;
            var middle = new SKPoint(630 + (i % KeysInRow - (Math.Min(KeysInRow, Keys - i / KeysInRow * KeysInRow) - 1) / 2f) * Across, KeysY + i / KeysInRow * Across);
            Button(signs.Length == 0 ? Knobs.Letter($"code-key-{sign}", KeySize, Knobs.Claret, $"{sign}") : Knobs.Sign($"code-key-{signs[sign]}", KeySize, Knobs.Claret, signs[sign], 0.85f), middle)
                .Object.Add<CodeKey>().Sign = sign;
        }
        Button(Knobs.Arrow("code-delete", 76, 270), new(Window(code.Length, code.Length).X - 20, RowY)).Clicked.Calls(board.Delete);
    }

    private static Painting Digit(int digit) => Face($"{digit}", p => p.Text($"{digit}", WindowWidth / 2f, WindowHeight / 2f + 34, 100, Light));

    private static Painting Sign(string sign) => Face(sign, p => p.Print($"game-icons:{sign}", WindowWidth / 2f, WindowHeight / 2f, 84, Light));

    private static Painting Face(string name, Action<Painter> draw) => Cutout.Of($"code-face-{name}", WindowWidth, WindowHeight, draw, brightness: 1);

    private static SKPoint Window(int number, int count) => new(630 + (number - (count - 1) / 2f) * (count > 4 ? NarrowAcross : Across), RowY);
}
