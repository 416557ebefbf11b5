/*
 * Builds the card drawer behind the counter, with its lock, and paints both. AtCardCabinet joins
 * three things: the close-up of the cabinet, the closer view of the lock inside it, and an
 * automatic step that opens the drawer, uncovers the blank card and removes the way to the lock.
 * CardCabinetView paints the open drawer as ground and the closed front as a part over it, so
 * opening is only taking the front away. CardKeypad holds the code and the signs, and the
 * cabinet's wheels are printed from the same table.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCardCabinet(Place counter)
    {
        var cabinet = ZoomShot(3, counter.Area("card cabinet", 1222, 238, 166, 222), CardCabinetView.Ground);
        var opens = StepsIn(5, cabinet);
        var openInRoom = counter.Part(ReceptionRoom.CardsOpen).Hidden();
        // Stays hidden behind the closed front until the opening step shows it.
        var blank = cabinet.Collectable(BlankCard, CardCabinetView.Card).Hidden();
        var front = cabinet.Part(CardCabinetView.Front);
        var asFound = cabinet.Part(CardCabinetView.WheelsAsFound);
        // Reaches 10 beyond CardCabinetView.Plate on each side, so it has to move when the painted
        // plate does.
        var plate = ZoomShot(6, cabinet.Area("lock of the drawer", 430, 320, 400, 250), CardLock.Ground);
        // Plate and wheels go with the front they belong to; otherwise they would be left over the
        // open drawer. The room gets its own picture of the open drawer in the same step.
        opens.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(blank).Vanish(front))
            .Hides(plate, asFound).Shows(openInRoom);
        var signs = new CardKeypad();
        // The lock is kept in a field of the scene. AsFound is given the part with the first
        // signs, which lies over the solved ones on the front.
        cardLock = Lock(2, plate, signs, script.BG1_SolvingCompleted).Tips(-1, 2).Lacks("Pell_L4_NoCode_Cards").AsFound(asFound);
        cardLock.Clue(Step(4, 0));
    }
}

/// <summary>A steel drawer with a lock of its own, and blank cards in it.</summary>
internal sealed class CardCabinetView() : CloseUp(HotelLight.Reception)
{
    private static readonly Material Steel = ClayPlates.Matt(new(150, 196, 186));
    private static readonly SKRect Drawer = new(70, 190, 1190, 670);
    /// <summary>
    /// Needed by the paintings below it, so it must be initialized before them.
    /// </summary>
    private static readonly CardCabinetView View = new();
    public static Painting Ground { get; } = View.Background("card-cabinet");
    public static Painting Card { get; } = View.Part("card-cabinet-card");
    public static Painting Front { get; } = View.Part("card-cabinet-front");
    public static Painting WheelsAsFound { get; } = View.Part("card-cabinet-wheels");

    /// <summary>Where the lock sits on the front.</summary>
    public static readonly SKRect Plate = new(440, 330, 820, 560);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Sculpt((c, plan) =>
            {
                plan.Slab(c, Steel.Lit(-0.3f), Whole.Shrink(-80), -4, -1.6f);
                plan.Slab(c, Makings.Dark, Drawer, -3, 9, 0.8f, cut: true);
                // The neighbours of the middle drawer, mostly outside the picture. Tops at -310,
                // 190 and 690 are 500 apart and a front is 480 high, which leaves gaps of 20.
                // There is no front for the middle one here, since it belongs to the loose part.
                foreach (var (top, label, handle) in new[] { (-310f, -100f, 66f), (690, 726, 840) })
                {
                    var front = Drawer with { Top = top, Bottom = top + 480 };
                    Face(c, plan, front);
                    Holder(c, plan, label);
                    Handle(c, plan, handle);
                }
            });
            // A holder is 78 high, so its card has its middle 39 below the top: 726 + 39 = 765.
            // The bed on the closed front follows the same sum, 222 + 39 = 261.
            Print(p, "envelope", 630, 765, 54);
            p.Sculpt((c, plan) =>
            {
                for (var i = 0; i < 9; i++)
                    Folder(c, plan, i);
                // The near edge of the drawer. It reaches out to 7.4, beyond the last folder at 4,
                // and so covers the lower ends of the folders at 660.
                plan.Slab(c, Steel.Lit(-0.1f), Drawer with { Top = 646, Bottom = 682 }, 0, 7.4f, 0.7f);
            });
            p.Put(Finds.RubberDuck, 930, 316, 110, Footing.Free);          // filed under D
            p.Hollow(Drawer with { Bottom = 646 }, 40, 18);
        });
        s.Apart("card-cabinet-card", p => p.Put(HotelItems.BlankCard with { Turn = -5 }, 630, 610, 260, Footing.Lying));
        s.Apart("card-cabinet-front", p =>
        {
            p.Sculpt(Shut);
            Print(p, "bed", 630, 261, 62);
            Print(p, CardKeypad.Code);
        });
        s.Apart("card-cabinet-wheels", p =>
        {
            // Set at 2.7 against 2.4 for the wheels on the front, so these cover the solved signs.
            // Code 000 prints the bed three times.
            p.Sculpt((c, plan) => Wheels(c, plan, 2.7f));
            Print(p, "000");
        });

        static void Shut(Clay c, Elevation plan)
        {
            // CardLock repeats these three cards with the same colours and tilts; change them in
            // both places.
            foreach (var (x, roll, colour) in new[] { (250f, 5f, new SKColor(236, 224, 196)), (322, -7, new(236, 178, 88)), (974, 4, new(214, 96, 84)) })
                using (plan.From(c, x, Drawer.Top, 0.2f, roll: roll))
                    c.Block(ClayPlates.Matt(colour), new(0, 1, 0), new(9, 6, 0.4f), 0.2f);          // somebody shut it on them
            // The front comes after the cards and stands further out, so that only their upper
            // ends stick out over it.
            Face(c, plan, Drawer);
            Holder(c, plan, 222);
            Handle(c, plan, 620);
            plan.Slab(c, ClayPlates.Gold, Plate, 1, 2.6f, 0.9f);
            plan.Screws(c, Plate, 22, 8, 2.7f);
            Wheels(c, plan, 2.4f);
        }
    }

    /// <summary>Soft from being looked into, with what is in it standing out. Each lies before the last one.</summary>
    private static void Folder(Clay c, Elevation plan, int number)
    {
        SKColor[] colours = [new(176, 74, 70), new(214, 180, 128), new(78, 134, 124)];
        var card = ClayPlates.Matt(colours[number % 3]).Lit(number * 0.02f - 0.1f);
        var (wide, top, roll) = (920 + number * 8, 304f + number * 37, new[] { 0.5f, -0.8f, 0.2f, 1, -0.4f, 0.7f, -0.9f, 0.3f, -0.2f }[number]);
        // The scale makes one unit here one pixel of the picture. Depths are therefore multiplied
        // by plan.Unit, which cancels the scale: 0.42 * thick ends up as 0.42 again.
        using var place = plan.From(c, 630, top, number * 0.75f - 2, roll: roll, scale: 1 / plan.Unit);
        var thick = plan.Unit;
        // Two sheets in each folder, shifted and tilted by remainders so that they look untidy but
        // come out the same each time. They stand 6 to 12 above the folder's edge.
        foreach (var (i, x) in new[] { -230f, 150 }.Index())
            using (c.At(x + number * 53 % 120, 0, -0.2f * thick, roll: (number + i) * 7 % 5 * 0.5f - 1))
                c.Block(MachineParts.Paper.Lit(-0.16f), new(0, 16 - (number + i * 2) % 3 * 3, 0), new(210, 44, 0.14f * thick), 2);
        // The middle is half the height down, so each folder ends at 660 whatever its top: number
        // 0 is 356 high, number 8 only 60.
        c.Block(card, new(0, (660 - top) / 2, 0), new(wide, 660 - top, 0.42f * thick), 7);
        // Multiplying by 5 modulo 9 uses each of nine positions once: 0, 5, 1, 6, 2, 7, 3, 8, 4.
        // Tabs of neighbours are thus at least 336 apart, far more than their width of 118, and
        // don't hide each other.
        var tab = number * 5 % 9 * 84 - 330;
        c.Block(card, new(tab, -2, 0), new(118, 46, 0.42f * thick), 9, join: 4);
        c.Block(MachineParts.Paper, new(tab, -4, 1.1f * thick), new(82, 20, 0.12f * thick), 3);
        // The writing on the label, 44, 35 or 26 long by turns.
        c.Rod(card.Lit(-0.34f), 2, 2, 0, new(tab - 26, -5, 1.2f * thick), new(tab + 18 - number % 3 * 9, -5, 1.2f * thick));
    }

    /// <summary>A pressed front, rubbed bare at its corners by sixty years of sleeves.</summary>
    private static void Face(Clay c, Elevation plan, SKRect place)
    {
        plan.Slab(c, Steel, place, -1, 1, 0.9f);
        // Cuts down to 0.5 inside a rim of 26. The panel that follows is 8 smaller on each side
        // and rises to 1.3, so a groove is left around it.
        plan.Slab(c, Steel, place.Shrink(26), 0.5f, 3, 0.5f, cut: true);
        plan.Slab(c, Steel.Lit(0.05f), place.Shrink(34), 0, 1.3f, 0.7f);
        // Uneven sizes keep the wear from looking regular; the fifth spot is on the lower edge,
        // left of the middle.
        foreach (var (x, y, size) in new[] { (place.Left, place.Top, 3f), (place.Right, place.Top, 4.4f), (place.Left, place.Bottom, 4.8f), (place.Right, place.Bottom, 3.4f), (place.MidX - 300, place.Bottom, 2.4f) })
            c.Blush(Steel, new(214, 206, 196, 210), plan.At(x, y, 1), size);
    }

    /// <summary>A frame of brass with a card in it.</summary>
    private static void Holder(Clay c, Elevation plan, float top)
    {
        var place = Paths.Rect(496, top, 268, 78);
        plan.Slab(c, ClayPlates.Gold, place, 1, 2.1f, 0.5f);
        // The opening is one smaller on each side than the paper laid in it, so no gap shows, and
        // the paper stops at 1.7, below the brass at 2.1.
        plan.Slab(c, ClayPlates.Gold, place.Shrink(9), 1.4f, 4, 0.2f, cut: true);
        plan.Slab(c, Makings.Paper.Lit(0.04f), place.Shrink(8), 1, 1.7f, 0.1f);
    }

    private static void Handle(Clay c, Elevation plan, float y)
    {
        foreach (var x in new[] { 470f, 790 })
            plan.Disc(c, ClayPlates.Gold, x, y, 19, 1, 2, 0.4f);
        plan.Bend(c, ClayPlates.Gold, 11, (470, y, 1.6f), (474, y, 4.4f), (500, y + 8, 5), (760, y + 8, 5), (786, y, 4.4f), (790, y, 1.6f));
    }

    /// <summary>
    /// The wheels begin 1 behind z and stand 0.6 before it, so a larger z puts a whole set over
    /// another.
    /// </summary>
    private static void Wheels(Clay c, Elevation plan, float z)
    {
        for (var i = 0; i < 3; i++)
            plan.Slab(c, Makings.Paper, Wheel(i), z - 1, z + 0.6f, 0.5f);
    }

    /// <summary>
    /// Left edges are at 484, 590 and 696, which leaves about the same margin at both ends of the
    /// plate. Slabs and signs both use this, so they stay together.
    /// </summary>
    private static SKRect Wheel(int number) => Paths.Rect(Plate.Left + 44 + number * 106, Plate.Top + 44, 82, 142);

    /// <summary>
    /// Turns each digit into an index of CardKeypad.Signs and prints that sign on the wheel at its
    /// position. 356 gives salmon, moon and ringing-bell. Digits must be 0 to 7.
    /// </summary>
    private static void Print(Painter p, string code)
    {
        foreach (var (i, sign) in code.Index())
            Print(p, CardKeypad.Signs[sign - '0'], Wheel(i).MidX, Wheel(i).MidY, 64);
    }

    private static void Print(Painter p, string sign, float x, float y, float size) => p.Engrave($"game-icons:{sign}", x, y, size, new(66, 42, 50), 0, 0);
}

/// <summary>The front of the card drawer around its lock. Somebody shut it on a card.</summary>
internal static class CardLock
{
    public static Painting Ground { get; } = BoardPlate.Of("card-lock", HotelLight.Reception, p => p.Sculpt((c, plan) =>
    {
        var steel = ClayPlates.Matt(new(150, 196, 186));
        // Dark metal far back, seen only through the narrow gaps between the three drawers laid
        // over it.
        plan.Slab(c, steel.Lit(-0.5f), new(-80, -80, 1340, 940), -6, -3, 0.4f);
        plan.Slab(c, steel.Lit(-0.06f), new(26, -120, 1234, 22), -4, 0.6f, 1);
        plan.Slab(c, steel, new(26, 34, 1234, 836), -4, 0.6f, 1.2f);
        plan.Slab(c, steel.Lit(-0.06f), new(26, 848, 1234, 980), -4, 0.6f, 1);
        foreach (var x in new[] { -20f, 1280 })
            plan.Slab(c, steel.Lit(0.08f), Paths.Rect(x - 38, -80, 76, 1020), -4, 1.6f, 1);
        // Each card is 0.7 nearer than the one before.
        foreach (var (i, x, roll, colour) in new[] { (0, 226f, 5f, new SKColor(236, 224, 196)), (1, 306, -7, new(236, 178, 88)), (2, 1010, 4, new(214, 96, 84)) })
            using (plan.From(c, x, 30, 0.9f + i * 0.7f, roll: roll))
                c.Block(ClayPlates.Matt(colour), new(0, 2.4f, 0), new(11, 6.4f, 0.5f), 0.25f);
        plan.Slab(c, ClayPlates.Gold, new(410, 778, 850, 812), 0, 1.4f, 0.6f);
        foreach (var x in new[] { 450f, 810 })
            plan.Disc(c, ClayPlates.Gold, x, 796, 15, 0.6f, 5, 0.4f);
        plan.Bend(c, ClayPlates.Gold.Lit(0.08f), 16, (430, 796, 5.4f), (830, 796, 5.4f));
        plan.Screws(c, new(26, 34, 1234, 836), 30, 11, 0.8f);
    }));
}

/// <summary>The lock of the card drawer: the three signs of room 48.</summary>
public sealed class CardKeypad() : Keypad(Code, LevelManager_4.CardKeypadSolved, hint: 18)
{
    /// <summary>
    /// Must stay equal to the last entry of Rooms, which is room 48.
    /// </summary>
    internal const string Code = "356";

    /// <summary>
    /// The order is the code: a digit is the position of its sign here. Moving a sign changes the
    /// rooms' signs and the printed wheels alike.
    /// </summary>
    internal static readonly string[] Signs = ["bed", "umbrella", "top-hat", "salmon", "key", "moon", "ringing-bell", "teapot"];

    /// <summary>Of rooms 41 to 48, as the computer lists them.</summary>
    private static readonly string[] Rooms = ["012", "427", "160", "753", "241", "607", "534", "356"];

    internal static readonly Painting Front = PlateOf(
        "card-keypad-plate", HotelLight.Reception, Makings.Glaze(new(214, 84, 78)), wheels: 3, (p, i, x, y) =>
    {
        // Runs once for each wheel, but the room number is wanted only at the middle one.
        if (i == 1)
            p.Sculpt(x, y, (c, _) => c.Raise(HotelMaterials.Gold.Lit(0.2f), "48", new(0, 3, 0), 9, 1.6f));
    }, floor: new(62, 70, 96), relief: "key-card", body: KeypadBody.Ticket);

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("card-keypad", Signs);

    /// <summary>
    /// Room counts from 0, so 0 is room 41 and 7 is room 48; place is 0 to 2. SignOf(7, 0) reads
    /// the 3 of 356 and gives salmon.
    /// </summary>
    internal static string SignOf(int room, int place) => Signs[Rooms[room][place] - '0'];
}
