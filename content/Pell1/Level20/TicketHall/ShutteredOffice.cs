/*
 * Runs the ticket office: a shutter closed by a lock of shapes, with a whistle and a plate behind
 * it. AtTicketOffice builds the close-up, the lock and the automatic step that raises the shutter,
 * hides the lock and uncovers both finds. ShapeKeypad draws the ticket with one punched shape
 * above each wheel, and ShutteredOffice models the room and hands out its background and loose
 * pieces as paintings. The lock is kept in the field shapes, which is null until AtTicketOffice
 * has run.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_20;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving shapes = null!;

    /// <summary>
    /// The step that opens the shutter is made before the lock, so hiding the lock has to be added
    /// to it afterwards, once shapes is assigned.
    /// </summary>
    private void AtTicketOffice()
    {
        var afar = hall.Shutter(TicketHallRoom.Shutter);
        var office = ZoomShot(14, hall.Area("ticket office", TicketHallRoom.Shutter.Area), ShutteredOffice.Ground);
        office.Area("no cats", 680, 290, 190, 150).Says("Pell_L20_NoCats");
        TapDecoration(office.Part(ShutteredOffice.Bell).Says("Pell_L20_DeskBell"), ShakeEffect.ShakeRotation, VaultSounds.Bell);
        // Both finds stay hidden until the clip below shows them at 0.1 s, just before the shutter
        // starts to rise at 0.2 s; shown any later, they would pop up in an office already open.
        var (whistle, plate) = (office.Collectable(Whistle, ShutteredOffice.Whistle).Hidden(), office.Collectable(TicketPlate, ShutteredOffice.Plate).Hidden());
        var shutter = office.Shutter(ShutteredOffice.Shutter);
        var opens = StepsIn(10, office).Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Show(whistle, 0.1f).Show(plate, 0.1f).Raise(shutter, 0.2f, 1.5f)).Hides(afar);
        shapes = Lock(2, office, new ShapeKeypad(), script.BG3NumberSolvingOnCompleted, tips: 2).Lacks("Pell_L20_NoFigures", "Pell_L20_NoTicket");
        office.Greets("Pell_L20_Swallow", of: shapes);
        opens.Hides(shapes);
        shapes.Clue(Step(7, 0));
        shapes.Clue(Step(7, 1));
        // The two finds are seen from the hall as well. The close-up is 780 wide and OfficeAt 250,
        // so they shrink there to about 0.32 of their size.
        hall.FromAfar(TicketHallRoom.OfficeAt.Left, TicketHallRoom.OfficeAt.Top, TicketHallRoom.OfficeAt.Width, whistle, plate);
    }
}

/// <summary>The shapes that a conductor has punched into a ticket.</summary>
public sealed class ShapeKeypad() : Keypad("4072", LevelManager_20.ShapeKeypadSolved, hint: 48)
{
    /// <summary>Holes in a ticket above the wheels; a swallow flies in.</summary>
    protected override Painting Plate { get; } = PlateOf("shapes-plate", Mood.Board, ClayPlates.Gold, FareBoard.Holes.Length, (p, i, x, y) =>
    {
        // This runs once for each entry of FareBoard.Holes, whose length also sets the number of
        // wheels; i picks the shape that belongs above that wheel.
        p.Plaque(x, y, Makings.Glaze(new(255, 236, 196)), c =>
        {
            using (c.At(0, 0, 0, scale: 1.7f))
                c.Cut(ClayPlates.Matt(new(40, 116, 98)), FareBoard.Holes[i], 0.6f, 0.16f);
        });
        // One swallow is enough: without this test another would be painted on the same spot for
        // each wheel.
        if (i == 0)
            p.Swallow(860, 690, 74, new(88, 54, 32), 2);
    }, floor: new(94, 78, 142), relief: "ticket", body: KeypadBody.Ticket);
}

/// <summary>Behind the shutter it has been ten to two for forty years: rolls of tickets, a lamp, somebody's lunch.</summary>
internal sealed class ShutteredOffice() : HallView(780, 560, centimetre: 11, above: 7, far: 210)
{
    /// <summary>
    /// The height on which the things on the desk stand. Y grows downwards, so Desk - 6 is above
    /// the desk and Desk + 30 below it.
    /// </summary>
    private const float Desk = 28;

    /// <summary>
    /// Has to stay above the paintings, which are taken from it while the static members are being
    /// initialised in order.
    /// </summary>
    private static readonly ShutteredOffice View = new();
    public static Painting Ground { get; } = View.Background("ticket-office-near");
    public static Painting Shutter { get; } = View.Part("shutter-near");
    public static Painting Bell { get; } = View.Part("bell-that-nobody-hears");
    public static Painting Whistle { get; } = View.Part("whistle-on-its-nail");
    public static Painting Plate { get; } = View.Part("plate-in-the-office");

    /// <summary>
    /// Pieces set Apart are the ones that the properties above fetch by name, so both spellings
    /// must agree; what is Put or Shaped belongs to the office that stays.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Wall(HallClay.Wood.Lit(-0.12f), 0, 40, -26, 150, 100, 11);
        set.Boards(HallClay.Wood.Lit(0.14f), 0, Desk, -4, 150, 52, 4, 3);
        set.Wall(HallClay.Wood.Lit(-0.04f), 0, Desk + 30, 20, 150, 27, 6);
        set.Boards(HallClay.Wood.Lit(0.06f), 0, -19, -18, 124, 16, 2.4f, 1);
        set.Shape(Tickets);
        set.Put(Furniture.JointedLamp, 44, Desk, -14, -26, scale: 0.9f);
        set.Put(Finds.RubberStamp, -39, Desk, 4, 20, scale: 0.7f);
        set.Put(Finds.Apple, 22, Desk, 10, -24, scale: 0.7f);
        set.Apart("bell-that-nobody-hears", Finds.DeskBell, -6, Desk, 13, scale: 0.8f);
        set.Put(Finds.Inkwell, 4, Desk, -8, 40, scale: 0.7f);
        set.Put(Orders.Of("sitting-dog", 17, 13, chalked: Chalked.No, isCrossed: true), 15, -4, -24);
        set.Shape(c =>
        {
            // The nail for the whistle. It ends at z -19 and the whistle hangs at -18.6 with the
            // same x of -16, so move the two together.
            c.Bend(Steel, 0.6f, 0.5f, 0, new(-16, -14, -25), new(-16, -13.4f, -20), new(-16, -15, -19));
            foreach (var side in AnimalParts.Sides)             // the arch
                for (var i = 0; i < 6; i++)
                    c.Block(HallClay.Milk.Lit(i % 2 * 0.05f - 0.06f), new(side * 62, 34 - i * 16, 16), new(14, 15.4f, 12), 1.8f);
        });
        set.Apart("whistle-on-its-nail", HallFinds.Whistle, -16, 11, -18.6f, scale: 1);
        set.Apart("plate-in-the-office", HallFinds.TicketPlate, -24, Desk, -6, 14, -12, 0, 0.74f);
        set.Apart("shutter-near", new(c =>
        {
            // Nine slats, 11 apart and 10.4 high, with a thin rod at each seam. The lowest reaches
            // down to 27.2, just short of the desk at 28. At 116 wide they run 3 into the pillars
            // on either side, which hides their ends.
            for (var i = 0; i < 9; i++)
            {
                c.Block(HallClay.Reed.Lit(i % 2 * 0.06f), new(0, Desk - 6 - i * 11, 20), new(116, 10.4f, 3.4f), 1.6f);
                c.Rod(HallClay.Reed.Lit(-0.2f), 0.5f, 0.5f, 0, new(-57, Desk - 1 - i * 11, 21.6f), new(57, Desk - 1 - i * 11, 21.6f));
            }
        }), 0, 0, 0);
    }

    /// <summary>Rolls in five colours. One has been unrolled by a mouse, who was in a hurry.</summary>
    private static void Tickets(Clay c)
    {
        // The index spaces the rolls 19 apart, from x -50 to 45. The frame is tipped by 90
        // degrees, so that the flat side of a roll, with its hoops and core, faces the viewer.
        foreach (var (i, colour) in new[] { HallClay.Signal, HallClay.Reed, HallClay.Butter, HallClay.Enamel, HallClay.Sea, Glaze(new(222, 132, 146)) }.Index())
            using (c.At(-50 + i * 19, -27, -16, 0, 90))
            {
                c.Turned(colour, "M0 -4L7.4 -4L7.4 4L0 4Z", 0.6f);
                foreach (var radius in new[] { 5.6f, 3.8f })
                    c.Hoop(colour.Lit(-0.25f), -4, radius, 0.3f);
                c.Ball(HallClay.Wood.Lit(-0.4f), new(0, -4, 0), new Vector3(2, 0.8f, 2));
            }
        // The loose strip has the colour of the first roll and begins at its left rim: centre -50
        // less radius 7.4 is about -57. It ends at y 27, just above the desk.
        c.Bend(HallClay.Signal, 0.9f, 0.9f, 0, AnimalParts.Flow(new(-57, -26, -11), new(-57.4f, -10, -11), new(-54, 6, -10), new(-58, 20, -6), new(-50, 27, 2)));
    }
}
