using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private Puzzle birds = null!;

    /// <summary>Brass birds on five wires, and one gap.</summary>
    private void AtKitchenDoor()
    {
        var toKitchen = square.Way("kitchen door", kitchen, 230, 400, 190, 420).Hidden();
        var shut = square.Part(SquareRoom.KitchenDoor);
        var door = ZoomShot(15, square.Area("shut kitchen door", SquareRoom.KitchenDoor.Area), KitchenDoor.Ground);
        var fit = StepsIn(10, door);
        var (odds, peace) = (door.Part(KitchenDoor.AtOdds), door.Part(KitchenDoor.AtPeace).Hidden());
        var last = door.Part(KitchenDoor.LastBird).Hidden();
        door.Area("slot for letters", 470, 800, 320, 60).Says("Pell_L18_LetterSlot");
        var wires = door.Area("birds on wires", KitchenDoor.Wires).Hidden();
        var open = door.Part(KitchenDoor.Open).Hidden();
        fit.Drop(BrassBird, KitchenDoor.Wires).Says(Line(16)).Sounds(InterfaceSounds.BrassLatch).Plays(0.9f, clip => clip.Appear(last, 0, 0.2f).At(0.3f, Sound(SquareSounds.Birds[4]).Play).At(0.5f, Sound(SquareSounds.Birds[6]).Play)).Shows(wires);
        fit.Automatic().Plays(2.6f, clip =>
        {
            clip.Hide(odds).Hide(last).Show(peace).Appear(open, 1.3f, 2.1f).At(1.3f, Sound(HouseSounds.DoorOpen).Play);
            for (var bird = 0; bird < 5; bird++)
                clip.At(0.1f + bird * 0.18f, Sound(SquareSounds.Birds[bird * 2]).Play);
        }).Hides(wires, door, shut).Shows(toKitchen).ThenCloses().Completed.Says(Line(17));
        birds = Puzzle(2, wires, WiresBoard.Ground, new WiresBoard()).Tips("Pell_L18_Hint_Birds", "Pell_L18_Hint_Birds_2");
        birds.Says(birds.Manager.OnPuzzleOpened, "Pell_L18_Hint_Birds");
        birds.Solved.Calls(script.Puzzle2Skip);
    }
}

/// <summary>Blue boards, and on them a lock that sings.</summary>
internal sealed class KitchenDoor() : SquareNear(320, 600, centimetre: 11, above: 0, far: 420)
{
    /// <summary>Of the mosaic beside that of its board, and how far apart the birds sit and the wires are.</summary>
    private const float Size = 0.86f, Column = 7 * Size, Row = 12.8f * Size;

    private static readonly KitchenDoor View = new();
    public static Painting Ground { get; } = View.Background("kitchen-door-near");
    public static Painting AtOdds { get; } = View.Part("birds-at-odds");
    public static Painting AtPeace { get; } = View.Part("birds-at-peace");
    public static Painting LastBird { get; } = View.Part("last-brass-bird");
    public static Painting Open { get; } = View.Part("kitchen-door-is-open");

    /// <summary>Where they are in the picture.</summary>
    public static SKRectI Wires { get; } = new(170, 90, 1090, 740);

    protected override void Build(Set set)
    {
        set.Wall(SquareClay.Blue, 0, 42, -2, 118, 84, 7, 3);
        set.Shape(c =>
        {
            foreach (var y in new[] { -38.6f, 36 })
            {
                c.Block(SquareClay.Blue.Lit(-0.14f), new(0, y, 0), new(118, 7, 3), 1);
                for (var i = 0; i < 6; i++)
                    c.Ball(Material.Brass, new(i * 20 - 50, y, 1.8f), 1.1f);
            }
        });
        set.Put(WiresBoard.Evening, 0, -2.6f, 1, scale: Size);
        set.Apart("birds-at-odds", new(c => Sit(c, row => row.Home, isCross: true)), 0, 0, 0);
        set.Apart("birds-at-peace", new(c => Sit(c, row => row.Answer, isCross: false)), 0, 0, 0);
        set.Apart("last-brass-bird", WiresBoard.Bird(4, [0, 4], 1, isCross: true), (7 + 4 - 6) * Column, Y(4), 5, scale: 0.5f);
        set.Shape(c =>        // below: a letter box for very flat breakfasts
        {
            c.Block(Material.Brass, new(0, 36, 2.4f), new(26, 4.6f, 1.4f), 0.8f);
            c.Block(Makings.Dark, new(0, 36, 3), new(21, 1.6f, 1), 0.3f);
        });
        set.Apart("kitchen-door-is-open", new(c =>
        {
            Material warm = new(new(255, 204, 128), Grain.Plaster);
            c.Block(warm, new(0, 0, 16), new(130, 96, 2), 0.5f);
            for (var i = 0; i < 70; i++)
                c.Block(warm.Lit(i * 5 % 4 * 0.04f - 0.08f), new(i % 10 * 11 - 44, i / 10 * 11 - 42, 17.4f), new(10.4f, 10.4f, 1), 0.6f);
            for (var i = 0; i < 7; i++)
                using (c.At(i * 10 - 22, -44, 21 + i % 2 * 3, roll: i % 3 * 4 - 4, scale: 0.9f))
                {
                    c.Rod(Makings.Steel, 0.9f, 0.9f, 0, default, new(0, 26 + i * 7 % 13, 0));
                    c.Ball(Makings.Steel, new(0, 30 + i * 7 % 13, 0), new Vector3(5.4f, 4.6f, 4));
                }
            c.Block(SquareClay.Cream, new(12, 27, 24), new(90, 4, 18), 1);
            c.Block(SquareClay.Blue.Lit(0.1f), new(12, 40, 22), new(88, 24, 14), 1);
            foreach (var (thing, x, size) in new[] { (Finds.Pot, -16f, 0.9f), (Finds.Milk, 6, 0.8f), (Finds.Carrot, 22, 0.8f), (Finds.SugarBowl, 40, 0.8f) })
                using (c.At(x, 25, 24, scale: size))
                    c.Put(thing);
            for (var i = 0; i < 2; i++)         // the door itself, seen from its edge
                c.Block(SquareClay.Blue.Lit(i * 0.08f), new(-52 + i * 9, 0, 30 - i * 6), new(9, 96, 5), 1);
        }), 0, 0, 0);
    }

    /// <summary>All of them; before they agree the last one of the last wire is missing.</summary>
    private static void Sit(Clay c, Func<(int[] Birds, int Home, int Answer, int Highest), int> first, bool isCross)
    {
        foreach (var (number, row) in WiresBoard.Rows.Index())
            foreach (var bird in row.Birds.Where(bird => !isCross || number < 4 || bird < row.Birds[^1]))
                using (c.At((first(row) + bird - 6) * Column, Y(number), 5, scale: 0.5f))
                    c.Put(WiresBoard.Bird(bird, row.Birds, bird * 7 + number, isCross));
    }

    /// <summary>Where a wire hangs.</summary>
    private static float Y(int row) => (row - 2) * Row - 0.6f;
}
