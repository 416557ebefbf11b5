/*
 * Runs the coffee riddle and builds the machine for it. AtCoffeeMachine opens a close-up and adds
 * the steps: open the doors, fill three openings, press the knob, and take the pot.
 * CoffeeMachineView models the machine from Body, ThreeDoors and Dome, which the close-up uses as
 * separate parts and the bedroom as one sculpture. Openings are numbered 0 coffee, 1 water, 2
 * filter throughout, and the arrays, places and signs depend on that order.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCoffeeMachine()
    {
        // The bedroom shows the machine's state as well. It begins with closed doors and the empty
        // pot, and the steps below change these parts along with those in the close-up.
        var (openings, emptyInRoom, fullInRoom) = (bedroom.Part(BedroomRoom.OpeningsOfTheMachine).Hidden(),
            bedroom.Part(BedroomRoom.EmptyPotInTheMachine), bedroom.Part(BedroomRoom.PotInTheMachine).Hidden());
        var place = SKRectI.Create(1410, 392, 150, 196);
        bedroom.Area("coffee machine afterwards", place).Says("Pell_L10_Rests").Refuses("Pell_L10_CoffeeInPot", RedCup);
        var machine = ZoomShot(5, bedroom.Area("coffee machine", place), CoffeeMachineView.Ground);
        // Steps are asked for in the order in which they are added to brew: doors, coffee tin,
        // carafe, handkerchief, knob. Moving one of them changes the riddle.
        var brew = StepsIn(1, machine, inOrder: true);
        machine.Part(CoffeeMachineView.Lid);
        // Three things share the lid and the lever: idle speaks until the coffee is made, knob is
        // the last step, and rests answers afterwards. The end of the brewing swaps them.
        var rests = machine.Over(CoffeeMachineView.Lid).AlsoTouchedAt(CoffeeMachineView.Lever).Says("Pell_L10_Rests")
            .Refuses("Pell_L10_CoffeeInPot", RedCup).Hidden();
        var idle = machine.Over(CoffeeMachineView.Lid).AlsoTouchedAt(CoffeeMachineView.Lever).Says("Pell_L10_Knob");
        var lid = machine.Group("lid");
        var knob = lid.Part(CoffeeMachineView.Lid).AlsoTouchedAt(CoffeeMachineView.Lever).Hidden();
        script.coffeMachineCloseBtn = knob;
        // Indexed by opening, so the order has to match Place and the items below. ToList creates
        // the parts once; a lazy sequence would ask for them again at each use.
        var inside = new[] { CoffeeMachineView.Coffee, CoffeeMachineView.Water,
            CoffeeMachineView.Filter }.Select(part => machine.Part(part).Hidden()).ToList();
        // Lets the fillings be seen from the bedroom too, reduced to the size of the machine
        // there.
        bedroom.FromAfar(1339, 401, width: 287, [.. inside]);
        var doors = machine.Part(CoffeeMachineView.Doors);
        var steam = Steam(machine, 560, 330, 160, 200).Hidden();
        var stream = machine.Part(CoffeeMachineView.Stream).Hidden();
        var emptyPot = machine.Part(CoffeeMachineView.EmptyPot).Says("Pell_L10_EmptyPot")
            .Refuses("Pell_L10_PotFirst", RedCup);
        // Taking the pot here also removes the full one from the bedroom.
        var pot = machine.Collectable(Pot, CoffeeMachineView.Pot).Hidden().Hides(fullInRoom);
        brew.Click(doors).Says(Line(0)).Refuses("Pell_L10_PotFirst", RedCup).Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.5f, clip => clip.Vanish(doors)).Shows(openings)
            .Started.Calls(script.BG1_MakeCoffeProcessToOrder).Says(Line(0));
        // The index ties an item to its opening. For the handkerchief it is 2: dropped at x = 740,
        // it makes the filter, inside[2], appear. Each round has its own opening, so the clip can
        // use it later.
        foreach (var (opening, item) in new[] { CoffeeTin, Carafe, Handkerchief }.Index())
        {
            var fill = brew.Drop(item, CoffeeMachineView.Place(opening)).Says($"Pell_L10_Lacks_{opening}")
                .Refuses("Pell_L10_PotFirst", RedCup).Refuses($"Pell_L10_Opening_{opening}").SaysFirst(Line(0))
                .Sounds(opening == 1 ? HouseSounds.WaterDrop : HouseSounds.Cloth)
                .Plays(0.5f, clip => clip.Appear(inside[opening]));
            fill.Started.Calls(script.IncreaseCoffeProcessCount);
            if (item == Handkerchief)
                fill.Started.Says(Line(3));
        }
        var starts = brew.Click(knob).Says("Pell_L10_ShutLid").Refuses("Pell_L10_PotFirst", RedCup);
        // The water sinks from 0.6 to 2.8 while the pot fills from 1.2, and the stream ends at
        // 2.9, after both. Coffee and filter stay where they are; the water, the empty pot and the
        // lid's group are hidden at the end.
        starts.Sounds(PensionSounds.Bubbling).Plays(3.4f, clip =>
        {
            clip.Show(steam, 0.4f).Vanish(inside[1], 0.6f, 2.8f).Appear(stream, 0.7f, 0.9f)
                .Vanish(stream, 2.9f, 3);
            // Thirteen jolts of 0.2, one each 0.22, to alternate sides. The last ends at 2.84.
            for (var i = 0; i < 13; i++)
                clip.Turn(machine.Object, i % 2 == 0 ? 0.5f : -0.5f, i * 0.22f, i * 0.22f + 0.2f);
            // The last jolt leaves the machine tilted by 0.5, so it has to be set upright again.
            clip.Turn(machine.Object, 0, 2.9f, 3.1f).Appear(pot, 1.2f, 2.8f);
        }).Hides(lid, idle, emptyPot, inside[1], emptyInRoom).Shows(rests, pot, steam, fullInRoom)
            .Completed.Says("Pell_L10_Brewed");
    }
}

/// <summary>Copper and glass. Three little doors: coffee, water, a filter.</summary>
internal sealed class CoffeeMachineView() : SmallSet(PensionLight.Bedroom, centimetre: 10.8f, above: 10, far: 150)
{
    private static readonly CoffeeMachineView View = new();
    public static Painting Ground { get; } = View.Background("coffee-machine");
    public static Painting Coffee { get; } = View.Part("machine-coffee");
    public static Painting Water { get; } = View.Part("machine-water");
    public static Painting Filter { get; } = View.Part("machine-filter");
    public static Painting Doors { get; } = View.Part("machine-doors");
    public static Painting Lid { get; } = View.Part("machine-lid");
    public static Painting Stream { get; } = View.Part("machine-stream");
    public static Painting EmptyPot { get; } = View.Part("machine-empty-pot");
    public static Painting Pot { get; } = View.Part("machine-pot");

    /// <summary>What goes where: coffee, water, a filter.</summary>
    public static SKRectI Place(int opening) => SKRectI.Create(336 + opening * 202, 236, 186, 216);

    /// <summary>The brass lever at its side does what the red knob does.</summary>
    public static readonly SKRectI Lever = SKRectI.Create(850, 470, 110, 220);

    /// <summary>
    /// Foot is the way from the machine's origin down to its ground, Front half the depth of its
    /// body, and Doorway the radius of an opening.
    /// </summary>
    private const float Foot = 33, Front = 16.4f, Doorway = 7.4f;

    /// <summary>
    /// The middles lie at -18.6, 0 and 18.6. At 10.8 pixels to the unit that is a step of about
    /// 201, which the 202 in Place follows.
    /// </summary>
    private static Vector3 Hole(int number) => new(number * 18.6f - 18.6f, -8.4f, Front);

    /// <summary>The machine itself, as it stands in the bedroom: its ground is y = 0.</summary>
    /// <param name="isOpen">Whether its three little doors are.</param>
    public static Sculpture Machine(bool isOpen) => new(c =>
    {
        // Body measures from a point Foot above the ground; lifting everything by as much brings
        // the ground to y = 0.
        using (c.At(0, -Foot, 0))
        {
            Body(c);
            if (!isOpen)
                ThreeDoors(c);
            Dome(c);
        }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(120, 72, 52)));

    protected override void Build(Set set)
    {
        set.Shape(c => c.PaperedWall(-30, 200, 60));
        set.Boards(PensionLight.DarkWood.Of(new(132, 78, 52)), 0, Foot, 2, 190, 62, boards: 4);
        // Only the body belongs to the ground. Doors, lid, fillings and pots are parts, so the
        // steps can show and hide them one by one.
        set.Shape(Body);
        set.Apart("machine-coffee", new(c =>
        {
            var at = Hole(0);
            var ground = new Material(new(96, 54, 36), Grain.Stone, 1, 1);
            // Centred 4 behind the front and 4 deep, the heap ends flush with it. Its radius of
            // 6.6 fits the opening's 7.4.
            c.Ball(ground, new(at.X, at.Y + 4.4f, Front - 4), new Vector3(6.6f, 5.4f, 4));
            // The remainders scatter the grains without chance, so each painting is the same.
            // Grain 1 gets 37 % 11 - 5 = -1 across and 23 % 6 = 5 down.
            for (var i = 0; i < 26; i++)
                c.Ball(ground.Lit(i % 3 * 0.12f),
                    new(at.X + i * 37 % 11 - 5, at.Y + 1.4f + i * 23 % 6, Front - 1.2f), 0.4f + i % 3 * 0.16f);
        }), 0, 0, 0);
        set.Apart("machine-water", new(c =>
        {
            var at = Hole(1);
            c.Ball(new(new(96, 170, 206), Grain.None, 1, 0, 1), new(at.X, at.Y + 1.6f, Front - 4), new Vector3(6.7f, 5.6f, 4));
            c.Ball(new(new(196, 230, 242), Grain.None, 1, 0, 1),
                new(at.X - 1, at.Y - 2.6f, Front - 2.4f), new Vector3(4.6f, 0.7f, 2));
        }), 0, 0, 0);
        set.Apart("machine-filter", new(c =>
        {
            var at = Hole(2);
            using (c.At(at.X, at.Y, Front - 2))
                c.Garment(Cloth(new(236, 230, 216)), 1, 0, (new(0, -5.2f, 0), 6.4f, 3),
                    (new(0, 0, 0), 4.4f, 2.6f), (new(0, 6, 0), 0.8f, 0.8f));
        }), 0, 0, 0);
        set.Apart("machine-doors", new(ThreeDoors), 0, 0, 0);
        set.Apart("machine-lid", new(Dome), 0, 0, 0);
        // Falls at x = -1 and z = 6, where both pots stand.
        set.Apart("machine-stream", new(c =>
            c.Rod(Glaze(new(92, 48, 34)), 0.7f, 0.5f, 0, new(-1, 7, 6), new(-1, Foot - 17, 6))), 0, 0, 0);
        // Both pots stand on the base plate, at 33 - 4.4 = 28.6, in the same pose, so that one can
        // fade in over the other.
        set.Apart("machine-empty-pot", PensionThings.EmptyPot.Sculpture!, -1, Foot - 4.4f, 6, turn: -8);
        set.Apart("machine-pot", PensionThings.Pot.Sculpture!, -1, Foot - 4.4f, 6, turn: -8);
    }

    private static void Body(Clay c)
    {
        c.Block(Brass, new(0, Foot - 2.2f, 3), new(60, 4.4f, 34), 1.8f);
        c.Block(Material.Copper.Lit(-0.2f), new(0, 14, -9), new(52, 36, 10), 4);
        c.Block(Material.Copper, new(0, -9, 0), new(64, 25, Front * 2), 10);
        // With cut, the shape is taken out of the copper block, which therefore has to come first.
        // It reaches from 4.4 to 20.4 in depth, through the front at 16.4, and leaves a hole 12
        // deep.
        for (var i = 0; i < 3; i++)
            using (c.At(Hole(i).X, Hole(i).Y, Front - 4, nod: 90))
                c.Turned(Makings.Dark, $"M0 -8L{Doorway} -8L{Doorway} 8L0 8Z", 0.5f, 0.1f, cut: true);
        for (var i = 0; i < 3; i++)
            c.Ring(Brass, Hole(i) with { Z = Front - 0.2f }, Doorway + 0.6f, 1.1f);
        foreach (var x in new[] { -29f, 29 })
            for (var i = 0; i < 4; i++)
                c.Ball(Brass, new(x, -17 + i * 5.6f, Front - 3), new Vector3(0.9f, 0.9f, 0.7f));
        // The spout, a gauge that has never been read, and a pipe that knows why.
        c.Turned(Steel, "M0 2L6 2L3 7.6L0 7.6Z", 0.5f);
        c.Gauge(Brass, White, new(-20, 15, -2), 6);
        c.Rod(Glaze(Red), 0.5f, 0.3f, 0, new(-20, 15, 0.6f), new(-16.8f, 12, 0.6f));
        c.Bend(Brass, 1.6f, 1.6f, 0, new(24, 3, 4), new(25, 12, 6), new(19, 16, 4), new(23, 22, 2), new(22, 30, 2));
        c.Ball(Brass.Lit(0.1f), new(25.4f, 10, 8.4f), 2.2f);
    }

    private static void ThreeDoors(Clay c)
    {
        // A door has a radius of 8.1 and so covers its opening of 7.4. It sits one unit before the
        // front, with its back against it.
        for (var i = 0; i < 3; i++)
        {
            using var place = c.At(Hole(i).X, Hole(i).Y, Front + 1);
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Material.Copper.Lit(0.14f), $"M0 -1L{Doorway + 0.7f} -1L{Doorway + 0.7f} 1L0 2Z", 0.6f);
            c.Rod(Brass, 1, 1, 0, new(-Doorway - 0.6f, -2.4f, 0.4f), new(-Doorway - 0.6f, 2.4f, 0.4f));
            c.Ball(Brass, new(Doorway - 1.6f, 3.4f, 2), 1.2f);
            var sign = Glaze(new(108, 46, 34));
            // The signs follow the numbering of the openings: two beans, a drop, a funnel.
            if (i == 0)
                foreach (var (x, roll) in new[] { (-1.9f, -24f), (1.9f, 24) })
                    using (c.At(x, -0.4f, 2, 0, 0, roll))
                    {
                        c.Ball(sign, default, new Vector3(1.7f, 2.8f, 0.8f));
                        c.Bend(Brass, 0.24f, 0.24f, 0, new(0.1f, -2.4f, 0.5f), new(-0.4f, 0, 0.9f), new(0.1f, 2.4f, 0.5f));
                    }
            else if (i == 1)
                c.Sign(HouseSign.Drop, sign, new(0, -0.4f, 2), 3.6f);
            else
                using (c.At(0, 0, 2))
                    c.Cut(sign, "M-4 -3.4L4 -3.4L0.8 0.6L0.8 3.4L-0.8 3.4L-0.8 0.6Z", 1.2f, 0.4f);
        }
    }

    private static void Dome(Clay c)
    {
        // The body's top is at -21.5, so the rim starting at -20 sinks into it and leaves no gap.
        c.Turned(Brass, "M0 -20L24 -20L23 -22.4L0 -22.4Z", 0.6f);
        c.Turned(new(new(150, 196, 208), Grain.None, 1, 0, 1), "M0 -22L21 -22C20 -30 11 -33 0 -33Z", 0.6f);
        // The red knob is part of the lid, which is why a click on the lid's painting counts as
        // pressing it.
        c.Ball(Glaze(Red), new(0, -34.4f, 0), 2.8f);
    }
}
