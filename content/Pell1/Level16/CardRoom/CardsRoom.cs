/*
 * Paints the card room itself and the parts of it that change while the level is played. Furnish
 * lights the room, covers its walls and sets out the furniture; whatever goes through Apart
 * becomes a painting of its own, fetched above by the same name. The scene lays these parts over
 * Ground and shows or hides them. Ground is used once more by Behind, which gives the close-ups
 * their blurred surroundings, so a change to the room shows there too.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A card machine as big as an organ, and one lamp with a green shade, low over a game of patience.</summary>
internal sealed class CardsRoom : Room
{
    /// <summary>
    /// Where the big pieces stand. Lamps, glow and the things lying on the furniture are placed
    /// from these, so they move along; the areas in the scene and the places given to Behind are
    /// plain numbers and don't.
    /// </summary>
    private const float MachineAt = 1316, TableAt = 860, TableZ = 250, ChairAt = 470, ChairZ = 190;

    /// <summary>
    /// Has to stay above the paintings, since static initialisers run in the order they are
    /// written.
    /// </summary>
    private static readonly CardsRoom View = new();
    public static Painting Ground { get; } = View.Background("card-room");
    public static Painting Sock { get; } = View.Part("sock-on-the-armchair");
    public static Painting Skaters { get; } = View.Part("skaters-on-the-table");
    public static Painting CupboardShut { get; } = View.Part("blue-cupboard-shut");
    public static Painting CupboardOpen { get; } = View.Part("blue-cupboard-open");
    public static Painting Awake { get; } = View.Part("machine-is-awake");
    /// <summary>
    /// Three, as in the loop in Furnish that makes the parts with these names.
    /// </summary>
    public static Painting[] Bulbs { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"running-bulbs-{i}"))];

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.4f) =>
        p.BlurredAround(Ground, x, y, scale);

    protected override Stage Stage { get; } = new(Left: 262, Ceiling: 30, Right: 1668, Floor: 740) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(16, 44, 52), Contrast: 0.22f, Bloom: 0.55f, Corners: 0.44f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(108, 128, 134), new(110, 108, 114));
        s.Lamp(TableAt, 350, 330, new(255, 206, 130), 2f, reach: 720, size: 50);
        s.Lamp(430, 190, 140, new(140, 190, 255), 0.9f, reach: 420, size: 90);
        s.Lamp(MachineAt, 330, 420, new(255, 214, 160), 1.1f, reach: 460, size: 90);          // whoever is asked stands in the light
        s.Lamp(1080, -900, 1100, new(255, 206, 150), 1.3f, reach: 1900, size: 260);

        s.Floor((p, r) => p.Planks(r, Material.Walnut.Lit(0.05f), 74, upright: true));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(70, 56, 50)), 110));
        s.Walls((p, r) =>
        {
            // Planks cover the whole wall first. The lower part, from 520 down, is painted over
            // them, and the brass strip from 504 to 522 hides the seam between the two.
            p.Planks(r, Material.Painted.Of(new(44, 104, 80)), 66, upright: true, length: 900);
            p.Shape(new SKRect(r.Left, 520, r.Right, r.Bottom), Material.Painted.Of(new(104, 66, 48)));
            p.Wainscot(new SKRect(r.Left, 520, r.Right, r.Bottom), Material.Painted.Of(new(112, 72, 52)), 150);
            p.Moulding(new SKRect(r.Left, 504, r.Right, 522), Material.Brass.Lit(-0.25f));
        });
        s.OnBack(p => p.RoundWindow(366, 236, 74, Material.Brass, Outside));
        WayBack(s);
        s.PutIn(CardRoomFurniture.Cupboard.Body, 606, 462, 8, 2.2f, hangs: true);
        // Both doors hang at exactly the place and scale of the body, so that opening the cupboard
        // is only a swap of parts.
        s.Apart("blue-cupboard-shut", () => s.PutIn(CardRoomFurniture.Cupboard.Shut, 606, 462, 8, 2.2f, hangs: true));
        s.Apart("blue-cupboard-open", () => s.PutIn(CardRoomFurniture.Cupboard.Open, 606, 462, 8, 2.2f, hangs: true));
        s.Furnish(CardMachine.Body, MachineAt, 66, 0, 2.32f);
        // The sleeping face is part of the room's own picture. The waking one is a part at the
        // same place, which covers it when shown and needs nothing to be hidden.
        s.PutIn(CardMachine.FaceThat(TalkingDoors.Mind.Asleep), MachineAt, s.Stage.Floor, 66, 2.32f);
        s.Apart("machine-is-awake", () => s.PutIn(CardMachine.FaceThat(TalkingDoors.Mind.Listening), MachineAt, s.Stage.Floor, 66, 2.32f));
        for (var i = 0; i < 3; i++)
            s.Apart($"running-bulbs-{i}", () => s.PutIn(CardMachine.Lit(i), MachineAt, s.Stage.Floor, 66, 2.32f));
        s.Furnish(new(c =>
        {
            // Three discs, widest first. Their rims are at radius * 0.01 - 3, which is -1.62,
            // -1.76 and -1.83, so the smaller ones lie a little higher and aren't swallowed by the
            // wider. Invariant keeps the decimal point in the path; a decimal comma from the
            // user's language would spoil the numbers.
            foreach (var (radius, colour) in new[] { (138, new SKColor(48, 92, 78)), (124, new(150, 120, 82)), (117, new(42, 82, 74)) })
                c.Turned(Makings.Cloth(colour), FormattableString.Invariant($"M0 0L{radius} 0L{radius} {radius * 0.01f - 3}L0 {radius * 0.01f - 3}Z"), 0.4f);
        }), TableAt - 20, 330);
        s.Furnish(new(c => c.WingChair(CardRoomFurniture.Chair)), ChairAt, ChairZ, 30, 2.5f);
        // The seat is 49 units above the chair's foot and the chair is scaled by 2.5, so the sock
        // lies 122.5 above the floor, at 617.5.
        s.Apart("sock-on-the-armchair", () => s.PutIn(Set.Lying(HouseFinds.Sock, 40), ChairAt + 8, s.Stage.Floor - 49 * 2.5f, ChairZ + 14, 1.8f));
        s.Furnish(Finds.Yarn, ChairAt + 140, ChairZ + 110, 0, 2.6f);
        s.Furnish(Finds.WasteBasket, 1070, 170, 0, 3);
        s.Furnish(Finds.Books, 330, 330, 24, 3);
        s.Furnish(CardRoomFurniture.Table, TableAt, TableZ, 0);
        // The table top is 76 units high at a scale of 2.25, which is 171 above the floor, at 569.
        // The box, its skaters and the mug all start from this height.
        s.PutIn(CardRoomFurniture.MusicBox, TableAt + 44, s.Stage.Floor - 76 * 2.25f, TableZ - 10, 2.7f, -14);
        // The skaters take place, scale and turn from the music box, or they would slide off its
        // ice.
        s.Apart("skaters-on-the-table", () => s.PutIn(CardRoomFurniture.Skaters, TableAt + 44, s.Stage.Floor - 76 * 2.25f, TableZ - 10, 2.7f, -14));
        s.PutIn(Finds.Mug, TableAt - 74, s.Stage.Floor - 76 * 2.25f, TableZ - 40, 2.5f);
        s.PutIn(CardRoomFurniture.Lamp, TableAt, 322, TableZ, 2.25f, hangs: true);
        // The glow belongs in front of the furniture, so it waits with Later. InPicture finds
        // where the lamp's place in the room falls in the flat picture.
        s.OnBack(p => p.Later(q =>
        {
            var at = s.Stage.InPicture(TableAt, 330, TableZ);
            q.Glow(at.X, at.Y + 10, 100, new(255, 226, 160), 0.6f);
            q.Glow(at.X, at.Y + 130, 360, new(255, 196, 110), 0.26f);
        }));
        s.OutOfFocus(0.8f, () => s.StandIn(new SKRect(196, 810, 700, 1170), CardRoomFurniture.KnittingStool, 20));
        s.Motes(new SKRect(340, 120, 1700, 900), 40, new(255, 220, 160));
    }

    /// <summary>Ice to the horizon, and the sun that never goes to bed.</summary>
    private static void Outside(Painter p, SKRect r)
    {
        p.Blend(r, new(64, 104, 186), new(150, 176, 222), new(255, 214, 150));
        p.Fill(new SKRect(r.Left, r.MidY + 24, r.Right, r.Bottom), new(196, 216, 240));
        // The sun reaches from 3 to 33 below the middle and the ice begins at 24, so its lower
        // edge dips into the ice. The pale strip, as wide as from 10 to 34 right of the middle, is
        // centred under it.
        p.Ball(r.MidX + 22, r.MidY + 18, 15, new(new(255, 230, 160), Grain.None));
        p.Fill(new SKRect(r.MidX + 10, r.MidY + 26, r.MidX + 34, r.Bottom), new SKColor(255, 222, 160).Fade(0.6f));
    }

    /// <summary>Mint and gold: the corridor.</summary>
    private static void WayBack(Scenery s) => s.RightWall((p, _) =>
    {
        var r = new SKRect(60, 250, 262, s.Stage.Floor);
        p.Plate(new SKRect(r.Left - 20, r.Top - 20, r.Right + 20, r.Bottom), Material.Painted.Of(new(222, 204, 170)), 16, 5);
        // The corridor's own picture, shrunk to 0.56, is clipped to the doorway. The frame has to
        // be painted before it, since its plate covers the opening as well.
        using var opening = Paths.Box(r);
        using (p.Inside(opening))
            p.Copy(CorridorRoom.Ground, r.MidX - 538, r.Top - 106, 0.56f, gain: 1);
        p.Shining(opening, 0.6f);
        p.Later(q => q.Glow(r.MidX, 400, 260, new(255, 206, 130), 0.16f));
    });
}
