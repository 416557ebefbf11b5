/*
 * Wires the chest in the gate room and paints what is seen there. The scene method opens a
 * close-up whose two steps run in order: fire on the wax, then the key in the lock. The second
 * step's clip fades in the hidden open chest, and that piece is the way into a search for twelve
 * things. The two view classes supply the paintings, one for the closed and opened chest, one for
 * its crowded inside. Changes in the close-up are repeated on the small pieces in the gate room,
 * so both pictures agree when the player steps back.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_17;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>
    /// Both stay null until AtToolChest has run; null! only quiets the compiler, so a read before
    /// that call meets null.
    /// </summary>
    private Thing search = null!, packedChest = null!;

    /// <summary>
    /// Builds the far pieces first, then the close-up, then the search, because the later calls
    /// take the earlier things as arguments.
    /// </summary>
    private void AtToolChest()
    {
        // Far twins of the close-up pieces. The open chest starts hidden and takes the lid's place
        // once the key has turned.
        var (lidAfar, waxAfar, openAfar) = (gate.Part(GateRoom.ChestLid), gate.Part(GateRoom.Wax), gate.Part(GateRoom.OpenChest).Hidden());
        gate.Area("empty chest", GateRoom.Chest.Area).AlsoTouchedAt(GateRoom.ChestLid.Area).Says(Line(14));
        packedChest = gate.Area("packed chest", GateRoom.Chest.Area).AlsoTouchedAt(GateRoom.ChestLid.Area).Says("Pell_L17_Packed");
        var chest = ZoomShot(3, gate.Area(GateRoom.Chest).AlsoTouchedAt(GateRoom.ChestLid.Area), ToolChestView.Ground);
        // With inOrder the key has to wait for the wax, which sits at the very spot where the key
        // goes in.
        var unlock = StepsIn(2, chest, inOrder: true);
        // Hidden until the key's clip fades it in. It is also the argument that ties the search to
        // this close-up.
        search = chest.Part(ToolChestView.Open).Hidden();
        var lid = chest.Part(ToolChestView.Lid);
        var (wax, key) = (chest.Part(ToolChestView.Wax), chest.Part(ToolChestView.KeyInLock).Hidden());
        // The wax slides and fades until the same moment, 1.5, within a clip of 1.6. The far wax
        // is hidden by the step itself, as the clip moves only the near one.
        unlock.Drop(Torch, ToolChestView.Wax).Says(Line(2)).Refuses("Pell_L17_LensOnWax", Lens).Sounds(RuinSounds.Kindle).Plays(1.6f, clip => clip.Shift(wax, 0, -26, 0.3f, 1.5f).Vanish(wax, 0.8f, 1.5f)).Hides(waxAfar);
        // The times follow one another: the key shows by 0.2, turns 60 until 0.9, and from 1.2 the
        // open chest fades in while the lid fades out. The key is hidden afterwards, since its
        // lock has gone with the closed front.
        unlock.Drop(ChestKey, ToolChestView.KeyInLock).Says(Line(3)).Sounds(HouseSounds.KeyInLock).Plays(1.8f, clip => clip.Appear(key, 0, 0.2f).Turn(key, 60, 0.4f, 0.9f).Appear(search, 1.2f, 1.7f).Vanish(lid, 1.2f, 1.6f)).Hides(key, lidAfar).Shows(openAfar);

        var tools = Search(1, LevelManager_17.SearchDone, search, InTheChest.Ground);
        // Range ends are exclusive, so 4..8 takes indices 4 to 7: pizza wheel, sickle, sword and
        // dipper. A thirteenth entry in Wanted would fall into no group until a range covers it.
        foreach (var group in new[] { 0..4, 4..8, 8..12 })
            tools.Group([.. Enumerable.Range(0, InTheChest.Wanted.Count).Take(group).Select(i => (InTheChest.Things[i], InTheChest.Icons[i], InTheChest.Wanted[i].Marker))]);
        tools.Named("Pell_L17_Find_");
        // Index 11 is the boomerang by its place in Wanted; reordering that list would give the
        // riddle to another thing.
        tools.Riddle(InTheChest.Things[11].Name, "Pell_L17_Boomerang");
        // A second instance with another visit number serves the next search, while the static
        // paintings come from the instance of visit 1.
        tools.NextTime(new InTheChest(visit: 2));
        tools.Completed.Calls(script.HiddengameCompleted);
        (script.hiddenGameManager, script.toolChest) = (tools.Manager, chest.Trigger.Object);
    }
}

/// <summary>Iron bands and red wax: whoever packed it meant to come back.</summary>
internal sealed class ToolChestView() : GateView(826, 800, centimetre: 10.6f, above: 12, far: 230)
{
    /// <summary>
    /// One height for the chest, its lid, the wax, the key and the open chest. Moving it moves them
    /// together, so the pieces stay in register.
    /// </summary>
    private const float Ground0 = 34;

    /// <summary>
    /// Static initializers run from top to bottom, so this must stay above the paintings that call
    /// it.
    /// </summary>
    private static readonly ToolChestView View = new();
    public static Painting Ground { get; } = View.Background("tool-chest-near");
    public static Painting Wax { get; } = View.Part("wax-in-the-keyhole");
    public static Painting KeyInLock { get; } = View.Part("key-in-the-chest");
    public static Painting Lid { get; } = View.Part("tool-chest-lid");
    public static Painting Open { get; } = View.Part("tool-chest-open");

    protected override void Build(Set set)
    {
        Flag(set, Ground0, 240, 150);
        // The body is built without its lid, as the lid is a piece of its own that has to vanish.
        set.Shape(c =>
        {
            using (c.At(0, Ground0, -14))
                CampFinds.ToolChest(c, hasLid: false);
        });
        // The same offset as the body, or the lid would sit beside the chest. The names given to
        // Apart repeat those asked for by the properties above, so rename both together.
        set.Apart("tool-chest-lid", new(CampFinds.ChestLid), 0, Ground0, -14);
        // Wax and key share one point, 34 - 25 = 9 in height and 26 further along z than the
        // chest.
        set.Apart("wax-in-the-keyhole", CampFinds.Wax, 0, Ground0 - 25, 12);
        set.Apart("key-in-the-chest", CampFinds.KeyInLock, 0, Ground0 - 25, 12);
        set.Apart("tool-chest-open", new(c =>
        {
            CampFinds.OpenChest(c);
            // Five tools stand 15 apart, from x -30 to 30, with z alternating between 2 and 12 so
            // that neighbours are staggered.
            foreach (var (i, tool) in new[] { ChestTools.Sword, ChestTools.Saw, ChestTools.IceAxe, ChestTools.Dipper, ChestTools.Sickle }.Index())
                using (c.At(i * 15 - 30, -35, i % 2 * 10 + 2, scale: 0.62f))
                    c.Put(Set.Lying(tool, i * 37 - 60));
        }), 0, Ground0, -14);
    }
}

/// <summary>Blue felt, torchlight, and everything that three people thought they would need.</summary>
internal sealed class InTheChest(int visit = 1) : CrowdedPlace(new(new(120, 126, 150), new(100, 100, 130), new(255, 206, 130), new(24, 24, 62)), centimetre: 9.4f, above: 54, wanted: 12, visit)
{
    /// <summary>In the order of the list: three times four.</summary>
    public static IReadOnlyList<(string Marker, string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("Pell_L17_HG_Hammer", "hammer", Finds.Hammer), ("Pell_L17_HG_Axe", "ice-axe", Packed(ChestTools.IceAxe)), ("Pell_L17_HG_Saw", "saw", Packed(ChestTools.Saw)),
        ("Pell_L17_HG_Cutter", "pincers", Packed(ChestTools.Pincers)), ("Pell_L17_HG_CuttingBled", "pizza-wheel", Packed(ChestTools.PizzaWheel)),
        ("Pell_L17_HG_Sickle", "sickle", Packed(ChestTools.Sickle)), ("Pell_L17_HG_Sword", "sword", Packed(ChestTools.Sword)), ("Pell_L17_HG_Spiked Ball Max", "dipper", Packed(ChestTools.Dipper)),
        ("Pell_L17_HG_Shovel", "spade", Packed(ChestTools.SandSpade)), ("Pell_L17_HG_Spanner", "spanner", Finds.Spanner),
        ("Pell_L17_HG_Compass", "compass", Finds.Compass), ("Pell_L17_HG_Boomerang", "boomerang", Finds.Boomerang),
    ];

    /// <summary>
    /// Has to come after Wanted and before Things and Icons, which read both while the class is
    /// being initialized.
    /// </summary>
    private static readonly InTheChest View = new();
    public static Painting Ground { get; } = View.Background("in-the-chest");
    /// <summary>
    /// Keeps the order of Wanted, so one index means the same thing in Wanted, Things and Icons.
    /// The id, such as chest-hammer, is the one that Want gives to the piece.
    /// </summary>
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find($"chest-{thing.Name}"))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon($"chest-{thing.Name}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(158, 160, 184), new(142, 138, 166));
        s.Lamp(420, 300, 800, new(255, 212, 146), 1.5f, reach: 1500, size: 80);
    }

    /// <summary>
    /// Lays the back, then the sides, then the heap.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        var felt = new Material(new(44, 84, 138), Grain.Cloth, 1.6f);
        // Felt covers the whole back, planks go over its top 150, and a shade fades from 0.7 to
        // nothing between 150 and 300, as if the planks cast it. The overhang of 20 keeps the
        // edges out of sight.
        c.OnBack(p =>
        {
            p.Shape(new SKRect(-20, -20, 1940, 1100), felt);
            p.Planks(new SKRect(-20, -20, 1940, 150), Material.Oak.Of(new(150, 92, 56)), 90);
            p.Blend(new SKRect(0, 150, 1920, 300), Tone.Shade.Fade(0.7f), Tone.Shade.Fade(0));
        });
        (c.HasWalls, c.Cloths) = (true, [new(44, 84, 138), new(38, 72, 122)]);
        foreach (var x in new[] { 62f, 1858 })          // the sides of the chest
            c.Front(x, 1250, 130, side => side.Block(Material.Oak.Of(new(150, 92, 56)), new(0, -8, -80), new(9, 44, 170), 1.2f));
        // Pieces with Laid bring their own position; the twelve wanted ones have none. A longer
        // Wanted needs another Want call here and a new count in the class header.
        c.Nest(new SKRect(100, 290, 1820, 1060), 20,
            Finds.Coat.Laid(860, 520, turn: 14, nod: -74), Finds.Tent.Laid(360, 400, turn: -20, nod: -20), Finds.Drum.Laid(1390, 430, turn: 20, nod: -34),
            Bedding.Roll(new(196, 84, 62), new(96, 58, 40)).Called("red-roll").Laid(560, 800, turn: 16), Bedding.Blanket(new(222, 178, 96), new(176, 70, 62)).Called("blanket").Laid(1240, 760, turn: -24, nod: -6),
            Bedding.Sack(new(178, 150, 108), new(176, 64, 58)).Called("sack").Laid(250, 900, turn: 10, nod: -60, roll: -50), Bedding.Cushion(new(82, 122, 106), new(232, 214, 166)).Called("cushion").Laid(900, 990, turn: 20),
            Bedding.Coil(new(214, 184, 128)).Called("rope").Laid(1680, 900), Bedding.Roll(new(104, 126, 84), new(96, 58, 40)).Called("green-roll"),
            CampFinds.BiscuitTin, CampFinds.EnamelMug, StoreClay.BirdNet, Finds.Newspaper, Finds.LongBow, Finds.Owl, Finds.Loaf, Finds.TinOpener, Finds.HandDrill,
            Finds.Books, Finds.Umbrella, Finds.TreasureMap, Finds.Shirt, Finds.Kite, Finds.Knot, Finds.Teddy,
            Want(0), Want(1), Want(2), Want(3), Want(4), Want(5), Want(6), Want(7), Want(8), Want(9), Want(10), Want(11),
            Finds.Sock, Finds.Lemon, Finds.Cap, Finds.Honey, Finds.Toothbrush, Finds.Glove, Finds.Yarn, Finds.Cards,
            Finds.Recorder, Finds.Mug, Finds.Marbles, Finds.Flask, Finds.Ladle, Finds.Thermometer, Finds.Candlestick, Finds.YoYo, Finds.Pencil, Finds.Apple);
    }

    /// <summary>They lie deep, and a little smaller than they are in the hand.</summary>
    private static Sculpture Packed(Sculpture tool) => new(c =>
    {
        // The half scale ends with the using, so it touches this tool alone. Entries taken
        // straight from Finds keep their own size.
        using (c.At(0, 0, 0, scale: 0.5f))
            c.Put(tool);
    });

    /// <summary>
    /// Throws for an index outside Wanted, which has 0 to 11.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"chest-{Wanted[thing].Name}");
}
