/*
 * Runs the close view of the car's side and paints what is seen there. AtCarFlap sets up the
 * hotspots and a chain of steps: the cable dropped on the socket wakes the switch, the switch
 * lights the lamps and opens the area of the lamp puzzle, and a last step removes the door and
 * shows the seat. CarFlap supplies the paintings: Build models the fixed body and sets the
 * changeable pieces apart under names that its static properties ask for. Lamp places both the
 * dark and the lit lamps, so the two sets coincide.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    /// <summary>
    /// Hotspots are made before the steps, because a step takes the finished hotspots as arguments.
    /// Whatever belongs to a later stage starts Hidden, so the order of play rests on these calls
    /// and on what each step shows.
    /// </summary>
    private void AtCarFlap()
    {
        garage.Area("searched car", 600, 530, 580, 362).Says(Line(81));
        var car = ZoomShot(13, garage.Area("car", 600, 530, 580, 362), CarFlap.Ground);
        var steps = StepsIn(7, car);
        var cableInRoom = garage.Part(GarageRoom.CarCable).Hidden();
        var socket = car.Part(CarFlap.Socket);
        var cable = car.Part(CarFlap.Cable).Hidden();
        car.Part(CarFlap.Switch);
        var empty = car.Over(CarFlap.Switch).Says(Line(15));
        var switchOn = car.Over(CarFlap.Switch).Hidden();
        var (up, lit) = (car.Part(CarFlap.SwitchOn).Hidden(), car.Part(CarFlap.Panel).Hidden());
        var panel = car.Area("lamps", 90, 60, 580, 396).Hidden();
        car.Area("locked car", 770, 0, 490, 800).Says(Line(58));
        var door = car.Part(CarFlap.Door);
        carSeat = car.Area("car seat", 770, 0, 490, 800).Hidden();
        // The clip swaps socket for cable in the close view, while cableInRoom makes the plugged
        // cable appear in the picture of the garage too, so that both views agree.
        steps.Drop(Cable, CarFlap.Socket).Says(Line(15)).Refuses(Refusal(4), Battery).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(socket, 0.2f).Appear(cable)).Hides(empty).Shows(switchOn, cableInRoom);
        steps.Click(switchOn).Sounds(HouseSounds.LampOn).Plays(0.9f, clip => clip.Appear(up, 0.05f).Appear(lit, 0.2f))
            .Hides(switchOn).Shows(panel);
        // Unlike the two steps before, this one names neither item nor hotspot. Removing the door
        // uncovers the seat and the finds that are already part of the ground.
        steps.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.8f, clip => clip.Vanish(door).At(0.2f, Sound(HouseSounds.DoorOpen).Play)).Hides(door).Shows(carSeat);

        lamps = Puzzle(1, panel, CarFlap.Ground, new BatteryLamps())
            .Tips("Pell_L2_Hint_Lamps", "Pell_L2_Hint_Lamps_2", TipPages.LampsFree, TipPages.LampsPaid);
        lamps.Says(lamps.Manager.OnPuzzleOpened, Line(104)).Manager.HintUniqueID = 62;
        lamps.Solved.Calls(script.Puzzle1Completed);
        script.puzzle1objectsToDeactivate = [panel];
        (script.hiddenButton, script.carZoomButton) = (carSeat.Object, car.Trigger.Object);
        SearchTheCar();
        Gift(Roll);
        Gift(Bandages);
    }
}

/// <summary>The side of Oriska's round car: the flap of its battery, seven lamps above it, and the door.</summary>
internal sealed class CarFlap() : SmallSet(SurgeryLight.Garage, centimetre: 14, above: 6, far: 130)
{
    private static readonly Material Paint = SurgeryMaterials.MintEnamel.Lit(-0.14f);

    private static readonly Vector2 Lamps = new(-18, -13);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings, whose
    /// initialisers call it.
    /// </summary>
    private static readonly CarFlap View = new();
    public static Painting Ground { get; } = View.Background("car-flap");
    public static Painting Socket { get; } = View.Part("car-flap-socket");
    public static Painting Cable { get; } = View.Part("car-flap-cable");
    public static Painting Switch { get; } = View.Part("car-flap-switch");
    public static Painting SwitchOn { get; } = View.Part("car-flap-switch-on");
    public static Painting Panel { get; } = View.Part("car-flap-panel");
    public static Painting Door { get; } = View.Part("car-flap-door");

    protected override void Behind(Painter p) => p.Blocks(Whole, SurgeryMaterials.Cream.Lit(-0.3f), 90, 90, 4, 0, 0.04f, 4);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Paint, new(0, 0, -16), new(116, 70, 32), 9);
            // The body reaches from z -32 to 0. The cutting block reaches from -29 to 17, so it
            // breaks through the front and leaves a back wall 3 thick.
            c.Block(Paint.Lit(-0.5f), new(31, -3, -6), new(43, 58, 46), 7, cut: true);
        });
        set.Shape(c =>      // what one sees through the door: a seat, a wheel, and a first hint of Oriska's order
        {
            c.Block(SurgeryMaterials.PinkLeather, new(34, 16, -14), new(30, 12, 24), 4.4f);
            using (c.At(46, -2, -14, roll: 9))
                c.Block(SurgeryMaterials.PinkLeather, default, new(9, 40, 24), 4);
            c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.2f), new(12, 3, -14), new(6, 10, 26), 2);
            c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(14, 0, -12), new(19, -5, -12));
            using (c.At(20, -6, -12, turn: 74, roll: 0))
                c.Ring(SurgeryMaterials.CreamEnamel.Lit(-0.1f), default, 7.4f, 1);
        });
        // The three finds belong to the ground, not to parts of their own. Their x of 22 to 38
        // lies within the opening, 9.5 to 52.5, where the door covers them at first.
        set.Put(Finds.Handbag, 31, 10, -9, -20, scale: 0.62f);
        set.Put(Finds.HighHeel, 22, 25, -4, 30, scale: 0.6f);
        set.Put(Finds.Lemonade, 38, 10, -17, scale: 0.5f);
        set.Shape(c =>
        {
            c.Rod(SurgeryMaterials.Chrome, 1.6f, 1.6f, 0, new(-60, 28.4f, 1), new(60, 28.4f, 1));
            c.Block(SurgeryMaterials.Chrome.Lit(-0.08f), new(Lamps.X, Lamps.Y, 1.4f), new(45, 31, 3), 5);
            c.Block(Makings.Glaze(new(40, 44, 72)), new(Lamps.X, Lamps.Y, 2.6f), new(41, 27, 2), 3.6f);
            for (var i = 0; i < 7; i++)
            {
                c.Ring(SurgeryMaterials.Chrome.Lit(-0.1f), Lamp(i) - new Vector3(0, 0, 0.6f), 2.7f, 0.6f);
                c.Ball(Makings.Glaze(BatteryLampsPaintings.Colours[i % 3].Lit(-0.5f)), Lamp(i), new Vector3(2.4f, 2.4f, 1.6f));
            }
            c.Block(Paint.Lit(-0.3f), new(Lamps.X + 1, 16, 1.2f), new(27, 19.4f, 2.4f), 2.6f);
            c.Block(Paint.Lit(0.06f), new(Lamps.X + 1, 16, 1.8f), new(24.6f, 17, 2.4f), 2);
            // The lid turns about its left edge: the origin sits at x -31, beside the recess that
            // starts at -30.5, and the block is shifted by 12 so that it swings from there.
            using (c.At(Lamps.X - 13, 16, 3, turn: -118))
                c.Block(Paint.Lit(0.03f), new(12, 0, 0), new(23, 18, 1.4f), 2);
        });
        set.Apart("car-flap-socket", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(SurgeryMaterials.Chrome, "M0 0L5.6 0L5.6 -1L4.8 -1.8L4 -1.4L3.8 -0.6L0 -0.6Z", 0.2f);
            c.Ball(Makings.Dark, new(0, 0, 0.7f), new Vector3(3.9f, 3.9f, 0.4f));
            foreach (var (x, y) in new[] { (-1.6f, -1f), (1.6f, -1), (0, 1.8f) })
                c.Rod(Material.Brass, 0.6f, 0.5f, 0, new(x, y, 0.6f), new(x, y, 2));
        }), -23, 16, 3.2f);
        set.Apart("car-flap-cable", new(c =>
        {
            c.Bend(Makings.Dark.Lit(0.15f), 1.5f, 1.5f, 0, new(0, 0, 4), new(-1, 5, 11), new(-5, 13, 11), new(1, 24, 9));
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(SurgeryMaterials.MintEnamel, "M0 0L4.4 0L4.2 -3.6L2.6 -6L0 -6.4Z", 0.6f);
            using (c.At(0, -0.6f, 5.4f, nod: -20, scale: 0.8f))
                c.Cut(Makings.Glaze(Makings.Mustard), "M1 -3L-2 0.6L-0.3 0.6L-1 3.4L2 -0.6L0.3 -0.6Z", 1.6f, 0.2f);
        }), -23, 16, 3.2f);
        // Both levers share one plate and one place; only the sign of y differs. Since y grows
        // downwards, 2.2 points the knob down for off and -2.2 up for on.
        set.Apart("car-flap-switch", new(c => Lever(c, 2.2f)), -11, 16, 3);
        set.Apart("car-flap-switch-on", new(c => Lever(c, -2.2f)), -11, 16, 3);
        // The offset is zero because Lamp already gives places on the car, unlike the socket and
        // the switch, which are modelled around their own origin. The balls are slightly larger
        // than the dark ones, 2.5 against 2.4, and so cover them.
        set.Apart("car-flap-panel", new(c =>
        {
            for (var i = 0; i < 7; i++)
                c.Ball(Makings.Glaze(BatteryLampsPaintings.Colours[i % 3]) with { Glow = 0.8f }, Lamp(i),
                    new Vector3(2.5f, 2.5f, 1.8f));
        }), 0, 0, 0);
        set.Apart("car-flap-door", new(c =>
        {
            // The dark slab measures 48.8 by 62.8 against an opening of 43 by 58, so the closed
            // door overlaps its edge on all sides.
            c.Block(Makings.Dark, new(-0.8f, 0, -0.6f), new(48.8f, 62.8f, 4), 6.6f);
            c.Block(Paint.Lit(0.04f), new(-0.8f, 0, 0), new(46, 60, 5), 6);
            c.Block(SurgeryMaterials.Chrome, new(0.6f, -17.4f, 1.6f), new(37, 21, 3), 5);
            c.Block(new(new(146, 128, 160), Grain.None), new(0.6f, -17.4f, 2.4f), new(33.6f, 17.8f, 2.4f), 4);
            foreach (var (x, wide) in new[] { (-7f, 4.4f), (-1, 1.6f) })          // the pink wall, mirrored
                using (c.At(x, -17.4f, 3.5f, roll: 24))
                    c.Block(new(new(226, 186, 200), Grain.None), default, new(wide, 15, 0.4f), 0.15f);
            c.Rod(SurgeryMaterials.Chrome, 0.8f, 0.8f, 0, new(-21, 11, 2.6f), new(22, 11, 2.6f));
            c.Patch(SurgeryMaterials.PinkLeather, Makings.Cloth(Makings.Cream), new(-9, 20, 2.6f), 6, roll: -10);
            c.Rod(SurgeryMaterials.Chrome, 1.2f, 1.2f, 0, new(-17, -1, 5), new(-8, -1, 6.4f));
            c.Ball(SurgeryMaterials.Chrome, new(-17, -1, 4.4f), 1.7f);
            c.Ball(Makings.Dark, new(-16.4f, 3.4f, 4.6f), new Vector3(0.7f, 0.9f, 0.5f));
        }), 31, -3, 0.4f);
    }

    private static void Lever(Clay c, float y)
    {
        c.Block(SurgeryMaterials.CreamEnamel.Lit(-0.1f), default, new(6.4f, 11.6f, 1.4f), 1);
        c.Block(Makings.Dark, new(0, 0, 0.6f), new(1.8f, 8, 0.6f), 0.3f);
        c.Rod(SurgeryMaterials.Chrome, 0.6f, 0.6f, 0, new(0, 0, 0.6f), new(0, y, 3));
        c.Ball(SurgeryMaterials.PinkEnamel.Lit(-0.12f), new(0, y, 3.4f), 1.7f);
    }

    /// <summary>
    /// Spreads numbers 0 to 6 over a half circle in steps of 30 degrees, from left to right. Number
    /// 0 lies at (-33, -5.4), number 3 at the top at (-18, -21), number 6 at (-3, -5.4).
    /// </summary>
    private static Vector3 Lamp(int number) =>
        new(Lamps.X - 15 * MathF.Cos(number * MathF.PI / 6), Lamps.Y + 7.6f - 15.6f * MathF.Sin(number * MathF.PI / 6), 3.8f);
}
