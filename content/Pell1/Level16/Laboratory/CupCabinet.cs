using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private Solving cups = null!;

    private void AtCupCabinet()
    {
        var cabinet = ZoomShot(33, laboratory.Area("glass cabinet", 1272, 440, 166, 360), CupCabinet.Ground);
        var guests = cabinet.Group("mouse and worm").Hidden();
        guests.Area("cheese", 210, 640, 240, 170).AlsoTouchedAt(SkiaSharp.SKRectI.Create(890, 280, 160, 170)).Says("Pell_L16_Taken");
        var (milk, berries) = (cabinet.Collectable(Milk, CupCabinet.MilkInside).Hidden(), cabinet.Collectable(Berries, CupCabinet.BerriesInside).Hidden());
        var (door, solved) = (cabinet.Part(CupCabinet.DoorOfCups), cabinet.Part(CupCabinet.NineTurnedOver).Hidden());
        var order = new CupsBoard();
        cups = Riddle(4, cabinet, order, tips: 8);
        cups.Clue(Step(23, 0)).Hides(cups.Area("nine cups and no order", 60, 40, 1140, 780).Says("Pell_L16_WhichCup"));
        cups.Solved.Calls(script.Solve, LevelManager_16.CupsSolved);
        order.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L16_WrongCup");
        laboratory.FromAfar(1259, 473, width: 203, milk, berries, door, solved);
        laboratory.FromAfar(1259, 473, width: 203, cups);
        door.Object.Box!.MovePivot(new(0, 0.5f));
        solved.Object.Box!.MovePivot(new(0, 0.5f));
        StepsIn(24, cabinet).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.3f, clip => clip.Show(solved).Vanish(cups, 0, 0.05f).Hide(door, 0.05f).Show(milk).Show(berries)
            .Scale(solved, new Vector2(0.06f, 1), 0.3f, 1.1f, Ease.InOutSine).Vanish(solved, 1, 1.2f)).Hides(cups, door).Shows(guests);
    }
}

/// <summary>A door full of cups, and behind it what has to stay cool.</summary>
internal sealed class CupCabinet() : SmallSet(LabLight.Cabin, centimetre: Centimetre, above: 0, far: Far)
{
    private const float Centimetre = 11.5f, Far = 240, Front = 19;

    private static readonly CupCabinet View = new();
    public static Painting Ground { get; } = View.Background("cup-cabinet");
    public static Painting MilkInside { get; } = View.Part("milk-in-the-cabinet");
    public static Painting BerriesInside { get; } = View.Part("berries-in-the-cabinet");
    public static Painting DoorOfCups { get; } = View.Part("door-of-cups");
    public static Painting NineTurnedOver { get; } = View.Part("nine-turned-over");

    /// <summary>Where the foot of a cup is, in pixels of the picture.</summary>
    public static SkiaSharp.SKPoint FootOf(int place)
    {
        var (at, size) = (Foot(place), Centimetre * Far / (Far - Front - 4));
        return new(CloseUp.Width / 2f + at.X * size, CloseUp.Height / 2f + at.Y * size);
    }

    private static Vector2 Foot(int place) => new(place % 3 * 21 - 21, place / 3 * 22 - 13.4f);

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 1360, 620);

    protected override void Build(Set set)
    {
        set.Put(Inside, 0, 0, 0);
        set.Apart("milk-in-the-cabinet", LabFinds.Milk, -13, 1.8f, 3, scale: 1.2f);
        set.Apart("berries-in-the-cabinet", LabFinds.Berries, 9, 1.8f, 3, scale: 1.2f);
        set.Apart("door-of-cups", new(Door), 0, 0, Front);
        set.Apart("nine-turned-over", new(c =>
        {
            Door(c);
            foreach (var (place, stripe) in CupsBoard.Places.Index())
                using (c.At(Foot(place).X, Foot(place).Y - 13.5f, 4, roll: 180, scale: 1.5f))
                    LabFurniture.Cup(c, stripe, handle: -1);
        }), 0, 0, Front);
    }

    /// <summary>About the middle of its door.</summary>
    public static Sculpture Inside { get; } = new(c =>
    {
        c.Block(LabFurniture.Teal, default, new(90, 82, 26), 2);
        c.Block(LabFurniture.Teal.Lit(-0.3f), new(0, 0, 8), new(76, 68, 26), 1, cut: true);
        c.Block(LabFurniture.Teal.Lit(-0.1f), new(0, 3, 3), new(76, 2.4f, 18), 0.6f);
        c.Block(LabFurniture.Teal.Lit(0.1f), new(0, 33, 4), new(76, 3, 20), 0.6f);
        foreach (var (thing, x, y, z, turn, size) in new (Sculpture, float, float, float, float, float)[]
        {
            (Finds.Cheese, -26, 31.4f, 4, 20, 0.9f), (Finds.Honey, 26, 31.4f, 3, -10, 0.9f), (Finds.Butter, 0, 31.4f, 5, 10, 0.9f), (Finds.Apple, 29, 1.8f, 4, 0, 1), (Finds.Lemon, -31, 1.8f, 4, 0, 0.8f), (Finds.EggCup, -16, 1.8f, -2, 0, 0.9f), (Finds.Pear, 4, 1.8f, -1, 20, 0.8f), (Finds.Carrot, 17, 1.8f, 0, 30, 0.7f),
        })
            using (c.At(x, y, z, turn, scale: size))
                c.Put(thing);
    });

    private static void Door(Clay c)
    {
        var wood = LabFurniture.Wood;
        for (var i = 0; i < 5; i++)
            c.Block(wood.Lit(i % 2 * 0.05f - 0.05f), new(i * 15.6f - 31.2f, 0, -3.4f), new(15.4f, 74, 2.4f), 0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(LabFurniture.Teal.Lit(0.08f), new(side * 38, 0, -2.4f), new(5, 80, 5), 1);
            c.Block(LabFurniture.Teal.Lit(0.08f), new(0, side * 37.6f, -2.4f), new(80, 5, 5), 1);
            c.Ball(Material.Brass, new(-39, side * 24, 0.6f), new Vector3(1.6f, 4, 1.4f));
        }
        c.Ball(Material.Brass, new(38, 2, 2), 2.2f);
        for (var place = 0; place < 9; place++)
        {
            c.Block(wood.Lit(0.12f), new(Foot(place).X, Foot(place).Y + 1, 3), new(17, 2, 11), 0.7f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Material.Brass, new(Foot(place).X + side * 6, Foot(place).Y + 1, 8.6f), 0.7f);
        }
        using var bird = c.At(38, -9, 0.6f, roll: 38, scale: 0.045f);
        c.Cut(Material.Brass, Engraving.SwallowOutline, 20, 2);
    }
}
