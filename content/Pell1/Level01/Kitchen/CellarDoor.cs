/*
 * Wires up the cellar door in the scene and models its close-up. The player puts the crank into
 * the winder, which lifts the shutter and uncovers the line lock; a later automatic step opens the
 * door, in the close-up and in the kitchen, and shows the way to the stairs. The class below
 * builds door, winder, crank and shutter as clay, and paints the open door as a part of its own.
 * AtCellarDoor lays its touch areas over that drawing, so both must keep to the same coordinates.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCellarDoor()
    {
        // Stays hidden until the door stands open; the automatic step below shows it together with
        // the open door.
        cellarStairs = LeadsOn(kitchen.ByMoon.Way("cellar stairs", cellar.Room, 1450, 380, 190, 480), 180)
            .Sounds(HouseSounds.Footstep1).Hidden();
        cellarStairs.Clicked.Calls(script.FloorChangeBTN);
        var openInRoom = kitchen.ByLight.Part(KitchenRoom.CellarDoorOpen).Hidden();
        var shutterInRoom = kitchen.ByLight.Part(KitchenRoom.CellarShutter);
        // Borders on the door's area, which ends at x 1640, so a touch on the winder opens the
        // same close-up.
        var winderInRoom = SKRectI.Create(1640, 500, 42, 76);
        var door = ZoomShot(25, kitchen.ByLight.Area("cellar door", 1450, 380, 190, 480).AlsoTouchedAt(winderInRoom),
            CellarDoor.Ground);
        var winder = StepsIn(22, door);
        // Hidden at first, as the lock lies behind the shutter; the crank's step shows it.
        var plate = ZoomShot(12, door.Area("line lock", 340, 270, 390, 290).Hidden(), LockGrounds.CellarDoor);
        var open = door.Part(CellarDoor.Open).Hidden();
        var shutter = door.Shutter(CellarDoor.Shutter);
        var crank = door.Part(CellarDoor.Crank).Says("Pell_L1_CrankRests").Hidden();
        // Makes the crank turn about the socket, so that the spin below keeps it on its axle.
        TurnsAbout(crank, CellarDoor.Crank, CellarDoor.Socket);

        // The crank appears, then makes one and a half turns (-540 degrees) while the shutter
        // rises. Both shutters are hidden at the end, the one in the close-up and the one in the
        // room, or the kitchen would still show it shut.
        winder.Drop(Crank, CellarDoor.Crank).Says("Pell_L1_Inter_5").Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(crank, until: 0.2f).Spin(crank, -540, 0.2f).Raise(shutter, 0.3f)
                .At(0.9f, Sound(HouseSounds.GearTurns).Play))
            .Hides(shutter, shutterInRoom).Shows(plate);
        winder.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(open))
            .Hides(door, plate).Shows(openInRoom, cellarStairs).ThenCloses(0.6f);

        plate.Refuses("Pell_L1_LineCards");
        // Kept in a variable because its Board is needed again below, for the side hint and for
        // the script.
        var board = new LineLock();
        lineLock = Lock(2, plate, board, script.BG1Solving2HasCompleted, tips: 1);
        lineLock.Opened.Calls(script.OpenSolvingTutorialCanvasDelayed);
        lineLock.Says(lineLock.Manager.OnSolvingOpened, "Pell_L1_LineCards");
        lineLock.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.LineLockNoted);
        board.Board.sideHintEvent.Calls(script.BG2Solving2IssidehintHasviewd);
        (script.L1S2_Manager, script.SolvingManager1, rules.BG1Solving2) = (board.Board, lineLock.Manager, lineLock.Manager);
    }
}

/// <summary>The oak door to the cellar with the line lock in its middle, and the winder of its shutter at the right.</summary>
internal sealed class CellarDoor() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 3, far: 300)
{
    /// <summary>
    /// Turns picture coordinates into centimetres at ten to one: the leaf, 600 wide in the picture,
    /// becomes 60 wide in clay.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Leaf = new(230, 60, 830, 920), Winder = new(940, 320, 1140, 620);
    private static readonly Material Iron = new(new(96, 102, 114), Grain.Plaster, 1, 0.3f, 0.4f);

    /// <summary>Where the crank turns.</summary>
    public static readonly SKPoint Socket = new(1040, 470);

    /// <summary>
    /// Must stay above the four paintings, which are taken from it: static members are set in the
    /// order written.
    /// </summary>
    private static readonly CellarDoor View = new();
    public static Painting Ground { get; } = View.Background("cellar-door");
    /// <summary>The iron shutter before the door.</summary>
    public static Painting Shutter { get; } = View.Part("cellar-door-shutter");
    /// <summary>The crank in the winder. It can turn about its socket.</summary>
    public static Painting Crank { get; } = View.Part("cellar-door-crank");
    /// <summary>The door open, with the stairs going down.</summary>
    public static Painting Open { get; } = View.Part("cellar-door-open");

    protected override void Build(Set set)
    {
        set.Tiles(-6, 18);
        set.Shape(c =>
        {
            var frame = HouseMaterials.KitchenWood.Lit(0.06f);
            Plan.Slab(c, frame, new(166, -60, 226, 920), -6, 2, 1.2f);
            Plan.Slab(c, frame, new(834, -60, 894, 920), -6, 2, 1.2f);
            Plan.Slab(c, frame, new(150, -60, 910, 54), -6, 3, 1.2f);
            // A dark slab behind the planks, so that the gaps between them look deep.
            Plan.Slab(c, Makings.Dark, Leaf.Shrink(-8), -6, -4.6f, 0.2f);
            // i * 7 % 4 gives 0, 3, 2, 1, so the planks are lit by -0.06, 0.06, 0.02 and -0.02 and
            // don't all look alike.
            for (var i = 0; i < 4; i++)
                Plan.Slab(c, Material.Oak.Lit(i * 7 % 4 * 0.04f - 0.06f) with { Carved = 1 }, Leaf.Cell(i, 4, 1, 3), -4.8f, -1, 0.7f);
        });
        set.Shape(c =>
        {
            foreach (var y in new[] { 178f, 690 })
            {
                Plan.Bend(c, Iron.Lit(-0.1f), 17, (Leaf.Right + 16, y - 34, 0), (Leaf.Right + 16, y + 34, 0));
                Plan.Slab(c, Iron, new(300, y - 24, Leaf.Right + 14, y + 24), -1.4f, 0, 0.5f);
                Plan.Disc(c, Iron, 296, y, 42, -1.4f, 0);
                foreach (var x in new[] { 296f, 420, 560, 700, 790 })
                    c.Ball(Iron.Lit(0.14f), Plan.At(x, y, 0), new Vector3(1.1f, 1.1f, 0.7f));
            }
            LinesOfGlass(c);
        });
        set.Shape(WinderBox);
        // Crank and shutter are set apart from the ground, so that the scene can show, turn and
        // raise them by themselves.
        set.Apart("cellar-door-crank", HouseFinds.Crank, 41, 4 + 12, 3.4f, scale: 1.2f);
        set.Apart("cellar-door-shutter", new(c =>
        {
            // Fourteen slats, 60 high and 62 apart, reach from 40 to 906. They overlap the leaf by
            // 30 at both sides and begin at depth 1.6, in front of the lock's plate.
            for (var i = 0; i < 14; i++)
                Plan.Slab(c, Iron.Lit(i % 2 * 0.05f), Paths.Rect(200, 40 + i * 62, 660, 60), 1.6f, 4.4f, 1.3f);
            Plan.Bend(c, Material.Brass, 10, (470, 770, 4), (474, 776, 7), (590, 776, 7), (594, 770, 4));
        }), 0, 0, 0);
    }

    /// <summary>The lock from afar: four fields between lines of glass that don't glow yet.</summary>
    private static void LinesOfGlass(Clay c)
    {
        const float x = 530, y = 434, edge = 92;
        var (plate, glass) = (new SKRect(x - 150, y - 138, x + 150, y + 138), Makings.Glaze(new(250, 226, 168)) with { Gloss = 0.7f });
        Plan.Slab(c, Material.Brass, plate, -1.4f, 0.6f, 1.2f);
        Plan.Slab(c, Makings.Glaze(new(60, 82, 138)), plate.Shrink(18), 0, 1, 0.6f);
        Plan.Screws(c, plate, 11, 9, 0.6f);
        for (var line = 0; line < 12; line++)
        {
            // The ends come from the puzzle itself, on a grid from 0 to 2. Taking 1 away centres
            // it: 0, 1 and 2 become x 438, 530 and 622.
            var (from, to) = LineLock.Line(line);
            Plan.Bend(c, glass, 8, (x + (from.X - 1) * edge, y + (from.Y - 1) * edge, 1.2f), (x + (to.X - 1) * edge, y + (to.Y - 1) * edge, 1.2f));
        }
        // Nine studs on the crossings, row by row: i = 5 is column 2, row 1, and so lies at (622,
        // 434).
        for (var i = 0; i < 9; i++)
            c.Ball(Material.Brass.Lit(0.1f), Plan.At(x + (i % 3 - 1) * edge, y + (i / 3 - 1) * edge, 1.4f), 1.4f);
    }

    /// <summary>It lifts the shutter, and waits for its crank.</summary>
    private static void WinderBox(Clay c)
    {
        Plan.Bend(c, Iron.Lit(0.1f), 10, (Socket.X, -60, -4), (Socket.X, 340, -4));
        Plan.Slab(c, Iron, Winder, -6, -1, 2);
        Plan.Screws(c, Winder, 24, 10, -0.9f);
        Plan.Disc(c, Material.Brass.Lit(-0.08f), Socket.X, Socket.Y, 66, -1.4f, 1);
        Plan.Disc(c, Makings.Dark, Socket.X, Socket.Y, 44, 0.4f, 1.2f, 0.1f);
        Plan.Slab(c, Material.Steel, new(Socket.X - 18, Socket.Y - 18, Socket.X + 18, Socket.Y + 18), 0, 2.4f, 0.3f);
        // Nine points run clockwise from about 29 to 285 degrees, counted from the top. The head
        // below sits on the first point and faces back, so the arrow shows the way the crank
        // spins.
        c.Bend(Material.Brass, 0.4f, 0.4f, 0, [.. Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * 0.56f + 0.5f))
            .Select(at => Plan.At(Socket.X + at.Sin * 22, 582 - at.Cos * 22, -0.9f))]);
        using (Plan.From(c, Socket.X + 11, 563, -0.9f, roll: 30))
            c.Cut(Material.Brass, "M-1.7 0L0.4 -1.5L0.4 1.5Z", 0.8f, 0.15f);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("cellar-door-open", p =>
        {
            // The stairs are cut to the doorway. The leaf goes in afterwards and uncut, as it
            // swings out of the frame.
            using (var hole = Paths.Box(Leaf))
            using (p.Inside(hole))
                Put(p, Stairhead);
            Put(p, OpenLeaf);
        });
    }

    /// <summary>Puts in what would stand behind the shut door, as this close-up sees it.</summary>
    private static void Put(Painter p, Sculpture thing) => p.PutAt(thing.SeenFrom(new(0, 0, 300), 0), Whole.MidX, Whole.MidY, Plan.Unit, Footing.Free);

    /// <summary>Bricks at both sides, a landing, and a rail that goes down into the dark.</summary>
    private static readonly Sculpture Stairhead = new(c =>
    {
        var (left, right, oak) = (Plan.At(Leaf.Left, 0).X, Plan.At(Leaf.Right, 0).X, HouseMaterials.KitchenWood);
        c.Reach = 30;
        c.Block(new(new(26, 22, 40), Grain.None) { IsMatt = true }, new((left + right) / 2, 0, -150), new(110, 200, 4), 0.5f);
        for (var row = 0; row < 13; row++)
            for (var i = 0; i < 8; i++)
                foreach (var x in new[] { left - 2, right + 2 })
                {
                    // Odd rows are shifted by 9.5, half of the 19 from brick to brick, so that the
                    // joints don't line up.
                    var (y, z) = (-52 + row * 8.4f, -14 - i * 19f - row % 2 * 9.5f);
                    var dice = new Dice(new SKRect(x, y, x + 1, y + z));
                    // The light falls with depth: z * 0.0052 takes off 0.07 at z -14 and about
                    // 0.81 at the far end, so the wall fades into the dark.
                    c.Block(HouseMaterials.CellarBrick.Lit(dice.Between(-0.16f, 0.04f) + z * 0.0052f) with { IsMatt = true }, new(x + dice.Between(-0.4f, 0.4f), y, z), new(5, 7.8f, 18.2f), 1.2f);
                }
        for (var i = 0; i < 4; i++)
            c.NearBlock(oak.Lit(0.04f - i * 0.07f), new((left + right) / 2, 43, -12 - i * 14), new(right - left + 2, 4, 13.4f), 1);
        // Each post stands 14 further back and its top 6 lower, which keeps the tops along the
        // rail: that falls 52 over 120, nearly the same slope.
        for (var i = 0; i < 8; i++)
            c.Rod(oak.Lit(0.08f - i * 0.06f), 1, 1, 0, new(right - 8, -4 + i * 6, -24 - i * 14), new(right - 8, 50, -24 - i * 14));
        c.Ball(oak.Lit(0.2f), new(right - 8, -10, -20), 3.4f);
        c.Rod(oak.Lit(0.1f), 2.2f, 2.2f, 0, new(right - 8, -8, -20), new(right - 8, 43, -20));
        c.Rod(oak.Lit(0.12f), 1.8f, 1.8f, 0, new(right - 8, -6, -20), new(right - 8, 46, -140));
    });

    private static readonly Sculpture OpenLeaf = new(c =>
    {
        // The leaf is built from its hinge outwards, x 0 being the hinge, and then turned by 85
        // degrees as a whole. Four planks at 14.8 fill 59.2 of the 60 that the shut leaf measures.
        var hinge = Plan.At(Leaf.Right, 0).X;
        c.Reach = 20;
        using var open = c.At(hinge + 1, 0, -2, -85);
        for (var i = 0; i < 4; i++)
            c.NearBlock(Material.Oak.Lit(i * 7 % 4 * 0.04f - 0.1f) with { Carved = 1 }, new(7.4f + i * 14.8f, 9, 0), new(14.4f, 92, 3.6f), 0.8f);
        // The straps lie 51 apart, as on the shut door, where 178 and 690 are 512 apart in the
        // picture.
        foreach (var y in new[] { -25f, 26 })
            c.Block(Iron, new(28, y, 2), new(56, 4.8f, 1.2f), 0.5f);
    });
}
