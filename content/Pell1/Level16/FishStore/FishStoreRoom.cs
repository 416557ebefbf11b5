/*
 * Builds the picture of the fish store, with the things that can change kept as separate pictures
 * on top of it. Furnish sets lights, then walls, then furniture, and hands each changeable thing
 * to Apart or ApartBehind under a name; the static Paintings ask for them by the same names.
 * Behind lends the finished room, blurred, to the close-ups. The board and the way back are
 * painted by helpers that Furnish calls.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Fish hang in rows, like a curtain of spoons. Behind them shines a wall of ice, and below the last door a slit of gold.</summary>
internal sealed class FishStoreRoom : Room
{
    /// <summary>
    /// Lamps, doors, parts and the gold on the floor are placed by these, so a door moves with its
    /// light. The close-ups' Behind calls repeat 880 and 1306 as plain numbers and have to be
    /// changed along with them.
    /// </summary>
    private const float LaboratoryAt = 880, LastDoorAt = 1306, ChestAt = 590, ChestZ = 200;

    /// <summary>
    /// Static fields are set from top to bottom, and the Paintings below are asked of View, so it
    /// has to come first.
    /// </summary>
    private static readonly FishStoreRoom View = new();
    public static Painting Ground { get; } = View.Background("fish-store");
    /// <summary>
    /// A name given to Part has to match one given to Apart or ApartBehind in Furnish, letter for
    /// letter.
    /// </summary>
    public static Painting LaboratoryShut { get; } = View.Part("laboratory-shut");
    public static Painting LaboratoryOpen { get; } = View.Part("laboratory-open");
    public static Painting LastDoorShut { get; } = View.Part("last-door-shut");
    public static Painting Net { get; } = View.Part("net-in-the-store");
    public static Painting Cloth { get; } = View.Part("cloth-on-the-chest");
    public static Painting Cub { get; } = View.Part("cub-on-the-chest");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus. Its doors are shut: they keep their secrets.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.4f)
    {
        p.BlurredAround(Ground, x, y, scale);
        // A part's picture begins at its own Place, so the point is counted from there: with a
        // Place of 800, 250, the point 880, 520 becomes 80, 270. The net, the cloth and the cub
        // are parts too, and stay out of the blurred room.
        foreach (var door in new[] { LaboratoryShut, LastDoorShut })
            p.BlurredAround(door, x - door.Place.X, y - door.Place.Y, scale);
    }

    protected override Stage Stage { get; } = new(Left: 332, Ceiling: 20, Right: 1720, Floor: 742) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(14, 34, 96), Contrast: 0.24f, Bloom: 0.55f, Corners: 0.44f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(78, 104, 158), new(72, 90, 140));
        s.Lamp(620, 260, 120, new(150, 206, 255), 0.9f, reach: 560, size: 120);
        // Its height of 760 lies under the floor at 742, so the light comes from below the door.
        s.Lamp(LastDoorAt, 760, 130, new(255, 196, 110), 1.1f, reach: 260, size: 60);
        s.Lamp(LaboratoryAt + 30, 470, 330, new(255, 190, 104), 0.8f, reach: 560, size: 60);        // a light that somebody has left on
        s.Lamp(1040, 640, 960, new(255, 206, 140), 1.5f, reach: 380, size: 60);
        s.Lamp(1260, 160, 800, new(200, 220, 255), 0.5f, reach: 760, size: 120);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(92, 122, 156)), 120, 90, 5));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(42, 62, 104)), 100));
        s.LeftWall((p, r) => p.Planks(r, Material.Painted.Of(new(58, 88, 138)), 80, upright: true, length: 900));
        s.RightWall((p, r) => p.Planks(r, Material.Painted.Of(new(58, 88, 138)), 80, upright: true, length: 900));
        s.BackWall(IceWall);
        // The way back is painted on the left wall as well, so it has to come after that wall's
        // planks.
        WayBack(s);
        s.PutIn(FishStoreFurniture.Rail(14, 3), 620, 126, 24, 2.3f, hangs: true);
        s.PutIn(FishStoreFurniture.Thermometers, 604, 404, 14, 2.1f, hangs: true);
        // The laboratory is painted on the back wall first, with a dark tint over it, and the
        // frame and the leaf come after, in front of it.
        s.OnBack(p =>
        {
            var door = new SKRect(LaboratoryAt - 102, 270, LaboratoryAt + 102, s.Stage.Floor);
            p.Glimpse(door, LaboratoryRoom.Ground, x: 900, foot: 1000);
            p.Fill(door, new SKColor(64, 30, 26).Fade(0.34f));
        });
        s.Furnish(FishStoreFurniture.LaboratoryDoor.Body, LaboratoryAt, 10);
        s.ApartBehind("laboratory-shut", () => s.PutIn(FishStoreFurniture.LaboratoryDoor.Shut, LaboratoryAt, s.Stage.Floor, 10));
        // It has the same place and depth as the shut leaf, so that one can stand in for the other
        // without a jump.
        s.ApartBehind("laboratory-open", () => s.PutIn(FishStoreFurniture.LaboratoryDoor.Open, LaboratoryAt, s.Stage.Floor, 10));
        s.Furnish(LastDoor.Doorstep, LastDoorAt, 24, 0, 2.35f);
        s.Apart("last-door-shut", () => s.PutIn(LastDoor.Leaf, LastDoorAt, s.Stage.Floor, 30, 2.35f));
        ChalkBoard(s);
        s.Furnish(Furniture.Crate.Whole(), 1630, 60, 8, 1.7f);
        s.Apart("net-in-the-store", () => s.PutIn(FishStoreFurniture.Net, 1630, 520, 90, 2.2f, hangs: true));
        s.PutIn(FishStoreFurniture.Oilskin, 408, 700, 30, 2.3f, hangs: true);
        s.PutIn(FishStoreFurniture.Rail(17, 1), 560, 66, 170, 2.5f, hangs: true);
        s.PutIn(FishStoreFurniture.Rail(14, 2), 1340, 20, 200, 2.5f, hangs: true);
        s.Furnish(FishStoreFurniture.Chest, ChestAt, ChestZ, 8, 2.3f);
        // Chest and cloth need the same place, turn and scale. Mind the order: Furnish takes the
        // turn before the scale, PutIn the scale before the turn, so 8 and 2.3 change places.
        s.Apart("cloth-on-the-chest", () => s.PutIn(FishStoreFurniture.ClothOfMittens, ChestAt, s.Stage.Floor, ChestZ, 2.3f, 8));
        // He sits on the cloth, whose top is about 79 above the floor in the chest's units: 742 -
        // 79 * 2.3 = 560.3.
        s.Apart("cub-on-the-chest", () => s.PutIn(FishStoreFurniture.Cub(asleep: false), ChestAt + 40, s.Stage.Floor - 79 * 2.3f, ChestZ, 2.5f, 10));
        s.Furnish(Furniture.Barrel, 1040, 150, 0, 1.95f);
        s.Furnish(Finds.Bucket, 1490, 300, 0, 2.6f);
        s.Furnish(FishStoreFurniture.Catch, 985, 590, -14, 2.4f);
        foreach (var door in new[] { LaboratoryAt, LastDoorAt })
            s.On(s.Stage.FloorPlane, new SKRect(door - 300, 0, door + 300, 600), p => p.Later(q =>
            {
                // On the floor's plane the second number is the depth. The light is 300 wide near
                // the door and 420 further into the room.
                using var gold = Paths.Polygon(new(door - 150, 40), new(door + 150, 40), new(door + 210, 330), new(door - 210, 330));
                q.SoftFill(gold, new SKColor(255, 190, 100).Fade(0.3f), 40);
            }));
        s.PutIn(FishStoreFurniture.Rail(7, 4), 470, 60, 460, 2.9f, hangs: true);
        s.PutIn(FishStoreFurniture.Rail(7, 5), 1500, 60, 460, 2.9f, hangs: true);
        s.Motes(new SKRect(340, 120, 1700, 900), 60, new(210, 232, 255));
    }

    /// <summary>Blocks of ice, with the sun far behind them.</summary>
    private static void IceWall(Painter p, SKRect r)
    {
        p.Blocks(r, Material.Tile.Of(new(158, 206, 232)), 188, 118, 5, vary: 0.34f, radius: 18);
        var dice = p.Dice(r);
        for (var i = 0; i < 26; i++)
        {
            var (x, y, size) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), dice.Between(8, 26));
            // A scratch rises to the right by 0.7 of its width: one of 20 climbs 14.
            p.Line(x, y, x + size, y - size * 0.7f, new SKColor(230, 246, 255).Fade(0.25f), 2);
        }
        p.Later(q =>
        {
            q.Glow(620, 300, 420, new(120, 190, 255), 0.2f);
            q.Glow(LaboratoryAt, 450, 330, new(255, 196, 110), 0.12f);
        });
    }

    private static void WayBack(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(36, 250, 236, s.Stage.Floor);
        p.Plate(new SKRect(r.Left - 20, r.Top - 20, r.Right + 20, r.Bottom), Material.Painted.Of(new(160, 174, 190)), 16, 5);
        using var opening = Paths.Box(r);
        // The clip ends with this block, so that the shine and the glow after it aren't held
        // inside the opening. At a scale of 0.56, 538 is about 960 of the corridor's picture,
        // which puts that column in the middle of the doorway.
        using (p.Inside(opening))
            p.Copy(CorridorRoom.Ground, r.MidX - 538, r.Top - 106, 0.56f, gain: 1);
        p.Shining(opening, 0.6f);
        p.Later(q => q.Glow(r.MidX, 440, 240, new(255, 206, 130), 0.16f));
    });

    /// <summary>Somebody counts what the bear eats.</summary>
    private static void ChalkBoard(Scenery s) => s.OnBack(p =>
    {
        var r = new SKRect(1560, 196, 1706, 420);
        p.Plate(r, Material.Oak.Lit(-0.1f), 8, 4);
        p.Shape(r.Shrink(10), Material.Granite.Of(new(52, 62, 82)));
        // The rows come from the close-up's own code, with a stroke size of 1 in place of 5, so
        // that both boards show the same count.
        ChalkView.Marks(p, r.Shrink(14), 1);
    });
}
