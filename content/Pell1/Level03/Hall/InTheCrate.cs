/*
 * Paints the inside of a packed crate and hands out its background, plus one painting for each
 * piece of the model steamer hidden in it. Fill builds the wooden walls, heaps the wood wool on
 * the bottom and passes the belongings to Nest, thirteen of them under wanted names. Eight of
 * those names are built from SteamerPieces.All, and Things looks the pieces up by the same
 * pattern, so both must spell them alike.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Wood wool, the brass of a whole office, and a steamer in eight pieces.</summary>
internal sealed class InTheCrate(int visit = 1) : CrowdedPlace(QuayLight.Hall, centimetre: 9.6f, above: 46, wanted: 13, visit)
{
    /// <summary>Of the wood wool in the middle, in centimetres.</summary>
    private const float High = 16;

    /// <summary>
    /// The full hull runs from -19 to 19, so its 38 shrink to 26.6 here.
    /// </summary>
    private static readonly Sculpture SmallHull = new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.7f))
            c.Put(SteamerPieces.Hull);
    });

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above Ground and Things,
    /// which both call it.
    /// </summary>
    public static InTheCrate View { get; } = new();
    public static Painting Ground { get; } = View.Background("in-the-crate");
    /// <summary>
    /// Keeps the order of SteamerPieces.All, so index 0 is "crate-hull". The five wanted things
    /// that are no steamer pieces are not in this array.
    /// </summary>
    public static Painting[] Things { get; } = [.. SteamerPieces.All.Select(piece => View.Find($"crate-{piece.Name}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 154, 184), new(132, 130, 158));
        s.Lamp(620, 160, 700, new(255, 222, 176), 1.2f, reach: 1500, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        Material oak = Material.Oak, side = oak.Lit(-0.2f);
        (c.HasWalls, c.Cloths) = (true, [new(216, 178, 116), new(196, 156, 96), new(230, 196, 138)]);
        c.OnBack(p => p.Planks(new SKRect(-20, -20, 1940, 1100), Material.Oak.Lit(-0.5f), 150));
        // The crate from within: its back, its sides and the edge in front.
        c.Front(960, 250, 0, back =>
        {
            // Four boards, 9 high and 9.4 apart, leave a gap of 0.4 between them. The remainder of
            // i by 2 makes the second and fourth a little lighter.
            for (var i = 0; i < 4; i++)
                back.Block(side.Lit(i % 2 * 0.06f), new(0, -4 - i * 9.4f, -2), new(204, 9, 3), 0.6f);
            foreach (var x in new[] { -60f, 0, 60 })
                back.Block(oak, new(x, -16, 0), new(8, 44, 2), 0.6f);
        });
        foreach (var x in new[] { 14f, 1906 })
            c.Front(x, 950, 92, wall => wall.Block(side, new(0, -16, -46), new(4, 44, 94), 0.7f));
        c.Front(960, 1010, 94, edge =>
        {
            edge.Block(oak, new(0, 0, 0), new(214, 16, 4), 1);
            foreach (var x in new[] { -96f, -48, 0, 48, 96 })
                edge.Ball(Material.Steel, new(x, -3, 2), 0.9f);
        });
        // The wool and the belongings share this rectangle, so moving it moves both.
        var bottom = new SKRect(40, 300, 1880, 930);
        c.Front(bottom.Left, bottom.Top, 0, WoodWool);
        // Five finds named on the spot and eight steamer pieces make up the 13 given to the base
        // constructor; change the three together. Things with Laid bring their own spot and tilt,
        // the others give none.
        c.Nest(bottom, High,
            Finds.Projector.Laid(420, 390, turn: 20, nod: -20), OfficeMachines.CardMachine.Sized(0.42f).Called("card-machine").Laid(1480, 430, turn: -22, nod: -34), Finds.Lighthouse.Laid(960, 420, turn: 10, nod: -60, roll: 70), Bedding.Coil(new(206, 150, 92)).Called("rope").Laid(250, 740),
            Bedding.Sack(new(170, 128, 82), new(120, 62, 54)).Called("mail-sack").Laid(1640, 720, turn: 10, nod: -60, roll: -30), QuayThings.SoupPot.Laid(830, 780, turn: 20, nod: -40), QuayThings.OilDrum.Sized(0.7f).Called("drum"),
            Finds.Lantern, Finds.Urn, Finds.Hook, Finds.Envelope, Finds.RubberStamp, Finds.Saxophone, Finds.Telescope, Finds.Padlock, Finds.Trophy, Finds.Thermometer, Finds.Goggles,
            Finds.OilCan, Finds.Compass, Finds.Medal, Finds.Magnifier, Finds.LetterScale, Finds.Camera, Finds.MegaphoneHorn, Finds.LightBulb, Finds.Abacus, Finds.Plane,
            QuayThings.Mug, QuayThings.TelegraphHandle, QuayThings.Capsule, QuayThings.BillFolder, QuayThings.Cap, QuayThings.Lens, QuayThings.Cable, QuayThings.DeskKey, QuayThings.TimeCard, QuayThings.HardDisk, QuayThings.Spirit, QuayThings.FullCapsule, QuayThings.Coin, Finds.TreasureMap, Finds.Bookmark, Finds.WindingKey,
            Finds.BottlePost.Wanted("crate-bottle-post"), Finds.Gear.Wanted("crate-gear"), QuayThings.Knot.Wanted("crate-knot"), Finds.PostHorn.Wanted("crate-post-horn"), Finds.DeskBell.Wanted("crate-desk-bell"),
            Wanted(0), Wanted(1), Wanted(2), Wanted(3), Wanted(4), Wanted(5), Wanted(6), Wanted(7));
    }

    /// <summary>Curls on the whole heap.</summary>
    private static void WoodWool(Clay c)
    {
        // At 9.6 to the centimetre, 191 comes to about 1834, which nearly fills the 1840 between
        // the left and right of the bottom.
        const float wide = 191, deep = 91;
        var dice = new Dice(new SKRect(0, 0, wide, deep));
        for (var i = 0; i < 170; i++)
        {
            var (x, z) = (dice.Between(0.03f, 0.97f), dice.Between(0.04f, 0.98f));
            var (aside, along) = (x * 2 - 1, z * 2 - 1);
            // A dome: aside and along run from -1 to 1, so the middle gets the full 16, the middle
            // of an edge about 11.3 and a corner nearly 0. Both squares stay below 1, so the root
            // never sees a negative number.
            var high = High * MathF.Sqrt(1 - (aside * aside + along * along) / 2);
            using (c.At(x * wide, -high - 1, z * deep, dice.Between(0, 360), dice.Between(-16, 16)))
                c.Bend(new(new SKColor(236, 206, 148).Lit(dice.Between(-0.3f, 0.04f)), Grain.None), 0.5f, 0.4f, 0, new(-10, 1, 0), new(-3, -1.8f, 3), new(3, -1.4f, -3), new(10, 1, 1));
        }
    }

    /// <summary>All of one size, though the hull is as long as the rest together.</summary>
    private static Belonging Wanted(int piece)
    {
        // The index must exist in SteamerPieces.All. A ninth piece there would also need its own
        // call in Fill, or Things would look for a name that was never laid out.
        var (name, thing) = SteamerPieces.All[piece];
        return (name == "hull" ? SmallHull : thing).Wanted($"crate-{name}");
    }
}
