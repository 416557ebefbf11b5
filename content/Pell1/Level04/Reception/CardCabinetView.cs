using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        var blank = cabinet.Collectable(BlankCard, CardCabinetView.Card).Hidden();
        var front = cabinet.Part(CardCabinetView.Front);
        var asFound = cabinet.Part(CardCabinetView.WheelsAsFound);
        var plate = ZoomShot(6, cabinet.Area("lock of the drawer", 430, 320, 400, 250), CardLock.Ground);
        opens.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.8f, clip => clip.Show(blank).Vanish(front))
            .Hides(plate, asFound).Shows(openInRoom);
        var signs = new CardKeypad();
        cardLock = Lock(2, plate, signs, script.BG1_SolvingCompleted).Tips(-1, 2).Lacks("Pell_L4_NoCode_Cards").AsFound(asFound);
        cardLock.Clue(Step(4, 0));
    }
}

/// <summary>A steel drawer with a lock of its own, and blank cards in it.</summary>
internal sealed class CardCabinetView() : CloseUp(HotelLight.Reception)
{
    private static readonly Material Steel = Makings.Glaze(new(146, 190, 182)) with { Gloss = 0.15f };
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
            p.Shape(Whole, Steel.Lit(-0.1f));
            foreach (var y in new[] { -120f, 700 })
            {
                p.Plate(new SKRect(70, y, 1190, y + 280), Steel, 18, 8);
                p.Plate(Paths.Rect(510, y + 92, 240, 44), HotelMaterials.Gold.Lit(-0.1f), 8, 5);
                p.Fill(Paths.Rect(524, y + 116, 212, 14), Tone.Shade.Fade(0.8f), 5);
            }
            var drawer = new SKRect(70, 190, 1190, 670);
            p.Fill(drawer, new SKColor(36, 34, 50), 18);
            p.Hollow(drawer, 70, 18);
            p.Put(Finds.RubberDuck, 930, 356, 128, Footing.Free);          // filed under D
            SKColor[] files = [new(150, 66, 66), new(186, 164, 128), new(70, 118, 112)];
            for (var i = 0; i < 9; i++)
            {
                var (left, top) = (170f + i * 6, 300f + i * 36);
                var file = Material.Parchment.Of(files[i % 3]).Lit(i * 0.02f - 0.1f);
                p.Form(Paths.Rect(left + 40 + i * 5 % 9 * 84, top - 24, 116, 44), file, 8);
                p.Shadow(new SKRect(left, top, 1260 - left, 640), 9, 0.6f);
                p.Form(new SKRect(left, top, 1260 - left, 640), file, 10);
            }
            p.Hollow(drawer, 40, 18);
        });
        s.Apart("card-cabinet-card", p => p.Put(HotelItems.BlankCard with { Turn = -5 }, 630, 610, 260, Footing.Lying));
        s.Apart("card-cabinet-front", p =>
        {
            var front = new SKRect(70, 190, 1190, 670);
            p.Plate(front, Steel.Lit(0.08f), 18, 9);
            p.Sink(front.Shrink(34), 4, 12);
            p.Form(new SKRect(440, 226, 820, 296), Material.Parchment, 6);
            p.Engrave("game-icons:bed", 630, 261, 62, new(96, 60, 50), 0, 0);
            p.Plate(Plate, Material.Brass, 18, 7);
            Wheels(p, CardKeypad.Code);
        });
        s.Apart("card-cabinet-wheels", p => Wheels(p, "000"));
    }

    private static void Wheels(Painter p, string signs)
    {
        foreach (var (i, sign) in signs.Index())
        {
            var wheel = Paths.Rect(Plate.Left + 44 + i * 106, Plate.Top + 44, 82, 142);
            p.Form(wheel, Material.Parchment, 8);
            p.Engrave($"game-icons:{CardKeypad.Signs[sign - '0']}", wheel.MidX, wheel.MidY, 66, new(60, 40, 50), 0, 0);
        }
    }
}

/// <summary>The front of the card drawer around its lock. Somebody shut it on a card.</summary>
internal static class CardLock
{
    public static Painting Ground { get; } = BoardPlate.Of("card-lock", HotelLight.Reception, p => p.Sculpt((c, plan) =>
    {
        var steel = ClayPlates.Matt(new(150, 196, 186));
        plan.Slab(c, steel.Lit(-0.5f), new(-80, -80, 1340, 940), -6, -3, 0.4f);
        plan.Slab(c, steel.Lit(-0.06f), new(26, -120, 1234, 22), -4, 0.6f, 1);
        plan.Slab(c, steel, new(26, 34, 1234, 836), -4, 0.6f, 1.2f);
        plan.Slab(c, steel.Lit(-0.06f), new(26, 848, 1234, 980), -4, 0.6f, 1);
        foreach (var x in new[] { -20f, 1280 })
            plan.Slab(c, steel.Lit(0.08f), Paths.Rect(x - 38, -80, 76, 1020), -4, 1.6f, 1);
        foreach (var (i, x, roll, colour) in new[] { (0, 226f, 5f, new SKColor(236, 224, 196)), (1, 306, -7, new(236, 178, 88)), (2, 1010, 4, new(214, 96, 84)) })
            using (plan.From(c, x, 30, 0.9f + i * 0.7f, roll: roll))
                c.Block(ClayPlates.Matt(colour), new(0, 2.4f, 0), new(11, 6.4f, 0.5f), 0.25f);
        plan.Slab(c, ClayPlates.Gold, new(410, 752, 850, 786), 0, 1.4f, 0.6f);
        foreach (var x in new[] { 450f, 810 })
            plan.Disc(c, ClayPlates.Gold, x, 770, 15, 0.6f, 5, 0.4f);
        plan.Bend(c, ClayPlates.Gold.Lit(0.08f), 16, (430, 770, 5.4f), (830, 770, 5.4f));
        plan.Screws(c, new(26, 34, 1234, 836), 30, 11, 0.8f);
    }));
}

/// <summary>The lock of the card drawer: the three signs of room 48.</summary>
public sealed class CardKeypad() : Keypad(Code, LevelManager_4.CardKeypadSolved, hint: 18)
{
    internal const string Code = "356";

    internal static readonly string[] Signs = ["bed", "umbrella", "top-hat", "salmon", "key", "moon", "ringing-bell", "teapot"];

    /// <summary>Of rooms 41 to 48, as the computer lists them.</summary>
    private static readonly string[] Rooms = ["012", "427", "160", "753", "241", "607", "534", "356"];

    internal static readonly Painting Front = PlateOf(
        "card-keypad-plate", HotelLight.Reception, Makings.Glaze(new(214, 84, 78)), wheels: 3, (p, i, x, y) =>
    {
        if (i == 1)
            p.Sculpt(x, y, (c, _) => c.Raise(HotelMaterials.Gold.Lit(0.2f), "48", new(0, 3, 0), 9, 1.6f));
    }, floor: new(62, 70, 96), relief: "key-card", body: KeypadBody.Ticket);

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("card-keypad", Signs);

    internal static string SignOf(int room, int place) => Signs[Rooms[room][place] - '0'];
}
