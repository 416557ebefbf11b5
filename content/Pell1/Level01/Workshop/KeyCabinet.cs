using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtKeyCabinet()
    {
        var openInRoom = workshop.Part(WorkshopRoom.KeyCabinetOpen).Hidden();
        var cabinet = ZoomShot(30, workshop.Area("key cabinet", 1010, 300, 130, 170).Says("Pell_L1_Inter_27"), KeyCabinet.Ground)
            .Shows(openInRoom);
        cabinet.Record.CanClick = false;
        var steps = StepsIn(27, cabinet);
        var key = cabinet.Collectable(CarKey, KeyCabinet.CarKey).Hidden();
        key.Hides(grandfather).Shows(dawn).Taken.Calls(script.IsCarKeyHasCollected);
        var door = cabinet.Part(KeyCabinet.ShutDoor);
        var sign = cabinet.Part(KeyCabinet.Sign);
        var view = ZoomShot(37, cabinet.Over(KeyCabinet.ShutDoor), LockGrounds.WorkshopWall);
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.7f, clip => clip.Show(key).Vanish(door))
            .Hides(sign, view);

        housePath = Riddle(6, view, new HousePath(), tips: 9).AsFound(sign);
        housePath.Manager.CanShowSolvingCanvas = true;
        housePath.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BGInnerSolvingCarSideHintHasViewd");
        housePath.Solved.Calls(script.BG4SolvingCarkeyHasCompleted);
        script.BG4PatternTwoSolving = rules.BG4CarpatterSolving = housePath.Manager;
    }
}

/// <summary>The cabinet in the shape of a house, open: three hooks, and one single key.</summary>
internal sealed class KeyCabinet() : CloseUp(HouseLight.Workshop)
{
    /// <summary>The door is that of the board which opens nearer, a little smaller.</summary>
    private const float DoorScale = 0.84f, DoorTop = 76;

    private static readonly Material Wood = HouseMaterials.WorkshopWood;

    private static readonly (Sculpture Sign, float X, float Y)[] Signs =
        [(Finds.ToyCar, 630, 330), (Finds.Sailboat, 450, 424), (Finds.MantelClock, 810, 424)];

    private static readonly KeyCabinet View = new();
    public static Painting Ground { get; } = View.Background("key-cabinet");
    public static Painting CarKey { get; } = View.Part("key-cabinet-car-key");
    /// <summary>The shut door with the path lock.</summary>
    public static Painting ShutDoor { get; } = View.Part("key-cabinet-door");
    /// <summary>The same before anybody has drawn on it.</summary>
    public static Painting Sign { get; } = View.Part("key-cabinet-sign");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Hollow(Whole, 90, strength: 0.6f);
            using (var house = Door(26))
                p.Form(house, Wood.Lit(-0.1f), 8, 26, upright: true);
            using (var inside = Door(0))
            {
                p.Shape(inside, Material.Velvet.Of(new(52, 84, 72)));
                p.Hollow(inside, 70);
                p.Sink(inside, 7);
            }
            Roof(p);
            foreach (var (sign, x, y) in Signs)
                Hook(p, sign, x, y);
            Shelf(p);
            p.Moulding(new SKRect(290, 770, 970, 806), Wood.Lit(0.1f));
        });
        s.Apart("key-cabinet-car-key", p => p.Put(new Prop(HouseFinds.CarKeyForHook) { Turn = 90 }, 632, 530, 148, Footing.Hanging));
        s.Apart("key-cabinet-door", p =>
        {
            OnTheDoor(p);
            // The house, drawn in one stroke.
            foreach (var (from, to) in HousePath.House)
                p.Line(630 + (HousePath.Corners[from].X - 630) * DoorScale, DoorTop + HousePath.Corners[from].Y * DoorScale,
                    630 + (HousePath.Corners[to].X - 630) * DoorScale,
                    DoorTop + HousePath.Corners[to].Y * DoorScale, new(255, 226, 150), 9);
        });
        s.Apart("key-cabinet-sign", OnTheDoor);
    }

    private static void OnTheDoor(Painter p) => p.Copy(HousePath.Plate, 630 * (1 - DoorScale), DoorTop, DoorScale);

    private static SKPath Door(float wider) =>
        Paths.Polygon([.. new SKPoint[] { new(290, 820), new(290, 330), new(630, 44), new(970, 330), new(970, 820) }
        .Select(corner => new SKPoint(630 + (corner.X - 630) * DoorScale + MathF.Sign(corner.X - 630) * wider,
            DoorTop + corner.Y * DoorScale + (corner.Y > 430 ? wider : -wider)))]);

    /// <summary>A little model over each hook says what its key was for.</summary>
    private static void Hook(Painter p, Sculpture sign, float x, float y)
    {
        p.Put(sign, x, y - 34, 62, Footing.Hanging);
        p.Plate(Paths.Rect(x - 44, y - 32, 88, 12), Material.Brass, 4, 3);
        p.Hook(x, y, 66);
    }

    /// <summary>What else a driver needs.</summary>
    private static void Shelf(Painter p)
    {
        var board = new SKRect(346, 712, 914, 734);
        p.Shadow(board, 24, 0.9f);
        p.Form(board, Wood.Lit(0.08f), 4);
        foreach (var (thing, x, height) in new[] { (Finds.OilCan, 430f, 128f), (Finds.Goggles, 630, 84), (Finds.TreasureMap, 800, 96) })
            p.Put(thing, x, board.Top + 3, height);
    }

    private static void Roof(Painter p)
    {
        foreach (var side in new[] { -1, 1 })
            using (p.In(SKMatrix.CreateScale(side, 1, 630, 0)))
                p.Form("M630 56L990 352L966 392L630 116Z", Material.Mahogany, 6, 16);
        p.Ball(630, 62, 20, Material.Brass);
    }
}
