using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The keys of the hotel on seven hooks. Grooves lead from hook to hook, and the middle one belongs to 48.</summary>
public sealed class KeyRackBoard : PuzzleDesign
{
    private const int Middle = 6;

    /// <summary>Which key hangs on each hook of the ring at first.</summary>
    private static readonly int[] Mixed = [42, 41, 45, 46, 44, 43];

    private static readonly (int From, int To)[] Grooves =
        [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 0), (Middle, 0), (Middle, 2), (Middle, 4)];

    private static readonly SKColor[] Enamels =
        [new(168, 46, 52), new(196, 132, 44), new(74, 126, 84), new(58, 112, 146), new(116, 78, 140), new(190, 92, 66)];

    private static readonly Painting Plate = BoardPlate.Of("key-rack-board-plate", HotelLight.Reception, p =>
    {
        var r = new SKRect(190, 16, 1070, 844);
        p.Plate(r, HotelMaterials.Mahogany.Lit(0.12f), 50, 12);
        p.Sink(r.Shrink(30), 6, 36);
        p.Rivets(r, 44, 13, HotelMaterials.Gold);
        foreach (var (from, to) in Grooves)
        {
            p.Line(Hook(from).X + 2, Hook(from).Y + 4, Hook(to).X + 2, Hook(to).Y + 4, HotelMaterials.Gold.Color.Fade(0.5f), 26);
            p.Line(Hook(from).X, Hook(from).Y, Hook(to).X, Hook(to).Y, Tone.Shade.Fade(0.9f), 22);
        }
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = (Hook(i).X, Hook(i).Y);
            p.Ball(x, y, 62, HotelMaterials.Gold.Lit(-0.1f));
            p.Fill(Paths.Circle(x, y, 50), Tone.Shade);
            p.Sink(Paths.Circle(x, y, 50), 4);
            if (i == Middle)
            {
                p.Text("48", x, y + 19, 56, HotelMaterials.Gold.Color);
                continue;
            }
            // Beside its hook, so that it can be read while a key hangs there.
            var (across, down) = ((x - 630) * 0.36f, (y - 430) * 0.36f);
            p.Plate(Paths.Rect(x + across - 42, y + down - 30, 84, 60), HotelMaterials.Enamel, 12, 3);
            p.Text($"{41 + i}", x + across, y + down + 16, 46, new(92, 54, 40));
        }
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_4.KeyRackBoardSolved, Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        var hooks = Enumerable.Range(0, 7).Select(i => Touchable($"hook {i}", Hook(i), 130, 130).Add<Stop>()).ToList();
        foreach (var (from, to) in Grooves)
        {
            hooks[from].Ways.Add(to);
            hooks[to].Ways.Add(from);
        }
        for (var i = 0; i < Mixed.Length; i++)
        {
            var number = Mixed[i];
            var key = Put($"key {number}", Fob(number), Hook(i), takesHits: true).Object.Add<Walker>();
            (key.Home, key.Answer) = (i, number - 41);
            Glows(key, Knobs.Halo("key-rack-picked", 130, new(255, 204, 112)));
        }
    }

    /// <summary>A tag with its number, and the key behind it.</summary>
    private static Painting Fob(int number) => Cutout.Piece($"key-rack-key-{number}", 150, 150, p =>
    {
        p.Form("M96 12L136 52L128 60L118 50L108 60L100 52L108 42L88 22Z", Material.Brass, 3, 4);
        using var tag = Paths.Circle(72, 80, 52);
        p.Shadow(tag, 7, 0.7f);
        p.Ball(72, 80, 52, HotelMaterials.Gold);
        p.Ball(72, 80, 43, new(Enamels[number - 41], Grain.None, Gloss: 0.3f));
        p.Sink(Paths.Circle(72, 80, 43), 3);
        p.Text($"{number}", 72, 98, 54, new(255, 236, 196));
    });

    private static SKPoint Hook(int number) =>
        new(630 + DeskThings.Hooks[number].X * 282, 430 + DeskThings.Hooks[number].Y * 300);
}
