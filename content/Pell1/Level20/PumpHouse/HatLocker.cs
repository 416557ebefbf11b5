using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_20;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving ducks = null!;

    private void AtHatLocker()
    {
        var (open, shut) = (pumpHouse.Part(PumpRoom.LockerOpen).Hidden(), pumpHouse.Part(PumpRoom.LockerShut));
        var locker = ZoomShot(7, pumpHouse.Area("locker", PumpRoom.LockerAt), HatLocker.Ground);
        locker.Area("four ducks and a pump", 728, 140, 270, 400).Says("Pell_L20_Photo");
        locker.Area("boot", 110, 450, 230, 300).Says("Pell_L20_OneBoot");
        locker.Area("loaf and flask", 930, 505, 260, 270).Says("Pell_L20_DucksLunch");
        var opens = StepsIn(4, locker);
        var (handle, plate) = (locker.Collectable(PumpHandle, HatLocker.Handle).Hidden(), locker.Collectable(ReedPlate, HatLocker.Plate).Hidden());
        var door = locker.Part(HatLocker.Door);
        var wheels = new DuckKeypad();
        ducks = Riddle(1, locker, wheels, tips: 0).Lacks("Pell_L20_NoDucks");
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Vanish(door, 0.1f, 0.8f)).Hides(ducks, shut).Shows(open, handle, plate);
        wheels.Board.OnCompleted.Calls(script.BG2OnBoxSolvingCompleted);
        ducks.Clue(Zoom(4).Opened).KnownAs("SeeGauges");
    }
}

/// <summary>Whose hat is it? In the gauge glasses each duck swims at a mark, and here they can be let up and down.</summary>
public sealed class DuckKeypad() : Keypad("3715", LevelManager_20.DuckKeypadSolved, hint: 24)
{
    private static readonly (Sculpture Hat, float Size)[] Hats = [(Finds.Bowler, 4.6f), (Finds.Cap, 5.8f), (Finds.HairBow, 5.2f), (Finds.Crown, 5.4f)];

    protected override bool HasColumns => true;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Columns("duck-swims", new(92, 166, 190), (p, x, y) => p.PutAt(Finds.RubberDuck.Seen(-20, 6), x, y, 2.8f, Footing.Free));

    protected override Painting Plate { get; } = PlateOf("ducks-plate", Mood.Board, Makings.Glaze(new(92, 178, 152)), 4, (p, i, x, y) =>
    {
        p.Plaque(x, y - 6, Makings.White, _ => { }, 138);
        p.PutAt(Hats[i].Hat.Seen(0, 12), x, y + 34, Hats[i].Size, Footing.Free);
    }, floor: new(240, 194, 108), relief: "plastic-duck", body: KeypadBody.Scallops);
}

/// <summary>Somebody has gone home by another way, and left a red handle where his hat should be.</summary>
internal sealed class HatLocker() : PumpView(250, 500, centimetre: 13, above: 8, far: 200)
{
    private static readonly HatLocker View = new();
    public static Painting Ground { get; } = View.Background("hat-locker-near");
    public static Painting Handle { get; } = View.Part("pump-handle-on-the-hook");
    public static Painting Plate { get; } = View.Part("plate-with-a-reed");

    /// <summary>Seen around the plate of its lock.</summary>
    public static Painting Door { get; } = BoardPlate.Of("hat-locker-door", PumpView.Light, p =>
    {
        Material olive = new(new(124, 140, 84), Grain.Metal, 1, 0.5f, 0.2f);
        p.Shape(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), olive, depth: 0);
        p.Plate(Paths.Rect(14, -30, 1232, 920), olive.Lit(0.04f), 16, 7);
        for (var i = 0; i < 3; i++)
            p.Plate(Paths.Rect(330, 16 + i * 18, 600, 9), olive.Lit(-0.3f), 4, 2);
        for (var i = 0; i < 3; i++)
            p.Plate(Paths.Rect(330, 802 + i * 18, 600, 9), olive.Lit(-0.3f), 4, 2);
    });

    /// <summary>As it stands in the pump house, for the doors of a <see cref="Furniture.TinLocker"/>.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        Material olive = new(new(124, 140, 84), Grain.Metal, 1, 0.5f, 0.1f);
        c.Feet(Makings.Dark, 46, 42, 4);
        c.Case(olive, new(0, -92, 0), new(48, 172, 44), 2.4f);
        foreach (var (top, foot) in new[] { (-176f, -142f), (-52, -8) })        // only one compartment is his
        {
            c.Block(olive.Lit(0.08f), new(0, (top + foot) / 2, 4), new(43, foot - top, 38), 1.2f);
            for (var i = 0; i < 3; i++)
                c.Block(olive.Lit(-0.3f), new(0, top + 9 + i * 5, 23.4f), new(22, 2, 1), 0.4f);
        }
        c.Block(new(new(236, 222, 184), Grain.Paper), new(9, -100, -18), new(17, 22, 0.8f), 0.3f);
        c.Block(new(new(120, 170, 176), Grain.Paper), new(9, -102, -17.4f), new(14, 14, 0.8f), 0.3f);
        foreach (var (thing, x, z, turn, size) in new (Sculpture, float, float, float, float)[] { (Finds.Boot, -13, 2, 40, 0.9f), (Finds.Loaf, 9, 8, 24, 0.7f), (Finds.Flask, 15, -6, 0, 0.8f) })
            using (c.At(x, -53, z, turn, scale: size))
                c.Put(thing);
    });

    protected override void Build(Set set)
    {
        const float shelf = 26;
        Material olive = new(new(124, 140, 84), Grain.Metal, 1, 0.5f, 0.1f);
        set.Shape(c =>
        {
            c.Block(olive.Lit(-0.3f), new(0, 0, -24), new(106, 84, 3), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(olive.Lit(-0.14f), new(side * 46, 0, -2), new(4, 84, 46), 1);
            foreach (var y in new[] { shelf + 1.5f, -30 })
                c.Block(olive, new(0, y, -3), new(90, 3, 42), 1);
            c.Bend(Makings.Brass, 1.1f, 0.9f, 0, new(18, -20, -22), new(18, -17, -14), new(19, -21, -10));
            foreach (var x in new[] { -19.6f, -11.6f })                // a fork for two: the knob lies on it
                c.Bend(Makings.Brass, 1.1f, 0.9f, 0, new(x, -18.6f, -22), new(x, -17.6f, -8), new(x, -21.4f, 0));
            c.Block(new(new(236, 222, 184), Grain.Paper), new(20, -2, -22), new(22, 28, 0.8f), 0.3f);        // a photograph: four ducks and a pump
            c.Block(new(new(120, 170, 176), Grain.Paper), new(20, -4, -21.4f), new(18, 18, 0.8f), 0.3f);
            for (var i = 0; i < 4; i++)
                using (c.At(13.6f + i * 4.3f, -0.4f, -20.6f, scale: 0.2f))
                    PumpClay.Duck(c, i);
        });
        set.Put(Finds.Boot, -34, shelf, -8, 40, scale: 0.8f);
        set.Put(Finds.Loaf, 32, shelf, 4, 24, scale: 0.7f);
        set.Put(Finds.Flask, 36, shelf, -12, 0, scale: 0.7f);
        set.Put(Finds.Lantern, -30, -31.6f, -8, 10, scale: 0.5f);
        set.Apart("pump-handle-on-the-hook", PumpClay.Handle, -17, 14, -6, 0, 0, 4, 0.94f);
        set.Apart("plate-with-a-reed", StationPlates.Reed, 6, shelf, 4, -8, -16);
    }
}
