/*
 * Builds the puzzle that brings the light back: close-ups opened from one night-time room, and the
 * painted sets they show. The cable drum yields a bitten cable, the first-aid cupboard a plaster,
 * and the dressing-up chest a bulb from under a clown's nose. The plaster mends the cable in a
 * panel of its own, then bulb and mended cable go into the switchboard, which ends by showing the
 * glow handed in by the caller. AtSwitchboard ties these steps together; each view class models
 * its set, and hands out as paintings the pieces that must come and go.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Somebody small has bitten the cable, and a clown sits on the bulb.</summary>
    private void AtSwitchboard(Place night, Thing glow)
    {
        var coil = night.Part(PalmHouse.Cable);
        // Taking the cable hides coil as well, so the room no longer shows on its drum what has
        // been collected in the close-up.
        Words(ZoomShot(40, night.Area(PalmHouse.CableDrum), CableView.Ground), ("Hamster", 950, 580, 105, 105), ("MouseOnCheese", 1070, 655, 155, 160)).Collectable(Cable, CableView.Cable).Hides(coil);
        var firstAid = ZoomShot(41, night.Area(PalmHouse.FirstAid), FirstAidView.Ground);
        // The key goes into two names: Teddy gives the text Pell_L18_FirstAid_Teddy here and the
        // picture first-aid-teddy in Kept. Renaming a key therefore changes which text is asked
        // for.
        foreach (var (thing, look) in FirstAidView.Kept)
            firstAid.Area(look).Says($"Pell_L18_FirstAid_{thing}");
        firstAid.Collectable(Plaster, FirstAidView.Plaster);
        var wrap = Container(8, Cable, CablePanel.Ground);
        var steps = StepsIn(28, wrap);
        var bite = wrap.Part(CablePanel.Bitten);
        // The whole cable is made and hidden at once, so it can only come into view through this
        // drop, which takes the bitten one away in the same step.
        steps.Drop(Plaster, bite).Says(Line(54)).Sounds(HouseSounds.Cloth).Hides(bite).Shows(Empties(Cable, wrap.Collectable(WholeCable, CablePanel.Mended).Hidden()));

        var chest = ZoomShot(42, night.Area(PalmHouse.Chest), ChestView.Ground);
        Words(chest, ("RabbitInAHat", 800, 95, 275, 355), ("KingForADay", 197, 190, 250, 250), ("Sunglasses", 850, 468, 310, 140));
        var (bulb, nose) = (chest.Collectable(Bulb, ChestView.Bulb).Hidden(), chest.Part(ChestView.Nose));
        StepsIn(36, chest).Click(nose).Sounds(ZooSounds.Quack).Hides(nose).Shows(bulb).Started.Says(Line(58));

        var board = ZoomShot(38, night.Area(PalmHouse.SwitchBoard), SwitchView.Ground);
        // Both things are dropped on the same sockets, so only the order tells the steps apart:
        // the bulb first, the whole cable second. The light depends on this, as the second drop is
        // the one that shows the glow.
        var wire = StepsIn(34, board, inOrder: true);
        var (lit, wired) = (board.Part(SwitchView.Bulb).Hidden(), board.Part(SwitchView.Cable).Hidden());
        // The same two pieces exist again in the room. Each drop shows the near and the far one
        // together, so the room agrees with the close-up once that has closed.
        var (litAfar, wiredAfar) = (night.Part(PalmHouse.Bulb).Hidden(), night.Part(PalmHouse.CableInClamps).Hidden());
        var sockets = board.Spot("socket and clamps", 100, 50, 1060, 700);
        wire.Drop(Bulb, sockets).Says(Line(52)).Sounds(HouseSounds.LampOn).Shows(lit, litAfar);
        wire.Drop(WholeCable, sockets).Says(Line(53)).Sounds(HouseSounds.LampOn).Shows(wired, wiredAfar).Hides(board).Shows(glow).ThenCloses(1.5f).Completed.Says(Line(55));
    }
}

/// <summary>Some of it is left, with two bites in it.</summary>
internal sealed class CableView() : HouseView(1193, 770, centimetre: 12, above: 16, far: 190)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings; below
    /// them it would still be null when they ask it for their pictures. The other views here keep
    /// the same order.
    /// </summary>
    private static readonly CableView View = new();
    public static new Painting Ground { get; } = View.Background("cable-drum-view");
    public static Painting Cable { get; } = View.Part("cable-with-bites");

    protected override void Build(Set set)
    {
        // The boards lie at 26, and what stands on them is put at 26 too. Change one and the rest
        // must follow.
        set.Boards(Oak.Lit(-0.1f), 0, 26, 0, 150, 90);
        set.Put(NightClay.CableDrum, -12, 26, -12, 16);
        set.Put(Finds.Cheese, 40, 26, 12, 30, scale: 0.7f);
        set.Put(Critter.Hamster.SittingAnd(30), 34, 26, -10, -30, scale: 0.5f);
        // The name has to be the one that View.Part asks for above.
        set.Apart("cable-with-bites", HouseFinds.Cable, -8, 26, 22, 10, scale: 1.2f);
    }
}

internal sealed class FirstAidView() : HouseView(1184, 480, centimetre: 16, above: 10, far: 150)
{
    private static readonly FirstAidView View = new();
    public static new Painting Ground { get; } = View.Background("first-aid-view");
    public static Painting Plaster { get; } = View.Part("plaster-for-somebody-brave");

    /// <summary>What else helps, by its name in the texts.</summary>
    public static Dictionary<string, Painting> Kept { get; } = new (string Name, Sculpture Thing)[]
        { ("Teddy", Finds.Teddy), ("Thermometer", Finds.Thermometer), ("Honey", Finds.Honey), ("Lotion", Finds.Lotion), ("Bottle", Finds.BabyBottle), ("Sponge", Finds.Sponge) }
        .ToDictionary(kept => kept.Name, kept => View.Detail($"first-aid-{kept.Name.ToLowerInvariant()}", kept.Thing));

    protected override void Build(Set set)
    {
        Material white = Glaze(new(226, 220, 206)), inside = Glaze(new(150, 180, 176));
        set.Shape(c =>
        {
            c.Block(inside, new(0, 0, -15), new(66, 44, 2), 0.5f);
            // Up is negative. The boards are centred on these heights and 2.6 thick, so their
            // upper sides are at -24.3, -2.3 and 19.7. That is why the things below stand at -2.4
            // and 19.6, a tenth clear of the wood.
            foreach (var y in new[] { -23f, -1, 21 })
                c.Block(white, new(0, y, -4), new(70, 2.6f, 24), 0.9f);
            foreach (var side in AnimalParts.Sides)
                c.Block(white, new(side * 34, -1, -4), new(3, 46, 24), 0.9f);
            // The origin moves to the hinge. The door is 66 wide and centred at 33, so its edge
            // lies at 0 and the turn of 118 swings it about that edge, not about its middle.
            using (c.At(-35, 0, 8, 118))        // its door, wide open
            {
                c.Block(white, new(33, -1, 0), new(66, 46, 3), 1.2f);
                // The door is 3 thick, so -1.4 is just within its back, and the half turn makes
                // the heart face outwards there.
                using (c.At(33, -1, -1.4f, 180))
                    c.Heart(Glaze(Red), default, 10);
            }
        });
        foreach (var (thing, x, y, turn, size) in new (Sculpture, float, float, float, float)[] { (Finds.Teddy, -20, -2.4f, 14, 0.62f), (Finds.Thermometer, -2, -2.4f, 0, 0.6f), (Finds.Honey, 12, -2.4f, 20, 0.8f), (Finds.Lotion, 25, -2.4f, -10, 0.7f), (Finds.BabyBottle, -24, 19.6f, 10, 0.75f), (Finds.Sponge, 24, 19.6f, 30, 0.8f) })
            set.Put(thing, x, y, -5, turn, scale: size);
        set.Apart("plaster-for-somebody-brave", HouseFinds.Plaster, 1, 19.6f, 0, 0);
    }
}

internal sealed class CablePanel : ZooTable
{
    private static readonly CablePanel View = new();
    public static Painting Ground { get; } = View.Background("cable-panel");
    public static Painting Bitten { get; } = View.Part("cable-on-the-table");
    public static Painting Mended { get; } = View.Part("cable-with-a-plaster");

    protected override void Behind(Painter p) => PalmHouse.Behind(p, 900, 700);

    protected override void Lay(Set set)
    {
        // Both cables have the same place, turn and scale, so that the swap looks like mending and
        // nothing jumps.
        set.Apart("cable-on-the-table", HouseFinds.Cable, 0, Top, 6, 0, -34, scale: 1.3f);
        set.Apart("cable-with-a-plaster", HouseFinds.WholeCable, 0, Top, 6, 0, -34, scale: 1.3f);
    }
}

/// <summary>Everything that he has ever been on his birthday.</summary>
internal sealed class ChestView() : HouseView(1639, 780, centimetre: 14, above: 44, far: 140)
{
    private static readonly ChestView View = new();
    public static new Painting Ground { get; } = View.Background("dressing-up-view");
    public static Painting Nose { get; } = View.Part("nose-of-a-clown");
    public static Painting Bulb { get; } = View.Part("bulb-below-the-nose");

    protected override void Build(Set set)
    {
        var blue = Glaze(new(86, 128, 170));
        set.Box(blue, 0, 26, 0, 78, 48, 30, 3, Cloth(new(150, 74, 86)));
        set.Shape(c =>
        {
            // Eight heaps in two rows of four: the remainder by 4 gives the column, the quotient
            // the row. Number 5 lies at x 19 - 29 = -10, y 12 + 4 = 16 and z 22 - 12 = 10.
            foreach (var (i, colour) in new SKColor[] { new(236, 184, 72), new(206, 84, 92), new(116, 166, 124), new(232, 216, 190), new(110, 124, 184), new(226, 138, 96), new(236, 184, 72), new(160, 110, 170) }.Index())
                c.Ball(Cloth(colour), new(i % 4 * 19 - 29, 12 + i % 3 * 2, i / 4 * 22 - 12), new Vector3(14, 10, 14));
        });
        set.Put(Finds.Crown, -22, 4, -10, 20, scale: 0.9f);
        set.Put(Finds.TopHat, 23, 4, -12, -16, scale: 0.8f);
        set.Put(Finds.Sunglasses, 24, 4, 12, -20);
        set.Put(Finds.HairBow, -22, 3, 12, 20);
        set.Apart("bulb-below-the-nose", Set.Lying(HouseFinds.Bulb, 30), 1, 1, 4, scale: 1.2f);
        // It lies almost exactly where the bulb does and is larger, so it covers the bulb until
        // the click takes it off.
        set.Apart("nose-of-a-clown", new(c =>
        {
            c.Ball(Cloth(new(238, 226, 204)), new(0, 2, 0), new Vector3(15, 5, 13));
            c.Ball(Glaze(new(226, 44, 42)), new(0, -6, 1), 8.4f);
            foreach (var side in AnimalParts.Sides)
                for (var curl = 0; curl < 7; curl++)
                    c.Ball(Cloth(new(244, 128, 54)).Lit(curl % 3 * 0.06f), new(side * (13 + curl % 3 * 2.6f), -1 - curl % 2 * 3, curl * 2 - 8), 3, curl == 0 ? 0 : 0.5f);
        }), 1, 2, 4);
    }
}

/// <summary>A socket and two clamps. Somebody has drawn above them what they are for.</summary>
internal sealed class SwitchView() : HouseView(1181, 600, centimetre: 13.6f, above: 3, far: 170)
{
    private static readonly SwitchView View = new();
    public static new Painting Ground { get; } = View.Background("switchboard-view");
    public static Painting Bulb { get; } = View.Part("bulb-in-the-socket");
    public static Painting Cable { get; } = View.Part("cable-in-the-clamps");

    protected override void Build(Set set)
    {
        set.Wall(HouseClay.PlumWood.Lit(0.12f), 0, 50, -8, 130, 100);
        // Board, bulb and cable share one origin and one scale, as the two pieces are modelled
        // where they sit on the board. Moving only one of the three would pull them out of socket
        // and clamps.
        set.Put(NightClay.SwitchBoard, 0, 0, 0, scale: 1.1f);
        set.Apart("bulb-in-the-socket", NightClay.BulbInSocket, 0, 0, 0, scale: 1.1f);
        set.Apart("cable-in-the-clamps", NightClay.CableInClamps, 0, 0, 0, scale: 1.1f);
    }
}
