/*
 * Paints the close-ups of the card room: armchair, cupboard, music box and card machine. Each
 * class keeps one static View, whose Build sets up the furniture and whose Behind fetches the
 * blurred room from CardsRoom. What stays put goes in with Put or Shape and belongs to Ground;
 * what the scene has to show, hide or hand out goes in with Apart, under a name. The static
 * paintings ask View for those same names, so a name must be changed in both places.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Whoever can't sleep here, knits.</summary>
internal sealed class ArmchairView() : SmallSet(StationLight.CardRoom, centimetre: 13, above: 34, far: 130)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are asked of it; below them it would still be null.
    /// </summary>
    private static readonly ArmchairView View = new();
    public static Painting Ground { get; } = View.Background("armchair-view");
    public static Painting Sock { get; } = View.Part("sock-on-the-cushion");

    /// <summary>
    /// A place in the room's picture, close to the armchair that CardsRoom draws at x 470. It is
    /// written out as numbers, so it has to follow by hand if that chair is moved.
    /// </summary>
    protected override void Behind(Painter p) => CardsRoom.Behind(p, 420, 600);

    protected override void Build(Set set)
    {
        // Heights grow downwards. The chair's foot is at 62 and its seat 49 of its own units
        // higher, so at scale 1.5 the seat is at 62 - 73.5 = -11.5. That is why the things on it
        // lie at -11; a new scale needs a new height.
        set.Put(new(c => c.WingChair(CardRoomFurniture.Chair)), 0, 62, -14, scale: 1.5f);
        set.Put(Finds.Yarn, 25, -11, -8, 150, scale: 1.1f);
        set.Put(Finds.Spectacles, 24, -11, 17, -24, scale: 0.8f);
        set.Apart("sock-on-the-cushion", Set.Lying(HouseFinds.Sock, -14), -8, -11, 8, scale: 0.74f);
    }
}

/// <summary>What lies behind a blue door: wool, cocoa for the night, and a ribbon for the machine.</summary>
internal sealed class CupboardView() : SmallSet(StationLight.CardRoom, centimetre: 11, above: 6, far: 170)
{
    /// <summary>
    /// Build reads this colour, so it is set before View is made.
    /// </summary>
    private static readonly Material Blue = new(new(72, 116, 158), Grain.Wood, 1, 0.3f, 0.1f);

    private static readonly CupboardView View = new();
    public static Painting Ground { get; } = View.Background("cupboard-view");
    public static Painting Ribbon { get; } = View.Part("ribbon-in-the-cupboard");
    public static Painting Shut { get; } = View.Part("cupboard-door");

    protected override void Behind(Painter p) => CardsRoom.Behind(p, 606, 340);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Blue.Lit(-0.34f), new(0, 0, -22), new(112, 86, 3), 0.6f);
            foreach (var side in new[] { -1, 1 })
                c.Block(Blue, new(side * 54, 0, -8), new(6, 90, 32), 1.6f);
            // The boards are 106 wide and reach 53 to either side, while the inner faces of the
            // walls are at 51. They end inside the walls and leave no gap.
            foreach (var y in new[] { -41f, 0, 38 })
                c.Block(Blue.Lit(0.06f), new(0, y, -8), new(106, 4, 30), 1);
        });
        set.Shape(CardRoomFurniture.KeptInTheCupboard);
        // The lowest board has its middle at 38 and is 4 thick, so its top is at 36, where the
        // ribbon lies.
        set.Apart("ribbon-in-the-cupboard", Set.Lying(HouseFinds.Ribbon), -4, 36, 2, 164, scale: 1.7f);
        // At 122 by 92 the door covers the box, which is 114 by 90 on the outside. Its back is at
        // depth 9.5, just clear of the walls, which end at 8.
        set.Apart("cupboard-door", new(c =>
        {
            c.Block(Blue, new(0, 0, 12), new(122, 92, 5), 1.4f);
            // A darker panel, 6 larger both ways than the light one on top of it, so that a rim of
            // 3 shows all around as a shadow line.
            c.Block(Blue.Lit(-0.2f), new(0, 0, 14.6f), new(104, 72, 1.4f), 0.7f);
            c.Block(Blue.Lit(0.05f), new(0, 0, 15), new(98, 66, 2.4f), 1.2f);
        }), 0, 0, 0);
    }
}

/// <summary>A mirror of ice in a walnut box. What one skater does, the other does.</summary>
internal sealed class MusicBoxView() : SmallSet(StationLight.CardRoom, centimetre: 20, above: 36, far: 90)
{
    private static readonly MusicBoxView View = new();
    public static Painting Ground { get; } = View.Background("music-box-view");
    public static Painting Ponds { get; } = View.Part("two-ponds");
    public static Painting Stamp { get; } = View.Part("stamp-below-the-ice");

    protected override void Behind(Painter p) => CardsRoom.Behind(p, 910, 560);

    protected override void Build(Set set)
    {
        // The cloth is 4 thick around height 12, so its top is at 10, where the box, the cards and
        // the mug stand.
        set.Shape(c => c.Block(Cloth(new(50, 116, 84)), new(0, 12, 0), new(130, 4, 90), 0.6f));
        set.Put(CardRoomFurniture.MusicBox, 0, 10, 0);
        set.Put(Finds.Cards, -27, 10, 6, 40);
        set.Put(Finds.Mug, 28, 10, -8, 20, scale: 0.8f);
        // The plate of the ponds has its underside at 10 - 8.5 = 1.5. The stamp, at 5.4, is lower
        // and comes to light when that plate is taken away.
        set.Apart("stamp-below-the-ice", Set.Lying(HouseFinds.Stamp, 64), 3, 5.4f, 2, scale: 0.9f);
        set.Apart("two-ponds", new(c =>
        {
            c.Block(AnimalParts.White.Lit(-0.06f), new(0, -9.4f, 0), new(34.6f, 1.8f, 21.6f), 0.6f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(CardRoomFurniture.MirrorIce, new(side * 8.4f, -10.1f, 0), new Vector3(7.6f, 0.7f, 8.6f));
            // The second skater has the opposite place, side and turn of the first, which makes
            // them mirror images across the middle of the box.
            using (c.At(-8.4f, -10.4f, 1, 24, scale: 0.5f))
                c.Skater(isTall: false);
            using (c.At(8.4f, -10.4f, -1, -24, scale: 0.5f))
                c.Skater(isTall: true);
        }), 0, 10, 0);
    }
}

/// <summary>The machine's face, and the four things that it misses.</summary>
internal sealed class MachineView() : SmallSet(StationLight.CardRoom, centimetre: 8.6f, above: 3, far: 260)
{
    /// <summary>
    /// Height of the machine's foot below the middle of the picture. The stations of CardMachine
    /// are measured from that foot, so Floor is added wherever one of them is used.
    /// </summary>
    private const float Floor = 132;

    public static readonly SKRectI Socket = Around(CardMachine.Socket), Spools = Around(CardMachine.Spools), Press = Around(CardMachine.Press), Mouth = SKRectI.Create(440, 190, 380, 420);

    private static readonly MachineView View = new();
    public static Painting Ground { get; } = View.Background("machine-view");
    public static Painting Asleep { get; } = View.Part("machine-asleep");
    public static Painting Listening { get; } = View.Part("machine-listens");
    public static Painting Pleased { get; } = View.Part("machine-is-pleased");
    public static Painting[] Bulbs { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"machine-bulbs-{i}"))];
    public static Painting Box { get; } = View.Part("box-in-the-machine");
    public static Painting Ribbon { get; } = View.Part("ribbon-in-the-machine");
    public static Painting Stamp { get; } = View.Part("stamp-in-the-press");
    public static Painting OldCard { get; } = View.Part("old-card-in-the-machine");
    public static Painting NewCard { get; } = View.Part("new-card-in-the-machine");
    public static Painting LeverUp { get; } = View.Part("lever-up");
    public static Painting LeverDown { get; } = View.Part("lever-down");

    /// <summary>
    /// Turns a station into a square of 300 pixels to drop things on. The factor 8.6 has to equal
    /// the centimetre given to SmallSet above. A station at X 10 is 86 pixels right of the middle,
    /// so its square begins 64 pixels to the left of its own centre line; downwards the square is
    /// centred 10 pixels below the station.
    /// </summary>
    private static SKRectI Around(Vector3 station) => SKRectI.Create((int)(Width / 2 + station.X * 8.6f) - 150, (int)(Height / 2 + (station.Y + Floor) * 8.6f) - 140, 300, 300);

    protected override void Behind(Painter p) => CardsRoom.Behind(p, 1316, 430);

    protected override void Build(Set set)
    {
        set.Reach = 5;
        set.Put(CardMachine.Body, 0, Floor, -24);
        // The faces, bulbs and levers share the place and depth of the body, so that one can be
        // swapped for another without a jump.
        foreach (var (name, mind) in new[] { ("machine-asleep", TalkingDoors.Mind.Asleep), ("machine-listens", TalkingDoors.Mind.Listening), ("machine-is-pleased", TalkingDoors.Mind.Pleased) })
            set.Apart(name, CardMachine.FaceThat(mind), 0, Floor, -24);
        for (var i = 0; i < 3; i++)
            set.Apart($"machine-bulbs-{i}", CardMachine.Lit(i), 0, Floor, -24);
        // The added numbers are small shifts down and back from the station, chosen for each thing
        // by its size and scale.
        set.Apart("box-in-the-machine", HutFinds.Box, CardMachine.Socket.X, Floor + CardMachine.Socket.Y + 13, CardMachine.Socket.Z - 18, scale: 1.2f);
        set.Apart("ribbon-in-the-machine", HouseFinds.Ribbon, CardMachine.Spools.X, Floor + CardMachine.Spools.Y + 12, CardMachine.Spools.Z - 24, scale: 1.4f);
        set.Apart("stamp-in-the-press", HouseFinds.Stamp, CardMachine.Press.X, Floor + CardMachine.Press.Y + 17, CardMachine.Press.Z - 19, scale: 1.2f);
        foreach (var (name, card) in new[] { ("old-card-in-the-machine", StationCards.Guest), ("new-card-in-the-machine", HouseFinds.FreeCard) })
            set.Apart(name, TalkingDoors.Tongue(card), 0, Floor + CardMachine.Face.Y, 0);
        set.Apart("lever-up", CardMachine.LeverThat(down: false), 0, Floor, -24);
        set.Apart("lever-down", CardMachine.LeverThat(down: true), 0, Floor, -24);
    }
}
