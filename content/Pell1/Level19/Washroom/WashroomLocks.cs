/*
 * Builds two locked places in the washroom, the towel cabinet and the steel locker, each with a
 * close-up, a keypad and something to take. Solving a keypad runs an automatic step that swaps the
 * shut picture in the room for the open one and brings out the hidden find. The keypad classes
 * give the code and the looks of the locks. TowelCabinet and LockerNear model the close-ups and
 * cut them into a background and separate parts, which are found again by name.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_19;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>
    /// Both are null until AtTowelCabinet and AtSteelLocker have run, whatever the compiler is told
    /// here. Code that uses them has to come after those calls.
    /// </summary>
    private Solving bathers = null!, steam = null!;

    private void AtTowelCabinet()
    {
        // The same furniture twice, as the room shows it: the shut picture is visible and the open
        // one waits hidden until the step swaps them.
        var (shut, open) = (washroom.Part(WashRoom.TowelsShut), washroom.Part(WashRoom.TowelsOpen).Hidden());
        var towels = ZoomShot(41, washroom.Area("towel cabinet", 376, 160, 200, 262).SaysAfterwards("Pell_L19_Towels_Later"), TowelCabinet.Ground);
        var machine = towels.Collectable(SolderMachine, TowelCabinet.Machine).Hidden();
        var wrap = towels.Part(TowelCabinet.Wrap);
        // Three statements, because they need each other: the lock wants the step it sets off, and
        // the clip of that step makes the lock vanish. So the step comes first, then bathers, and
        // the clip last.
        var unwraps = StepsIn(27, towels).Automatic().Sounds(HouseSounds.Cloth).Hides(shut).Shows(open);
        bathers = Lock(5, towels, new BathKeypad(), unwraps).Lacks("Pell_L19_NoCode_Bath");
        // In Shift a positive y goes up, unlike in the sculptures, and offsets count from the
        // resting place. So the towel slips 40 down until 0.9 s, then drops to 330 below while it
        // fades from 1.1 to 1.5 s. The machine is shown under it at the start, and all of it fits
        // into the 1.6 s of the clip.
        unwraps.Plays(1.6f, clip => clip.Vanish(bathers, 0, 0.3f).Show(machine).Shift(wrap, 0, -40, 0.6f, 0.9f).Shift(wrap, -30, -330, 0.9f, 1.5f, Ease.InQuad).Vanish(wrap, 1.1f, 1.5f));
    }

    private void AtSteelLocker()
    {
        var (shut, open) = (washroom.Part(WashRoom.LockerShut), washroom.Part(WashRoom.LockerOpen).Hidden());
        var locker = ZoomShot(39, washroom.Area("steel locker", 1330, 376, 164, 372).SaysAfterwards("Pell_L19_Locker_Later"), LockerNear.Ground);
        Words(locker, ("BetweenShows", 915, 185, 250, 290), ("DressingGown", 70, 185, 340, 560), ("SecondCaptain", 525, 575, 210, 230));
        var key = locker.Collectable(CageKey, LockerNear.Key).Hidden();
        // The key needs no clip: the step shows it together with the open locker. Until then it is
        // hidden and cannot be picked up early.
        steam = Lock(6, locker, new MirrorKeypad(), StepsIn(26, locker).Automatic().Sounds(HouseSounds.DoorOpen).Hides(shut).Shows(open, key)).Lacks("Pell_L19_NoCode_Mirror");
    }
}

/// <summary>Four rubber animals, as they line up in the bath.</summary>
public sealed class BathKeypad() : Keypad("4152", LevelManager_19.BathKeypadSolved, hint: 111)
{
    /// <summary>
    /// C# runs the initializers of a derived class before the constructor of its base, so Plate and
    /// Faces are filled before Keypad's constructor body begins.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("bath-plate", WashRoom.Near, Material.Steel.Of(new(140, 200, 180)), 4, Raised(new(58, 112, 160), "water-drop", "water-drop", "water-drop", "water-drop"), floor: new(240, 226, 192), relief: "bathtub", body: KeypadBody.Scallops);

    /// <summary>
    /// The order counts. A face is known by its place in this list, and the code has nothing but
    /// digits, so moving an animal changes which ones open the cabinet.
    /// </summary>
    private static readonly (string Name, Sculpture Look)[] Bathers =
        [("boat", Finds.Sailboat), ("duck", Finds.RubberDuck), ("frog", RubberAnimals.Frog), ("fish", RubberAnimals.Fish), ("whale", RubberAnimals.Whale), ("crab", RubberAnimals.Crab)];

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Bathers.Select((bather, face) => KeypadPaintings.Face($"bather-{bather.Name}", face, Bathers.Length, (p, i, y) =>
    {
        var look = Bathers[i].Look.Seen(0, 6);
        // Fits a look into a box 100 wide and 84 high without distorting it. One that is 200 by
        // 100 gets 100 * 100 / 200 = 50 and is put at y + 25; a square one would get 100, is held
        // at 84 and is put at y + 42.
        var high = MathF.Min(84, 100 * look.Bounds.Height / look.Bounds.Width);
        p.Put(look, KeypadPaintings.Width / 2f, y + high / 2, high, Footing.Lying);
    }))];
}

/// <summary>Somebody has packed the soldering machine warm: it works at night.</summary>
internal sealed class TowelCabinet() : WashroomNear(480, 300, centimetre: 12, above: 5, far: 170)
{
    /// <summary>
    /// Static members are filled in the order in which they are written. View has to stay above the
    /// paintings, or they would call into null and the class could not be loaded. The names they
    /// ask for must match those that Build gives to set.Apart.
    /// </summary>
    private static readonly TowelCabinet View = new();
    public static Painting Ground { get; } = View.Background("towel-cabinet");
    public static Painting Machine { get; } = View.Part("soldering-machine");
    public static Painting Wrap { get; } = View.Part("towel-round-the-machine");

    protected override void Build(Set set)
    {
        Material[] cloth = [WashroomClay.Towel, WashroomClay.MintTowel, WashroomClay.YellowTowel, WashroomClay.LilacTowel];
        set.Shape(c =>
        {
            c.Block(WashroomClay.Mint, new(0, 0, -26), new(108, 78, 3), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(WashroomClay.White.Lit(-0.06f), new(side * 52, 0, -8), new(6, 80, 40), 2);
            foreach (var y in new[] { -36f, -4, 33 })
                c.Block(WashroomClay.White, new(0, y, -8), new(106, 4, 40), 1.4f);
            // rolled ones above, folded ones below
            for (var i = 0; i < 8; i++)
                using (c.At(-39 + i * 11, -11.4f, -6))
                {
                    // i * 3 % 4 walks through the cloths as 0, 3, 2, 1 and over again, so
                    // neighbours differ. The rolls are 10.4 thick and stand 11 apart, which leaves
                    // a gap of 0.6.
                    c.Rod(cloth[i * 3 % 4], 5.2f, 5.2f, 0, new(0, 0, -10), new(0, 0, 12));
                    c.Ring(cloth[i * 3 % 4].Lit(-0.16f), new(0, 0, 16.4f), 2.8f, 0.6f);
                }
            for (var i = 0; i < 5; i++)
            {
                // Folded towels 5.4 thick at steps of 5, so they press into each other by 0.4, and
                // i % 2 pushes each second one aside by 1. The right pile starts one cloth later,
                // so no two towels side by side match. Between the piles there is room for the
                // machine at x = 1.
                c.Block(cloth[i % 4], new(-35 + i % 2, 28.6f - i * 5, -6), new(25, 5.4f, 24), 2.4f);
                c.Block(cloth[(i + 1) % 4], new(37 - i % 2, 28.6f - i * 5, -6), new(23, 5.4f, 24), 2.4f);
            }
        });
        set.Put(Finds.Soap, 36, 5.4f, -2, 14, scale: 0.6f);
        set.Apart("soldering-machine", WashroomFinds.SolderMachine, 1, 31, -2, -6, scale: 1.2f);
        // Stands on the same spot as the machine but 3 nearer to the viewer (z 1 against -2), and
        // is wide enough to hide it. It is a part of its own so that the clip can pull it away.
        set.Apart("towel-round-the-machine", new(c =>
        {
            var towel = WashroomClay.YellowTowel;
            c.Ball(towel, new(0, -14, 0), new Vector3(21, 16, 13));
            c.Block(towel, new(0, -9, 0), new(40, 17, 25), 6, join: 3);
            foreach (var side in AnimalParts.Sides)
                c.Bend(towel.Lit(0.06f), 4, 2, 1.4f, new(side * 3, -28, 4), new(side * 10, -34, 5), new(side * 15, -30, 6));
            c.Ball(towel.Lit(-0.06f), new(0, -28, 5), 4.4f);
            c.Bend(WashroomClay.Towel, 1.2f, 1.2f, 0, new(-20, -10, 10), new(0, -8, 15.6f), new(20, -10, 10));
        }), 1, 31, 1);
    }
}

/// <summary>A finger wrote four digits on a mirror.</summary>
public sealed class MirrorKeypad() : Keypad(Code, LevelManager_19.MirrorKeypadSolved, hint: 122)
{
    public const string Code = "1235";

    protected override Painting Plate { get; } = PlateOf("mirror-plate", WashRoom.Near, Material.Steel, 4, Raised(new(240, 232, 214), "mirror-mirror", "mirror-mirror", "mirror-mirror", "mirror-mirror"), floor: new(120, 74, 116), relief: "slippers", body: KeypadBody.Arch);
}

/// <summary>Slippers for a bear, and a key for a bird.</summary>
internal sealed class LockerNear() : WashroomNear(1410, 470, centimetre: 12, above: 5, far: 170)
{
    private static readonly LockerNear View = new();
    public static Painting Ground { get; } = View.Background("steel-locker");
    public static Painting Key { get; } = View.Part("cage-key");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(WashroomClay.Mint.Lit(-0.2f), new(0, 0, -26), new(108, 78, 3), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(WashroomClay.Steel, new(side * 52, 0, -8), new(6, 80, 40), 1.6f);
            c.Block(WashroomClay.Steel, new(0, -37, -8), new(106, 4, 40), 1.2f);
            c.Block(WashroomClay.Steel, new(0, 33, -8), new(106, 4, 40), 1.2f);
            c.Rod(Makings.Brass, 1.2f, 1.2f, 0, new(-50, -25, -10), new(50, -25, -10));
            foreach (var x in new[] { -36f, -9, 6, 36 })
                c.Bend(Makings.Brass, 0.8f, 0.8f, 0, new(x, -25, -10), new(x, -21, -8), new(x + 2.4f, -19, -6), new(x + 3.4f, -22, -6));
        });
        set.Shape(c =>        // a dressing gown, and what was forgotten in it
        {
            var gown = WashroomClay.LilacTowel;
            // The gown is given as four cross-sections from collar to hem, y -20 down to 27, and
            // the first number after each centre widens from 4 to 15.
            c.Garment(gown, 2, 0, (new(-34, -20, -8), 4, 3), (new(-34, -14, -8), 13, 6), (new(-34, 8, -8), 13, 7), (new(-34, 27, -8), 15, 8));
            c.Bend(WashroomClay.YellowTowel, 1.4f, 1.4f, 0, new(-47, 4, -2), new(-34, 6, 1), new(-21, 4, -2));
            c.Bow(WashroomClay.YellowTowel, new(-33, 6, 2), 6);
        });
        foreach (var (x, z) in new[] { (24f, -4f), (40, -2) })        // slippers, as somebody has stepped out of them
            set.Put(WashroomClay.Slipper, x, 31, z, 152);
        set.Put(Finds.TopHat, 38, 4, -12, 0, 0, 8, 0.8f);
        // The shelf below the top hat: its upper side lies at 5.4 - 1.2 = 4.2, and the hat is put
        // at 4.
        set.Shape(c => c.Block(WashroomClay.Steel, new(38, 5.4f, -10), new(24, 2.4f, 26), 0.8f));
        set.Put(Finds.RubberDuck, 0, 31, 0, -24, scale: 0.9f);
        // Hangs on the third hook, which starts at x = 6 and curls out to 9.4. At scale 1.5 the
        // towel loop reaches up towards 2 - 17 * 1.5 = -23.5, about the height of the hook. Move
        // hook and key together.
        set.Apart("cage-key", WashroomFinds.CageKey, 8.6f, 2, -5, 0, 0, 4, 1.5f);
    }
}
